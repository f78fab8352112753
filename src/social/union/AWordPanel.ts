import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import type { AWordUI } from "./AWordUI";

/** A small window in which the player writes what he wants. */
export abstract class AWordPanel<UI extends AWordUI = AWordUI> extends WindowPanel<UI> {
    /** The written words, without blanks around them; never nothing. */
    protected abstract submit(words: string): unknown;

    override onPanel({ nameType }: PanelEvent<UI>): void {
        const words = this._ui.txtInput.text.trim();
        if (nameType === "btnClose") this.close();
        else if (words) void this.submit(words);
    }
}
