/*
 * Holds a pool of points, filled from parameter 0 at the start, and takes each hit out of it until
 * a hit exceeds what is left.
 */
import { ConstRole } from "../../../battle/ConstRole";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { HurtArg } from "../../ASkill";
import { Buff_Execute_Obj } from "../Buff_Execute_Obj";

/** A shield that absorbs damage until it is used up. */
export class Buff112_Hu_Dun_Obj extends Buff_Execute_Obj<typeof ConstRole.DURING_HURT_FRONT> {
    readonly during = ConstRole.DURING_HURT_FRONT;
    protected override readonly skin = "SKILL134";
    private left = 0;

    protected override startBuff(): void {
        this.left = this.getParam(0);
    }

    override execute([value]: HurtArg): void {
        const eaten = Math.min(this.left, value.v);
        // Must be worked out before left and value are lowered. With 30 left, a hit of 30 empties
        // the shield without breaking it, and the next positive hit breaks it.
        const breaks = value.v > this.left;
        this.left -= eaten;
        value.reduce(eaten);
        if (breaks) this.handleFinish();
    }

    protected override stopBuff(): void {
        super.stopBuff();
        const { x, centerY } = this._target;
        EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_BREAK"), x, centerY, this.layer.front);
        SoundManager.audio.play("SKILL_BREAK");
    }
}
