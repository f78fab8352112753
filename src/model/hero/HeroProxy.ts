import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { Hero } from "../../config/ids/Hero";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { once, single } from "../../engine/single";
import type { EquipVO } from "../equip/EquipVO";
import { GrailProxy } from "../grail/GrailProxy";
import type { GrailVO } from "../grail/GrailVO";
import { LordProxy } from "../lord/LordProxy";
import type { LordVO } from "../lord/LordVO";
import { Notice } from "../notify";
import type { HeroBodyVO } from "./HeroBodyVO";
import { HeroGameVO } from "./HeroGameVO";
import { isBetterEquip } from "./isBetterEquip";
import { VassalProxy } from "./VassalProxy";
import { VassalVO } from "./VassalVO";

/** The rows of all heroes, and rules for hiring, changing and rating the player's own. */
export class HeroProxy {
    static get instance(): HeroProxy {
        return single(HeroProxy);
    }

    readonly maxLoyal = new snum(100);
    private _configs: HeroInforVO[] = [];
    private readonly byID = new Map<number, HeroInforVO>();
    private readonly byToken = new Map<number, HeroInforVO>();

    constructor() {
        once(HeroProxy, "instance!");
    }

    get configs(): HeroInforVO[] {
        return this._configs;
    }

    set configs(rows: HeroInforVO[]) {
        this._configs = rows;
        this.byID.clear();
        this.byToken.clear();
        for (const row of rows) {
            if (!this.byID.has(row.id)) this.byID.set(row.id, row);
            if (!this.byToken.has(row.token.id)) this.byToken.set(row.token.id, row);
        }
    }

    getInfo(id: Hero): HeroInforVO | null {
        return this.byID.get(Number(id)) ?? null;
    }

    getInfoByToken(goodID: number): HeroInforVO | null {
        return this.byToken.get(Number(goodID)) ?? null;
    }

    /** Whether the player has the hero, fighting or as a vassal. */
    isExist(id: Hero): boolean {
        return !!this.lord.hero.getVO(id) || VassalProxy.instance.isExist(id);
    }

    /** Recruits a hero that the lord lacks: the rare ones fight, the others serve once five fight. */
    addEmploy(id: Hero, star = 0): void {
        const row = this.getInfo(id);
        if (!row || this.isExist(id)) return;
        if (row.rare >= 2 || this.lord.hero.list.length < 5) {
            const hero = new HeroGameVO(id, this.lord);
            hero.star.setv(star);
            hero.updateAtt();
            this.lord.hero.addNew(hero);
        } else {
            const vassal = new VassalVO(id);
            vassal.star.setv(star);
            VassalProxy.instance.list.push(vassal);
        }
    }

    setHigherStar(id: number, star: number): void {
        const hero = this.lord.hero.getVO(id);
        const cell = hero?.star ?? VassalProxy.instance.getVO(id)?.star;
        if (!cell || cell.v >= star) return;
        cell.setv(star);
        hero?.updateAtt();
    }

    getStarNum(id: number): number {
        return (this.lord.hero.getVO(id) ?? VassalProxy.instance.getVO(id))?.star.v ?? 0;
    }

    changeLoyal(loyal: snum, change: number): void {
        loyal.setv(Math.max(0, Math.min(this.maxLoyal.v, loyal.v + change)));
    }

    /** Takes the worn grail off and puts the given one on. */
    changeGrail(hero: HeroGameVO, grail: GrailVO | null, sound = true): void {
        const bag = GrailProxy.instance.list;
        if (hero.grailVO) {
            ArrayUtils.addItem(hero.grailVO, bag);
            hero.grailVO.owner = null;
            hero.grailVO = null;
        }
        if (grail) {
            ArrayUtils.remove(grail, bag);
            hero.grailVO = grail;
            grail.owner = hero;
        }
        SaveMark.instance.willSave = true;
        hero.updateAtt();
        if (sound) Notice.audio(grail ? "AUDIO_PUT_ON" : "AUDIO_GET_OFF");
    }

    updateAllAtt(): void {
        for (const hero of this.lord.hero.list) hero.updateAtt();
    }

    /** The lord's power: the ratings of the first ten heroes, rarity first. */
    get brTen(): snum {
        const first = this.lord.hero.sortList.slice(0, 10);
        return new snum(first.reduce((sum, hero) => sum + hero.br.v, 0));
    }

    /** Whether a piece of the list would serve the hero better in this slot. */
    hasBetterEquip(slot: HeroBodyVO, list: readonly EquipVO[]): boolean {
        return list.some(equip => equip.isBodyRight(slot) && isBetterEquip(equip, slot.equip, slot));
    }

    /** Whether a disloyal hero refuses to fight; only happens to players with many rare heroes. */
    checkRefuse(hero: HeroGameVO): boolean {
        const grudge = 85 - hero.curLoyal.v;
        if (this.lord.hero.redNum < 10 || grudge <= 0) return false;
        return MathUtils.checkOdds(Math.min(15, grudge));
    }

    get hasTrained(): boolean {
        return this.lord.hero.list.some(hero => hero.armyVO.hasTrained);
    }

    private get lord(): LordVO {
        return LordProxy.instance.vo;
    }
}
