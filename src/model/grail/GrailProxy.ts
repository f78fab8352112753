/*
 * Tracks which grails the player has, across two places: the list here and the grailVO of each
 * hero. Checks for ownership, removal and counting look at both, whereas loading and saving here
 * cover only the list. The config rows must be set before loadData or addNew, since a grail is
 * created from its row.
 */
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { LordProxy } from "../lord/LordProxy";
import { GrailUtils } from "./GrailUtils";
import type { GrailRecord, GrailVO } from "./GrailVO";

/** The grails that no hero wears. */
export class GrailProxy implements Holder {
    static get instance(): GrailProxy {
        return single(GrailProxy);
    }

    list: GrailVO[] = [];
    private _configs: GrailInforVO[] = [];

    constructor() {
        once(GrailProxy, "instance!");
    }

    set configs(rows: GrailInforVO[]) {
        this._configs = rows;
    }

    startNew(): void {
        this.list = [];
    }

    set loadData(section: GrailRecord[] | null | undefined) {
        this.startNew();
        for (const record of section ?? []) {
            // Created without a roll because the record brings its own attributes. An id without a
            // row is skipped.
            const grail = GrailUtils.create(record[0], false);
            if (!grail) continue;
            grail.loadData = record;
            this.list.push(grail);
        }
    }

    get saveData(): GrailRecord[] | null {
        // An empty list is saved as null, which loadData reads back as an empty list.
        return this.list.length ? this.list.map(grail => grail.saveData) : null;
    }

    getInfo(id: number): GrailInforVO | null {
        return this._configs.find(row => row.id === id) ?? null;
    }

    /** A grail is owned at most once. */
    addNew(id: number): void {
        if (this.isExist(id)) return;
        const grail = GrailUtils.create(id, true);
        // An id without a row adds nothing.
        if (grail) this.list.push(grail);
    }

    isExist(id: number): boolean {
        return this.list.some(grail => grail.baseInfo.id === id) || !!this.getWearer(id);
    }

    /** Removes it from the bag, or from the hero who wears it. */
    delete(id: number): void {
        const grail = this.list.find(({ baseInfo }) => baseInfo.id === id);
        // Heroes are searched only when the list does not have the grail.
        const hero = grail ? null : this.getWearer(id);
        if (grail) ArrayUtils.remove(grail, this.list);
        if (!hero) return;
        // The slot is emptied before updateAtt, so that call already finds the hero without the
        // grail.
        hero.grailVO = null;
        hero.updateAtt();
    }

    get curNum(): number {
        // Heroes without a grail are filtered out, so 3 in the list and 2 worn give 5.
        return this.list.length + LordProxy.instance.vo.hero.list.filter(hero => hero.grailVO).length;
    }

    private getWearer(id: number): HeroGameVO | undefined {
        return LordProxy.instance.vo.hero.list.find(hero => hero.grailVO?.baseInfo.id === id);
    }
}
