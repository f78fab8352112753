import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import type { AWordUI } from "./AWordUI";

/** A small window with one text field. */
export abstract class AWordPanel<UI extends AWordUI = AWordUI> extends WindowPanel<UI> {
    /** Called with the trimmed text; never with an empty one. */
    protected abstract submit(words: string): unknown;

    override onPanel({ nameType }: PanelEvent<UI>): void {
        const words = this._ui.txtInput.text.trim();
        if (nameType === "btnClose") this.close();
        else if (words) void this.submit(words);
    }
}
