/*
 * Gives the events their common life: `initilize` sets the data, `execute` starts a random delay,
 * and its end triggers the event and announces it. Subclasses put their start into `confirmExe`
 * and their work per frame into `overUpdate`. An event reports its end through `kill`, which this
 * class itself leaves false, so a merely announced event is not marked as finished.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { Mission_Event_Infor_VO } from "../../config/campaign/Mission_Event_Infor_VO";
import { row } from "../../config/row";
import type { BattleLayer } from "../../core/BattleLayer";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { MissionEventHandler } from "./MissionEventHandler";

/** An event that starts a few seconds after a wave; this base class only announces it. */
export class MissionEventObj {
    kill = false;
    wave = 0;
    /** The event has started, and `overUpdate` runs each frame. */
    protected _trigger = false;
    protected _handler!: MissionEventHandler;
    protected _info!: Mission_Event_Infor_VO;
    private readonly _delay = new FixTimer();

    initilize(handler: MissionEventHandler, id: number, wave: number): void {
        this._handler = handler;
        this._info = row("mission_event", id);
        this.wave = wave;
    }

    /** An event that has not started when the battle ends is dropped. */
    update(): void {
        // The end of the battle stops just the delay; an event already triggered goes on with
        // `overUpdate`.
        if (!BattleManager.isEnd) this._delay.update();
        if (this._trigger) this.overUpdate();
    }

    protected overUpdate(): void {}

    execute(): void {
        this._delay.start(MathUtils.randomNum(3, 6), this.handleDelay, this);
    }

    protected handleDelay(): void {
        this._trigger = true;
        // The effect starts before the announcement, so a subclass that acts at once in
        // `confirmExe` does so before the text appears.
        this.confirmExe();
        const { label, des } = this._info;
        // The boss speaks only if the label is at most 1 and the wave has a boss. Label 1 without
        // a boss falls back to the floating text, as does label 2 with one.
        const boss = label <= 1 ? this._handler.battle.wave.bossArg : null;
        if (boss) this._handler.dialogPanel.initilize(row("role", boss.id), des);
        else EffectManager.addPopText(TxtUtils.setColor(des, Ink.accent), null, 0.4);
        SoundManager.audio.play("AUDIO_DANGER");
    }

    protected confirmExe(): void {}

    protected setKill(): void {
        this.kill = true;
    }

    protected get layer(): BattleLayer {
        return BattleManager.instance.layer;
    }

    destroy(): void {
        this._delay.destroy();
    }
}
