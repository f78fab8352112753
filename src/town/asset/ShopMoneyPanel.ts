/*
 * Sells goods for ingots in two steps. A tap on a good remembers it and opens the amount panel,
 * which calls back with the chosen number; only then is the trade attempted and the displayed
 * balance renewed.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Good } from "../../config/ids/Good";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { GoodProxy } from "../../model/good/GoodProxy";
import { NeedVO } from "../../model/good/NeedVO";
import { trade } from "../../model/good/trade";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShopAmountPanel } from "../shop/ShopAmountPanel";
import { ShopMoneyUI } from "./ShopMoneyUI";

/** Goods for the premium currency. */
export class ShopMoneyPanel extends TweenPanel<ShopMoneyUI> {
    protected override readonly view = ShopMoneyUI;
    /**
     * The good of the latest tap. The callback of the amount panel delivers just a number, so the
     * good has to be kept here.
     */
    private good: GoodInforVO | null = null;
    private amountPanel: ShopAmountPanel | null = null;

    constructor() {
        super(true, 1, "UI_SCREEN_BG8_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_SHOP";
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.refreshMoney();
    }

    override onPanel({ nameType, data }: PanelEvent<ShopMoneyUI, GoodInforVO>): void {
        if (nameType === "btnClose") this.close();
        else this.handleBuy(data);
    }

    handleBuy(good: GoodInforVO): void {
        this.good = good;
        // Created at the first purchase and reused afterwards, so it may still be null when this
        // panel is destroyed.
        this.amountPanel ??= new ShopAmountPanel(this.confirmBuy, this);
        this.amountPanel.initilize(good, GoodProxy.instance.row(Good.INGOT), good.shopPrice);
    }

    confirmBuy(amount: number): void {
        if (!this.good) return;
        // The cost is the amount times the unit price: 3 pieces at 20 make 60 ingots. If trade
        // reports failure, neither the balance nor the reward text is touched.
        if (!trade(new NeedVO(Good.INGOT, amount * this.good.shopPrice), this.good.id, amount)) return;
        this.refreshMoney();
        EffectManager.addRewardText(this.good, amount);
    }

    refreshMoney(): void {
        this._ui.txtMoney.text = String(GoodProxy.instance.getNum(Good.INGOT));
    }

    override destroy(): void {
        // The amount panel is a separate object, so it is destroyed explicitly.
        super.destroy();
        this.amountPanel?.destroy();
    }
}
