import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { num } from "../cells";
import { ParseUtils } from "../ParseUtils";
import type { WaveData } from "../WaveData";
import { MissionBuildData, type MissionBuildRow } from "./MissionBuildData";
import { StageInforVO, type StageInforVORow } from "./StageInforVO";

export interface MissionInforVORow extends StageInforVORow {
    /** Missions joined by "&": open when one of them is complete; 0 = open from the start. */
    open_id: string;
    /** Waves joined by ";", each seconds "H" role id&amount joined by "|"; the seconds count from the wave before. */
    wave_list: string;
    /** A hero to capture after the first win: role id&bribe in gold&chance of the bribe %&chance of advice %. */
    hero_list?: string;
    /** Events joined by ";", each mission_event id&wave number. */
    event_list?: string;
    /** JSON list of MissionBuildRow, the enemy buildings. */
    build_list?: string;
    /** dialogue before the battle */
    dialog?: number;
    /** role presented with the first wave */
    show_id?: number;
}

/** A story mission. */
export class MissionInforVO extends StageInforVO {
    readonly waveArr: WaveData[];
    readonly captureArr: snum[] | null;
    readonly eventArr: number[][] | null;
    readonly buildArr: MissionBuildData[] | null;
    readonly dialogID: number;
    readonly showID: number;

    constructor(row: MissionInforVORow) {
        super(row, row.open_id);
        this.waveArr = ParseUtils.newWave(row.wave_list);
        this.captureArr = row.hero_list ? ArrayUtils.stringToSnumArr(row.hero_list) : null;
        this.eventArr = row.event_list ? row.event_list.split(";").map(event => ArrayUtils.stringToNumArr(event)) : null;
        this.buildArr = row.build_list ? (JSON.parse(row.build_list) as MissionBuildRow[]).map(build => new MissionBuildData(build)) : null;
        this.dialogID = num(row.dialog);
        this.showID = num(row.show_id);
    }

    /** Who can be caught here: his role, the price of a bribe in gold, and the chances of bribe and advice in percent. */
    get captive(): Record<"role" | "price" | "bribe" | "advice", number> | null {
        if (!this.captureArr) return null;
        const [role, price, bribe, advice] = this.captureArr.map(({ v }) => v);
        return { role, price, bribe, advice };
    }
}
