import { LordProxy } from "../../model/lord/LordProxy";
import { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { DropInforVO } from "../goods/DropInforVO";
import { row } from "../row";

/** Several rows share the id of one beast, one for each floor. */
export interface SlyjInforVORow extends BaseInforVORow {
    floor: number;
    /** The beast's stat record (see ArgData) on this floor. */
    att: string;
    /** The first floor's text describes the beast. */
    des?: string;
    /** lord level to enter */
    need_level?: number;
    drop: number;
    /** battle rating to sweep */
    need_br?: number;
}

/** One floor of a guardian beast. */
export class SlyjInforVO extends BaseInforVO {
    readonly floor: number;
    readonly attData: ArgData;
    readonly des: string;
    readonly needLv: number;
    readonly needBR: number;
    private readonly drop: number;

    constructor(row: SlyjInforVORow) {
        super(row);
        this.floor = num(row.floor);
        this.attData = new ArgData(row.att);
        this.des = row.des ?? "";
        this.needLv = num(row.need_level);
        this.needBR = num(row.need_br);
        this.drop = num(row.drop);
    }

    get dropInfo(): DropInforVO {
        return row("drop", this.drop);
    }

    /** The lord's ten strongest heroes may sweep the floor. */
    get canSD(): boolean {
        return LordProxy.instance.vo.hero.maxTenBr >= this.needBR;
    }
}
