import { expect, test } from "vitest";
import { GEAR_SIGNS } from "../../content/art/icons/gear";
import { GOOD_SIGNS } from "../../content/art/icons/goods";
import { GRAIL_SIGNS } from "../../content/art/icons/grails";
import { SKILL_SIGNS } from "../../content/art/icons/skills";
import { layOut, type Sheet } from "../../content/art/sheets/layOut";
import { numbers } from "../../content/art/svg";
import { type Kept, nameOf } from "../../content/cache";

test("pictures on shared sheets neither overlap nor stand over the edge", () => {
    const random = numbers(3);
    const pictures = Array.from({ length: 400 }, (_, i): Kept => {
        const entry = { key: `P${i}`, type: "image" as const, scale: 2, w: 10 + random() * 200, h: 10 + random() * 200 };
        return { file: "", path: "", shared: true, entry };
    });
    const sheets = layOut(["home"], pictures).map(job => job.arg as Sheet);
    expect(sheets.flatMap(sheet => Object.keys(sheet.pictures))).toHaveLength(400);
    for (const { w, h, pictures } of sheets) {
        expect(Math.max(w, h)).toBeLessThanOrEqual(1024);
        const places = Object.values(pictures);
        for (const a of places) {
            expect(a.x + a.w).toBeLessThan(w);
            expect(a.y + a.h).toBeLessThan(h);
            const over = places.filter(b => a !== b && a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h);
            expect(over).toEqual([]);
        }
    }
});

test("a job is made again when its description changes, and only then", () => {
    const job = { family: "art/icons", key: "ICON1_png", groups: [], arg: { a: 1 } };
    expect(nameOf({ ...job, groups: ["home"] })).toBe(nameOf(job));
    expect(nameOf({ ...job, arg: { a: 2 } })).not.toBe(nameOf(job));
});

test.each(Object.entries({ GOOD_SIGNS, GEAR_SIGNS, GRAIL_SIGNS, SKILL_SIGNS }))("no two of %s look the same", (_, signs) => {
    const seen = Object.values(signs);
    expect(seen.filter((sign, i) => seen.indexOf(sign) !== i)).toEqual([]);
});
