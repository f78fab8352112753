import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { NeedVO } from "../../model/good/NeedVO";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";
import type { GrailInforVO } from "./GrailInforVO";

export interface Grail_Make_Infor_VORow extends BaseInforVORow {
    /** The grail made. */
    id: number;
    /** Chance of success in percent. */
    rate?: number;
    /** Material: good id & amount, joined by "|". */
    need_list?: string;
    /** Grails that are used up, joined by "&". */
    grail_list?: string;
}

/** How a grail is forged from material and other grails. */
export class Grail_Make_Infor_VO extends BaseInforVO {
    readonly rate: number;
    private readonly needs: NeedVO[];
    private readonly grails: number[];
    private all: (GrailInforVO | NeedVO)[] | null = null;

    constructor(row: Grail_Make_Infor_VORow) {
        super(row);
        this.rate = num(row.rate);
        this.needs = row.need_list ? ParseUtils.newGroupNeed(row.need_list) : [];
        this.grails = row.grail_list ? ArrayUtils.stringToNumArr(row.grail_list) : [];
    }

    get grailInfo(): GrailInforVO | null {
        return GrailProxy.instance.getInfo(this.id);
    }

    /** All it takes: the grails, then the material. */
    get allList(): (GrailInforVO | NeedVO)[] {
        this.all ??= [...this.grails.map(id => row("grail", id)), ...this.needs];
        return this.all;
    }
}
