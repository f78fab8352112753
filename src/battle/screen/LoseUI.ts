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
    /** The advice buttons. */
    declare readonly btnFunc0: Image;
    declare readonly btnFunc1: Image;
    declare readonly btnFunc2: Image;
    declare readonly btnFunc3: Image;
    /** Each button with its label. */
    declare readonly groupFunc0: Box;
    declare readonly groupFunc1: Box;
    declare readonly groupFunc2: Box;
    declare readonly groupFunc3: Box;
    /** Heading of the advice. */
    declare readonly txtAdvice: Label;
    /** Shown when there is no advice. */
    declare readonly txtPlay: Label;
    declare readonly btnClose: Button;
    declare readonly imgWord: Image;

    constructor() {
        super("LOSE_UI");
        this.initDisplayTouch([this.btnFunc0, this.btnFunc1, this.btnFunc2, this.btnFunc3]);
        this.initBtnTouch([this.btnClose]);
    }

    /** `advice`: which of the buttons to show; `trains`: soldiers could have been trained; `waits`: the town has red dots. */
    initilize(kind: number, advice: readonly boolean[], trains: boolean, waits: boolean): void {
        const groups = [this.groupFunc0, this.groupFunc1, this.groupFunc2, this.groupFunc3];
        for (const [i, group] of groups.entries()) group.visible = advice[i];
        const shown = groups.filter(({ visible }) => visible);
        this.txtAdvice.visible = shown.length > 0;
        this.txtPlay.visible = !shown.length;
        if (trains) this.txtPlay.textFlow = Lang.load(BattleText.TRAIN_MORE);
        if (waits) this.txtPlay.textFlow += `<br>${Lang.load(BattleText.TOWN_WAITS)}`;
        for (const [i, group] of shown.entries()) group.x = (this.width - STEP * (shown.length - 1) - group.width) / 2 + STEP * i;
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
