/*
 * Lays out the windows that improve one hero, from experience, troops and bonds to stars, skill,
 * office, inner stages and costume, along with their list items. Code fills in the texts and adds
 * costs and rows at the places noted. Where a window has a highest level, full starts invisible in
 * the area of the costs, and code swaps the two. steps sets present and next values side by side,
 * and sheetText lays every other line of a text on a stripe: seven lines of 24 give ceil(7 / 2) =
 * 4 stripes, 48 apart. Stripe and text must use the same line height, or they drift apart.
 */
import { board, framed, popup, titleLabel } from "../kit";
import { gold, icon, image, jade, knob, pager, red, round, slot, wood } from "../kitButtons";
import { bar, card, cardOn, field, glass, heading, inset, listGround, portrait } from "../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Arrow between the current and the next values. */
const onward: Part = { ...icon("game-icons:plain-arrow:gold", 36), rotation: -90, middle: true };

/** The current and the next values, on two cards side by side. */
const steps = (now: Part[], then: Part[]): Part => ({
    ...row({ ...card(...now), grow: 1, wide: true }, onward, { ...cardOn(...then), grow: 1, wide: true }),
    gap: 12,
});

/** Takes the place of the costs at the highest level. */
const full = (text: string, w: number, h: number): Part => ({
    ...named(
        "groupMax",
        stack(put(image("DIVIDER_png", 260, 12), { centerX: 0, centerY: -22 }), put(words(text, "name"), { centerX: 0, centerY: 4 })),
    ),
    w,
    h,
    visible: false,
});

/** Stripes behind the lines of a text. */
const stripes = (x: number, y: number, w: number, line: number, lines: number): Part[] =>
    Array.from({ length: Math.ceil(lines / 2) }, (_, i) =>
        put({ is: "image", key: "STRIPE_png", w, h: line - 2 }, { left: x, top: y + 2 * line * i + 1 }),
    );

/** A text of several lines on stripes. */
const sheetText = (name: string, x: number, y: number, w: number, lines: number, line = 22): Part[] => [
    ...stripes(x, y, w, line, lines),
    put(label(name, "text", { w: w - 20, h: line * lines, line, align: "left", valign: "top" }), { left: x + 10, top: y }),
];

/**
 * Width of one good, also the base of its experience label. That label is 94 + 20 = 114 wide and
 * starts at -10, so it sticks out evenly on both sides; if the 20 changes, the -10 has to stay
 * half of it. Goods set 94 apart would have labels that overlap by 20, which the centred text can
 * bear as long as it is short.
 */
const EXP_WIDTH = 94;

/**
 * Frame and icon are centred by fixed numbers, 9 + 76 + 9 and 18 + 58 + 18, both 94, so they have
 * to be moved by hand when EXP_WIDTH changes. The count is aligned to the right and ends at 11 +
 * 68 = 79, inside the frame's edge at 85. In HERO_ADD_UI the goods start at 276 and end at 276 +
 * 104 = 380, within the panel that reaches 386; four of them take 376 of its 500.
 */
export const EXP_ADD_ITEM = skin(
    EXP_WIDTH,
    104,
    put(image("GOOD_COLOR_KUANG0_png", 76, 76, "imgKuang"), { left: 9, top: -1 }),
    put(slot("imgIcon", 58), { left: 18, top: 7 }),
    put(label("txtNum", "count", { w: 68, align: "right" }), { left: 11, top: 53 }),
    put(label("txtExp", "name", { w: EXP_WIDTH + 20, size: 14 }), { left: -10, top: 80 }),
);

/** Code puts four goods at y 276, and lets the experience effects start at the buttons. */
export const HERO_ADD_UI = popup(
    titleLabel("txtTitle", 120),
    [620, 410],
    [
        put({ ...field(), w: 564, h: 134 }, { left: 198, top: 112 }),
        put(portrait(108), { left: 210, top: 124 }),
        put(row(words("等级", "note"), label("txtLevel", "name", { w: 90, align: "left" }), bar("imgExp", 230, "PURPLE", "txtExp", 20)), {
            left: 340,
            top: 142,
        }),
        put(
            row(
                icon("noto:red-heart", 22),
                words("忠诚", "note"),
                label("txtLoyal", "name", { w: 74, align: "left" }),
                label("txtLeft", "text", { w: 130, align: "right" }),
                jade("btnGive", "送礼", "S"),
            ),
            { left: 340, top: 184 },
        ),
        put({ ...inset(), w: 500, h: 120 }, { left: 234, top: 266 }),
        put(wood("btnUse", "用一个", "M", 112), { left: 285, top: 398 }),
        put(jade("btnOne", "升一级", "M", 112), { left: 413, top: 398 }),
        put(gold("btnAll", "全部使用", "M", 112), { left: 554, top: 398 }),
        put(knob("btnHelp", "HELP"), { left: 700, top: 72 }),
    ],
);

/**
 * Its height of 80 is that of the list in HERO_ARMY_UI, so one row fills it, and five items take 5
 * x 82 = 410 of the 460. A higher item would be too tall for the list. imgKuang starts invisible
 * and marks the chosen lesson once code shows it; it comes before icon and texts so that they stay
 * on top. The level ends at 6 + 70 = 76, a little to the right of the icon, which ends at 66.
 */
export const HERO_ARMY_ITEM = skin(
    82,
    80,
    stack({ is: "image", key: "CARD_png" }, { is: "image", name: "imgKuang", key: "CARD_ON_png", visible: false }),
    put(slot("imgIcon", 50), { left: 16, top: 5 }),
    put(label("txtLevel", "count", { w: 70, align: "right", size: 13 }), { left: 6, top: 38 }),
    put(label("txtName", "name", { w: 80, size: 13 }), { left: 1, top: 57 }),
);

/** The soldier stands at (208, 194), his lessons at (445, 157), 460 x 80. */
export const HERO_ARMY_UI = popup(
    "练兵",
    [916, 476],
    [
        put(image("LANDSCAPE_BROAD_png", 360, 170), { left: 46, top: 80 }),
        put(image("PLINTH_png", 120, 28), { left: 148, top: 182 }),
        put({ ...glass(), w: 136, h: 56 }, { left: 262, top: 90 }),
        put(label("txtName", "light", { w: 132, h: 48, line: 22 }), { left: 264, top: 94 }),
        put(label("txtDes", "note", { w: 356, h: 40, align: "left" }), { left: 48, top: 254 }),
        ...sheetText("txtAtt0", 46, 300, 176, 7, 24),
        ...sheetText("txtAtt1", 230, 300, 176, 7, 24),
        put(label("txtPoint", "name", { w: 200, align: "left" }), { left: 440, top: 112 }),
        put(round("btnReset", "noto:counterclockwise-arrows-button", "重置", "silk", 46), { left: 800, top: 80 }),
        put(knob("btnHelp", "HELP"), { left: 862, top: 88 }),
        listGround(445, 157, 460, 80),
        put(label("txtSkill", "text", { w: 460, h: 64 }), { left: 445, top: 252 }),
        put(hole("groupNeed", 460, 80), { left: 445, top: 326 }),
        put(label("txtNeed", "name", { w: 460 }), { left: 445, top: 412 }),
        put(gold("btnTrain", "训练"), { left: 611, top: 440 }),
        put(full("这一项已经练满", 460, 120), { left: 445, top: 340 }),
    ],
);

/**
 * The list in HERO_ATT_UI is 370 x 320, so four rows of 79 fit with 4 to spare. The description
 * has room for three lines of 19 in its 66 and ends at 12 + 276 = 288, before the tip that begins
 * at 370 - 10 - 62 = 298. The tip's ground and its text are separate parts with separate names, so
 * code has to show, hide or change them together. The background has a name as well, which lets
 * code give a row another picture. The dot starts hidden.
 */
export const HERO_KARMA_ITEM = skin(
    370,
    79,
    { is: "image", key: "CARD_png", name: "imgBG" },
    put(label("txtDes", "text", { w: 276, h: 66, line: 19, size: 13, align: "left" }), { left: 12, top: 6 }),
    put(image("MINI_TIP_RED_BG_png", 62, 26, "imgTip"), { right: 10, top: 26 }),
    put(label("txtTip", "light", { w: 62, size: 13 }), { right: 10, top: 29 }),
    put(hidden(image("DOT_png", 18, 18, "imgDot")), { right: 2, top: 2 }),
);

/** The bonds stand at (461, 170), 370 x 320. */
export const HERO_ATT_UI = popup(
    titleLabel("txtTitle", 140),
    [808, 482],
    [
        put({ ...heading("全部属性"), w: 180 }, { left: 104, top: 96 }),
        ...sheetText("txtAtt", 104, 124, 320, 13, 24),
        put(red("btnRemove", "请去当门客", "M", 130), { left: 199, top: 452 }),
        put({ ...heading("缘分"), w: 180 }, { left: 453, top: 132 }),
        put(knob("btnHelp", "HELP"), { left: 802, top: 120 }),
        listGround(461, 170, 370, 320),
        put({ ...named("groupNone", stack(words("这位暂时没有缘分", "note"))), w: 370, h: 320, visible: false }, { left: 461, top: 170 }),
    ],
);

/** Up to five costs stand at y 200. */
export const KARMA_UNLOCK_UI = popup(
    "结缘",
    [540, 320],
    [
        put(label("txtName", "name", { w: 400, size: 18 }), { centerX: 0, top: 164 }),
        put(label("txtNeed", "text", { w: 470, h: 46 }), { centerX: 0, top: 290 }),
        put(gold("btnOK", "结缘"), { centerX: 0, top: 350 }),
    ],
);

/**
 * The values (230 + 500 / 2) and the costs (240 + 480 / 2) are both centred on 480, the middle of
 * the stage. The button is a child of group and stands at 296 + 92 = 388, so hiding group at the
 * highest level takes costs and button away at once and leaves the room to groupMax, which starts
 * at the same corner. With five costs 100 apart the last begins at 400, so a cost may be 80 wide
 * before it leaves the group. Old and new values have four lines of 24.
 */
export const HERO_STAR_UI = popup(
    titleLabel("txtTitle", 120),
    [600, 420],
    [
        put(label("txtStar", "name", { w: 300 }), { centerX: 0, top: 122 }),
        put(
            {
                ...steps([label("txtOld", "text", { h: 96, line: 24 })], [label("txtNew", "text", { h: 96, line: 24 })]),
                w: 500,
                h: 124,
            },
            { left: 230, top: 152 },
        ),
        // Up to five costs, 100 apart.
        put({ ...named("group", stack(put(gold("btnOK", "升星"), { centerX: 0, top: 92 }))), w: 480, h: 142 }, { left: 240, top: 296 }),
        put(full("星级已经升满", 480, 130), { left: 240, top: 296 }),
    ],
);

/** A window by itself, whose places count from its own corner; the skill's icon stands at (602, 100). */
export const HERO_SKILL_UI = skin(
    720,
    410,
    put(framed(720, 410, []), { left: 0, top: 0 }),
    put(board(titleLabel("txtTitle", 120)), { centerX: 0, top: -14 }),
    put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 694, top: -12 }),
    put(label("txtName", "name", { w: 380, size: 20, align: "left" }), { left: 34, top: 54 }),
    put({ ...field(), w: 474, h: 140 }, { left: 26, top: 90 }),
    put(label("txtExtra", "text", { w: 450, h: 126, line: 21, align: "left" }), { left: 38, top: 97 }),
    put({ ...inset(), w: 474, h: 138 }, { left: 26, top: 242 }),
    put(label("txtDes", "text", { w: 446, h: 118, size: 15, line: 24, align: "left" }), { left: 40, top: 252 }),
    put(image("GOOD_COLOR_KUANG4_png", 96, 96), { left: 554, top: 52 }),
    put(slot("imgIcon", 76), { left: 564, top: 61 }),
    put(icon("noto:backhand-index-pointing-up", 34, "imgDrag"), { left: 628, top: 124 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(label("txtNeed", "text", { w: 190, h: 70, line: 22 }), { left: -55, top: 86 }),
                    put(gold("btnUpgrade", "升级"), { left: -24, top: 164 }),
                ),
            ),
            w: 80,
            h: 216,
        },
        { left: 562, top: 168 },
    ),
    put(full("技能已经满级", 190, 120), { left: 507, top: 200 }),
);

/**
 * groupNeed is 236 wide, yet txtBR in it is 336: starting at -50, it sticks out by 50 on both
 * sides and stays centred, and on the stage it covers 312 to 648, just the width of groupMax.
 * Moving the group moves label, costs and button together, but groupMax has to be moved
 * separately. The costs start at 268 + 23 = 291 and the button at 268 + 118 = 386, which leaves 95
 * for their height. The attribute texts hold three lines of 22 in their 72.
 */
export const HERO_OFFICE_UI = popup(
    titleLabel("txtTitle", 120),
    [560, 430],
    [
        put(
            {
                ...steps(
                    [label("txtOld", "name"), label("txtAttOld", "text", { h: 72, line: 22 })],
                    [label("txtNew", "name"), label("txtAttNew", "text", { h: 72, line: 22 })],
                ),
                w: 480,
                h: 128,
            },
            { left: 240, top: 122 },
        ),
        // Each office has two costs, which code puts at (28, 23), 100 apart.
        put(
            {
                ...named(
                    "groupNeed",
                    stack(
                        put(label("txtBR", "name", { w: 336 }), { left: -50, top: -6 }),
                        put(gold("btnOK", "任命"), { centerX: 0, top: 118 }),
                    ),
                ),
                w: 236,
                h: 170,
            },
            { left: 362, top: 268 },
        ),
        put(full("已经官居极品", 336, 130), { left: 312, top: 276 }),
    ],
);

/** The stages go up and down: even ones stand at y 100. */
export const HERO_VISCUS_ITEM = skin(
    120,
    150,
    put(
        {
            ...named("groupItem", stack(image("BTN_RADIO_UP_png", 50, 50, "imgBG"), label("txtIndex", "light", { size: 17 }))),
            w: 50,
            h: 50,
        },
        { left: 0, top: 0 },
    ),
);

/** The stages stand at (352, 127), 490 x 150. */
export const HERO_VISCUS_UI = popup(
    titleLabel("txtTitle", 120),
    [860, 460],
    [
        put({ ...heading("已得加成"), w: 180 }, { left: 78, top: 110 }),
        put({ ...field(), w: 250, h: 336 }, { left: 78, top: 138 }),
        put(label("txtAdd", "text", { w: 220, h: 316, line: 26, align: "left", valign: "top" }), { left: 94, top: 148 }),
        listGround(352, 127, 490, 150),
        put(label("txtAtt", "name", { w: 490, h: 50, line: 24 }), { left: 352, top: 292 }),
        put(hole("groupNeed", 490, 80), { left: 352, top: 346 }),
        put(gold("btnOK", "修炼"), { left: 533, top: 434 }),
        put(full("这一层已经练成", 490, 50), { left: 352, top: 438 }),
    ],
);

/**
 * As wide as the name in HERO_FASHION_UI, 366. Rows there start at y 200 and the buttons at 438,
 * so four rows of 50 end at 400 and a fifth would run into the buttons. The label ends at 18 + 160
 * = 178 and the value starts at 366 - 18 - 150 = 198. In that window btnUnlock, btnOn and btnOff
 * share one place and none starts hidden, so code has to choose the one that fits the costume and
 * hide the other two.
 */
export const HERO_FASHION_ITEM = skin(
    366,
    50,
    { is: "image", key: "FIELD_png" },
    put(label("txtLabel", "name", { w: 160, align: "left" }), { left: 18, top: 14 }),
    put(label("txtAtt", "gain", { w: 150, align: "right", size: 17 }), { right: 18, top: 13 }),
);

/** The hero stands at (236, 288), what the costume gives from (437, 200) on. */
export const HERO_FASHION_UI = popup(
    titleLabel("txtTitle", 120),
    [740, 450],
    [
        put(image("LANDSCAPE_SQUARE_png", 260, 250), { left: 134, top: 112 }),
        put(image("PLINTH_png", 150, 36), { left: 161, top: 272 }),
        put({ ...pager(), w: 260, h: 40 }, { left: 134, top: 374 }),
        put(label("txtName", "name", { w: 366, size: 20 }), { left: 437, top: 140 }),
        put(gold("btnUnlock", "做一件"), { left: 556, top: 438 }),
        put(jade("btnOn", "穿上"), { left: 556, top: 438 }),
        put(wood("btnOff", "脱下"), { left: 556, top: 438 }),
    ],
);

/** Up to four costs stand at y 210. */
export const FASHION_UNLOCK_UI = popup("做新衣裳", [500, 270], [put(gold("btnOK", "做一件"), { centerX: 0, top: 322 })]);
