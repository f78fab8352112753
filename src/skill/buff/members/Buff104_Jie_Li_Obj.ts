/*
 * Saves up damage taken as a share of maximum health and turns each full step of parameter 0
 * percent into attack, keeping the remainder for later hits.
 */
import { ConstRole } from "../../../battle/ConstRole";
import type { HurtData } from "../../../battle/vo/HurtData";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { Buff_Execute_Obj } from "../Buff_Execute_Obj";

/** Raises the attack with the damage taken. */
export class Buff104_Jie_Li_Obj extends Buff_Execute_Obj<typeof ConstRole.DURING_HURT_LATER> {
    readonly during = ConstRole.DURING_HURT_LATER;
    protected override readonly skin = "SKILL123";
    /** Damage not yet converted into attack, as a share of the health. */
    private share = 0;

    override execute(packet: HurtData): void {
        const { vo, _target: target } = this;
        this.share += packet.value.v / vo.maxHP.v;
        const each = this.getParam(0);
        // With each at 10 and share at 0.25, steps is 2 and 0.05 stays in share, so small hits add
        // up over time.
        const steps = Math.floor((100 * this.share) / each);
        if (steps < 1) return;
        this.share -= (steps * each) / 100;
        this.change("ATK", Math.floor(this.percent(1, vo.baseATK.v) * steps));
        EffectManager.addPopImage("IMG_WORD_ADD_ATK_png", target.x, target.y - target.view.viewHeight, this.layer.tip);
    }
}
