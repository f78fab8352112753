import type { NeedVO } from "../../model/good/NeedVO";
import type { AttData } from "../AttData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface UnionAttInforVORow extends BaseInforVORow {
    name?: string;
    /** Main attribute of the heroes it strengthens: 0, 1 or 2. */
    main?: number;
    /** Lord level needed to raise it. */
    need_level?: number;
    /** Bonus at level 1, 2 ...: attribute id & value & percent flag, joined by "|". */
    att_list: string;
    /** Costs of level 1, 2 ... joined by ";", each good id & amount joined by "|". */
    need_list: string;
}

/** A guild skill that strengthens heroes of one main attribute. */
export class UnionAttInforVO extends BaseInforVO {
    readonly name: string;
    readonly mainAtt: number;
    readonly needLv: number;
    readonly attList: AttData[];
    readonly needList: NeedVO[][];

    constructor(row: UnionAttInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.mainAtt = num(row.main);
        this.needLv = num(row.need_level);
        this.attList = ParseUtils.newAttData(row.att_list);
        this.needList = ParseUtils.new2DNeed(row.need_list);
    }

    get maxLevel(): number {
        return this.attList.length;
    }
}
