/*
 * Lets the player set a number of entries and shows its price. Both the opening panel and the two
 * count buttons go through `setAmount`, which keeps the number in range and updates both texts.
 * The panel reads `amount` when OK is tapped.
 */
import type { Container } from "pixi.js";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { showPrice } from "./checkEntry";
import { FubenText } from "./FubenText";

/** How many entries to settle at once, and what they cost. */
export class SldSweepUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtNum: Label;
    declare readonly txtNeed: Label;
    declare readonly btnReduce: Image;
    declare readonly btnAdd: Image;
    declare readonly btnOK: Button;
    amount = 0;

    constructor(private readonly vo: FubenNumVO) {
        super("SWEEP_NUM_UI");
        this.txtName.text = vo.baseInfo.name;
        this.initBtnTouch([this.btnOK]);
        this.initCountTouch([this.btnReduce, this.btnAdd]);
    }

    setAmount(amount: number): void {
        const { leftEnterNum } = this.vo;
        // With 3 tries left, 4 becomes 3 and 0 becomes 1. The upper limit is applied last, so with
        // no tries left the amount is 0 and not 1.
        this.amount = Math.min(Math.max(1, amount), leftEnterNum);
        this.txtNum.text = `${this.amount}/${leftEnterNum}`;
        // Priced from the limited amount, so the text agrees with what OK will settle.
        const price = this.vo.countPrice(this.amount);
        showPrice(this.txtNeed, price, Lang.load(FubenText.SWEEP_PRICE, null, price));
    }

    protected override onDown(part: Container): void {
        // OK keeps the usual button behaviour. Of the other parts, `btnAdd` adds one and whatever
        // else arrives here takes one away.
        if (part === this.btnOK) super.onDown(part);
        else {
            this.setAmount(this.amount + (part === this.btnAdd ? 1 : -1));
            SoundManager.audio.play("AUDIO_ADD");
        }
    }
}
