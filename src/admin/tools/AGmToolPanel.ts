import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";

/** A small form of the game masters. */
export abstract class AGmToolPanel<UI extends LayoutEUI> extends BasePanel<UI> {
    /** As it is whenever it opens. */
    protected abstract reset(): void;

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this.reset();
    }
}
