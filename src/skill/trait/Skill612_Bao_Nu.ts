/*
 * Counts its runs and, at the third, adds parameter 0 to the owner's physical critical multiplier.
 */
import { Att } from "../../config/ids/Att";
import { AttUtils } from "../../model/hero/AttUtils";
import { ASkill } from "../ASkill";
import { showGain } from "./showGain";

/** Raises the physical critical multiplier every third time. */
export class Skill612_Bao_Nu extends ASkill {
    private runs = 0;

    protected override confirmExe(): void {
        const { owner } = this;
        // The first two runs stop here and the third goes on; a run without an owner is not
        // counted.
        if (!owner || ++this.runs < 3) return;
        this.runs = 0;
        const gain = this.getParam(0);
        owner.vo.extraBeiPhy.add(gain);
        owner.vo.updateBeiPhy();
        showGain(owner, AttUtils.format(Att.BEI_PHY, gain, "+"));
    }
}
