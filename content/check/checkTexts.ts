import type { Tables } from "../../src/config/Tables";
import { Book } from "./Book";
import { NAMES } from "./names";
import { sourcesOf } from "./sourcesOf";

const CALL = /\bLang\.load\(/g;
const NAME = /\b\w+Text\.[A-Z][A-Z\d_]*\b/g;
const ids = new Map(
    NAMES.filter(({ table }) => table === "lang").flatMap(({ name, ids }) =>
        Object.entries(ids).map(([key, id]) => [`${name}.${key}`, id]),
    ),
);

/** Calls that pass a text more or fewer values than it has placeholders, so that players would read "###0". */
export function checkTexts(tables: Partial<Tables>, folder = "src"): string[] {
    const book = new Book(tables);
    const places = new Map(book.tables.lang.map(({ id, content }) => [id, new Set(content.match(/###\d/g)).size]));
    for (const [file, source] of sourcesOf(folder))
        for (const { 0: call, index } of source.matchAll(CALL)) {
            const [text, , ...values] = argumentsOf(source.slice(index + call.length));
            if (values.some(value => value.includes("..."))) continue;
            for (const [name] of text.matchAll(NAME)) {
                const wanted = places.get(ids.get(name) ?? 0) ?? values.length;
                if (wanted !== values.length)
                    book.faults.push(`lang ${ids.get(name)}: ${file} gives ${name} ${values.length} values, it has places for ${wanted}`);
            }
        }
    return book.faults;
}

/** The arguments of a call, given the source behind its opening bracket. Strings and nested brackets become "_". */
function argumentsOf(source: string): string[] {
    let flat = source.replace(/"(?:[^"\\]|\\.)*"|`[^`]*`/g, "_");
    for (let before = ""; before !== flat; ) {
        before = flat;
        flat = flat.replace(/\([^()]*\)|\[[^[\]]*\]|\{[^{}]*\}/g, "_");
    }
    return flat.slice(0, flat.indexOf(")")).replace(/,\s*$/, "").split(",");
}
