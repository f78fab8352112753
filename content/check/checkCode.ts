import type { Tables } from "../../src/config/Tables";
import { Book, type Table } from "./Book";
import { NAMES } from "./names";
import { sourcesOf } from "./sourcesOf";

/** Classes that carry the id of a row in their names. */
const CLASSES: [pattern: RegExp, table: Table][] = [
    [/\bclass Skill(\d+)_/g, "skill"],
    [/\bclass (?:Buff|Debuff)(\d+)_/g, "buff"],
    [/\bclass Mark(\d+)_/g, "mark"],
    [/\bclass MissionEvent(\d+)_/g, "mission_event"],
    [/\bclass Role(\d+)_/g, "role"],
    [/\bclass Star(\d+)_/g, "mission_star"],
];

/** Tables in which every row needs a class. */
const ALL: readonly Table[] = ["mission_star"];

/** A whole resource key, such as "BTN_GOLD_png". */
const KEY = /"([A-Z][A-Z\d_]*_(?:png|jpg|json))"/g;
/** An animation's or a particle system's name; hit effects are clips of one atlas. */
const ATLAS = /"((?:SEQ_(?!HIT_)|PARTICLE_)[A-Z\d_]*[A-Z\d])"/g;

/** Rows and files that the code needs and the content lacks, and texts that no code uses. */
export function checkCode(tables: Partial<Tables>, resources: ReadonlySet<string>, folder = "src"): string[] {
    const book = new Book(tables);
    const sources = sourcesOf(folder);
    for (const [file, source] of sources) {
        for (const [pattern, table] of CLASSES)
            for (const [, id] of source.matchAll(pattern))
                if (!book.has(table, Number(id))) book.fault(table, null, "", `${file} needs row ${id}`);
        for (const [, key] of source.matchAll(KEY)) if (!resources.has(key)) book.faults.push(`resource ${key}: ${file} shows it`);
        for (const [, name] of source.matchAll(ATLAS))
            if (!resources.has(`${name}_json`)) book.faults.push(`resource ${name}_json: ${file} plays it`);
    }
    const all = sources.map(([, source]) => source).join("\n");
    for (const [pattern, table] of CLASSES.filter(([, table]) => ALL.includes(table))) {
        const made = new Set(Array.from(all.matchAll(pattern), ([, id]) => Number(id)));
        for (const row of book.tables[table] as { id: number }[]) if (!made.has(row.id)) book.fault(table, row, "", "has no class");
    }
    const used = new Set(all.match(/\b\w+Text\.[A-Z][A-Z\d_]*\b/g));
    for (const { name, ids, table } of NAMES)
        if (table === "lang" && name !== "ListText")
            for (const key of Object.keys(ids)) if (!used.has(`${name}.${key}`)) book.fault("lang", null, "", `nobody says ${name}.${key}`);
    return [...new Set(book.faults)];
}
