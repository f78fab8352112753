/*
 * Builds one screen: a backdrop, a dark sheet to dim it, two empty groups, then title, bottom bar
 * and close button. `groupMain` and `groupPlayer` have the same size and place, so one pair of
 * coordinates means the same cell in both; move them together.
 */
import { board, screen, titleLabel } from "../kit";
import { image, jade, red } from "../kitButtons";
import { glass } from "../kitCells";
import { hole, named, type Part, put, stack } from "../kitLayout";
import { label } from "../kitText";

/**
 * The bar's parts are packed tightly: `txtLeft` runs from 34 to 184 and `btnAdd` starts at 186, so
 * a wider label would run under the button.
 */
const bottom: Part = {
    ...named(
        "groupBtm",
        stack(
            put({ ...glass(), w: 700, h: 72 }, { left: 0, top: 0 }),
            put(label("txtLeft", "light", { w: 150, h: 30, size: 20, align: "left" }), { left: 34, top: 21 }),
            put({ ...jade("btnAdd", "买步数", "M", 110), middle: true }, { left: 186, top: 15 }),
            put(label("txtNeed", "light", { w: 150, h: 30, size: 20 }), { left: 340, top: 21 }),
            put({ ...red("btnMove", "走过去", "L", 160), middle: true }, { left: 514, top: 11 }),
        ),
    ),
    w: 700,
    h: 72,
};

/** Code lays sixteen by six cells of 60 into `groupMain`. */
export const DXC_ENTER_UI = screen(
    put({ is: "image", key: "IMG_DXC_BG_jpg", touch: "self" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put({ is: "rect", colour: "#120a24", alpha: 0.45 }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(hole("groupMain", 960, 360), { centerX: 0, top: 94 }),
    put(hole("groupPlayer", 960, 360), { centerX: 0, top: 94 }),
    put(board(titleLabel("txtTitle", 260)), { centerX: 0, top: 0 }),
    put(bottom, { centerX: 0, bottom: 6 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 8 }),
);
