/*
 * Lays out the ways into a union: a list to pick from, a search by number and the founding of a
 * new one. The list window holds the column heads, and UNION_JOIN_ITEM is one line under them, so
 * both have to keep the same widths. groupNone lies over the middle of the list ground, for when
 * there are no lines to show.
 */
import { popup } from "../kit";
import { gold, icon, image } from "../kitButtons";
import { card, listGround } from "../kitCells";
import { column, named, type Part, put, row, skin, space, stack } from "../kitLayout";
import { input, label, words } from "../kitText";

/** A picture with its word that is a button. */
const button = (name: string, dye: "WOOD" | "GOLD" | "JADE", word: string, colour: string, outline?: string): Part => ({
    ...named(
        name,
        stack(
            put(image(`BTN_${dye}_png`, 140, 50), { left: 0, top: 0 }),
            put(words(word, "name", { size: 18, colour, ...(outline && { outline }) }), { centerX: 0, centerY: -2 }),
        ),
    ),
    ...{ w: 140, h: 50, middle: true },
});

/**
 * Each head starts where its column does: the width before it plus the gap of 8 that
 * UNION_JOIN_ITEM uses. So 100 + 180 + 8 = 288, then 288 + 170 + 8 = 466. A new width in the item
 * moves each head to its right.
 */
const head = (text: string, left: number, w: number): Part => put(words(text, "note", { w }), { left, top: 92 });

/** Code puts the list of 780 x 310 at (90, 124). */
export const UNION_JOIN_UI = popup(
    "找个军团",
    "L",
    [
        head("军团", 100, 180),
        head("团长", 288, 170),
        head("等级", 466, 60),
        head("人数", 534, 56),
        head("战力", 598, 110),
        put(image("BTN_HELP_png", 26, 27, "tipBR"), { left: 674, top: 88 }),
        listGround(90, 124, 780, 310),
        put(
            {
                ...named("groupNone", column(icon("noto:tent", 72), words("还没有军团，你来立第一个。", "note", { size: 16 }))),
                ...{ w: 400, h: 120 },
            },
            { left: 280, top: 220 },
        ),
        put(button("btnRand", "JADE", "换一批", "#fbfff0", "#245409"), { left: 96, top: 450 }),
        put(button("btnSearch", "WOOD", "找编号", "#5a2d14"), { left: 572, top: 450 }),
        put(button("btnCreate", "GOLD", "自己立", "#fffdf0", "#7a3206"), { left: 726, top: 450 }),
    ],
    { frame: "WOOD" },
);

/**
 * The gap of 8 is written after the spread of row, so it wins over a gap from there. At the end
 * btnJoin and groupTip lie on each other in one cell of 104 x 40; code has to show one and hide
 * the other.
 */
export const UNION_JOIN_ITEM = skin(
    780,
    56,
    card({
        ...row(
            label("txtName", "name", { w: 180, size: 15, align: "left" }),
            label("txtOwner", "text", { w: 170 }),
            label("txtLevel", "text", { w: 60 }),
            label("txtNum", "text", { w: 56 }),
            label("txtBR", "price", { w: 110 }),
            space(),
            {
                ...stack(
                    put(gold("btnJoin", "申请", "M"), { left: 0, top: -2 }),
                    put(
                        named("groupTip", {
                            ...row(icon("noto:hourglass-not-done", 22), words("等回话", "gain")),
                            ...{ w: 104, h: 40, gap: 4 },
                        }),
                        {
                            left: 0,
                            top: 0,
                        },
                    ),
                ),
                ...{ w: 104, h: 40 },
            },
        ),
        gap: 8,
    }),
);

/**
 * Its parts carry no places of their own, unlike those of the list window, so their order here
 * matters. UNION_CREATE_UI uses the names txtInput and btnOK too.
 */
export const UNION_SEARCH_UI = popup(
    "找编号",
    "S",
    [words("编号在军团大厅里，问朋友要。", "note", { size: 15 }), input("txtInput", "军团编号", 10, 260), gold("btnOK", "申请")],
    { frame: "WOOD" },
);

/**
 * txtNeed starts without a text and is aligned left, so the price stays next to the ingot however
 * many digits it has.
 */
export const UNION_CREATE_UI = popup(
    "立军团",
    "S",
    [
        input("txtInput", "军团叫什么？", 12, 300),
        row(icon("own:ingot", 32), label("txtNeed", "price", { w: 60, size: 20, align: "left" })),
        gold("btnOK", "立起来"),
    ],
    { frame: "WOOD" },
);
