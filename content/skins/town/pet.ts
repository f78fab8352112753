/*
 * Describes the window of the pets with its rows, soul cells and sheet of details. The window is
 * put together from four blocks: left is a list of parts already in the window's coordinates,
 * while middle, right and none are groups that get their size and place only in PET_UI. Parts
 * inside those three therefore count from the corner of their group. Order matters there:
 * landscape and plinth come before the middle, and the block for an owner without pets comes after
 * the other three to cover them.
 */
import { board, centred, framed, popup, screen, titleLabel, wayOut } from "../kit";
import { gold, icon, image, jade, knob, round, slot, wood } from "../kitButtons";
import { card, fact, field, glass, heading, inset } from "../kitCells";
import { hidden, named, type Part, put, row, skin, space, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** A word under what can be changed there. */
const care = (name: string, sign: string, title: string, face: "red" | "gold" | "silk" | "jade"): Part =>
    round(name, sign, title, face, 54);

/** What the lord hatches and breeds, above the pets that he has; code puts the list at (8, 36), 194 x 354. */
const left: Part[] = [
    put(
        named("groupTop", {
            ...row(round("btnHatch", "noto:egg", "孵化", "gold", 48), round("btnAltar", "noto:fire", "祭坛", "red", 48)),
            ...{ gap: 34, w: 210, h: 66 },
        }),
        { left: 27, top: 44 },
    ),
    put(
        {
            ...named(
                "groupLeft",
                stack(
                    put(inset(), { left: 0, top: 28, right: 0, bottom: 0 }),
                    put(row(words("我的宠物", "name"), label("txtNum", "note", { w: 74, align: "left" })), { left: 18, top: 2 }),
                ),
            ),
            ...{ w: 208, h: 398 },
        },
        { left: 27, top: 116 },
    ),
];

/** Ten stars that fill from the right; code moves them. */
const starRow = named(
    "groupStar",
    stack(...Array.from({ length: 10 }, (_, i) => put(image("LABEL_STAR_BG_png", 20, 20), { left: 20 * (9 - i), top: 0 }))),
);

/** The pet stands behind everything here, between its souls at y 50 and 124. */
const middle = named(
    "groupMid",
    stack(
        put({ ...glass(label("txtLevel", "light", { w: 60, size: 16 })), w: 96, h: 32 }, { centerX: 0, top: 8 }),
        put(round("btnDetail", "noto:scroll", "", "silk", 36), { left: 8, top: 6 }),
        put(image("IMG_ICON_UNLOCK_png", 34, 34, "btnLock"), { right: 8, top: 7 }),
        put({ ...words("在祭坛上", "bright", { size: 14 }), name: "txtAltar" }, { centerX: 0, top: 44 }),
        put(
            {
                ...glass({
                    ...row(icon("noto:crossed-swords", 22), words("战力", "light"), label("txtBR", "bright", { w: 90, align: "left" })),
                    gap: 6,
                }),
                ...{ w: 190, h: 32 },
            },
            { centerX: 0, top: 202 },
        ),
        put({ ...starRow, w: 200, h: 20 }, { left: 64, top: 248 }),
        put(image("BTN_ADD_png", 32, 34, "btnStar"), { left: 276, top: 241 }),
        put({ ...field(), w: 184, h: 92 }, { left: 0, top: 282 }),
        put(label("txtFlair", "text", { w: 172, h: 84, size: 13, line: 20, align: "left" }), { left: 10, top: 286 }),
        put({ ...field(), w: 184, h: 92 }, { left: 192, top: 282 }),
        put(label("txtLatent", "text", { w: 172, h: 88, size: 12, line: 17, align: "left" }), { left: 202, top: 284 }),
    ),
);

/**
 * The strip of buttons belongs to this group but starts under the middle one: 621 - 381 = 240 is
 * the left edge of the middle, and 240 + 691 = 931 is the right edge of this group. Move either
 * block in PET_UI and -381 and 691 must change with it. It starts at 44 + 380 = 424, 4 below the
 * end of the middle at 420. Hiding the group hides the buttons as well. btnBattle and btnRest lie
 * on top of each other in one stack of 112 x 50, so code has to show one at a time.
 */
const right = named(
    "groupRight",
    stack(
        put(
            {
                ...field(
                    fact("品质", "txtQuality", "noto:gem-stone"),
                    fact("阴阳", "txtNature", "noto:yin-yang"),
                    fact("成长", "txtGrow", "noto:seedling"),
                ),
                ...{ gap: 1, pad: 7, w: 310, h: 94 },
            },
            { left: 0, top: 0 },
        ),
        put({ ...card(), w: 310, h: 102 }, { left: 0, top: 100 }),
        put(label("txtSkillName", "price", { w: 282, align: "left" }), { left: 14, top: 108 }),
        put(label("txtSkill", "text", { w: 284, h: 62, size: 13, line: 19, align: "left", valign: "top" }), { left: 14, top: 132 }),
        put({ ...field(), w: 310, h: 166 }, { left: 0, top: 208 }),
        put({ ...heading("天赋"), w: 160 }, { left: 10, top: 216 }),
        put(label("txtTalent", "text", { w: 284, h: 122, size: 13, line: 19, align: "left", valign: "top" }), { left: 14, top: 244 }),
        // What can be done for the pet reaches below the middle, too.
        put(
            {
                ...inset({
                    ...row(
                        care("btnLevel", "noto:meat-on-bone", "喂食", "jade"),
                        care("btnGrow", "noto:seedling", "成长", "gold"),
                        care("btnFlair", "noto:flexed-biceps", "资质", "silk"),
                        care("btnLatent", "noto:key", "潜能", "red"),
                        care("btnSkill", "noto:open-book", "技能", "jade"),
                        care("btnTalent", "noto:sparkles", "天赋", "gold"),
                        space(2),
                        wood("btnFree", "放生", "M", 84),
                        { ...stack(gold("btnBattle", "出战", "L", 112), jade("btnRest", "休息", "L", 112)), w: 112, h: 50 },
                    ),
                    gap: 10,
                }),
                ...{ w: 691, h: 92 },
            },
            { left: -381, top: 380 },
        ),
    ),
);

/**
 * Covers the whole content of the window with a panel of its own, from (28, 44) and 904 wide, so
 * the blocks below need not be emptied when there is no pet. It is not hidden here: code has to
 * hide it as soon as there is a pet, or nothing else can be seen. btnHelp comes after it and stays
 * in reach above, at y 9.
 */
const none = named(
    "groupNone",
    stack(
        { is: "image", key: "PANEL_png" },
        put(image("GLOW_png", 340, 280), { centerX: 0, centerY: -40 }),
        put(round("btnFirst", "noto:nest-with-eggs", "", "jade", 130), { centerX: 0, centerY: -40 }),
        put(words("还没有宠物，点一下孵一只", "name", { size: 18 }), { centerX: 0, centerY: 72 }),
    ),
);

/** What a pet is and can still become; on wide stages in the middle. */
export const PET_UI = screen(
    centred(
        popup(
            "宠物",
            "XL",
            [
                ...left,
                put(image("LANDSCAPE_png", 376, 238), { left: 240, top: 44 }),
                put(image("PLINTH_png", 170, 38), { left: 343, top: 206 }),
                put({ ...middle, w: 376, h: 376 }, { left: 240, top: 44 }),
                put({ ...right, w: 310, h: 472 }, { left: 621, top: 44 }),
                put({ ...none, w: 904, h: 466 }, { left: 28, top: 44 }),
                put(knob("btnHelp", "HELP"), { left: 876, top: 9 }),
            ],
            { frame: "JADE" },
        ),
    ),
);

/**
 * As wide as the list, 194. The selected card follows the plain one in the same stack and starts
 * invisible, so a selection needs no more than showing it. The icon of 40 sits 4 inside the sides
 * of its frame of 48. The name's box runs to x 188, over the place of imgTip, which begins at 162;
 * that is why the sign stands lower, at y 30 beside the stars.
 */
export const PET_MENU_ITEM = skin(
    194,
    60,
    stack({ is: "image", key: "CARD_png" }, { is: "image", name: "imgSelect", key: "CARD_ON_png", visible: false }),
    put(image("GOOD_COLOR_KUANG0_png", 48, 48, "imgKuang"), { left: 7, top: 5 }),
    put(slot("imgIcon", 40), { left: 11, top: 8 }),
    put(label("txtName", "name", { w: 126, align: "left", size: 15 }), { left: 62, top: 8 }),
    put(image("LABEL_STAR_png", 18, 18), { left: 62, top: 32 }),
    put(label("txtStar", "note", { w: 40, align: "left" }), { left: 83, top: 32 }),
    put(icon("noto:crossed-swords", 22, "imgTip"), { right: 10, top: 30 }),
);

/**
 * Souls at y 50 and 124 are 74 apart, so this height of 64 leaves 10 between them. The dot starts
 * hidden and hangs 4 over the upper right corner; a parent that clips at the cell's edge would cut
 * it.
 */
export const PET_SOUL_ITEM = skin(
    64,
    64,
    image("GOOD_COLOR_KUANG0_png", 64, 64),
    put(slot("imgIcon", 50), { left: 7, top: 6 }),
    put(label("txtLevel", "count", { w: 54, align: "right", size: 13 }), { left: 5, top: 43 }),
    put(hidden(image("DOT_png", 18, 18, "imgTip")), { right: -4, top: -4 }),
);

export const PET_DETAIL_UI = skin(
    320,
    410,
    put(framed(320, 396, []), { left: 0, top: 14 }),
    put(board(titleLabel("txtName", 120)), { centerX: 0, top: 0 }),
    ...Array.from({ length: 7 }, (_, i) => put({ is: "image", key: "STRIPE_png", w: 264, h: 24 }, { left: 28, top: 60 + 50 * i })),
    put(label("txtAtt", "text", { w: 230, h: 326, size: 15, line: 25, align: "left", valign: "top" }), { left: 44, top: 61 }),
    wayOut({ centerX: 0, top: 418 }),
);
