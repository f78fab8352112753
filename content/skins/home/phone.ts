/*
 * Draws the phone and its home tiles, and gives the apps their common page. PHONE_UI leaves an
 * empty "group" as large as the glass, and app() makes pages of just that size, with a tinted lid,
 * a title and a back button. That button is called btnClose like the one on the phone's body, but
 * belongs to another skin.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { screen } from "../kit";
import { icon, image, knob } from "../kitButtons";
import { hidden, hole, type Part, put, row, settled, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** The glass of the phone, at (85, 30) on the stage. */
const SCREEN = { w: 790, h: 480 };
/**
 * Spread it first, so that what follows wins: the tile's name gets size 15 and not 13.
 */
const CRISP = { colour: "#ffffff", size: 13 } as const;

/** It lies over all apps. */
const status: Part = {
    ...stack(
        put(label("txtTime", "text", { ...CRISP, w: 160, align: "left" }), { left: 22, top: 6 }),
        put(row(icon("noto:eye", 16), words("正在观看：一人", "text", CRISP)), { centerX: 0, top: 6 }),
        put(
            { ...row(words("烽火台", "text", CRISP), image("PHONE_SIGNAL_png", 24, 18), image("PHONE_BATTERY_png", 32, 18)), gap: 6 },
            { right: 20, top: 6 },
        ),
    ),
    w: SCREEN.w,
    h: 28,
};

/**
 * Order is depth: the status bar lies over the apps, and imgMask over both. The mask covers the
 * whole glass, so it must not take touches, or the apps beneath would get none.
 */
export const PHONE_UI = screen(
    put({ ...image("PHONE_BODY_png", 900, 524), touch: "self" }, { left: 35, top: 12 }),
    put(image("PHONE_CHARM_png", 44, 128), { left: 877, top: 330 }),
    put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 879, top: 30 }),
    put(hole("group", SCREEN.w, SCREEN.h), { left: 85, top: 30 }),
    put(status, { left: 85, top: 30 }),
    put({ ...image("PHONE_DARK_png", SCREEN.w, SCREEN.h, "imgMask"), touch: "none" }, { left: 85, top: 30 }),
);

/**
 * The name is 112 wide from -12, so its middle is at 44, under that of the icon.
 */
export const PHONE_ITEM = skin(
    88,
    112,
    put(image("ICON_PHONE1_png", 80, 80, "imgIcon"), { left: 4, top: 0 }),
    put(hidden(image("DOT_png", 20, 20, "imgTip")), { right: -2, top: -4 }),
    put(label("txtName", "text", { ...CRISP, size: 15, w: 112 }), { left: -12, top: 86 }),
);

/** The page of an app: what the parts say stands below its coloured lid, 70 high. */
export const app = (title: string | Part, colour: string, ...parts: Part[]): SkinNode =>
    settled(
        stack(
            { is: "image", key: "PHONE_PAGE_png", touch: "self" },
            put({ is: "image", key: "PHONE_LID_png", tint: colour, h: 70 }, { left: 0, right: 0, top: 0 }),
            put(typeof title === "string" ? words(title, "text", TITLE) : title, { centerX: 0, top: 32 }),
            put(knob("btnClose", "PREV"), { left: 14, top: 28 }),
            ...parts,
        ),
        SCREEN.w,
        SCREEN.h,
    );

/**
 * app() reads this only when it is called, so it may stand below; a call with a plain title
 * further up in this module would throw.
 */
export const TITLE = { colour: "#ffffff", size: 21, spacing: 3 } as const;

/** A white card under the parts. */
export const sheet = (w: number, h: number, ...parts: Part[]): Part => ({
    ...stack({ is: "image", key: "PHONE_CARD_png" }, ...parts),
    w,
    h,
});
