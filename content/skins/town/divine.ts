/*
 * Describes the fortune page with its three panels, the rows of its shop, the window for choosing
 * a general, and the screens that show what was drawn. The page, the popup and the result screen
 * leave room for lists, and the ITEM skins are the pieces made to the measure of those lists. Two
 * kinds of lot go with the result screen, one for goods and one for generals; they share the label
 * at the head and the upright name. Parts that code has to fill, move or hide carry a name.
 */
import { popup, screen } from "../kit";
import { gold, image, jade, knob, red, slot } from "../kitButtons";
import { card, cell, field, heading, portrait } from "../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Gives the ground and the heading of a panel as two loose parts, not as a group. The caller
 * spreads them into the skin ahead of the panel's contents, so that the ground lies behind, and
 * the contents are placed in coordinates of the page, not of the panel. Moving a panel therefore
 * means moving its contents by hand. The three panels span x 20 to 302, 310 to 622 and 630 to 882,
 * which leaves 8 between them.
 */
const panel = (title: string, x: number, w: number): Part[] => [
    put({ ...field(), w, h: 348 }, { left: x, top: 30 }),
    put({ ...heading(title), w: 150 }, { left: x + 10, top: 38 }),
];

/** On the paper of the tavern's hub: draws, hexagrams, and the shop whose list stands at (640, 90), 240 x 250. */
export const DIVINE_UI = skin(
    900,
    400,
    ...panel("抽签", 20, 282),
    put({ ...image("GLOW_png", 220, 200), alpha: 0.8 }, { left: 51, top: 60 }),
    put(image("DIVINE_CUP_png", 130, 150), { left: 96, top: 66 }),
    put(slot("imgDanIcon", 44), { left: 246, top: 88 }),
    put(words("每签送一", "small"), { left: 243, top: 134 }),
    put(label("txtLeft", "name", { w: 262, size: 15 }), { left: 30, top: 222 }),
    put(image("ICON1001_png", 28, 28, "iconPrice"), { left: 46, top: 252 }),
    put(label("txtOne", "price", { w: 74, align: "left", size: 17 }), { left: 78, top: 254 }),
    put(jade("btnOne", "抽一次", "L", 120), { left: 34, top: 288 }),
    put(image("ICON1001_png", 28, 28), { left: 180, top: 252 }),
    put(label("txtTen", "price", { w: 74, align: "left", size: 17 }), { left: 212, top: 254 }),
    put(gold("btnTen", "抽十次", "L", 120), { left: 168, top: 288 }),
    put(words("十连更有准头", "small"), { left: 190, top: 344 }),

    ...panel("算卦", 310, 312),
    put({ ...image("DIVINE_BOARD_png", 212, 212), alpha: 0.85 }, { left: 360, top: 50 }),
    put(
        {
            ...named(
                "btnAdd",
                stack(
                    put(portrait(88, { icon: "imgHeroIcon" }), { left: 0, top: 0 }),
                    put(image("BTN_ADD_png", 44, 46, "imgAdd"), { left: 22, top: 21 }),
                ),
            ),
            ...{ w: 88, h: 88, middle: true },
        },
        { left: 422, top: 112 },
    ),
    put(label("txtName", "name", { w: 180, size: 17 }), { left: 376, top: 204 }),
    put(label("txtRate", "name", { w: 200, size: 15 }), { left: 366, top: 260 }),
    put(row(words("一卦", "note"), image("ICON1010_png", 26), label("txtGua", "price", { w: 46, align: "left", size: 17 })), {
        left: 402,
        top: 284,
    }),
    put(jade("btnTokenOne", "算一卦", "M", 120), { left: 336, top: 322 }),
    put(red("btnTokenAll", "连算十卦", "M", 120), { left: 476, top: 322 }),
    put(knob("btnHelp", "HELP"), { left: 580, top: 36 }),

    ...panel("半仙小铺", 630, 252),
    put(label("txtScore", "name", { w: 236, size: 15 }), { left: 638, top: 64 }),
    put(label("txtDate", "note", { w: 236 }), { left: 638, top: 350 }),
);

/**
 * As wide as the shop's list, 240. The count is a label of its own over the lower edge of the
 * cell: its box ends at x 64, 4 short of the cell's right edge at 68. imgGet starts hidden and
 * spans x 158 to 232, right over btnBuy, which starts at 162 and is 68 wide. Showing the stamp
 * does not take the button away; that is up to the code that shows it.
 */
export const DIVINE_SHOP_ITEM = skin(
    240,
    76,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(cell(60, { num: null, label: null }), { left: 8, top: 8 }),
    put(label("txtNum", "count", { w: 52, align: "right", size: 13 }), { left: 12, top: 48 }),
    put(image("ICON1010_png", 28), { left: 78, top: 24 }),
    put(label("txtNeed", "price", { w: 50, align: "left", size: 16 }), { left: 108, top: 27 }),
    put(gold("btnBuy", "换", "S", 68), { left: 162, top: 22 }),
    put(hidden(image("IMG_TIP_GET_png", 74, 45, "imgGet")), { left: 158, top: 16 }),
);

/** Six cells, 130 x 110 apart. */
export const DIVINE_CHOOSE_UI = popup(
    "替谁求信物",
    [470, 340],
    [put(hole("group", 390, 220), { left: 285, top: 148 }), put(label("txtTime", "note", { w: 300, size: 15 }), { left: 330, top: 394 })],
    { close: "beside" },
);

/**
 * Fits the grid of the window above: three columns of 130 make 390 and two rows of 110 make 220,
 * with 4 left below an item of 106. The rate comes after the portrait because it lies on its lower
 * right corner, ending at x 96 where the portrait ends at 100.
 */
export const DIVINE_CHOOSE_ITEM = skin(
    130,
    106,
    put(portrait(70), { left: 30, top: 0 }),
    put(label("txtRate", "count", { w: 60, align: "right", size: 13 }), { left: 36, top: 50 }),
    put(label("txtName", "name", { w: 126 }), { left: 2, top: 74 }),
);

/**
 * The dark background reaches 400 past both sides, so that a stage wider than the screen is
 * covered too. The parts are stacked tightly from top to bottom: the ribbon ends at y 77, the
 * group for the lots runs from 84 to 484, and txtVassals follows at 485. The group is just as high
 * as a lot, 400, so a taller lot would run into that text.
 */
export const DIVINE_RESULT_UI = screen(
    put({ is: "image", key: "UI_LOCK_BG_jpg", alpha: 0.72 }, { left: -400, right: -400, top: 0, bottom: 0 }),
    put({ ...image("GLOW_png", 900, 620), alpha: 0.5 }, { centerX: 0, centerY: 20 }),
    put({ ...image("DIVINE_SIGNS_png", 500, 500, "imgSigns"), alpha: 0.55 }, { left: 230, top: 20 }),
    put(hole("group", 900, 400), { centerX: 0, top: 84 }),
    put(
        {
            ...named(
                "groupTitle",
                stack(
                    put(image("RIBBON_png", 340, 75), { left: 0, top: 0 }),
                    put(label("txtTitle", "title", { w: 240, size: 24 }), { left: 50, top: 14 }),
                ),
            ),
            ...{ w: 340, h: 75 },
        },
        { centerX: 0, top: 2 },
    ),
    put(label("txtVassals", "light", { w: 900, size: 17 }), { centerX: 0, top: 485 }),
    put({ ...words("点击任意处继续", "light", { size: 15 }), name: "txtTip" }, { centerX: 0, top: 511 }),
);

/**
 * One object that stands in both kinds of lot, so a change here shows in both. The lots put it
 * outside their "group", and it stays in view when the group is hidden.
 */
const head = put(label("txtLabel", "count", { w: 60, size: 16, colour: "#fff6d0", outline: "#6a0d08" }), { left: 0, top: 12 });
/** The name runs down the lot. */
const down = (top: number, h: number): Part =>
    put(label("txtName", "name", { w: 20, h, size: 18, line: 21, valign: "top" }), { left: 20, top });

/**
 * A lot for goods. Its group has the size of the whole lot, so the contents can be hidden or moved
 * apart from the lot's picture. The cell of 66 is wider than the lot of 60 and sticks out by 3 on
 * both sides, hence left: -3; lots in a row need at least 6 between them, or the cells overlap.
 * The name has 150 of height at 21 a line, enough for seven lines.
 */
export const DIVINE_RESULT_ITEM0 = skin(
    60,
    400,
    put(image("DIVINE_LOT_png", 60, 400), { left: 0, top: 0 }),
    head,
    put(
        {
            ...named(
                "group",
                stack(
                    put(cell(66, { num: null, label: null }), { left: -3, top: 66 }),
                    down(148, 150),
                    put(words("×", "note", { size: 14 }), { centerX: 0, top: 300 }),
                    put(label("txtAmount", "name", { w: 58, size: 17 }), { centerX: 0, top: 316 }),
                ),
            ),
            ...{ w: 60, h: 400 },
        },
        { left: 0, top: 0 },
    ),
);

/**
 * A lot for a general, with the same names for label, group and name as the lot for goods, but
 * with stars and a note on tokens in place of the amount. Rays and portrait share the middle (30,
 * 98): -45 + 75 and 23 + 75 for the rays, -6 + 36 and 62 + 36 for the portrait. Change one size
 * and its place must follow. The rays reach 45 past both sides, over the neighbours. The name gets
 * 110 here, five lines, and ends at 262, above the star at 270.
 */
export const DIVINE_RESULT_ITEM1 = skin(
    60,
    400,
    put(image("DIVINE_LOT_HERO_png", 60, 400), { left: 0, top: 0 }),
    head,
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("RAYS_png", 150, 150, "imgShine"), { left: -45, top: 23 }),
                    put(portrait(72), { left: -6, top: 62 }),
                    down(152, 110),
                    put(image("LABEL_STAR_png", 26), { left: 7, top: 270 }),
                    put(label("txtStar", "name", { w: 20, size: 18, align: "left" }), { left: 36, top: 271 }),
                    put({ ...words("化作<br>信物", "loss", { size: 14, line: 18 }), name: "txtToken" }, { left: 15, top: 312 }),
                ),
            ),
            ...{ w: 60, h: 400 },
        },
        { left: 0, top: 0 },
    ),
);

/** The entrance of a general. */
export const DIVINE_HERO_UI = screen(
    put({ is: "image", key: "UI_LOCK_BG_jpg", alpha: 0.9 }, { left: -400, right: -400, top: 0, bottom: 0 }),
    put({ ...image("DIVINE_SIGNS_png", 520, 520, "imgSigns"), alpha: 0.35 }, { left: 140, top: 10 }),
    put(image("RAYS_png", 860, 860, "imgRays"), { left: -30, top: -170 }),
    put(image("PLINTH_png", 300, 74), { left: 250, top: 398 }),
    put(slot("imgRole", 320, 400), { left: 240, top: 26 }),
    put({ is: "image", name: "imgName" }, { left: 612, centerY: -60 }),
    put(
        { ...named("groupStar", { ...row(...Array.from({ length: 6 }, () => image("STAR_BIG_png", 48))), gap: 2 }), w: 300, h: 48 },
        { left: 250, top: 452 },
    ),
    put(label("txtDes", "light", { w: 420, size: 18 }), { left: 500, top: 440 }),
);
