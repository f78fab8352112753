/*
 * Lays out a quiz in two steps: a popup that introduces it and offers the way in, then the game
 * screen with question, answers, countdown and next button. `groupTop` and `groupMain` are
 * separate named groups so that each can be moved whole, and positions inside them count from the
 * group. `groupItem`, for instance, sits at 20 in a group placed at 132, so the answers begin at
 * 152 on the screen. The countdown `groupSec` and `btnNext` start hidden, and code has to show
 * them when their turn comes.
 */
import { popup, screen } from "../kit";
import { gold, icon, image, red, slot } from "../kitButtons";
import { heading, inset } from "../kitCells";
import { hidden, hole, named, put, skin, stack } from "../kitLayout";
import { label } from "../kitText";

/** Code lays the goods into their group, every 88. */
export const SZQR_ENTER_UI = popup("舌战群儒", "M", [
    put({ ...inset(), w: 216, h: 172 }, { left: 174, top: 118 }),
    put(image("FUBEN_PREVIEW2_png", 194, 156), { left: 185, top: 126 }),
    put(label("txtDes", "text", { w: 374, h: 150, size: 18, line: 30, align: "left" }), { left: 412, top: 126 }),
    put({ ...heading("答完可能得到"), w: 200 }, { left: 174, top: 308 }),
    put(hole("groupDrop", 432, 80), { left: 176, top: 340 }),
    put(red("btnEnter", "进入", "L", 190), { left: 592, top: 414 }),
]);

/** The question slides in from above, the answers from below; code lays those every 63. */
export const SZQR_GAME_UI = screen(
    put(
        {
            ...named(
                "groupTop",
                stack(
                    put({ is: "image", key: "FRAME_WOOD_png", w: 776, h: 104 }, { left: -8, top: -5 }),
                    put(slot("imgIcon", 82), { left: 26, top: -2 }),
                    put(label("txtQuestion", "name", { w: 600, h: 76, size: 20, line: 28, align: "left" }), { left: 134, top: 5 }),
                ),
            ),
            w: 760,
            h: 90,
        },
        { left: 100, top: 24 },
    ),
    put(
        {
            ...named(
                "groupMain",
                stack(
                    put(hole("groupItem", 560, 252), { left: 200, top: 20 }),
                    hidden(
                        put(
                            {
                                ...named(
                                    "groupSec",
                                    stack(
                                        { is: "image", key: "GLASS_png" },
                                        put(icon("noto:hourglass-done", 64), { left: 28, top: 12 }),
                                        put(label("txtSec", "great", { w: 120, size: 40 }), { left: 0, top: 74 }),
                                    ),
                                ),
                                w: 120,
                                h: 140,
                            },
                            { left: 792, top: 74 },
                        ),
                    ),
                    hidden(put(gold("btnNext", "下一题", "L", 170), { left: 395, top: 298 })),
                ),
            ),
            w: 960,
            h: 400,
        },
        { left: 0, top: 132 },
    ),
);

/**
 * One answer, 56 high. At a step of 63 there is a gap of 7 between answers, and four of them end
 * at 3 x 63 + 56 = 245, inside the 252 of `groupItem`; a fifth would run into `btnNext`. The
 * hidden `imgChoose` comes after the plain card but before the labels, so showing it changes the
 * card without covering the text. `txtResult` starts at 494, past the end of `txtAnswer` at 470.
 */
export const SZQR_GAME_ITEM = skin(
    560,
    56,
    { is: "image", key: "CARD_png" },
    hidden({ is: "image", name: "imgChoose", key: "CARD_ON_png" }),
    put(label("txtAnswer", "name", { w: 440, h: 56, size: 20, align: "left" }), { left: 30, top: 0 }),
    put(label("txtResult", "name", { w: 50, h: 56, size: 28 }), { left: 494, top: 0 }),
);
