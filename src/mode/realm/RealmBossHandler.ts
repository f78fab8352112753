import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { EnemyNumData } from "../../config/EnemyNumData";
import { FixTimer } from "../../core/timer/FixTimer";
import type { Battle_Realm } from "./Battle_Realm";
import { PACE } from "./RealmWaveHandler";

/** The bosses of a realm stage: they appear late, and once they are dead no more waves are spawned. */
export class RealmBossHandler {
    private readonly _timer = new FixTimer();
    private _list: BaseRole[] = [];

    constructor(
        private readonly _battle: Pick<Battle_Realm, "wave" | "tower" | "setResult">,
        private readonly _group: readonly EnemyNumData[],
        seconds: number,
    ) {
        this._timer.start(seconds / PACE, this.createBoss, this);
    }

    /** In a stage with watchtowers the bosses do not decide the battle. */
    update(): void {
        if (BattleManager.isEnd) return;
        this._timer.update();
        if (this._timer.running || this._battle.tower || !this.isAllDead) return;
        this._battle.wave.stop();
        if (CampManager.instance.allEnemyDead) this._battle.setResult(true);
    }

    createBoss(): void {
        const { wave } = this._battle;
        this._list = this._group.flatMap(entry => wave.createEnemy(entry, wave.getAtt(entry.id)!));
    }

    /** A unit that came over to our side no longer counts. */
    get isAllDead(): boolean {
        return this._list.every(role => role.isDead || role.camp !== ConstRole.CAMP_ENEMY);
    }

    destroy(): void {
        this._timer.destroy();
        this._list = [];
    }
}
