import type { NeedVO } from "../../model/good/NeedVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface DonateInforVORow extends BaseInforVORow {
    name?: string;
    /** Guild experience it adds. */
    exp: number;
    /** One good id & amount. */
    need: string;
    /** Merit points for the donor. */
    merit: number;
}

/** A way to donate to the guild. */
export class DonateInforVO extends BaseInforVO {
    readonly name: string;
    readonly exp: number;
    readonly needVO: NeedVO;
    readonly meritNum: number;

    constructor(row: DonateInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.exp = row.exp;
        this.needVO = ParseUtils.newOneNeed(row.need);
        this.meritNum = num(row.merit);
    }
}
