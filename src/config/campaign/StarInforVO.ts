import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Ink } from "../../engine/inks";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { Lang } from "../Lang";
import type { StarNeedData } from "./StarNeedData";

export interface StarInforVORow extends BaseInforVORow {
    /** ###0 is the condition's parameter; for the kinds 9 and 10 an attribute's name. */
    des?: string;
}

/** Says what a kind of star condition asks for. */
export class StarInforVO extends BaseInforVO {
    private readonly _des: string;

    constructor(row: StarInforVORow) {
        super(row);
        this._des = row.des ?? "";
    }

    getDes(need: StarNeedData, color: Ink | null = null): string {
        if (!need.param) return this._des;
        const value = need.param.v;
        const namesAttribute = need.id.v === 9 || need.id.v === 10;
        return TxtUtils.replace(this._des, color, [namesAttribute ? Lang.ATT_NAME[value] : value]);
    }
}
