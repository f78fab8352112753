import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Tables } from "../../src/config/Tables";
import { Book, type Table } from "./Book";
import { NAMES } from "./names";

/** Classes that carry the id of a row in their names. */
const CLASSES: [pattern: RegExp, table: Table][] = [
    [/\bclass Skill(\d+)_/g, "skill"],
    [/\bclass (?:Buff|Debuff)(\d+)_/g, "buff"],
    [/\bclass Mark(\d+)_/g, "mark"],
    [/\bclass MissionEvent(\d+)_/g, "mission_event"],
    [/\bclass Role(\d+)_/g, "role"],
    [/\bclass Star(\d+)_/g, "mission_star"],
];

/** A whole resource key, such as "BTN_GOLD_png". */
const KEY = /"([A-Z][A-Z\d_]*_(?:png|jpg|json))"/g;

/** Rows and files that the sources need and the content lacks, and texts that no source says. */
export function checkCode(tables: Partial<Tables>, resources: ReadonlySet<string>, folder = "src"): string[] {
    const book = new Book(tables);
    const sources = readdirSync(folder, { recursive: true, encoding: "utf8" })
        .filter(name => name.endsWith(".ts"))
        .map(file => [file, readFileSync(join(folder, file), "utf8")]);
    for (const [file, source] of sources) {
        for (const [pattern, table] of CLASSES)
            for (const [, id] of source.matchAll(pattern))
                if (!book.has(table, Number(id))) book.fault(table, null, "", `${file} needs row ${id}`);
        for (const [, key] of source.matchAll(KEY)) if (!resources.has(key)) book.faults.push(`resource ${key}: ${file} shows it`);
    }
    const all = sources.map(([, source]) => source).join("\n");
    const used = new Set(all.match(/\b\w+Text\.[A-Z][A-Z\d_]*\b/g));
    for (const { name, ids, table } of NAMES)
        if (table === "lang" && name !== "ListText")
            for (const key of Object.keys(ids)) if (!used.has(`${name}.${key}`)) book.fault("lang", null, "", `nobody says ${name}.${key}`);
    return [...new Set(book.faults)];
}
