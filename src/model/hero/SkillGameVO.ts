import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import { snum } from "../../core/snum";
import { Ink } from "../../engine/inks";

/** A skill with the level that its owner has reached. */
export class SkillGameVO {
    readonly level = new snum(1);

    constructor(readonly baseInfo: SkillInforVO) {}

    get isMaxLevel(): boolean {
        return this.level.v >= this.baseInfo.maxLevel;
    }

    get des(): string {
        return this.baseInfo.replaceDes(this.level.v, this.level.v > 0 ? Ink.good : null);
    }
}
