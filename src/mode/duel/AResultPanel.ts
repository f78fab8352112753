import { CenterPanel } from "../../core/panel/CenterPanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";

type ResultUI = LayoutEUI & { readonly btnClose: Button };

/** How a fight in an arena ended, and the way back to its lobby. */
export abstract class AResultPanel<UI extends ResultUI = ResultUI> extends CenterPanel<UI> {
    constructor(private readonly leave: () => void) {
        super();
    }

    setBtnVisible(on: boolean): void {
        this._ui.btnClose.visible = on;
    }

    override onPanel(): void {
        this.leave();
    }
}
