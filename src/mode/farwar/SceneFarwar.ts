import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { UnionFarwarPanel } from "./UnionFarwarPanel";

/** The land that the guild takes stage by stage. */
export class SceneFarwar extends BaseScene {
    private readonly panel = new UnionFarwarPanel();

    /** The map is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("UNION_FARWAR_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_FARWAR");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
