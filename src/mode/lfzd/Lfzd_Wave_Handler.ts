/*
 * Spawns one wave after another in the right part of the field and reports victory after the last.
 * The battle calls start once and update repeatedly; update waits until all enemies are dead, then
 * brings the next wave or sets the result. The index points to the wave to come.
 */
import type { ABattle } from "../../battle/ABattle";
import { BattleManager } from "../../battle/BattleManager";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { Lfzd_Infor_VO } from "../../config/campaign/Lfzd_Infor_VO";
import { Lang } from "../../config/Lang";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { placeEnemy } from "../fuben/placeEnemy";
import { ModeText } from "../ModeText";

/** Height of the announcements as a share of the stage, above the units. */
const NEWS = 0.25;

/** Brings a wave when the one before it has fallen. */
export class Lfzd_Wave_Handler {
    private index = 0;

    constructor(
        private battle: ABattle | null,
        private readonly waves: readonly Lfzd_Infor_VO[],
    ) {}

    start(): void {
        this.index = 0;
        // Needs at least one wave, as handleNext reads the entry without a check.
        this.handleNext(false);
    }

    handleNext(announce: boolean): void {
        this.layout(this.waves[this.index]);
        // Raised before the announcement, so that the text counts from one: the wave at index 1 is
        // announced as 2.
        this.index++;
        if (announce) EffectManager.addPopText(Lang.load(ModeText.WAVE, null, this.index), "AUDIO_DANGER", NEWS);
    }

    layout(wave: Lfzd_Infor_VO): void {
        const { rect } = BattleManager.instance;
        for (const record of wave.attList) {
            // With a width of 800 the offset is at most about 200, which keeps enemies in the
            // right quarter.
            const x = rect.right - MathUtils.randomIntWithMax(0, Math.floor(rect.width / 4));
            placeEnemy(new BattleRoleVO(record), x, MathUtils.randRectY(rect));
        }
    }

    update(): void {
        if (!CampManager.instance.allEnemyDead) return;
        if (this.index >= this.waves.length) this.battle?.setResult(true);
        else this.handleNext(true);
    }

    destroy(): void {
        this.battle = null;
    }
}
