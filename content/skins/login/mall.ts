/*
 * Lays out the shop: a frame with five tabs and an empty group, one view for each tab in exactly
 * the size of that group, and the entries for the lists in the views. Parts that exclude each
 * other stand at one place, such as btnBuy and groupTip in MALL_GROW_UI or the button and the
 * stamp from claim, and other code has to show the right one. claim takes the centre of that
 * place: the stamp of 92 x 56 begins 46 to the left of it and 28 above it.
 */
import { popup, tabs } from "../kit";
import { gold, icon, image, jade, slot } from "../kitButtons";
import { card, field, heading, inset } from "../kitCells";
import { named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * The order counts: the dots at 0, 1 and 3 and the word at 4 in MALL_UI refer to positions in this
 * list. A tab put in further ahead shifts them all.
 */
const TABS = ["月卡", "成长基金", "限量礼包", "每日充值", "金锭"];
/**
 * The tab strip takes its size from here, and tabX and dot calculate with the same width, so the
 * marks follow when it changes.
 */
const TAB = { w: 150, h: 46 };
/** The upper left corner of the tabs' views, each 810 x 325. */
const PAGE = { x: 75, y: 126 };

/**
 * Left edge of a tab. One step is 150 + 8 = 158, so tab 3 begins at 75 + 14 + 474 = 563. Five tabs
 * with four gaps take 782 of the 810, which leaves 14 at either end. The 8 is the gap given to the
 * tabs in MALL_UI and has to change together with it.
 */
const tabX = (index: number): number => PAGE.x + 14 + index * (TAB.w + 8);
/**
 * Sits on the upper right corner of its tab: for index 1 the left edge is 247 + 150 - 14 = 383. At
 * a width of 18 it sticks out 4 to the right, and it begins 4 above the tabs' top of 74.
 */
const dot = (name: string, index: number): Part => put(image("DOT_png", 18, 18, name), { left: tabX(index) + TAB.w - 14, top: 70 });

/**
 * The inset is a margin around PAGE: 16 to the left and right, 9 above and 11 below. The dots and
 * txtDouble follow the tabs so that they lie on top of them. The word over btnIndent is a separate
 * part with its own position, so both have to be moved together.
 */
export const MALL_UI = popup("商城", "XL", [
    put({ ...inset(), w: 842, h: 345 }, { left: 59, top: 117 }),
    put({ ...tabs("btnTab", TABS, TAB.w, "BTN_MALL_TAB_UP_png", TAB.h), gap: 8 }, { left: tabX(0), top: 74 }),
    dot("imgDotSub", 0),
    dot("imgDotGrow", 1),
    dot("imgDotPay", 3),
    put(label("txtDouble", "bright", { w: 50, text: "双倍" }), { left: tabX(4) + TAB.w - 30, top: 64 }),
    put({ is: "group", name: "group", w: 810, h: 325 }, { left: PAGE.x, top: PAGE.y }),
    put(words("付了钱，东西没到？", "note"), { left: 600, top: 482 }),
    put(image("BTN_WOOD_M_png", 124, 42, "btnIndent"), { left: 756, top: 470 }),
    put(words("查订单", "name", { w: 124, colour: "#5a2d14" }), { left: 756, top: 479 }),
]);

/** A stamp or a button at the same place. */
const claim = (x: number, y: number, get = "btnGet", tip = "imgTip", key = "IMG_TIP_PROCESS_png"): Part[] => [
    put(jade(get, "领取", "M"), { left: x - 52, top: y - 21 }),
    put(image(key, 92, 56, tip), { left: x - 46, top: y - 28 }),
];

/**
 * Two cards stand at 100 and 430 in a view 810 wide, which leaves 50 between them and 100 on each
 * side. The height of 313 from top 6 ends at 319, within the 325.
 */
const CARD = { w: 280, h: 313 };

/** Code puts the present of the day 134 below the top. */
const dayCard = (suffix: string, title: string, note: string): Part => ({
    ...named(
        `group${suffix}`,
        stack(
            card(),
            put(label(`txt${suffix}`, "name", { w: 180, size: 15 }), { centerX: 0, top: 220 }),
            put(words(title, "great", { size: 30, spacing: 4 }), { centerX: 0, top: 14 }),
            put(words(note, "name", { size: 15 }), { centerX: 0, top: 66 }),
            put(heading("每天来领"), { left: 14, top: 100, right: 14 }),
            put(gold(`btnBuy${suffix}`, "￥30", "L", 160), { left: 60, top: 250 }),
            ...claim(140, 275, `btnGet${suffix}`, `imgTip${suffix}`, "IMG_TIP_GET_png"),
        ),
    ),
    ...CARD,
});

/**
 * The suffix goes into the names of a card's parts: "Month" gives groupMonth, txtMonth,
 * btnBuyMonth, btnGetMonth and imgTipMonth. On each card the buying button, the claiming button
 * and the stamp share the middle at 140, so they stand for different states of the card.
 */
export const MALL_CARD_UI = skin(
    810,
    325,
    put(image("BTN_LANTERN_UP_png", 60, 98), { left: 16, top: -6 }),
    put(image("BTN_LANTERN_UP_png", 60, 98), { left: 734, top: -6 }),
    put(dayCard("Month", "月卡", "买下就送300金锭"), { left: 100, top: 6 }),
    put(dayCard("Year", "永久卡", "买下就送980金锭"), { left: 430, top: 6 }),
);

/** The list stands at (13, 108), 440 x 185. */
export const MALL_GROW_UI = skin(
    810,
    325,
    put({ ...field(), w: 456, h: 201 }, { left: 5, top: 100 }),
    put(words("买一次，一路领到底", "great", { size: 26 }), { left: 20, top: 14 }),
    put(words("每打通一片地方，领一份金锭。以前打通的也算。", "name", { size: 15 }), { left: 20, top: 62 }),
    put(image("RAYS_png", 300, 300), { left: 490, top: -18 }),
    put(image("MALL_PAY_ICON8_png", 220, 180), { left: 530, top: 42 }),
    put(gold("btnBuy", "￥68", "L", 180), { left: 550, top: 246 }),
    put(
        { ...named("groupTip", row(icon("noto:check-mark-button", 30), words("基金在手", "gain", { size: 20 }))), w: 180, h: 50 },
        { left: 550, top: 246 },
    ),
);

/**
 * The claim is centred at 59, half the width of 118. Its stamp reaches from 122 to 178 and so
 * stays inside the height of 185.
 */
export const MALL_GROW_ITEM = skin(
    118,
    185,
    card(),
    put(label("txtNeed", "name", { w: 112, size: 15 }), { left: 3, top: 10 }),
    put(icon("own:ingot", 60), { left: 29, top: 38 }),
    put(label("txtReward", "price", { w: 112, size: 18 }), { left: 3, top: 96 }),
    ...claim(59, 150),
);

/** The list stands at (15, 74), 780 x 240. */
export const MALL_LIMIT_UI = skin(
    810,
    325,
    put(tabs("btnTab", ["每天", "每周", "每月"], 130, "COMMON_MENU_UP_png", 46), { left: 16, top: 12 }),
    put(words("到日子就重新上架", "note"), { right: 20, top: 28 }),
);

/** Code puts what the pack holds 72 below the top. */
export const MALL_LIMIT_ITEM = skin(
    187,
    240,
    card(),
    put(label("txtName", "name", { w: 170, size: 18 }), { centerX: 0, top: 14 }),
    put(label("txtPrice", "price", { w: 170, size: 24 }), { centerX: 0, top: 138 }),
    put(gold("btnBuy", "2/2购买", "M", 136), { left: 26, top: 184 }),
    put(
        { ...named("groupBuy", stack(put(image("IMG_TIP_FINISH_png", 92, 56), { centerX: 0, centerY: 0 }))), w: 136, h: 56 },
        { left: 26, top: 177 },
    ),
);

/** The list stands at (135, 57), 540 x 260. */
export const MALL_DAYPAY_UI = skin(
    810,
    325,
    put(label("txtTotal", "price", { w: 400, size: 20 }), { left: 205, top: 14 }),
    put(image("AVATAR201_png", 120, 168), { left: 4, top: 140 }),
    put(icon("noto:wrapped-gift", 110), { left: 688, top: 190 }),
);

/**
 * Here 41 is half the height. The stamp runs from 420 to 512, which leaves 28 to the right edge.
 */
export const MALL_DAYPAY_ITEM = skin(540, 82, card(), put(label("txtNeed", "name", { w: 130 }), { left: 12, top: 30 }), ...claim(466, 41));

/** The list stands at (221, 5), 580 x 304. */
export const MALL_PAY_UI = skin(
    810,
    325,
    put({ ...card(), w: 200, h: 92 }, { left: 10, top: 8 }),
    put(label("txtTip", "name", { w: 142, h: 72, size: 15, line: 23 }), { left: 39, top: 18 }),
    put(image("PLINTH_png", 150, 36), { left: 35, top: 282 }),
    put(image("AVATAR200_png", 136, 190), { left: 42, top: 108 }),
);

/**
 * The gold plate has no name of its own; the named part is groupAll, which is as large as the
 * entry. txtPrice is laid over the plate by position, 10 below its upper edge, so the two have to
 * move together.
 */
export const MALL_PAY_ITEM = skin(172, 304, {
    ...named(
        "groupAll",
        stack(
            card(),
            put(label("txtReward", "price", { w: 160, size: 26 }), { centerX: 0, top: 18 }),
            put(words("金锭", "name"), { centerX: 0, top: 56 }),
            put(slot("imgIcon", 154, 126), { centerX: 0, top: 86 }),
            put(label("txtExtra", "bright", { w: 90, size: 17, text: "双倍" }), { centerX: 0, top: 208 }),
            put(image("BTN_GOLD_png", 140, 50), { centerX: 0, top: 240 }),
            put(label("txtPrice", "count", { w: 130, size: 19, colour: "#fffdf0", outline: "#7a3206" }), { centerX: 0, top: 250 }),
        ),
    ),
    ...{ w: 172, h: 304, middle: true },
});
