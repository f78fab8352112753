import type { HurtArg } from "../../skill/ASkill";
import type { ConstRole } from "../ConstRole";
import type { HurtData } from "../vo/HurtData";

/** What each moment of a unit brings to the buffs that act in it. */
export interface Moments {
    [ConstRole.DURING_ATK_FRONT]: HurtData;
    [ConstRole.DURING_ATK_LATER]: HurtData;
    [ConstRole.DURING_HURT_FRONT]: HurtArg;
    [ConstRole.DURING_HURT_LATER]: HurtData;
    [ConstRole.DURING_DEAD]: null;
    [ConstRole.DURING_MISS]: null;
}
