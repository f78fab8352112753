import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A view that shows one thing. */
interface TipView<T> extends LayoutEUI {
    initilize(data: T): void;
}

/** A modal tooltip; a tap anywhere closes it. */
export class TipPanel<T> extends TweenPanel<TipView<T>> {
    constructor(protected override readonly view: new () => TipView<T>) {
        super(true, 1);
        this.sound_show = "AUDIO_PAPER";
        this.sound_close = null;
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer, false);
    }

    initilize(data: T): void {
        this.show();
        this._ui.initilize(data);
    }
}
