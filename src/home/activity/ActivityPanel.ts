import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";

interface ActivityUI extends LayoutEUI {
    /** Shows the current state. */
    refresh?(): void;
}

/** A window of the activity column, which covers the town. */
export abstract class ActivityPanel<View extends ActivityUI = ActivityUI> extends TweenPanel<View> {
    /** Whether it opens with a larger zoom and bounces. */
    protected readonly leaps: boolean = false;

    constructor() {
        super(true, 1, "UI_SCREEN_BG8_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_WIN_TWEEN";
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.follow);
    }

    protected refresh(): void {
        this._ui.refresh?.();
    }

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
