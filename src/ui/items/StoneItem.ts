/*
 * Lets the player put in stones one by one, each adding to a base chance, and writes the resulting
 * percentage to a label of the surrounding screen. The base chance is set by initilize, which also
 * empties the slot. Taps then reach onDown, which adds a stone or takes them all out, and show
 * draws the new amount. The stones are not taken from the player here: price states them as a
 * cost.
 */
import type { Container } from "pixi.js";
import { CommonText } from "../../config/CommonText";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import type { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { NeedVO } from "../../model/good/NeedVO";
import { EffectManager } from "../effects/EffectManager";
import { UiText } from "../UiText";

/** A slot for stones that raise a chance of success. */
export class StoneItem extends LayoutEUI {
    declare readonly txtLabel: Label;
    declare readonly txtNum: Label;
    declare readonly btnAdd: Image;
    declare readonly btnIcon: Image;
    declare readonly imgKuang: Image;
    readonly info: GoodInforVO;
    private readonly _amount = new snum();
    private readonly baseRate = new snum();

    /** `rateLabel`: a label of the screen in which it shows the chance. */
    constructor(
        goodID: Good,
        private rateLabel: Label | null,
    ) {
        super("STONE_ITEM");
        this.info = GoodProxy.instance.row(goodID);
        this.txtLabel.text = this.info.name;
        this.initDisplayTouch([this.btnAdd, this.btnIcon]);
        this.cleanItem();
    }

    get amount(): number {
        return this._amount.v;
    }

    initilize(baseRate: number): void {
        this.baseRate.setv(baseRate);
        this.cleanItem();
        // Brings the add button back after handleFinish has hidden it.
        this.btnAdd.visible = true;
        this.showRate();
    }

    /** The chance in percent with the stones put in. */
    countRate(): number {
        // With a base of 40 and a stoneRate of 15, two stones give 70, while five would give 115
        // and are capped at 100.
        return Math.min(100, this.baseRate.v + this.amount * this.info.stoneRate);
    }

    /** The stones put in, as a cost to be paid with the others. */
    get price(): NeedVO {
        // Built anew on each read, so it does not follow later changes of the slot; an empty slot
        // gives a cost with the amount 0.
        return new NeedVO(this.info.id, this.amount);
    }

    /** Empties and disables the slot, when the highest level is reached. */
    handleFinish(): void {
        this.cleanItem();
        // The icon is hidden by cleanItem as well, which leaves neither touch part visible until
        // the next initilize. The rate label keeps its text.
        this.btnAdd.visible = false;
    }

    override destroy(): void {
        super.destroy();
        // The label belongs to the screen, so the slot only lets go of it; showRate does nothing
        // from then on.
        this.rateLabel = null;
    }

    protected override onDown(part: Container): void {
        // A tap on the icon takes out all the stones at once, not just the last.
        if (part === this.btnIcon) {
            this.cleanItem();
            this.showRate();
            SoundManager.audio.play("AUDIO_CANCEL");
        } else this.addStone();
    }

    private addStone(): void {
        // The cap is checked before the stock, so a full chance is reported even when no stone is
        // left. A last stone may overshoot: at 95 one more is accepted and the chance becomes 100.
        // The stock has to exceed what is already in the slot, so with 3 owned and 3 put in, a
        // fourth is refused.
        if (this.countRate() >= 100) EffectManager.addPopLang(UiText.CHANCE_FULL);
        else if (GoodProxy.instance.getNum(this.info.id) <= this.amount) EffectManager.addLackText(this.info);
        else {
            this.show(this.amount + 1);
            this.showRate();
            SoundManager.audio.play("AUDIO_ADD");
        }
    }

    private cleanItem(): void {
        // Leaves the rate label alone, so the constructor can empty the slot before a base chance
        // is set; callers that need the new chance shown call showRate afterwards.
        this.show(0);
    }

    private show(amount: number): void {
        this._amount.setv(amount);
        this.txtLabel.visible = !amount;
        // The add button is not switched here, as it depends on initilize and handleFinish and not
        // on the amount.
        this.txtNum.visible = this.btnIcon.visible = amount > 0;
        this.txtNum.text = `×${amount}`;
        this.btnIcon.source = amount ? this.info.icon : null;
        this.imgKuang.source = amount ? this.info.iconKuang : "GOOD_COLOR_KUANG0_png";
    }

    private showRate(): void {
        // The label is null after destroy, or when the slot was made without one.
        if (this.rateLabel) this.rateLabel.text = Lang.load(CommonText.CHANCE, null, `${this.countRate()}%`);
    }
}
