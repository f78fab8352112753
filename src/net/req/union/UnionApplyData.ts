/*
 * Gives names to the values of an application, which arrive as a tuple. The position alone decides
 * the meaning, so the destructuring must keep this order.
 */
import type { UnionApply } from "../../api/union";

/** Somebody who wants to join the guild. */
export class UnionApplyData {
    readonly nickname: string;
    readonly vip: number;
    readonly level: number;
    readonly battlerate: number;
    readonly uid: number;

    constructor([nickname, vip, level, battlerate, uid]: UnionApply) {
        this.nickname = nickname;
        this.vip = vip;
        this.level = level;
        this.battlerate = battlerate;
        this.uid = uid;
    }
}
