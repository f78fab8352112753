import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Unit } from "../ids/Role";
import type { RoleInforVO } from "./RoleInforVO";
import type { SkinInforVO } from "./SkinInforVO";

/** The fields of a battle unit that decide whether it gets the bonus. */
interface FeelUnit {
    readonly vo: {
        readonly baseInfo: Pick<RoleInforVO, "type" | "mainAtt">;
        readonly skinInfo: Pick<SkinInforVO, "isFar">;
    };
}

/** A battle bonus by affection, and the units that have it. */
export class FeelAttData {
    /** 1 heroes; 2, 3, 4 heroes of strength, agility, wisdom; 6, 7 troops that fight in melee, at range */
    readonly type: number;
    readonly id: number;
    readonly value: number;
    readonly isPer: boolean;

    constructor(text: string) {
        const [type, id, value, per] = ArrayUtils.stringToSnumArr(text);
        this.type = type.v;
        this.id = id.v;
        this.value = value.v;
        this.isPer = per?.v >= 1;
    }

    isRightUnit({ vo }: FeelUnit): boolean {
        const isHero = vo.baseInfo.type === Unit.HERO;
        switch (this.type) {
            case 1:
                return isHero;
            case 2:
            case 3:
            case 4:
                return isHero && vo.baseInfo.mainAtt === this.type - 2;
            case 6:
                return !isHero && !vo.skinInfo.isFar;
            case 7:
                return !isHero && vo.skinInfo.isFar;
            default:
                return false;
        }
    }
}
