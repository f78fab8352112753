/*
 * Shows a score beside an endlessly turning shine and offers buttons to submit it, retry or quit.
 * The submit button turns gray once the day's count of submissions is used up.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ModeText } from "../ModeText";

const TURN = 10_000;

export class SheepResultUI extends LayoutEUI {
    declare readonly imgShine: Image;
    declare readonly txtScore: Label;
    declare readonly btnSubmit: Button;
    declare readonly btnRetry: Button;
    declare readonly btnQuit: Button;
    /** How often a score was handed in today. */
    readonly markVO = MarkProxy.instance.row(Counter.SHEEP_RESULTS);

    constructor() {
        super("SHEEP_RESULT_UI");
        this.initBtnTouch([this.btnSubmit, this.btnRetry, this.btnQuit]);
    }

    initilize(score: number): void {
        this.txtScore.textFlow = Lang.load(ModeText.SHEEP_RESULT, null, score);
        // A second call would otherwise stack another endless tween on the image. The angle
        // returns to 0 because the loop starts from the current angle: from 90 it would turn 270
        // degrees and then jump.
        Tween.removeTweens(this.imgShine);
        this.imgShine.angle = 0;
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, TURN);
        this.refresh();
    }

    refresh(): void {
        FilterUtils.gray(this.btnSubmit, this.markVO.isFinish);
    }
}
