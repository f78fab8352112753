/*
 * Handles the three ways to gain from the sign-in: signing today, signing missed days after a
 * prompt, and taking rewards for the number of signed days. Taps arrive in onPanel, the shared
 * value object does the change and reports whether it worked, and after a success the view is
 * redrawn and the red dots are announced.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import type { snum } from "../../core/snum";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TopTextEffect } from "../../ui/effects/TopTextEffect";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { PhoneChildPanel } from "./PhoneChildPanel";
import type { PhoneSignItem } from "./PhoneSignItem";
import { PhoneSignUI } from "./PhoneSignUI";
import { PhoneText } from "./PhoneText";

/** Daily sign-in for a month; missed days can be bought. */
export class PhoneSignPanel extends PhoneChildPanel<PhoneSignUI> {
    protected override readonly view = PhoneSignUI;
    protected override readonly daily = true;

    override get UI(): PhoneSignUI {
        return this._ui;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<PhoneSignUI | PhoneSignItem>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.takeAmassed();
        else if (nameType === "btnResign") this.askResign();
        else if (nameType === "btnSign") this.sign(data as snum);
    }

    private sign(cell: snum): void {
        const { vo } = this._ui;
        // The value object expects a day number from 1, so the cell at index 11 is signed as day
        // 12.
        const reward = vo.sign(vo.list.indexOf(cell) + 1);
        if (!reward) {
            // Fails when a new day has begun meanwhile.
            this._ui.initilize();
            // Nothing was signed, so neither reward text nor dot event may follow.
            return;
        }
        // Also renews the rewards for signed days and both buttons, because showTotal ends in
        // showAmass.
        this._ui.showTotal();
        this._ui.refreshList();
        EffectManager.addRewardText(reward.baseInfo, reward.amount);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private askResign(): void {
        // The getter builds a new array on each reading. Taking it once keeps the quoted amount
        // and the days signed later on the same list, even if the date changes while the prompt is
        // open.
        const { missed, vo } = this._ui;
        PromptFrame.instance.create(Lang.load(PhoneText.ASK_SIGN_MISSED, Ink.accent, vo.countResign(missed)), () => this.resign(missed));
    }

    private resign(missed: readonly snum[]): void {
        // When the value object refuses, the view stays as it is and no success text appears.
        if (!this._ui.vo.resign(missed)) return;
        TopTextEffect.instance.create(Lang.load(PhoneText.MISSED_DAYS_SIGNED), Ink.good);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        this._ui.refreshList();
        this._ui.showTotal();
    }

    private takeAmassed(): void {
        // Signed days are not touched here, so redrawing the reward steps and buttons is enough.
        if (!this._ui.vo.claimAmassed()) return;
        this._ui.showAmass();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
