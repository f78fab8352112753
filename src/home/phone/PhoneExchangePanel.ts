/*
 * Sends the typed code to the server and hands out what comes back. A tap on the OK button sends
 * the text, and the request later calls okCallback with the rewards. That callback adds them,
 * waits for the save and then shows them.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { Exchange_Req } from "../../net/req/mail/Exchange_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneExchangeUI } from "./PhoneExchangeUI";

/** Takes what a gift code brings. */
export class PhoneExchangePanel extends PhoneChildPanel<PhoneExchangeUI> {
    protected override readonly view = PhoneExchangeUI;
    private readonly exchangeReq = new Exchange_Req();

    constructor() {
        super();
        // Bound once, as the same request object is used again for later codes.
        this.exchangeReq.initCallback(this.okCallback, this);
    }

    override show(): void {
        super.show();
        this._ui.txtInput.text = "";
    }

    override onPanel({ nameType }: PanelEvent<PhoneExchangeUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.exchangeReq.send(this._ui.txtInput.text);
    }

    private async okCallback(rewards: RewardVO[]): Promise<void> {
        RewardUtils.addMulti(rewards, false);
        // The reward frame waits for the save. If the save is rejected, the frame does not open
        // and the typed code stays in the field.
        await StoreProxy.instance.saveAwait();
        // An empty list opens no frame, yet the field is still cleared.
        if (rewards.length) RewardGetFrame.instance.create(rewards);
        this._ui.txtInput.text = "";
    }
}
