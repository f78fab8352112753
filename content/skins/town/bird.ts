/*
 * Lays out the keeping, catching, cooking and fighting of birds. The birds themselves are not in
 * these skins: comments give the points where code stands them, so a plinth or perch can't move
 * without that code. Windows with a list leave ground for cells, which are skins of their own.
 * Where two things look alike, such as trees, sheets or health bars, a helper returns an array of
 * parts that the window spreads, and parts listed earlier serve as the ground for later ones. In
 * the pairs for trees and fighters, a 0 or 1 at the end of a name tells the two apart.
 */
import { popup, screen, tabs } from "../kit";
import { gold, icon, image, jade, knob, red, round, slot, wood } from "../kitButtons";
import { card, field, glass, heading, inset, listGround } from "../kitCells";
import { hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Stands both on the trees' tags and beside the title of the catching screen, so one change keeps
 * them alike. It picks a picture only, not what is paid.
 */
const BAIT = "ICON1027_png";
/**
 * Shown beside btnFeed.
 */
const FOOD = "ICON1019_png";
/**
 * Shown beside btnLevel, whose amount code has to fill in.
 */
const JELLY = "ICON1028_png";

/** The pages stand at (25, 19) and (25, 66). */
export const BIRD_UI = skin(900, 400, put(tabs("btnTab", ["鸟屋", "斗鸟"], 112), { left: 40, top: 47 }));

/** What is seen where there are no birds. */
const nobody = (text: string, w: number, h: number): Part => ({
    ...named("groupNone", {
        ...row(icon("noto:nest-with-eggs", 64), words(text, "name", { size: 17 })),
        ...{ gap: 18 },
    }),
    ...{ w, h },
});

/** Birds in rows of seven at (25, 72), 800 x 260. */
export const BIRD_BAG_UI = skin(
    850,
    365,
    listGround(25, 72, 800, 260),
    put(nobody("鸟屋还空着，先去林子里抓一只", 800, 260), { left: 25, top: 72 }),
    put(label("txtNum", "name", { w: 180, align: "left" }), { left: 272, top: 34 }),
    put(wood("btnCook", "下锅", "M", 112), { left: 594, top: 12 }),
    put(gold("btnCatch", "抓鸟", "M", 112), { left: 718, top: 12 }),
);

/** The bird's feet at (50, 72). */
const perch: Part[] = [{ ...card(), w: 99, h: 120 }, put(image("LABEL_STAND_COLOR0_png", 92, 31, "imgStand"), { left: 4, top: 56 })];

/**
 * Seven of these take 7 * 99 = 693 of the list's 800, which leaves 107 for the gaps. A wider cell
 * soon breaks the row of seven.
 */
export const BIRD_BAG_ITEM = skin(
    99,
    120,
    ...perch,
    put(label("txtName", "name", { w: 97, size: 13 }), { left: 1, top: 84 }),
    put(label("txtHP", "note", { w: 97, size: 12 }), { left: 1, top: 100 }),
);

/**
 * A tree and the tag with its cost. Index 0 counts as false, so the first tree starts with ×1 and
 * the second with ×5. The index also goes into the picture's key and the names btnTree and txtNum.
 * The tag is 60 narrower than the tree, so left + 30 centres it.
 */
const bait = (index: number, text: string, left: number): Part[] => [
    put(image(`BIRD_TREE${index}_png`, 280, 320, `btnTree${index}`), { left, top: 128 }),
    put(
        {
            ...glass({
                ...row(words(text, "light", { size: 16 }), image(BAIT, 30), {
                    ...words(index ? "×5" : "×1", "count", { size: 18, w: 44 }),
                    name: `txtNum${index}`,
                }),
                gap: 6,
            }),
            ...{ w: 220, h: 42 },
        },
        { left: left + 30, top: 454 },
    ),
];

/**
 * The background reaches all four edges, while trees and texts keep their places in a centred
 * group of 960 x 540. Help and close stand outside that group, so they stay at the screen's edges
 * when it is wider. txtRate is centred under the first tree (180 + 110 = 150 + 140); the second
 * tree promises a sure catch and has no rate.
 */
export const BIRD_CATCH_UI = screen(
    put({ is: "image", key: "BIRD_CATCH_BG_jpg", touch: "self" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...stack(
                ...bait(0, "碰碰运气", 150),
                ...bait(1, "一定抓到", 530),
                put({ ...glass(), w: 300, h: 44 }, { left: 330, top: 20 }),
                put(image(BAIT, 34), { left: 376, top: 25 }),
                put(label("txtTitle", "light", { w: 190, size: 20, align: "left" }), { left: 420, top: 28 }),
                put(label("txtRate", "bright", { w: 220, size: 17 }), { left: 180, top: 500 }),
            ),
            ...{ w: 960, h: 540 },
        },
        { centerX: 0, top: 0 },
    ),
    put(knob("btnHelp", "HELP"), { left: 16, top: 12 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 8 }),
);

/** Its title lies at (480, 86), the bird stands at (480, 300). */
export const BIRD_GET_UI = skin(
    960,
    540,
    put(image("RAYS_png", 620, 620, "imgShine"), { left: 170, top: -60 }),
    put(image("PLINTH_png", 240, 54), { left: 360, top: 276 }),
    put(label("txtQuality", "great", { w: 300, size: 24 }), { left: 330, top: 340 }),
    put(label("txtName", "great", { w: 300 }), { left: 330, top: 376 }),
    put(words("点一下鸟，看看本事", "light", { size: 15 }), { centerX: 0, top: 432 }),
);

/**
 * One line of care: ground, picture, amount, button. The amount has 70 from x 600, which ends 2
 * before the button at 672, so a longer number has no room. The ground is 62 high, so tops of 178
 * and 250 leave 10 between two lines. The amount comes in as a part because one starts empty and
 * the other with ×1.
 */
const care = (button: Part, sign: string, amount: Part, top: number): Part[] => [
    put({ ...field(), w: 230, h: 62 }, { left: 550, top }),
    put(image(sign, 38), { left: 560, top: top + 11 }),
    put(amount, { left: 600, top: top + 20 }),
    put(button, { left: 672, top: top + 10 }),
];

/** A frame flashes round (414, 286) when the bird rises. */
export const BIRD_DETAIL_UI = popup(
    "我的鸟",
    [660, 380],
    [
        put({ ...card(), w: 124, h: 116 }, { left: 172, top: 116 }),
        put(slot("imgIcon", 100), { left: 184, top: 124 }),
        put(label("txtLevel", "price", { w: 124, size: 20 }), { left: 172, top: 240 }),
        put(
            { ...row(icon("noto:crossed-swords", 22), label("txtBR", "name", { w: 76, align: "left", size: 17 })), gap: 5 },
            { left: 182, top: 274 },
        ),
        put(label("txtName", "name", { w: 460, size: 20, align: "left" }), { left: 312, top: 116 }),
        put(label("txtDes", "note", { w: 460, h: 22, size: 14, align: "left" }), { left: 312, top: 146 }),
        put({ ...inset(), w: 222, h: 220 }, { left: 303, top: 178 }),
        put(label("txtAtt", "text", { w: 194, h: 204, size: 15, line: 25, align: "left" }), { left: 319, top: 186 }),
        ...care(jade("btnLevel", "升级", "M", 98), JELLY, label("txtLevelNeed", "name", { w: 70 }), 178),
        ...care(gold("btnFeed", "喂食", "M", 98), FOOD, { ...words("×1", "name", { w: 70 }), name: "txtFeedNeed" }, 250),
        put(red("btnCook", "下锅", "M", 230), { left: 550, top: 336 }),
        put(words("长按升级，一口气喂到够", "note"), { left: 312, top: 412 }),
    ],
);

/** Birds in rows of five at (205, 103), 560 x 320. */
export const BIRD_COOK_UI = popup(
    "今晚吃什么",
    [640, 448],
    [
        listGround(205, 103, 560, 320),
        put(words("点一下选中，可以多选", "note", { size: 14 }), { left: 206, top: 450 }),
        put(red("btnOK", "下锅", "M", 150), { left: 616, top: 438 }),
    ],
    { close: "beside" },
);

/**
 * imgChoose starts hidden and comes before the slot, so when shown it looks out around it as a
 * rim: 84 wide against 72, which is 6 on either side. The name has room for two lines of 18.
 */
export const BIRD_COOK_ITEM = skin(
    101,
    128,
    put({ ...card(), w: 101, h: 128 }, { left: 0, top: 0 }),
    put(hidden(image("GOOD_COLOR_KUANG0_png", 84, 84, "imgChoose")), { left: 8, top: 3 }),
    put(slot("imgIcon", 72), { left: 14, top: 8 }),
    put(label("txtName", "name", { w: 99, h: 38, size: 13, line: 18 }), { left: 1, top: 87 }),
);

/** Its title lies at (480, 140), the dishes from y 230 on. */
export const BIRD_COOK_RESULT_UI = skin(
    960,
    540,
    put(image("BAND_png", 960, 190), { left: 0, top: 180 }),
    put(image("DIVIDER_png", 640, 12), { centerX: 0, top: 176 }),
    put(image("DIVIDER_png", 640, 12), { centerX: 0, top: 362 }),
    put(words("点击任意处继续", "light", { size: 15 }), { centerX: 0, top: 386 }),
);

/** Prizes in the middle at y 80; the birds stand at (106, 175) and (747, 175). */
export const BIRD_ENTER_UI = skin(
    850,
    330,
    put(inset(), { left: 8, top: 17, right: 8, bottom: 20 }),
    put(image("PLINTH_png", 156, 36), { left: 24, top: 160 }),
    put(image("PLINTH_png", 156, 36), { left: 670, top: 160 }),
    put(label("txtName0", "name", { w: 180, size: 17 }), { left: 12, top: 200 }),
    put(
        {
            ...stack(
                { is: "image", key: "BAR_png" },
                put({ is: "image", name: "imgHP", key: "BATTLE_BAR_GREEN_png", w: 144, h: 12 }, { left: 3, top: 3 }),
            ),
            ...{ w: 150, h: 18 },
        },
        { left: 27, top: 228 },
    ),
    put(label("txtHP", "count", { w: 150, h: 18, size: 13, edge: 2.6 }), { left: 27, top: 227 }),
    put(wood("btnChoose", "选鸟", "M", 116), { left: 44, top: 258 }),
    put(label("txtName1", "name", { w: 180, size: 17 }), { left: 658, top: 200 }),
    put(words("野鸟，点一下打听打听", "note"), { left: 684, top: 230 }),
    put({ ...heading("打赢了，这些里头挑着给"), w: 280 }, { left: 285, top: 46 }),
    put(round("btnEnter", "game-icons:crossed-swords:gold", "", "red", 92), { centerX: 0, top: 176 }),
    put(label("txtNum", "name", { w: 260 }), { centerX: 0, top: 278 }),
);

/** Birds below each other at (210, 116), 540 x 300. */
export const BIRD_CHOOSE_UI = popup(
    "选一只鸟",
    [610, 430],
    [
        listGround(210, 116, 540, 300),
        put(nobody("一只鸟都没有", 540, 300), { left: 210, top: 116 }),
        put(gold("btnOK", "就它了", "M", 140), { left: 410, top: 436 }),
    ],
);

/**
 * The chosen look is a second card over the plain one, so code only has to switch imgChoose. Four
 * cells need 4 * 76 = 304, more than the 300 of the list, so the fourth is already cut without
 * scrolling.
 */
export const BIRD_CHOOSE_ITEM = skin(
    540,
    76,
    stack({ is: "image", key: "CARD_png" }, { is: "image", name: "imgChoose", key: "CARD_ON_png", visible: false }),
    put(slot("btnIcon", 66), { left: 14, top: 4 }),
    put(label("txtName", "name", { w: 200, size: 18, align: "left" }), { left: 96, top: 25 }),
    put(label("txtAtt", "text", { w: 210, h: 52, size: 15, line: 24, align: "left" }), { left: 312, top: 12 }),
);

/**
 * A sheet with its heading 28 above it. The text starts at the top, not in the middle, so a short
 * list still begins at the same height as the one beside it.
 */
const paper = (name: string, title: string, left: number): Part[] => [
    put({ ...inset(), w: 224, h: 230 }, { left, top: 162 }),
    put({ ...heading(title), w: 170 }, { left: left + 10, top: 134 }),
    put(label(name, "text", { w: 192, h: 214, size: 16, line: 26, align: "left", valign: "top" }), { left: left + 18, top: 172 }),
];

/**
 * The sheets lie evenly about x 480: the first starts at 245, the second ends at 491 + 224 = 715.
 */
export const BIRD_COMPARE_UI = popup("知己知彼", [530, 350], [...paper("txtFriend", "我的鸟", 245), ...paper("txtEnemy", "野鸟", 491)], {
    close: "beside",
});

/**
 * Name and health bar of one fighter; side 1 aligns its name right, towards the outer edge. The
 * white bar lies exactly under the coloured one, so whatever the coloured one loses shows white
 * until imgWhite is shortened too. Full is 324, the 330 of the frame less 3 at each end, so half
 * health is 162. The number comes last and stays on top of both.
 */
const health = (side: 0 | 1, left: number, colour: "GREEN" | "RED"): Part[] => [
    put(label(`txtName${side}`, "light", { w: 330, size: 19, align: side ? "right" : "left" }), { left, top: 20 }),
    put(
        {
            ...stack(
                { is: "image", key: "BAR_png" },
                put({ is: "image", name: `imgWhite${side}`, key: "BATTLE_BAR_WHITE_png", w: 324, h: 20 }, { left: 3, top: 3 }),
                put({ is: "image", name: `imgHP${side}`, key: `BATTLE_BAR_${colour}_png`, w: 324, h: 20 }, { left: 3, top: 3 }),
                put(label(`txtHP${side}`, "count", { w: 330, h: 26, size: 16 }), { left: 0, top: 0 }),
            ),
            ...{ w: 330, h: 26 },
        },
        { left, top: 48 },
    ),
];

/** The birds stand at (50, 95) and (150, 95) of their group, whose middle is what the camera follows. */
export const BIRD_BATTLE_UI = screen(
    put({ is: "image", name: "imgBG", key: "BIRD_HOUSE_BG_jpg" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...stack(
                put({ is: "group", name: "groupBird", w: 200, h: 100 }, { left: 380, top: 300 }),
                ...health(0, 70, "GREEN"),
                ...health(1, 560, "RED"),
                put(icon("game-icons:crossed-swords:gold", 56), { left: 452, top: 24 }),
            ),
            ...{ w: 960, h: 540 },
        },
        { centerX: 0, top: 0 },
    ),
);
