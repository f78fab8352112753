/*
 * Describes the window for what a hero wears and the sheet on which another piece is chosen. In
 * the window, the hero's values and the buttons for the whole outfit stay fixed on the left, while
 * everything about the selected slot scrolls in a column on the right. That column is composed by
 * small builders that share one width, and it is ordered from what belongs to the slot to what
 * belongs to the worn piece. The sheet has a list ground for its rows, which are a skin of their
 * own.
 */
import { board, framed, popup, titleLabel } from "../kit";
import { dotted, gold, image, jade, slot, wood } from "../kitButtons";
import { card, field, heading, listGround } from "../kitCells";
import { named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * The width of the scrolled column and of its scroller. The growth cards do not follow it: two of
 * 222 with a gap of 8 make up exactly 452, so their width has to be adjusted by hand along with
 * this.
 */
const COLUMN = 452;
/** The worn piece is described from here on. */
const DETAIL_Y = 326;

/**
 * Reserves 21 in height for every line: three lines take 63, five take 105. A text with more lines
 * than the count outgrows its box and may run into what follows, for example from txtAtt, which
 * ends at 36 + 63 = 99, into the heading at 110.
 */
const lines = (name: string, count: number, w: number): Part => label(name, "text", { w, h: count * 21, align: "left", valign: "top" });

/** A small button at the right end of the column. */
const act = (button: Part, top: number): Part => put({ ...button, w: 88 }, { left: COLUMN - 98, top });

/** What stays in the slot whatever is worn: a value, and the button that raises it. */
const growth = (text: string, value: string, button: string, action: string): Part => ({
    ...card({ ...row(words(text, "note"), label(value, "name", { align: "left" }), { ...jade(button, action, "M"), w: 84 }), gap: 8 }),
    w: 222,
    h: 54,
    pad: [12, 6],
});

/** What the piece gives, what refining added to it, and its suit. */
const detail = (): Part => ({
    ...named(
        "groupDetail",
        stack(
            put({ ...field(), w: COLUMN, h: 210 }, { left: 0, top: 0 }),
            put({ ...heading("基础属性"), w: 200 }, { left: 10, top: 10 }),
            put(lines("txtAtt", 3, 208), { left: 16, top: 36 }),
            put({ ...heading("精炼属性"), w: 120 }, { left: 10, top: 110 }),
            put({ ...wood("btnRefine", "精炼", "S"), w: 76 }, { left: 140, top: 106 }),
            put(lines("txtRefine", 3, 208), { left: 16, top: 140 }),
            put(label("txtSuitName", "name", { w: 204, align: "left", size: 15 }), { left: 238, top: 10 }),
            put(lines("txtSuit", 3, 204), { left: 238, top: 36 }),
        ),
    ),
    w: COLUMN,
    h: 214,
});

/**
 * The sections stand at fixed heights and do not move up when one is hidden: growth from 28, gems
 * from 90 to 238, the worn piece from 248 to 306, its details from DETAIL_Y. The details come
 * last, so hiding groupDetail for an empty slot leaves no hole between other sections. With them
 * the column is 326 + 214 = 540 high while the scroller shows 388, so 152 are reached by scrolling
 * and only the first 62 of the details are visible at the start.
 */
const selectedSlot = (): Part =>
    stack(
        put(label("txtBody", "name", { w: 300, align: "left", size: 17 }), { left: 4, top: 0 }),
        put(
            { ...row(growth("强化", "txtForge", "btnForge", "强化"), growth("品质", "txtQuality", "btnQuality", "升品")), gap: 8 },
            { left: 0, top: 28 },
        ),
        put({ ...field(), w: COLUMN, h: 148 }, { left: 0, top: 90 }),
        put(label("txtGem", "name", { w: 200, align: "left", size: 15 }), { left: 16, top: 98 }),
        put(lines("txtGemAtt", 5, 320), { left: 16, top: 124 }),
        act(jade("btnGem", "镶嵌", "M"), 100),
        put({ ...card(), w: COLUMN, h: 58 }, { left: 0, top: 248 }),
        put(label("txtEquip", "name", { w: 320, h: 58, align: "left", size: 17 }), { left: 16, top: 248 }),
        act(gold("btnEquip", "更换", "M"), 256),
        put(detail(), { left: 0, top: DETAIL_Y }),
    );

/** The seven slots stand at y 88 and 183. */
export const HERO_BODY_UI = popup(titleLabel("txtTitle", 220), "L", [
    put({ ...field(), w: 362, h: 150 }, { left: 58, top: 274 }),
    put(label("txtAtt0", "text", { w: 160, h: 144, size: 13, line: 17, align: "left", valign: "top" }), { left: 74, top: 281 }),
    put(label("txtAtt1", "text", { w: 176, h: 144, size: 13, line: 17, align: "left", valign: "top" }), { left: 238, top: 281 }),
    put(wood("btnOff", "全部卸下"), { left: 92, top: 436 }),
    put(dotted(gold("btnPut", "一键换装"), "imgDot"), { left: 258, top: 436 }),
    put(
        { is: "scroller", name: "scroller", scroll: "vertical", w: COLUMN, h: 388, children: [put(selectedSlot(), { left: 0, top: 0 })] },
        { left: 438, top: 84 },
    ),
    put({ ...image("BTN_NEXT_png", 26, 28, "imgTip"), rotation: 90 }, { left: 651, top: 472 }),
]);

/** Covers the right half of the page behind it, including its close button. */
export const EQUIP_CHOOSE_UI = skin(
    500,
    520,
    put(framed(508, 506, []), { left: -34, top: 4 }),
    put(board("更换装备"), { left: 106, top: -8 }),
    put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 448, top: -6 }),
    put({ ...field(), w: 386, h: 104 }, { left: 27, top: 58 }),
    put(image("GOOD_COLOR_KUANG0_png", 76), { left: 41, top: 72 }),
    put(image("GOOD_COLOR_KUANG0_png", 76, 76, "imgKuang"), { left: 41, top: 72 }),
    put(slot("imgIcon", 58), { left: 50, top: 80 }),
    put(label("txtName", "name", { w: 164, align: "left", size: 18 }), { left: 130, top: 80 }),
    put({ ...row(words("评分", "note"), label("txtScore", "price", { w: 120, align: "left" })), gap: 6 }, { left: 130, top: 112 }),
    put(wood("btnOff", "卸下", "M", 96), { left: 304, top: 89 }),
    listGround(35, 183, 370, 300),
    put({ ...named("groupNone", stack({ ...words("包里没有合适的", "note", { size: 16 }) })), w: 370, h: 60 }, { left: 35, top: 300 }),
);

/**
 * As wide as the list ground of EQUIP_CHOOSE_UI, 370, and 76 high, so not quite four rows fit its
 * 300 without scrolling. The button, 272 to 360, and txtNeed, 262 to 366, cover the same spot:
 * code shows either the button or the text about what is needed. The name ends at 80 + 184 = 264,
 * which keeps it clear of the button.
 */
export const EQUIP_CHOOSE_ITEM = skin(
    370,
    76,
    { is: "image", key: "CARD_png" },
    put(image("HERO_COLOR_BG0_png", 60, 60, "imgBG"), { left: 8, top: 8 }),
    put(slot("imgIcon", 48), { left: 14, top: 13 }),
    put(label("txtName", "name", { w: 184, align: "left" }), { left: 80, top: 14 }),
    put({ ...row(words("评分", "note"), label("txtScore", "price", { w: 100, align: "left" })), gap: 6 }, { left: 80, top: 42 }),
    put(gold("btnPut", "穿上", "M", 88), { left: 272, top: 17 }),
    put(label("txtNeed", "loss", { w: 104, h: 44, size: 13, line: 18 }), { left: 262, top: 16 }),
);
