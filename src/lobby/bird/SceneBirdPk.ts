import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { BirdPkPanel } from "./BirdPkPanel";

/** The bird arena, where the birds of all lords meet. */
export class SceneBirdPk extends APanelScene {
    protected readonly panels = [new BirdPkPanel()];
    protected readonly music = "BGM_BIRDPK";

    /** Loads the background before the transition ends. */
    static async load(): Promise<void> {
        await Resources.loadFiles("IMG_BIRD_PK_BG_jpg");
    }
}
