import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { SoloPanel } from "./SoloPanel";

/** Where heroes without soldiers fight for their lord's place on the ladder. */
export class SceneSolo extends APanelScene {
    protected readonly panels = [new SoloPanel()];
    protected readonly music = "BGM_SCENE_SOLO";

    /** Loads the background before the transition ends. */
    static async load(): Promise<void> {
        await Resources.loadFiles("BATTLE_SOLO_BG_jpg");
    }
}
