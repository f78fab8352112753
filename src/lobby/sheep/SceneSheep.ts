/*
 * Sets up the sheep lobby as a scene with a single panel, its music and a background to load.
 */
import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { SheepPanel } from "./SheepPanel";

/** The meadow where the regions compare their sheep. */
export class SceneSheep extends APanelScene {
    protected readonly panels = [new SheepPanel()];
    protected readonly music = "BGM_SHEEP_TITLE";

    static async load(): Promise<void> {
        await Resources.loadFiles("IMG_SHEEP_GAME_BG_jpg");
    }
}
