import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import type { PanelEvent } from "../../core/PanelEvent";
import { AMallTabPanel } from "./AMallTabPanel";
import { MallPayUI } from "./MallPayUI";

/** Premium currency for money. */
export class MallPayPanel extends AMallTabPanel {
    private _ui!: MallPayUI;

    override layout(): void {
        super.layout();
        this._ui = new MallPayUI();
        this.addUI(this._ui);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ data }: PanelEvent<IndentInforVO>): void {
        this.buy(data);
    }
}
