import type { ABattle } from "../../battle/ABattle";
import { BattleManager } from "../../battle/BattleManager";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { HonorProxy } from "../../model/task/HonorProxy";
import { BattleCountUI } from "./BattleCountUI";

const SECONDS = 10;

/** Nobody leads the soldiers: the player has ten seconds to send a hero. */
export class BattleCountPanel extends BasePanel {
    private _ui!: BattleCountUI;
    private readonly timer = new GapTimer(1);

    constructor(private readonly battle: Pick<ABattle, "setResult">) {
        super(false);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.timer.start(1, SECONDS, this.onCount, this.onComplete, this, true, true);
    }

    override layout(): void {
        super.layout();
        this._ui = new BattleCountUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    onCount(): void {
        this._ui.mc.showFrame(Math.ceil(this.timer.leftTime));
        SoundManager.audio.play("AUDIO_CLOCK");
    }

    onComplete(): void {
        if (!BattleManager.isEnd) {
            HonorProxy.instance.addProcess(408);
            this.battle.setResult(false);
        }
        this.close();
    }

    override close(): void {
        super.close();
        this.timer.stop();
        this._ui?.removeTween();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
