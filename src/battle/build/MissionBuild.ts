import { Point } from "pixi.js";
import type { MissionBuildData } from "../../config/campaign/MissionBuildData";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { ShakeEffect } from "../../core/ui/effects/ShakeEffect";
import { MathUtils } from "../../core/utils/MathUtils";
import type { ABattle } from "../ABattle";
import { ConstRole } from "../ConstRole";
import { BaseRole } from "../role/BaseRole";
import { RoleEvent } from "../role/RoleEvent";
import type { BattleVO } from "../vo/BattleVO";
import type { HurtData } from "../vo/HurtData";
import type { WaveHandler } from "../wave/WaveHandler";
import { BaseBuildView } from "./BaseBuildView";

/** What a building asks of its battle. */
export interface WaveBattle extends ABattle {
    readonly wave: WaveHandler;
}

/** An enemy building: it sleeps until its wave comes, then acts every few seconds. */
export class MissionBuild extends BaseRole {
    protected _mission!: WaveBattle;
    protected _data!: MissionBuildData;
    protected readonly _bornP = new Point();
    protected readonly _loop = new LoopTimer();
    protected readonly _delay = new FixTimer();
    protected _active = false;

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.buff.disabled = true;
        this.move.disabled = true;
    }

    protected override createView(): void {
        this._view = new BaseBuildView();
    }

    initilize(mission: WaveBattle, data: MissionBuildData): void {
        this._mission = mission;
        this._data = data;
        this._bornP.set(data.posx, data.posy);
        this.location = this._bornP;
        this._loop.start(this.getParam(0), this.executeFunc, this);
        this.changeStatus(ConstRole.AI_GRAY);
    }

    /** Its wave is out: it wakes in a moment. */
    setActive(): void {
        this._delay.start(MathUtils.randomNum(1, 5), this.confirmActive, this);
    }

    protected confirmActive(): void {
        this._active = true;
        this.changeStatus(ConstRole.AI_STAND);
        const { x, y, layer } = this;
        EffectManager.addMovieClip("SEQ_CAME_UP", x, y, layer.front, 1, 2);
        EffectManager.addWordText(Lang.load(108), x, y - this.height, layer.front, 0xff6600, 16, 1, true);
        SoundManager.audio.play("SKILL_BUFF");
    }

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

    /** It neither dodges nor takes what the hit carries. */
    override setHurt(packet: HurtData): void {
        const { owner } = packet;
        if (this.isDeadKill || owner?.camp === this.camp) return;
        const value = packet.value.v;
        if (value > 0) {
            const razes = owner?.vo.baseInfo.favour === this._vo.baseInfo.id;
            this.countHurt(razes ? 1.2 * value : value, packet.type.v, packet.noDef);
            this.dispatchRoleEvent(RoleEvent.HURT, packet);
        }
        this.showHit(packet);
    }

    protected override handleSource(): void {}

    protected override overAniComplete(): void {
        if (this._status === ConstRole.AI_ATTACK) this.handleAttackEnd();
        else if (this._status === ConstRole.AI_DEAD) this.kill = true;
    }

    protected override handleAttackEnd(): void {
        if (!this.isDead) this.changeStatus(ConstRole.AI_STAND);
    }

    protected override onAttackProcess(frame: number): void {
        if (this._status === ConstRole.AI_ATTACK && frame === this._vo.skinInfo.frame) this.confirmAttack();
    }

    /** What it does at the marked frame of its attack clip. */
    protected override confirmAttack(): void {}

    protected override checkDead(): void {
        if (this.isDead || this._vo.curHP.v > 0) return;
        this.changeStatus(ConstRole.AI_DEAD);
        this._view.setExtraVisible(false);
        SoundManager.audio.play("SKILL_BOOM_WATER");
        ShakeEffect.create(true);
    }

    getParam(index: number): number {
        return this._data.param[index];
    }

    get data(): MissionBuildData {
        return this._data;
    }

    override get searchable(): boolean {
        return this._active && !this.isDeadKill;
    }

    override destroy(): void {
        super.destroy();
        this._loop.destroy();
        this._delay.destroy();
    }
}
