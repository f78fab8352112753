/*
 * Describes the depot and the windows opened from it: the bag with its tabs, the details of the
 * selected thing, the choice of an amount or of a hero, and the bulk resolving of equipment and
 * tokens. The large window is assembled from parts that each bring their own size, so it only has
 * to place them. Cells, cards and options are separate skins, put by code at the points named in
 * the comments here. Several buttons in the details share a place, since which of them fit depends
 * on the kind of thing.
 */
import { actions, centred, popup, screen, tabs } from "../kit";
import { gold, image, jade, knob, red, slot, wood } from "../kitButtons";
import { card, cell, field, heading, inset } from "../kitCells";
import { column, hidden, hole, named, type Part, put, row, skin, space, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** A picture with its words, which shrinks as one. */
const plate = (name: string, text: Part, w: number): Part => ({
    ...named(name, stack({ is: "image", key: "BTN_WOOD_S_png" }, put(text, { centerX: 0, top: 5 }))),
    ...{ w, h: 32, middle: true },
});

/**
 * Hidden at first, so a tab shows no mark until code asks for one. The place is a plain number
 * within the bag and does not follow the tabs: when their order, width or start at 20 changes, the
 * 102 and 402 passed in have to change too.
 */
const dot = (name: string, left: number): Part => put(hidden(image("DOT_png", 18, 18, name)), { left, top: 4 });

/** Code puts the cells at (28, 53), 480 x 400. */
const bag: Part = {
    ...named(
        "groupMain",
        stack(
            put(inset(), { left: 18, top: 45, right: 0, bottom: 0 }),
            put(tabs("btnTab", ["道具", "杂物", "战斗", "信物", "装备"]), { left: 20, top: 10 }),
            dot("imgDotProp", 102),
            dot("imgDotToken", 402),
            put(
                { ...named("groupNone", stack(put(words("空空如也", "note", { size: 16 }), { centerX: 0, centerY: 0 }))), w: 480, h: 400 },
                { left: 28, top: 53 },
            ),
        ),
    ),
    ...{ w: 518, h: 461 },
};

/** The frame stays when nothing is selected, so it lies below all that comes and goes. */
const detail: Part = {
    ...stack(
        field(),
        put(words("点一件东西看看", "note"), { centerX: 0, centerY: 30 }),
        put(image("GOOD_COLOR_KUANG0_png", 80, 80, "imgKuang"), { left: 17, top: 14 }),
        put(
            {
                ...named(
                    "groupDetail",
                    stack(
                        put(slot("imgIcon", 62), { left: 9, top: 22 }),
                        put(label("txtName", "name", { w: 200, align: "left", size: 17 }), { left: 94, top: 12 }),
                        put(label("txtExtra", "note", { w: 244, h: 48, line: 22, align: "left", valign: "top", size: 14 }), {
                            left: 94,
                            top: 42,
                        }),
                        put(image("IMG_ICON_UNLOCK_png", 40, 40, "btnLock"), { left: 304, top: 10 }),
                        put(card(), { left: 0, top: 106, right: 0, bottom: 66 }),
                        put(label("txtDes", "text", { w: 318, h: 236, line: 22, align: "left", valign: "top" }), { left: 12, top: 116 }),
                        put(gold("btnEmploy", "招募", "M", 118), { left: 110, top: 300 }),
                        put(wood("btnSell", "卖掉", "M", 118), { left: 48, top: 362 }),
                        put(gold("btnUse", "使用", "M", 118), { left: 176, top: 362 }),
                        put(wood("btnResolve0", "分解", "M", 118), { left: 48, top: 362 }),
                        put(red("btnResolve1", "批量分解", "M", 118), { left: 176, top: 362 }),
                    ),
                ),
                ...{ w: 342, h: 416 },
            },
            { left: 17, top: 0 },
        ),
    ),
    ...{ w: 376, h: 416 },
};

/**
 * Sits in the strip above the details, from 596 to 746, well before the sort button at 816. Its
 * height of 32 is that of the button, which keeps the two level though their tops differ by 1.
 */
const room: Part = {
    ...row(words("装备", "note"), label("txtEquip", "name", { w: 90, align: "left" })),
    ...{ w: 150, h: 32, gap: 6 },
};

/** On wide stages in the middle. */
export const DEPOT_UI = screen(
    centred(
        popup("仓库", "XL", [
            put(bag, { left: 16, top: 46 }),
            put(detail, { left: 548, top: 91 }),
            put(room, { left: 596, top: 56 }),
            put(plate("btnSort", { ...words("按等级", "name", { size: 14, w: 90 }), name: "txtSort" }, 106), { left: 816, top: 55 }),
        ]),
    ),
);

/**
 * The cell is built without its own label, as the name goes below it and not over the picture.
 * That name is 96 wide and starts at -8, so it stands out by 8 on both sides; neighbours need at
 * least 16 between them, or long names meet. It ends at 81 + 17 = 98, the bottom of the skin. The
 * dot is hidden at first and sticks out 4 beyond the upper right corner.
 */
export const DEPOT_ITEM = skin(
    80,
    98,
    put(cell(80, { label: null }), { left: 0, top: 0 }),
    put(image("IMG_ICON_LOCK_png", 24, 24, "imgLock"), { left: 2, top: 2 }),
    put(hidden(image("DOT_png", 18, 18, "imgDot")), { right: -4, top: -4 }),
    put(label("txtName", "name", { w: 96, h: 17, size: 12 }), { left: -8, top: 81 }),
);

/**
 * Unlike the large window, this one gives its three children no places and leaves their
 * arrangement to the popup. The sizes written after each spread are what the rows have to go by: a
 * stack of picture and slot counts as 72 by 72, the number on its ground as 84 by 36. The number
 * lies between the buttons that lower and raise it, followed by the two shortcuts.
 */
export const DEPOT_AMOUNT_UI = popup("数量", "S", [
    row(
        {
            ...stack(image("GOOD_COLOR_KUANG0_png", 72, 72, "imgKuang"), put(slot("imgIcon", 56), { centerX: 0, centerY: 0 })),
            w: 72,
            h: 72,
        },
        {
            ...column(label("txtName", "name", { align: "left", size: 18 }), label("txtLeft", "note", { align: "left", size: 15 })),
            w: 180,
            h: 60,
        },
    ),
    row(
        knob("btnReduce", "REDUCE"),
        { ...stack(image("INPUT_png", 84, 36), label("txtChoose", "name", { size: 18 })), w: 84, h: 36 },
        knob("btnAdd", "ADD"),
        plate("btnTen", words("凑十", "name", { size: 14 }), 64),
        plate("btnAll", words("全部", "name", { size: 14 }), 64),
    ),
    actions(gold("btnOK", "确定")),
]);

/**
 * At 93 wide and 113 apart, the cards have 20 between them; four take 3 * 113 + 93 = 432 and fit
 * the popup's 540. The height of 100 is the one DEPOT_ONE_HERO_UI keeps free with space(100), so
 * the two must change together. The badge hangs 5 beyond the frame at the lower left and ends at
 * 68, just above the name at 70.
 */
export const DEPOT_ONE_HERO_ITEM = skin(
    93,
    100,
    put(image("HERO_COLOR_BG3_png", 63, 63, "imgBG"), { left: 15, top: 0 }),
    put(image("GOOD_COLOR_KUANG0_png", 63, 63, "imgKuang"), { left: 15, top: 0 }),
    put(slot("imgIcon", 49), { left: 22, top: 6 }),
    put(image("LABEL_MAIN_ATT0_png", 24, 24, "imgMain"), { left: 10, top: 44 }),
    put(label("txtName", "name", { w: 93, size: 15 }), { left: 0, top: 70 }),
);

/** Up to four cards, 113 apart. */
export const DEPOT_ONE_HERO_UI = popup(
    "请一位",
    [540, 290],
    [
        words("挑一位武将，他这就来。", "note", { size: 14 }),
        space(100),
        actions(gold("btnOK", "就他了")),
        put(hole("groupItem"), { centerX: 0, top: 214 }),
    ],
);

/**
 * The empty box is unnamed and stays as it is; code only shows or hides imgChoose, which lies
 * exactly over it. The label starts 8 after the box and ends at the skin's 140. In
 * TOKEN_RESOLVE_UI three such rows, 45 apart from y 187, end at 187 + 90 + 32 = 309, inside the
 * inset that ends at 320.
 */
export const RESOLVE_MENU_ITEM = skin(
    140,
    32,
    put(image("CHECK_BOX_png", 28, 28), { left: 0, top: 2 }),
    put(image("CHECK_png", 28, 28, "imgChoose"), { left: 0, top: 2 }),
    put(label("txt", "name", { w: 104, align: "left" }), { left: 36, top: 5 }),
);

/** Levels at (283, 132), the filters at (503, 85). */
export const EQUIP_RESOLVE_UI = popup(
    "批量分解",
    [524, 424],
    [
        put({ ...heading("先选等级"), w: 170 }, { left: 262, top: 100 }),
        put({ ...inset(), w: 200, h: 308 }, { left: 262, top: 124 }),
        put({ ...inset(), w: 200, h: 270 }, { left: 498, top: 124 }),
        put(words("锁住的和精炼过的都会留下", "note"), { left: 262, top: 442 }),
        put(knob("btnChange", "NEXT"), { left: 662, top: 86 }),
    ],
);

/**
 * Belongs at (503, 85) in EQUIP_RESOLVE_UI, and its numbers only make sense there. The heading at
 * (-5, 15) lands on (498, 100), flush with the inset and level with the heading of the levels. The
 * button lands on (538, 401), 7 below the inset and centred under it. What lies between heading
 * and button is left free for the filters, which code adds over the inset.
 */
export const EQUIP_RESOLVE_TYPE_ITEM = skin(
    200,
    350,
    put(
        {
            ...stack({ is: "image", key: "HEADING_png" }, put(label("txtType", "light", { w: 100, align: "left" }), { left: 11, top: 1 })),
            w: 150,
            h: 22,
        },
        { left: -5, top: 15 },
    ),
    put(gold("btnOK", "分解", "M", 120), { left: 35, top: 316 }),
);

/** Three options at (420, 187), 45 apart. */
export const TOKEN_RESOLVE_UI = popup(
    "分解信物",
    [400, 320],
    [
        put({ ...inset(), w: 200, h: 144 }, { left: 380, top: 176 }),
        put(words("锁住的会留下", "note"), { centerX: 0, top: 330 }),
        put(jade("btnOK", "全部分解"), { centerX: 0, top: 362 }),
    ],
);
