import { exact } from "./cells";
import { EnemyNumData } from "./EnemyNumData";

/** One wave of enemies, and the seconds before it comes out. */
export class WaveData {
    readonly list: EnemyNumData[];
    readonly time: number;

    constructor(wave: string) {
        const [time, group] = wave.split("H");
        this.time = exact(Number.parseInt(time, 10));
        this.list = group.split("|").map(record => new EnemyNumData(record));
    }
}
