/*
 * Describes the crafting page of the town: two tabs, a ground for the list on the left, and on the
 * right the product, its costs and three buttons. The right side is measured from X, so the strip
 * of costs runs from 594 - 250 = 344 to 844. COMBINE_ITEM is one row for the list. Nothing here
 * reacts to a touch; the parts carry names by which other code can find and fill them.
 */
import { gold, icon, image, jade, slot, wood } from "../kitButtons";
import { inset } from "../kitCells";
import { hole, type Part, put, skin } from "../kitLayout";
import { label, words } from "../kitText";

/** Where the middle of the product is. */
const X = 594;

/** A tab on its side, beside the list. */
const tab = (name: string, title: string, top: number): Part[] => [
    put({ ...image("BTN_TAB_UP_png", 104, 36, name), rotation: -90 }, { left: -15, top: top + 34 }),
    put(words(title, "light", { size: 16, line: 22, colour: "#fff3cf", outline: "#5a2208" }), { left: 28, top: top + 29 }),
];

/**
 * txtHint and groupNeed share the strip at y 188 to 292, so the hint has to give way once costs
 * are shown. The buttons start 148 apart; at a width of 128 they lie evenly around X, from X - 212
 * to X + 212.
 */
export const COMBINE_UI = skin(
    900,
    400,
    ...tab("btnTab0", "打<br>造", 34),
    ...tab("btnTab1", "宝<br>石", 144),
    put({ ...inset(), w: 214, h: 372 }, { left: 53, top: 14 }),
    put({ ...image("GLOW_png", 300, 200), alpha: 0.8 }, { left: X - 150, top: -10 }),
    put({ ...icon("game-icons:plain-arrow:gold", 36), rotation: 180, middle: true }, { left: X - 18, top: 142 }),
    put({ ...inset(), w: 500, h: 104 }, { left: X - 250, top: 188 }),
    put(label("txtHint", "name", { w: 420, size: 18, text: "左边挑一样，马上开工" }), { left: X - 210, top: 227 }),
    put(hole("groupNeed", 500, 80), { left: X - 250, top: 200 }),
    put(wood("btnOne", "做一个"), { left: X - 212, top: 314 }),
    put(jade("btnFive", "做五个"), { left: X - 64, top: 314 }),
    put(gold("btnAll", "全部做"), { left: X + 84, top: 314 }),
);

/**
 * The selected card comes after the plain one and starts invisible, so showing it covers the plain
 * card while the icon and name stay on top. The icon of 37 sits 4 inside its frame of 46.
 */
export const COMBINE_ITEM = skin(
    200,
    60,
    { is: "image", key: "CARD_png" },
    { is: "image", name: "imgSelect", key: "CARD_ON_png", visible: false },
    put(image("GOOD_COLOR_KUANG0_png", 46, 46, "imgKuang"), { left: 8, top: 6 }),
    put(slot("imgIcon", 37), { left: 12, top: 10 }),
    put(label("txtName", "name", { w: 132, align: "left", size: 15 }), { left: 60, top: 19 }),
);
