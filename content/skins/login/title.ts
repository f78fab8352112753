/*
 * Builds the title screen in two variants from one function. The parts that differ come from
 * agreement; server and enter are built once and go into both. Scenery, warning and corner buttons
 * are placed against the screen itself, while logo, server and enter button sit in a 960 x 540
 * group in its middle, so they keep their distances on a wider screen.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { scenery, screen } from "../kit";
import { image, round } from "../kitButtons";
import { band } from "../kitCells";
import { hidden, hole, named, type Part, put, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * One line without a break, for the strip at the bottom: 42 characters at size 11.5 take about 483
 * of the 640 given to them. The strip is 22 high, so a second line would not fit.
 */
const WARNING = "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。";

/** The usual stage, in the middle of a wider one. */
const middle = (name: string, ...parts: Part[]): Part => put({ ...named(name, stack(...parts)), w: 960, h: 540 }, { centerX: 0, top: 0 });

/** Which server it will be, and the way to another one. */
const server: Part = {
    ...stack(
        { is: "image", key: "GLASS_png" },
        put({ is: "rect", colour: "#8aff4a", radius: 5, w: 10, h: 10 }, { left: 18, top: 12 }),
        put(label("txtServerID", "light", { w: 50, h: 34, size: 15 }), { left: 30, top: 0 }),
        put(label("txtServerName", "light", { w: 110, h: 34, size: 15, align: "left" }), { left: 82, top: 0 }),
        put({ ...named("btnServer", stack(words("换区", "bright", { size: 15 }))), w: 64, h: 34, middle: true }, { right: 0, top: 0 }),
    ),
    w: 236,
    h: 34,
};

/**
 * The height of 54 is tied to its neighbours: from 426 it ends at 480, with the server plate
 * ending 6 above it and the agreement beginning 4 below.
 */
const enter: Part = {
    ...named(
        "btnEnter",
        stack(
            { is: "image", key: "BTN_GOLD_png" },
            put(words("进入游戏", "name", { size: 25, colour: "#fffdf0", outline: "#7a3206", spacing: 2 }), { centerX: 0, centerY: -2 }),
        ),
    ),
    w: 212,
    h: 54,
    middle: true,
};

/** The label is part of the checkbox, so that both can be tapped. */
const agreement = (asked: boolean): Part[] => [
    put(
        {
            ...named(
                "btnAgree",
                stack(
                    put(image("CHECK_BOX_png", 26, 26), { left: 4, top: 4 }),
                    put(image("CHECK_png", 26, 26, "imgTip"), { left: 4, top: 4 }),
                ),
            ),
            w: asked ? 126 : 1,
            h: 34,
            visible: asked,
        },
        { left: 336, top: 484 },
    ),
    put(label("txtTip", "light", { w: 92, h: 34, align: "left" }), { left: asked ? 370 : 410, top: 484 }),
];

/**
 * The order of the parts is the order from back to front. groupScene comes right after the
 * background, so what is put into it stays behind the logo and the buttons. btnAccount starts
 * hidden and other code has to show it. When asked is false, btnAgree stays in the tree, invisible
 * and 1 wide, so a lookup of it or its imgTip still works, and txtTip moves from 370 to 410.
 */
const title = (asked: boolean): SkinNode =>
    screen(
        put(scenery("TITLE_BG_jpg", 1200), { centerX: 0, top: 0 }),
        put(hole("groupScene", 960, 540), { centerX: 0, top: 0 }),
        put({ is: "rect", colour: "#240e08", alpha: 0.62, h: 22 }, { left: 0, right: 0, bottom: 0 }),
        put(words(WARNING, "light", { size: 11.5, w: 640 }), { centerX: 0, bottom: 2 }),
        put(label("txtVersion", "light", { w: 80, size: 11.5, align: "left" }), { left: 10, bottom: 3 }),
        middle(
            "groupMain",
            put(image("TITLE_ROLE_png", 108, 121, "imgRole"), { left: 571, top: 206 }),
            put(image("LOGO_png", 560, 170), { left: 212, top: 8 }),
            put(
                { ...band(words("群英塔防 · 养成 · 攻城略地", "light", { size: 16, colour: "#ffe9b0", spacing: 3 })), w: 420, h: 28 },
                { centerX: 0, top: 160 },
            ),
            put(server, { centerX: 0, top: 386 }),
            put(enter, { centerX: 0, top: 426 }),
            ...agreement(asked),
        ),
        put(image("TITLE_AGE_png", 50, 62, "btnAge"), { left: 14, top: 14 }),
        put(round("btnNotice", "noto:loudspeaker", "公告"), { right: 14, top: 12 }),
        put(hidden({ ...named("btnAccount", round("", "noto:counterclockwise-arrows-button", "换号", "silk")), middle: true }), {
            right: 14,
            top: 88,
        }),
        put(label("txtAccount", "light", { w: 130, size: 15, align: "right" }), { right: 14, top: 158 }),
    );

/**
 * Both variants have the same part names, so code written for one finds its parts in the other.
 */
export const TITLE_UI = title(true);
/** Channel 200 asks for the agreement in its own login. */
export const TITLE_QS_UI = title(false);
