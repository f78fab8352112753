import type { BasePanel } from "../panel/BasePanel";
import { SoundManager } from "../sound/SoundManager";
import { BaseScene } from "./BaseScene";

/** A scene that is made of panels and has its own music. */
export abstract class APanelScene<T = unknown> extends BaseScene<T> {
    /** From the lowest to the highest. */
    protected abstract readonly panels: readonly Pick<BasePanel, "show" | "destroy">[];
    protected abstract readonly music: string;

    protected override overShow(): void {
        for (const panel of this.panels) panel.show();
        this.playBGM();
    }

    override playBGM(): void {
        SoundManager.music.play(this.music);
    }

    override destroy(): void {
        super.destroy();
        for (const panel of this.panels) panel.destroy();
    }
}
