/*
 * Lays out the daily tasks window: a frame with two tabs and an empty group, the two pages that
 * fit that group, and the rows and chests that code adds to them. The frame and both pages take
 * their size from one constant, while places inside a page are fixed numbers counted from its top
 * left corner. The red dots on the tabs start hidden, those beside the page arrows do not. In the
 * VIP strip the five parts need 662 plus 40 for gaps, so the centred row leaves 24 free at each
 * end of its 750.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { centred, popup, screen, tabs } from "../kit";
import { gold, image, jade, knob, red } from "../kitButtons";
import { bar, card, field, inset } from "../kitCells";
import { hidden, hole, put, row, skin } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Shared by the group in the window and by both pages. Changing it does not move or stretch the
 * parts inside, which now reach 774 across and 450 down.
 */
const PAGE = { w: 784, h: 452 };

/** The pages are as high as the paper. */
export const WORK_UI: SkinNode = screen(
    { is: "image", key: "UI_SCREEN_BG6_jpg", touch: "self" },
    centred(
        popup(
            "日常",
            [860, 516],
            [
                put(tabs("btnTab", ["今日", "VIP"], 96, "BTN_TAB_UP_png", 34), { left: 88, top: 36 }),
                hidden(put(image("DOT_png", 18, 18, "imgDot0"), { left: 172, top: 31 })),
                hidden(put(image("DOT_png", 18, 18, "imgDot1"), { left: 272, top: 31 })),
                put(hole("groupMain", PAGE.w, PAGE.h), { left: 88, top: 64 }),
            ],
        ),
    ),
);

/** The tasks at the left; code puts the chests at x 540, from y 75, 87 apart. */
export const DAILY_UI: SkinNode = skin(
    PAGE.w,
    PAGE.h,
    put({ ...inset(), w: 516, h: 446 }, { left: 0, top: 4 }),
    put({ ...field(), w: 244, h: 446 }, { left: 530, top: 4 }),
    put(label("txtTotal", "name", { w: 230, size: 18 }), { left: 537, top: 28 }),
);

/**
 * The width is that of the sunken ground less its padding, 516 - 2 * 8 = 500. Texts lie beside the
 * card in the tree, not in it, so its column flow cannot move them.
 */
export const DAILY_ITEM: SkinNode = skin(
    500,
    44,
    card(),
    put(label("txtDes", "name", { w: 292, align: "left", size: 15 }), { left: 16, top: 11 }),
    put(label("txtScore", "price", { w: 84 }), { left: 310, top: 11 }),
    put(image("IMG_TIP_PROCESS_png", 72, 44, "imgTip"), { left: 408, top: 0 }),
);

/**
 * At 80 high and 87 apart, chests keep a gap of 7. The last argument of the button widens size S
 * from 76 to 90 and leaves its height at 32. The received mark covers the same spot as the button,
 * both centred on x 147.
 */
export const DAILY_BOX_ITEM: SkinNode = skin(
    226,
    80,
    card(),
    put(image("IMG_WORK_DAILY_BOX0_png", 64, 64, "imgBox"), { left: 10, top: 8 }),
    put(label("txtNeed", "name", { w: 110, size: 15 }), { left: 92, top: 10 }),
    put(gold("btnGet", "开箱", "S", 90), { left: 102, top: 38 }),
    put(image("IMG_TIP_GET_png", 82, 50, "imgGet"), { left: 106, top: 27 }),
);

/** Code puts the privileges at (66, 146) and the gift at (148, 377). */
export const VIP_UI: SkinNode = skin(
    PAGE.w,
    PAGE.h,
    put({ ...field(), w: 774, h: 74 }, { left: 0, top: 4 }),
    put(
        {
            ...row(
                image("VIP_ICON_ACTIVE_png", 78, 42, "imgIcon"),
                label("txtLevel", "name", { w: 70, size: 19 }),
                bar("imgBar", 190, "GOLD", "txtProcess", 22),
                label("txtNext", "note", { w: 220, h: 40, size: 14 }),
                red("btnPay", "去商城", "M"),
            ),
            ...{ w: 750, h: 60 },
        },
        { left: 12, top: 10 },
    ),
    put(label("txtNeed", "name", { w: 400, size: 18 }), { left: 187, top: 90 }),
    put({ ...inset(), w: 714, h: 246 }, { left: 30, top: 118 }),
    put(knob("btnPrev", "PREV"), { left: 4, top: 218 }),
    put(image("DOT_png", 18, 18, "imgDotPrev"), { left: 28, top: 212 }),
    put(knob("btnNext", "NEXT"), { left: 734, top: 218 }),
    put(image("DOT_png", 18, 18, "imgDotNext"), { left: 758, top: 212 }),
    put(words("这级的礼", "name"), { left: 46, top: 400 }),
    put(jade("btnGet", "领取", "M"), { left: 634, top: 390 }),
    put(image("IMG_TIP_GET_png", 92, 56, "imgGet"), { left: 640, top: 382 }),
);

/**
 * As wide as the inset's inside, 714 - 2 * 8 = 698. The tops differ because the heights do: 9 + 21
 * / 2 and 8 + 23 / 2 both give 19.5, so the three texts share a middle line.
 */
export const VIP_ITEM: SkinNode = skin(
    698,
    40,
    card(),
    put(label("txtNew", "price", { w: 34, text: "新" }), { left: 14, top: 9 }),
    put(label("txtTitle", "name", { w: 150, align: "left" }), { left: 56, top: 8 }),
    put(label("txtParam", "text", { w: 440, align: "left", size: 15 }), { left: 226, top: 9 }),
);
