import { GoodProxy } from "../../model/good/GoodProxy";
import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag } from "../cells";
import type { GoodInforVO } from "../goods/GoodInforVO";
import { ParseUtils } from "../ParseUtils";

export interface Shop_Pack_Infor_VORow extends BaseInforVORow {
    /** The good sold. */
    id: number;
    /** 1 = listed once the shopkeeper's affection has unlocked it. */
    lock?: number;
    /** Price of one: good id & amount. */
    price: string;
}

/** A good in the item shop. */
export class Shop_Pack_Infor_VO extends BaseInforVO {
    readonly isLock: boolean;
    readonly price: NeedVO;

    constructor(row: Shop_Pack_Infor_VORow) {
        super(row);
        this.isLock = flag(row.lock);
        this.price = ParseUtils.newOneNeed(row.price);
    }

    get goodInfo(): GoodInforVO {
        return GoodProxy.instance.row(this.id);
    }
}
