import { AssetDict } from "../core/load/AssetDict";
import { TipGroup } from "../core/load/TipGroup";
import { BaseScene } from "../core/scene/BaseScene";
import { ProloguePanel } from "./ProloguePanel";

/** How a lord falls into this age. */
export class ScenePrologue extends BaseScene {
    private panel: ProloguePanel | null = null;

    /** Only who begins anew needs these pictures. */
    static load(): Promise<void> {
        return new Promise(done => AssetDict.checkGroup(new TipGroup(null, "prologue"), done, null, 0.5));
    }

    protected override overShow(): void {
        this.panel = new ProloguePanel();
        this.panel.show();
    }

    override destroy(): void {
        super.destroy();
        this.panel?.destroy();
        this.panel = null;
    }
}
