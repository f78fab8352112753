/*
 * Slides a list of vassals in from above and hands the picked one to a callback. initilize() shows
 * the panel and fills the list; the pick returns through onPanel(), which hides the panel again.
 * The appointment itself is left to the callback, so one panel can serve many lists.
 */
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ease } from "../../engine/Ease";
import { place } from "../../engine/Place";
import { Tween } from "../../engine/Tween";
import type { VassalVO } from "../../model/hero/VassalVO";
import { MayorChooseUI } from "./MayorChooseUI";

/** Lists the vassals who may govern a town. */
export class MayorChoosePanel extends TweenPanel<MayorChooseUI> {
    protected override readonly view = MayorChooseUI;
    private readonly _func: (vassal: VassalVO) => void;

    constructor(callback: (vassal: VassalVO) => void, owner: unknown) {
        super(true, 1);
        // Bound here, so an owner can pass a plain method and still find its own `this` in it.
        this._func = callback.bind(owner);
        this.sound_show = "AUDIO_CLICK";
    }

    initilize(vassals: VassalVO[]): void {
        this.show();
        this._ui.initilize(vassals);
    }

    protected override place(): void {
        this.add(this._ui, Layers.popLayer);
        // This is the imported function, not the method around it. It sets no vertical position,
        // as showTween() moves y.
        place(this._ui, { centerX: 0 });
    }

    override showTween(): void {
        const { height } = this._ui;
        Layers.setLock(true, this);
        this._ui.y = -height;
        // Drops a tween still under way, or two would write y at once. With hh 320 and a height of
        // 460 the new one ends at 90.
        Tween.removeTweens(this._ui);
        Tween.get(this._ui)
            .to({ y: Layers.hh - height / 2 }, 300, Ease.backOut)
            .call(() => this.showTweenEnd());
    }

    override onPanel({ data }: PanelEvent<MayorChooseUI, VassalVO>): void {
        // The callback runs first, and the panel is hidden whatever came of it.
        this._func(data);
        this.setVisible(false);
    }
}
