/*
 * Drops an arrow on a unit chosen beforehand, and applies the given hit when the fall ends.
 */
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { HurtData } from "../../../battle/vo/HurtData";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { Skill_Slide_Seq } from "../../Skill_Slide_Seq";

/** An arrow that falls from the sky on its target. */
export class Skill_Luo_Ri_Jian_Seq extends Skill_Slide_Seq {
    private readonly clips = AssetDict.getFac("SKILL102");

    constructor(
        private readonly victim: BaseRole,
        private readonly hit: HurtData,
    ) {
        super();
        const { x, centerY, layer } = victim;
        // Starts above the top edge of the field, at the victim's present x.
        this.show(this.clips?.clip("fly") ?? null, x, -100, layer.front);
        this.view.angle = 90;
        // The end height is fixed at launch, so the arrow does not follow a victim who moves. The
        // hit reaches him all the same, and its effect is shown where he stands on arrival.
        this.slideY(centerY, 0.5);
        SoundManager.audio.play("SKILL_ARROW");
    }

    protected override handleArrive(): void {
        super.handleArrive();
        const { victim } = this;
        victim.setHurt(this.hit);
        EffectManager.addMovieClip(this.clips?.clip("hit") ?? null, victim.x, victim.centerY, victim.layer.front);
    }
}
