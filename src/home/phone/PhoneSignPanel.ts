import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import type { snum } from "../../core/snum";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { TopTextEffect } from "../../ui/effects/TopTextEffect";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { PhoneChildPanel } from "./PhoneChildPanel";
import type { PhoneSignItem } from "./PhoneSignItem";
import { PhoneSignUI } from "./PhoneSignUI";
import { PhoneText } from "./PhoneText";

/** A sign for every day of the month; missed days can be bought. */
export class PhoneSignPanel extends PhoneChildPanel<PhoneSignUI> {
    protected override readonly view = PhoneSignUI;

    override get UI(): PhoneSignUI {
        return this._ui;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected override place(): void {
        this.add(this._ui, this.parent.UI.group);
    }

    override onPanel({ nameType, data }: PanelEvent<PhoneSignUI | PhoneSignItem>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.takeAmassed();
        else if (nameType === "btnResign") this.askResign();
        else if (nameType === "btnSign") this.sign(data as snum);
    }

    private sign(cell: snum): void {
        const { vo } = this._ui;
        const day = vo.list.indexOf(cell) + 1;
        if (cell.v > 0 || day !== TimeProxy.instance.record.day) return;
        cell.setv(1);
        const { baseInfo, id, amount } = vo.dailyReward[day - 1];
        GoodProxy.instance.addItem(id, amount, true);
        this._ui.showTotal();
        this._ui.refreshList();
        EffectManager.addRewardText(baseInfo, amount);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private askResign(): void {
        const { missed } = this._ui;
        const cost = missed.length * DefineData.RESIGN_COST.v;
        PromptFrame.instance.create(Lang.load(PhoneText.ASK_SIGN_MISSED, "ffff00", cost), () => this.resign(missed, cost));
    }

    private resign(missed: readonly snum[], cost: number): void {
        if (!GoodUtils.checkUse(Good.INGOT, cost)) return;
        const { vo } = this._ui;
        const rewards: RewardVO[] = [];
        for (const cell of missed) {
            cell.setv(1);
            const { id, amount } = vo.dailyReward[vo.list.indexOf(cell)];
            RewardUtils.concatReward(id, amount, rewards);
        }
        RewardUtils.addMulti(rewards, true);
        TopTextEffect.instance.create(Lang.load(PhoneText.MISSED_DAYS_SIGNED), 0x99ff00);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        this._ui.refreshList();
        this._ui.showTotal();
    }

    private takeAmassed(): void {
        const { vo } = this._ui;
        if (!vo.hasAmassReward) return;
        const rewards = vo.amassReward.filter((_, step) => {
            const due = step >= vo.amassMark.v && vo.canAmassGet(step);
            if (due) vo.amassMark.add(1);
            return due;
        });
        RewardUtils.addMulti(rewards, true);
        this._ui.showAmass();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
