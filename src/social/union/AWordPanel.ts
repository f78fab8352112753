import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { AWordUI } from "./AWordUI";

/** A small window in which the player writes what he wants. */
export abstract class AWordPanel<UI extends AWordUI = AWordUI> extends TweenPanel {
    protected _ui!: UI;

    protected abstract newUI(): UI;
    /** The written words, without blanks around them; never nothing. */
    protected abstract submit(words: string): unknown;

    override layout(): void {
        super.layout();
        this._ui = this.newUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent): void {
        const words = this._ui.txtInput.text.trim();
        if (nameType === "btnClose") this.close();
        else if (words) void this.submit(words);
    }
}
