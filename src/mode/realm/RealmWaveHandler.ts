/*
 * Spawns the enemies of a realm stage at random places in a fixed area. The first wave comes with
 * start, the following ones when the loop timer calls startCur, which begins again after the last.
 * The boss handler uses getAtt and createEnemy too, so waves and bosses are made the same way.
 */
import { Rectangle } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import type { BaseRole } from "../../battle/role/BaseRole";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { ArgData } from "../../config/ArgData";
import type { RealmInforVO } from "../../config/campaign/RealmInforVO";
import type { EnemyNumData } from "../../config/EnemyNumData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { MathUtils } from "../../core/utils/MathUtils";

/**
 * Covers x from 1175 to 1725 and y from 110 to 410.
 */
const BORN = new Rectangle(1175, 110, 550, 300);
/** Waves and bosses come this many times faster than the table says. */
export const PACE = 2;

/** Spawns the waves of a realm stage in an endless loop. */
export class RealmWaveHandler {
    private readonly _loop = new LoopTimer();
    private _index = 0;

    constructor(private readonly _stage: RealmInforVO) {}

    start(): void {
        this._index = 0;
        this._loop.start(this._stage.loopTime / PACE, this.startCur, this);
        // Brings the first wave directly instead of leaving it to the timer.
        this.startCur();
    }

    update(): void {
        if (!BattleManager.isEnd) this._loop.update();
    }

    startCur(): void {
        const { waveEnemies } = this._stage;
        // With three waves the index reaches 3 after the last, so the fourth call starts again at
        // 0. The stage needs at least one wave, or the loop below would iterate over undefined.
        if (this._index >= waveEnemies.length) this._index = 0;
        // Each id needs a record in attArr, as getAtt gives null otherwise and createEnemy reads
        // the record unchecked.
        for (const entry of waveEnemies[this._index++]) this.createEnemy(entry, this.getAtt(entry.id)!);
    }

    createEnemy({ amount }: EnemyNumData, record: ArgData): BaseRole[] {
        const enemies = Array.from({ length: amount }, () =>
            RoleFactory.createRole(
                ConstRole.CAMP_ENEMY,
                new BattleRoleVO(record),
                MathUtils.randRectX(BORN),
                MathUtils.randRectY(BORN),
                ConstRole.AI_STAND,
            ),
        );
        // Each boss gets its own event, but the sound plays once per call, whatever the amount.
        if (record.isBoss) {
            for (const boss of enemies) EventManager.dispatchEvent(EventName.CREATE_BOSS, boss);
            SoundManager.audio.play("AUDIO_DANGER");
        }
        return enemies;
    }

    getAtt(id: number): ArgData | null {
        return this._stage.attArr.find(record => record.id === id) ?? null;
    }

    /** Stops spawning. */
    stop(): void {
        this._loop.stop();
    }

    destroy(): void {
        this._loop.destroy();
    }
}
