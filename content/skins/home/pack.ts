/*
 * Lays out the screen where things and skills are chosen, each in its own half, along with the
 * tiles and rows for both. A half gives only the ground, the title and a hidden hint for an empty
 * list; what is chosen and what can be chosen is put in by code. The rows are 400 and 280 wide,
 * the list widths given to the two halves, so these numbers must change together.
 */
import { centred, page, screen } from "../kit";
import { image, jade, slot } from "../kitButtons";
import { card, cell, heading, inset, sheet } from "../kitCells";
import { hidden, named, type Part, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Chosen things in a row at y 45, all that could be chosen in a list at y 149. */
const half = (name: string, w: number, title: string, list: { x: number; w: number }, none: string, hint: string): Part => ({
    ...named(
        name,
        stack(
            sheet(),
            put({ ...heading(title), w: 220 }, { left: 22, top: 14 }),
            put({ ...inset(), w: list.w + 16, h: 324 }, { left: list.x - 8, top: 141 }),
            put(
                { ...hidden(named(none, stack(put(words(hint, "note", { size: 15 }), { centerX: 0, centerY: 0 })))), w: list.w, h: 308 },
                { left: list.x, top: 149 },
            ),
        ),
    ),
    ...{ w, h: 476 },
});

/**
 * 470 and 320 with 30 between them make 820. Each list sits in the middle of its half: 35 + 400 /
 * 2 is 235, half of 470.
 */
const halves: Part = {
    ...stack(
        put(half("groupLeft", 470, "道具：最多带五样", { x: 35, w: 400 }, "groupNoGood", "还没有能带上阵的道具"), { left: 0, top: 0 }),
        put(half("groupRight", 320, "谋略：最多带三样", { x: 20, w: 280 }, "groupNoSkill", "在府邸的天赋里学会谋略，就能带上"), {
            left: 500,
            top: 0,
        }),
    ),
    ...{ w: 820, h: 476 },
};

/** On wide stages in the middle. */
export const PACK_UI = screen(
    { is: "image", key: "UI_SCREEN_BG6_jpg", touch: "self" },
    centred(page("锦囊", [put(halves, { left: 70, top: 58 })])),
);

/**
 * The level is right-aligned and ends at x 74, 6 short of the edge.
 */
export const PACK_SKILL_ITEM = skin(
    80,
    80,
    image("GOOD_COLOR_KUANG0_png", 80),
    put(slot("imgIcon", 62), { left: 9, top: 8 }),
    put(label("txtLevel", "count", { w: 68, align: "right" }), { left: 6, top: 56 }),
);

/** What may be taken along: a tick once it is, a button while there is room. */
const choice = (w: number, picture: Part): Part[] => [
    card(),
    put(picture, { left: 8, top: 7 }),
    put(label("txtInfor", "text", { w: w - 164, h: 48, line: 23, align: "left" }), { left: 74, top: 12 }),
    put(image("CHECK_png", 40, 40, "imgUse"), { right: 28, top: 16 }),
    put(jade("btnOn", "带上", "S"), { right: 10, top: 20 }),
];

/**
 * The text gets 400 - 164 = 236 and ends at x 310, leaving 90 for the tick or the button.
 */
export const PACK_MENU_GOOD_ITEM = skin(400, 72, ...choice(400, cell(58, { num: null, label: null })));

/**
 * Here the text gets only 116, in two lines of 23.
 */
export const PACK_MENU_SKILL_ITEM = skin(
    280,
    72,
    ...choice(280, { ...stack(image("GOOD_COLOR_KUANG0_png", 58), put(slot("imgIcon", 45), { centerX: 0, centerY: 0 })), w: 58, h: 58 }),
);
