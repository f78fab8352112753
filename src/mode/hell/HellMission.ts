import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { BaseMission } from "../../mission/BaseMission";

/** A floor of the tower as a mission with barracks and waves. Not used yet. */
export class HellMission extends BaseMission {
    protected override get townKey(): string {
        return "BATTLE_ENEMY_TOWN2_png";
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.HELL, null, true);
    }
}
