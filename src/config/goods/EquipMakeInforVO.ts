import { GoodProxy } from "../../model/good/GoodProxy";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ParseUtils } from "../ParseUtils";
import type { EquipInforVO } from "./EquipInforVO";

export interface EquipMakeInforVORow extends BaseInforVORow {
    /** The equipment made. */
    id: number;
    /** good id & amount, joined by "|" */
    need_list: string;
}

/** How a kind of equipment is crafted. */
export class EquipMakeInforVO extends BaseInforVO {
    readonly needList: NeedVO[];

    constructor(row: EquipMakeInforVORow) {
        super(row);
        this.needList = ParseUtils.newGroupNeed(row.need_list);
    }

    get equipInfo(): EquipInforVO {
        return GoodProxy.instance.getInfo(this.id) as EquipInforVO;
    }
}
