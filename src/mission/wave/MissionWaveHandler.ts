/*
 * Brings out the enemies of a mission wave by wave from a prepared list. A countdown for the
 * current wave ends in the inherited `confirmOut`, and `overOut` turns the wave's entries into
 * spawners in the inherited list. The option for quick waves shortens the countdown, also while it
 * runs.
 */
import type { ABattle } from "../../battle/ABattle";
import { WaveHandler } from "../../battle/wave/WaveHandler";
import type { ArgData } from "../../config/ArgData";
import { Setting } from "../../config/ids/Setting";
import type { WaveData } from "../../config/WaveData";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { OptionProxy } from "../../model/option/OptionProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { EnemyOutObj } from "./EnemyOutObj";

/** The waves of a mission, each after its time. */
export class MissionWaveHandler extends WaveHandler {
    waveList: readonly WaveData[] = [];

    initilize(battle: ABattle, args: readonly ArgData[], waves: readonly WaveData[]): void {
        this.waveList = waves;
        this.setup(battle, args, waves.length);
    }

    override startCur(): void {
        this._timer.start(this.curTime, this.confirmOut, this);
    }

    protected override overOut(): void {
        // Waves count from 1 and the list from 0, so wave 1 reads entry 0.
        for (const entry of this.waveList[this.curWave - 1].list) this._list.push(new EnemyOutObj(entry, this.createArg(entry.id)));
        EffectManager.addMovieClip("SEQ_WAVE_OUT_TIP", Layers.sw - 40, 30, Layers.frameLayer);
        SoundManager.audio.play("AUDIO_DING");
    }

    /** The stat record of a spawned enemy. */
    protected createArg(id: number): ArgData {
        // The stat records given to `initilize` must cover each enemy id in the waves; the
        // assertion merely silences the compiler.
        return this.getAtt(id)!;
    }

    /** The option for quick waves has changed: applies it to the running countdown too. */
    refreshOption(): void {
        // Changes the length of the countdown without starting it anew.
        this._timer.total.setv(this.curTime);
    }

    private get curTime(): number {
        const { time } = this.waveList[this.curWave - 1];
        // Half the time, rounded up: 25 becomes 13, and 1 stays 1 instead of dropping to 0.
        return OptionProxy.instance.isOpen(Setting.QUICK_WAVES) ? Math.ceil(time / 2) : time;
    }
}
