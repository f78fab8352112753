import { once, single } from "../../engine/single";
import { GoodProxy } from "../good/GoodProxy";
import type { Holder } from "../Holder";

/** What the lord takes into battle: goods and talents by id. */
export class PackProxy implements Holder {
    static get instance(): PackProxy {
        return single(PackProxy);
    }

    good: number[] = [];
    talent: number[] = [];

    constructor() {
        once(PackProxy);
    }

    startNew(): void {
        this.good = [];
        this.talent = [];
    }

    set loadData(section: [number[], number[]] | null | undefined) {
        this.startNew();
        if (section) [this.good, this.talent] = section;
    }

    get saveData(): [number[], number[]] {
        return [this.good, this.talent];
    }

    handleEnter(): void {
        this.refreshGood();
    }

    /** Drops the goods that are used up. */
    refreshGood(): void {
        this.good = this.good.filter(id => GoodProxy.instance.getNum(id) > 0);
    }
}
