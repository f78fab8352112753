/*
 * Holds the parts of the raid's panel and builds the wave display from two of them. The parts are
 * only declared, without initial values, so that the fields do not overwrite what the base
 * constructor has put there; groupSeq and txtWave must be set by then.
 */
import { WaveSeq } from "../../battle/screen/WaveSeq";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";

export class BattleJbcUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly txtWave: Label;
    declare readonly txtLost: Label;
    declare readonly groupSeq: Box;
    declare readonly btnOption: Button;
    readonly seq: WaveSeq;

    constructor() {
        super("BATTLE_JBC_UI");
        this.seq = new WaveSeq(this.groupSeq, this.txtWave);
        this.initBtnTouch([this.btnOption]);
    }

    protected override overRemoveStage(): void {
        this.seq.removeFromParent();
    }
}
