/*
 * Rolls the odds in parameter 0 after each attack of the bearer and, on success, adds a separate
 * MUTED buff to that same bearer.
 */
import { ConstRole } from "../../../battle/ConstRole";
import { Buff } from "../../../config/ids/Buff";
import { MathUtils } from "../../../core/utils/MathUtils";
import { Buff_Execute_Obj } from "../Buff_Execute_Obj";
import { BuffData } from "../BuffData";

/** Each of its attacks may mute it for a while. */
export class Debuff203_Gui_Cai_Obj extends Buff_Execute_Obj<typeof ConstRole.DURING_ATK_LATER> {
    readonly during = ConstRole.DURING_ATK_LATER;
    protected override readonly skin = "SKILL116";
    protected override readonly skinClip = undefined;
    protected override readonly skinScale = 0.5;

    override execute(): void {
        // Parameter 1 goes to the new mute, not to this buff.
        if (MathUtils.checkOdds(this.getParam(0))) this._target.buff.add(new BuffData(Buff.MUTED, this.getParam(1)));
    }
}
