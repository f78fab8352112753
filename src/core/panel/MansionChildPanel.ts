/*
 * Replaces the opening tween of TweenPanel with a drop from 540 units above the view's place, and
 * opens and closes without sounds.
 */
import { Ease } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";
import { Layers } from "../Layers";
import type { BasePanel } from "./BasePanel";
import { TweenPanel } from "./TweenPanel";

/** A tab of the mansion; it drops in from above. */
export class MansionChildPanel<Owner extends BasePanel = BasePanel> extends TweenPanel {
    constructor(protected readonly _parent: Owner) {
        super(false);
        this.sound_show = this.sound_close = null;
    }

    override showTween(): void {
        // Checked before locking, as without a target no tween would run on to showTweenEnd.
        if (!this._target) return;
        Layers.setLock(true);
        const { y } = this._target;
        // A view placed at 100 starts at -440 and ends at 100 again, slightly overshooting on the
        // way.
        this._target.y = y - 540;
        Tween.get(this._target)
            .to({ y }, 350, Ease.backOut)
            .call(() => this.showTweenEnd());
    }
}
