import { flag, num } from "../cells";
import { EnemyNumData } from "../EnemyNumData";
import { RealmTowerData } from "./RealmTowerData";
import { StageInforVO, type StageInforVORow } from "./StageInforVO";

export interface RealmInforVORow extends StageInforVORow {
    /** 1 = can be entered, else shown grey. */
    open?: number;
    /** Realms joined by "&": open when one of them is complete; 0 = open from the start. */
    open_list: string;
    /** The waves that come round and round: groups joined by ";", each role id&amount joined by "|". */
    wave_enemy: string;
    /** seconds between two of them */
    loop_time: number;
    /** The boss group: role id&amount joined by "|". A realm has this or towers. */
    wave_boss?: string;
    /** seconds until the boss group comes out */
    boss_time?: number;
    /** The watchtowers: seconds until they wake&how many&hit points of each. */
    arg_tower?: string;
}

/** A realm battle, in which enemies keep coming until towers or bosses are down. */
export class RealmInforVO extends StageInforVO {
    readonly isOpen: boolean;
    readonly waveEnemies: EnemyNumData[][];
    readonly loopTime: number;
    readonly waveBoss: EnemyNumData[] | null;
    readonly bossTime: number;
    readonly towerData: RealmTowerData | null;

    constructor(row: RealmInforVORow) {
        super(row, row.open_list);
        this.isOpen = flag(row.open);
        this.waveEnemies = row.wave_enemy.split(";").map(newGroup);
        this.loopTime = num(row.loop_time);
        this.waveBoss = row.wave_boss ? newGroup(row.wave_boss) : null;
        this.bossTime = num(row.boss_time);
        this.towerData = row.arg_tower ? new RealmTowerData(row.arg_tower) : null;
    }
}

function newGroup(text: string): EnemyNumData[] {
    return text.split("|").map(record => new EnemyNumData(record));
}
