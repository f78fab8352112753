import type { Tables } from "../../src/config/Tables";

export type Table = keyof Tables;

/** All tables, the ids in them and the faults found so far. */
export class Book {
    readonly tables: Tables;
    readonly faults: string[] = [];
    private readonly ids = new Map<Table, Set<number>>();

    /** Tables that are missing count as empty. */
    constructor(tables: Partial<Tables>) {
        this.tables = new Proxy(tables as Tables, { get: (all, table: Table) => all[table] ?? [] });
    }

    readonly has = (table: Table, id: number): boolean => {
        let ids = this.ids.get(table);
        if (!ids) {
            ids = new Set(this.tables[table].map(row => Number("id" in row ? row.id : Number.NaN)));
            this.ids.set(table, ids);
        }
        return ids.has(id);
    };

    /** Notes a fault; the row is a row of the table or null, the column may be left out. */
    readonly fault = (table: Table, row: object | null, column: string, text: string): void => {
        const place = row ? ` ${nameOf(row, this.tables[table].indexOf(row as never))}` : "";
        this.faults.push(`${table}${place}${column && `, ${column}`}: ${text}`);
    };
}

function nameOf(row: object, index: number): string {
    if ("id" in row) return String(row.id);
    return "key" in row ? String(row.key) : `row ${index + 1}`;
}
