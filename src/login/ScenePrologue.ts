/*
 * Wraps the prologue panel as a scene: `load` fetches its picture group, `overShow` builds and
 * shows a fresh panel, and `destroy` takes it down and clears the reference.
 */
import { BaseScene } from "../core/scene/BaseScene";
import { Resources } from "../engine/Resources";
import { ProloguePanel } from "./ProloguePanel";

/** The introduction for new players. */
export class ScenePrologue extends BaseScene {
    override readonly oneWay = true;
    private panel: ProloguePanel | null = null;

    /** Only new players need these pictures. */
    static load(): Promise<void> {
        return Resources.loadGroup("prologue");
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
