/*
 * Builds the map of dungeons and the entry window for the different kinds, together with the items
 * that code repeats in them. The map is a wide group inside a horizontal scroller, while the title
 * and buttons lie outside it and stay in place as it moves. Entry windows share a few helpers: one
 * frames a picture, one shows the price over the button, one draws a boss portrait. Drops, floors,
 * cards and levels are laid by code, so the free space in a window and the size of its item belong
 * together. Helpers must stay above the windows that call them, since those are built on load.
 */
import { board, popup, screen, tabs, titleLabel } from "../kit";
import { amount, gold, icon, image, jade, knob, red, round, slot, wood } from "../kitButtons";
import { field, heading, inset, listGround } from "../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * The size of an island's picture, shared by the map item and the entry window so that the same
 * picture appears equally large in both. The offsets around it are not derived from it. In the
 * entry window the inset of 216 x 172 leaves 11 at the sides and 8 above and below, and on the map
 * the plaque's left of 33 is (194 - 128) / 2. After a change here, the inset, the plaque, the
 * name, the status and the lock all have to be placed again by hand, or they will sit off centre.
 */
const [ISLAND_W, ISLAND_H] = [194, 156];

/** The map scrolls; the currencies stand at its upper right. */
export const SCENE_FUBEN_UI = screen(
    put(
        {
            is: "scroller",
            name: "scroller",
            scroll: "horizontal",
            children: [
                put(
                    { ...named("group", stack(put({ is: "image", key: "FUBEN_MAP_BG_jpg" }, { left: 0, top: 0 }))), w: 1600, h: 540 },
                    { left: 0, top: 0 },
                ),
            ],
        },
        { left: 0, top: 0, right: 0, bottom: 0 },
    ),
    put(board("秘境"), { left: 12, top: 6 }),
    put(round("btnRank", "noto:trophy", "排行", "gold"), { right: 14, bottom: 10 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 8 }),
);

/**
 * The group holds the picture, the plaque and the name, while the lock and the status are its
 * siblings, so code can change the island as a whole without touching those two. The plaque starts
 * at 140 and the picture ends at 156, so it covers the lowest 16 of the picture; it has to come
 * later in the stack for that. The lock is centred on the picture, not on the item: (194 - 44) / 2
 * = 75 and (156 - 44) / 2 = 56. It is not wrapped in hidden, so an open dungeon needs code to take
 * it away.
 */
export const SCENE_FUBEN_ITEM = skin(
    ISLAND_W,
    202,
    put(
        {
            ...named(
                "group",
                stack(
                    put(slot("imgBG", ISLAND_W, ISLAND_H), { left: 0, top: 0 }),
                    put({ is: "image", key: "PLAQUE_png", w: 128, h: 34 }, { left: 33, top: 140 }),
                    put(label("txtName", "bright", { w: 120, h: 26, size: 17 }), { left: 37, top: 143 }),
                ),
            ),
            w: ISLAND_W,
            h: 176,
        },
        { left: 0, top: 0 },
    ),
    put(image("IMG_ICON_LOCK_png", 44, 44, "imgLock"), { left: 75, top: 56 }),
    put(label("txtStatus", "light", { w: 120, size: 15 }), { left: 37, top: 175 }),
);

/** The field of a dungeon as a picture in the window, with an edge round it. */
const view = (key: string, w: number, h: number, ...parts: Part[]): Part => ({
    ...stack({ is: "rect", colour: "#5a2d14", radius: 9 }, put({ is: "image", key, w: w - 6, h: h - 6 }, { left: 3, top: 3 }), ...parts),
    w,
    h,
});

/** What the next entry costs, over the button. */
const cost = (left: number, top: number, w = 190): Part =>
    put({ ...row(icon("own:ingot", 26), label("txtNeed", "price", { w: 70, size: 18, align: "left" })), w, h: 30, gap: 6 }, { left, top });

/** Code lays the drops into their group, every 88. */
export const FUBEN_ENTER_UI = popup(titleLabel("txtTitle"), "M", [
    put({ ...inset(), w: 216, h: 172 }, { left: 174, top: 118 }),
    put(slot("imgThum", ISLAND_W, ISLAND_H), { left: 185, top: 126 }),
    put(label("txtDes", "text", { w: 374, h: 150, size: 18, line: 30, align: "left" }), { left: 412, top: 126 }),
    put({ ...heading("打赢可能得到"), w: 200 }, { left: 174, top: 308 }),
    put(hole("groupDrop", 432, 80), { left: 176, top: 340 }),
    cost(592, 378),
    put(red("btnEnter", "进入", "L", 190), { left: 592, top: 414 }),
]);

/** A portrait in the colour of bosses. */
const keeper = (role: number): Part => ({
    ...stack({ is: "image", key: "GOOD_COLOR_KUANG5_png" }, put(image(`ROLE_ICON${role}_png`, 84), { left: 8, top: 6 })),
    w: 100,
    h: 100,
});

/** Two keepers before their island. */
export const SLD_ENTER_UI = popup("圣灵岛", "L", [
    put(view("IMG_SLD_BG_jpg", 420, 236, put(keeper(184), { left: 92, top: 116 }), put(keeper(185), { left: 224, top: 116 })), {
        left: 68,
        top: 92,
    }),
    put(label("txtDes", "text", { w: 370, h: 130, size: 18, line: 30, align: "left" }), { left: 514, top: 96 }),
    put(icon("noto:dizzy", 30), { left: 514, top: 246 }),
    put(words("分身倒下时，全队都会疼。", "note", { size: 16 }), { left: 552, top: 250 }),
    put({ ...heading("打赢可能得到"), w: 200 }, { left: 72, top: 346 }),
    put(hole("groupDrop", 432, 80), { left: 74, top: 382 }),
    cost(694, 382, 180),
    put(wood("btnSD", "扫荡", "L", 150), { left: 528, top: 418 }),
    put(red("btnEnter", "进入", "L", 180), { left: 694, top: 418 }),
]);

/** Code lays the beasts at (144, 111), five floors over the ruins and the drops at (486, 290). */
export const SLYJ_ENTER_UI = popup("四灵遗迹", "L", [
    listGround(144, 111, 293, 70),
    put(view("IMG_SLYJ_BG_jpg", 309, 264, put({ is: "image", key: "GLASS_png", w: 300, h: 255, alpha: 0.4 }, { left: 4, top: 4 })), {
        left: 136,
        top: 190,
    }),
    put(label("txtDes", "text", { w: 366, h: 62, size: 17, line: 28, align: "left" }), { left: 486, top: 100 }),
    put({ ...field(), w: 374, h: 84 }, { left: 482, top: 170 }),
    put(label("txtExtra", "name", { w: 350, h: 76, size: 17, line: 27, align: "left" }), { left: 494, top: 174 }),
    put({ ...heading("这层可能得到"), w: 200 }, { left: 482, top: 262 }),
    cost(676, 384, 178),
    put(wood("btnSD", "扫荡", "L", 150), { left: 510, top: 420 }),
    put(red("btnEnter", "进入", "L", 178), { left: 676, top: 420 }),
]);

/**
 * The height of 70 fills the list ground of the ruins exactly, so these run in a single line. Four
 * of them take 4 x 69 = 276 of the 293 available, which leaves 17 for the gaps between them; a
 * wider item or a fifth one would no longer fit without scrolling. The picture's box ends at 53
 * and the name starts at 49, so they overlap slightly, and the name comes last to stay readable
 * over the picture. The slot has no picture of its own here, only a name and a size.
 */
export const SLYJ_MENU_ITEM = skin(
    69,
    70,
    put({ is: "image", key: "CARD_png", w: 69, h: 70 }, { left: 0, top: 0 }),
    put(slot("imgIcon", 50), { left: 10, top: 3 }),
    put(label("txtName", "name", { w: 69, size: 14 }), { left: 0, top: 49 }),
);

/** A stone on the way up. */
export const SLYJ_FLOOR_ITEM = skin(
    68,
    56,
    hidden(put(image("GLOW_png", 96, 84, "imgChoose"), { left: -14, top: -14 })),
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("PLINTH_png", 68, 40), { left: 0, top: 14 }),
                    put(label("txtFloor", "great", { w: 68, size: 28 }), { left: 0, top: 2 }),
                ),
            ),
            w: 68,
            h: 56,
        },
        { left: 0, top: 0 },
    ),
    put(image("IMG_ICON_LOCK_png", 26, 26, "imgLock"), { left: 44, top: 24 }),
);

/** The windows in which the player says how many entries to settle at once. */
export const SWEEP_NUM_UI = popup(
    titleLabel("txtName"),
    "S",
    [
        words("扫荡几次？", "name", { size: 18 }),
        amount("btnReduce", "txtNum", "btnAdd", 110),
        label("txtNeed", "price", { w: 300, size: 18 }),
        red("btnOK", "扫荡", "L", 160),
    ],
    { close: "beside" },
);

/** Code lays three cards at y 124, every 234. */
export const DJT_ENTER_UI = popup("点将台", "L", [
    put(knob("btnHelp", "HELP"), { left: 64, top: 66 }),
    put(label("txtNum", "name", { w: 130, size: 17 }), { left: 330, top: 432 }),
    put(
        { ...row(icon("own:ingot", 26), label("txtNeed", "price", { w: 110, size: 17, align: "left" })), w: 160, h: 30, gap: 6 },
        { left: 330, top: 458 },
    ),
    put(jade("btnRefresh", "换对手", "L", 150), { left: 166, top: 436 }),
    put(red("btnSD", "一键挑战", "L", 170), { left: 622, top: 436 }),
]);

/** The challenger's figure stands at (110, 170). */
export const DJT_ENTER_ITEM = skin(
    220,
    290,
    put({ is: "image", key: "CARD_png", w: 220, h: 290 }, { left: 0, top: 0 }),
    put(view("LANDSCAPE_png", 204, 176), { left: 8, top: 8 }),
    put(image("PLINTH_png", 150, 36), { left: 35, top: 152 }),
    put(label("txtName", "name", { w: 200, size: 19 }), { left: 10, top: 194 }),
    put(image("IMG_TIP_PK_SUCCESS_png", 100, 58, "imgTip"), { left: 60, top: 224 }),
    put(gold("btnEnter", "挑战", "L", 140), { left: 40, top: 228 }),
);

/** Code lays three levels at y 152 and the drops at y 322. */
export const CLSL_ENTER_UI = popup(
    "宠灵试炼",
    "M",
    [
        put(knob("btnHelp", "HELP"), { left: 172, top: 98 }),
        put(round("btnPet", "noto:paw-prints", "宠物", "jade"), { left: 730, top: 94 }),
        put(words("可能得到", "note", { size: 15 }), { centerX: 0, top: 296 }),
        cost(385, 388),
        put(gold("btnEnter", "进入", "L", 190), { left: 385, top: 422 }),
    ],
    { frame: "JADE" },
);

/**
 * The ring of the chosen level is 144 wide and placed at -4, so it stands out by 4 on all four
 * sides of the card; it starts hidden and comes last, so it lies over the rest. Leave that margin
 * when laying the levels: at y 152 the card ends at 288 and the ring at 292, just above the words
 * at 296. The lock covers 90 to 130, the same area as the name at 98, and comes after it, so a
 * visible lock lies on the name. Icon and lock are centred by hand, as in (136 - 70) / 2 = 33.
 */
export const CLSL_ENTER_ITEM = skin(
    136,
    136,
    put({ is: "image", key: "CARD_png", w: 136, h: 136 }, { left: 0, top: 0 }),
    put(icon("noto:paw-prints", 70), { left: 33, top: 14 }),
    put(label("txt", "name", { w: 136, size: 19 }), { left: 0, top: 98 }),
    put(image("IMG_ICON_LOCK_png", 40, 40, "imgLock"), { left: 48, top: 90 }),
    hidden(put({ is: "image", name: "imgKuang", key: "CELL_ON_png", w: 144, h: 144 }, { left: -4, top: -4 })),
);

/** Code lays the heroes at (100, 130), 760 x 270. */
export const JXT_ENTER_UI = popup("镜像台", "L", [
    put(knob("btnHelp", "HELP"), { left: 800, top: 82 }),
    put({ ...tabs("btnTab", ["神将", "名将", "良将"]), w: 300, h: 36 }, { left: 100, top: 86 }),
    listGround(100, 130, 760, 270),
    put(
        {
            ...named(
                "groupNone",
                stack(
                    put(icon("noto:mirror", 72), { centerX: 0, top: 0 }),
                    put(words("镜子里空空的，先去招一位。", "text", { size: 17 }), { centerX: 0, top: 84 }),
                ),
            ),
            w: 400,
            h: 120,
        },
        { left: 280, top: 200 },
    ),
    put(words("选一位照镜子，打赢得他的信物。", "note", { size: 16 }), { left: 110, top: 436 }),
    put(red("btnEnter", "进入", "L", 190), { left: 660, top: 424 }),
]);

/**
 * The chosen look is a second card of the same size, directly above the plain one and below the
 * portrait. Showing it therefore changes the ground without covering the hero, which is why it
 * must stay in second place. The coloured square of 88 starts at 6 and the picture of 80 at 10, so
 * 4 of the colour remain visible as an edge all round. In the list of 760 x 270, seven of these
 * take 700 across and two take 248 down, and what is left over is for the gaps. The name starts at
 * 97, below the square's end at 94.
 */
export const JXT_ENTER_ITEM = skin(
    100,
    124,
    put({ is: "image", key: "CARD_png", w: 100, h: 124 }, { left: 0, top: 0 }),
    hidden(put({ is: "image", name: "imgChoose", key: "CARD_ON_png", w: 100, h: 124 }, { left: 0, top: 0 })),
    put(image("HERO_COLOR_BG3_png", 88, 88, "imgBG"), { left: 6, top: 6 }),
    put(slot("imgIcon", 80), { left: 10, top: 10 }),
    put(label("txtName", "name", { w: 100, size: 16 }), { left: 0, top: 97 }),
);

/** Code lays the rewards of the level at y 366. */
export const FJZ_ENTER_UI = popup(
    "伏击战",
    [760, 440],
    [
        put(label("txtCur", "name", { w: 160, size: 20, align: "left" }), { left: 164, top: 100 }),
        put(label("txtWave", "note", { w: 120, size: 17, align: "left" }), { left: 330, top: 103 }),
        put(knob("btnHelp", "HELP"), { left: 762, top: 94 }),
        put(
            {
                ...stack({ is: "rect", colour: "#5a2d14", radius: 9 }, put(slot("imgPreview", 634, 178), { left: 4, top: 4 })),
                w: 642,
                h: 186,
            },
            { left: 159, top: 138 },
        ),
        put(words("过关得到", "note", { size: 15 }), { centerX: 0, top: 336 }),
        put(
            {
                ...named(
                    "groupEnter",
                    stack(
                        put(
                            {
                                ...named(
                                    "btnEnter",
                                    stack(
                                        put({ is: "image", key: "BTN_RED_png", w: 200, h: 50 }, { left: 0, top: 0 }),
                                        put(words("出发", "light", { size: 20, spacing: 4, outline: "#6a0d08" }), { left: 26, top: 9 }),
                                        put(icon("noto:high-voltage", 24), { left: 100, top: 11 }),
                                        put(label("txtEnergy", "count", { w: 60, size: 18, align: "left" }), { left: 126, top: 10 }),
                                    ),
                                ),
                                w: 200,
                                h: 50,
                                middle: true,
                            },
                            { left: 0, top: 0 },
                        ),
                    ),
                ),
                w: 200,
                h: 50,
            },
            { left: 380, top: 434 },
        ),
        put({ ...named("groupVersion", stack(words("后面的路还在修，过阵子再来。", "name"))), w: 300, h: 50 }, { left: 330, top: 434 }),
    ],
);

/** It closes by a touch beside it. */
export const FJZ_HELP_UI = popup(
    "伏击战怎么打",
    [500, 400],
    [
        put(view("FIELD_png", 426, 206, put(slot("img", 420, 200), { left: 3, top: 3 })), { left: 267, top: 118 }),
        put(label("txtInfor", "text", { w: 420, h: 80, size: 17, line: 27 }), { left: 270, top: 334 }),
        put(knob("btnPrev", "PREV"), { left: 430, top: 424 }),
        put(knob("btnNext", "NEXT"), { left: 494, top: 424 }),
    ],
    { close: "beside", frame: "SILK" },
);

/** Code lays five floors at y 156, every 116, and the rewards at y 322. */
export const BLC_ENTER_UI = popup("百炼场", "M", [
    put(knob("btnHelp", "HELP"), { left: 172, top: 98 }),
    put({ ...named("groupNext", stack(words("下一层得到", "note", { size: 15 }))), w: 300, h: 22 }, { left: 330, top: 296 }),
    put({ ...named("groupDone", stack(words("五层都打通了，歇口气吧。", "text", { size: 17 }))), w: 400, h: 30 }, { left: 280, top: 326 }),
    cost(244, 388, 180),
    put(wood("btnReset", "重置", "L", 180), { left: 244, top: 422 }),
    put(red("btnEnter", "进入", "L", 180), { left: 536, top: 422 }),
]);

/**
 * The tick hangs over the upper right corner: from 66 with a width of 40 it reaches 106, 4 beyond
 * the card, and it starts 8 above it. At a step of 116 there are 14 between cards, so 10 remain
 * free before the next one. Five floors span 4 x 116 + 102 = 566, and from y 156 they end at 282,
 * above the words at 296. Lock and tick stand outside groupMain, so changes to the group do not
 * reach them. Neither starts hidden, so code has to choose for each floor which of them stays.
 */
export const BLC_ENTER_ITEM = skin(
    102,
    126,
    put(
        {
            ...named(
                "groupMain",
                stack(
                    put({ is: "image", key: "CARD_png", w: 102, h: 126 }, { left: 0, top: 0 }),
                    put(icon("noto:crossed-swords", 58), { left: 22, top: 18 }),
                    put(label("txt", "name", { w: 102, size: 18 }), { left: 0, top: 90 }),
                ),
            ),
            w: 102,
            h: 126,
        },
        { left: 0, top: 0 },
    ),
    put(image("IMG_ICON_LOCK_png", 36, 36, "imgLock"), { left: 33, top: 36 }),
    put(image("CHECK_png", 40, 40, "imgTick"), { left: 66, top: -8 }),
);
