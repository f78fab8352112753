import { CenterPanel } from "../../core/panel/CenterPanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";

/** A small form of the game masters. */
export abstract class AGmToolPanel<UI extends LayoutEUI> extends CenterPanel<UI> {
    /** Empties the form; runs whenever it opens. */
    protected abstract reset(): void;

    override show(): void {
        super.show();
        this.reset();
    }
}
