/*
 * Holds a unit's skills and runs them by moment. create builds a skill and adds it to the list,
 * execute runs those whose `during` equals the given moment, and dispatchActive runs those with 0.
 * Mana from blows passes through collectMana to the camp's pool or to curMana, as manaType says.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import type { Skill } from "../../config/ids/Skill";
import { stepAll } from "../../core/stepAll";
import type { ASkill } from "../../skill/ASkill";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { SkillFactory } from "../../skill/SkillFactory";
import { ConstRole } from "../ConstRole";
import { ManaManager } from "../manager/ManaManager";
import type { BaseRole } from "./BaseRole";
import { type ManaType, SkillManaType } from "./SkillManaType";

/** A unit's skills and the mana for them. */
export class SkillController {
    readonly list: ASkill[] = [];
    /** It uses its active skills by itself, after its blows. */
    open_auto = false;
    /** Its blows bring mana. */
    open_get_mana: boolean;
    /** Its skills rest after use. */
    open_count_cd = true;
    /** Its own mana. */
    curMana = 0;
    manaType: ManaType = SkillManaType.SHARE;

    constructor(private readonly owner: BaseRole) {
        // Read once, so the owner's vo must be ready before this controller is made.
        this.open_get_mana = owner.vo.curMana.v > 0;
    }

    /**
     * Takes a skill or its id; an unknown id is logged and skipped. The level is capped: 12 with a
     * maximum of 10 gives 10.
     */
    create(skill: SkillInforVO | number, level: number): void {
        const info = typeof skill === "number" ? ConfigGame.instance.getSkillInfo(skill) : skill;
        if (!info) {
            console.log(`SkillController create, 技能不存在：${skill}`);
            return;
        }
        const { owner } = this;
        const made = SkillFactory.newSkill(info);
        made.initilize(Math.min(level, info.maxLevel), owner.camp, owner);
        this.list.push(made);
        // Run directly, so the checks in execute do not apply to it.
        if (made.during === ConstRole.DURING_INIT) made.execute(null);
    }

    update(): void {
        stepAll(this.list);
    }

    execute(during: number, arg: unknown = null): void {
        const { list, owner } = this;
        if (!list.length || (owner.isDead && during !== ConstRole.DURING_DEAD)) return;
        // NO_PASSIVE silences only moments above 0.
        if (during > 0 && owner.buff.hasEffect(BuffEffect.NO_PASSIVE)) return;
        // The length is read on each pass, so a skill added by another one during the loop gets
        // its turn too.
        for (let i = 0; i < list.length; i++) if (list[i].during === during) list[i].execute(arg);
    }

    dispatchActive(): void {
        const { list } = this;
        for (let i = 0; i < list.length; i++) if (list[i].during === 0) list[i].execute(null);
    }

    /**
     * The amount is the vo's curMana, not the store of the same name here. With NONE nothing is
     * collected.
     */
    collectMana(): void {
        const mana = this.owner.vo.curMana.v;
        if (this.manaType === SkillManaType.SHARE) ManaManager.instance.change(this.owner.camp, mana);
        else if (this.manaType === SkillManaType.SELF) this.changeMana(mana);
    }

    setAuto(manaType: ManaType): void {
        this.manaType = manaType;
        this.open_auto = true;
    }

    /**
     * A negative delta spends. The store stops at 0: 30 with -50 leaves 0. There is no upper
     * limit.
     */
    changeMana(delta: number): void {
        this.curMana = Math.max(0, this.curMana + delta);
    }

    getByID(id: Skill): ASkill | null {
        return this.list.find(skill => skill.baseInfo.id === id) ?? null;
    }

    isExist(id: Skill): boolean {
        return this.getByID(id) !== null;
    }

    destroy(): void {
        for (const skill of this.list) skill.destroy();
        this.list.length = 0;
    }
}
