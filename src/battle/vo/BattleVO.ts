/*
 * Keeps the numbers of one unit and applies damage and healing to them. Most values come as a
 * base, an extra and sometimes a percentage, from which an `update` method works out the current
 * one that the battle reads. Nothing recalculates by itself: whoever changes an input must call
 * the matching `update`. Damage and healing both end in `changeHP`, which keeps health in its
 * range and tells the owner.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { BulletInforVO } from "../../config/hero/BulletInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { SkinInforVO } from "../../config/hero/SkinInforVO";
import { Harm } from "../../config/ids/Harm";
import type { Role } from "../../config/ids/Role";
import { MaxValue } from "../../core/MaxValue";
import { MinValue } from "../../core/MinValue";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { ConstRole } from "../ConstRole";
import type { ARole } from "../role/ARole";
import type { BaseRole } from "../role/BaseRole";
import { RoleEvent } from "../role/RoleEvent";

/** A unit's values in a battle: what it came with, what was added, and what counts now. */
export class BattleVO {
    /**
     * The record of the role; the skin can change during the unit's life, this cannot.
     */
    readonly baseInfo: RoleInforVO;
    /**
     * Assigned by `setSkin`, which the constructor calls, hence the `!`.
     */
    skinInfo!: SkinInforVO;
    /** What it shoots; none for melee. */
    bulletInfo: BulletInforVO | null = null;
    /**
     * Null until a role takes these values. Health can be changed without an owner; then no event
     * is sent and no bar moves.
     */
    owner: BaseRole | null = null;

    readonly curHP = new snum();
    readonly baseHP = new snum();
    readonly maxHP = new snum();

    /**
     * `per` is a percentage of the base, `extra` a flat amount on top; `total` joins them into
     * `cur`. The two defences follow the same scheme, and the groups without `per` simply add.
     */
    readonly baseATK = new snum();
    readonly extraATK = new snum();
    readonly perATK = new snum();
    readonly curATK = new MinValue();

    readonly baseDefPhy = new snum();
    readonly extraDefPhy = new snum();
    readonly perDefPhy = new snum();
    readonly curDefPhy = new MinValue();

    readonly baseDefMag = new snum();
    readonly extraDefMag = new snum();
    readonly perDefMag = new snum();
    readonly curDefMag = new MinValue();

    readonly baseMISS = new snum();
    readonly extraMISS = new snum();
    readonly curMISS = new MinValue();

    /** Multipliers of critical hits. */
    readonly baseBeiPhy = new snum();
    readonly extraBeiPhy = new snum();
    readonly curBeiPhy = new MinValue();
    readonly baseBeiMag = new snum();
    readonly extraBeiMag = new snum();
    readonly curBeiMag = new MinValue();

    readonly baseCritPhy = new snum();
    readonly extraCritPhy = new snum();
    readonly curCritPhy = new MinValue();
    readonly baseCritMag = new snum();
    readonly extraCritMag = new snum();
    readonly curCritMag = new MinValue();

    /** Percent of the damage that is not taken. */
    readonly baseRePhy = new snum();
    readonly extraRePhy = new snum();
    readonly curRePhy = new MinValue();
    readonly baseReMag = new snum();
    readonly extraReMag = new snum();
    readonly curReMag = new MinValue();

    /** Pixels a second. */
    readonly baseSPD = new snum();
    readonly extraSPD = new snum();
    readonly curSPD = new MinValue();

    /** Speed of the attack clip in percent. */
    readonly baseROF = new snum(100);
    readonly extraROF = new snum();
    /**
     * The lower bound of 50 is not set here but in `updateROF`.
     */
    readonly curROF = new MaxValue(500);

    readonly curRange = new snum();
    /** Mana that each attack brings. */
    readonly curMana = new MinValue();
    /** Percent added to healing that it receives. */
    readonly curePer = new snum();
    /** Percent added to the damage it takes. */
    readonly hurtPhyPer = new MinValue();
    readonly hurtMagPer = new MinValue();
    /** Percent added to the damage of its skills. */
    readonly skillPer = new MinValue();
    /** The damage of the last hit. */
    readonly hurtValue = new snum();

    /**
     * One tuple serves every hit, to save an allocation. It carries the `hurtValue` object itself,
     * so handlers can change the damage, but they must not keep the tuple: the next hit overwrites
     * it.
     */
    private readonly hurtArg: [value: snum, type: number] = [this.hurtValue, 0];

    /**
     * Takes a role's record or its id. A `skinID` of 0 means the skin named in the role's record.
     */
    constructor(role: RoleInforVO | Role, skinID = 0) {
        const info = typeof role === "number" ? ConfigGame.instance.getRoleInfo(role) : role;
        if (!info) throw new Error(`no role ${role}`);
        this.baseInfo = info;
        this.setSkin(skinID);
        // Needs the skin set just before. The range is copied once, so a later `setSkin` leaves it
        // as it is.
        this.curRange.setv(this.skinInfo.range);
    }

    setSkin(skinID: number): void {
        const id = skinID > 0 ? skinID : this.baseInfo.skinID;
        const skin = ConfigGame.instance.getInfo(id, "skin");
        if (!skin) {
            console.log(`皮肤不存在：${id}`);
            throw new Error(`role ${this.baseInfo.id}: no skin ${id}`);
        }
        this.skinInfo = skin;
        // Cleared for a melee skin, so no bullet is left over from an earlier ranged one.
        this.bulletInfo = skin.isFar ? ConfigGame.instance.getInfo(skin.bulletID, "bullet") : null;
    }

    /**
     * Sets a unit to full health at a new maximum. Fractions are rounded up, so a small positive
     * value still gives at least 1.
     */
    setHP(value: number): void {
        const whole = Math.ceil(value);
        this.curHP.setv(whole);
        this.baseHP.setv(whole);
        this.maxHP.setv(whole);
    }

    /** Takes damage of type `Harm`, after defence and resistance at least 1. */
    countHurt(value: number, type: number, noDef: boolean): void {
        // Every type other than PHYSICAL is treated as magic.
        const magic = type !== Harm.PHYSICAL;
        // `noDef` skips the defence only; resistance still counts.
        const defence = noDef ? 0 : (magic ? this.curDefMag : this.curDefPhy).v;
        // Each point of defence takes off 0.002 percent, each point of resistance 1 percent. A hit
        // of 1000 against defence 10000 and resistance 20 gives 1000 * 0.8 * 0.8 = 640; with 25
        // percent more damage taken, the next line makes it 800.
        let damage = value * (1 - 0.00002 * defence) * (1 - 0.01 * (magic ? this.curReMag : this.curRePhy).v);
        damage += damage * (magic ? this.hurtMagPer : this.hurtPhyPer).v * 0.01;
        const { hurtValue } = this;
        hurtValue.setv(Math.ceil(damage));
        this.hurtArg[1] = type;
        // Runs before any health is lost, and `hurtValue` is read again afterwards, so what a
        // handler writes there is what counts.
        this.owner?.execute(ConstRole.DURING_HURT_FRONT, this.hurtArg);
        // The minimum is applied after the handlers, so a hit that they bring down to 0 still
        // costs 1.
        hurtValue.setv(Math.max(1, hurtValue.v));
        // Rounded again, because a handler may have left a fraction.
        this.changeHP(-Math.ceil(hurtValue.v), true);
    }

    countCure(value: number): void {
        // Rounds down, where damage rounds up: healing 33 with 10 percent more gives 36.3 and
        // restores 36.
        this.changeHP(Math.floor(value + value * this.curePer.v * 0.01), true);
    }

    changeHP(delta: number, showBar: boolean): void {
        const { owner } = this;
        // A dead unit takes no more changes, so late healing cannot bring it back.
        if (owner?.isDead) return;
        // Health stays between 0 and the maximum.
        this.curHP.setv(Math.min(Math.max(this.curHP.v + delta, 0), this.maxHP.v));
        // Sent after health is set, so listeners read the new value. `delta` is the amount asked
        // for, not the amount applied: a unit with 30 left that is hit for 100 falls to 0, and the
        // event says -100.
        owner?.dispatchRoleEvent(RoleEvent.UPDATE_HP, delta);
        if (showBar) owner?.view.headBar.changeHP(this.hpPer);
    }

    updateATK(): void {
        this.curATK.v = total(this.baseATK, this.perATK, this.extraATK);
    }
    updateDefPhy(): void {
        this.curDefPhy.v = total(this.baseDefPhy, this.perDefPhy, this.extraDefPhy);
    }
    updateDefMag(): void {
        this.curDefMag.v = total(this.baseDefMag, this.perDefMag, this.extraDefMag);
    }
    updateMISS(): void {
        // A plain sum, without the cap of 100 that critical chance and resistance have.
        this.curMISS.v = this.baseMISS.v + this.extraMISS.v;
    }
    updateBeiPhy(): void {
        this.curBeiPhy.v = this.baseBeiPhy.v + this.extraBeiPhy.v;
    }
    updateBeiMag(): void {
        this.curBeiMag.v = this.baseBeiMag.v + this.extraBeiMag.v;
    }
    updateCritPhy(): void {
        // More than 100 would mean nothing for a chance: 80 with 35 added stays at 100.
        this.curCritPhy.v = Math.min(100, this.baseCritPhy.v + this.extraCritPhy.v);
    }
    updateCritMag(): void {
        this.curCritMag.v = Math.min(100, this.baseCritMag.v + this.extraCritMag.v);
    }
    updateRePhy(): void {
        // The cap keeps the factor in `countHurt` from going below 0, where damage would change
        // its sign.
        this.curRePhy.v = Math.min(100, this.baseRePhy.v + this.extraRePhy.v);
    }
    updateReMag(): void {
        this.curReMag.v = Math.min(100, this.baseReMag.v + this.extraReMag.v);
    }
    /** Varies at random, so that the units of a troop do not move in step. */
    updateSPD(): void {
        // Draws a factor from 75 to 100 percent, so a speed of 80 comes out between 60 and 80.
        // Every call draws anew, `updateAll` included, so the speed can change though its inputs
        // did not.
        this.curSPD.v = (this.baseSPD.v + this.extraSPD.v) * MathUtils.randomIntWithMax(75, 100) * 0.01;
    }
    updateROF(): void {
        // However strong the slowing, the clip keeps half its speed: 100 with -80 added gives 50,
        // not 20.
        this.curROF.v = Math.max(50, this.baseROF.v + this.extraROF.v);
    }

    /**
     * For use after several inputs have changed. Health, range, mana and the percentages for
     * damage and healing have no `update` method and are not touched.
     */
    updateAll(): void {
        this.updateATK();
        this.updateDefPhy();
        this.updateDefMag();
        this.updateMISS();
        this.updateBeiPhy();
        this.updateBeiMag();
        this.updateCritPhy();
        this.updateCritMag();
        this.updateRePhy();
        this.updateReMag();
        this.updateSPD();
        this.updateROF();
    }

    /** Whether this unit is strong against the other. */
    isFavour(other: ARole | null): boolean {
        const { favour } = this.baseInfo;
        // A `favour` of 0 or less means no preference; a missing or unsearchable target never
        // counts.
        if (favour <= 0 || !other?.searchable) return false;
        const { type, id } = other.vo.baseInfo;
        return (favour <= 3 && type === favour) || id === favour;
    }

    get hpPer(): number {
        // A share from 0 to 1, which scales the health bars; `setHP` must have given a maximum
        // above 0 first.
        return this.curHP.v / this.maxHP.v;
    }
    get unitType(): number {
        return this.baseInfo.type;
    }
    get mainAtt(): number {
        return this.baseInfo.mainAtt;
    }

    destroy(): void {}
}

/**
 * The percentage applies to the base alone, and the sum is rounded down at the end: 200 with 10
 * percent and 15.5 extra gives 235.5, so 235.
 */
const total = (base: snum, per: snum, extra: snum): number => Math.floor(base.v * (1 + 0.01 * per.v) + extra.v);
