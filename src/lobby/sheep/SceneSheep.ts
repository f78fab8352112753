import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { SheepPanel } from "./SheepPanel";

/** The meadow where the regions compare their sheep. */
export class SceneSheep extends BaseScene {
    private readonly panel = new SheepPanel();

    static async load(): Promise<void> {
        await Resources.loadFiles("IMG_SHEEP_GAME_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_SHEEP_TITLE");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
