import type { AttData } from "../../config/AttData";
import type { UnionAttInforVO } from "../../config/union/UnionAttInforVO";
import { snum } from "../../core/snum";
import type { NeedVO } from "../good/NeedVO";

/** A guild skill: it strengthens the heroes of one main attribute. */
export class UnionAttVO {
    readonly level = new snum();

    constructor(readonly baseInfo: UnionAttInforVO) {}

    get isMaxLevel(): boolean {
        return this.level.v >= this.baseInfo.maxLevel;
    }

    /** The bonus of the level; none before the first. */
    get curAttData(): AttData | null {
        return this.baseInfo.attList[this.level.v - 1] ?? null;
    }

    /** What the next level costs. */
    get curNeed(): NeedVO[] {
        return this.baseInfo.needList[this.level.v] ?? [];
    }
}
