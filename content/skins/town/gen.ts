/*
 * Describes the errands page, one errand on it, and the window for helping an errand along. The
 * page holds an empty group of 720 x 270, which takes three items of GEN_ITEM. Item and window use
 * the same names, imgIcon, imgBar and txtNum, for the picture and the progress.
 */
import { popup } from "../kit";
import { gold, icon, image, knob, slot } from "../kitButtons";
import { bar, card, inset } from "../kitCells";
import { hidden, hole, named, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Three errands, 240 apart; icons fly from the button, 260 to 320 below the group's top, to their feet. */
export const GEN_UI = skin(
    900,
    400,
    put(knob("btnHelp", "HELP"), { left: 836, top: 28 }),
    put(hole("group", 720, 270), { left: 94, top: 34 }),
    put(row(icon("noto:hourglass-done", 24), label("txtTime", "name", { w: 200, align: "left" })), { left: 94, top: 326 }),
    put(gold("btnCollect", "跑腿", "L", 150), { left: 375, top: 318 }),
);

/**
 * At 232 wide and 240 apart, errands have 8 between them. The bar has a group of its own because
 * imgFinish, hidden at first, takes the same place: its y 182 to 248 encloses the bar's 198 to
 * 222. Both are centred on x 116, half of the item's width.
 */
export const GEN_ITEM = skin(
    232,
    260,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(slot("imgIcon", 200, 120), { left: 16, top: 18 }),
    put(label("txtName", "name", { w: 220, size: 17 }), { left: 6, top: 150 }),
    put(
        { ...named("groupBar", stack(put(bar("imgBar", 190, "GREEN", "txtNum", 24), { left: 0, top: 0 }))), w: 190, h: 24 },
        { left: 21, top: 198 },
    ),
    put(hidden(image("IMG_TIP_FINISH_png", 110, 66, "imgFinish")), { left: 61, top: 182 }),
);

/** The price stands at (546, 200). */
export const GEN_UNLOCK_UI = popup(
    "帮一把",
    [480, 320],
    [
        put(slot("imgIcon", 200, 120), { left: 276, top: 172 }),
        put(words("每帮一下", "note"), { left: 559, top: 176 }),
        put({ ...inset(), w: 420, h: 48 }, { left: 270, top: 306 }),
        put(bar("imgBar", 396, "GREEN", "txtNum", 24), { left: 282, top: 318 }),
        put(gold("btnOK", "动手", "L", 150), { left: 405, top: 370 }),
    ],
    { close: "beside" },
);
