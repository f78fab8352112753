import type { Book } from "../Book";
import { rowsNow, rowsReleased } from "../saved";

/** A new row between old ones would shift their ids, and saves would assign players' progress to the wrong rows. */
export function saved({ tables, fault }: Book, released = rowsReleased()): void {
    for (const [table, rows] of rowsNow(tables)) {
        const known = released.get(table);
        const moved = [...rows].filter(([what, id]) => known && (known.get(what) ?? id) !== id);
        if (!moved.length) continue;
        const [[what, id]] = moved;
        fault(
            table,
            null,
            "",
            `${moved.length} rows have moved: players' saves know "${what}" as ${known!.get(what)}, not ${id}; new rows need ids of their own`,
        );
    }
}
