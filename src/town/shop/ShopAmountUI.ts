/*
 * Lets the player pick an amount from 1 to 99 and shows the total price against what the lord
 * owns. `initilize` stores the goods and the price, and each button press goes through
 * `setAmount`, which limits the amount and updates the texts and the OK button together. The
 * owning panel reads `amount`, `price` and both goods from here when OK is pressed.
 */
import type { Container } from "pixi.js";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { showGood } from "../../ui/faces";

const MOST = 99;

export class ShopAmountUI extends LayoutEUI {
    declare readonly btnReduce: Image;
    declare readonly btnAdd: Image;
    declare readonly btnOK: Button;
    declare readonly btnFive: Button;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtChoose: Label;
    /** The total, and what the lord has. */
    declare readonly txtPrice0: Label;
    declare readonly txtPrice1: Label;
    declare readonly imgPrice0: Image;
    declare readonly imgPrice1: Image;
    /**
     * Both goods are unset until `initilize`; `balance` and `setAmount` depend on `priceInfo`.
     */
    goodInfo!: GoodInforVO;
    priceInfo!: GoodInforVO;
    price = 0;
    amount = 1;

    constructor() {
        super("SHOP_AMOUNT_UI");
        this.initCountTouch([this.btnReduce, this.btnAdd]);
        this.initBtnTouch([this.btnOK, this.btnFive]);
    }

    initilize(good: GoodInforVO, priceGood: GoodInforVO, price: number): void {
        this.goodInfo = good;
        this.priceInfo = priceGood;
        this.price = price;
        showGood(this, good);
        this.imgPrice0.source = this.imgPrice1.source = priceGood.icon;
        this.txtPrice1.text = String(this.balance);
        // Starts again at 1, without a sound, since the view can be reused for another good.
        this.setAmount(1, false);
    }

    setAmount(amount: number, sound: boolean): void {
        // Keeps the amount within 1 to `MOST`: 0 becomes 1 and 100 becomes 99.
        this.amount = Math.max(1, Math.min(amount, MOST));
        const total = this.amount * this.price;
        // Owning exactly the total is enough.
        const enough = this.balance >= total;
        this.txtChoose.text = String(this.amount);
        this.txtPrice0.text = String(total);
        this.txtPrice0.textColor = enough ? Ink.good : Ink.lack;
        this.btnOK.enabled = enough;
        if (sound) SoundManager.audio.play("AUDIO_ADD");
    }

    protected override onDown(part: Container): void {
        const { amount } = this;
        // `btnFive` goes to the next multiple of five instead of adding five: 1 gives 5, 5 gives
        // 10, 7 gives 10, and 97 gives 100, which `setAmount` cuts to 99. Parts not handled here,
        // such as `btnOK`, go to the base class.
        if (part === this.btnReduce) this.setAmount(amount - 1, true);
        else if (part === this.btnAdd) this.setAmount(amount + 1, true);
        else if (part === this.btnFive) this.setAmount(5 * Math.floor(amount / 5 + 1), true);
        else super.onDown(part);
    }

    private get balance(): number {
        return GoodProxy.instance.getNum(this.priceInfo.id);
    }
}
