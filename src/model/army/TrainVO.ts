import { ConfigGame } from "../../config/ConfigGame";
import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import type { TrainInforVO } from "../../config/hero/TrainInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../good/NeedUtils";
import type { NeedVO } from "../good/NeedVO";
import { AttUtils } from "../hero/AttUtils";
import type { ArmyGameVO } from "./ArmyGameVO";

/** One training of a troop: an attribute, or the troop's skill. */
export class TrainVO {
    readonly level = new snum();
    readonly skillInfo: SkillInforVO | null;

    constructor(
        readonly baseInfo: TrainInforVO,
        readonly owner: ArmyGameVO,
    ) {
        const role = this.isSkill ? ConfigGame.instance.getRoleInfo(baseInfo.roleID) : null;
        this.skillInfo = role && ConfigGame.instance.getSkillInfo(role.skillID);
    }

    get isSkill(): boolean {
        return this.baseInfo.funcType === 1;
    }

    /** Adds what an attribute training gives to the troop; a save may be older than a shorter table. */
    addAtt(): void {
        const { funcArg, attFix, attPer } = this.baseInfo;
        const step = this.level.v - 1;
        if (this.isSkill || step < 0) return;
        if (attFix) AttUtils.addArmyAtt(this.owner, funcArg, ArrayUtils.loadValue(step, attFix).v, false);
        if (attPer) AttUtils.addArmyAtt(this.owner, funcArg, ArrayUtils.loadValue(step, attPer).v, true);
    }

    get maxLevel(): number {
        return this.baseInfo.needArr.length;
    }

    /** What the next level costs; nothing at the highest. */
    get needList(): NeedVO[] {
        return this.baseInfo.needArr[this.level.v] ?? [];
    }

    /** The points that the next level costs. */
    get needDot(): number {
        return this.baseInfo.dotArr[this.level.v]?.v ?? 0;
    }

    get canUpgrade(): boolean {
        return this.level.v < this.maxLevel && this.owner.owner.curDot.v >= this.needDot && !NeedUtils.isLack(this.needList, false);
    }

    get name(): string {
        return this.skillInfo?.name ?? this.baseInfo.name;
    }

    get des(): string {
        return (this.skillInfo ?? this.baseInfo).replaceDes(this.level.v, this.level.v > 0 ? Ink.good : null);
    }

    get icon(): string {
        return this.skillInfo?.icon ?? `AMRY_TRAIN_ICON${this.baseInfo.iconID}_png`;
    }
}
