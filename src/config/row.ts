import type { RowID } from "../core/ids";
import { ConfigGame, type Listed } from "./ConfigGame";
import type { Rows, Tables } from "./Tables";

/** The row that must exist, by its table's key in the document. Where "there is none" is an answer, ask with `getInfo`. */
export function row<Table extends Listed<Rows>>(table: Table, id: RowID<NoInfer<Table>> | string): Rows[Table][number] {
    return must(ConfigGame.instance.find(table, id), table, id);
}

/** What was looked up by an id and must exist; the error names what is missing. */
export function must<Found>(found: Found | null | undefined, table: keyof Tables, id: number | string): Found {
    if (found === null || found === undefined) throw new Error(`no row ${id} in table "${table}"`);
    return found;
}
