import { Att } from "../../config/ids/Att";
import { Skill614_Chuan_Tou } from "./Skill614_Chuan_Tou";

/** Attacks lower the target's magic defence for the rest of the battle. */
export class Skill615_Fu_Shi extends Skill614_Chuan_Tou {
    protected override readonly stat = "DefMag";
    protected override readonly attID = Att.DEFEND_MAG;
}
