/*
 * Owns the list of vassals, answers who exists and who is free, and converts the list to and from
 * one save string. Whether a vassal is free is asked of him at each call, so freeList is always a
 * fresh array.
 */
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { readRecords } from "../records";
import { HeroProxy } from "./HeroProxy";
import { VassalVO } from "./VassalVO";

/** The vassals: heroes who do not fight but serve in towns, escorts and tasks. */
export class VassalProxy implements Holder {
    static get instance(): VassalProxy {
        return single(VassalProxy);
    }

    list: VassalVO[] = [];

    constructor() {
        once(VassalProxy);
    }

    startNew(): void {
        this.list = [];
    }

    set loadData(section: string | null | undefined) {
        // Loading replaces the present vassals instead of adding to them.
        this.startNew();
        for (const [id, loyal, star] of readRecords(section)) {
            // Records of heroes without a row are dropped, since a VassalVO is built from its
            // rows.
            if (!HeroProxy.instance.getInfo(id)) continue;
            const vassal = new VassalVO(id);
            vassal.loyal.setv(loyal);
            vassal.star.setv(star);
            this.list.push(vassal);
        }
    }

    get saveData(): string | null {
        const records = this.list.map(({ roleInfo, loyal, star }) => `${roleInfo.id}&${loyal.v}&${star.v}`);
        return records.length ? records.join("|") : null;
    }

    get freeList(): VassalVO[] {
        return this.list.filter(vassal => !vassal.isBusy);
    }

    get freeNum(): number {
        return this.freeList.length;
    }

    /** The least valuable free vassals. */
    collectList(count: number): VassalVO[] {
        // Sorting is harmless to the stored order because freeList is a filtered copy. Equal
        // rarities keep their list order, and fewer than count come back when too few are free.
        return this.freeList.sort((a, b) => a.heroInfo.rare - b.heroInfo.rare).slice(0, count);
    }

    isExist(id: number): boolean {
        return !!this.getVO(id);
    }

    getVO(id: number): VassalVO | null {
        return this.list.find(vassal => vassal.roleInfo.id === id) ?? null;
    }
}
