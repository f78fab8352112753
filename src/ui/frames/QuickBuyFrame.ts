import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { forget, single } from "../../engine/single";
import { NeedVO } from "../../model/good/NeedVO";
import { trade } from "../../model/good/trade";
import { EffectManager } from "../effects/EffectManager";
import { UiText } from "../UiText";
import { PromptFrame } from "./PromptFrame";
import { QuickBuyUI } from "./QuickBuyUI";

/** Sells a good that the player lacks. */
export class QuickBuyFrame extends TweenPanel<QuickBuyUI> {
    protected override readonly view = QuickBuyUI;
    static get instance(): QuickBuyFrame {
        return single(QuickBuyFrame);
    }

    private readonly _needVO = new NeedVO(Good.INGOT, 0);
    private _func: (() => void) | null = null;

    /** `callback` replaces the message about the purchase; `missing` is the amount offered. */
    initilize(good: GoodInforVO, callback: (() => void) | null = null, owner: unknown = null, missing = 1): void {
        this.show();
        this._ui.initilize(good, missing);
        this._func = callback?.bind(owner) ?? null;
    }

    override onPanel(): void {
        const { info, amount } = this._ui;
        this._needVO.amount = amount * info.shopPrice;
        if (this._needVO.isLack) EffectManager.addLackText(Good.INGOT);
        else
            PromptFrame.instance.create(
                Lang.load(UiText.ASK_BUY_GOOD, Ink.accent, this._needVO.amount, amount, info.name),
                this.confirmBuy,
                this,
            );
    }

    override onMask(): void {
        this.destroy();
    }

    confirmBuy(): void {
        const { info, amount } = this._ui;
        if (!trade(this._needVO, info.id, amount)) return;
        this.setVisible(false);
        if (this._func) this._func();
        else EffectManager.addRewardText(info, amount);
        EventManager.dispatchEvent(EventName.REFRESH_QUICK, info.id);
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        this._func = null;
        forget(QuickBuyFrame);
    }
}
