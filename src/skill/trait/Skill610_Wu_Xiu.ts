/*
 * Adds a permanent bonus to the owner's attack at each run and shows it over the unit.
 */
import { Att } from "../../config/ids/Att";
import { AttUtils } from "../../model/hero/AttUtils";
import { ASkill } from "../ASkill";
import { showGain } from "./showGain";

/** Raises the attack each time. */
export class Skill610_Wu_Xiu extends ASkill {
    protected override confirmExe(): void {
        const { owner } = this;
        if (!owner) return;
        // Taken from the base attack, so gains do not compound: a base of 121 at 5 percent adds 7
        // each time, rounded up from 6.05.
        const gain = Math.ceil(owner.vo.baseATK.v * this.getParam(0) * 0.01);
        owner.vo.extraATK.add(gain);
        owner.vo.updateATK();
        showGain(owner, AttUtils.format(Att.ATTACK, gain, "+"));
    }
}
