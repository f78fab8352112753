import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { ArgData } from "../ArgData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import type { GatherData } from "../GatherData";
import { ParseUtils } from "../ParseUtils";
import type { WaveData } from "../WaveData";

export interface FarwarInforVORow extends BaseInforVORow {
    /** 1, 2, 3 ... in table order. */
    id: number;
    /** gather point id & number of them, joined by "|" */
    gather_list: string;
    /** Stats of its enemies, joined by ";": the fields of an enemy record joined by "&". */
    att_list: string;
    /** Waves joined by ";": seconds, "H", then role id & amount joined by "|". */
    wave_list: string;
    /** x & y on the map of the guild war. */
    pos: string;
    /** Background "BATTLE_FARWAR_BG<n>_jpg". */
    bg: number;
}

/** A stage of the guild war. */
export class FarwarInforVO extends BaseInforVO {
    readonly gatherArr: GatherData[];
    /** Bosses first, then the highest roles. */
    readonly attArr: ArgData[];
    readonly waveArr: WaveData[];
    readonly posArr: number[];
    readonly bgID: number;

    constructor(row: FarwarInforVORow) {
        super(row);
        this.gatherArr = ParseUtils.newGather(row.gather_list);
        this.attArr = ParseUtils.newArg(row.att_list).sort((a, b) => b.sortIndex - a.sortIndex);
        this.waveArr = ParseUtils.newWave(row.wave_list);
        this.posArr = ArrayUtils.stringToNumArr(row.pos);
        this.bgID = row.bg;
    }
}
