/*
 * Runs a fighter as a state machine: each update acts on the current status, moves the unit, keeps
 * it in the field and then draws it. Statuses change through `changeStatus`, which decides whether
 * a change is allowed, and `overConfirmStatus`, which starts the clip and the first step of the
 * new status. Attacks and death are timed by the body's clip: a marked frame lands the blow, and
 * the clip's end picks the next status or starts the fade. The controllers made in the constructor
 * share the unit's state through it.
 */
import { Harm } from "../../config/ids/Harm";
import { Unit } from "../../config/ids/Role";
import { GameCore } from "../../core/GameCore";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffController } from "../../skill/buff/BuffController";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { BattleManager } from "../BattleManager";
import { BulletManager } from "../bullet/BulletManager";
import { ConstRole, type RoleStatus } from "../ConstRole";
import { TargetUtils } from "../target/TargetUtils";
import type { BattleVO } from "../vo/BattleVO";
import { HurtData } from "../vo/HurtData";
import { BaseHeroView } from "./BaseHeroView";
import { BaseRoleView } from "./BaseRoleView";
import { BoolController } from "./BoolController";
import { MortalRole } from "./MortalRole";
import { MoveController } from "./MoveController";
import { OutController } from "./OutController";
import { RoleEvent } from "./RoleEvent";
import { SkillController } from "./SkillController";
import { WordController } from "./WordController";

/** The dead fade for half a second before they go. */
const FADE = 0.5;

/** Every fighter of a battle: hero, soldier, beast, boss or building. */
export class BaseRole extends MortalRole {
    readonly bool: BoolController;
    readonly buff: BuffController;
    readonly skill: SkillController;
    readonly word: WordController;
    readonly move: MoveController;
    readonly out: OutController;
    readonly _standTimer = new LoopTimer();
    protected readonly _trackTimer = new FixTimer();
    /** The unit's own blow, used again each time. */
    protected readonly _hurtData: HurtData;
    private wasFrozen = false;
    /** Seconds of the fade that are left. */
    private fade = 0;

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        // Must come before the view's `initilize`, which takes its owner from here.
        vo.owner = this;
        this._hurtData = new HurtData(this, true);
        this.bool = new BoolController(this);
        this.buff = new BuffController(this);
        this.skill = new SkillController(this);
        this.word = new WordController(this);
        this.move = new MoveController(this);
        this.out = new OutController(this);
        this._standTimer.start(MathUtils.randomIntWithMax(10, 20), this.standTimeout, this);
        this.createView();
        this._view.initilize(vo);
        // The clip drives the fight from here on: "mark" lands a blow and "complete" ends an
        // attack or a death.
        this._view.body.on("mark", this.onAttackProcess, this);
        this._view.body.on("complete", this.overAniComplete, this);
        // Only works after the view's `initilize`, because setting the scale needs the skin.
        this.resetForward();
    }

    /**
     * Called from the constructor, so an override cannot count on the fields of its own class
     * being set yet.
     */
    protected createView(): void {
        this._view = this._vo.unitType === Unit.HERO ? new BaseHeroView() : new BaseRoleView();
    }

    /** One of the moments at which skills and buffs act. */
    execute(during: number, arg: unknown = null): void {
        // Skills go before buffs and both get the same `arg`, so a buff meets a blow as the skills
        // have left it.
        this.skill.execute(during, arg);
        this.buff.execute(during, arg);
    }

    update(): void {
        if (this.isDead) this.updateDead();
        else this.updateAlive();
        // The order matters: status picks the destination, the move changes the location, the
        // limits correct it, and the view copies the result last.
        this.move.update();
        // A unit that is coming out may be beyond the field's edge, so it is not pulled in during
        // that status.
        if (this._status !== ConstRole.AI_OUT) this.keepInside();
        this._view.update();
    }

    private keepInside(): void {
        const field = BattleManager.instance;
        const { x, y } = this._location;
        const { left, right, top, bottom } = field.rect;
        // Each axis is corrected on its own, so a unit pushed against one side can still slide
        // along it.
        if (x < left || x > right) this._location.x = field.keepRectX(x);
        if (y < top || y > bottom) this._location.y = field.keepRectY(y);
    }

    protected updateAlive(): void {
        this.overUpdateStatus();
        this.buff.update();
        this.skill.update();
        this.killTimer.update();
        // `wasFrozen` remembers the freeze, so that `thaw` releases the body once and does nothing
        // on ordinary updates.
        if (this.isFreeze) {
            this.wasFrozen = true;
            this._view.body.setFreeze(true);
        } else this.thaw();
    }

    /** A freeze would stop the death clip too. */
    private updateDead(): void {
        this.thaw();
        // Zero means two things: the death clip is still playing, or the fade is over. Either way
        // nothing happens, so `handleDeadEnd` runs once for each fade.
        if (this.fade <= 0) return;
        this.fade -= GameCore.DELTA;
        // With 0.25 of the 0.5 seconds left the body is at half alpha; the limit stops the last
        // step from going below 0.
        this._view.body.alpha = Math.max(0, this.fade / FADE);
        if (this.fade <= 0) this.handleDeadEnd();
    }

    private thaw(): void {
        if (!this.wasFrozen) return;
        this.wasFrozen = false;
        this._view.body.setFreeze(false);
    }

    protected overUpdateStatus(): void {
        // Statuses without a case, such as attack and death, do nothing here and wait for events
        // of the clip.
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
        // When `searchTarget` finds someone it has already set the new status, so going home would
        // overwrite it.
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
        // Picks another point on arrival, so the unit keeps running until something else changes
        // its status.
        if (this.move.isArrived) this.resetEscape();
    }

    protected updateStand(): void {
        // A unit that cannot attack simply stays; only others look for a target.
        if (!this.bool.attackable) return;
        // A unit on standby attacks what `randomRange` gives it and never sets off after a distant
        // one.
        if (this.bool.standby) {
            const near = TargetUtils.randomRange(this);
            if (!near) return;
            this._curTarget = near;
            this.changeStatus(ConstRole.AI_ATTACK);
        } else if (!this.searchTarget()) {
            const far = TargetUtils.randomOne(this);
            if (!far) return;
            // Takes the place where the other unit is now and does not follow it; `updateLookAt`
            // searches again on each update along the way.
            this.move.setTargetP(far.x, far.y);
            this.changeStatus(ConstRole.AI_LOOKAT);
        }
    }

    /** Walks to a random point of its patrol area. */
    protected standTimeout(): void {
        const { patrol } = this.move;
        // Without a patrol area the unit stays where it is.
        if (!patrol) return;
        this.move.setTargetP(MathUtils.randRectX(patrol), MathUtils.randRectY(patrol));
        this.changeStatus(ConstRole.AI_PATROL);
    }

    protected updatePatrol(): void {
        // A found target has already changed the status, so the walk must stop in this same
        // update.
        if (this.searchTarget()) return;
        this.move.updateToPoint(true);
        if (this.move.isArrived) this.changeStatus(ConstRole.AI_STAND);
    }

    protected updateLookAt(): void {
        if (this.searchTarget()) return;
        this.move.updateToPoint(true);
        if (!this.move.isArrived) return;
        // If enemies remain, `checkNoTarget` asks for the same status and nothing more happens; if
        // none do, it sends the unit home.
        this.changeStatus(ConstRole.AI_STAND);
        this.checkNoTarget();
    }

    protected updateTrack(): void {
        // Goes before the target is read, because `trackTimeout` may replace the target.
        this._trackTimer.update();
        const target = this._curTarget;
        if (!target || !this.targetEnabled) {
            this.checkNoTarget();
            return;
        }
        // Set anew on each update, since the target moves too.
        this.move.setTargetP(target.x, target.y);
        this.move.updateToPoint(true);
        if (this.isViewATK(target)) this.changeStatus(ConstRole.AI_ATTACK);
    }

    /** Looks for a target in reach while it is on the way to a distant one. */
    protected trackTimeout(): void {
        // Keeps the old target when nobody is in reach, unlike `searchTarget`, which drops it.
        this._curTarget = TargetUtils.searchRange(this) ?? this._curTarget;
        this._trackTimer.reset();
    }

    searchTarget(): boolean {
        const target = TargetUtils.searchFavour(this);
        // Stored even when null, so a search that fails also clears the former target.
        this._curTarget = target;
        if (!target) return false;
        // In reach it strikes at once, otherwise it walks until `updateTrack` sees the target in
        // reach.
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

    /** An attacker in reach may become its target while it is on the way to another. */
    protected handleSource(attacker: BaseRole): void {
        if (!this.bool.attackable || this._status !== ConstRole.AI_TRACK || !this.isViewATK(attacker)) return;
        // A favoured attacker is always accepted, any other only when the odds of 15 come up.
        if (!this._vo.isFavour(attacker) && !MathUtils.checkOdds(15)) return;
        this._curTarget = attacker;
        this.changeStatus(ConstRole.AI_ATTACK);
    }

    /** `repeat`: also when it already has that status; `force`: also out of a status of `STATUS_NO_CHANGE`. */
    changeStatus(status: RoleStatus, repeat = false, force = false): void {
        // Death is final here: once `isDead` is set, even a request for `AI_DEAD` is refused.
        if (this.isDead || this._status === ConstRole.AI_DEAD) return;
        const always = status === ConstRole.AI_IDLE || status === ConstRole.AI_DEAD;
        const free = force || !ConstRole.STATUS_NO_CHANGE.includes(this._status);
        // Idle and death pass without `repeat` or `force`. Anything else needs a status that may
        // be left and, unless `repeat` is set, a different one: asking for attack during an attack
        // does nothing by default.
        if (always || (free && (repeat || status !== this._status))) this.overConfirmStatus(status);
    }

    protected overConfirmStatus(status: RoleStatus): void {
        // Uses the setter and not the field, so that `searchable` follows the new status.
        this.curStatus = status;
        this._view.changeAnimation(status);
        switch (status) {
            case ConstRole.AI_STAND:
                this.changeStand();
                break;
            case ConstRole.AI_TRACK:
                // The wait lies between 3 and 5 (0.1 * 30 to 0.1 * 50), drawn anew for each chase.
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

    /** Sets its home as the next destination. */
    protected setBack(): void {
        // With a patrol area home is a random point in it, otherwise the fixed point `backP`.
        const { patrol, backP } = this.move;
        if (patrol) this.move.setTargetP(MathUtils.randRectX(patrol), MathUtils.randRectY(patrol));
        else this.move.setTargetP(backP.x, backP.y);
    }

    protected changeStand(): void {
        this.resetForward();
    }

    protected changeAttack(): void {
        // Turns to the target; one at exactly the same x gives left. Without a living target the
        // unit keeps its direction.
        if (this._curTarget && this.targetEnabled) this._view.scale = this._curTarget.x > this.x ? 1 : -1;
    }

    protected resetEscape(): void {
        const { rect } = BattleManager.instance;
        this.move.setTargetP(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    }

    /**
     * Chooses what follows an attack: strike again in reach, stand when unable to attack or on
     * standby, chase a living target out of reach, or look for others.
     */
    protected handleAttackEnd(): void {
        if (this.isDead) return;
        const { attackable, standby } = this.bool;
        // With the other camp empty, a target that is not favoured is dropped, so the choices
        // below end in `checkNoTarget` and the unit goes home.
        if (attackable && !standby && !this._vo.isFavour(this._curTarget) && !TargetUtils.hasCamp(this.targetCamp)) this._curTarget = null;
        // `repeat` is needed because the status is already attack; without it the clip would not
        // start again.
        if (attackable && this.targetEnabled && this.isViewATK(this._curTarget!)) this.changeStatus(ConstRole.AI_ATTACK, true);
        else if (!attackable || standby) this.changeStatus(ConstRole.AI_STAND);
        else if (this.targetEnabled) this.changeStatus(ConstRole.AI_TRACK);
        else this.checkNoTarget();
    }

    /** The clip has reached a marked frame: the attack hits. */
    protected onAttackProcess(frame: number): void {
        const { skinInfo } = this._vo;
        if (!this.bool.attackable || this._status !== ConstRole.AI_ATTACK || frame !== skinInfo.frame) return;
        // Sent even if the target is gone. The target is checked afterwards, since a listener may
        // have changed it.
        this.dispatchRoleEvent(RoleEvent.ATTACKING);
        if (!this.targetEnabled) return;
        this.confirmAttack();
        SoundManager.audio.play(skinInfo.hitSound);
    }

    protected confirmAttack(): void {
        const { bool, buff, skill, _vo: vo } = this;
        // Decided once for each attack and kept in `bool`, because the damage, the blow and the
        // word shown all have to agree.
        bool.isCrit = MathUtils.checkOdds(vo.curCritPhy.v) && !buff.hasEffect(BuffEffect.NO_CRIT);
        // Bullet data makes the attack a shot; without it the blow lands at once.
        if (vo.bulletInfo) this.dispatchFarATK();
        else this.dispatchNearATK();
        if (bool.isCrit) this.word.showCrit(true);
        if (skill.open_get_mana && !buff.hasEffect(BuffEffect.NO_POWER)) skill.collectMana();
        if (skill.open_auto && !buff.hasEffect(BuffEffect.MUTE)) skill.dispatchActive();
    }

    protected dispatchNearATK(): void {
        const packet = this._hurtData;
        // The same packet serves every near blow, so what the last one left has to be cleared
        // first.
        packet.reset();
        packet.type.setv(Harm.PHYSICAL);
        packet.value.setv(this.countAttackValue());
        packet.isCrit = this.bool.isCrit;
        this.sharpen(packet);
        // Skills and buffs may still change the packet here, before the target takes it; the later
        // moment sees it after the hit.
        this.execute(ConstRole.DURING_ATK_FRONT, packet);
        // The target may have been cleared during the moment before, hence the check for null.
        this._curTarget?.setHurt(packet);
        this.execute(ConstRole.DURING_ATK_LATER, packet);
    }

    /** What a boss adds to its own blow. */
    protected sharpen(_blow: HurtData): void {}

    protected dispatchFarATK(): void {
        // The bullet starts one full width ahead of the unit: at x 200 with width 60, facing left,
        // it starts at 140.
        const x = this.x + this._view.scale * this.width;
        const bullet = BulletManager.instance.create(this._vo.bulletInfo!, this._curTarget!, x, this.centerY);
        // Without a bullet there is no blow, and the moment before the attack is not run either.
        if (!bullet) return;
        const { hurtData } = bullet;
        // The blow travels in the bullet's own data, not in `_hurtData`, which the next near
        // attack would overwrite.
        hurtData.owner = this;
        hurtData.value.setv(this.countAttackValue());
        hurtData.isCrit = this.bool.isCrit;
        this.execute(ConstRole.DURING_ATK_FRONT, hurtData);
    }

    protected countAttackValue(): number {
        // An attack of 200 with a critical factor of 1.5 gives 300, and 200 without a critical
        // hit.
        return this._vo.curATK.v * (this.bool.isCrit ? this._vo.curBeiPhy.v : 1);
    }

    /** The clip has played to its end. */
    protected overAniComplete(): void {
        // The end of the death clip only starts the fade; `updateDead` counts it down.
        if (this._status === ConstRole.AI_ATTACK) this.handleAttackEnd();
        else if (this._status === ConstRole.AI_DEAD) this.fade = FADE;
    }

    /** A skill may bring the unit back in this moment. */
    protected handleDeadEnd(): void {
        this.execute(ConstRole.DURING_DEAD);
        // Checked again after the skills have run: a unit brought back is no longer dead and must
        // stay on the field.
        if (this.isDead) this.kill = true;
    }

    destroy(): void {
        this._hurtData.clean();
        for (const controller of [this.bool, this.buff, this.skill, this.word, this.move]) controller.destroy();
        // Needs the same function and context as in the constructor, and has to come before the
        // view is destroyed.
        this._view.body.off("mark", this.onAttackProcess, this);
        this._view.body.off("complete", this.overAniComplete, this);
        this._view.destroy();
        this._vo.destroy();
        for (const timer of [this.killTimer, this._standTimer, this._trackTimer]) timer.destroy();
        this._curTarget = null;
    }
}
