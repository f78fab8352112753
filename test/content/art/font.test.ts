import { readFileSync } from "node:fs";
import subsetFont from "subset-font";
import { expect, test } from "vitest";
import { addSigns } from "../../../content/art/font/addSigns";
import { FONT, findSigns, parseFont } from "../../../content/art/font/signs";

test("every sign keeps its place when others are added", async () => {
    const text = "点“注册账号”。◈";
    const main = await subsetFont(readFileSync(FONT), text, { targetFormat: "sfnt" });
    const font = parseFont(
        addSigns(
            main,
            text,
            [...findSigns(text).values()].filter(sign => sign !== null),
        ),
    );
    for (const letter of text) {
        const glyph = font.charToGlyph(letter);
        expect(glyph.leftSideBearing, letter).toBe(Math.round(glyph.getBoundingBox().x1));
    }
});
