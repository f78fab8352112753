import { Fjz_Enemy_Data } from "./Fjz_Enemy_Data";

/** A wave of the path-defence dungeon, and the seconds before it comes out. */
export class Fjz_Wave_Data {
    readonly time: number;
    readonly list: Fjz_Enemy_Data[];

    constructor(wave: string) {
        const [time, group] = wave.split("H");
        this.time = Number.parseInt(time, 10);
        this.list = group.split("|").map(record => new Fjz_Enemy_Data(record));
    }
}
