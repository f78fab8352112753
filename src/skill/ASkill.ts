import type { PointData } from "pixi.js";
import { BattleManager } from "../battle/BattleManager";
import { ConstRole } from "../battle/ConstRole";
import { SkillUtils } from "../battle/factory/SkillUtils";
import { ManaManager } from "../battle/manager/ManaManager";
import type { BaseRole } from "../battle/role/BaseRole";
import { SkillManaType } from "../battle/role/SkillManaType";
import { HurtData } from "../battle/vo/HurtData";
import type { SkillInforVO } from "../config/hero/SkillInforVO";
import { SkillRange, SkillRelease } from "../config/hero/SkillRange";
import type { BattleLayer } from "../core/BattleLayer";
import type { snum } from "../core/snum";
import { FixTimer } from "../core/timer/FixTimer";
import { MathUtils } from "../core/utils/MathUtils";
import { SkillNameClip } from "../ui/effects/SkillNameClip";

/** What a skill of the moment "hurt, before health changes" gets: the damage, which it may change, and 0 physical or 1 magic. */
export type HurtArg = readonly [value: snum, type: number];

/** Where on the field a skill is released. */
export type Aim = readonly [x: number, y: number];

/** One ability of a unit or, without an owner, of a button on the battle screen. */
export class ASkill {
    readonly cdTimer = new FixTimer();
    /** Template of its hits; null for skills without damage. */
    readonly hurtData: HurtData | null;
    camp: number = ConstRole.CAMP_FRIEND;
    owner: BaseRole | null = null;
    kill = false;
    private _level = 1;
    private param: snum[] = [];

    constructor(readonly baseInfo: SkillInforVO) {
        const hurt = baseInfo.hurtParam;
        this.hurtData = hurt && new HurtData(null);
        if (!hurt || !this.hurtData) return;
        this.hurtData.type.setv(hurt.type);
        this.hurtData.noMiss = hurt.noMiss;
        this.hurtData.noDef = hurt.noDef;
    }

    initilize(level: number, camp: number, owner: BaseRole | null): void {
        this.setLevel(level);
        this.camp = camp;
        this.owner = owner;
        if (this.hurtData) this.hurtData.owner = owner;
    }

    setLevel(level: number): void {
        this._level = level;
        this.param = this.baseInfo.getParam(level);
    }

    /** Changes the level during a battle. */
    refreshLevel(level: number): void {
        this.setLevel(level);
    }

    update(): void {
        if (!this.kill) this.cdTimer.update();
    }

    /** What `arg` is depends on the moment at which the skill acts. */
    execute(arg: unknown = null): void {
        if ((this.baseInfo.cd > 0 && this.isCooldown) || this.isLackMana) return;
        this.countCrit();
        this.confirmExe(arg);
    }

    countCrit(): void {
        const { owner, hurtData } = this;
        if (!owner || !hurtData) return;
        hurtData.isCrit = MathUtils.checkOdds(owner.vo.curCritMag.v);
        if (hurtData.isCrit && this.during <= 0 && this.baseInfo.release !== SkillRelease.CIRCLE) owner.word.showCrit(false);
    }

    protected confirmExe(_arg: unknown): void {}

    /** Pays the mana and starts the cooldown. */
    handleExeEnd(): void {
        const { owner, baseInfo } = this;
        if (baseInfo.cd > 0 && this.hasCD) this.cdTimer.start(baseInfo.cd);
        if (baseInfo.mana <= 0) return;
        if (owner?.skill.manaType === SkillManaType.SELF) owner.skill.changeMana(-baseInfo.mana);
        else ManaManager.instance.change(this.camp, -baseInfo.mana);
    }

    /** The units that it affects; only aimed skills need a point. */
    collectTarget(point: PointData | null = null): BaseRole[] {
        const { owner } = this;
        const target = owner?.curTarget && !owner.curTarget.isDead ? owner.curTarget : null;
        switch (this.baseInfo.rangeType) {
            case SkillRange.TARGET:
                return target ? [target] : [];
            case SkillRange.AIMED:
                return this.around(point);
            case SkillRange.AROUND_OWNER:
                return this.around(owner?.location);
            case SkillRange.AROUND_TARGET:
                return this.around(target?.location);
            default:
                return SkillUtils.allTargets(this);
        }
    }

    private around(centre: PointData | null | undefined): BaseRole[] {
        return centre ? SkillUtils.ellipseTargets(this, centre, this.baseInfo.range) : [];
    }

    /** The damage of one use, before the target's defence. */
    getHurtValue(): number {
        const { owner, hurtData } = this;
        if (!owner) return this.hurtParam;
        const value = this.getBaseHurtValue() * (hurtData?.isCrit ? owner.vo.curBeiMag.v : 1);
        return value + value * owner.vo.skillPer.v * 0.01;
    }

    getBaseHurtValue(): number {
        return (this.owner?.vo.curATK.v ?? 0) * this.hurtParam * 0.01;
    }

    private get hurtParam(): number {
        return this.getParam(this.baseInfo.hurtParam!.index);
    }

    /** A parameter of the current level. The skill's description in the table tells its meaning: `###0` is the first. */
    getParam(index: number): number {
        return this.param[index].v;
    }

    showName(): void {
        const { owner } = this;
        if (owner) SkillNameClip.start(this.baseInfo.name, owner.camp, owner, owner.x, owner.y - owner.view.height, this.layer.front);
    }

    /** `hurtData` for skills whose row must define damage. */
    protected get hit(): HurtData {
        return this.hurtData ?? noHurt(this.baseInfo.id);
    }

    /** `owner` for skills that always have one. */
    get caster(): BaseRole {
        if (!this.owner) throw new Error(`skill ${this.baseInfo.id}: nobody has it`);
        return this.owner;
    }
    /** The owner's current target; null if that is dead. */
    protected get foe(): BaseRole | null {
        return this.owner?.targetEnabled ? this.owner.curTarget : null;
    }

    get level(): number {
        return this._level;
    }
    get during(): number {
        return this.baseInfo.during;
    }
    get isCooldown(): boolean {
        return this.cdTimer.running;
    }
    get coolPer(): number {
        return this.cdTimer.curPer;
    }
    get hasCD(): boolean {
        return this.owner?.skill.open_count_cd ?? true;
    }
    get targetCamp(): number {
        return this.camp === ConstRole.CAMP_FRIEND ? ConstRole.CAMP_ENEMY : ConstRole.CAMP_FRIEND;
    }
    get layer(): BattleLayer {
        return BattleManager.instance.layer;
    }

    /** No uses are left in this battle. */
    get isUsedUp(): boolean {
        return false;
    }

    get isLackMana(): boolean {
        const { owner, baseInfo } = this;
        if (!owner || baseInfo.mana <= 0) return false;
        const { manaType, curMana } = owner.skill;
        if (manaType === SkillManaType.SHARE) return ManaManager.instance.isLack(this.camp, baseInfo.mana);
        return manaType === SkillManaType.SELF && curMana < baseInfo.mana;
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        this.kill = true;
        this.cdTimer.destroy();
    }
}

export function noHurt(id: number): never {
    throw new Error(`skill ${id}: no hurt_list`);
}
