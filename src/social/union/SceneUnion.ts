import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { UnionMainPanel } from "./UnionMainPanel";

/** The guild's own ground. */
export class SceneUnion extends BaseScene {
    private readonly panel = new UnionMainPanel();

    protected override overShow(): void {
        this.panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_UNION");
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
    }
}
