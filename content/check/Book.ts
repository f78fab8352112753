import type { Tables } from "../../src/config/Tables";

export type Table = keyof Tables;

/** All tables, the ids in them and the faults found so far. */
export class Book {
    readonly tables: Tables;
    readonly faults: string[] = [];
    /** Goods that appear in costs. */
    readonly spent = new Set<number>();
    private readonly ids = new Map<Table, Set<number>>();

    /** A missing table counts as empty, and ids in it as valid. */
    constructor(private readonly given: Partial<Tables>) {
        this.tables = new Proxy(given as Tables, { get: (all, table: Table) => all[table] ?? [] });
    }

    readonly has = (table: Table, id: number): boolean => {
        if (!this.given[table]) return true;
        let ids = this.ids.get(table);
        if (!ids) {
            ids = new Set(this.tables[table].map(row => Number("id" in row ? row.id : Number.NaN)));
            this.ids.set(table, ids);
        }
        return ids.has(id);
    };

    /** Notes a fault; the row is a row of the table or null, the column may be left out. */
    readonly fault = (table: Table, row: object | null, column: string, text: string): void => {
        if (!this.given[table]) return;
        const place = row ? ` ${nameOf(row, this.tables[table].indexOf(row as never))}` : "";
        this.faults.push(`${table}${place}${column && `, ${column}`}: ${text}`);
    };
}

function nameOf(row: object, index: number): string {
    if ("id" in row) return String(row.id);
    return "key" in row ? String(row.key) : `row ${index + 1}`;
}
