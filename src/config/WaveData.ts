import { snum } from "../core/snum";
import { EnemyNumData } from "./EnemyNumData";

/** One wave of enemies, and the seconds before it comes out. */
export class WaveData {
    readonly list: EnemyNumData[];
    private readonly _time: snum;

    constructor(wave: string) {
        const [time, group] = wave.split("H");
        this._time = new snum(Number.parseInt(time, 10));
        this.list = group.split("|").map(record => new EnemyNumData(record));
    }

    get time(): number {
        return this._time.v;
    }
}
