import type { NeedVO } from "../../model/good/NeedVO";
import type { AttData } from "../AttData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface FashionInforVORow extends BaseInforVORow {
    hero_id: number;
    /** The skin shown while it is worn, above 1000. */
    skin_id: number;
    /** good id&amount joined by "|" */
    need_list: string;
    /** Kept once it is unlocked: attribute&value&percent flag, joined by "|". */
    att_list: string;
    name: string;
}

/** A costume of a hero. */
export class FashionInforVO extends BaseInforVO {
    readonly heroID: number;
    readonly skinID: number;
    readonly needArr: NeedVO[];
    readonly attArr: AttData[];
    readonly name: string;

    constructor(row: FashionInforVORow) {
        super(row);
        this.heroID = num(row.hero_id);
        this.skinID = num(row.skin_id);
        this.needArr = ParseUtils.newGroupNeed(row.need_list);
        this.attArr = ParseUtils.newAttData(row.att_list);
        this.name = row.name ?? "";
    }
}
