import { Harm } from "../../config/ids/Harm";
import { Skill807_Wu_Jian } from "./Skill807_Wu_Jian";

/** May reduce magic damage taken. */
export class Skill808_Fa_Jian extends Skill807_Wu_Jian {
    protected override readonly type = Harm.MAGIC;
}
