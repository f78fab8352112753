/*
 * Lays out the windows for treasures: the grid, the details of one, the pages that improve it, the
 * result of a wash and the choice of another. GRAIL_DETAIL_UI keeps an empty groupFunc of 470 x
 * 420 under its three tabs, and the level, wash and skill pages have exactly that size, so a
 * change to one size has to reach the others. The level and skill pages come from step, which
 * derives panel, chance, button and final text from y, left and right. Texts, pictures and costs
 * are filled in by code, which finds the parts by name.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { actions, board, centred, framed, popup, screen, tabs } from "../kit";
import { gold, icon, image, knob, slot, wood } from "../kitButtons";
import { bar, card, cardOn, field, heading, inset, listGround } from "../kitCells";
import { hidden, named, type Part, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** The grid lies at (80, 15) of its group, 740 x 430; a touch beside the window reaches the mask. */
export const GRAIL_UI = screen(
    { is: "image", key: "UI_SCREEN_BG5_jpg", touch: "self" },
    centred(
        popup("宝物", "XL", [
            put(
                {
                    ...named(
                        "groupMain",
                        stack(
                            put(inset(), { left: 66, top: 3, right: 66, bottom: 3 }),
                            put(named("groupNone", stack(words("还没有宝物，集市的欧冶婆婆会铸", "note", { size: 16 }))), {
                                left: 80,
                                top: 15,
                                right: 80,
                                bottom: 15,
                            }),
                        ),
                    ),
                    ...{ w: 900, h: 460 },
                },
                { left: 30, top: 52 },
            ),
        ]),
    ),
);

/**
 * The icon is centred, 32 + 96 + 32 = 160, and reaches down to 126 while the plinth starts at 118,
 * so it overlaps the plinth by 8 and looks as if it stood on it; the plinth has to come first in
 * the order. The glow is 170 wide and sticks out by 5 on both sides. imgOwner is the ground of
 * txtOwner but has its own name, so code has to show or hide the two together.
 */
export const GRAIL_ITEM = skin(
    160,
    198,
    { is: "image", key: "CARD_png" },
    put({ ...image("GLOW_png", 170, 150), alpha: 0.7 }, { centerX: 0, top: 6 }),
    put(image("PLINTH_png", 116, 28), { centerX: 0, top: 118 }),
    put(slot("imgIcon", 96), { left: 32, top: 30 }),
    put(label("txtName", "name", { w: 150 }), { centerX: 0, top: 160 }),
    put(image("HEADING_png", 110, 24, "imgOwner"), { left: 6, top: 8 }),
    put(label("txtOwner", "light", { w: 92, align: "left" }), { left: 16, top: 10 }),
);

/** The grail's picture stands where successes flash, at (100, 60). */
export const GRAIL_DETAIL_UI = skin(
    900,
    480,
    put(framed(936, 508, []), { left: -18, top: -14 }),
    put(board("宝物"), { centerX: 0, top: -28 }),
    put({ ...image("GLOW_png", 230, 190) }, { left: -15, top: -30 }),
    put(slot("imgIcon", 92), { left: 54, top: 14 }),
    put(label("txtName", "name", { w: 226, align: "left", size: 21 }), { left: 170, top: 36 }),
    put(label("txtOwner", "note", { w: 226, align: "left", size: 15 }), { left: 170, top: 70 }),
    put({ ...field(), w: 388, h: 166 }, { left: 8, top: 118 }),
    put({ ...heading("属性"), w: 200 }, { left: 18, top: 128 }),
    put(label("txtAtt", "text", { w: 356, h: 126, align: "left", valign: "top" }), { left: 26, top: 154 }),
    put({ ...card(), w: 388, h: 112 }, { left: 8, top: 292 }),
    put(label("txtSkillName", "price", { w: 356, align: "left", size: 16 }), { left: 24, top: 302 }),
    put(label("txtSkill", "text", { w: 356, h: 66, align: "left", valign: "top" }), { left: 26, top: 330 }),
    put(wood("btnOff", "取下", "L", 120), { left: 72, top: 414 }),
    put(gold("btnChange", "更换", "L", 120), { left: 212, top: 414 }),
    put(tabs("btnTab", ["升级", "洗练", "技能"]), { left: 574, top: 6 }),
    put({ is: "image", key: "PANEL_png", w: 492, h: 430 }, { left: 404, top: 40 }),
    put({ ...named("groupFunc", stack()), w: 470, h: 420 }, { left: 415, top: 46 }),
    put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 892, top: -26 }),
);

/** Code puts the costs and stones at `y`; the chance stands above, the main button below. At the highest level a text takes their place. */
const step = (y: number, left: number, right: number, action: string, done: string, ...parts: Part[]): SkinNode =>
    skin(
        470,
        420,
        put({ ...inset(), w: right - left + 24, h: 104 }, { left: left - 12, top: y - 12 }),
        stack(
            put(label("txtRate", "name", { w: 260, size: 17 }), { centerX: 0, top: y - 44 }),
            put(gold("btnOK", action), { centerX: 0, top: y + 108 }),
        ),
        put(
            hidden({
                ...named("groupMax", stack({ is: "image", key: "CARD_ON_png" }, words(done, "name", { size: 20 }))),
                ...{ w: right - left + 24, h: 104 },
            }),
            { left: left - 12, top: y - 12 },
        ),
        ...parts,
    );

/**
 * With y 183, left 83 and right 387 the panel is 387 - 83 + 24 = 328 wide, at left 71 and top 171.
 * Since 83 + 387 is the page width of 470, it stands in the middle. The chance lands at 183 - 44 =
 * 139, clear of the card that ends at 116, and the button at 183 + 108 = 291.
 */
export const GRAIL_LEVEL_UI = step(
    183,
    83,
    387,
    "升级",
    "已经升到顶",
    put({ ...card(), w: 330, h: 88 }, { centerX: 0, top: 28 }),
    put(label("txtLevel", "name", { w: 300, size: 20 }), { centerX: 0, top: 42 }),
    put(words("等级越高，属性越强", "note"), { centerX: 0, top: 80 }),
);

/**
 * The larger y makes room for the description: its field ends at 186, the chance follows at 199,
 * the panel at 231 and the button at 351. txtDes holds four lines of 26 in its 110; a longer text
 * would need a taller field and a larger y. The costs get a narrower panel here, 326 - 134 + 24 =
 * 216.
 */
export const GRAIL_SKILL_UI = step(
    243,
    134,
    326,
    "升级",
    "已经练到顶",
    put({ ...field(), w: 420, h: 168 }, { centerX: 0, top: 18 }),
    put(label("txtName", "name", { w: 380, size: 19 }), { centerX: 0, top: 32 }),
    put(label("txtDes", "text", { w: 380, h: 110, size: 16, line: 26, align: "left", valign: "top" }), { centerX: 0, top: 68 }),
);

/** Name and value over a bar. */
export const GRAIL_WASH_ITEM = skin(
    278,
    33,
    put(label("txtName", "text", { w: 110, align: "left" }), { left: 2, top: 0 }),
    put(label("txtAtt", "name", { w: 180, align: "right", size: 14 }), { right: 2, top: 0 }),
    put(bar("imgBar", 278, "GOLD", undefined, 12), { left: 0, top: 20 }),
);

/**
 * This page does without step, because its button stands beside the panel and it has no text for a
 * highest level. groupItem is as wide as GRAIL_WASH_ITEM, 278, and its 210 hold six rows of 33,
 * which take 198. The panel ends at 128 + 204 = 332, and the button begins at 348.
 */
export const GRAIL_WASH_UI = skin(
    470,
    420,
    put({ ...heading("现有的，括号里是最好的"), w: 300 }, { left: 96, top: 22 }),
    put(knob("btnDetail", "HELP"), { left: 400, top: 14 }),
    put({ ...named("groupItem", stack()), w: 278, h: 210 }, { left: 96, top: 62 }),
    put({ ...inset(), w: 204, h: 104 }, { left: 128, top: 298 }),
    put(gold("btnOK", "洗练", "M", 104), { left: 348, top: 329 }),
);

/** Code puts the old attributes at x 129 and the new ones at x 553, both from y 156. */
export const GRAIL_WASH_RESULT_UI = popup(
    "洗练结果",
    [796, 388],
    [
        put({ ...card(), w: 310, h: 274 }, { left: 113, top: 116 }),
        put({ ...cardOn(), w: 310, h: 274 }, { left: 537, top: 116 }),
        put({ ...heading("现在的"), w: 240 }, { left: 127, top: 126 }),
        put({ ...heading("新的"), w: 240 }, { left: 551, top: 126 }),
        put({ ...icon("game-icons:plain-arrow:gold", 48), rotation: -90, middle: true }, { left: 456, top: 226 }),
        put(actions(wood("btnKeep", "保留"), gold("btnChange", "换成新的")), { centerX: 0, top: 402 }),
    ],
    { close: null },
);

/**
 * The list is centred on the stage, 205 + 550 / 2 = 480, and is as wide as GRAIL_CHOOSE_ITEM; its
 * 410 show five rows of 80. groupNone lies over the list and is not hidden here, so code has to
 * hide it when there is something to choose.
 */
export const GRAIL_CHOOSE_UI = popup(
    "选择宝物",
    [640, 488],
    [
        listGround(205, 80, 550, 410),
        put({ ...named("groupNone", stack(words("包里没有宝物", "note", { size: 16 }))), w: 550, h: 60 }, { left: 205, top: 250 }),
    ],
    { close: "beside" },
);

/**
 * Both texts end at 88 + 320 = 408 and the button starts at 550 - 14 - 96 = 440, so they can grow
 * by 32 at most before they touch it. The frame is centred in the height, 8 + 64 + 8 = 80.
 */
export const GRAIL_CHOOSE_ITEM = skin(
    550,
    80,
    { is: "image", key: "CARD_png" },
    put(image("GOOD_COLOR_KUANG0_png", 64, 64, "imgKuang"), { left: 10, top: 8 }),
    put(slot("imgIcon", 52), { left: 16, top: 13 }),
    put(label("txtName", "name", { w: 320, align: "left", size: 17 }), { left: 88, top: 14 }),
    put(label("txtLimit", "text", { w: 320, align: "left" }), { left: 88, top: 44 }),
    put({ ...gold("btnOn", "佩戴", "M", 96), middle: true }, { right: 14, top: 19 }),
);
