import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { GrailDetailPanel } from "./GrailDetailPanel";

/** A page of the window that shows one grail. */
export abstract class GrailFuncPanel extends BasePanel {
    constructor(protected readonly owner: GrailDetailPanel) {
        super(false);
    }

    protected handleAdd(view: LayoutEUI): void {
        this.add(view, this.owner.UI.groupFunc);
    }

    showSuccess(): void {
        EffectManager.addMovieClip("SEQ_UPGRADE_BLUE", 100, 60, this.owner.UI);
        SoundManager.audio.play("AUDIO_SUCCESS");
    }
}
