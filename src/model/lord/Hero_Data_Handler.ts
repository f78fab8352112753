/*
 * Owns the hero list of one lord: it adds, finds, ranks, saves and loads heroes. Loading only
 * fills the list; the lord recomputes the heroes once his other bonuses are loaded too.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { byStrength } from "../byStrength";
import { HeroGameVO, type HeroRecord } from "../hero/HeroGameVO";
import { HeroProxy } from "../hero/HeroProxy";
import type { LordVO } from "./LordVO";

/** The heroes who fight for a lord. */
export class Hero_Data_Handler {
    list: HeroGameVO[] = [];

    constructor(private readonly lord: LordVO) {}

    /**
     * Sorts after the push, so the newcomer takes his place by sortIndex. The caller must make
     * sure that the hero isn't in the list yet.
     */
    addNew(hero: HeroGameVO): void {
        this.list.push(hero);
        this.list.sort(this.sortFunc);
    }

    /** Recomputes every hero and troop. */
    updateAtt(): void {
        for (const hero of this.list) {
            hero.updateAtt();
            hero.armyVO.updateAtt();
        }
    }

    getVO(id: number): HeroGameVO | null {
        return this.list.find(hero => hero.roleInfo.id === id) ?? null;
    }

    /** The heroes with these ids, without duplicates and without those the lord no longer has. */
    pick(ids: readonly number[]): HeroGameVO[] {
        return [...new Set(ids)].map(id => this.getVO(id)).filter(hero => hero !== null);
    }

    strongest(count: number): HeroGameVO[] {
        // Works on a copy, so ranking by strength leaves the list's own order alone. Fewer heroes
        // than asked for are returned as they are.
        return [...this.list].sort(byStrength).slice(0, count);
    }

    getMaxBrHero(): HeroGameVO | null {
        return this.strongest(1)[0] ?? null;
    }

    getStarLen(stars: number): number {
        return this.list.filter(hero => hero.star.v >= stars).length;
    }

    /** The sum of the ten highest ratings. */
    get maxTenBr(): number {
        return this.strongest(10).reduce((sum, hero) => sum + hero.br.v, 0);
    }

    get redNum(): number {
        return this.list.filter(hero => hero.heroInfo.rare >= 2).length;
    }

    /** The list itself, the rarest first. */
    get sortList(): HeroGameVO[] {
        return this.list.sort(this.sortFunc);
    }

    /**
     * Highest sortIndex first: for 5 and 9 the result is 4, which puts 9 in front.
     */
    readonly sortFunc = (a: HeroGameVO, b: HeroGameVO): number => b.sortIndex - a.sortIndex;

    get saveData(): HeroRecord[] {
        return this.list.map(hero => hero.saveData);
    }

    /**
     * Appends without clearing, so it expects the empty list of a new lord.
     */
    set loadData(records: HeroRecord[] | null | undefined) {
        for (const record of records ?? []) {
            const id = record[0][0];
            // A hero whose id lacks a config row is dropped, since he could not be built from it.
            if (!HeroProxy.instance.getInfo(id) || !ConfigGame.instance.getRoleInfo(id)) continue;
            const hero = new HeroGameVO(id, this.lord);
            hero.loadData = record;
            this.list.push(hero);
        }
    }
}
