/*
 * Takes a share of the living target's base defence off its extra defence, and shows the loss over
 * the target.
 */
import { Att } from "../../config/ids/Att";
import { MathUtils } from "../../core/utils/MathUtils";
import { AttUtils } from "../../model/hero/AttUtils";
import { ASkill } from "../ASkill";
import { showGain } from "./showGain";

/** Attacks lower the target's physical defence for the rest of the battle. */
export class Skill614_Chuan_Tou extends ASkill {
    /**
     * Picks the three members used below, such as `baseDefPhy`, `extraDefPhy` and `updateDefPhy`;
     * a subclass must change it together with `attID`.
     */
    protected readonly stat: "DefPhy" | "DefMag" = "DefPhy";
    protected readonly attID: number = Att.DEFEND_PHY;

    protected override confirmExe(): void {
        const target = this.owner?.curTarget;
        if (!target || target.isDead) return;
        const { vo } = target;
        // Measured on the base value, so repeated attacks take equal steps: 80 at 4 percent loses
        // 3.2 each time.
        const loss = MathUtils.toFixed(vo[`base${this.stat}`].v * this.getParam(0) * 0.01, 1);
        vo[`extra${this.stat}`].reduce(loss);
        vo[`update${this.stat}`]();
        showGain(target, AttUtils.format(this.attID, loss, "-"));
    }
}
