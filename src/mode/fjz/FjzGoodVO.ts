import { ConfigGame } from "../../config/ConfigGame";
import type { Fjz_GoodInforVO } from "../../config/campaign/Fjz_GoodInforVO";
import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";

/** A medicine or a skill on silk that a fallen enemy left; it is worth something in this battle only. */
export class FjzGoodVO {
    /** The skill's level, or how much the medicine does. */
    readonly value = new snum();
    /** What the silk teaches. */
    readonly skillInfo: SkillInforVO | null;

    constructor(readonly baseInfo: Fjz_GoodInforVO) {
        this.skillInfo = baseInfo.label === 2 ? ConfigGame.instance.getSkillInfo(baseInfo.effect) : null;
        this.value.setv(this.skillInfo ? MathUtils.randomIntWithMax(1, this.skillInfo.maxLevel) : baseInfo.randValue);
    }

    get name(): string {
        return this.skillInfo?.name ?? this.baseInfo.name;
    }

    /** Styled text. */
    get des(): string {
        return this.skillInfo?.replaceDes(this.value.v, Ink.good) ?? TxtUtils.replace(this.baseInfo.des, Ink.good, [this.value.v]);
    }

    get quality(): number {
        if (!this.skillInfo) return this.baseInfo.quality;
        return this.skillInfo.maxLevel <= 1 ? 5 : Math.min(5, this.value.v);
    }

    get icon(): string {
        return this.skillInfo ? "FJZ_ICON_SILK_png" : `FJZ_ICON_MED${this.baseInfo.effect}_png`;
    }
}
