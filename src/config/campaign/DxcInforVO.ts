import type { ArgData } from "../ArgData";
import { flag } from "../cells";
import { ParseUtils } from "../ParseUtils";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";
import { DxcElementData } from "./DxcElementData";

export interface DxcInforVORow extends RewardedInforVORow {
    /** 1 = can be played; the last row is closed. */
    open?: number;
    /** Enemy stat records (see ArgData) joined by ";". */
    att_boss: string;
    /** Cells joined by ";", each index&type&value on a board 16 wide; type 1 an enemy (its role), 2 a chest (its reward row). */
    layout_list: string;
    /** reward row of clearing the layer */
    reward: number;
}

/** A layer of the maze dungeon. */
export class DxcInforVO extends RewardedInforVO {
    readonly isOpen: boolean;
    readonly attList: ArgData[];
    readonly layoutList: DxcElementData[];

    constructor(row: DxcInforVORow) {
        super(row);
        this.isOpen = flag(row.open);
        this.attList = ParseUtils.newArg(row.att_boss);
        this.layoutList = row.layout_list.split(";").map(record => new DxcElementData(record));
    }

    getAtt(roleID: number): ArgData | null {
        return this.attList.find(enemy => enemy.id === roleID) ?? null;
    }
}
