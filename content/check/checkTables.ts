import type { Tables } from "../../src/config/Tables";
import { Book, type Table } from "./Book";
import type { Cell } from "./cells";
import { columns } from "./columns";

/** What several rows or columns must be together, by feature. */
const rules = Object.values(import.meta.glob<Record<string, (book: Book) => void>>("./rules/*.ts", { eager: true })).flatMap(Object.values);

/** All that is wrong in the tables, each with table, row and column. */
export function checkTables(given: Partial<Tables>): string[] {
    const names = Object.keys(columns) as Table[];
    const book = new Book(given);
    for (const table of names) {
        if (given[table]) checkCells(book, table);
        else book.faults.push(`${table}: the table is missing`);
    }
    const whole = book.faults.length === 0;
    for (const rule of rules)
        try {
            rule(book);
        } catch (error) {
            // Rules expect valid cells, so they may fail on a faulty one, which is reported already.
            if (whole) throw error;
        }
    return book.faults;
}

function checkCells(book: Book, table: Table): void {
    const cells: Record<string, Cell> = columns[table];
    for (const row of book.tables[table]) {
        for (const [column, cell] of Object.entries(cells)) {
            const fault = (text: string) => book.fault(table, row, column, text);
            cell(Reflect.get(row, column), { has: book.has, fault, spent: book.spent });
        }
        for (const column of Object.keys(row)) if (!(column in cells)) book.fault(table, row, column, "nobody reads this column");
    }
}
