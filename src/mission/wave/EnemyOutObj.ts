/*
 * Brings out the enemies of one wave entry, one per round of a timer, and marks itself with kill
 * after the last. The timer is public and isn't stepped here, so nothing appears unless the owner
 * steps it. A boss takes the same way as the others and is then also announced by an event, a
 * picture, a shake and a sound.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { WaveOut } from "../../battle/wave/WaveHandler";
import type { ArgData } from "../../config/ArgData";
import type { EnemyNumData } from "../../config/EnemyNumData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { MissionUtils } from "../MissionUtils";

/** Spawns the enemies of one entry of a wave at the gate, one after the other. */
export class EnemyOutObj implements WaveOut {
    readonly timer = new LoopTimer();
    kill = false;
    private count = 0;

    constructor(
        protected readonly _data: EnemyNumData,
        protected readonly _arg: ArgData,
        gap = 0.3,
    ) {
        this.timer.start(gap, this.handleLoop, this);
    }

    handleLoop(): void {
        this.createEnemy();
        // Counts after spawning: with an amount of 3, the third round brings the last enemy, stops
        // the timer and sets kill.
        if (++this.count < this._data.amount) return;
        this.timer.stop();
        this.kill = true;
    }

    protected createEnemy(): void {
        // Every enemy starts at the same point, but gets its own result of createEnemyPaths to
        // walk.
        const { x, y } = MissionUtils.ENEMY_PATHS[0];
        const enemy = RoleFactory.createRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(this._arg), x, y);
        enemy.move.patrol = BattleManager.instance.rect;
        enemy.out.start(MissionUtils.createEnemyPaths());
        // The rest is for bosses. The event goes out last in the setup, so its listeners get an
        // enemy already placed and on its way.
        if (!this._arg.isBoss) return;
        EventManager.dispatchEvent(EventName.CREATE_BOSS, enemy);
        EffectManager.addPopImage("IMG_WORD_DJCZ_png", Layers.hw, 0.8 * Layers.hh, Layers.popLayer, 500);
        ShakeEffect.create(true);
        SoundManager.audio.play("AUDIO_DANGER");
    }

    destroy(): void {
        this.timer.destroy();
    }
}
