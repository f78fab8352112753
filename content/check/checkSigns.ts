/*
 * Gathers table rows, skins and the TypeScript files of some folders as named texts, and reports
 * the characters in them for which findSigns has no sign. Rows and skins are searched as JSON, so
 * their column and property names count too; source files are searched whole, with their comments.
 */
import { readdirSync, readFileSync } from "node:fs";
import type { Tables } from "../../src/config/Tables";
import type { SkinNode } from "../../src/engine/Theme";
import { findSigns } from "../art/font/signs";
import { SPEAKERS } from "../gather";

/** Signs that the game's own font cannot draw: players would see an empty place, or their system's picture for it. */
export function checkSigns(tables: Partial<Tables>, skins: Record<string, SkinNode>, folders = SPEAKERS): string[] {
    const places: [name: string, text: string][] = [
        ...Object.entries(tables).flatMap(([table, rows]) =>
            rows.map((row): [string, string] => [`${table} ${"id" in row ? row.id : ""}`.trim(), JSON.stringify(row)]),
        ),
        ...Object.entries(skins).map(([name, skin]): [string, string] => [`skin ${name}`, JSON.stringify(skin)]),
        ...folders.flatMap(folder =>
            readdirSync(folder, { recursive: true, encoding: "utf8" })
                .filter(file => file.endsWith(".ts"))
                .map((file): [string, string] => [`${folder}/${file}`, readFileSync(`${folder}/${file}`, "utf8")]),
        ),
    ];
    // Joining the texts lets one search cover them all but loses where a letter came from, so the
    // next step looks for the unknown letters in each place again.
    const unknown = [...findSigns(places.map(([, text]) => text).join(""))].filter(([, sign]) => !sign).map(([letter]) => letter);
    return places.flatMap(([name, text]) =>
        unknown.filter(letter => text.includes(letter)).map(letter => `${name}: the font has no "${letter}"`),
    );
}
