/*
 * Holds the pages of the phone's seven apps and the rows and tiles that fill their lists. Each
 * page goes through app(), which takes a title, a lid colour and the parts, so positions count
 * from the top left of the glass and the parts have to begin below the lid, at y 70. Many parts
 * share one place, such as a tick and a button or a locked and an open view, and code decides
 * which of them is seen. Those marked hidden or invisible wait for code to show them; the others
 * show at once.
 */
import { tabs } from "../kit";
import { gold, icon, image, jade, slot } from "../kitButtons";
import { bar, cell, listGround } from "../kitCells";
import { column, hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { input, label, words } from "../kitText";
import { app, sheet, TITLE } from "./phone";

/**
 * Tints for the lids, one for each app. The plain titles and the month are white, so a pale colour
 * here would make them hard to read.
 */
const COLOURS = { gift: "#d8452c", sign: "#e0901e", seven: "#a8479e", mail: "#2f86c0", call: "#3f9a26", wiki: "#9a5e2c", enemy: "#5e3f96" };

/**
 * A note has a fixed text and no name; lines that change while the app runs use label instead.
 */
const note = (text: string, size = 14): Part => words(text, "note", { size });

// Gift codes

export const PHONE_EXCHANGE_UI = app(
    "兑换码",
    COLOURS.gift,
    put(
        {
            ...sheet(
                470,
                330,
                put(icon("noto:wrapped-gift", 96), { centerX: 0, top: 24 }),
                put(note("有兑换码的来换，没有的别瞎猜。", 15), { centerX: 0, top: 130 }),
                put(input("txtInput", "点这里输入兑换码", 30, 330), { centerX: 0, top: 172 }),
                put(gold("btnOK", "兑换", "L", 150), { centerX: 0, top: 244 }),
            ),
        },
        { centerX: 0, top: 104 },
    ),
);

// Monthly sign-in

/** Where a day lies on the bar, and the milestones below it. */
const BAR = { x: 110, w: 528 };
/**
 * These are left edges of labels 80 wide, so the middles are 40 further on: 42, 132, 264, 396 and
 * 528 along a bar of 528. From seven days on, the marks are a quarter of the bar apart. That is no
 * plain share of the month: 14 of 31 days would be about 238, short of the mark at 264, so
 * whatever fills imgBar has to reckon with these places. The milestone tiles are 80 wide as well
 * and fit right above the labels.
 */
const STEPS: [x: number, text: string][] = [
    [112, "3天"],
    [202, "7天"],
    [334, "14天"],
    [466, "21天"],
    [598, "整月"],
];

/** Days at (15, 84), 760 x 204; code puts the milestones at y 343. */
export const PHONE_SIGN_UI = app(
    label("txtMonth", "text", { ...TITLE, w: 200 }),
    COLOURS.sign,
    put(sheet(770, 166), { left: 10, top: 304 }),
    put(label("txtTotal", "name", { w: 92, size: 14 }), { left: 16, top: 372 }),
    put(bar("imgBar", BAR.w, "GOLD", undefined, 16), { left: BAR.x, top: 318 }),
    ...STEPS.map(([left, text]) => put({ ...note(text, 14), w: 80 }, { left, top: 430 })),
    put(gold("btnGet", "领取", "M", 88), { left: 684, top: 340 }),
    put(jade("btnResign", "补签", "M", 88), { left: 684, top: 398 }),
);

/**
 * The tick and the button have the same middle, (55, 167), as one takes the place of the other.
 * Only the tick starts hidden, so code has to hide btnSign on days that can't be signed. Nothing
 * is laid between the day's name and y 145; that space is free for the gift.
 */
export const PHONE_SIGN_ITEM = skin(
    110,
    204,
    sheet(110, 204),
    put(label("txtDay", "name", { w: 110, size: 18 }), { left: 0, top: 14 }),
    put(hidden(image("PHONE_TICK_png", 44, 44, "imgGet")), { left: 33, top: 145 }),
    put(
        {
            ...named(
                "btnSign",
                stack(
                    { is: "image", key: "BTN_GOLD_M_png" },
                    put(words("签到", "light", { size: 17, spacing: 2, colour: "#fffdf0", outline: "#7a3206" }), { centerX: 1, top: 7 }),
                ),
            ),
            ...{ w: 90, h: 42, middle: true },
        },
        { left: 10, top: 146 },
    ),
);

/**
 * The tick comes after the cell, so it lies over the gift, with its middle on that of the tile.
 */
export const PHONE_SIGN_AMASS_ITEM = skin(
    80,
    80,
    put(cell(80, { label: null }), { left: 0, top: 0 }),
    put(hidden(image("PHONE_TICK_png", 44, 44, "imgGet")), { left: 18, top: 18 }),
);

// Seven-day gifts

/** Days at (15, 92). */
export const PHONE_SEVEN_UI = app(
    "七日礼",
    COLOURS.seven,
    put(image("ROLE_ICON603_png", 130), { left: 34, top: 315 }),
    put(
        {
            ...stack(
                { is: "image", key: "PHONE_CARD_png" },
                put(words("第七天我亲自来。<br>前六天，先拿点东西垫垫。", "text", { size: 16, line: 26, h: 56 }), {
                    centerX: 0,
                    centerY: 0,
                }),
            ),
            w: 290,
            h: 92,
        },
        { left: 172, top: 334 },
    ),
    put(gold("btnGet", "领取", "L", 170), { left: 560, top: 356 }),
);

export const PHONE_SEVEN_ITEM = skin(
    104,
    190,
    {
        ...named(
            "group",
            stack({ is: "image", key: "PHONE_CARD_png" }, put(words("第　天", "name", { w: 104, size: 16 }), { left: 0, top: 16 })),
        ),
        w: 104,
        h: 190,
    },
    put(label("txtDay", "price", { w: 24, size: 20 }), { left: 40, top: 13 }),
    put(hidden(image("PHONE_TICK_png", 44, 44, "imgGet")), { left: 30, top: 138 }),
    put(hidden(icon("noto:locked", 34, "imgLock")), { left: 35, top: 142 }),
);

// Mail

/** Code puts the letters at (15, 95), 76 apart, and the gifts at y 202 of the group. */
export const PHONE_EMAIL_UI = app(
    "信箱",
    COLOURS.mail,
    put(
        {
            ...named(
                "group",
                sheet(
                    450,
                    376,
                    put(label("txtContent", "text", { w: 410, h: 164, size: 16, line: 25, align: "left", valign: "top" }), {
                        left: 20,
                        top: 20,
                    }),
                    put(image("DIVIDER_png", 380, 12), { centerX: 0, top: 186 }),
                    put(gold("btnGet", "收下", "L", 150), { centerX: 0, top: 306 }),
                ),
            ),
            ...{ w: 450, h: 376 },
        },
        { left: 328, top: 92 },
    ),
    put(
        {
            ...named("groupNone", {
                ...column(icon("noto:dove", 96), words("一封也没有。", "name", { size: 18 }), note("信鸽今天休息。")),
                pack: "center",
            }),
            ...{ w: 400, h: 220 },
        },
        { centerX: 0, top: 150 },
    ),
);

/**
 * imgChoose is stretched over the whole card and comes before the texts, so that choosing a letter
 * changes its ground without covering the words. At 70 high and 76 apart, the letters have 6
 * between them.
 */
export const PHONE_EMAIL_ITEM = skin(
    302,
    70,
    { is: "image", key: "PHONE_CARD_png" },
    put({ is: "image", key: "PHONE_CARD_ON_png", name: "imgChoose", visible: false }, { left: 0, top: 0, right: 0, bottom: 0 }),
    put(icon("noto:envelope", 36), { left: 14, top: 16 }),
    put(label("txtTitle", "name", { w: 232, align: "left", size: 16 }), { left: 60, top: 12 }),
    put(label("txtTime", "small", { w: 232, align: "left" }), { left: 60, top: 40 }),
);

// Dialling

const key = (name: string, face: string, left: number, top: number): Part =>
    put(image(`PHONE_KEY${face}_png`, 84, 84, name), { left, top });

/**
 * The place in this list is the place on the pad, three to a row. The blank entry has to stay: it
 * draws no key, but moves "0" to the middle of the last row.
 */
const KEYS = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "", "0"];

/**
 * The columns are 94 apart and the rows 96. "5" has index 4, so column 1 and row 1, which gives
 * (564, 180), and "0" with index 10 comes to (564, 372). The keys for deleting and dialling are
 * placed by hand in the first and last column of that same row, so a change to the grid has to be
 * carried over to them. The digit makes both the name, btnNum5, and the picture, PHONE_KEY5_png.
 */
const keys = (): Part[] => [
    ...KEYS.flatMap((digit, i) => (digit ? [key(`btnNum${digit}`, digit, 470 + 94 * (i % 3), 84 + 96 * Math.floor(i / 3))] : [])),
    key("btnDel", "_DEL", 470, 372),
    key("btnDial", "_DIAL", 658, 372),
];

/**
 * Pins a part to all four sides of its parent, so that positions inside it are those of the page
 * or row itself. The skins below read it while the module loads, so it has to stand above them.
 */
const WHOLE = { left: 0, top: 0, right: 0, bottom: 0 };

/**
 * groupDial and groupCall both fill the page. Dialling shows first and groupCall starts invisible,
 * so code must hide the one when it shows the other, or they lie on top of each other. btnOff
 * stands at y 372, level with the last row of keys.
 */
export const PHONE_CALL_UI = app(
    "拨号",
    COLOURS.call,
    put(
        named(
            "groupDial",
            stack(
                put(sheet(400, 84, put(label("txtNum", "name", { w: 370, h: 60, size: 36, spacing: 3 }), { left: 15, top: 12 })), {
                    left: 36,
                    top: 104,
                }),
                put(
                    {
                        ...stack(
                            { is: "image", key: "PHONE_NOTE_png" },
                            put(
                                words("备忘<br>号码藏在墙缝里、井边上，<br>和爱讲故事的人嘴里。<br>打通了要有礼貌。", "text", {
                                    ...{ size: 16, line: 30, align: "left", colour: "#7a4a12", h: 124 },
                                }),
                                { left: 26, top: 22 },
                            ),
                        ),
                        ...{ w: 270, h: 168, rotation: -3 },
                    },
                    { left: 96, top: 246 },
                ),
                ...keys(),
            ),
        ),
        WHOLE,
    ),
    put(
        {
            ...named(
                "groupCall",
                stack(
                    put(image("GLOW_png", 260), { centerX: 0, top: 62 }),
                    put(icon("noto:telephone", 120), { centerX: 0, top: 128 }),
                    put(label("txtName", "name", { w: 700, size: 32, spacing: 3 }), { centerX: 0, top: 270 }),
                    put(label("txtStatus", "note", { w: 500, size: 18 }), { centerX: 0, top: 322 }),
                    put(image("PHONE_KEY_OFF_png", 84, 84, "btnOff"), { centerX: 0, top: 372 }),
                ),
            ),
            visible: false,
        },
        WHOLE,
    ),
);

// Enemies

/** The list at (15, 84); the figure stands at (290, 140) of the group. */
export const PHONE_ENEMY_UI = app(
    "敌人图鉴",
    COLOURS.enemy,
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("LANDSCAPE_PHONE_png", 556, 160), { left: 2, top: 2 }),
                    put(image("PLINTH_png", 150, 36), { left: 215, top: 122 }),
                    put(sheet(560, 212), { left: 0, top: 172 }),
                    put(row(note("兵种"), label("txtType", "name", { w: 170, align: "left" })), { left: 24, top: 190 }),
                    put(row(note("爱打"), label("txtTarget", "name", { w: 170, align: "left" })), { left: 290, top: 190 }),
                    put(label("txtSkill", "text", { w: 512, h: 140, size: 15, line: 24, align: "left", valign: "top" }), {
                        left: 24,
                        top: 226,
                    }),
                ),
            ),
            ...{ w: 560, h: 384 },
        },
        { left: 216, top: 84 },
    ),
    put(
        {
            ...named(
                "groupLock",
                sheet(
                    560,
                    384,
                    put(
                        {
                            ...column(
                                icon("noto:locked", 90),
                                label("txtLock", "name", { w: 500, size: 18 }),
                                note("没见过的，不好乱说。"),
                            ),
                            w: 520,
                            h: 190,
                        },
                        { centerX: 0, centerY: 0 },
                    ),
                ),
            ),
            ...{ w: 560, h: 384 },
        },
        { left: 216, top: 84 },
    ),
);

/**
 * "group" and groupLock fill the same row and neither starts hidden, so code has to show one of
 * them, as with the two groups of these names on the page. imgChoose lies beneath both, so a
 * locked enemy can be marked as chosen too.
 */
export const PHONE_ENEMY_ITEM = skin(
    186,
    64,
    { is: "image", key: "PHONE_CARD_png" },
    put({ is: "image", key: "PHONE_CARD_ON_png", name: "imgChoose", visible: false }, WHOLE),
    put(
        named(
            "group",
            stack(
                put(slot("imgIcon", 56), { left: 8, top: 3 }),
                put(label("txtName", "name", { w: 112, align: "left" }), { left: 70, top: 20 }),
            ),
        ),
        WHOLE,
    ),
    put(
        named("groupLock", stack(put(icon("noto:locked", 34), { left: 18, top: 14 }), put(note("？？？", 16), { left: 70, top: 20 }))),
        WHOLE,
    ),
);

// Things

/** The tiles at (49, 134), 7 columns. */
export const PHONE_WIKI_UI = app(
    "百科",
    COLOURS.wiki,
    listGround(45, 128, 700, 336),
    put(tabs("btnTab", ["道具", "杂物"], 110), { left: 52, top: 84 }),
    put(note("点一件，看它说什么。"), { right: 44, top: 92 }),
);

/**
 * The name is 100 wide from -10 and sticks out 10 on both sides of the tile, so tiles less than
 * 100 apart would have their names overlap. It ends at y 98, the very bottom of the item.
 */
export const PHONE_WIKI_ITEM = skin(
    80,
    98,
    put(cell(80, { label: null, num: null }), { left: 0, top: 0 }),
    put(label("txtName", "name", { w: 100, h: 17, size: 12 }), { left: -10, top: 81 }),
);
