import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A view that shows one thing. */
interface TipView<T> extends LayoutEUI {
    initilize(data: T): void;
}

/** A tip over a dark stage; a tap anywhere closes it. */
export class TipPanel<T> extends TweenPanel {
    private view!: TipView<T>;

    constructor(private readonly View: new () => TipView<T>) {
        super(true, 1);
        this.sound_show = "AUDIO_PAPER";
        this.sound_close = null;
    }

    override layout(): void {
        super.layout();
        this.view = new this.View();
        this.addCenter(this.view, Layers.topLayer, false);
    }

    initilize(data: T): void {
        this.show();
        this.view.initilize(data);
    }
}
