import { Att } from "../../config/ids/Att";
import { Skill614_Chuan_Tou } from "./Skill614_Chuan_Tou";

/** Each blow takes some of the target's guard against magic for good. */
export class Skill615_Fu_Shi extends Skill614_Chuan_Tou {
    protected override readonly stat = "DefMag";
    protected override readonly attID = Att.DEFEND_MAG;
}
