/*
 * Holds the parts of the mission bar and redraws its clock and star icons from the star handler.
 * Since showStars is called on every update of the panel, the view remembers what it showed last
 * and touches only what has changed. This also keeps the icon animation from starting again each
 * time.
 */
import { WaveSeq } from "../../battle/screen/WaveSeq";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Digits } from "../../engine/Digits";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { FAILED, MET } from "../star/AStarObj";
import type { StarHandler } from "../star/StarHandler";

export class BattleMissionUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly txtWave: Label;
    declare readonly groupSeq: Box;
    declare readonly txtTime: Digits;
    declare readonly groupOrder: Box;
    declare readonly btnOrder0: Image;
    declare readonly btnOrder1: Image;
    declare readonly txtOrder1: Digits;
    declare readonly btnOption: Image;
    declare readonly btnStar: Image;
    declare readonly groupWave: Box;
    /** Icons for the state of the star conditions. */
    declare readonly imgState0: Image;
    declare readonly imgState1: Image;
    declare readonly imgState2: Image;
    readonly waveSeq: WaveSeq;
    /**
     * The status last drawn for each of the three icons; -1 stands for nothing drawn yet.
     */
    private readonly shown = [-1, -1, -1];
    /**
     * No elapsed time rounds down to -1, so the first call writes the clock.
     */
    private second = -1;

    constructor() {
        super("BATTLE_MISSION_UI", true);
        this.waveSeq = new WaveSeq(this.groupSeq, this.txtWave);
        // The names of these four parts are the cases that BattleMissionPanel handles in onPanel.
        this.initDisplayTouch([this.btnOption, this.btnStar, this.btnOrder0, this.btnOrder1]);
    }

    /** Shows the clock and an icon for each condition, animated when that is met or failed. */
    showStars({ list, time }: StarHandler): void {
        const second = Math.floor(time);
        // Times of 61.2 and 61.9 both give second 61, and the text is set once for them.
        if (second !== this.second) this.txtTime.text = TxtUtils.convertTimeMS(second);
        this.second = second;
        for (let i = 0; i < list.length; i++) {
            const { status } = list[i];
            if (status === this.shown[i]) continue;
            this.shown[i] = status;
            // There are three icons, so the list must not hold more than three conditions.
            const image = [this.imgState0, this.imgState1, this.imgState2][i];
            image.source = status === MET ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
            // Open and failed conditions share the empty star; the failed one is told apart by
            // being dimmed to 0.35.
            image.alpha = status === FAILED ? 0.35 : 1;
            // Status 0 is drawn without animation. Any other status makes the icon start at double
            // size and shrink back within 400 ms.
            if (!status) continue;
            image.scale.set(2);
            Tween.get(image).to({ scale: 1 }, 400, Ease.backOut);
        }
    }

    /** Hides conditions and clock. */
    hideStars(): void {
        for (const part of [this.txtTime, this.btnStar, this.imgState0, this.imgState1, this.imgState2]) part.visible = false;
    }
}
