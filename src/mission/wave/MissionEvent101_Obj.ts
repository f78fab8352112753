/*
 * Sets half of the living friendly units burning, then lets a timer play flares at random points
 * and end the event. The burning is dealt out once at the start; the flares are only picture and
 * sound and hurt nobody.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../../skill/buff/BuffData";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionEventObj } from "./MissionEventObj";

/** Fire: half of ours burn, and it flares up all over the field. */
export class MissionEvent101_Obj extends MissionEventObj {
    private readonly timer = new GapTimer();

    protected override confirmExe(): void {
        // The filter makes a new array, so the picks below can't change the camp's own list.
        const ours = CampManager.instance.getList(ConstRole.CAMP_FRIEND).filter(role => !role.isDead);
        if (!ours.length) return;
        // Rounded up and fixed before the first pick: seven units give 3.5, so four burn, and a
        // lone unit burns too.
        for (let half = Math.ceil(ours.length / 2); half > 0; half--)
            ArrayUtils.randomOne(ours, true).buff.add(new BuffData(Buff.BURNING, 5, [5, 1]));
        // Passing setKill as the closing callback keeps the event alive until the flares are over.
        this.timer.startNow(0.25, 3, this.flare, this.setKill, this);
    }

    private flare(): void {
        const { rect } = BattleManager.instance;
        const x = MathUtils.randRectX(rect);
        EffectManager.addMovieClip("SEQ_MISSION_EVENT_FIRE", x, MathUtils.randRectY(rect), this.layer.obj);
        SoundManager.audio.play("SKILL_FIRE_OUT");
    }

    /**
     * The flares depend on this step; the timer isn't driven elsewhere in the class.
     */
    protected override overUpdate(): void {
        this.timer.update();
    }

    /**
     * Ends the timer too, in case the event is removed between flares.
     */
    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
