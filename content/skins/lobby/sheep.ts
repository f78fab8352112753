/*
 * Lays out a sheep-catching contest: the main screen with its standings, and a popup for choosing
 * the region to play for. The main screen's backdrop and close button hold to the edges, while the
 * rest sits in a `centred` layer with fixed coordinates. There `group`, `groupRank` and
 * `groupNone` share one area: `groupRank` covers heights 134 to 404 and `groupNone` 150 to 396.
 * None of them starts hidden, so the code using the screen decides which is seen.
 */
import { centred, popup, screen } from "../kit";
import { command, gold, icon, image } from "../kitButtons";
import { listGround } from "../kitCells";
import { hole, named, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Code lays up to six regions from the left, every 145, or a list of 860 x 280 at (50, 132); sheep play in the corners. */
export const SHEEP_UI = screen(
    put({ is: "image", key: "IMG_SHEEP_GAME_BG_jpg", touch: "self" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...named(
                "imgTitle",
                stack(
                    put(image("RIBBON_png", 400, 88), { left: 0, top: 0 }),
                    put(words("十三州抓羊大赛", "great", { size: 32, spacing: 4 }), { centerX: 0, top: 12 }),
                ),
            ),
            ...{ w: 400, h: 88 },
        },
        { centerX: 0, top: 22 },
    ),
    centred(
        screen(
            put(hole("group", 960, 540), { left: 0, top: 0 }),
            put(hole("groupRank", 860, 270), { left: 50, top: 134 }),
            put(
                {
                    ...named(
                        "groupNone",
                        stack(
                            { is: "image", key: "CARD_png" },
                            put(icon("noto:ewe", 96), { centerX: 0, top: 24 }),
                            put(words("羊都跑出来了！", "name", { size: 22 }), { centerX: 0, top: 132 }),
                            put(words("挑一个州，替它抓羊。<br>一分钟，能抓多少算多少。", "text", { size: 16, line: 26 }), {
                                centerX: 0,
                                top: 172,
                            }),
                        ),
                    ),
                    ...{ w: 420, h: 246 },
                },
                { left: 270, top: 150 },
            ),
            put({ ...stack({ is: "image", key: "GLASS_png" }), w: 430, h: 40 }, { left: 265, top: 418 }),
            put(label("txtRank", "bright", { w: 210, size: 15 }), { left: 270, top: 427 }),
            put(label("txtScore", "bright", { w: 210, size: 15 }), { left: 480, top: 427 }),
            put(command("btnStart", "抓羊去"), { left: 380, top: 470 }),
        ),
    ),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 10 }),
);

/**
 * A region's card in the standings. Its width goes with the step of 145 at which code lays the
 * cards: each leaves a gap of 10, and six end at 5 x 145 + 135 = 860, exactly the width of
 * `groupRank`. The glow is listed before the ewe so that it lies behind it.
 */
export const SHEEP_RANK_ITEM = skin(
    135,
    270,
    put({ is: "image", key: "CARD_png", w: 135, h: 270 }, { left: 0, top: 0 }),
    put(label("txtRank", "price", { w: 125, size: 18 }), { left: 5, top: 18 }),
    put(image("GLOW_png", 130, 110), { left: 2, top: 56 }),
    put(icon("noto:ewe", 84), { left: 25, top: 66 }),
    put(label("txtName", "name", { w: 125, size: 21 }), { left: 5, top: 172 }),
    put(label("txtScore", "gain", { w: 125, size: 18 }), { left: 5, top: 216 }),
);

/** Code lays the regions from (244, 122) on, five in a row, every 95 and 38. */
export const SHEEP_REGION_UI = popup(
    "替哪州抓羊",
    [560, 420],
    [
        listGround(244, 122, 470, 112),
        put(icon("noto:ewe", 84), { centerX: 0, top: 264 }),
        put(words("选好就不能改了，羊也认主。", "note", { size: 15 }), { centerX: 0, top: 362 }),
        put(gold("btnOK", "就它了", "L", 160), { centerX: 0, top: 402 }),
    ],
    { close: "beside" },
);

/**
 * A region to choose. Five across at a step of 95 take 4 x 95 + 90 = 470, the width of the popup's
 * list ground, and three rows at 38 take 2 x 38 + 36 = 112, its height. Fifteen regions therefore
 * fit; more would need a taller ground. `imgBG` covers the plain field exactly and starts visible.
 */
export const SHEEP_REGION_ITEM = skin(
    90,
    36,
    put({ is: "image", key: "FIELD_png", w: 90, h: 36 }, { left: 0, top: 0 }),
    put({ is: "image", name: "imgBG", key: "CARD_ON_png", w: 90, h: 36 }, { left: 0, top: 0 }),
    put(label("txtName", "name", { w: 90, size: 17 }), { left: 0, top: 6 }),
);
