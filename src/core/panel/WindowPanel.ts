import type { LayoutEUI } from "./LayoutEUI";
import { TweenPanel } from "./TweenPanel";

interface WindowUI extends LayoutEUI {
    /** Shows how things stand now. */
    initilize(): void;
}

/** A window that is told its view; the view shows how things stand whenever the window opens. */
export abstract class WindowPanel<View extends WindowUI> extends TweenPanel<View> {
    protected abstract override readonly view: new () => View;

    override show(): void {
        super.show();
        this._ui.initilize();
    }
}
