/*
 * Turns load counts into a bar, a percentage and a rotating tip. Progress calls only set a target,
 * and the render loop moves the bar towards it through update, which also drives the tip timer.
 * The view joins that loop in its constructor and has to leave it in destroy.
 */
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { Above } from "../Above";
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import { LayoutEUI } from "../panel/LayoutEUI";
import { LoopTimer } from "../timer/LoopTimer";
import { AssetDict } from "./AssetDict";

/** A bar that fills, a runner and changing tips. */
export class LoadUI extends LayoutEUI implements IRender {
    declare readonly imgBar: Image;
    declare readonly txtPer: Label;
    declare readonly txtTip: Label;
    declare readonly groupPlate: Box;
    /** Shown when loading was given up. */
    declare readonly groupFail: Box;
    declare readonly btnRetry: Button;
    declare readonly btnBack: Button;
    private target = 0;
    private readonly tipTimer = new LoopTimer();

    constructor() {
        super("LOAD_UI");
        this.initBtnTouch([this.btnRetry, this.btnBack]);
        const runner = new MovieClip(AssetDict.getAni("SEQ_LOADING_RUN"));
        runner.position.set(280, -10);
        this.addChild(runner);
        runner.play();
        this.imgBar.scale.x = 0;
        this.tipTimer.start(3, this.showTip, this);
        this.showTip();
        GameCore.render.add(this, true);
    }

    onProgress(tip: string, loaded: number, total: number): void {
        // The total must be above 0, which AssetLoader ensures by passing at least 1. Capping the
        // loaded count keeps the share at 1 or less.
        this.target = Math.min(loaded, total) / total;
        // The panel opens when part is already loaded: no animation from 0.
        if (!this.txtPer.text) this.imgBar.scale.x = this.target;
        // Set after the check above, which takes an empty text as the first call. With 3 of 8 the
        // target is 0.375 and the text ends in 37%.
        this.txtPer.text = `${tip}......${Math.trunc(100 * this.target)}%`;
    }

    update(): void {
        // Closes a tenth of the gap per call: towards 0.5 from 0 the bar goes to 0.05, then 0.095.
        this.imgBar.scale.x += 0.1 * (this.target - this.imgBar.scale.x);
        this.tipTimer.update();
    }

    showTip(): void {
        this.txtTip.text = Above.loadingTip();
    }

    override destroy(): void {
        super.destroy();
        GameCore.render.remove(this);
        this.tipTimer.destroy();
    }
}
