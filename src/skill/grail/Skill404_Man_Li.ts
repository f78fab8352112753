import { Buff } from "../../config/ids/Buff";
import { StackSkill } from "./StackSkill";

/** Critical blows. */
export class Skill404_Man_Li extends StackSkill {
    protected override readonly buffID = Buff.GRAIL_PHYSICAL_CRIT;
}
