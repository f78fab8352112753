/*
 * Creates a subclass's view once in `layout` and refills it on each `show`.
 */
import { Layers } from "../../core/Layers";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

interface EnterUI extends LayoutEUI {
    initilize(): void;
}

/** The window before a dungeon. */
export abstract class AEnterPanel<View extends EnterUI> extends TweenPanel {
    protected _ui!: View;
    protected abstract readonly view: new () => View;

    override layout(): void {
        super.layout();
        // `view` is a field of the subclass, set only after the base constructors return, so
        // `layout` must not run from a constructor.
        this._ui = new this.view();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }
}
