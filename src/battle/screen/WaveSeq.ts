import type { Container } from "pixi.js";
import { Lang } from "../../config/Lang";
import { AssetDict } from "../../core/load/AssetDict";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { BattleText } from "../BattleText";
import type { WaveHandler } from "../wave/WaveHandler";

/** What a wave spawner tells of itself. */
type Waves = Pick<WaveHandler, "isPause" | "isFinish" | "timePer" | "waveStr" | "curWave">;

const PAUSED = -1;

/** A dial that fills until the next wave comes, and the number of the wave beside it. */
export class WaveSeq extends MovieClip {
    private shown = 0;

    constructor(
        parent: Container,
        private readonly text: Label,
    ) {
        super(AssetDict.getAni("SEQ_WAVE_COUNT"));
        parent.addChild(this);
    }

    showWave(wave: Waves): void {
        const now = wave.isPause ? PAUSED : wave.curWave;
        if (now !== this.shown) this.text.text = now === PAUSED ? Lang.load(BattleText.WAVES_PAUSED) : wave.waveStr;
        this.shown = now;
        if (now !== PAUSED) this.showFrame(wave.isFinish ? 100 : wave.timePer);
    }
}
