/*
 * Shows the top-ups and starts the payment for the touched one; its data is the product itself, so
 * it goes to buy unchanged.
 */
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import type { PanelEvent } from "../../core/PanelEvent";
import { MallChildPanel } from "./MallChildPanel";
import { MallPayUI } from "./MallPayUI";

/** Premium currency for money. */
export class MallPayPanel extends MallChildPanel<MallPayUI> {
    protected override readonly view = MallPayUI;

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ data }: PanelEvent<MallPayUI, IndentInforVO>): void {
        this.buy(data);
    }
}
