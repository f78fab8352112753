import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Tables } from "../../src/config/Tables";
import { Book, type Table } from "./Book";

/** Calls and classes whose number is the id of a row. */
const READS: [pattern: RegExp, table: Table][] = [
    [/\bLang\.(?:load|getContent)\((\d+)/g, "lang"],
    [/\bgetReward\((\d+)\)/g, "reward"],
    [/\bgetDrop\((\d+)\)/g, "drop"],
    [/\bgetDialog\((\d+)\)/g, "dialog"],
    [/\bgetRoleInfo\((\d+)\)/g, "role"],
    [/\bgetSkillInfo\((\d+)\)/g, "skill"],
    [/\bMarkProxy\.instance\.\w+\((\d+)/g, "mark"],
    [/\bclass Skill(\d+)_/g, "skill"],
    [/\bclass Buff(\d+)_/g, "buff"],
];

/** A whole resource key, such as "BTN_GOLD_png". */
const KEY = /"([A-Z][A-Z\d_]*_(?:png|jpg|json))"/g;

/** Rows and files that the sources name and the content lacks. */
export function checkCode(tables: Partial<Tables>, resources: ReadonlySet<string>, folder = "src"): string[] {
    const book = new Book(tables);
    for (const file of readdirSync(folder, { recursive: true, encoding: "utf8" }).filter(name => name.endsWith(".ts"))) {
        const source = readFileSync(join(folder, file), "utf8");
        for (const [pattern, table] of READS)
            for (const [, id] of source.matchAll(pattern))
                if (!book.has(table, Number(id))) book.fault(table, null, "", `${file} needs row ${id}`);
        for (const [, key] of source.matchAll(KEY)) if (!resources.has(key)) book.faults.push(`resource ${key}: ${file} shows it`);
    }
    return [...new Set(book.faults)];
}
