import { Buff } from "../../config/ids/Buff";
import { Harm } from "../../config/ids/Harm";
import { Skill805_Xu_Jia } from "./Skill805_Xu_Jia";

/** A magic critical hit may raise its magic defence. */
export class Skill806_Xu_Fa extends Skill805_Xu_Jia {
    protected override readonly type = Harm.MAGIC;
    protected override readonly buffID = Buff.MAGIC_DEFENCE;
}
