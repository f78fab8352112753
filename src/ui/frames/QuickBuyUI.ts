import type { Container } from "pixi.js";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Good } from "../../config/ids/Good";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { showGood } from "../faces";

export class QuickBuyUI extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly btnReduce: Image;
    declare readonly txtChoose: Label;
    declare readonly btnAdd: Image;
    declare readonly txtNeed: Label;
    declare readonly btnOK: Button;
    /** What is for sale. */
    info!: GoodInforVO;
    amount = 1;

    constructor() {
        super("QUICK_BUY_UI");
        this.initCountTouch([this.btnReduce, this.btnAdd]);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(good: GoodInforVO, amount: number): void {
        this.info = good;
        showGood(this, good);
        this.setAmount(amount, false);
    }

    setAmount(amount: number, sound: boolean): void {
        this.amount = Math.max(1, amount);
        this.txtChoose.text = String(this.amount);
        const cost = this.amount * this.info.shopPrice;
        this.txtNeed.text = String(cost);
        this.txtNeed.textColor = GoodProxy.instance.getNum(Good.INGOT) < cost ? Ink.lack : Ink.good;
        if (sound) SoundManager.audio.play("AUDIO_ADD");
    }

    protected override onDown(part: Container): void {
        if (part === this.btnAdd) this.setAmount(this.amount + 1, true);
        else if (part !== this.btnReduce) super.onDown(part);
        else if (this.amount > 1) this.setAmount(this.amount - 1, true);
    }
}
