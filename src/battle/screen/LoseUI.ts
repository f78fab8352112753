import type { Container } from "pixi.js";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";

export class LoseUI extends LayoutEUI {
    /** Advice. */
    declare readonly btnFunc0: Image;
    declare readonly btnFunc1: Image;
    declare readonly btnFunc2: Image;
    declare readonly btnFunc3: Image;
    declare readonly btnClose: Button;
    declare readonly imgWord: Image;

    constructor() {
        super("LOSE_UI");
        this.initDisplayTouch([this.btnFunc0, this.btnFunc1, this.btnFunc2, this.btnFunc3]);
        this.initBtnTouch([this.btnClose]);
    }

    initilize(kind: number): void {
        this.imgWord.source = `LABEL_WORD_LOSE${kind}_png`;
        this.imgWord.alpha = 0;
        Tween.get(this.imgWord).to({ alpha: 1 }, 1000);
    }

    protected override onDown(part: Container): void {
        const advice = /^btnFunc(\d)$/.exec(part.label);
        if (advice) EventManager.dispatchPanelEvent(this, "changeModule", Number(advice[1]));
        else super.onDown(part);
    }

    override destroy(): void {
        super.destroy();
        Tween.removeTweens(this.imgWord);
    }
}
