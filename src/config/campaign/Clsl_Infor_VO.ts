/*
 * Turns one table row into a level's typed fields: the enemy records are parsed at construction,
 * while the drop is kept as a bare id.
 */
import type { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import type { DropInforVO } from "../goods/DropInforVO";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";

export interface Clsl_Infor_VORow extends BaseInforVORow {
    /** Enemy stat records (see ArgData) joined by ";". */
    att_list: string;
    /** 1 = can be played */
    open?: number;
    drop_id: number;
}

/** A level that pets fight alone. */
export class Clsl_Infor_VO extends BaseInforVO {
    readonly argList: ArgData[];
    readonly isOpen: boolean;
    private readonly drop: number;

    constructor(row: Clsl_Infor_VORow) {
        super(row);
        this.argList = ParseUtils.newArg(row.att_list);
        this.isOpen = flag(row.open);
        this.drop = num(row.drop_id);
    }

    /**
     * Looked up on each read and not in the constructor, so building a level does not need the
     * drop rows.
     */
    get dropInfo(): DropInforVO {
        return row("drop", this.drop);
    }
}
