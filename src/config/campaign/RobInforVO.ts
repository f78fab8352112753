import type { ArgData } from "../ArgData";
import { num } from "../cells";
import type { DropInforVO } from "../goods/DropInforVO";
import { ParseUtils } from "../ParseUtils";
import { row } from "../row";
import type { WaveData } from "../WaveData";

export interface RobInforVORow {
    /** Enemy stat records (see ArgData) joined by ";". */
    att_list: string;
    /** Waves joined by ";", each seconds "H" role id&amount joined by "|". */
    wave_list: string;
    /** drop row of a win or a sweep */
    drop: number;
}

/** Raiders that may fall upon one of the lord's towns. */
export class RobInforVO {
    readonly attArr: ArgData[];
    readonly waveArr: WaveData[];
    private readonly drop: number;

    constructor(row: RobInforVORow) {
        this.attArr = ParseUtils.newArg(row.att_list);
        this.waveArr = ParseUtils.newWave(row.wave_list);
        this.drop = num(row.drop);
    }

    get dropInfo(): DropInforVO {
        return row("drop", this.drop);
    }
}
