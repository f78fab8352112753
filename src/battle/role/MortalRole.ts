/*
 * Carries a unit from a hit or a cure to its death. setHurt filters a hit by state, camp, immunity
 * and dodge, scales it and passes it to countHurt, while setDirectHurt goes around most of that.
 * Both end in checkDead, which switches the unit to AI_DEAD once no whole point of health is left.
 * confirmDead makes the death final and tells the listeners; it is reached through handleDeadAni,
 * or through killTimeout when a limited lifetime ends.
 */
import { Harm } from "../../config/ids/Harm";
import { Unit } from "../../config/ids/Role";
import { Setting } from "../../config/ids/Setting";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { OptionProxy } from "../../model/option/OptionProxy";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { BoomManager } from "../../ui/effects/BoomManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConstRole, type RoleStatus } from "../ConstRole";
import type { HurtData } from "../vo/HurtData";
import { ARole } from "./ARole";
import type { BaseRole } from "./BaseRole";
import { RoleEvent } from "./RoleEvent";
import type { WordController } from "./WordController";

/** A unit that is hurt, healed and killed. */
export abstract class MortalRole extends ARole {
    abstract readonly word: WordController;
    /** Removes units that live for a limited time. */
    readonly killTimer = new FixTimer();

    abstract execute(during: number, arg?: unknown): void;
    abstract changeStatus(status: RoleStatus, repeat?: boolean, force?: boolean): void;
    protected abstract handleSource(attacker: BaseRole): void;

    /**
     * Values of 0 or less are ignored, so a cure can never take health. With `show` false it heals
     * without clip and sound.
     */
    setCure(value: number, show = true): void {
        if (value <= 0 || this.isDead || this.buff.hasEffect(BuffEffect.NO_CURE)) return;
        this._vo.countCure(value);
        if (!show) return;
        EffectManager.addMovieClip("SEQ_CURE", 0, 0, this._view.frontContainer);
        SoundManager.audio.play("SKILL_CURE");
    }

    /** Takes a hit: every attack, bullet and skill calls this. */
    setHurt(packet: HurtData): void {
        const attacker = packet.owner;
        const type = packet.type.v;
        // Without an attacker the camp comparison is false, so a hit that belongs to nobody can
        // land on either side.
        if (this.isDeadKill || attacker?.camp === this.camp || this.isImmune(type)) return;
        // Either the packet or a NO_MISS effect on this unit rules out the dodge. A dodge ends the
        // whole hit: no damage, no buffs, no spark.
        if (!packet.noMiss && !this.buff.hasEffect(BuffEffect.NO_MISS) && MathUtils.checkOdds(this._vo.curMISS.v)) {
            this.execute(ConstRole.DURING_MISS);
            // Away from the attacker: one at x 300 against a unit at 200 gives -1, and no attacker
            // gives 0.
            const direction = attacker ? (attacker.x > this.x ? -1 : 1) : 0;
            EffectManager.addFallImage("IMG_WORD_MISS_png", this.x, this.centerY, this.layer.tip, 2, 10, direction);
            return;
        }
        const value = packet.value.v;
        if (value > 0) {
            this.countHurt(value * this.countHurtPer(attacker), type, packet.noDef);
            this.dispatchRoleEvent(RoleEvent.HURT, packet);
            // isDead is asked again after the damage, since countHurt may have led to the death.
            // The HURT event above goes out in either case.
            if (!this.isDead) this.execute(ConstRole.DURING_HURT_LATER, packet);
            if (OptionProxy.instance.isOpen(Setting.DAMAGE_NUMBERS) && (!attacker || attacker.vo.unitType === Unit.HERO))
                this.word.addHurtText(Math.floor(this._vo.hurtValue.v));
        }
        // Stands outside the check of the value, so a hit of 0 still brings its buffs and a
        // reaction to the attacker.
        if (!this.isDead) for (const buff of packet.buffs) this.buff.add(buff);
        if (!this.isDead && attacker) this.handleSource(attacker);
        this.showHit(packet);
    }

    /**
     * WUDI stops every type of harm, the other two effects only their own type.
     */
    private isImmune(type: number): boolean {
        const { buff } = this;
        if (buff.hasEffect(BuffEffect.WUDI)) return true;
        return (
            (type === Harm.PHYSICAL && buff.hasEffect(BuffEffect.IMM_PHY)) || (type === Harm.MAGIC && buff.hasEffect(BuffEffect.IMM_MAG))
        );
    }

    /** Spark, sound and flash. */
    protected showHit({ hitSkin, hitSound }: HurtData): void {
        if (hitSkin) EffectManager.addMovieClip(hitSkin, this.x + this.bodyX, this.y + this.bodyY, this.layer.front);
        if (hitSound) SoundManager.audio.play(hitSound);
        this._view.hurtEffect.start();
    }

    /** Half the damage from units that it is strong against, double from those strong against it. */
    countHurtPer(attacker: BaseRole | null): number {
        // This unit's own advantage is tested first and wins if both sides have one. A hit of 40
        // becomes 20, 80 or, with no advantage, stays 40.
        if (!attacker) return 1;
        return this._vo.isFavour(attacker) ? 0.5 : attacker.vo.isFavour(this) ? 2 : 1;
    }

    countHurt(value: number, type: number, noDef: boolean): void {
        this._vo.countHurt(value, type, noDef);
        this.checkDead();
    }

    /** Takes health past defence, dodge and all that reacts to hits. */
    setDirectHurt(value: number): void {
        if (this.isDeadKill || this.buff.hasEffect(BuffEffect.WUDI)) return;
        // At least one point goes, and fractions are dropped: 0.4 takes 1 and 7.9 takes 7.
        this._vo.changeHP(-Math.floor(Math.max(1, value)), true);
        this.checkDead();
        this._view.hurtEffect.start();
    }

    setKillTime(seconds: number): void {
        this.killTimer.start(seconds, this.killTimeout, this);
    }

    /** The limited lifetime is over: removed at once, without the death clip. */
    protected killTimeout(): void {
        // Health and `kill` are set before confirmDead, so that listeners find them final.
        // checkDead is not used here, because it would switch to AI_DEAD and play the death sound.
        this._vo.curHP.setv(0);
        this.kill = true;
        this.confirmDead();
        EffectManager.addMovieClip("SEQ_SMOKE", this.x, this.centerY, this.layer.front);
    }

    protected checkDead(): void {
        // Compared in whole points: 0.6 health counts as dead, 1.2 does not.
        if (this.isDead || Math.floor(this._vo.curHP.v) > 0) return;
        this.changeStatus(ConstRole.AI_DEAD);
        this._view.setExtraVisible(false);
        SoundManager.audio.play(this._vo.skinInfo.deadSound);
    }

    confirmDead(): void {
        // Set before the events, so that a listener who asks already finds the unit dead. The
        // unit's own listeners hear of it before the global ones.
        this.isDead = true;
        this.dispatchRoleEvent(RoleEvent.DEAD);
        EventManager.dispatchEvent(EventName.ROLE_DEAD, this);
    }

    protected handleDeadAni(): void {
        const { boom } = this._vo.skinInfo;
        if (boom) BoomManager.instance.add(boom.list, boom.num, this.x, this.y);
        this.confirmDead();
    }
}
