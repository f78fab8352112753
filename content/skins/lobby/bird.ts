/*
 * Builds the screens of the bird arena as plain trees of parts: the main window, the reward list,
 * the bag of birds and the window that shows a found opponent. Small helpers return arrays of
 * placed parts, which are spread into the window that needs them, so their coordinates count from
 * that window's corner. The lists are left as bare grounds, and the matching item skins are
 * exported beside them for code to repeat. All constants are built once when the module loads, so
 * a helper must be declared above the screen that calls it.
 */
import { board, framed, popup, screen } from "../kit";
import { dotted, icon, image, knob, red, wood } from "../kitButtons";
import { bar, card, field, glass, heading, listGround, purse } from "../kitCells";
import { hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";
import { ladderHeads, ladderRow, segmentReward } from "../ladder";

/** A chest of the day, with what lies in it behind the glass. */
const chest = (title: string, box: string, dot: string, look: string, left: number): Part[] => [
    put({ ...card(), w: 108, h: 112 }, { left, top: 246 }),
    put(words(title, "name", { w: 108, size: 14 }), { left, top: 251 }),
    put(dotted(image("IMG_BOX_CLOSE_png", 70, 64, box), dot), { left: left + 8, top: 276 }),
    put(image("SIGN 32 noto:magnifying-glass-tilted-left", 32, 32, look), { left: left + 74, top: 322 }),
];

/** Code lays the ladder at (128, 180), 340 x 270. */
export const BIRDPK_UI = screen(
    put({ is: "image", key: "IMG_BIRD_PK_BG_jpg", touch: "self" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(framed(776, 470, []), { left: 92, top: 60 }),
                    put(board("斗鸟场"), { centerX: 0, top: 46 }),
                    put(knob("btnHelp", "HELP"), { left: 114, top: 82 }),
                    put(label("txtInfor", "name", { w: 346, h: 36 }), { left: 125, top: 112 }),
                    ...ladderHeads(156),
                    listGround(128, 180, 340, 270),
                    put(words("每月一号，积分和段位从头再来", "note"), { left: 130, top: 472 }),
                    put({ ...field(), w: 344, h: 128 }, { left: 496, top: 108 }),
                    put(label("txtSegment", "name", { w: 200, size: 24 }), { left: 512, top: 116 }),
                    put(bar("imgBar", 200, "GOLD", "txtNeed", 22), { left: 512, top: 160 }),
                    put(words("战绩", "note"), { left: 512, top: 200 }),
                    put(label("txtWin", "name", { w: 156, align: "left" }), { left: 546, top: 199 }),
                    put(image("ROUND 64 jade noto:nest-with-eggs", 64, 68, "btnBag"), { left: 744, top: 122 }),
                    put(words("我的鸟", "name", { w: 80, size: 14 }), { left: 736, top: 194 }),
                    ...chest("排名奖励", "btnGetRank", "imgDotRank", "btnShowRank", 496),
                    ...chest("段位奖励", "btnGetSeg", "imgDotSeg", "btnShowSeg", 614),
                    put({ ...card(), w: 108, h: 112 }, { left: 732, top: 246 }),
                    put(words("今日禁赛", "name", { w: 108, size: 14 }), { left: 732, top: 251 }),
                    put(label("txtBan", "loss", { w: 98, h: 76, size: 15, line: 22 }), { left: 737, top: 276 }),
                    put(red("btnSearch", "找对手", "L", 230), { left: 553, top: 388 }),
                    put(words("输赢都只看鸟，主公莫动手", "note"), { left: 586, top: 450 }),
                ),
            ),
            ...{ w: 960, h: 540 },
        },
        { centerX: 0, top: 0 },
    ),
    put(purse("own:ingot", "txtMoney", 150, "btnMoney"), { right: 72, top: 12 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 6 }),
);

/**
 * The row is 340 wide, just like the list ground in the main window. The heads above are placed in
 * window coordinates while the row counts from its own edge, so the two agree only while the list
 * starts at 128: the name sits at 46 in the row, which is 174 in the window, close to its head at
 * 186. Move the list and the heads must move with it.
 */
export const BIRDPK_RANK_ITEM = ladderRow();

/** Code lays the segments at (293, 100), 380 x 370. */
export const BIRDPK_REWARD_UI = popup("段位奖励", [440, 450], [listGround(293, 100, 380, 370)], { close: "beside" });

/**
 * Its width of 380 equals that of the list ground in the reward window. The sign and the segment's
 * name end at 94, which leaves the rest for four rewards at 100, 172, 244 and 316; the last one
 * has 64 left before the edge. With a height of 80, four whole rows and part of a fifth fit into
 * 370.
 */
export const BIRDPK_REWARD_ITEM = segmentReward("noto:feather");

/** Birds in rows of six at (140, 147), 680 x 280. */
export const BIRDPK_BAG_UI = popup(
    "我的鸟",
    [750, 400],
    [
        put({ ...heading("灰的今天禁赛，明天换别的鸟歇着"), w: 340 }, { left: 134, top: 112 }),
        listGround(140, 147, 680, 280),
        put(words("点一下看本事，也能喂食升级", "note"), { left: 140, top: 440 }),
    ],
);

/** The bird's feet at (50, 72). */
export const BIRDPK_BAG_ITEM = skin(
    100,
    116,
    { ...card(), w: 100, h: 116 },
    put(
        { ...named("group", stack(put(image("LABEL_STAND_COLOR0_png", 92, 31, "imgStand"), { left: 4, top: 56 }))), w: 100, h: 90 },
        { left: 0, top: 0 },
    ),
    put(label("txtName", "name", { w: 98, size: 13 }), { left: 1, top: 92 }),
    put(hidden(icon("noto:prohibited", 40, "imgBan")), { left: 30, top: 26 }),
);

/**
 * Builds one side of the match: the lord's strip above, the bird's card below, then the facts on
 * top of the card. Only the strip, the card and the two names follow left; the facts arrive
 * already placed in window coordinates. Shifting a side from 118 to 128 therefore means adding 10
 * to its facts too. The bird stands at the middle of its card, 118 + 150 = 268.
 */
const fighter = (left: number, lord: string, bird: string, ...facts: Part[]): Part[] => [
    put({ ...glass(), w: 300, h: 40 }, { left, top: 76 }),
    put(label(lord, "bright", { w: 290, size: 18 }), { left: left + 5, top: 83 }),
    put({ ...card(), w: 300, h: 108 }, { left, top: 300 }),
    put(label(bird, "name", { w: 290, size: 17 }), { left: left + 5, top: 308 }),
    ...facts,
];

/**
 * The gap comes after the spread so that it replaces whatever the row sets. Add sign, gap and
 * label to see what fits: the player's second fact takes 22 + 6 + 130 = 158, so from 140 it ends
 * at 298, just short of the add button at 306. A wider label would run under that button.
 */
const fact = (sign: string, name: string, left: number, top: number, w: number): Part =>
    put({ ...row(icon(sign, 22), label(name, "name", { w, align: "left" })), gap: 6 }, { left, top });

/** The birds stand at (268, 270) and (694, 270), face to face. */
export const BIRDPK_SEARCH_UI = skin(
    960,
    540,
    put(board("遇上对手了"), { centerX: 0, top: 10 }),
    ...fighter(
        118,
        "txtMine",
        "txtBirdName0",
        fact("noto:crossed-swords", "txtMineBr", 140, 342, 100),
        fact("noto:red-heart", "txtMineHp", 140, 374, 130),
        put(image("BTN_ADD_png", 36, 38, "btnAdd"), { left: 306, top: 364 }),
        put(image("ROUND 46 jade noto:counterclockwise-arrows-button", 46, 50, "btnChoose"), { left: 360, top: 356 }),
    ),
    ...fighter(
        544,
        "txtEnemy",
        "txtBirdName1",
        fact("noto:crossed-swords", "txtEnemyBr", 566, 342, 90),
        fact("noto:trophy", "txtScore", 700, 342, 90),
        fact("noto:sports-medal", "txtWin", 566, 374, 230),
    ),
    put(icon("game-icons:crossed-swords:gold", 72), { left: 444, top: 200 }),
    put(wood("btnDeny", "不打了", "L", 150), { left: 308, top: 436 }),
    put(red("btnStart", "开斗", "L", 150), { left: 502, top: 436 }),
    put(words("先押积分，有了结果再退还；现在走，这次找的就白找了", "light"), { centerX: 0, top: 496 }),
);
