import type { BuffInforVO } from "../../config/hero/BuffInforVO";
import { Family } from "../../core/Family";
import { BuffObj } from "../../skill/buff/BuffObj";

type BuffClass = new (info: BuffInforVO) => BuffObj;

/** Buffs without an effect of their own: other code asks whether a unit has them. */
const MARKERS: readonly number[] = [117, 118];
/** Buffs that use the class of another one but stack separately. */
const SAME: Readonly<Record<number, number>> = { 122: 101, 123: 105, 124: 108, 125: 107, 126: 115, 127: 100 };

/** Makes buffs by the ids of their rows. */
export class BuffFactory {
    private static readonly buffs = new Family<BuffClass>(() => import("./buffs"));

    /** Before the first battle. */
    static load(): Promise<void> {
        return BuffFactory.buffs.load();
    }

    static create(info: BuffInforVO): BuffObj | null {
        if (MARKERS.includes(info.id)) return new BuffObj(info);
        const type = BuffFactory.buffs.find(SAME[info.id] ?? info.id);
        return type && new type(info);
    }
}
