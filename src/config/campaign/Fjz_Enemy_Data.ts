import { EnemyNumData } from "../EnemyNumData";

/** Which enemy walks which path, how many of it and how strong. */
export class Fjz_Enemy_Data extends EnemyNumData {
    /** Index into the level's paths; -1 is a path drawn once for the whole entry. */
    get pathIndex(): number {
        return this.getArg(2) - 1;
    }

    /** Factor on the record's hit points. */
    get hpArg(): number {
        return this.getArg(3);
    }

    /** Factor on the record's attack. */
    get atkArg(): number {
        return this.getArg(4);
    }
}
