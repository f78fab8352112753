/*
 * Drops hail clips at random points every 0.1 seconds for one second, then calls countHurt once at
 * the end of the timer. The hail itself is only for show; the damage and the freeze in the hurt
 * data come with that final call. Friendly heroes of agility get their magic defence at the start.
 */
import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** A second of hail over the field, which then freezes all enemies. */
export class Skill132_Tian_Han_Di_Dong_Obj extends Skill_Run_Obj {
    private readonly timer = new GapTimer();

    protected override overCreate(): void {
        this.setHit(null, "HIT_ICE");
        this.hurtData.buffs.push(new BuffData(Buff.STUNNED, this.getParam(1), [ConstRole.RIGOR_ICE]));
        this.give(this.heroes(this.camp, Att.AGILITY), new BuffData(Buff.MAGIC_DEFENCE, this.getParam(2), [this.getParam(3)]));
        this.keep(this.timer).startNow(0.1, 1, this.hail, this.countHurt, this);
        this.hail();
        SoundManager.audio.play("SKILL_TIAN_HAN_DI_DONG");
    }

    private hail(): void {
        const { layer, rect } = this;
        const [x, y] = [MathUtils.randRectX(rect), MathUtils.randRectY(rect)];
        // Both clips use the same random point, one in the front layer and one among the units.
        EffectManager.addMovieClip(this.clip("main"), x, y, layer.front);
        EffectManager.addMovieClip(this.clip("single"), x, y, layer.obj);
        // Besides the one play at creation, the sound is repeated only with the clips of the last
        // half second.
        if (this.timer.leftTime < 0.5) SoundManager.audio.play("SKILL_TIAN_HAN_DI_DONG");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (isHero(target) && MathUtils.checkOdds(this.getParam(4))) target.buff.add(new BuffData(Buff.NO_MANA, this.getParam(5)));
    }
}
