import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { DuelPanel } from "./DuelPanel";

/** The arena where lords send their teams against each other. */
export class SceneDuel extends APanelScene {
    protected readonly panels = [new DuelPanel()];
    protected readonly music = "BGM_SCENE_DUEL";

    /** Loads the backgrounds of scene and windows before the transition ends. */
    static async load(): Promise<void> {
        await Resources.loadFiles("BATTLE_DUEL_BG_jpg", "IMG_DUEL_ENTER_BG_jpg");
    }
}
