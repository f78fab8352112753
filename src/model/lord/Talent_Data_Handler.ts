/*
 * Holds a lord's talents, decides which can be raised with his level and points, and gives the
 * learned bonuses to hero units. Talents of kind 1 are such bonuses; the skills are listed apart
 * for the battle pack. It only checks an upgrade and doesn't spend the points.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Feature } from "../../config/ids/Feature";
import { Unit } from "../../config/ids/Role";
import type { Talent } from "../../config/ids/Talent";
import { readRecords, writeValues } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import type { AddBonus, BonusUnit } from "./BonusUnit";
import type { LordVO } from "./LordVO";
import { TalentVO } from "./TalentVO";

/** A lord's talents. */
export class Talent_Data_Handler {
    readonly list: TalentVO[] = ConfigGame.instance.dict.talent.map(row => new TalentVO(row));

    constructor(private readonly lord: LordVO) {}

    /** Gives a hero unit the bonuses for his main attribute. */
    addAtt<T extends BonusUnit>(vo: T, add: AddBonus<T>): void {
        if (vo.baseInfo.type !== Unit.HERO) return;
        for (const talent of this.list) {
            // Level 0 must be skipped, as curParam reads the entry at level minus 1.
            if (talent.level.v <= 0 || talent.baseInfo.funcType !== 1) continue;
            // The first argument is the main attribute a hero must have, the second the attribute
            // that is raised, always by a percentage.
            const [main, att] = talent.baseInfo.funcArg;
            if (main.v === vo.baseInfo.mainAtt) add(vo, att.v, talent.curParam, true);
        }
    }

    canUpgrade(talent: TalentVO): boolean {
        const { level, curDot } = this.lord;
        // The maximum has to be checked, because needLv and needDot fall back to 0 there and would
        // pass.
        return !talent.isMaxLevel && this.isOpen(talent) && level.v >= talent.needLv && curDot.v >= talent.needDot;
    }

    isOpen(talent: TalentVO): boolean {
        const { openArr } = talent.baseInfo;
        // A first entry of 0 or less means no condition. Otherwise each listed talent needs level
        // 1 or more: with 3 and 5 listed, learning only 3 isn't enough. An unknown id counts as
        // level 0.
        return openArr[0].v <= 0 || openArr.every(id => (this.getVO(id.v)?.level.v ?? 0) > 0);
    }

    getVO(id: Talent): TalentVO | null {
        return this.list.find(talent => talent.baseInfo.id === id) ?? null;
    }

    /** The skills that the battle pack may carry. */
    get skillList(): TalentVO[] {
        return this.list.filter(talent => talent.isSkill && talent.level.v > 0);
    }

    get hasLearned(): boolean {
        return this.list.some(talent => talent.level.v > 0);
    }

    get hasDot(): boolean {
        return UnlockProxy.instance.isOpen(Feature.MANSION) && this.list.some(talent => this.canUpgrade(talent));
    }

    get saveData(): string {
        return writeValues(this.list, "level");
    }

    set loadData(text: string | null | undefined) {
        for (const [id, level] of readRecords(text)) this.getVO(id)?.level.setv(level);
    }
}
