/*
 * Runs an enemy building of a mission by two timers. initilize stores the data, prepares the loop
 * and puts the building to sleep; setActive, called when its wave is out, starts the delay that
 * ends in confirmActive. From then on update also drives the loop, whose callback is executeFunc.
 * Subclasses fill in executeFunc for the periodic action and confirmAttack for the marked frame of
 * the attack clip.
 */
import type { MissionBuildData } from "../../config/campaign/MissionBuildData";
import { Lang } from "../../config/Lang";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { ABattle } from "../ABattle";
import { BattleText } from "../BattleText";
import { ConstRole } from "../ConstRole";
import type { WaveHandler } from "../wave/WaveHandler";
import { ABuilding } from "./ABuilding";

/** What a building asks of its battle. */
export interface WaveBattle extends ABattle {
    readonly wave: WaveHandler;
}

/** An enemy building: it sleeps until its wave comes, then acts every few seconds. */
export class MissionBuild extends ABuilding {
    protected _mission!: WaveBattle;
    protected _data!: MissionBuildData;
    protected readonly _loop = new LoopTimer();

    initilize(mission: WaveBattle, data: MissionBuildData): void {
        this._mission = mission;
        this._data = data;
        // Parameter 0 is the loop's interval, so _data has to be assigned before this line.
        // Looking up executeFunc on the instance hands over a subclass's override.
        this._loop.start(this.getParam(0), this.executeFunc, this);
        this.sleep(data.posx, data.posy);
    }

    /** Its wave is out: it wakes in a moment. */
    setActive(): void {
        this._delay.start(MathUtils.randomNum(1, 5), this.confirmActive, this);
    }

    protected override confirmActive(): void {
        super.confirmActive();
        EffectManager.addWordText(
            Lang.load(BattleText.BUILDING_WAKES),
            this.x,
            this.y - this.height,
            this.layer.front,
            Ink.lack,
            16,
            1,
            true,
        );
    }

    /**
     * The delay must advance while the building still sleeps, since it is what wakes it; the loop
     * waits for _active, so time spent asleep does not count towards the first action. Resetting
     * the location after super.update undoes a shift made there. A dead building stops before all
     * of this, so a pending delay can't wake it.
     */
    override update(): void {
        super.update();
        if (this.isDead) return;
        this._delay.update();
        this.location = this._bornP;
        if (this._active) this._loop.update();
    }

    protected override overUpdateStatus(): void {}

    /** What it does every few seconds. */
    protected executeFunc(): void {}

    /**
     * An attack clip leads back to standing, while the death clip has to reach the parent method,
     * which sets kill.
     */
    protected override overAniComplete(): void {
        if (this._status === ConstRole.AI_ATTACK) this.handleAttackEnd();
        else super.overAniComplete();
    }

    protected override handleAttackEnd(): void {
        // A building that died during its attack must keep its death state, or the end of the
        // death clip would not be recognised.
        if (!this.isDead) this.changeStatus(ConstRole.AI_STAND);
    }

    protected override onAttackProcess(frame: number): void {
        if (this._status === ConstRole.AI_ATTACK && frame === this._vo.skinInfo.frame) this.confirmAttack();
    }

    /** What it does at the marked frame of its attack clip. */
    protected override confirmAttack(): void {}

    getParam(index: number): number {
        return this._data.param[index];
    }

    get data(): MissionBuildData {
        return this._data;
    }

    override destroy(): void {
        super.destroy();
        this._loop.destroy();
    }
}
