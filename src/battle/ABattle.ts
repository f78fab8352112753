import { GameCore } from "../core/GameCore";
import type { IRender } from "../core/IRender";
import { Layers } from "../core/Layers";
import { SoundManager } from "../core/sound/SoundManager";
import { FixTimer } from "../core/timer/FixTimer";
import { RewardUtils } from "../model/good/RewardUtils";
import type { RewardVO } from "../model/good/RewardVO";
import { saveAside } from "../net/store/saveWhenLeft";
import { BoomManager } from "../ui/effects/BoomManager";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import { BattleManager } from "./BattleManager";
import type { BattleParam } from "./BattleParam";
import { ConstRole } from "./ConstRole";
import { CampManager } from "./manager/CampManager";
import { FlowManager } from "./manager/FlowManager";
import { HurtText } from "./role/HurtText";

/** A manager that a battle starts and cleans; some are stepped with it. */
interface Manager<Args extends unknown[]> {
    initilize(...args: Args): void;
    update?(): void;
    clean(): void;
}

/** What all battles share: their managers, their place in the frame loop and the way to a victory or a defeat. */
export class ABattle<Data = unknown> implements IRender {
    /** The fight is on. */
    protected _active = false;
    protected readonly _timer = new FixTimer();
    protected _dropArr: RewardVO[] | null = null;
    private readonly managers: Pick<Manager<[]>, "update" | "clean">[] = [];

    constructor(
        protected _param: BattleParam<Data>,
        protected _bgm = "BGM_BATTLE0",
        /** Seconds from the victory to its celebration. */
        protected _delay = 4,
    ) {}

    initilize(): void {
        SoundManager.music.play(this._bgm, this.musicStart);
        GameCore.render.add(this, false);
        BattleManager.instance.initilize();
        BoomManager.instance.initilize(BattleManager.instance.layer.front);
        HurtText.prepare();
    }

    /** Where in the track the music begins, in seconds. */
    protected get musicStart(): number {
        return 0;
    }

    update(): void {
        this._timer.update();
        if (this._active) this.overUpdate();
        BoomManager.instance.update();
        FlowManager.instance.update();
    }

    /** Managers are stepped and cleaned in the order in which they were started. */
    protected use<Args extends unknown[]>(manager: Manager<Args>, ...args: Args): void {
        manager.initilize(...args);
        this.managers.push(manager);
    }

    /** A frame of the fight. */
    protected overUpdate(): void {
        for (const manager of this.managers) manager.update?.();
    }

    /** Only the first call counts. Saves at once, so that a page closed during the celebration loses nothing. */
    setResult(win: boolean): void {
        if (BattleManager.isEnd) return;
        BattleManager.isEnd = true;
        this.handleFinish();
        if (win) this.handleWin();
        else {
            // achievements are cheered when the battle is left
            TopTextEffect.instance.hold();
            this.handleLose();
        }
        void saveAside();
    }

    /** Runs for a victory and for a defeat. */
    protected handleFinish(): void {}

    /** Modes grant all rewards here, before the celebration. Restarting the timer also ends a countdown that a mode ran on it. */
    protected handleWin(): void {
        Layers.setLock(true, this);
        this._timer.start(this._delay, this.confirmWin, this);
        SoundManager.audio.play("AUDIO_WIN_MISSION");
    }

    /** Grants the rewards at once and scatters them over the field. */
    protected addDropReward(rewards: readonly RewardVO[]): void {
        FlowManager.instance.create(rewards);
        this._dropArr = RewardUtils.concatList(rewards, []);
        RewardUtils.addMulti(this._dropArr, false);
    }

    /** After the cheers: shows what the victory has brought. */
    protected confirmWin(): void {
        Layers.setLock(false, this);
        SoundManager.audio.play("AUDIO_CHEER");
        CampManager.instance.changeStatus(ConstRole.AI_IDLE, ConstRole.CAMP_ENEMY);
        CampManager.instance.changeStatus(ConstRole.AI_WIN, ConstRole.CAMP_FRIEND);
    }

    protected handleLose(): void {}

    handleWinQuit(): void {
        this.handleQuit();
    }

    /** Leaves for another scene. */
    handleQuit(): void {}

    /** Leaves for a scene of the caller's choice. Whoever has something to report first does so, as before `handleQuit`. */
    leaveFor(next: () => void): void {
        next();
    }

    handleOption(): void {}

    get timer(): FixTimer {
        return this._timer;
    }

    destroy(): void {
        this._param = null!;
        Layers.setLock(false, this);
        GameCore.render.remove(this);
        BattleManager.instance.clean();
        BoomManager.instance.clean();
        FlowManager.instance.clean();
        TopTextEffect.instance.release();
        this._dropArr = null;
        this._timer.destroy();
        for (const manager of this.managers) manager.clean();
    }
}
