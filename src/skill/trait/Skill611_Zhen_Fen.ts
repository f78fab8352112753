/*
 * Adds parameter 0 to the owner's extra rate of fire at each run, as a flat amount and not a
 * percentage. The total grows with no limit set here.
 */
import { Att } from "../../config/ids/Att";
import { AttUtils } from "../../model/hero/AttUtils";
import { ASkill } from "../ASkill";
import { showGain } from "./showGain";

/** Raises the rate of fire each time. */
export class Skill611_Zhen_Fen extends ASkill {
    protected override confirmExe(): void {
        const { owner } = this;
        if (!owner) return;
        const gain = this.getParam(0);
        owner.vo.extraROF.add(gain);
        owner.vo.updateROF();
        showGain(owner, AttUtils.format(Att.ROF, gain, "+"));
    }
}
