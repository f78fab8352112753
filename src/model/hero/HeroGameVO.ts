/*
 * Combines a hero's rows, progress, gear and his lord's bonuses into final attributes and a battle
 * rating. Attributes are never saved: updateAtt rebuilds them from the saved progress, so it must
 * follow any change to level, star, office, gear or grail. It resets the cells, adds the bonuses,
 * applies percents and growth, and rates the result last. The troop is computed separately through
 * armyVO, which a level gain also refreshes.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { OfficeInforVO } from "../../config/hero/OfficeInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { Hero } from "../../config/ids/Hero";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { ArmyGameVO } from "../army/ArmyGameVO";
import { GrailUtils } from "../grail/GrailUtils";
import type { GrailRecord, GrailVO } from "../grail/GrailVO";
import type { LordVO } from "../lord/LordVO";
import { Viscus_Data_Handler } from "../lord/Viscus_Data_Handler";
import type { HeroAtts } from "./AttUtils";
import { addPercent } from "./addPercent";
import { BattleAtts } from "./BattleAtts";
import { Body_Data_Handler } from "./Body_Data_Handler";
import { gainExp } from "./gainExp";
import type { BodyRecord } from "./HeroBodyVO";
import { levelExp } from "./levelExp";
import { SkillGameVO } from "./SkillGameVO";

/**
 * A saved hero: [id, level, star, office, points, experience, loyalty, skill level, viscus stage], training, slots and grail.
 * Older saves have the grail one place further.
 */
export type HeroRecord = [number[], string, BodyRecord[] | null, (GrailRecord | null)?, (GrailRecord | null)?];

/** The weight of each value in the battle rating, by main attribute. */
const RATING = [
    { hp: 0.5, attack: 15.4, defPhy: 4, defMag: 7.32, chance: 10_000, multiplier: 2000, pow: 1.2, agi: 0.9, wit: 0.9 },
    { hp: 0.589, attack: 12.13, defPhy: 8.334, defMag: 5.504, chance: 10_000, multiplier: 2000, pow: 0.9, agi: 1.2, wit: 0.9 },
    { hp: 1.316, attack: 10, defPhy: 6.35, defMag: 4, chance: 10_000, multiplier: 2000, pow: 0.9, agi: 0.9, wit: 1.2 },
];

/** A hero who fights for a lord, with troop, gear and everything that makes him strong. */
export class HeroGameVO extends BattleAtts implements HeroAtts {
    readonly roleInfo: RoleInforVO;
    readonly heroInfo: HeroInforVO;
    readonly skillVO: SkillGameVO;
    readonly armyVO: ArmyGameVO;
    readonly body: Body_Data_Handler;
    readonly viscus: Viscus_Data_Handler;
    grailVO: GrailVO | null = null;

    readonly level = new snum(1);
    readonly star = new snum();
    readonly office = new snum();
    /** Unspent training points. */
    readonly curDot = new snum(1);
    readonly curExp = new snum();
    readonly curLoyal = new snum();
    readonly br = new snum();
    /** Selected in a hero picker. */
    isChoose = false;

    readonly pow = new snum();
    readonly agi = new snum();
    readonly wit = new snum();
    readonly mana = new snum();
    /** How many soldiers come with the hero. */
    readonly armyNum = new snum();

    readonly per_pow = new snum();
    readonly per_agi = new snum();
    readonly per_wit = new snum();

    constructor(
        id: Hero,
        readonly owner: LordVO,
    ) {
        super();
        this.roleInfo = row("role", id);
        this.heroInfo = row("hero", id);
        this.skillVO = new SkillGameVO(row("skill", this.heroInfo.skillID));
        this.armyVO = new ArmyGameVO(this);
        this.body = new Body_Data_Handler(this);
        // The slots and the viscus handler must exist before updateAtt below, which collects
        // bonuses from both.
        this.viscus = new Viscus_Data_Handler(this);
        this.curLoyal.setv(this.heroInfo.loyalty);
        this.updateAtt();
        this.armyVO.updateAtt();
    }

    /** Recomputes attributes and rating; the troop has its own. */
    updateAtt(): void {
        const { per_pow, per_agi, per_wit } = this;
        // Bonuses only add to the cells, so without this reset each recomputation would stack the
        // percents on those of the last one.
        for (const cell of [per_pow, per_agi, per_wit]) cell.setv(0);
        this.clearPercents();
        this.setBase();
        this.addBonuses();

        // Main attributes get their percents before addGrowth reads them, so the growth profits
        // from them too. The other percents come after it and thus also raise what level and stars
        // have added.
        addPercent(this.pow, per_pow);
        addPercent(this.agi, per_agi);
        addPercent(this.wit, per_wit);
        this.addGrowth();
        this.addPercents();
        this.countBR(RATING[this.roleInfo.mainAtt]);
    }

    countBR(worth: (typeof RATING)[number]): void {
        // These five are in percent points, hence the 0.01 below: 20 points in total at a weight
        // of 10,000 add 2000 to the rating.
        const chances = this.crit_phy.v + this.crit_mag.v + this.miss.v + this.reduce_phy.v + this.reduce_mag.v;
        const sum =
            worth.hp * this.hp.v +
            worth.attack * this.attack.v +
            worth.defPhy * this.defend_phy.v +
            worth.defMag * this.defend_mag.v +
            worth.chance * chances * 0.01 +
            worth.multiplier * (this.bei_phy.v + this.bei_mag.v) +
            worth.pow * this.pow.v +
            worth.agi * this.agi.v +
            worth.wit * this.wit.v;
        // Each step of rarity adds a tenth: a sum of 10,000 at rarity 2 gives 12,000.
        this.br.setv(Math.floor(sum * (1 + 0.1 * this.heroInfo.rare)));
    }

    /** True when a level was gained. Experience beyond the cap (by stars or the lord's level) is lost. */
    addExp(exp: number): boolean {
        const gained = gainExp(this, exp, () => this.isMaxLevel || this.isLordLevel);
        // Experience may have been stored even so: 5 points on top of 90 out of 100 leave 95 and
        // no new level. Only a hero capped from the start gets nothing.
        if (!gained) return false;
        this.curDot.add(gained);
        this.updateAtt();
        this.armyVO.updateAtt();
        return true;
    }

    get totalExp(): number {
        return levelExp(this.level.v);
    }

    get isMaxLevel(): boolean {
        // The table is indexed by star, so it needs an entry for each star count a hero can reach.
        return this.level.v >= DefineData.HERO_MAX_LEVEL[this.star.v].v;
    }

    get isLordLevel(): boolean {
        return this.level.v >= this.owner.level.v;
    }

    get skinID(): number {
        return this.owner.fashion.getActiveVO(this.roleInfo.id)?.baseInfo.skinID ?? this.roleInfo.skinID;
    }

    /** Sorts by rarity, then by rating. */
    get sortIndex(): number {
        // Rarity decides as long as ratings stay below ten million: rarity 2 with a rating of
        // 50,000 gives 20,050,000.
        return 10_000_000 * this.heroInfo.rare + this.br.v;
    }

    getOfficeInfo(level: number): OfficeInforVO | null {
        const { mainAtt } = this.roleInfo;
        // Null when the ladder has no such level for this main attribute, which raiseOffice takes
        // as its end.
        return ConfigGame.instance.dict.hero_office.find(row => row.main === mainAtt && row.level === level) ?? null;
    }

    get saveData(): HeroRecord {
        return [
            [this.roleInfo.id, ...ArrayUtils.snumToNumArr(this.progress)],
            this.armyVO.saveData,
            this.body.saveData,
            this.grailVO?.saveData ?? null,
        ];
    }

    set loadData([[, ...progress], training, slots, grail, oldGrail]: HeroRecord) {
        this.progress.forEach((cell, i) => {
            // A record with fewer numbers leaves the remaining cells at their present values.
            cell.setv(progress[i] ?? cell.v);
        });
        this.armyVO.loadData = training;
        this.body.loadData = slots;
        const record = grail || oldGrail;
        this.grailVO = record ? GrailUtils.create(record[0], false) : null;
        if (!record || !this.grailVO) return;
        this.grailVO.loadData = record;
        // The link goes both ways, as in HeroProxy.changeGrail, so both ends have to be set
        // together.
        this.grailVO.owner = this;
    }

    /** The saved values, in this order. */
    private get progress(): snum[] {
        // Saves hold these by position, so a new value may only go at the end; reordering would
        // load old saves into the wrong cells.
        const { level, star, office, curDot, curExp, curLoyal, skillVO, viscus } = this;
        return [level, star, office, curDot, curExp, curLoyal, skillVO.level, viscus.level];
    }

    /** The row's values at this level and star. */
    private setBase(): void {
        const star = this.star.v;
        const { powArr, agiArr, witArr } = this.heroInfo;
        [powArr, agiArr, witArr].forEach((byStar, id) => {
            const base = ArrayUtils.loadValue(star, byStar).v;
            // With a base of 50 at level 10, the main attribute becomes 50 + 10 * (1 + 1.5) = 75
            // and another one 50 + 10 * (1 + 1) = 70.
            const growth = id === this.roleInfo.mainAtt ? 0.03 : 0.02;
            this.mains[id].setv(base + this.level.v * (1 + base * growth));
        });
        this.setBases(index => this.heroInfo.getAtt(index));
        // Has to follow setBases, which overwrites both cells. Each star is worth one percent
        // point.
        this.crit_phy.add(star);
        this.crit_mag.add(star);
        this.mana.setv(this.heroInfo.mana);
        this.armyNum.setv(this.heroInfo.armyNum);
    }

    private addBonuses(): void {
        this.body.addAtt();
        this.viscus.addAtt();
        // Office 0 means no rank yet and brings no bonus.
        if (this.office.v > 0) this.getOfficeInfo(this.office.v)?.addAtt(this);
        this.grailVO?.addAtt();
        this.owner.karma.addAtt(this);
        if (this.owner.isUnion) this.owner.gongfa.addAtt(this);
        this.owner.fashion.addAtt(this);
    }

    /** Adds the growth by level, stars and main attributes. */
    private addGrowth(): void {
        const level = this.level.v;
        const star = this.star.v;
        // The main attribute counts on top of its own share. For a pow hero with 100 pow at level
        // 10 and star 2, hp grows by 120 + 500 + 2000 = 2620 and attack by 12 + 300 = 312.
        const main = this.mains[this.roleInfo.mainAtt].v;
        const perLevel = level * (1 + 0.1 * star);
        this.hp.add(level * (10 + star) + 5 * this.pow.v + 20 * main);
        this.attack.add(perLevel + 3 * main);
        this.defend_phy.add(perLevel + 0.7 * this.agi.v + 0.3 * main);
        this.defend_mag.add(perLevel + 0.7 * this.wit.v + 0.3 * main);
    }

    private get mains(): snum[] {
        // Indexed by roleInfo.mainAtt and in the order of the rows' three arrays. The cells are
        // shared, so writing through this array changes the hero.
        return [this.pow, this.agi, this.wit];
    }
}
