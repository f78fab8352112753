import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { DuelPanel } from "./DuelPanel";

/** The arena where lords send their teams against each other. */
export class SceneDuel extends APanelScene {
    protected readonly panels = [new DuelPanel()];
    protected readonly music = "BGM_SCENE_DUEL";

    /** The arena, and the hall in which its windows stand, are there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("BATTLE_DUEL_BG_jpg", "IMG_DUEL_ENTER_BG_jpg");
    }
}
