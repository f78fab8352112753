import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { DropInforVO } from "../goods/DropInforVO";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";

export interface GenInforVORow extends BaseInforVORow {
    name?: string;
    /** Picture "IMG_GEN_ICON<n>_png". */
    icon?: number;
    /** How many times it may be finished in all; 0 = no limit. */
    max?: number;
    /** Hand-ins that finish it, before reductions. */
    need?: number;
    /** Handed in each time: one good id & amount. */
    price: string;
    /** Drop rolled when it is finished. */
    drop: number;
}

/** A general task: goods handed in time after time. */
export class GenInforVO extends BaseInforVO {
    readonly name: string;
    readonly max: number;
    readonly needNum: number;
    readonly price: NeedVO;
    private readonly iconID: number;
    private readonly dropID: number;

    constructor(row: GenInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.iconID = num(row.icon);
        this.max = num(row.max);
        this.needNum = num(row.need);
        this.price = ParseUtils.newOneNeed(row.price);
        this.dropID = num(row.drop);
    }

    get dropInfo(): DropInforVO {
        return row("drop", this.dropID);
    }

    get icon(): string {
        return `IMG_GEN_ICON${this.iconID}_png`;
    }
}
