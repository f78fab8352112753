import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";

export interface Mission_Event_Infor_VORow extends BaseInforVORow {
    /** shown when the event starts */
    des?: string;
}

/** Something that happens in the middle of a mission: reinforcements, fire, weather. */
export class Mission_Event_Infor_VO extends BaseInforVO {
    /** 1 is told by the boss, 2 pops up. */
    readonly label: number;
    readonly des: string;

    constructor(row: Mission_Event_Infor_VORow) {
        super(row);
        this.label = Math.floor(this.id / 100);
        this.des = row.des ?? "";
    }
}
