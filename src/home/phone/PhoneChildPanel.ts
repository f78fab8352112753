/*
 * Zooms an app's view out of its icon and back into it. The opener sets parent and bornP first;
 * the view is then placed in the phone's own group and grows from the icon to full size. The icons
 * are hidden when the opening ends and shown again before the closing starts, so both zooms run
 * over a filled screen. A closed app is hidden, not destroyed.
 */
import type { Container, PointData } from "pixi.js";
import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease, type Easing } from "../../engine/Ease";
import { Tween } from "../../engine/Tween";
import type { PhonePanel } from "./PhonePanel";

/** An app of the phone; it opens with a zoom from its icon. */
export class PhoneChildPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    /**
     * Has to be set before the view is placed, since place adds the view to this phone's group.
     */
    parent!: PhonePanel;
    /** Position of its icon on the phone's screen. */
    bornP: PointData = { x: 0, y: 0 };

    constructor() {
        super(false);
        this.sound_show = "AUDIO_APP_OPEN";
    }

    protected override place(view: View): void {
        this.add(view, this.parent.UI.group);
    }

    override showTween(): void {
        if (!this._target) return;
        // Input is locked for the length of the zoom; close does the same and closeTweenEnd lifts
        // its lock.
        Layers.setLock(true, this);
        this._target.position.copyFrom(this.bornP);
        this._target.scale.set(SMALL);
        this.move(0, 0, 1, Ease.quadOut, () => this.showTweenEnd());
    }

    override showTweenEnd(): void {
        super.showTweenEnd();
        this.parent.UI.setItemVisible(false);
    }

    override close(): void {
        Layers.setLock(true, this);
        this.parent.UI.setItemVisible(true);
        this.move(this.bornP.x, this.bornP.y, SMALL, Ease.quadIn, () => this.closeTweenEnd());
    }

    closeTweenEnd(): void {
        Layers.setLock(false, this);
        this.setVisible(false);
    }

    private move(x: number, y: number, scale: number, ease: Easing, done: () => void): void {
        const view = this._target as Container;
        // A tween still running is dropped with its final call, so an interrupted opening cannot
        // hide the icons after a close has begun.
        Tween.removeTweens(view);
        Tween.get(view).to({ x, y, scale }, 150, ease).call(done);
    }
}

/**
 * Scale at the icon, a tenth of full size: the start of the opening and the end of the closing.
 */
const SMALL = 0.1;
