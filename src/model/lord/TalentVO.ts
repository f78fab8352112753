import { ConfigGame } from "../../config/ConfigGame";
import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import type { TalentInforVO } from "../../config/hero/TalentInforVO";
import { snum } from "../../core/snum";
import { Ink } from "../../engine/inks";

/** A talent of the lord: a bonus for heroes in battle, or a skill of his own. */
export class TalentVO {
    readonly level = new snum();
    readonly skillInfo: SkillInforVO | null;

    constructor(readonly baseInfo: TalentInforVO) {
        this.skillInfo = this.isSkill ? ConfigGame.instance.getSkillInfo(baseInfo.funcArg[0].v) : null;
    }

    get isSkill(): boolean {
        return this.baseInfo.funcType === 2;
    }

    /** The lord level that the next level needs. */
    get needLv(): number {
        return this.baseInfo.levelArr[this.level.v]?.v ?? 0;
    }

    /** The talent points that the next level costs. */
    get needDot(): number {
        return this.baseInfo.dotArr[this.level.v]?.v ?? 0;
    }

    get curParam(): number {
        return this.baseInfo.getParam(this.level.v - 1);
    }

    get isMaxLevel(): boolean {
        return this.level.v >= this.baseInfo.levelArr.length;
    }

    get icon(): string {
        return this.skillInfo?.icon ?? `TALENT_ICON${this.baseInfo.id}_png`;
    }

    get name(): string {
        return this.skillInfo?.name ?? this.baseInfo.name;
    }

    get des(): string {
        return (this.skillInfo ?? this.baseInfo).replaceDes(this.level.v, this.level.v > 0 ? Ink.good : null);
    }
}
