/*
 * Gives the pages of the grail window their common base, placing each view inside the window and
 * playing the shared success effect.
 */
import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { GrailDetailPanel } from "./GrailDetailPanel";

/** A page of the window that shows one grail. */
export abstract class GrailFuncPanel<View extends LayoutEUI = LayoutEUI> extends BasePanel<View> {
    /**
     * The window's view must exist before a page is shown, because the page is added to a group
     * inside it.
     */
    constructor(protected readonly owner: GrailDetailPanel) {
        super(false);
    }

    protected override place(view: View): void {
        this.handleAdd(view);
    }

    protected handleAdd(view: View): void {
        this.add(view, this.owner.UI.groupFunc);
    }

    showSuccess(): void {
        // Played over the whole window, not just within the page's group.
        EffectManager.addMovieClip("SEQ_UPGRADE_BLUE", 100, 60, this.owner.UI);
        SoundManager.audio.play("AUDIO_SUCCESS");
    }
}
