import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { BirdPkPanel } from "./BirdPkPanel";

/** The bird arena, where the birds of all lords meet. */
export class SceneBirdPk extends BaseScene {
    private readonly panel = new BirdPkPanel();

    /** The ring is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("IMG_BIRD_PK_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_BIRDPK");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
