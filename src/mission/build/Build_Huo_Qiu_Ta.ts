/*
 * An arrow tower whose shots also carry a burning buff, which is built at the first shot and then
 * reused for the later ones.
 */
import type { HurtData } from "../../battle/vo/HurtData";
import { Buff } from "../../config/ids/Buff";
import { BuffData } from "../../skill/buff/BuffData";
import { Build_Jian_Ta } from "./Build_Jian_Ta";

/** Shoots fire, which goes on burning. */
export class Build_Huo_Qiu_Ta extends Build_Jian_Ta {
    private burning: BuffData | null = null;

    protected override load(hit: HurtData): void {
        this.burning ??= new BuffData(Buff.BURNING, this.getParam(3), [this.getParam(2), 0]);
        hit.buffs.push(this.burning);
    }
}
