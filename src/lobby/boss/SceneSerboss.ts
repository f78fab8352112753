import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { ServerBossPanel } from "./ServerBossPanel";

/** Where all lords of a server come to see their boss. */
export class SceneSerboss extends APanelScene {
    protected readonly panels = [new ServerBossPanel()];
    protected readonly music = "BGM_SCENE_BOSS";

    /** Loads the background before the transition ends. */
    static async load(): Promise<void> {
        await Resources.loadFiles("IMG_SERVER_BOSS_BG_jpg");
    }
}
