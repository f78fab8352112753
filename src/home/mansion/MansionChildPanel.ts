/*
 * Base for the mansion's pages: it puts the view into the parent's main group instead of placing
 * it itself, and replaces the opening tween with a drop from 540 above. The resting y is
 * remembered for as long as the tween runs.
 */
import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";
import type { MansionPanel } from "./MansionPanel";

/** A tab of the mansion; it drops in from above. */
export class MansionChildPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    protected override readonly daily = true;
    /** The final y while the opening tween runs. */
    private landing: number | null = null;

    constructor(protected readonly _parent: MansionPanel) {
        super(false);
        this.sound_show = this.sound_close = null;
    }

    protected override place(view: View): void {
        this.add(view, this._parent.UI.groupMain);
    }

    override showTween(): void {
        if (!this._target) return;
        Layers.setLock(true, this);
        // Read only when no drop is under way. If a drop to y 100 is restarted while the view is
        // at -200, the kept 100 is used, not -200.
        this.landing ??= this._target.y;
        const y = this.landing;
        Tween.removeTweens(this._target);
        this._target.y = y - 540;
        Tween.get(this._target)
            .to({ y }, 350, Ease.backOut)
            .call(() => this.showTweenEnd());
    }

    override showTweenEnd(): void {
        // Forgotten once landed, so the next opening reads the y afresh.
        this.landing = null;
        super.showTweenEnd();
    }
}
