/*
 * Writes the score gained into the victory view and then calls showWord.
 */
import { AWinUI } from "../../battle/screen/AWinUI";
import { Lang } from "../../config/Lang";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { ModeText } from "../ModeText";

export class BattleSoloWinUI extends AWinUI {
    declare readonly txtScore: Label;
    declare readonly btnClose: Button;

    constructor() {
        super("BATTLE_SOLO_WIN_UI");
        this.initBtnTouch([this.btnClose]);
    }

    initilize(gain: number): void {
        // The gain may be 0, as the battle opens this view even after a victory that brought no
        // score.
        this.txtScore.textFlow = Lang.load(ModeText.SOLO_SCORE_WON, Ink.good, gain);
        this.showWord();
    }
}
