/*
 * Releases the waves of an ambush by time. The timer waits for the time of the current wave and
 * then calls the inherited confirmOut; overOut queues one object for each entry of that wave and
 * gives a signal on the screen and by sound.
 */
import type { ABattle } from "../../battle/ABattle";
import { WaveHandler } from "../../battle/wave/WaveHandler";
import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Fjz_EnemyOutObj } from "./Fjz_EnemyOutObj";

/** The waves of an ambush, each after its time. */
export class Fjz_Wave_Handler extends WaveHandler {
    constructor(
        battle: ABattle,
        private readonly info: Fjz_Infor_VO,
    ) {
        super();
        this.setup(battle, info.attArr, info.waveArr.length);
    }

    override startCur(): void {
        // The current wave counts from 1 but waveArr from 0, so wave 1 reads entry 0.
        this._timer.start(this.info.waveArr[this.curWave - 1].time, this.confirmOut, this);
    }

    protected override overOut(): void {
        const { info } = this;
        // The id of each entry must be known to getAtt, as its result is used without a null
        // check.
        for (const entry of info.waveArr[this.curWave - 1].list) this._list.push(new Fjz_EnemyOutObj(info, entry, this.getAtt(entry.id)!));
        EffectManager.addMovieClip("SEQ_WAVE_OUT_TIP", Layers.sw - 40, 30, Layers.frameLayer);
        SoundManager.audio.play("AUDIO_DING");
    }
}
