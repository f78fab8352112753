import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Critical skills. */
export class Skill405_Xin_Fa extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_MAGIC_CRIT;
}
