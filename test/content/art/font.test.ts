import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import { expect, test } from "vitest";
import { addGlyphs } from "../../../content/art/font/addGlyphs";
import { FONT, findRareGlyphs, parseFont } from "../../../content/art/font/glyphs";

test("every glyph keeps its place when others are added", async () => {
    const text = "点“注册账号”。◈";
    const main = await subsetFont(readFileSync(FONT), text, { targetFormat: "sfnt" });
    const font = parseFont(
        addGlyphs(
            main,
            text,
            [...findRareGlyphs(text).values()].filter(glyph => glyph !== null),
        ),
    );
    for (const letter of text) {
        const glyph = font.charToGlyph(letter);
        expect(glyph.leftSideBearing, letter).toBe(Math.round(glyph.getBoundingBox().x1));
    }
});
