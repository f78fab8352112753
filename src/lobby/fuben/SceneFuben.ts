import { APanelScene } from "../../core/scene/APanelScene";
import { place } from "../../engine/Place";
import type { FubenVO } from "../../model/fuben/FubenVO";
import { AssetTopPanel } from "../../town/asset/AssetTopPanel";
import { FubenPanel } from "./FubenPanel";

/** The sea with the islands of the dungeons. */
export class SceneFuben extends APanelScene {
    private readonly panel = new FubenPanel();
    private readonly asset = new AssetTopPanel();
    protected readonly panels = [this.panel, this.asset];
    protected readonly music = "BGM_FUBEN";

    protected override overShow(): void {
        super.overShow();
        place(this.asset.UI!, { right: 70, top: 6 });
    }

    /** Opens the dungeon's window again after a battle. */
    protected override showModule(dungeon: FubenVO): void {
        void this.panel.showModule(dungeon, true);
    }
}
