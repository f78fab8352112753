/*
 * Keeps one claimable reward per table row, with only the claims saved. Progress is not stored
 * here: each reward compares its target with the counts in ConsultProxy. Rows must be set before a
 * save is read, as claims are written onto the objects built from them.
 */
import type { CollectInforVO } from "../../config/progress/CollectInforVO";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { CollectVO } from "./CollectVO";

/** The rewards for heroes consulted. */
export class CollectProxy implements Holder {
    static get instance(): CollectProxy {
        return single(CollectProxy);
    }

    private _list: CollectVO[] = [];

    constructor() {
        once(CollectProxy);
    }

    set configs(rows: CollectInforVO[]) {
        this._list = rows.map(row => new CollectVO(row));
    }

    startNew(): void {
        readClaims(this._list);
    }

    set loadData(section: string | null | undefined) {
        readClaims(this._list, section);
    }

    get saveData(): string {
        return writeClaims(this._list);
    }

    get list(): CollectVO[] {
        // Sorts the stored array in place and returns that same array, so callers share it.
        return this._list.sort(this.sortFunc);
    }

    readonly sortFunc = (a: CollectVO, b: CollectVO): number => b.sortIndex - a.sortIndex;

    getVO(id: number): CollectVO | null {
        return this._list.find(reward => reward.baseInfo.id === id) ?? null;
    }
}
