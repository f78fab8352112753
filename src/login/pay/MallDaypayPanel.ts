/*
 * Shows the gifts of the day and passes the touched entry straight to the inherited claim, which
 * redraws the view if the claim succeeds.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import type { MallDaypayVO } from "../../model/pay/MallDaypayVO";
import { MallChildPanel } from "./MallChildPanel";
import { MallDaypayUI } from "./MallDaypayUI";

/** Gifts for the money paid today. */
export class MallDaypayPanel extends MallChildPanel<MallDaypayUI> {
    protected override readonly view = MallDaypayUI;

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ data }: PanelEvent<MallDaypayUI, MallDaypayVO>): void {
        this.claim(data);
    }
}
