import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";

/** A window of the activity column, which covers the town; some leap open. */
export abstract class ActivityPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    constructor(
        private readonly leaps = false,
        ground = "UI_SCREEN_BG8_jpg",
    ) {
        super(true, 1, ground);
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_WIN_TWEEN";
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.follow);
    }

    /** Shows how things stand now. */
    protected abstract refresh(): void;

    /** A purchase was granted, or a new day has begun. */
    private follow(): void {
        if (this.isOpen) this.refresh();
    }

    override showTween(): void {
        if (!this.leaps) {
            super.showTween();
            return;
        }
        const view = this._target!;
        Layers.setLock(true, this);
        Tween.removeTweens(view);
        view.scale.set(0.5);
        Tween.get(view)
            .to({ scale: 1 }, 1000, Ease.elasticOut)
            .call(() => this.showTweenEnd());
    }
}
