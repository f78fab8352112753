import { ConfigGame } from "../../config/ConfigGame";
import { HeroGameVO, type HeroRecord } from "../hero/HeroGameVO";
import { HeroProxy } from "../hero/HeroProxy";
import type { LordVO } from "./LordVO";

/** The heroes who fight for a lord. */
export class Hero_Data_Handler {
    list: HeroGameVO[] = [];

    constructor(private readonly lord: LordVO) {}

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

    /** The heroes of these ids, each once; whom the lord no longer has is left out. */
    pick(ids: readonly number[]): HeroGameVO[] {
        return [...new Set(ids)].map(id => this.getVO(id)).filter(hero => hero !== null);
    }

    getMaxBrHero(): HeroGameVO | null {
        return this.list.reduce<HeroGameVO | null>((best, hero) => (best && best.br.v >= hero.br.v ? best : hero), null);
    }

    getStarLen(stars: number): number {
        return this.list.filter(hero => hero.star.v >= stars).length;
    }

    /** The ten greatest ratings together; the list stays in their order. */
    get maxTenBr(): number {
        this.list.sort((a, b) => b.br.v - a.br.v);
        return this.list.slice(0, 10).reduce((sum, hero) => sum + hero.br.v, 0);
    }

    get redNum(): number {
        return this.list.filter(hero => hero.heroInfo.rare >= 2).length;
    }

    get sortList(): HeroGameVO[] {
        return this.list.sort(this.sortFunc);
    }

    readonly sortFunc = (a: HeroGameVO, b: HeroGameVO): number => b.sortIndex - a.sortIndex;

    get saveData(): HeroRecord[] {
        return this.list.map(hero => hero.saveData);
    }

    set loadData(records: HeroRecord[] | null | undefined) {
        for (const record of records ?? []) {
            const id = record[0][0];
            if (!HeroProxy.instance.getInfo(id) || !ConfigGame.instance.getRoleInfo(id)) continue;
            const hero = new HeroGameVO(id, this.lord);
            hero.loadData = record;
            this.list.push(hero);
        }
    }
}
