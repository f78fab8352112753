import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import type { IndentVO } from "../../model/good/IndentVO";
import { platform } from "../../platform/platform";
import { ActivityPanel } from "./ActivityPanel";
import { PayFreshUI } from "./PayFreshUI";

/** Packs for newcomers, each to be bought once. */
export class PayFreshPanel extends ActivityPanel {
    private _ui!: PayFreshUI;

    constructor() {
        super(true);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new PayFreshUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<IndentVO>): void {
        if (nameType === "btnBuy") platform.pay(data.baseInfo, null);
        else this.close();
    }
}
