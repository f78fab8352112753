/*
 * Builds the wave bar from its layout and puts the wave dial into it.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { WaveSeq } from "./WaveSeq";

export class BattleWaveUI extends LayoutEUI {
    declare readonly groupSeq: Box;
    declare readonly btnOption: Image;
    declare readonly txtTitle: Label;
    declare readonly txtWave: Label;
    readonly waveSeq: WaveSeq;

    constructor() {
        super("BATTLE_WAVE_UI");
        // Has to follow `super`, because the dial is added to a box of the layout and writes to
        // its label.
        this.waveSeq = new WaveSeq(this.groupSeq, this.txtWave);
        this.initDisplayTouch([this.btnOption]);
    }
}
