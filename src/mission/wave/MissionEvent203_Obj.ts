/*
 * Shows whirls of sand for a while and then removes part of the soldiers at one stroke. The timer
 * drives both steps: `whirl` is purely for show, while `carryOff` does the harm and ends the
 * event.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionEventObj } from "./MissionEventObj";

/** A sandstorm that carries some of the soldiers of both sides away. */
export class MissionEvent203_Obj extends MissionEventObj {
    private readonly timer = new GapTimer();

    protected override confirmExe(): void {
        this.timer.startNow(0.5, 3, this.whirl, this.carryOff, this);
    }

    private whirl(): void {
        const { rect } = BattleManager.instance;
        for (let i = 0; i < 2; i++) {
            const x = MathUtils.randRectX(rect);
            EffectManager.addMovieClip("SEQ_MISSION_EVENT_SHABAO", x, MathUtils.randRectY(rect), this.layer.front, 1, 4);
        }
        SoundManager.audio.play("SKILL_WIND");
    }

    private carryOff(): void {
        // Loops over a copy, so that no unit is skipped if a death takes one out of the list.
        for (const role of [...CampManager.instance.list]) {
            if (!role.searchable || role.vo.unitType !== Unit.SOLDIER) continue;
            // Ours are lost at 25 percent, the others at 60. The damage is ten times full health,
            // so a soldier with 300 health takes 3000 and even strong reductions leave enough to
            // kill.
            if (MathUtils.checkOdds(role.camp === ConstRole.CAMP_FRIEND ? 25 : 60)) role.setDirectHurt(10 * role.vo.maxHP.v);
        }
        this.setKill();
    }

    protected override overUpdate(): void {
        this.timer.update();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
