/*
 * Counts through the waves of a battle and decides when it is won. Each wave passes through
 * `confirmOut`, which has `overOut` put spawners on the list, announces the wave and moves the
 * counter on; `update` then ticks these spawners until they are used up. `startCur` and `overOut`
 * are empty here and are the places where a subclass adds its timing and its enemies. `setup` must
 * come first, as it supplies the battle and the wave count, and `destroy` ends the listening that
 * `setup` began.
 */
import type { ArgData } from "../../config/ArgData";
import { Lang } from "../../config/Lang";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { snum } from "../../core/snum";
import type { TextID } from "../../core/texts";
import type { BaseTimer } from "../../core/timer/BaseTimer";
import { FixTimer } from "../../core/timer/FixTimer";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { ABattle } from "../ABattle";
import { BattleManager } from "../BattleManager";
import { BattleText } from "../BattleText";
import { CampManager } from "../manager/CampManager";

/** Spawns the enemies of one wave, one after the other. */
export interface WaveOut {
    readonly timer: BaseTimer;
    /** All enemies are spawned. */
    readonly kill: boolean;
    destroy(): void;
}

/** Spawns the enemies in numbered waves; the battle is won when the last one is dead. */
export class WaveHandler {
    /** The last wave has been spawned. */
    isFinish = false;
    protected _battle!: ABattle;
    protected _args: readonly ArgData[] = [];
    protected _max = 0;
    protected readonly _cur = new snum(1);
    protected readonly _timer = new FixTimer();
    protected readonly _pause = new FixTimer();
    protected readonly _list: WaveOut[] = [];

    setup(battle: ABattle, args: readonly ArgData[], max: number): void {
        this._battle = battle;
        this._args = args;
        this._max = max;
        this._cur.setv(1);
        this._list.length = 0;
        this.isFinish = false;
        EventManager.addListener(EventName.PACK_SNEER, this.onSneer, this);
        EventManager.addListener(EventName.PACK_PAUSE_WAVE, this.onPause, this);
    }

    /** Starts the timer for the next wave, which calls `confirmOut`. */
    startCur(): void {}

    /**
     * The counter moves only after `WAVE_OUT` is sent, so `overOut` and the listeners still read
     * the wave that is coming out. With `_max` 3, the calls for waves 1 and 2 leave the counter at
     * 2 and 3; the third call sets `isFinish` and leaves it at 3.
     */
    confirmOut(): void {
        const wave = this._cur.v;
        this.overOut();
        if (wave >= this._max) this.isFinish = true;
        EventManager.dispatchEvent(EventName.WAVE_OUT, wave);
        if (this.isFinish) {
            this.stopListening();
            return;
        }
        this._cur.setv(wave + 1);
        this.startCur();
    }

    /** Adds the spawners of the current wave to `_list`. */
    protected overOut(): void {}

    update(): void {
        if (BattleManager.isEnd) return;
        this._pause.update();
        // A pause holds back only the countdown to the next wave; spawners already on the list go
        // on below.
        if (!this.isPause) this._timer.update();
        const { _list: list } = this;
        for (let i = 0; i < list.length; i++) {
            const out = list[i];
            if (out.kill) {
                // Stepping back keeps the entry that slides into the gap from being skipped: with
                // A removed at 0, B moves to 0 and is visited next.
                list.splice(i--, 1);
                out.destroy();
            } else out.timer.update();
        }
        // A cleared field between waves is no victory: the last wave must be out and its spawners
        // gone too.
        if (!list.length && this.isFinish && CampManager.instance.allEnemyDead) this._battle.setResult(true);
    }

    protected onPause({ data: seconds }: GameEvent<number>): void {
        // A pause that comes while another runs is dropped, not added to it.
        if (BattleManager.isEnd || this.isFinish || this.isPause) return;
        this._pause.start(seconds);
        announce(BattleText.WAVE_WAITS, Ink.accent);
    }

    /** Spawns the next wave at once. */
    protected onSneer(): void {
        if (BattleManager.isEnd) return;
        // Stopped before `confirmOut`, because that calls `startCur`, and a later stop would
        // cancel the new countdown.
        this._timer.stop();
        if (this.isFinish) return;
        this.confirmOut();
        announce(BattleText.WAVE_EARLY, Ink.lack);
    }

    getAtt(id: number): ArgData | null {
        return this._args.find(arg => arg.id === id) ?? null;
    }

    get bossArg(): ArgData | null {
        return this._args.find(arg => arg.isBoss) ?? null;
    }
    get argList(): readonly ArgData[] {
        return this._args;
    }
    get isPause(): boolean {
        return this._pause.running;
    }
    /** How much of the wait for the next wave is over, in percent. */
    get timePer(): number {
        return Math.floor(100 * this._timer.curPer);
    }
    get waveStr(): string {
        return `${this._cur.v}/${this._max}`;
    }
    get curWave(): number {
        return this._cur.v;
    }

    destroy(): void {
        for (const out of this._list) out.destroy();
        this._list.length = 0;
        this.stopListening();
    }

    /** Items for waves are refused when nobody listens. */
    private stopListening(): void {
        EventManager.removeListener(EventName.PACK_SNEER, this.onSneer, this);
        EventManager.removeListener(EventName.PACK_PAUSE_WAVE, this.onPause, this);
    }
}

function announce(textID: TextID, colour: Ink): void {
    EffectManager.addPopText(TxtUtils.setColor(Lang.load(textID), colour), null, 0.4);
}
