import type { LayoutEUI } from "./LayoutEUI";
import { TweenPanel } from "./TweenPanel";

interface WindowUI extends LayoutEUI {
    /** Shows the current state. */
    initilize(): void;
}

/** A window whose view is initialised with the current state whenever it opens. */
export abstract class WindowPanel<View extends WindowUI> extends TweenPanel<View> {
    protected abstract override readonly view: new () => View;

    override show(): void {
        super.show();
        this._ui.initilize();
    }
}
