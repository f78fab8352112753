import { rowsOf } from "../../src/core/ids";
import type { Table } from "./Book";

/** The files with constants for ids of rows and texts, without others of similar names. */
const FILES = import.meta.glob<Record<string, object>>(
    [
        "../../src/config/ids/*.ts",
        "../../src/**/*Text.ts",
        "!../../src/battle/role/*.ts",
        "!../../src/town/pet/growText.ts",
        "!../../src/ui/effects/*.ts",
    ],
    { eager: true },
);

interface Names {
    /** Name of the exported object, such as HeroText. */
    name: string;
    ids: Readonly<Record<string, number>>;
    table: Table;
    column: string;
}

/** All constants for ids of rows. */
export const NAMES: readonly Names[] = Object.values(FILES)
    .flatMap(file => Object.entries(file))
    .flatMap(([name, ids]) =>
        (rowsOf.get(ids) ?? []).map(rows => {
            const [table, column = "id"] = rows.split(".");
            return { name, ids: ids as Names["ids"], table: table as Table, column };
        }),
    );
