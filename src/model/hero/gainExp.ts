import type { snum } from "../../core/snum";

interface Grower {
    readonly level: snum;
    readonly curExp: snum;
    /** From its level to the next. */
    readonly totalExp: number;
    readonly isMaxLevel: boolean;
}

/** Adds experience and returns the levels gained. At the cap whole levels of surplus experience are dropped. */
export function gainExp(one: Grower, exp: number, isCapped = () => one.isMaxLevel): number {
    if (isCapped()) return 0;
    const before = one.level.v;
    let rest = one.curExp.v + exp;
    while (rest >= one.totalExp) {
        rest -= one.totalExp;
        if (!isCapped()) one.level.add(1);
    }
    one.curExp.setv(one.isMaxLevel ? 0 : rest);
    return one.level.v - before;
}
