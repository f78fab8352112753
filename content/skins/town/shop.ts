/*
 * Describes two ways of shopping: a list of goods on the market's page and a larger window with
 * tabs for goods paid in ingots, plus a popup that asks for an amount. Both kinds of goods cell
 * reuse the one buy button, so it has the same name and size in each. Pictures that depend on the
 * goods are named slots, while fixed ones are given by key.
 */
import { actions, popup, tabs } from "../kit";
import { gold, image, knob, slot, wood } from "../kitButtons";
import { card, cell, field, inset } from "../kitCells";
import { named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** A picture that shrinks when pressed, with its word. */
const buy: Part = {
    ...named(
        "btnBuy",
        stack(
            put(image("BTN_GOLD_S_png", 72, 32), { left: 0, top: 0 }),
            put(words("购买", "count", { size: 14, colour: "#fffdf0", outline: "#7a3206" }), { centerX: 0, top: 4 }),
        ),
    ),
    ...{ w: 72, h: 32, middle: true },
};

/** On the paper of the market's hub; the list stands at (38, 56), 826 x 318. */
export const SHOP_PACK_UI = skin(900, 400, put(words("带进战场用的东西，这里都有", "note"), { left: 40, top: 28 }));

/**
 * The lower row is packed tightly: the price's picture ends at 86 + 26 = 112, its text runs from
 * 114 to 168, and the button begins right there and ends at 240, 10 before the edge. A wider price
 * would run into the button.
 */
export const SHOP_PACK_ITEM = skin(
    250,
    92,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(cell(68, { num: null, label: null }), { left: 10, top: 12 }),
    put(label("txtName", "name", { w: 158, align: "left" }), { left: 88, top: 12 }),
    put(slot("imgPrice", 26), { left: 86, top: 46 }),
    put(label("txtPrice", "price", { w: 54, align: "left" }), { left: 114, top: 49 }),
    put(buy, { left: 168, top: 46 }),
);

/**
 * The popup below uses this twice, so both names are parameters and the two amounts can be filled
 * separately. The gap comes after the spread and so replaces any that the row brings.
 */
const sum = (text: string, picture: string, amount: string): Part => ({
    ...row(words(text, "note"), slot(picture, 26), label(amount, "price", { w: 80, align: "left", size: 16 })),
    gap: 6,
});

/**
 * The rows carry no positions, unlike those of the window below, so their order in the list is
 * what matters here. Names ending in 0 belong to the total cost, those ending in 1 to what the
 * player has. The stack behind txtChoose repeats the 84 x 36 of its INPUT_png, so change both
 * together.
 */
export const SHOP_AMOUNT_UI = popup(
    "买多少",
    "S",
    [
        row(cell(68, { num: null, label: null }), label("txtName", "name", { w: 220, align: "left", size: 18 })),
        row(
            knob("btnReduce", "REDUCE"),
            { ...stack(image("INPUT_png", 84, 36), label("txtChoose", "name", { size: 18 })), w: 84, h: 36 },
            knob("btnAdd", "ADD"),
            wood("btnFive", "凑五", "S", 68),
        ),
        { ...row(sum("共", "imgPrice0", "txtPrice0"), sum("现有", "imgPrice1", "txtPrice1")), gap: 24 },
        actions(gold("btnOK", "购买", "M")),
    ],
    { close: "beside" },
);

/** Code puts the goods at (236, 116), 684 x 340. */
export const SHOP_MONEY_UI = popup("元宝铺", "XL", [
    put({ ...field(), w: 186, h: 420 }, { left: 34, top: 66 }),
    put({ ...image("GLOW_png", 190, 220), alpha: 0.6 }, { left: 32, top: 190 }),
    put(image("PLINTH_png", 150, 36), { left: 52, top: 398 }),
    put(image("AVATAR200_png", 150, 210), { left: 52, top: 208 }),
    put({ ...card(), w: 162, h: 92 }, { left: 46, top: 84 }),
    put(words("前门收铜钱，<br>后门收金锭。", "text", { size: 16, line: 26, h: 56 }), { left: 76, top: 102 }),
    put(row(image("SIGN 30 own:ingot", 30), label("txtMoney", "name", { w: 100, align: "left", size: 18 })), { left: 66, top: 446 }),
    put(inset(), { left: 226, top: 104, right: 28, bottom: 66 }),
    put(tabs("btnTab", ["常用", "杂货"]), { left: 236, top: 70 }),
]);

/**
 * The currency is a fixed ingot here, not a slot as in SHOP_PACK_ITEM, so this cell suits only
 * goods sold for ingots. The button ends level with the goods' picture: 66 + 32 = 34 + 64 = 98.
 */
export const SHOP_MONEY_ITEM = skin(
    156,
    108,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(label("txtName", "name", { w: 148, size: 15 }), { left: 4, top: 6 }),
    put(cell(64, { num: null, label: null }), { left: 8, top: 34 }),
    put(image("SIGN 22 own:ingot", 22), { left: 78, top: 36 }),
    put(label("txtPrice", "price", { w: 52, align: "left" }), { left: 102, top: 37 }),
    put(buy, { left: 78, top: 66 }),
);
