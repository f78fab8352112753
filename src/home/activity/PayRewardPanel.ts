/*
 * Asks the server how much was paid during the activity and shows the window only when the answer
 * has come. The amount goes into the model first and then to the view, and a successful claim
 * redraws the steps.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import type { APaidItem } from "../../login/pay/APaidItem";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { PayRewardVO } from "../../model/activity/PayRewardVO";
import { claim } from "../../model/claim";
import { ask } from "../../net/ask";
import { Indent_Timepay_Req } from "../../net/req/pay/Indent_Timepay_Req";
import { WindowSet } from "../WindowSet";
import { ActivityPanel } from "./ActivityPanel";
import { PayRewardUI } from "./PayRewardUI";

/** Rewards for what was paid while the activity lasts; the server knows how much that is. */
export class PayRewardPanel extends ActivityPanel<PayRewardUI> {
    protected override readonly view = PayRewardUI;
    private readonly request = new Indent_Timepay_Req();
    private readonly windows = new WindowSet();
    /**
     * Tells an answer that arrives late that the panel has been destroyed meanwhile.
     */
    private gone = false;

    override show(): void {
        // The inherited show runs later, inside open, so the window is not there yet when this
        // method returns.
        void this.open();
    }

    private async open(): Promise<void> {
        const { baseInfo, curNum } = ActivityProxy.instance.pay;
        const answer = await ask(this.request, baseInfo.startStamp, baseInfo.endStamp);
        // Without an answer the window stays closed, since the steps could not be judged.
        if (!answer || this.gone) return;
        // Set before the view is drawn, because the steps come from the same model. An answer of
        // [30] puts 30 both here and in the text of the view.
        curNum.setv(answer[0]);
        super.show();
        this._ui.initilize(answer[0]);
    }

    protected override refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<PayRewardUI | APaidItem<PayRewardVO>, PayRewardVO>): void {
        if (nameType === "btnGet") {
            if (claim(data)) this.refresh();
        } else if (nameType === "btnPay") void this.windows.open("MallPanel");
        else this.close();
    }

    override destroy(): void {
        super.destroy();
        this.gone = true;
        this.request.destroy();
        this.windows.destroy();
    }
}
