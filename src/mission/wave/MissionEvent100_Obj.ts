/*
 * Picks one wave of the mission at random and puts its enemies on the field all at once, each at
 * its own random point with an effect. It all happens in a single call, so the event ends itself
 * straight away.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionEventObj } from "./MissionEventObj";
import type { MissionWaveHandler } from "./MissionWaveHandler";

/** Reinforcements: spawns the enemies of an earlier or later wave directly on the field. */
export class MissionEvent100_Obj extends MissionEventObj {
    protected override confirmExe(): void {
        const wave = this._handler.battle.wave as MissionWaveHandler;
        const { rect } = BattleManager.instance;
        // The last wave is never picked: of five waves, one of the first four is taken. The slice
        // is a copy, so the mission's own list keeps its entries.
        for (const { id, amount } of ArrayUtils.randomOne(wave.waveList.slice(0, -1)).list) {
            const arg = wave.getAtt(id)!;
            // Drops just this entry; the other enemies of the wave still come.
            if (arg.isBoss) continue;
            for (let i = 0; i < amount; i++) {
                const x = MathUtils.randRectX(rect);
                const y = MathUtils.randRectY(rect);
                // Unlike those of EnemyOutObj, these get no path from the gate.
                RoleFactory.createRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(arg), x, y, ConstRole.AI_STAND).move.patrol = rect;
                EffectManager.addMovieClip("SEQ_CAME_UP", x, y, this.layer.back);
            }
        }
        this.setKill();
    }
}
