import type { NeedVO } from "../../model/good/NeedVO";
import { AttUtils } from "../../model/hero/AttUtils";
import type { AttData } from "../AttData";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";

export interface OfficeInforVORow {
    /** main attribute */
    main?: number;
    /** 1, 2, 3, ...; one row for each main attribute and level */
    level: number;
    /** battle rating */
    need_br?: number;
    name: string;
    /** good id&amount joined by "|" */
    need_list: string;
    /** The level's whole bonus: attribute&value&percent flag, joined by "|". */
    att_list: string;
}

/** A rank that heroes of one main attribute may buy. */
export class OfficeInforVO {
    readonly main: number;
    readonly level: number;
    readonly needBR: number;
    readonly name: string;
    readonly needArr: NeedVO[];
    readonly attArr: AttData[];

    constructor(row: OfficeInforVORow) {
        this.main = num(row.main);
        this.level = num(row.level);
        this.needBR = num(row.need_br);
        this.name = row.name ?? "";
        this.needArr = ParseUtils.newGroupNeed(row.need_list);
        this.attArr = ParseUtils.newAttData(row.att_list);
    }

    addAtt(hero: Parameters<typeof AttUtils.addAtt>[0]): void {
        for (const att of this.attArr) AttUtils.addAtt(hero, att.id, att.num.v, att.isPer);
    }

    get attStr(): string {
        return this.attArr.map(att => AttUtils.format(att.id, att.num.v, "+", att.isPer)).join("\n");
    }
}
