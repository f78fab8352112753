import { CenterPanel } from "../../core/panel/CenterPanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";

/** Tells of a victory, and leads out of the battle. */
export abstract class AWinPanel<View extends LayoutEUI> extends CenterPanel<View> {
    constructor(
        private callback: (() => void) | null,
        private readonly owner: unknown = null,
    ) {
        super(true, 0.75);
        this.sound_show = "AUDIO_MODE";
    }

    /** Stays open until the battle is left, so that the player can tap again when loading the next scene fails. */
    override onPanel(): void {
        this.callback?.call(this.owner);
    }

    override destroy(): void {
        super.destroy();
        this.callback = null;
    }
}
