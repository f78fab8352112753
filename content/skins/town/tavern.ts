/*
 * Describes the tavern's menu page, with one tab for each day of the week, and a cell for an offer
 * with a limited number of sales. The page has only the tabs, the inset ground and decoration; the
 * offers are laid over it. The cell has its own named button and a label for the limit.
 */
import { gold, icon, image, slot } from "../kitButtons";
import { card, cell, inset } from "../kitCells";
import { type Part, put, row, skin } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * The index comes from flatMap and runs from 0 for Sunday to 6 for Saturday, the same numbering as
 * getDay of a Date, so keep the order of the days. Tabs are 112 wide and 119 apart; the last
 * starts at 38 + 119 x 6 = 752 and ends at 864, within the 900.
 */
const tab = (day: string, i: number): Part[] => [
    put(image("BTN_TAB_UP_png", 112, 36, `btnTab${i}`), { left: 38 + 119 * i, top: 28 }),
    put(
        { ...words(day, "light", { size: 16, colour: "#fff3cf", outline: "#5a2208", w: 112 }), name: `txtTab${i}` },
        { left: 38 + 119 * i, top: 35 },
    ),
];

/** The offers stand at (35, 71), 835 x 300. */
export const TAVERN_BUY_UI = skin(
    900,
    400,
    put({ ...inset(), w: 848, h: 316 }, { left: 27, top: 63 }),
    put(row(icon("noto:sake", 76), icon("noto:meat-on-bone", 64), icon("noto:fish", 68), icon("noto:amphora", 84)), {
        left: 500,
        top: 270,
    }),
    put(words("菜单一天一换，错过要等七天。", "note", { size: 17 }), { left: 60, top: 310 }),
    ...["周日", "周一", "周二", "周三", "周四", "周五", "周六"].flatMap(tab),
);

/** An offer that a shop sells a limited number of times. */
export const SHOP_LIMIT_ITEM = skin(
    160,
    137,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(label("txtName", "name", { w: 152, size: 15 }), { left: 4, top: 5 }),
    put(cell(64, { num: null, label: null }), { left: 10, top: 28 }),
    put(label("txtNum", "count", { w: 58, align: "right", size: 13 }), { left: 12, top: 72 }),
    put(slot("imgPrice", 24), { left: 80, top: 34 }),
    put(label("txtPrice", "price", { w: 54, align: "left" }), { left: 106, top: 36 }),
    put(label("txtLimit", "note", { w: 78, align: "left" }), { left: 80, top: 66 }),
    put(gold("btnBuy", "购买", "S", 120), { left: 20, top: 98 }),
);
