/*
 * Shows one cost in the cell of a good. Assigning data clears the cell, draws the good and writes
 * the amount through refresh, which can also be called alone when only the amount has changed.
 */
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseGoodItem } from "./BaseGoodItem";

/** A cost: what is owned and what is needed. */
export class NeedItem extends BaseGoodItem {
    private _data: NeedVO | null = null;

    constructor() {
        // Keeps the label in the cell, since it is shown while the cell is empty.
        super(false);
    }

    get data(): NeedVO | null {
        return this._data;
    }
    set data(need: NeedVO | null) {
        this._data = need;
        this.cleanItem();
        if (!need) return;
        this.txtLabel.visible = false;
        this.showInfo(need.baseInfo);
        this.refresh();
    }

    refresh(): void {
        if (this._data) this.showNum(this._data.amountInfor);
    }

    /**
     * Also runs from the base constructor, before _data is initialised, so it may touch only parts
     * of the skin and fields of the base.
     */
    override cleanItem(): void {
        super.cleanItem();
        this.txtLabel.visible = true;
    }
}
