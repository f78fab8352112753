/*
 * Wraps `ShopAmountUI` in a panel and asks for confirmation before it hands the chosen amount to
 * its owner. `initilize` passes the goods and the price to the view, `onPanel` opens the prompt,
 * and `confirmBuy` calls back and hides the panel.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Lang } from "../../config/Lang";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { TownText } from "../TownText";
import { ShopAmountUI } from "./ShopAmountUI";

type Confirm = (amount: number) => void;

/** Asks how many of a good to buy. */
export class ShopAmountPanel extends TweenPanel<ShopAmountUI> {
    protected override readonly view = ShopAmountUI;
    private callback: Confirm | null;

    constructor(callback: Confirm, owner: unknown) {
        super();
        // Bound here, so the owner's method keeps its `this` when called later.
        this.callback = callback.bind(owner);
    }

    initilize(good: GoodInforVO, priceGood: GoodInforVO, price: number): void {
        this.show();
        this._ui.initilize(good, priceGood, price);
    }

    override onPanel(): void {
        const { amount, price, goodInfo, priceInfo } = this._ui;
        if (amount <= 0 || price <= 0) return;
        // The product is computed before the name is joined: 3 at 20 each gives 60 followed by the
        // name.
        const text = Lang.load(TownText.ASK_BUY_GOODS, Ink.accent, amount * price + priceInfo.name, `${goodInfo.name}×${amount}`);
        PromptFrame.instance.create(text, this.confirmBuy, this);
    }

    confirmBuy(): void {
        this.callback?.(this._ui.amount);
        this.setVisible(false);
    }

    override destroy(): void {
        super.destroy();
        // A confirmation that arrives after this no longer reaches the owner.
        this.callback = null;
    }
}
