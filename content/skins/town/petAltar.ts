/*
 * Describes the screen of the altars, one altar on it, the window for starting and following a
 * hatching there, and the small window for choosing a kind. The screen itself has a background, a
 * title and buttons; the altars are separate items that code adds. In the detail window btnOK and
 * btnSpeed overlap around y 410, so they belong to different states of an altar and should not be
 * shown together.
 */
import { board, popup, screen, titleLabel } from "../kit";
import { gold, icon, image, knob, slot } from "../kitButtons";
import { bar, glass, inset } from "../kitCells";
import { hole, named, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Three altars, 292 apart; on wide stages in the middle. */
export const PET_ALTAR_UI = screen(
    { is: "image", key: "PET_ALTAR_BG_jpg", touch: "self" },
    put(board("祭坛"), { left: 12, top: 6 }),
    put(knob("btnHelp", "HELP"), { right: 64, top: 10 }),
    put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { right: 12, top: 8 }),
);

/**
 * The altar and its name plate stay the same in every state; what changes lies in "group" and
 * "groupLock". Both take the space above the altar and neither is hidden here, so code has to
 * choose. groupEgg keeps shell and picture together: the picture of 64 at left 34 has its middle
 * at 66, half of 132. The egg ends at y 10 + 40 + 132 = 182 and so stands 32 deep in the altar's
 * picture, which begins at 150 and must come first.
 */
export const PET_ALTAR_ITEM = skin(
    270,
    380,
    put(image("PET_ALTAR_png", 250, 190, "imgBG"), { left: 10, top: 150 }),
    put({ ...glass(label("txtName", "bright", { w: 120, size: 18 })), w: 150, h: 36 }, { centerX: 0, top: 344 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put({ ...image("GLOW_png", 240, 200) }, { centerX: 0, top: 0 }),
                    put(
                        {
                            ...named(
                                "groupEgg",
                                stack(put(icon("noto:egg", 132), { left: 0, top: 0 }), put(slot("imgIcon", 64), { left: 34, top: 44 })),
                            ),
                            ...{ w: 132, h: 132 },
                        },
                        { centerX: 0, top: 40 },
                    ),
                    put({ ...words("", "bright", { size: 18 }), name: "txtTime", w: 200 }, { centerX: 0, top: 10 }),
                    put(image("DOT_png", 26, 26, "imgDot"), { left: 190, top: 40 }),
                ),
            ),
            ...{ w: 270, h: 200 },
        },
        { left: 0, top: 10 },
    ),
    put(
        {
            ...named(
                "groupLock",
                stack(
                    put(icon("noto:locked", 64), { centerX: 0, top: 0 }),
                    put(label("txtLock", "light", { w: 200, size: 18 }), { centerX: 0, top: 70 }),
                ),
            ),
            ...{ w: 200, h: 100 },
        },
        { centerX: 0, top: 100 },
    ),
);

/** The kind at (276, 120), the stones at (604, 120). */
export const PET_ALTAR_DETAIL_UI = popup(
    titleLabel("txtTitle", 120),
    [720, 440],
    [
        put(image("GLOW_png", 260, 200), { centerX: 0, top: 76 }),
        put(icon("noto:egg", 108), { centerX: 0, top: 112 }),
        put(words("想要的宠物", "note"), { left: 283, top: 204 }),
        put(label("txtRate", "name", { w: 180, size: 17 }), { centerX: 0, top: 222 }),
        put({ ...inset(), w: 640, h: 88 }, { centerX: 0, top: 252 }),
        put({ ...hole("group", 620, 68) }, { centerX: 0, top: 262 }),
        put(label("txtNeed", "name", { w: 400 }), { centerX: 0, top: 344 }),
        put(row(icon("noto:hourglass-done", 26), bar("imgBar", 420, "GOLD", "txtBar", 22)), { centerX: 0, top: 372 }),
        put(gold("btnOK", "开坛", "L", 180), { centerX: 0, top: 412 }),
        put(image("ROUND 50 gold noto:high-voltage", 50, 54, "btnSpeed"), { left: 380, top: 408 }),
        put(label("txtMoney", "name", { w: 180, align: "left", size: 17 }), { left: 440, top: 422 }),
    ],
);

/**
 * imgAdd lies in the middle of the cell, over the icon, and is visible at first; once the cell is
 * filled, code has to hide it. The label comes last so that it can be read over both.
 */
export const PET_ADD_ITEM = skin(
    80,
    80,
    image("GOOD_COLOR_KUANG0_png", 80, 80),
    put(slot("imgIcon", 64), { left: 8, top: 7 }),
    put(image("BTN_ADD_png", 40, 42, "imgAdd"), { left: 20, top: 18 }),
    put(label("txtLabel", "count", { w: 68, align: "right", size: 16 }), { left: 6, top: 54 }),
);

/** Three kinds from (287, 190), 134 apart. */
export const PET_ALTAR_CHOOSE_UI = popup("想要哪只", [480, 260], [], { close: "beside" });

/**
 * Three of these, 134 apart from x 287, end at 287 + 268 + 118 = 673 and are centred on 480.
 * Frame, picture and lock all have their middle at x 59. The lock covers the picture and is
 * visible until code hides it.
 */
export const PET_ALTAR_CHOOSE_ITEM = skin(
    118,
    150,
    { is: "image", key: "CARD_png" },
    put(image("GOOD_COLOR_KUANG5_png", 90, 90), { left: 14, top: 12 }),
    put(slot("imgIcon", 74), { left: 22, top: 19 }),
    put(icon("noto:locked", 50, "imgLock"), { left: 34, top: 30 }),
    put(label("txtName", "name", { w: 112 }), { left: 3, top: 114 }),
);
