import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { SoloPanel } from "./SoloPanel";

/** Where heroes without soldiers fight for their lord's place on the ladder. */
export class SceneSolo extends BaseScene {
    private readonly panel = new SoloPanel();

    /** The arena is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("BATTLE_SOLO_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_SCENE_SOLO");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
