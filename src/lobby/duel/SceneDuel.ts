import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { DuelPanel } from "./DuelPanel";

/** The arena where lords send their teams against each other. */
export class SceneDuel extends BaseScene {
    private readonly panel = new DuelPanel();

    /** The arena, and the hall in which its windows stand, are there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("BATTLE_DUEL_BG_jpg", "IMG_DUEL_ENTER_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_SCENE_DUEL");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
