/*
 * Holds the buffs of one unit and decides which new ones get in. `add` lets the owner's skills
 * react first, then checks immunities and the stacking rule, and only then creates and starts the
 * buff. Questions about effects are answered from the unit's permanent flags together with those
 * of the listed buffs.
 */
import { BuffFactory } from "../../battle/factory/BuffFactory";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BuffInforVO } from "../../config/hero/BuffInforVO";
import type { Buff } from "../../config/ids/Buff";
import { stepAll } from "../../core/stepAll";
import { Buff_Execute_Obj } from "./Buff_Execute_Obj";
import type { BuffData } from "./BuffData";
import { BuffEffect, type BuffFlag } from "./BuffEffect";
import type { BuffObj } from "./BuffObj";

/** The moment before a buff is added, see `SkillInforVO.during`. */
const DURING_BUFF = 8;
/**
 * Id of the buff that `IMM_RIGOR` refuses.
 */
const RIGOR = 204;

/** The buffs of one unit. */
export class BuffController {
    /** Effects that the unit always has, without a buff. */
    readonly effects: BuffFlag[] = [];
    /** The unit cannot get buffs. */
    disabled = false;
    /** Clip shown while the unit is transformed. */
    animal = "SEQ_SCARECROW_STAND";
    /** Set by a skill to reject the harmful buff that is about to be added. */
    immBad = false;
    private readonly list: BuffObj[] = [];

    constructor(private readonly owner: BaseRole) {}

    add(data: BuffData): void {
        const { owner } = this;
        if (this.disabled || owner.isDead) return;
        // Cleared before the skills run, so a rejection meant for an earlier buff does not carry
        // over; `isRefused` reads it right after.
        this.immBad = false;
        owner.execute(DURING_BUFF);
        const { info } = data;
        if (!info || this.isRefused(info)) return;
        // Type 1 ends the running buff of the same id and replaces it, type 2 keeps the running
        // one and drops the new one, and with other types they stack.
        if (info.type === 1) this.remove(info.id);
        else if (info.type === 2 && this.isExist(info.id)) return;
        const buff = BuffFactory.create(info);
        if (!buff) return;
        // The buff starts before it is listed, so `isExist` does not count it yet during its own
        // start.
        buff.initilize(owner, data);
        this.list.push(buff);
    }

    private isRefused({ id, isBad }: BuffInforVO): boolean {
        // Tested before `isBad`, so it applies to this id whatever the row says. The immunities
        // below concern harmful buffs only.
        if (id === RIGOR && this.hasEffect(BuffEffect.IMM_RIGOR)) return true;
        if (!isBad) return false;
        return (
            this.immBad || this.hasEffect(BuffEffect.WUDI) || this.hasEffect(BuffEffect.IMM_MAG) || this.hasEffect(BuffEffect.IMM_DEBUFF)
        );
    }

    /** Buffs added during the loop are updated from the next frame on. */
    update(): void {
        stepAll(this.list);
    }

    execute(during: number, arg: unknown = null): void {
        const { list, owner } = this;
        if (owner.isDead) return;
        // The length is read again on each pass, so a buff appended by an executed one is visited
        // too.
        for (let i = 0; i < list.length; i++) {
            const buff = list[i];
            if (buff instanceof Buff_Execute_Obj && buff.during === during) buff.execute(arg);
        }
    }

    remove(id: number): void {
        // Ends the buff but does not take it out of the list here, so `getBuffNum` still counts it
        // until it has left.
        for (const buff of this.list) if (buff.baseInfo.id === id) buff.handleFinish();
    }

    removeAll(bad: boolean): void {
        for (const buff of this.list) if (buff.baseInfo.isBad === bad) buff.handleFinish();
    }

    isExist(id: Buff): boolean {
        return this.getBuffNum(id) > 0;
    }

    getBuffNum(id: number): number {
        let count = 0;
        for (const buff of this.list) if (buff.baseInfo.id === id) count++;
        return count;
    }

    hasEffect(flag: BuffFlag): boolean {
        if (this.effects.includes(flag)) return true;
        const { list } = this;
        for (let i = 0; i < list.length; i++) if (list[i].effects.includes(flag)) return true;
        return false;
    }

    get hasGood(): boolean {
        return this.has(false);
    }
    get hasBad(): boolean {
        return this.has(true);
    }

    private has(bad: boolean): boolean {
        for (const buff of this.list) if (buff.baseInfo.isBad === bad) return true;
        return false;
    }

    destroy(): void {
        // Releases timers and clips without finishing the buffs, so stat changes are not undone
        // here, unlike in `removeAll`.
        for (const buff of this.list) buff.destroy();
        this.list.length = 0;
    }
}
