import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { SoloPanel } from "./SoloPanel";

/** Where heroes without soldiers fight for their lord's place on the ladder. */
export class SceneSolo extends APanelScene {
    protected readonly panels = [new SoloPanel()];
    protected readonly music = "BGM_SCENE_SOLO";

    /** The arena is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("BATTLE_SOLO_BG_jpg");
    }
}
