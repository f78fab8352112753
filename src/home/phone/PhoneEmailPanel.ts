/*
 * Lets the player take what comes with the selected letter. A tap sends the letter's id, and the
 * answer adds the rewards, removes the letter and saves before anything is shown. The view is
 * rebuilt on each show and after each reward, while a red dot event only adds letters to free
 * rows.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { Mail_Reward_Req } from "../../net/req/mail/Mail_Reward_Req";
import { MailProxy } from "../../net/req/mail/MailProxy";
import type { MailVO } from "../../net/req/mail/MailVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { PhoneChildPanel } from "./PhoneChildPanel";
import { PhoneEmailUI } from "./PhoneEmailUI";

/** Letters, and what comes with them. */
export class PhoneEmailPanel extends PhoneChildPanel<PhoneEmailUI> {
    protected override readonly view = PhoneEmailUI;
    /**
     * The letter that was asked for. It is kept apart from the view's selection, which may have
     * moved on before the answer comes.
     */
    private mail: MailVO | null = null;
    private readonly rewardReq = new Mail_Reward_Req();

    constructor() {
        super();
        this.rewardReq.initCallback(this.rewardCallback, this);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this._ui.showNew, this._ui);
    }

    override show(): void {
        super.show();
        this._ui.refreshList();
    }

    override onPanel({ nameType }: PanelEvent<PhoneEmailUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.take();
    }

    private take(): void {
        // Null when the box is empty, and then no request is sent.
        this.mail = this._ui.curItem?.data ?? null;
        if (this.mail) this.rewardReq.send(this.mail.info.id);
    }

    private async rewardCallback(rewards: RewardVO[]): Promise<void> {
        this.mail!.info.status = 1;
        RewardUtils.addMulti(rewards, false);
        // Must come before refreshList, which draws the rows from MailProxy and would otherwise
        // show the letter again.
        MailProxy.instance.remove(this.mail!);
        // Rewards and store are saved first, so the frame shows goods that are already recorded. A
        // letter without rewards opens no frame.
        await StoreProxy.instance.saveAwait();
        if (rewards.length) RewardGetFrame.instance.create(rewards);
        this._ui.refreshList();
        // Sent last; this panel listens as well, and by then its rows already match the list.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
