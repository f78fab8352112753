/*
 * Collects the texts of tables, skins and source folders under readable names, searches them all
 * at once for letters without a glyph, then returns to each place to report its own. The result is
 * empty if none is lacking.
 */
import type { Tables } from "../../src/config/Tables";
import type { SkinNode } from "../../src/engine/Theme";
import { findRareGlyphs } from "../art/font/glyphs";
import { TEXT_FOLDERS } from "../gather";
import { sourcesOf } from "./sourcesOf";

/** Characters that the game's font lacks: players would see an empty box, or a glyph of their system's font. */
export function checkCharacters(tables: Partial<Tables>, skins: Record<string, SkinNode>, folders = TEXT_FOLDERS): string[] {
    const places: [name: string, text: string][] = [
        ...Object.entries(tables).flatMap(([table, rows]) =>
            rows.map((row): [string, string] => [`${table} ${"id" in row ? row.id : ""}`.trim(), JSON.stringify(row)]),
        ),
        ...Object.entries(skins).map(([name, skin]): [string, string] => [`skin ${name}`, JSON.stringify(skin)]),
        ...folders.flatMap(folder => sourcesOf(folder).map(([file, text]): [string, string] => [`${folder}/${file}`, text])),
    ];
    const unknown = [...findRareGlyphs(places.map(([, text]) => text).join(""))].filter(([, glyph]) => !glyph).map(([letter]) => letter);
    // A letter gives one message for each place that holds it, however often it occurs there; two
    // rows with it give two.
    return places.flatMap(([name, text]) =>
        unknown.filter(letter => text.includes(letter)).map(letter => `${name}: the font has no "${letter}"`),
    );
}
