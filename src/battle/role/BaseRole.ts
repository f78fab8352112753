import { EventEmitter, Point, type PointData } from "pixi.js";
import type { BattleLayer } from "../../core/BattleLayer";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { GameCore } from "../../core/GameCore";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { BoomManager } from "../../core/ui/effects/BoomManager";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Random } from "../../engine/Random";
import { OptionProxy } from "../../model/option/OptionProxy";
import { BattleManager } from "../BattleManager";
import { BulletManager } from "../bullet/BulletManager";
import { ConstRole, type RoleStatus } from "../ConstRole";
import { CampManager } from "../manager/CampManager";
import { TargetUtils } from "../target/TargetUtils";
import type { BattleVO } from "../vo/BattleVO";
import { HurtData } from "../vo/HurtData";
import { BaseHeroView } from "./BaseHeroView";
import { BaseRoleView } from "./BaseRoleView";
import { BoolController } from "./BoolController";
import { MoveController } from "./MoveController";
import { OutController } from "./OutController";
import { RoleEvent, type RoleEvents } from "./RoleEvent";
import { SkillController } from "./SkillController";
import { WordController } from "./WordController";

/** The dead fade for half a second before they go. */
const FADE = 0.5;

/** Every fighter of a battle: hero, soldier, beast, boss or building. */
export class BaseRole extends EventEmitter<RoleEvents> {
    readonly bool: BoolController;
    readonly buff: BuffController;
    readonly skill: SkillController;
    readonly word: WordController;
    readonly move: MoveController;
    readonly out: OutController;
    /** Ends a life that was lent. */
    readonly killTimer = new FixTimer();
    readonly _standTimer = new LoopTimer();
    protected readonly _trackTimer = new FixTimer();
    protected readonly _location = new Point();
    /** The unit's own blow, used again each time. */
    protected readonly _hurtData: HurtData;
    protected _view!: BaseRoleView;
    protected _status: RoleStatus | "" = "";
    protected _curTarget: BaseRole | null = null;
    isDead = false;
    /** To be taken from the field. */
    kill = false;
    private _camp: number;
    /** In no state in which it could be found. */
    private hidden = true;
    private wasFrozen = false;
    /** Seconds of the fade that are left. */
    private fade = 0;

    constructor(
        camp: number,
        protected readonly _vo: BattleVO,
    ) {
        super();
        this._camp = camp;
        _vo.owner = this;
        this._hurtData = new HurtData(this, true);
        this.bool = new BoolController(this);
        this.buff = new BuffController(this);
        this.skill = new SkillController(this);
        this.word = new WordController(this);
        this.move = new MoveController(this);
        this.out = new OutController(this);
        this._standTimer.start(MathUtils.randomIntWithMax(10, 20), this.standTimeout, this);
        this.createView();
        this._view.initilize(_vo);
        this._view.body.on("mark", this.onAttackProcess, this);
        this._view.body.on("complete", this.overAniComplete, this);
        this.resetForward();
    }

    protected createView(): void {
        this._view = this._vo.unitType === 1 ? new BaseHeroView() : new BaseRoleView();
    }

    /** One of the moments at which skills and buffs act. */
    execute(during: number, arg: unknown = null): void {
        this.skill.execute(during, arg);
        this.buff.execute(during, arg);
    }

    update(): void {
        if (this.isDead) this.updateDead();
        else this.updateAlive();
        this.move.update();
        if (this._status !== ConstRole.AI_OUT) {
            const field = BattleManager.instance;
            this._location.x = field.keepRectX(this._location.x);
            this._location.y = field.keepRectY(this._location.y);
        }
        this._view.update();
    }

    protected updateAlive(): void {
        this.overUpdateStatus();
        this.buff.update();
        this.skill.update();
        this.killTimer.update();
        if (this.isFreeze) {
            this.wasFrozen = true;
            this._view.body.setFreeze(true);
        } else this.thaw();
    }

    /** Who dies stunned falls all the same. */
    private updateDead(): void {
        this.thaw();
        if (this.fade <= 0) return;
        this.fade -= GameCore.DELTA;
        this._view.body.alpha = Math.max(0, this.fade / FADE);
        if (this.fade <= 0) this.handleDeadEnd();
    }

    private thaw(): void {
        if (!this.wasFrozen) return;
        this.wasFrozen = false;
        this._view.body.setFreeze(false);
    }

    protected overUpdateStatus(): void {
        switch (this._status) {
            case ConstRole.AI_STAND:
                this.updateStand();
                break;
            case ConstRole.AI_TRACK:
                this.updateTrack();
                break;
            case ConstRole.AI_PATROL:
                this.updatePatrol();
                break;
            case ConstRole.AI_LOOKAT:
                this.updateLookAt();
                break;
            case ConstRole.AI_OUT:
                this.updateOut();
                break;
            case ConstRole.AI_BACK:
                this.updateBack();
                break;
            case ConstRole.AI_ESCAPE:
                this.updateEscape();
                break;
        }
    }

    protected updateOut(): void {
        this.out.update();
        if (!this.out.isFinish || this.searchTarget()) return;
        this.setBack();
        this.changeStatus(ConstRole.AI_PATROL);
    }

    protected updateBack(): void {
        this.move.updateToPoint(false);
        if (this.move.isArrived) this.changeStatus(ConstRole.AI_STAND);
    }

    protected updateEscape(): void {
        this.move.updateToPoint(false);
        if (this.move.isArrived) this.resetEscape();
    }

    protected updateStand(): void {
        if (!this.bool.attackable) return;
        if (this.bool.standby) {
            const near = TargetUtils.randomRange(this);
            if (!near) return;
            this._curTarget = near;
            this.changeStatus(ConstRole.AI_ATTACK);
        } else if (!this.searchTarget()) {
            const far = TargetUtils.randomOne(this);
            if (!far) return;
            this.move.setTargetP(far.x, far.y);
            this.changeStatus(ConstRole.AI_LOOKAT);
        }
    }

    /** Wanders about its own ground. */
    protected standTimeout(): void {
        const { patrol } = this.move;
        if (!patrol) return;
        this.move.setTargetP(MathUtils.randRectX(patrol), MathUtils.randRectY(patrol));
        this.changeStatus(ConstRole.AI_PATROL);
    }

    protected updatePatrol(): void {
        if (this.searchTarget()) return;
        this.move.updateToPoint(true);
        if (this.move.isArrived) this.changeStatus(ConstRole.AI_STAND);
    }

    protected updateLookAt(): void {
        if (this.searchTarget()) return;
        this.move.updateToPoint(true);
        if (!this.move.isArrived) return;
        this.changeStatus(ConstRole.AI_STAND);
        this.checkNoTarget();
    }

    protected updateTrack(): void {
        this._trackTimer.update();
        const target = this._curTarget;
        if (!target || !this.targetEnabled) {
            this.checkNoTarget();
            return;
        }
        this.move.setTargetP(target.x, target.y);
        this.move.updateToPoint(true);
        if (this.isViewATK(target)) this.changeStatus(ConstRole.AI_ATTACK);
    }

    /** Somebody else may have come nearer on the way. */
    protected trackTimeout(): void {
        this._curTarget = TargetUtils.searchRange(this) ?? this._curTarget;
        this._trackTimer.reset();
    }

    searchTarget(): boolean {
        const target = TargetUtils.searchFavour(this);
        this._curTarget = target;
        if (!target) return false;
        this.changeStatus(this.isViewATK(target) ? ConstRole.AI_ATTACK : ConstRole.AI_TRACK);
        return true;
    }

    /** Waits for other enemies, or goes home when there are none. */
    checkNoTarget(): void {
        if (TargetUtils.hasCamp(this.targetCamp)) this.changeStatus(ConstRole.AI_STAND);
        else {
            this.setBack();
            this.changeStatus(ConstRole.AI_PATROL);
        }
    }

    setCure(value: number, show = true): void {
        if (value <= 0 || this.isDead || this.buff.hasEffect(BuffEffect.NO_CURE)) return;
        this._vo.countCure(value);
        if (!show) return;
        EffectManager.addMovieClip("SEQ_CURE", 0, 0, this._view.frontContainer);
        SoundManager.audio.play("SKILL_CURE");
    }

    /** The one way that every hit takes. */
    setHurt(packet: HurtData): void {
        const attacker = packet.owner;
        const type = packet.type.v;
        if (this.isDeadKill || attacker?.camp === this.camp || this.isImmune(type)) return;
        if (!packet.noMiss && !this.buff.hasEffect(BuffEffect.NO_MISS) && MathUtils.checkOdds(this._vo.curMISS.v)) {
            this.execute(ConstRole.DURING_MISS);
            const direction = attacker ? (attacker.x > this.x ? -1 : 1) : 0;
            EffectManager.addFallImage("IMG_WORD_MISS_png", this.x, this.centerY, this.layer.tip, 2, 10, direction);
            return;
        }
        const value = packet.value.v;
        if (value > 0) {
            this.countHurt(value * this.countHurtPer(attacker), type, packet.noDef);
            this.dispatchRoleEvent(RoleEvent.HURT, packet);
            if (!this.isDead) this.execute(ConstRole.DURING_HURT_LATER, packet);
            if (OptionProxy.instance.isOpen(6) && (!attacker || attacker.vo.unitType === 1))
                this.word.addHurtText(Math.floor(this._vo.hurtValue.v));
        }
        if (!this.isDead) for (const buff of packet.buffs) this.buff.add(buff);
        if (!this.isDead && attacker) this.handleSource(attacker);
        this.showHit(packet);
    }

    private isImmune(type: number): boolean {
        const { buff } = this;
        if (buff.hasEffect(BuffEffect.WUDI)) return true;
        return (type === 0 && buff.hasEffect(BuffEffect.IMM_PHY)) || (type === 1 && buff.hasEffect(BuffEffect.IMM_MAG));
    }

    /** Spark, sound and flash. */
    protected showHit({ hitSkin, hitSound }: HurtData): void {
        if (hitSkin) EffectManager.addMovieClip(hitSkin, this.x + this.bodyX, this.y + this.bodyY, this.layer.front);
        if (hitSound) SoundManager.audio.play(hitSound);
        this._view.hurtEffect.start();
    }

    /** Half from whom it is made to fight, double from who is made to fight it. */
    countHurtPer(attacker: BaseRole | null): number {
        if (!attacker) return 1;
        return this._vo.isFavour(attacker) ? 0.5 : attacker.vo.isFavour(this) ? 2 : 1;
    }

    countHurt(value: number, type: number, noDef: boolean): void {
        this._vo.countHurt(value, type, noDef);
        this.checkDead();
    }

    /** On its way to another it may turn on who strikes it. */
    protected handleSource(attacker: BaseRole): void {
        if (!this.bool.attackable || this._status !== ConstRole.AI_TRACK || !this.isViewATK(attacker)) return;
        if (!this._vo.isFavour(attacker) && !MathUtils.checkOdds(15)) return;
        this._curTarget = attacker;
        this.changeStatus(ConstRole.AI_ATTACK);
    }

    /** Takes health past defence, dodge and all that reacts to hits. */
    setDirectHurt(value: number): void {
        if (this.isDeadKill || this.buff.hasEffect(BuffEffect.WUDI)) return;
        this._vo.changeHP(-Math.floor(Math.max(1, value)), true);
        this.checkDead();
        this._view.hurtEffect.start();
    }

    setKillTime(seconds: number): void {
        this.killTimer.start(seconds, this.killTimeout, this);
    }

    /** Its time is up: it is gone at once. */
    protected killTimeout(): void {
        this._vo.curHP.setv(0);
        this.kill = true;
        this.confirmDead();
        EffectManager.addMovieClip("SEQ_SMOKE", this.x, this.centerY, this.layer.front);
    }

    protected checkDead(): void {
        if (this.isDead || Math.floor(this._vo.curHP.v) > 0) return;
        this.changeStatus(ConstRole.AI_DEAD);
        this._view.setExtraVisible(false);
        SoundManager.audio.play(this._vo.skinInfo.deadSound);
    }

    confirmDead(): void {
        this.isDead = true;
        this.dispatchRoleEvent(RoleEvent.DEAD);
        EventManager.dispatchEvent(EventName.ROLE_DEAD, this);
    }

    /** `repeat`: also when it is in that state already; `force`: also out of a state that holds it. */
    changeStatus(status: RoleStatus, repeat = false, force = false): void {
        if (this.isDead || this._status === ConstRole.AI_DEAD) return;
        const always = status === ConstRole.AI_IDLE || status === ConstRole.AI_DEAD;
        const free = force || !ConstRole.STATUS_NO_CHANGE.includes(this._status);
        if (always || (free && (repeat || status !== this._status))) this.overConfirmStatus(status);
    }

    protected overConfirmStatus(status: RoleStatus): void {
        this.curStatus = status;
        this._view.changeAnimation(status);
        switch (status) {
            case ConstRole.AI_STAND:
                this.changeStand();
                break;
            case ConstRole.AI_TRACK:
                this._trackTimer.start(0.1 * MathUtils.randomIntWithMax(30, 50), this.trackTimeout, this);
                break;
            case ConstRole.AI_ATTACK:
                this.changeAttack();
                break;
            case ConstRole.AI_DEAD:
                this.handleDeadAni();
                break;
            case ConstRole.AI_WIN:
                this.resetForward();
                break;
            case ConstRole.AI_ESCAPE:
                this.resetEscape();
                break;
            case ConstRole.AI_BACK:
                this.setBack();
                break;
        }
    }

    protected handleDeadAni(): void {
        const { boom } = this._vo.skinInfo;
        if (boom) BoomManager.instance.add(boom.list, boom.num, this.x, this.y);
        this.confirmDead();
    }

    /** Its next way leads home. */
    protected setBack(): void {
        const { patrol, backP } = this.move;
        if (patrol) this.move.setTargetP(MathUtils.randRectX(patrol), MathUtils.randRectY(patrol));
        else this.move.setTargetP(backP.x, backP.y);
    }

    protected changeStand(): void {
        this.resetForward();
    }

    protected changeAttack(): void {
        if (this._curTarget && this.targetEnabled) this._view.scale = this._curTarget.x > this.x ? 1 : -1;
    }

    protected resetEscape(): void {
        const { rect } = BattleManager.instance;
        this.move.setTargetP(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    }

    protected handleAttackEnd(): void {
        if (this.isDead) return;
        const { attackable, standby } = this.bool;
        if (attackable && !standby && !this._vo.isFavour(this._curTarget) && !TargetUtils.hasCamp(this.targetCamp)) this._curTarget = null;
        if (attackable && this.targetEnabled && this.isViewATK(this._curTarget!)) this.changeStatus(ConstRole.AI_ATTACK, true);
        else if (!attackable || standby) this.changeStatus(ConstRole.AI_STAND);
        else if (this.targetEnabled) this.changeStatus(ConstRole.AI_TRACK);
        else this.checkNoTarget();
    }

    /** The clip is at a marked frame: the blow lands. */
    protected onAttackProcess(frame: number): void {
        const { skinInfo } = this._vo;
        if (!this.bool.attackable || this._status !== ConstRole.AI_ATTACK || frame !== skinInfo.frame) return;
        this.dispatchRoleEvent(RoleEvent.ATTACKING);
        if (!this.targetEnabled) return;
        this.confirmAttack();
        SoundManager.audio.play(skinInfo.hitSound);
    }

    protected confirmAttack(): void {
        const { bool, buff, skill, _vo: vo } = this;
        bool.isCrit = MathUtils.checkOdds(vo.curCritPhy.v) && !buff.hasEffect(BuffEffect.NO_CRIT);
        if (vo.bulletInfo) this.dispatchFarATK();
        else this.dispatchNearATK();
        if (bool.isCrit) this.word.showCrit(true);
        if (skill.open_get_mana && !buff.hasEffect(BuffEffect.NO_POWER)) skill.collectMana();
        if (skill.open_auto && !buff.hasEffect(BuffEffect.MUTE)) skill.dispatchActive();
    }

    protected dispatchNearATK(): void {
        const packet = this._hurtData;
        packet.reset();
        packet.value.setv(this.countAttackValue());
        packet.isCrit = this.bool.isCrit;
        this.execute(ConstRole.DURING_ATK_FRONT, packet);
        this._curTarget?.setHurt(packet);
        this.execute(ConstRole.DURING_ATK_LATER, packet);
    }

    protected dispatchFarATK(): void {
        const x = this.x + this._view.scale * this.width;
        const bullet = BulletManager.instance.create(this._vo.bulletInfo!, this._curTarget!, x, this.centerY);
        if (!bullet) return;
        const { hurtData } = bullet;
        hurtData.owner = this;
        hurtData.value.setv(this.countAttackValue());
        hurtData.isCrit = this.bool.isCrit;
        this.execute(ConstRole.DURING_ATK_FRONT, hurtData);
    }

    protected countAttackValue(): number {
        return this._vo.curATK.v * (this.bool.isCrit ? this._vo.curBeiPhy.v : 1);
    }

    /** The clip has played to its end. */
    protected overAniComplete(): void {
        if (this._status === ConstRole.AI_ATTACK) this.handleAttackEnd();
        else if (this._status === ConstRole.AI_DEAD) this.fade = FADE;
    }

    /** A skill may bring the unit back in this moment. */
    protected handleDeadEnd(): void {
        this.execute(ConstRole.DURING_DEAD);
        if (this.isDead) this.kill = true;
    }

    isViewATK(other: BaseRole): boolean {
        const reach = this._vo.curRange.v;
        const dx = other.x - this.x;
        const dy = other.y - this.y;
        if (this._vo.skinInfo.isFar) return dx * dx + dy * dy <= reach * reach;
        return Math.abs(dx) <= reach && Math.abs(dy) <= reach / 2;
    }

    dispatchRoleEvent<Name extends keyof RoleEvents>(name: Name, data: RoleEvents[Name][0] = null as RoleEvents[Name][0]): void {
        (this as EventEmitter).emit(name, data, this);
    }

    resetForward(): void {
        this._view.scale = this._camp === ConstRole.CAMP_FRIEND ? 1 : -1;
    }

    get camp(): number {
        return this._camp;
    }
    set camp(camp: number) {
        this._camp = camp;
        CampManager.instance.handleTurn();
    }
    get targetCamp(): number {
        return this._camp === ConstRole.CAMP_FRIEND ? ConstRole.CAMP_ENEMY : ConstRole.CAMP_FRIEND;
    }

    get vo(): BattleVO {
        return this._vo;
    }
    get view(): BaseRoleView {
        return this._view;
    }
    get layer(): BattleLayer {
        return BattleManager.instance.layer;
    }

    get curStatus(): RoleStatus | "" {
        return this._status;
    }
    set curStatus(status: RoleStatus | "") {
        this._status = status;
        this.hidden = status === "" || ConstRole.STATUS_NO_SEARCH.includes(status);
    }

    get curTarget(): BaseRole | null {
        return this._curTarget;
    }
    set curTarget(target: BaseRole | null) {
        this._curTarget = target;
    }

    /** Whether there is a target that still fights. */
    get targetEnabled(): boolean {
        return this._curTarget !== null && !this._curTarget.isDeadKill;
    }
    get searchable(): boolean {
        return !this.hidden && !this.isDead && !this.kill && this.bool.isActive;
    }
    get isDeadKill(): boolean {
        return this.kill || this.isDead;
    }
    get isFreeze(): boolean {
        return !this.isDead && this.buff.hasEffect(BuffEffect.RIGOR);
    }

    get x(): number {
        return this._location.x;
    }
    set x(x: number) {
        this._location.x = x;
    }
    get y(): number {
        return this._location.y;
    }
    set y(y: number) {
        this._location.y = y;
    }
    /** The living point: copy it to keep it. */
    get location(): Point {
        return this._location;
    }
    set location(point: PointData) {
        this._location.copyFrom(point);
    }
    setLocation(x: number, y: number): void {
        this._location.set(x, y);
    }

    get width(): number {
        return this._view.width;
    }
    get height(): number {
        return this._view.height;
    }
    get centerY(): number {
        return this.y - this.height / 2;
    }
    /** Where on the body a hit shows, from the feet. */
    get bodyX(): number {
        return Random.next() * (this.width / 2) * MathUtils.randomDir();
    }
    get bodyY(): number {
        return -(Random.next() * (this.height / 2) + this.height / 4);
    }

    destroy(): void {
        this._hurtData.clean();
        for (const controller of [this.bool, this.buff, this.skill, this.word, this.move]) controller.destroy();
        this._view.body.off("mark", this.onAttackProcess, this);
        this._view.body.off("complete", this.overAniComplete, this);
        this._view.destroy();
        this._vo.destroy();
        for (const timer of [this.killTimer, this._standTimer, this._trackTimer]) timer.destroy();
        this._curTarget = null;
    }
}
