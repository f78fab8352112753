import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { GameCore } from "../../core/GameCore";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AModeBattle } from "../AModeBattle";
import type { AArenaTopPanel } from "./AArenaTopPanel";
import type { AResultPanel } from "./AResultPanel";

/** An automatic fight between two lords' teams; when the time is up, the side with the larger share of its health wins. */
export abstract class AArenaBattle<Data> extends AModeBattle<Data> {
    protected _result: AResultPanel | null = null;
    /** The new score on its way to the board. */
    private report: Promise<boolean> | null = null;

    protected constructor(
        param: BattleParam<Data>,
        protected readonly _top: AArenaTopPanel,
    ) {
        super(param, "");
    }

    /** Starts without the music and the hero picker of other modes. */
    protected begin(): void {
        GameCore.render.add(this, false);
        this._active = true;
        BattleManager.instance.initilize();
    }

    protected startClock(seconds: number, rival: string, music: string): void {
        this._timer.start(seconds, this.onTimeout, this);
        this._top.initilize(StoreProxy.instance.store.nickname, rival);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_READY_BATTLE");
        EffectManager.addPopImage("IMG_WORD_KAIZHAN_png", Layers.hw, Layers.hh, Layers.topLayer);
        SoundManager.music.play(music);
    }

    protected override overUpdate(): void {
        super.overUpdate();
        if (this._top.isOpen) this._top.update(this._timer.leftTime);
    }

    onTimeout(): void {
        this.setResult(this._top.friendPer > this._top.enemyPer);
    }

    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override handleFinish(): void {
        SoundManager.music.stop();
        if (!this._top.isOpen) return;
        this._top.update(this._timer.leftTime);
        this._top.setVisible(false);
    }

    protected override confirmWin(): void {
        super.confirmWin();
        void this.awaitScore();
    }

    protected override handleLose(): void {
        CampManager.instance.changeStatus(ConstRole.AI_IDLE, ConstRole.CAMP_FRIEND);
        CampManager.instance.changeStatus(ConstRole.AI_WIN, ConstRole.CAMP_ENEMY);
        this.countLoss();
        this.sendScore();
        void this.awaitScore();
        SoundManager.audio.play("AUDIO_LOSE");
    }

    /** Lowers the score and shows by how much. */
    protected abstract countLoss(): void;

    protected abstract submitScore(): Promise<boolean>;

    /** Sends the new score as soon as it is decided, so that it counts even if the page is closed during the cheers. */
    protected sendScore(): void {
        this.report = this.submitScore();
    }

    /** Hides the button to leave until the score has been submitted or that has failed. */
    private async awaitScore(): Promise<void> {
        if (!this.report) return;
        this._result?.setBtnVisible(false);
        await this.report;
        this._result?.setBtnVisible(true);
    }

    override destroy(): void {
        super.destroy();
        this._top.destroy();
        this._result?.destroy();
        this._result = null;
    }
}
