/*
 * Holds either none or one of a fixed good. A tap on the empty slot puts one in if the player owns
 * any, and a tap on the icon takes it out again. Both ways end in show, which sets the amount and
 * the parts that depend on it. The slot only records the choice, which hasAdd reports; the
 * player's goods are not reduced here.
 */
import type { Container } from "pixi.js";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import type { Good } from "../../config/ids/Good";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { EffectManager } from "../effects/EffectManager";

/** A slot of a recipe into which the player may put one good. */
export class GoodAddItem extends LayoutEUI {
    declare readonly txtLabel: Label;
    declare readonly btnAdd: Image;
    declare readonly btnIcon: Image;
    declare readonly imgKuang: Image;
    readonly info: GoodInforVO;
    private readonly amount = new snum();

    constructor(goodID: Good) {
        super("GOOD_ADD_ITEM");
        this.info = GoodProxy.instance.row(goodID);
        this.txtLabel.text = this.info.name;
        this.initDisplayTouch([this.btnAdd, this.btnIcon]);
        // Brings the skin into the empty state, so that its parts agree with the amount from the
        // start.
        this.reset();
    }

    get hasAdd(): boolean {
        return this.amount.v > 0;
    }

    reset(): void {
        this.show(0);
    }

    protected override onDown(part: Container): void {
        // The two parts are never visible together: btnIcon shows only with a good inside, btnAdd
        // only without. The touched part therefore tells whether to take out or put in.
        if (part === this.btnIcon) {
            this.reset();
            SoundManager.audio.play("AUDIO_CANCEL");
        } else if (GoodProxy.instance.getNum(this.info.id) <= 0) EffectManager.addLackText(this.info);
        else {
            this.show(1);
            SoundManager.audio.play("AUDIO_ADD");
        }
    }

    private show(amount: number): void {
        this.amount.setv(amount);
        // An amount of 0 shows the add button and the name, an amount of 1 hides both and shows
        // the icon in their stead.
        this.btnAdd.visible = this.txtLabel.visible = !amount;
        this.btnIcon.visible = amount > 0;
        this.btnIcon.source = amount ? this.info.icon : null;
        this.imgKuang.source = amount ? this.info.iconKuang : "GOOD_COLOR_KUANG0_png";
    }
}
