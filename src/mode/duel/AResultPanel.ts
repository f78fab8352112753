import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";

type ResultUI = LayoutEUI & { readonly btnClose: Button };

/** How a fight in an arena ended, and the way back to its lobby. */
export abstract class AResultPanel<UI extends ResultUI = ResultUI> extends BasePanel<UI> {
    constructor(private readonly leave: () => void) {
        super();
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.popLayer);
    }

    setBtnVisible(on: boolean): void {
        this._ui.btnClose.visible = on;
    }

    override onPanel(): void {
        this.leave();
    }
}
