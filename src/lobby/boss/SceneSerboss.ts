import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { ServerBossPanel } from "./ServerBossPanel";

/** Where all lords of a server come to see their boss. */
export class SceneSerboss extends BaseScene {
    private readonly panel = new ServerBossPanel();

    /** His valley is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("IMG_SERVER_BOSS_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_SCENE_BOSS");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
