import { Circle } from "pixi.js";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { LoopTimer } from "../../core/timer/LoopTimer";
import type { SecretVO } from "../../model/campaign/SecretVO";

/** Size of the hit area, larger than the star. */
const FINGER = 32;

/** A star that appears for a moment at intervals; it can be tapped only then. */
export class SecretItem extends MovieClipSeq {
    kill = false;
    private readonly _timer = new LoopTimer(0);

    constructor(readonly data: SecretVO) {
        super();
        this.setSquences(AssetDict.getAni("SEQ_SECRET_STAR"), false);
        this.open_complete_hide = true;
        this.eventMode = "static";
        this.hitArea = new Circle(0, 0, FINGER);
        this.cursor = "pointer";
        this.setFreeze(true);
        this.visible = false;
        this._timer.start(data.baseInfo.delay, this.reset, this);
    }

    override update(): void {
        super.update();
        this._timer.update();
    }

    override destroy(): void {
        this._timer.destroy();
        this.removeAllListeners();
        super.destroy();
    }
}
