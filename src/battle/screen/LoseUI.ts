/*
 * Lays out the defeat screen and reports which advice was tapped. `initilize` shows the buttons
 * that apply, centres them as a row, or shows a text in their place, and fades in the word of
 * defeat. A tap on an advice button leaves as a "changeModule" event that carries the button's
 * number.
 */
import type { Container } from "pixi.js";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { BattleText } from "../BattleText";

/** Pixels from one advice button to the next. */
const STEP = 156;

export class LoseUI extends LayoutEUI {
    /** The advice buttons, each a sign with its words. */
    declare readonly btnFunc0: Box;
    declare readonly btnFunc1: Box;
    declare readonly btnFunc2: Box;
    declare readonly btnFunc3: Box;
    /** Heading of the advice. */
    declare readonly txtAdvice: Label;
    /** Shown when there is no advice. */
    declare readonly txtPlay: Label;
    declare readonly btnClose: Button;
    declare readonly imgWord: Image;

    constructor() {
        super("LOSE_UI");
        this.initDisplayTouch(this.buttons);
        this.initBtnTouch([this.btnClose]);
    }

    /**
     * The order is a contract: the place in this list is the index into `advice` and equals the
     * digit in the button's name.
     */
    private get buttons(): Box[] {
        return [this.btnFunc0, this.btnFunc1, this.btnFunc2, this.btnFunc3];
    }

    /** `advice`: which of the buttons to show; `trains`: soldiers could have been trained; `waits`: the town has red dots. */
    initilize(kind: number, advice: readonly boolean[], trains: boolean, waits: boolean): void {
        for (const [i, button] of this.buttons.entries()) button.visible = advice[i];
        const shown = this.buttons.filter(({ visible }) => visible);
        this.txtAdvice.visible = shown.length > 0;
        this.txtPlay.visible = !shown.length;
        // Replaces the text, while the next line appends to what stands there, so this order keeps
        // both messages.
        if (trains) this.txtPlay.textFlow = Lang.load(BattleText.TRAIN_MORE);
        if (waits) this.txtPlay.textFlow += `<br>${Lang.load(BattleText.TOWN_WAITS)}`;
        // Centres the row of visible buttons, leaving no gap for hidden ones. With a width of 960
        // and two buttons 100 wide, the first stands at (960 - 156 - 100) / 2 = 352 and the second
        // at 508.
        for (const [i, button] of shown.entries()) button.x = (this.width - STEP * (shown.length - 1) - button.width) / 2 + STEP * i;
        this.imgWord.source = `LABEL_WORD_LOSE${kind}_png`;
        this.imgWord.alpha = 0;
        Tween.get(this.imgWord).to({ alpha: 1 }, 1000);
    }

    protected override onDown(part: Container): void {
        // The name carries the index: "btnFunc2" sends 2. Other parts keep the inherited handling.
        const advice = /^btnFunc(\d)$/.exec(part.label);
        if (advice) EventManager.dispatchPanelEvent(this, "changeModule", Number(advice[1]));
        else super.onDown(part);
    }

    override destroy(): void {
        super.destroy();
        // The fade may still be running when the screen goes.
        Tween.removeTweens(this.imgWord);
    }
}
