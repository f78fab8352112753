/*
 * Ties a timer with a gap of one second to the countdown view and turns its end into a lost
 * battle. Opening starts the timer, whose ticks move the clip and play the clock sound. Closing
 * the panel earlier stops the timer, so that no defeat is reported.
 */
import type { ABattle } from "../../battle/ABattle";
import { HonorGoal } from "../../config/ids/Progress";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { HonorProxy } from "../../model/task/HonorProxy";
import { BattleCountUI } from "./BattleCountUI";

const SECONDS = 10;

/** Counts down the ten seconds in which the player must send a hero. */
export class BattleCountPanel extends BasePanel<BattleCountUI> {
    protected override readonly view = BattleCountUI;
    private readonly timer = new GapTimer(1);

    constructor(private readonly battle: Pick<ABattle, "setResult">) {
        super(false);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.timer.startNow(1, SECONDS, this.onCount, this.onComplete, this);
    }

    onCount(): void {
        // Rounding up keeps a started second on display: 8.3 seconds left show frame 9.
        this._ui.mc.showFrame(Math.ceil(this.timer.leftTime));
        SoundManager.audio.play("AUDIO_CLOCK");
    }

    onComplete(): void {
        // Closing comes first, so timer and tweens have ended before the battle handles the
        // defeat.
        this.close();
        HonorProxy.instance.addProcess(HonorGoal.COUNTED_OUT);
        this.battle.setResult(false);
    }

    override close(): void {
        super.close();
        this.timer.stop();
        // The view may not exist yet if the panel is closed before it was ever shown.
        this._ui?.removeTween();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
