import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { AttData } from "../AttData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { RandAttData } from "../RandAttData";
import { RefineCostData } from "./RefineCostData";

export interface EquipRefineInforVORow extends BaseInforVORow {
    /** The equipment it refines. */
    id: number;
    /** Possible attributes: attribute id & min & max, joined by "|". */
    att_list: string;
    /** At least three options joined by ";": material good id & amount & price & weight of one attribute & weight of two ... */
    need: string;
}

/** What refining a kind of equipment costs and can bring. */
export class EquipRefineInforVO extends BaseInforVO {
    readonly stuffList: RefineCostData[];
    private readonly attList: RandAttData[];

    constructor(row: EquipRefineInforVORow) {
        super(row);
        this.attList = row.att_list.split("|").map(entry => new RandAttData(entry));
        this.stuffList = row.need.split(";").map(option => new RefineCostData(option));
    }

    /** The highest value of an attribute, 0 when it cannot come. */
    getMost(attID: number): number {
        return this.attList.find(({ id }) => id === attID)?.max ?? 0;
    }

    randomAtt(count: number): AttData[] {
        const pool = [...this.attList];
        return Array.from({ length: Math.min(count, pool.length) }, () => {
            const range = ArrayUtils.randomOne(pool, true)!;
            return new AttData([range.id, range.randValue]);
        });
    }
}
