import { Buff } from "../../config/ids/Buff";
import { Harm } from "../../config/ids/Harm";
import { Skill805_Xu_Jia } from "./Skill805_Xu_Jia";

/** A critical skill makes it wary of magic. */
export class Skill806_Xu_Fa extends Skill805_Xu_Jia {
    protected override readonly type = Harm.MAGIC;
    protected override readonly buffID = Buff.MAGIC_DEFENCE;
}
