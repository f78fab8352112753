/*
 * Describes the activity buttons beside the town and the windows they belong with, as plain skins
 * without behaviour. A window mostly draws its frame, its texts and an empty inset; the rows or
 * tiles for it are skins of their own, which code creates and places. The names given to parts are
 * the handles by which code finds them, so renaming one here breaks its lookup there. Where a
 * button and a stamp share a place, both are in the skin and the state decides which is shown.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { centred, page, popup, screen, tabs, titleLabel } from "../kit";
import { gold, icon, image, jade, red, slot } from "../kitButtons";
import { bar, card, field, heading, inset } from "../kitCells";
import { column, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Becomes the end of a picture key: "gold" asks for "ROUND 46 gold". A new face therefore needs a
 * round picture under such a key.
 */
type Face = "red" | "gold" | "silk" | "jade";

/** A button of the column beside the town: a round picture before turning rays, its name and the time left. */
const button = (face: Face, picture: Part, name: Part | null, time: Part | null, ...more: Part[]): SkinNode =>
    skin(
        60,
        64,
        put(image("RAYS_png", 96, 96, "imgShine"), { left: -18, top: -25 }),
        put(image(`ROUND 46 ${face}`, 46, 50), { centerX: 0, top: 0 }),
        put(picture, { left: 30 - picture.w! / 2, top: 24 - picture.h! / 2 }),
        ...(name ? [put(name, { centerX: 0, top: 34 })] : []),
        ...(time ? [put(time, { centerX: 0, top: 49 })] : []),
        ...more,
    );

/**
 * The style shared by the names under the round pictures. It holds no width, so it can be spread
 * after one, as PAY_TIMEBOX_BTN does, without replacing it.
 */
const NAME = { size: 13, colour: "#fff6da", outline: "#3a150a", edge: 3.6 };
/**
 * One part used by four of the buttons, so a change here reaches them all. At 84 it is wider than
 * the 60 of the skin; being centred, it stands out by 12 on both sides.
 */
const clock = label("txtTime", "light", { w: 84, size: 12, edge: 3 });

/**
 * The icon is left to code, as the slot only reserves its place. Its size of 34 puts it at left 30
 * - 17 = 13 and top 24 - 17 = 7, so its middle is at (30, 24), near that of the round picture.
 */
export const ONLINE_REWARD_BTN = button("gold", slot("imgIcon", 34), words("在线", "light", NAME), clock);
/**
 * The dot goes in through the last parameter, after the texts. It reaches from x 42 to 60, the
 * right edge of the skin, and 3 above the top.
 */
export const ACTIVITY_SEVEN_BTN = button(
    "jade",
    icon("noto:bullseye", 34),
    words("七日", "light", NAME),
    clock,
    put(image("DOT_png", 18, 18, "imgDot"), { left: 42, top: -3 }),
);
/**
 * Unlike its neighbours, this button has a name that code fills in, so it is a named label with a
 * width of its own. The picture is a slot as well, and code has to look for it as imgBG, not
 * imgIcon.
 */
export const PAY_TIMEBOX_BTN = button("silk", slot("imgBG", 36), label("txtName", "light", { w: 84, ...NAME }), clock);
/**
 * The null leaves out the clock, so this skin has no txtTime and code must not count on finding
 * one. The picture is given a single size, yet the placing halves both its width and its height,
 * so it relies on image() setting the two.
 */
export const PAY_FIRST_BTN = button("red", image("ROLE_ICON607_png", 44), words("首充", "light", NAME), null);
export const PAY_FRESH_BTN = button("red", icon("noto:hatching-chick", 36), words("新人", "light", NAME), clock);

/** A prize that stands in a glow before rays. */
const prize = (picture: Part, size: number): Part => ({
    ...stack(put(image("RAYS_png", size, size), { centerX: 0, centerY: 0 }), put(picture, { centerX: 0, centerY: 0 })),
    ...{ w: size, h: size },
});

/** Code puts the three presents at (506, 262). */
export const PAY_FIRST_UI: SkinNode = popup(
    "首充大礼",
    [720, 410],
    [
        put(prize(image("AVATAR607_png", 256, 320), 360), { left: 130, top: 96 }),
        put(image("HERO_NAME607_png", 87, 144), { left: 404, top: 116 }),
        put(words("随便买点什么，", "name", { size: 20 }), { left: 506, top: 128 }),
        put(words("赵云三星入伙！", "great", { size: 30 }), { left: 500, top: 160 }),
        put(words("还带着这些：", "note", { size: 15 }), { left: 508, top: 226 }),
        put(gold("btnGet", "领取", "L", 160), { left: 560, top: 380 }),
        put(red("btnMall", "去看看", "L", 160), { left: 560, top: 380 }),
        put(
            { ...named("groupTip", stack(put(image("IMG_TIP_GET_png", 128, 78), { centerX: 0, centerY: 0 }))), w: 160, h: 78 },
            { left: 560, top: 366 },
        ),
    ],
);

/**
 * The inset runs from 174 to 786, round the popup's middle at 480. It is 16 wider than
 * PAY_FRESH_ITEM, which leaves 8 on either side of a centred row.
 */
export const PAY_FRESH_UI: SkinNode = popup("新人特惠", "M", [
    put(label("txtTime", "price", { w: 400, size: 17 }), { centerX: 0, top: 104 }),
    put({ ...inset(), w: 612, h: 346 }, { left: 174, top: 130 }),
]);

/**
 * The button and groupTip both begin at 448 and are 116 wide, so only one of them should be
 * visible. The group has the button's width, not the stamp's 92, which centres the stamp over the
 * button with 12 to spare on each side; from top 11 and with a height of 56 it is also centred in
 * the row's 78.
 */
export const PAY_FRESH_ITEM: SkinNode = skin(
    596,
    78,
    card(),
    put(gold("btnBuy", "￥6", "M", 116), { left: 448, top: 17 }),
    put(
        { ...named("groupTip", stack(put(image("IMG_TIP_GET_png", 92, 56), { centerX: 0, centerY: 0 }))), w: 116, h: 56 },
        { left: 448, top: 11 },
    ),
);

/** Code puts the presents at (470, 244). */
export const PAY_TIMEBOX_UI: SkinNode = popup(
    "限时",
    [660, 380],
    [
        put(image("RAYS_png", 330, 330), { left: 150, top: 116 }),
        put(icon("noto:wrapped-gift", 170, "imgLeft"), { left: 230, top: 196 }),
        put(label("txtName", "great", { w: 320, size: 34 }), { left: 446, top: 140 }),
        put(label("txtTime", "price", { w: 320, size: 17 }), { left: 446, top: 198 }),
        put(gold("btnBuy", "￥6", "L", 170), { left: 521, top: 358 }),
    ],
);

/** A list row's button and the stamp that takes its place. */
const claim = (left: number, top: number): Part[] => [
    put(gold("btnGet", "领取", "M"), { left, top: top + 7 }),
    put(image("IMG_TIP_PROCESS_png", 92, 56, "imgTip"), { left: left + 6, top }),
];

/**
 * The upper row is 640 wide and ends at 94 + 44 = 138, 6 above the inset. Its size is spread in
 * after row(), since later properties win over earlier ones. The inset is 16 wider than
 * PAY_REWARD_ITEM.
 */
export const PAY_REWARD_UI: SkinNode = popup(
    "累充有礼",
    [720, 450],
    [
        put(
            {
                ...row(
                    words("累计", "note", { size: 15 }),
                    label("txtCur", "price", { w: 110, size: 22, align: "left" }),
                    label("txtTime", "note", { w: 330, size: 14 }),
                    red("btnPay", "去商城", "M"),
                ),
                ...{ w: 640, h: 44 },
            },
            { centerX: 0, top: 94 },
        ),
        put({ ...inset(), w: 652, h: 330 }, { left: 154, top: 144 }),
    ],
);

/**
 * The second number for claim() is half of what the row's height leaves beside the stamp's 56: (80
 * - 56) / 2 = 12. Whoever changes the height has to change it too. The stretch from 140, where
 * txtNeed ends, to 500 stays free for the prizes.
 */
export const PAY_REWARD_ITEM: SkinNode = skin(
    636,
    80,
    card(),
    put(label("txtNeed", "name", { w: 126 }), { left: 14, top: 28 }),
    ...claim(500, 12),
);

/** Code puts the daily present at (96, 196), what the pack holds at (240, 196) and the days at (470, 84). */
export const ACTIVITY_PARTY_UI: SkinNode = screen(
    centred(
        popup("庙会", "L", [
            put(tabs("btnTab", ["小吃摊", "把式场", "彩头铺"], 124, "COMMON_MENU_UP_png", 42), { left: 72, top: 80 }),
            put({ ...field(), w: 128, h: 210 }, { left: 72, top: 134 }),
            put({ ...heading("每日免费"), w: 116 }, { left: 78, top: 142 }),
            put(jade("btnFree", "领取", "M"), { left: 84, top: 286 }),
            put(image("IMG_TIP_GET_png", 92, 56, "tipFree"), { left: 90, top: 278 }),
            put({ ...field(), w: 240, h: 210 }, { left: 210, top: 134 }),
            put({ ...heading("买了就有"), w: 200 }, { left: 216, top: 142 }),
            put(gold("btnBuy", "￥6", "M", 130), { left: 265, top: 286 }),
            put(image("IMG_TIP_FINISH_png", 92, 56, "tipBuy"), { left: 284, top: 278 }),
            put({ ...card(), w: 378, h: 128 }, { left: 72, top: 356 }),
            put(label("txtDay", "name", { w: 350, size: 20 }), { left: 86, top: 374 }),
            put(words("每买一天多开一份，共七份。", "note", { size: 15 }), { left: 166, top: 412 }),
            put(label("txtTime", "small", { w: 360, size: 13 }), { left: 81, top: 448 }),
            put({ ...inset(), w: 434, h: 410 }, { left: 462, top: 76 }),
        ]),
        "groupMain",
    ),
);

/**
 * Lower than the rows of PAY_REWARD_UI, so the stamp starts at (74 - 56) / 2 = 9. Between the
 * label's end at 100 and the button at 292 there are 192 left for prizes.
 */
export const ACTIVITY_PARTY_ITEM: SkinNode = skin(
    418,
    74,
    card(),
    put(label("txtNeed", "name", { w: 90 }), { left: 10, top: 26 }),
    ...claim(292, 9),
);

/** Code puts the floors at (330, 84). */
export const ACTIVITY_HELL_GROW_UI: SkinNode = screen(
    centred(
        popup("魔界战令", "L", [
            put(image("RAYS_png", 300, 300), { left: 50, top: 76 }),
            put(icon("game-icons:pagoda:gold", 170), { left: 115, top: 130 }),
            put(words("一百层内，每五层一份金锭", "name", { size: 18 }), { left: 90, top: 330 }),
            put(words("魔界就是幽冥塔，买一次就行", "note", { size: 15 }), { left: 102, top: 360 }),
            put(gold("btnBuy", "购买", "L", 200), { left: 100, top: 410 }),
            put(
                {
                    ...named("groupTip", row(icon("noto:check-mark-button", 30), words("战令在手", "gain", { size: 20 }))),
                    ...{ w: 200, h: 50 },
                },
                { left: 100, top: 410 },
            ),
            put({ ...inset(), w: 572, h: 412 }, { left: 322, top: 76 }),
        ]),
        "groupMain",
    ),
);

/**
 * The prize here is a fixed kind, an ingot, so the icon belongs to the skin and code fills in only
 * the texts. The stamp starts at (66 - 56) / 2 = 5. The width of 556 is 16 less than that of the
 * inset in the window.
 */
export const ACTIVITY_HELL_GROW_ITEM: SkinNode = skin(
    556,
    66,
    card(),
    put(label("txtNeed", "name", { w: 160, align: "left" }), { left: 20, top: 21 }),
    put(icon("own:ingot", 40), { left: 196, top: 12 }),
    put(label("txtReward", "price", { w: 130, align: "left", size: 17 }), { left: 246, top: 20 }),
    ...claim(426, 5),
);

/** The prizes stand round (480, 273), 60 wide; the hand points to the right at first. */
export const ROULETTE_UI: SkinNode = page("转盘", [
    put(image("ACTIVITY_WHEEL_png", 420, 428), { left: 270, top: 63 }),
    put(image("ACTIVITY_HAND_png", 236, 60, "imgArrow"), { left: 362, top: 243 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(gold("btnStart", "转", "L", 104), { centerX: 0, top: 23 }),
                    put(label("txtLeft", "light", { w: 150, size: 15 }), { centerX: 0, top: 80 }),
                ),
            ),
            ...{ w: 150, h: 100 },
        },
        { left: 405, top: 223 },
    ),
    put(label("txtTip", "light", { w: 600, size: 15 }), { centerX: 0, top: 506 }),
]);

/**
 * The tick is outside the group, so code can dim, scale or hide the prize without touching the
 * tick. It comes after the group to lie above the prize. The number is aligned right in a label 56
 * wide, so it ends 4 before the edge of the frame.
 */
export const ROULETTE_ITEM: SkinNode = skin(
    60,
    60,
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("GOOD_COLOR_KUANG0_png", 60, 60, "imgKuang"), { left: 0, top: 0 }),
                    put(slot("imgIcon", 46), { left: 7, top: 6 }),
                    put(label("txtNum", "count", { w: 56, align: "right", size: 13 }), { left: 0, top: 39 }),
                ),
            ),
            ...{ w: 60, h: 60 },
        },
        { left: 0, top: 0 },
    ),
    put(image("ACTIVITY_TICK_png", 46, 40, "imgTick"), { left: 7, top: 9 }),
);

/** The boxes stand at x 255 to 705 and y 204 to 424 round their middles. */
export const GRID_BOX_UI: SkinNode = popup(
    titleLabel("txtName"),
    [720, 464],
    [
        put(label("txtDes", "note", { w: 350, h: 44, align: "left", size: 14, line: 21 }), { left: 162, top: 92 }),
        put(
            {
                ...column(label("txtHP", "name", { w: 130, size: 20 }), label("txtScore", "price", { w: 130, size: 17 })),
                w: 130,
                h: 52,
                gap: 0,
            },
            { left: 528, top: 88 },
        ),
        put(words("奖品", "name", { size: 14 }), { left: 676, top: 104 }),
        put(icon("noto:wrapped-gift", 46, "btnReward"), { left: 712, top: 90 }),
        put({ ...inset(), w: 640, h: 346 }, { left: 160, top: 144 }),
    ],
);

/**
 * The question mark, the heart and the score share the middle of the tile, so which of them is
 * visible tells the state of the box. The two groups are as large as the tile; centring in them is
 * therefore centring in the tile, and the -2 lifts the content to y 48.
 */
export const GRID_BOX_ITEM: SkinNode = skin(
    100,
    100,
    put(image("GRID_BOX_UP_BG_png", 100, 100, "imgBG"), { left: 0, top: 0 }),
    // The full-width question mark would not be centred.
    put(label("txtLock", "bright", { w: 60, h: 30, size: 20, text: "?" }), { left: 20, top: 34 }),
    put(
        { ...named("groupHeart", stack(put(icon("noto:red-heart", 58), { centerX: 0, centerY: -2 }))), w: 100, h: 100 },
        { left: 0, top: 0 },
    ),
    put(
        {
            ...named("groupScore", stack(put(label("txtScore", "great", { w: 96, size: 28 }), { centerX: 0, centerY: -2 }))),
            w: 100,
            h: 100,
        },
        { left: 0, top: 0 },
    ),
);

/**
 * The inset spans 154 to 806 and 122 to 478. Its 652 leave 8 on both sides of a centred
 * SEVEN_ITEM.
 */
export const SEVEN_UI: SkinNode = popup(
    "七日目标",
    [720, 450],
    [
        put(label("txtTime", "price", { w: 400, size: 17 }), { centerX: 0, top: 96 }),
        put({ ...inset(), w: 652, h: 356 }, { left: 154, top: 122 }),
    ],
);

/**
 * The status stands above its bar, and both stay in the left part: the bar covers 14 to 264. The
 * button starts at 516, 16 further right than in PAY_REWARD_ITEM of equal size, and the stamp ends
 * at 522 + 92 = 614, still inside the 636.
 */
export const SEVEN_ITEM: SkinNode = skin(
    636,
    80,
    card(),
    put(label("txtStatus", "name", { w: 262, align: "left", size: 15 }), { left: 16, top: 14 }),
    put(bar("imgBar", 250, "GREEN", "txtBar", 20), { left: 14, top: 44 }),
    ...claim(516, 12),
);
