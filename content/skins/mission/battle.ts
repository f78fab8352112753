/*
 * Describes what is laid over a battle and the popups around it: the status display, the progress
 * of training, the orders, the star goals, the countdown, the pause and the first look at a new
 * enemy. The popups with explicit positions count from the corner of the 960 x 540 stage, not from
 * their own panel: btnClose in ROLE_SHOW_UI has its middle at 405 + 75 = 480. In the status
 * display txtTitle and txtTime overlap, as do btnOrder1 and its seconds in txtOrder1, so what is
 * visible there has to be chosen by code.
 */
import { board, popup } from "../kit";
import { gold, icon, image, round, slot, wood } from "../kitButtons";
import { bar, glass, portrait } from "../kitCells";
import { column, hole, named, type Part, put, row, skin, space, stack } from "../kitLayout";
import { digits, label, words } from "../kitText";

/** A round button of the battle, with its word over its lower rim. */
const command = (name: string, sign: string, word: string, face: "red" | "gold" | "silk", left: number): Part =>
    put(round(name, sign, word, face, 46), { left, top: 0 });

/**
 * Counted from the right edge but numbered from left to right: imgState0 has 70 + 42 = 112 to its
 * right, imgState1 has 91 and imgState2 has 70. A step of 21 with pictures 20 wide leaves 1
 * between them. The row ends at 31 + 20 = 51, still on the glass plate, which reaches down to 55.
 */
const states = [0, 1, 2].map((i): Part => put(image("LABEL_STAR_BG_png", 20, 20, `imgState${i}`), { right: 70 + 21 * (2 - i), top: 31 }));

/** A time that runs. */
const seconds = (name: string, w: number, size: number, edge = 3): Part => digits(name, "count", { w, size, edge, align: "center" });

/** Fills the stage: the dial turns at its upper right corner, orders and challenge stand over the bottom bar. */
export const BATTLE_MISSION_UI = skin(
    960,
    540,
    put({ ...glass(), w: 218, h: 50 }, { right: 38, top: 5 }),
    put(image("BTN_PAUSE_png", 48, 50, "btnOption"), { right: 260, top: 4 }),
    put(image("ROUND 46 silk noto:star", 46, 50, "btnStar"), { right: 206, top: 5 }),
    // a long title needs the place of the time, which runs only where stars are won
    put(label("txtTitle", "bright", { w: 136, h: 22, align: "left" }), { right: 62, top: 8 }),
    put(seconds("txtTime", 46, 14), { right: 64, top: 10 }),
    ...states,
    put(
        {
            ...named(
                "groupWave",
                stack(
                    put(hole("groupSeq", 0, 0), { left: 200, top: 31 }),
                    put(label("txtWave", "light", { w: 60, h: 20, align: "left" }), { left: 44, top: 31 }),
                ),
            ),
            w: 236,
            h: 62,
        },
        { right: 6, top: 0 },
    ),
    put(
        {
            ...named(
                "groupOrder",
                stack(
                    command("btnOrder0", "noto:scroll", "军令", "gold", 0),
                    command("btnOrder1", "noto:postal-horn", "叫阵", "red", 66),
                    put(seconds("txtOrder1", 54, 24, 4), { left: 66, top: 6 }),
                ),
            ),
            w: 122,
            h: 58,
        },
        { centerX: 406, top: 398 },
    ),
);

/**
 * A sign with its number beside it, 25 + 40 = 65 wide in all. BATTLE_TRAIN_UI sets two of them at
 * 90 and 158: the first ends at 155, 3 before the second, and the second ends at 223, 9 before
 * btnStop. A wider number would run into its neighbour, so the positions have to be changed along
 * with it.
 */
const cost = (sign: string, name: string, left: number): Part[] => [
    put(image(sign, 22), { left, top: 32 }),
    put(label(name, "count", { w: 40, h: 20, align: "left" }), { left: left + 25, top: 33 }),
];

/** Its left end lies beside the stage. */
export const BATTLE_TRAIN_UI = skin(
    280,
    84,
    put({ is: "image", key: "NOTE_png", w: 274, h: 80, touch: "self" }, { left: 0, top: 0 }),
    put(portrait(60), { left: 22, top: 10 }),
    put(label("txtName", "light", { w: 130, h: 22, size: 16, align: "left" }), { left: 92, top: 7 }),
    ...cost("ICON_WOOD_png", "txtWood", 90),
    ...cost("ICON_MINE_png", "txtMine", 158),
    put(bar("imgBar", 136, "GOLD", undefined, 14), { left: 92, top: 58 }),
    put(image("BTN_CLOSE_png", 36, 38, "btnStop"), { left: 232, top: 20 }),
);

/** Code stacks the rows around the middle of the stage's height, and fits ground, frame and title to them. */
export const BATTLE_ORDER_UI = skin(
    320,
    540,
    put({ is: "image", name: "imgFrame", key: "FRAME_RED_png", w: 316, h: 480, touch: "self" }, { left: 0, top: 30 }),
    put({ is: "image", name: "imgBG", key: "INSET_png", w: 264, h: 426 }, { left: 26, top: 57 }),
    put(hole("groupItem", 252, 396), { left: 32, top: 72 }),
    put({ ...board("军令"), name: "groupTitle" }, { left: 53, top: 17 }),
    put({ is: "button", name: "btnClose", key: "BTN_CLOSE_png", w: 40, h: 42 }, { left: 276, top: 24 }),
);

/**
 * As wide as groupItem in BATTLE_ORDER_UI, whose height of 396 holds nine rows of 44. The card is
 * 42 high and begins at 1, so rows set edge to edge still show 2 between their cards. The two
 * buttons take 160 to 200 and 206 to 246; the name ends at 158, just before them.
 */
export const BATTLE_ORDER_ITEM = skin(
    252,
    44,
    put({ is: "image", key: "CARD_png", w: 252, h: 42 }, { left: 0, top: 1 }),
    put(slot("imgIcon", 34), { left: 8, top: 5 }),
    put(label("txtName", "name", { w: 108, h: 24, size: 17, align: "left" }), { left: 50, top: 10 }),
    put(image("BTN_ORDER_BACK_UP_png", 40, 40, "btnBack"), { left: 160, top: 2 }),
    put(image("BTN_ORDER_ATTACK_UP_png", 40, 40, "btnAttack"), { left: 206, top: 2 }),
);

/**
 * One goal with its star. The number goes into both names, so imgStar1 and txtStar1 belong
 * together. The gap stands after the spread and replaces whatever row sets. Sign, gap and text
 * need 36 + 10 + 370 = 416 of the popup's 480.
 */
const goal = (i: number): Part => ({
    ...row(image("LABEL_STAR_BG_png", 36, 36, `imgStar${i}`), label(`txtStar${i}`, "text", { w: 370, h: 40, size: 17, align: "left" })),
    gap: 10,
});

/**
 * The tick imgTip lies exactly over the box btnTip and is a separate picture, so the choice is
 * shown by making the tick visible or not, while the button below remains. Both are placed by
 * position, so their stack is given its 32 x 32 by hand to stand in the row beside the words. With
 * close set to null, btnClose is the button named for leaving.
 */
export const BATTLE_STAR_UI = popup(
    "三星目标",
    [480, 300],
    [
        column(goal(0), goal(1), goal(2)),
        row(
            {
                ...stack(
                    put({ is: "button", name: "btnTip", key: "CHECK_BOX_png", w: 32, h: 32 }, { left: 0, top: 0 }),
                    put(image("CHECK_png", 32, 32, "imgTip"), { left: 0, top: 0 }),
                ),
                w: 32,
                h: 32,
            },
            words("开战时别再提醒", "note", { size: 15 }),
            space(30),
            gold("btnClose", "开战", "L", 130),
        ),
    ],
    { close: null },
);

/** The clip with the seconds stands at (127, 32) in the group. */
export const BATTLE_COUNT_UI = skin(
    960,
    540,
    put({ is: "image", name: "imgRed", key: "ALARM_png" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...named("group", stack(put(words("快派武将进营！", "great", { size: 24 }), { centerX: 0, top: 76 }))),
            w: 254,
            h: 120,
            middle: true,
        },
        { centerX: 0, top: 150 },
    ),
);

/** Code puts the settings at (296, 173), every 48. */
export const MISSION_PAUSE_UI = popup(
    "暂停",
    [430, 434],
    [
        put(icon("noto:teapot", 52), { left: 300, top: 112 }),
        put(words("两军各退一步，先喝口茶。", "text", { size: 16 }), { left: 362, top: 128 }),
        put(image("BTN_HELP_png", 36, 38, "btnHelp"), { left: 622, top: 120 }),
        put(wood("btnQuit", "退兵", "L", 140), { left: 322, top: 424 }),
        put(gold("btnBack", "再战", "L", 140), { left: 498, top: 424 }),
    ],
    { close: null },
);

/** As wide as its place. */
export const MISSION_PAUSE_ITEM = skin(
    368,
    44,
    { is: "image", key: "CARD_png" },
    put(label("txt", "name", { w: 140, h: 24, size: 17, align: "left" }), { left: 18, top: 10 }),
    put(image("CHECK_BOX_png", 30, 30), { right: 16, top: 7 }),
    put(image("CHECK_png", 30, 30, "img"), { right: 16, top: 7 }),
);

/** Code lets the new enemy stand at (480, 224). */
export const ROLE_SHOW_UI = popup(
    "新的对手",
    [480, 390],
    [
        put(image("LANDSCAPE_LOW_png", 380, 130), { left: 290, top: 116 }),
        put(label("txtName", "name", { w: 400, h: 28, size: 21 }), { left: 280, top: 254 }),
        put(label("txtDes", "text", { w: 400, h: 50, size: 16, line: 23 }), { left: 280, top: 284 }),
        put(label("txtTip", "note", { w: 400, h: 44, size: 16, line: 22 }), { left: 280, top: 340 }),
        put(gold("btnClose", "迎战", "L", 150), { left: 405, top: 400 }),
    ],
    { close: null },
);

/** What the boss says, at the right edge. */
export const MISSION_EVENT_DIALOG_UI = skin(
    320,
    88,
    { is: "image", key: "GLASS_png" },
    put(image("GOOD_COLOR_KUANG5_png", 70, 70), { left: 10, top: 9 }),
    put(slot("imgIcon", 60), { left: 15, top: 14 }),
    put(label("txtDialog", "light", { w: 220, h: 70, size: 16, line: 22, align: "left" }), { left: 90, top: 9 }),
);
