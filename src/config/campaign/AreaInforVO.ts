import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { ArgData } from "../ArgData";
import { row } from "../row";
import { StarAreaInforVO, type StarAreaInforVORow } from "./StarAreaInforVO";

export interface AreaInforVORow extends StarAreaInforVORow {
    /** x&y on the world map */
    pos?: string;
    /** Stat record (see ArgData) of the tower's boss. */
    boss_arg?: string;
    /** The tower: x&y on the area map&reward row of its win&heroes to pick. */
    tower_arg?: string;
}

/** An area of the campaign. */
export class AreaInforVO extends StarAreaInforVO {
    readonly pos: number[] | null;
    readonly bossArg: ArgData | null;
    private readonly tower: snum[] | null;

    constructor(row: AreaInforVORow) {
        super(row);
        this.pos = row.pos ? ArrayUtils.stringToNumArr(row.pos) : null;
        this.bossArg = row.boss_arg ? new ArgData(row.boss_arg) : null;
        this.tower = row.tower_arg ? ArrayUtils.stringToSnumArr(row.tower_arg) : null;
    }

    getTowerParam(index: number): number {
        return this.tower?.[index]?.v ?? 0;
    }

    /** Where its tower stands on the map. */
    get towerPos(): [x: number, y: number] {
        return [this.getTowerParam(0), this.getTowerParam(1)];
    }

    get towerRewards(): RewardVO[] {
        return row("reward", this.getTowerParam(2)).list;
    }

    /** How many heroes may go there. */
    get towerTeam(): number {
        return this.getTowerParam(3);
    }
}
