/*
 * Holds an UnlockVO for each table row with a positive openID and answers what is open, what comes
 * next and which rewards wait. Whether a feature is open is not stored here: each UnlockVO derives
 * it from the progress in HellProxy. The save therefore holds only the ids of taken rewards.
 */
import { CommonText } from "../../config/CommonText";
import type { Feature } from "../../config/ids/Feature";
import { Lang } from "../../config/Lang";
import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { UnlockVO } from "./UnlockVO";

/** Which features are unlocked. */
export class UnlockProxy implements Holder {
    static get instance(): UnlockProxy {
        return single(UnlockProxy);
    }

    private _configs: UnlockInforVO[] = [];
    private _list: UnlockVO[] = [];
    private readonly byID = new Map<number, UnlockVO>();

    constructor() {
        once(UnlockProxy);
    }

    set configs(rows: UnlockInforVO[]) {
        this._configs = rows;
        // Rows with an openID of 0 or less get no object: getVO returns null for them and isOpen
        // false.
        this._list = rows.filter(row => row.openID > 0).map(row => new UnlockVO(row));
        this.byID.clear();
        // The first row wins when an id occurs twice.
        for (const vo of this._list) if (!this.byID.has(vo.baseInfo.id)) this.byID.set(vo.baseInfo.id, vo);
    }

    startNew(): void {
        for (const vo of this._list) vo.status.setv(0);
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        // Ids without an object are skipped, so a save may name features that the table has
        // dropped.
        for (const id of section ? ArrayUtils.stringToNumArr(section) : []) this.getVO(id as Feature)?.status.setv(1);
    }

    /** The taken rewards in the order of the table. */
    get saveData(): string | null {
        // Goes through the rows, not _list, whose order changes whenever the list getter sorts it.
        const taken = this._configs.filter(row => this.getVO(row.id)?.hasGet).map(row => row.id);
        return taken.length ? taken.join("&") : null;
    }

    getVO(id: Feature): UnlockVO | null {
        return this.byID.get(id) ?? null;
    }

    /** `tip`: shows a message if it is locked. */
    isOpen(id: Feature, tip = false): boolean {
        const vo = this.getVO(id);
        if (vo?.isOpen) return true;
        if (tip)
            Notice.popText(
                vo ? Lang.load(ModelText.FEATURE_CLOSED, Ink.accent, vo.baseInfo.openID, vo.baseInfo.name) : Lang.load(CommonText.CLOSED),
            );
        return false;
    }

    get list(): UnlockVO[] {
        // Sorts _list in place on each access, as progress and claims change the order. With
        // openID 5 the index is 105 while the reward waits, 1005 while locked and 10005 once
        // taken.
        return this._list.sort((a, b) => a.sortIndex - b.sortIndex);
    }

    /** The next feature to come. */
    getNext(): UnlockVO | null {
        // Relies on the sorting: locked features stand by rising openID, so the first one found
        // has the lowest floor.
        return this.list.find(vo => !vo.isOpen) ?? null;
    }

    get canGet(): boolean {
        return this._list.some(vo => vo.canGet);
    }

    get isAllGet(): boolean {
        return this._list.every(vo => vo.hasGet);
    }

    /** The feature that passing a floor unlocks. */
    getInfoWithHell(stage: number): UnlockInforVO | null {
        return this._configs.find(row => row.openID === stage) ?? null;
    }
}
