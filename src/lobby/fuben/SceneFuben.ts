import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { place } from "../../engine/Place";
import type { FubenVO } from "../../model/fuben/FubenVO";
import { AssetTopPanel } from "../../town/asset/AssetTopPanel";
import { FubenPanel } from "./FubenPanel";

/** The sea with the islands of the dungeons. */
export class SceneFuben extends BaseScene {
    private readonly panel = new FubenPanel();
    private readonly asset = new AssetTopPanel();

    protected override overShow(): void {
        this.panel.show();
        this.asset.show();
        place(this.asset.UI!, { right: 70, top: 6 });
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play("BGM_FUBEN");
    }

    /** Back from a battle. */
    protected override showModule(dungeon: FubenVO): void {
        void this.panel.showModule(dungeon, true);
    }

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
        this.asset.destroy();
    }
}
