/*
 * Builds the windows of the duel: the arena, the look at a rival before the fight, the team
 * editor, the shop and the chests for wins. Windows hold the fixed parts and leave named groups, a
 * hole or list grounds, into which code lays the exported item skins at the positions given in the
 * comments above them. Items and windows therefore share numbers, and a changed item size or group
 * offset must be matched by the code that lays them. Grounds are listed before what stands on
 * them. The helpers are constants used while the module loads, so moving one below its first use
 * would throw.
 */
import { board, page, popup, screen } from "../kit";
import { gold, icon, image, jade, knob, round, slot, wood } from "../kitButtons";
import { glass, heading, listGround, purse } from "../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Pale ground of the panels over the arena. */
const paper = (w: number, h: number): Part => ({ is: "image", key: "CARD_png", w, h });

/**
 * Returns the badge and the number as two parts to spread into a row, with the number second so
 * that it stands on the badge. The height follows from the width: 22 x 1.13 = 24.86, rounded to
 * 25, which keeps the picture's proportions without a fraction of a pixel. The label is 4 wider
 * and starts 2 further left, so both share one centre at any width; for 22 that is 4 + 11 = 15 and
 * 2 + 13 = 15. The label's height stays at 26, so a much larger badge would need that number
 * changed as well.
 */
const rankSign = (w: number): Part[] => [
    put(image("LABEL_RANK1_png", w, Math.round(w * 1.13), "imgIndex"), { left: 4, top: 1 }),
    put(label("txtIndex", "note", { w: w + 4, h: 26 }), { left: 2, top: 1 }),
];

/** The chests for wins, and how far the player is. */
const chest: Part = {
    ...named(
        "btnBox",
        stack(
            put(image("ROUND 56 gold", 56, 60), { left: 4, top: 0 }),
            put(image("IMG_BOX_CLOSE_png", 44, 40, "imgBox"), { left: 10, top: 7 }),
            put(label("txtBox", "light", { w: 64, size: 13 }), { left: 0, top: 50 }),
            hidden(put(image("DOT_png", 18, 18, "imgBoxTip"), { left: 48, top: -3 })),
        ),
    ),
    w: 64,
    h: 68,
    middle: true,
};

/**
 * Code lays the best ten into groupLeft (x 15, y 49, every 28), the rivals into groupMid, the stance into groupBtm (x 17, y 40, every 75)
 * and both teams into groupTeam (x 26 and 480, y 9, every 85).
 */
export const DUEL_UI = screen(
    put({ is: "image", key: "BATTLE_DUEL_BG_jpg", w: 1920, h: 540, touch: "self" }, { centerX: 0, top: 0 }),
    put(
        {
            ...named(
                "groupLeft",
                stack(
                    put(paper(214, 364), { left: 0, top: 0 }),
                    put({ ...heading("今日高手"), w: 184 }, { left: 15, top: 16 }),
                    put(label("txtMine", "name", { w: 206, size: 14 }), { left: 4, top: 334 }),
                ),
            ),
            w: 214,
            h: 364,
        },
        { left: 10, top: 58 },
    ),
    put({ ...glass(), w: 330, h: 32 }, { centerX: -42, top: 60 }),
    put(label("txtTip", "light", { w: 320, size: 16 }), { centerX: -42, top: 64 }),
    put(hole("groupMid", 380, 306), { centerX: -42, top: 104 }),
    put(
        {
            ...stack(
                put(paper(304, 84), { left: 0, top: 0 }),
                put(label("txtNum", "name", { w: 220, align: "left" }), { left: 16, top: 10 }),
                put(image("BTN_ADD_png", 34, 36, "btnAdd"), { left: 254, top: 5 }),
                put(label("txtTime", "text", { w: 230, align: "left" }), { left: 16, top: 50 }),
                put(image("ROUND 34 jade noto:counterclockwise-arrows-button", 34, 37, "btnTime"), { left: 254, top: 42 }),
            ),
            w: 304,
            h: 84,
        },
        { right: 10, top: 134 },
    ),
    put(
        {
            ...named(
                "groupBtm",
                stack(
                    put(paper(304, 110), { left: 8, top: 0 }),
                    put(words("后排", "note"), { left: 20, top: 12 }),
                    put(words("阵型：点两格互换", "name", { size: 15 }), { centerX: 0, top: 11 }),
                    put(words("前排", "note"), { left: 274, top: 12 }),
                ),
            ),
            w: 320,
            h: 110,
        },
        { right: 2, top: 226 },
    ),
    put(
        {
            ...stack(
                put(paper(304, 68), { left: 0, top: 0 }),
                put(label("txtBR", "price", { w: 176, size: 15, align: "left" }), { left: 16, top: 23 }),
                put(gold("btnTeam", "编队", "M", 96), { left: 196, top: 13 }),
            ),
            w: 304,
            h: 68,
        },
        { right: 10, top: 346 },
    ),
    put(
        {
            ...row(round("btnReward", "noto:trophy", "奖励", "gold"), round("btnShop", "noto:shopping-bags", "商店", "silk"), chest),
            gap: 20,
        },
        {
            right: 40,
            top: 58,
        },
    ),
    put(
        {
            ...named(
                "groupTeam",
                stack(
                    put({ ...glass(), w: 924, h: 108 }, { left: 0, top: 0 }),
                    put(words("主<br>队", "bright", { size: 15 }), { left: 5, top: 32 }),
                    put(words("副<br>队", "bright", { size: 15 }), { left: 460, top: 32 }),
                ),
            ),
            w: 924,
            h: 108,
        },
        { centerX: 0, bottom: 6 },
    ),
    put(board("对决"), { left: 12, top: 4 }),
    put(knob("btnHelp", "HELP"), { left: 226, top: 10 }),
    put(purse("own:ingot", "txtMoney", 150, "btnMoney"), { right: 72, top: 12 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 6 }),
);

/**
 * The height of 28 is also the step at which code lays the best ten, so rows meet exactly; a
 * taller row would overlap the next. Ten of them from y 49 start their last row at 49 + 9 x 28 =
 * 301 and end at 329, just above the player's own line at 334. From x 15 a row reaches 201 of the
 * panel's 214. The stripe is 25 high, which leaves 3 between neighbours. The name is aligned left
 * and the score right, so a short name or score leaves its free space in the middle of the row.
 */
export const DUEL_RANK_ITEM = skin(
    186,
    28,
    put({ is: "image", key: "STRIPE_png", w: 186, h: 25 }, { left: 0, top: 1 }),
    ...rankSign(22),
    put(label("txtName", "text", { w: 106, h: 26, size: 13, align: "left" }), { left: 32, top: 1 }),
    put(label("txtScore", "price", { w: 46, h: 26, size: 14, align: "right" }), { left: 137, top: 1 }),
);

/** The figure stands at (50, 114), on the ground that comes first. */
export const DUEL_RIVAL_ITEM = skin(
    100,
    150,
    put(
        {
            ...stack(put(paper(134, 150), { left: 0, top: 0 }), put(image("PLINTH_png", 100, 24), { left: 17, top: 104 })),
            w: 134,
            h: 150,
        },
        { left: -17, top: 0 },
    ),
    put(label("txtName", "name", { w: 128, size: 14 }), { left: -14, top: 126 }),
    put(
        {
            ...named(
                "groupTop",
                stack(
                    put(icon("noto:crossed-swords", 15), { left: 0, top: 4 }),
                    put(label("txtBR", "price", { w: 56, size: 12, align: "left" }), { left: 17, top: 3 }),
                    put(icon("noto:trophy", 15), { left: 74, top: 4 }),
                    put(label("txtScore", "note", { w: 38, size: 12, align: "left" }), { left: 91, top: 3 }),
                ),
            ),
            w: 128,
            h: 24,
        },
        { left: -12, top: 4 },
    ),
    put(image("IMG_TIP_PK_SUCCESS_png", 84, 49, "imgTip"), { left: 8, top: 44 }),
);

/** A fighter of a duel team, or an empty place for one. */
export const DUEL_HERO_ITEM = skin(
    80,
    96,
    put(image("DEPOT_ITEM_BG_png", 64, 64, "imgBG"), { left: 8, top: 0 }),
    put(image("GOOD_COLOR_KUANG0_png", 64, 64, "imgKuang"), { left: 8, top: 0 }),
    put(slot("imgIcon", 56), { left: 12, top: 3 }),
    put(image("BTN_ADD_png", 32, 34, "imgAdd"), { left: 24, top: 15 }),
    put(
        {
            ...named("groupStar", row(image("LABEL_STAR_png", 14), label("txtStar", "count", { w: 18, size: 12, align: "left" }))),
            gap: 0,
            w: 32,
            h: 18,
        },
        { left: 10, top: 1 },
    ),
    put(label("txtArmy", "count", { w: 64, size: 12 }), { left: 8, top: 46 }),
    put(label("txtName", "light", { w: 80, size: 14 }), { left: 0, top: 63 }),
    put(label("txtBR", "bright", { w: 80, size: 12 }), { left: 0, top: 80 }),
);

/**
 * Serves both the player's own stance and the rival's. In the arena the cells start at x 17 with a
 * step of 75, which leaves 15 between them; cells at 17, 92, 167 and 242 end at 302, inside the
 * panel that ends at 312, while a fifth would start beyond it. In the window before the fight the
 * first cell stands at 219 and ends at 279, within the panel's edge at 284, and the rest go to the
 * left. The heads for front and back change sides there for the same reason. The label covers the
 * whole cell.
 */
export const DUEL_STANCE_ITEM = skin(
    60,
    52,
    put({ is: "image", key: "BATTLE_CARD_png", w: 60, h: 52 }, { left: 0, top: 0 }),
    put(label("txtName", "light", { w: 60, h: 52, size: 15 }), { left: 0, top: 0 }),
);

/** The great button of a challenge. */
const fight: Part = {
    ...named(
        "btnEnter",
        stack(
            put({ is: "image", key: "BTN_RED_png", w: 220, h: 66 }, { left: 0, top: 0 }),
            put(icon("noto:crossed-swords", 34), { left: 34, top: 14 }),
            put(words("开战", "great", { size: 28, spacing: 6, colour: "#fff8e6", outline: "#6a0d08" }), { left: 82, top: 11 }),
        ),
    ),
    w: 220,
    h: 66,
    middle: true,
};

/** A line with what a victory or a defeat changes. */
const stake = (text: string, sign: string, name: string, style: "gain" | "loss", top: number): Part[] => [
    put({ is: "image", key: "STRIPE_png", w: 236, h: 34 }, { left: 38, top }),
    put(icon(sign, 24), { left: 46, top: top + 5 }),
    put(words(text, "name"), { left: 76, top: top + 6 }),
    put(label(name, style, { w: 104, size: 18, align: "right" }), { left: 162, top: top + 4 }),
];

/** A team's ground and its name. */
const rivals = (name: string, top: number): Part[] => [
    put({ ...glass(), w: 622, h: 188 }, { left: 298, top }),
    put(words(name, "bright", { size: 18 }), { left: 306, top: top + 68 }),
];

/** Code lays both teams at x 339, every 113, and the rival's stance at y 435 from x 219 to the left. */
export const DUEL_ENTER_UI = page("看清对手", [
    put(paper(256, 336), { left: 28, top: 66 }),
    put(label("txtName", "name", { w: 240, h: 66, size: 22, line: 32 }), { left: 36, top: 80 }),
    put(image("DIVIDER_png", 230, 12), { left: 41, top: 152 }),
    ...stake("赢了积分 +", "noto:trophy", "txtWin", "gain", 176),
    ...stake("输了积分 -", "noto:broken-heart", "txtLose", "loss", 220),
    put(fight, { left: 46, top: 302 }),
    put(paper(256, 96), { left: 28, top: 408 }),
    put(words("前排", "note"), { left: 40, top: 414 }),
    put(words("对手阵型", "name", { size: 14 }), { left: 127, top: 412 }),
    put(words("后排", "note"), { left: 246, top: 414 }),
    ...rivals("主<br>队", 64),
    ...rivals("副<br>队", 255),
]);

/** The figure stands at (50, 110), on the ground that comes first. */
export const DUEL_ENTER_ITEM = skin(
    100,
    178,
    put(
        {
            ...stack(put(paper(106, 176), { left: 0, top: 0 }), put(image("PLINTH_png", 90, 22), { left: 8, top: 100 })),
            w: 106,
            h: 176,
        },
        { left: -3, top: 2 },
    ),
    put(label("txtName", "name", { w: 104, size: 15 }), { left: -2, top: 126 }),
    put(label("txtBR", "note", { w: 104 }), { left: -2, top: 150 }),
    put(image("LABEL_STAR_png", 18), { left: 2, top: 8 }),
    put(label("txtStar", "price", { w: 30, size: 14, align: "left" }), { left: 22, top: 7 }),
);

/** A team's ground, its name and the button that empties it. */
const team = (name: string, hint: string, button: string, top: number): Part[] => [
    put({ ...glass(), w: 800, h: 166 }, { left: 80, top }),
    put(words(name, "bright", { size: 20 }), { left: 110, top: top + 44 }),
    put(words(hint, "light"), { left: 102, top: top + 78 }),
    put(wood(button, "清空", "M"), { left: 754, top: top + 56 }),
];

/** Code lays the main team at y 184 and the second at y 367, from x 182 on, every 112. */
export const DUEL_TEAM_UI = page("编队", [
    put({ ...glass(), w: 280, h: 40 }, { left: 340, top: 92 }),
    put(label("txtBR", "bright", { w: 270, size: 19 }), { left: 345, top: 98 }),
    ...team("主队", "共用士气", "btnReset0", 162),
    ...team("副队", "各用各的", "btnReset1", 345),
]);

/** Code lays the offers at (125, 130), 710 x 290. */
export const DUEL_SHOP_UI = popup("对决商店", "L", [
    put(image("ICON1720_png", 34), { left: 104, top: 78 }),
    put(label("txtHonor", "price", { w: 100, size: 18, align: "left" }), { left: 144, top: 83 }),
    put(words("输赢都给对决币，攒够来换。", "note", { size: 15 }), { left: 600, top: 86 }),
    listGround(125, 130, 710, 290),
    put(
        {
            ...named(
                "groupNone",
                stack(
                    put(icon("noto:shopping-bags", 64), { centerX: 0, top: 0 }),
                    put(words("今天的都换完了，换一批看看。", "text", { size: 16 }), { centerX: 0, top: 78 }),
                ),
            ),
            w: 400,
            h: 110,
        },
        { left: 280, top: 220 },
    ),
    put(label("txtLeft", "gain", { w: 180, size: 16, align: "left" }), { left: 125, top: 456 }),
    put(icon("own:ingot", 28), { left: 520, top: 452 }),
    put(label("txtMoney", "name", { w: 110, size: 17, align: "left" }), { left: 554, top: 454 }),
    put(jade("btnRefresh", "换一批", "L", 150), { left: 684, top: 440 }),
]);

/** Code lays the chests at (262, 144), 440 x 350. */
export const DUEL_BOX_UI = popup(
    "胜场宝箱",
    [520, 474],
    [put(label("txtWin", "name", { w: 300, size: 18 }), { left: 330, top: 96 }), listGround(262, 144, 440, 350)],
);

/** Code lays three rewards from (102, 10) on, every 68. */
export const DUEL_BOX_ITEM = skin(
    440,
    80,
    put(paper(440, 80), { left: 0, top: 0 }),
    put(icon("noto:trophy", 30), { left: 34, top: 10 }),
    put(label("txtNeed", "name", { w: 92 }), { left: 4, top: 44 }),
    put(gold("btnGet", "领取", "M", 104), { left: 322, top: 19 }),
    put(image("IMG_TIP_GET_png", 90, 52, "imgTip"), { left: 330, top: 14 }),
);
