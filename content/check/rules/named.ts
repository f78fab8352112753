/*
 * Compares constants in the code with the rows of the tables. NAMES says which table and column
 * each object of constants refers to, and DEFINE_KEYS lists the keys of define. Rows are checked
 * for the constants, and for texts the other direction is checked too.
 */
import { DEFINE_KEYS } from "../../../src/config/DefineData";
import type { Book } from "../Book";
import { NAMES } from "../names";

/** Every row that has a constant in the code exists. */
export function named({ tables, fault }: Book): void {
    for (const { name, ids, table, column } of NAMES) {
        // The column is known only at run time, hence Reflect.get; a blank cell counts as 0.
        const present = new Set(tables[table].map(row => Number(Reflect.get(row, column) ?? 0)));
        for (const [key, id] of Object.entries(ids))
            if (!present.has(id))
                fault(table, null, "", `${name}.${key} needs ${column === "id" ? "the row" : `a row of ${column}`} ${id}`);
    }
}

/** Every text has a constant by which code uses it. */
export function said({ tables, fault }: Book): void {
    // Gathers the ids from all objects that refer to lang, since texts are spread over many of
    // them.
    const known = new Set(NAMES.filter(({ table }) => table === "lang").flatMap(({ ids }) => Object.values(ids)));
    for (const text of tables.lang) if (!known.has(text.id)) fault("lang", text, "", "nothing says it");
}

/**
 * All absent keys go into one fault.
 */
export function tunables({ tables, fault }: Book): void {
    const missing = DEFINE_KEYS.filter(key => !tables.define.some(row => row.key === key));
    if (missing.length) fault("define", null, "", `lacks ${missing.join(", ")}`);
}
