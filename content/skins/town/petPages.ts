/*
 * Describes the windows in which a pet is hatched, fed and improved, and the rows that some of
 * them list. Costs are not part of the windows: code adds them at the places named in the
 * comments, and costs or costsAndStones put the ground under them. Those places and the y passed
 * to the helpers have to change together. Washing growth or flair has a second window, built by
 * result, where the old and the new values stand side by side for a choice.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { actions, popup } from "../kit";
import { gold, icon, image, jade, slot, wood } from "../kitButtons";
import { bar, card, cardOn, field, heading, inset, listGround } from "../kitCells";
import { hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Ground of the costs that code puts in the middle of the window. */
const costs = (y: number, count: number): Part => put({ ...inset(), w: 100 * count + 4, h: 100 }, { centerX: 0, top: y - 10 });

/** Background of the costs that code puts into their group, and the place for stones, 70 beside them. */
const costsAndStones = (y: number, x: number, w: number): Part[] => [
    put({ ...inset(), w, h: 100 }, { left: x, top: y }),
    put(hole("groupNeed", w, 80), { left: x, top: y + 10 }),
    put(words("＋", "note", { size: 28 }), { left: x + w + 20, top: y + 30 }),
    put({ ...inset(), w: 100, h: 100 }, { left: x + w + 70, top: y }),
];

/**
 * Covers the costs when nothing is left to improve, and starts invisible. Pass the same y as for
 * the costs: their ground spans y - 10 to y + 90 and this card y - 11 to y + 91, so no edge shows.
 * With y 266 that is 255 to 357 over 256 to 356. The name groupMax is fixed, so a window can have
 * one of these. btnOK lies below the card and has to be dealt with separately.
 */
const full = (text: string, y: number, w: number): Part =>
    put(
        {
            ...named("groupMax", stack({ is: "image", key: "CARD_ON_png" }, words(text, "name", { size: 18 }))),
            ...{ w, h: 102, visible: false },
        },
        { centerX: 0, top: y - 11 },
    );

/**
 * The arrow from the old value on the left to the new one on the right. PET_STAR_UI and both
 * windows of result share this one object, so it should be copied, not changed, where a different
 * arrow is needed.
 */
const onward: Part = { ...icon("game-icons:plain-arrow:gold", 40), rotation: -90, middle: true };

/** The kinds stand at (155, 112), 650 x 138; the stones at (664, 306). */
export const PET_HATCH_UI = popup(
    "孵化",
    [740, 440],
    [
        listGround(155, 112, 650, 138),
        put(label("txtRate", "name", { w: 300, size: 17 }), { centerX: 0, top: 266 }),
        ...costsAndStones(296, 200, 384),
        put(gold("btnHatch", "孵化"), { centerX: 0, top: 414 }),
    ],
);

/**
 * With a height of 134 it leaves 4 of the list's 138. Frame and picture are both centred on x 55:
 * 13 + 42 and 20 + 35. The frame has no name here, unlike the imgKuang of the pet list.
 */
export const PET_HATCH_ITEM = skin(
    110,
    134,
    { is: "image", key: "CARD_png" },
    put(image("GOOD_COLOR_KUANG0_png", 84, 84), { left: 13, top: 10 }),
    put(slot("imgIcon", 70), { left: 20, top: 16 }),
    put(label("txtName", "name", { w: 106 }), { left: 2, top: 102 }),
);

/** Two kinds of food at y 224. */
export const PET_LEVEL_UI = popup(
    "喂食",
    [540, 380],
    [
        put(
            {
                ...field(
                    row(
                        words("等级", "note"),
                        label("txtLevel", "name", { w: 90, align: "left", size: 18 }),
                        bar("imgExp", 250, "PURPLE", "txtExp", 20),
                    ),
                ),
                ...{ w: 470, h: 54 },
            },
            { centerX: 0, top: 138 },
        ),
        put({ ...inset(), w: 400, h: 130 }, { centerX: 0, top: 204 }),
        put(label("txtGain", "note", { w: 440 }), { centerX: 0, top: 340 }),
        put(
            { ...row(wood("btnUse", "喂一个", "M", 116), jade("btnOne", "升一级", "M", 116), gold("btnAll", "全喂了", "M", 116)), gap: 22 },
            { centerX: 0, top: 368 },
        ),
    ],
    { close: "beside" },
);

/** The stones at (617, 286). */
export const PET_STAR_UI = popup(
    "升星",
    [560, 430],
    [
        put(
            {
                ...named("groupStar", { ...row(...Array.from({ length: 10 }, () => image("LABEL_STAR_BG_png", 36, 36))), gap: 6 }),
                w: 420,
                h: 36,
            },
            { centerX: 0, top: 112 },
        ),
        put(
            {
                ...row({ ...card(words("等级上限", "note"), label("txtOld", "name", { size: 19 })), w: 170, h: 76 }, onward, {
                    ...cardOn(words("升星以后", "note"), label("txtNew", "name", { size: 19 })),
                    w: 170,
                    h: 76,
                }),
                gap: 16,
            },
            { centerX: 0, top: 160 },
        ),
        put(label("txtRate", "name", { w: 300, size: 17 }), { centerX: 0, top: 246 }),
        ...costsAndStones(276, 253, 284),
        put(gold("btnOK", "升星"), { centerX: 0, top: 398 }),
    ],
    { close: "beside" },
);

/** Two costs at y 262. */
export const PET_GROW_UI = popup(
    "洗成长",
    [480, 390],
    [
        put({ ...cardOn(label("txtInfor", "name", { h: 60, size: 18, line: 30 })), w: 320, h: 84 }, { centerX: 0, top: 126 }),
        put(label("txtTip", "note", { w: 400, size: 15 }), { centerX: 0, top: 220 }),
        costs(262, 2),
        put(jade("btnOK", "重洗"), { centerX: 0, top: 376 }),
    ],
    { close: "beside" },
);

/**
 * Four of these, centred on 290 + 190 = 480, take 120 of the 160 that the ground in PET_FLAIR_UI
 * offers. The bar gets undefined where other bars get the name of their text, because the value
 * stands beside it in txtPer. The label's box ends at x 100 but the bar begins at 92, so a name
 * wider than 82 would run under the bar.
 */
export const PET_FLAIR_ITEM = skin(
    380,
    30,
    { is: "image", key: "STRIPE_png" },
    put(label("txtLabel", "name", { w: 90, align: "left", size: 15 }), { left: 10, top: 4 }),
    put(bar("imgBar", 180, "GREEN", undefined, 18), { left: 92, top: 6 }),
    put(label("txtPer", "name", { w: 90, align: "right", size: 14 }), { right: 10, top: 5 }),
);

/** Four flairs from (290, 118), two costs at y 288. */
export const PET_FLAIR_UI = popup(
    "洗资质",
    [480, 420],
    [put({ ...field(), w: 408, h: 160 }, { centerX: 0, top: 109 }), costs(288, 2), put(jade("btnOK", "重洗"), { centerX: 0, top: 398 })],
    { close: "beside" },
);

/**
 * Builds the window that compares old and new values; h is the height of the text on both cards.
 * The window grows by h, while the cards begin h / 2 higher and the buttons h / 2 lower, so the
 * margins stay as they are in a centred window. With h 70 the cards span y 181 to 301 and the
 * buttons start at 331; with h 124 it is 154 to 328 and 358. The distance of 30 holds for either.
 * close is null here, and the choice is made with btnKeep or btnChange.
 */
const result = (h: number): SkinNode =>
    popup(
        "洗出来了",
        [620, h + 220],
        [
            put(
                {
                    ...row({ ...card(heading("现在的"), label("txtOld", "name", { h, line: 28 })), w: 220, h: h + 50 }, onward, {
                        ...cardOn(heading("新的"), label("txtNew", "name", { h, line: 28 })),
                        w: 220,
                        h: h + 50,
                    }),
                    gap: 18,
                },
                { centerX: 0, top: 216 - h / 2 },
            ),
            put(actions(wood("btnKeep", "留着旧的"), gold("btnChange", "换成新的")), { centerX: 0, top: 296 + h / 2 }),
        ],
        { close: null },
    );

/**
 * A height of 70 has room for two lines of 28, which take 56.
 */
export const PET_GROW_RESULT_UI = result(70);
/**
 * Four flairs need four lines: 4 x 28 = 112 fits into 124.
 */
export const PET_FLAIR_RESULT_UI = result(124);

/**
 * Five rows of 38 take 190 of the 218 between y 98 and the ground of the costs at 316, which
 * leaves 28 for the gaps. The card has a name, so code can reach the background of a single row.
 * The text keeps 10 free on both sides.
 */
export const PET_LATENT_ITEM = skin(
    420,
    38,
    { is: "image", key: "CARD_ON_png", name: "imgBG" },
    put(label("txtInfor", "name", { w: 400, size: 15 }), { centerX: 0, top: 8 }),
);

/** Five latents from (270, 98), two costs at y 326. */
export const PET_LATENT_UI = popup(
    "潜能",
    [500, 460],
    [costs(326, 2), put(jade("btnOK", "全部重洗", "L", 140), { centerX: 0, top: 434 })],
    {
        close: "beside",
    },
);

/** Four souls at y 112, up to four costs at y 284. */
export const PET_SOUL_UI = popup(
    "灵魂",
    [540, 430],
    [
        put({ ...inset(), w: 400, h: 84 }, { centerX: 0, top: 102 }),
        put(label("txtAtt", "name", { w: 460, h: 60, size: 18, line: 28 }), { centerX: 0, top: 200 }),
        put(label("txtNeed", "price", { w: 400, size: 17 }), { centerX: 0, top: 408 }),
        put(gold("btnOK", "升级"), { centerX: 0, top: 396 }),
        full("这个魂升到顶了", 284, 380),
    ],
    { close: "beside" },
);

/** The cost stands at (440, 266). */
export const PET_SKILL_UI = popup(
    "宠物技能",
    [500, 410],
    [
        put({ ...field(label("txtDes", "text", { h: 106, size: 15, line: 24 })), w: 430, h: 126 }, { centerX: 0, top: 116 }),
        costs(266, 1),
        put(label("txtLevel", "price", { w: 150 }), { left: 546, top: 294 }),
        put(gold("btnOK", "升级"), { centerX: 0, top: 384 }),
        full("技能练到顶了", 266, 340),
    ],
    { close: "beside" },
);

/** Two costs at y 280. */
export const PET_TALENT_UI = popup(
    "天赋",
    [560, 430],
    [
        put({ ...field(label("txtInfor", "text", { h: 140, size: 15, line: 23 })), w: 500, h: 160 }, { centerX: 0, top: 102 }),
        costs(280, 2),
        put(jade("btnOK", "换天赋"), { centerX: 0, top: 398 }),
    ],
    { close: "beside" },
);
