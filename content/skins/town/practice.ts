/*
 * Builds the layouts for swapping and training hero levels: a 900 x 400 page, a cell for each of
 * its two halves, and a popup for choosing a hero with a cell of its own. The constants are plain
 * descriptions, made once when the module loads, and hold no game state. Parts whose text, picture
 * or state can change carry a name, while fixed decoration mostly has none. What belongs together
 * sits in one named group, such as groupMain or groupLock, so that a single switch can show or
 * hide it.
 */
import { popup } from "../kit";
import { gold, icon, image, jade, knob } from "../kitButtons";
import { card, field, heading, listGround, portrait } from "../kitCells";
import { hole, named, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Who changes levels from (28, 96); places of practice from (288, 94), 198 x 144 apart. */
export const PRACTICE_UI = skin(
    900,
    400,
    put({ ...field(), w: 262, h: 348 }, { left: 20, top: 28 }),
    put({ ...heading("换等级"), w: 150 }, { left: 30, top: 40 }),
    put(words("两位武将，等级对调", "note"), { left: 44, top: 70 }),
    put(icon("game-icons:cycle:gold", 28), { left: 137, top: 150 }),
    put(
        { ...named("groupMoney", row(image("ICON1001_png", 28), label("txtMoney", "price", { w: 70, align: "left", size: 18 }))), w: 120 },
        { left: 91, top: 264 },
    ),
    put(gold("btnSwap", "对调", "L", 140), { left: 81, top: 306 }),
    put(label("txtTitle", "name", { w: 130, size: 20, align: "left" }), { left: 296, top: 46 }),
    put(hole("groupNeed", 200, 60), { left: 450, top: 28 }),
    put(jade("btnLevel", "升级", "M", 100), { left: 676, top: 38 }),
    put(knob("btnHelp", "HELP"), { left: 838, top: 38 }),
);

/**
 * The frame and the add sign stay outside "group", so they remain as an empty place when the group
 * with the hero's data is hidden. Portrait and frame are both 80 wide at (14, 12), so the portrait
 * covers the frame exactly; move one and the other must follow. The group is given the full 108 x
 * 150 of the cell, and its labels leave 2 on either side: 2 + 104 + 2 = 108.
 */
export const PRACTICE_SWAP_ITEM = skin(
    108,
    150,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(image("GOOD_COLOR_KUANG0_png", 80, 80), { left: 14, top: 12 }),
    put(image("BTN_ADD_png", 40, 42, "imgAdd"), { left: 34, top: 30 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(portrait(80), { left: 14, top: 12 }),
                    put(label("txtName", "name", { w: 104 }), { left: 2, top: 96 }),
                    put(label("txtLevel", "price", { w: 104, size: 16 }), { left: 2, top: 120 }),
                ),
            ),
            ...{ w: 108, h: 150 },
        },
        { left: 0, top: 0 },
    ),
);

/** The hero stands at (97, 98). */
export const PRACTICE_EXP_ITEM = skin(
    194,
    140,
    put({ is: "image", key: "CARD_png", name: "imgBG" }, { left: 0, top: 0, right: 0, bottom: 0 }),
    put(
        {
            ...named(
                "groupMain",
                stack(
                    put({ ...image("RAYS_png", 116, 116, "imgTween"), alpha: 0.8 }, { left: 39, top: 14 }),
                    put(image("BTN_ADD_png", 44, 46, "imgAdd"), { left: 75, top: 46 }),
                    put(label("txtName", "name", { w: 186 }), { left: 4, top: 6 }),
                    put(label("txtStatus", "note", { w: 188 }), { left: 3, top: 114 }),
                ),
            ),
            ...{ w: 194, h: 140 },
        },
        { left: 0, top: 0 },
    ),
    put(
        {
            ...named(
                "groupLock",
                stack(
                    put(image("IMG_ICON_LOCK_png", 48, 48), { centerX: 0, top: 30 }),
                    put(label("txtLock", "name", { w: 186 }), { left: 4, top: 92 }),
                ),
            ),
            ...{ w: 194, h: 140 },
        },
        { left: 0, top: 0 },
    ),
);

/** Heroes stand at (202, 108), 560 x 350. */
export const HERO_CHOOSE_UI = popup(
    "选一位武将",
    [640, 440],
    [
        listGround(202, 108, 560, 350),
        put(
            {
                ...named(
                    "groupNone",
                    stack(
                        put(icon("noto:empty-nest", 64), { centerX: 0, top: 0 }),
                        put(words("眼下没有合适的武将。", "text", { size: 16 }), { centerX: 0, top: 78 }),
                    ),
                ),
                ...{ w: 400, h: 110 },
            },
            { left: 280, top: 220 },
        ),
    ],
    { close: "beside" },
);

/**
 * The portrait is centred: 9 + 80 + 9 = 98. The name has room for two lines, as 2 x 21 = 42 fits
 * its height of 46, and it ends at 92 + 46 = 138, inside the cell's 146. Five of these cells take
 * 490 of the list's 560, which leaves 70 for the gaps between them.
 */
export const HERO_CHOOSE_ITEM = skin(
    98,
    146,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(portrait(80), { left: 9, top: 8 }),
    put(label("txtName", "name", { w: 94, h: 46, size: 15, line: 21 }), { left: 2, top: 92 }),
);
