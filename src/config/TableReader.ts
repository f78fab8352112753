import { ConfigGame } from "./ConfigGame";
import type { Tables } from "./Tables";

/** Makes the rows of the document's tables; what is wrong in them stops the start and is named. */
export class TableReader {
    constructor(private readonly document: Tables) {}

    readonly table = <Key extends keyof Tables>(key: Key): Tables[Key] => {
        if (!Array.isArray(this.document[key])) throw new Error(`table "${key}" is missing`);
        return this.document[key];
    };

    readonly rows = <Key extends keyof Tables, VO>(
        key: Key,
        type: new (row: Tables[Key][number]) => VO,
        create: (rows: readonly Tables[Key][number][], type: new (row: Tables[Key][number]) => VO) => VO[] = ConfigGame.instance.create,
    ): VO[] => {
        const rows = this.table(key);
        try {
            return create(rows, type);
        } catch (error) {
            throw new Error(`table "${key}": ${(error as Error).message}`, { cause: error });
        }
    };
}
