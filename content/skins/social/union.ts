/*
 * Builds the guild's grounds and the windows behind them: the hall with its three tabs, the choice
 * of a new leader, and the dialogs for dismissing, leaving and writing a notice. The grounds take
 * the places of the houses from the guild plan, so houses, lock and dots move together when the
 * plan changes. The tab views are separate skins that code puts into the hall. In the member
 * tables, heads and rows repeat the same column widths, and both have to change together.
 */
import { GUILD_HOUSES } from "../../art/scenes/guildPlan";
import { FOOT } from "../../art/scenes/townPlan";
import { board, popup, screen, titleLabel } from "../kit";
import { dotted, gold, icon, image, jade, red, wood } from "../kitButtons";
import { card, field, heading, inset, listGround, purse, sheet } from "../kitCells";
import { column, hidden, hole, named, type Part, put, row, skin, space, stack } from "../kitLayout";
import { input, label, words } from "../kitText";

/** A house of the guild, where its ground has room for it. */
const house = (name: keyof typeof GUILD_HOUSES): Part => {
    const { key, x, y, w, h } = GUILD_HOUSES[name];
    // The plan's x is the middle of the house, and its picture ends FOOT below y. A house 200 wide
    // at x 300 starts at 200. The key in the plan also becomes the name of the part, so renaming a
    // house there renames its button.
    return put(image(key, w, h, name), { left: x - w / 2, top: y + FOOT - h });
};

const beside = (part: Part, name: keyof typeof GUILD_HOUSES, right: number, up: number): Part => {
    const { x, y } = GUILD_HOUSES[name];
    // Counts from the house's x and y in the plan, without FOOT, and places the part's top left
    // corner. The lock is 36 wide and moved by -18, which centres it on the house.
    return put(part, { left: x + right, top: y - up });
};

/**
 * Hidden until code shows it. On the grounds the dots come after groupMain and groupExtra, so they
 * stay above whatever is put in there, while the lock lies below it.
 */
const dot = (name: string): Part => hidden(image("DOT_png", 22, 22, name));

/** Code moves the houses with the width of the screen and puts the people before them. */
export const UNION_UI = screen(
    { is: "image", key: "UNION_BG_jpg", touch: "self" },
    ...(Object.keys(GUILD_HOUSES) as (keyof typeof GUILD_HOUSES)[]).map(house),
    hidden(put(icon("noto:pick", 40, "btnMine"), { left: 60, top: 470 })),
    beside(icon("noto:locked", 36, "imgLockFarwar"), "btnFarwar", -18, 50),
    hole("groupMain"),
    hole("groupExtra"),
    beside(dot("imgTipHall"), "btnHall", 22, 150),
    beside(dot("imgTipDonate"), "btnDonate", 12, 84),
    beside(dot("imgTipTask"), "btnTask", 16, 86),
    put(board(titleLabel("txtName", 200)), { left: 4, top: 4 }),
    put(purse("own:coin", "txtGold", 136), { right: 236, top: 10 }),
    put(purse("own:ingot", "txtMoney", 150, "btnMoney"), { right: 70, top: 10 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 10, top: 5 }),
);

/**
 * The tabs stand 108 apart, which leaves 4 between them. They reach down to 126 while the sheet
 * begins at 124 and is drawn later, so it covers their lowest 2. The third is wrapped in
 * groupApply, so that it can be hidden along with its dot.
 */
const tab = (index: number, word: string): Part => ({
    ...stack(
        put(image("BTN_TAB_UP_png", 104, 36, `btnTab${index}`), { left: 0, top: 0 }),
        put(words(word, "light", { size: 16, colour: "#fff3cf", outline: "#5a2208" }), { centerX: 0, centerY: 1 }),
    ),
    ...{ w: 104, h: 36 },
});

/** Code puts the view of the chosen tab at (70, 133). */
export const UNION_HALL_UI = popup(
    "军团大厅",
    "XL",
    [
        put(tab(0, "军团"), { left: 78, top: 90 }),
        put(tab(1, "团员"), { left: 186, top: 90 }),
        put(named("groupApply", dotted(tab(2, "申请"), "imgDotApply")), { left: 294, top: 90 }),
        put({ ...sheet(), w: 840, h: 390 }, { left: 60, top: 124 }),
    ],
    { frame: "WOOD" },
);

/**
 * The size of a tab's view. Put at (70, 133), it ends at (890, 513), just inside the sheet that
 * ends at (900, 514), so there is no room to make it taller.
 */
const TAB = { w: 820, h: 380 };

/** Heads of columns; each is as wide as what stands below it. */
const heads = (...columns: [text: string, w: number][]): Part => ({
    ...row(...columns.map(([text, w]) => words(text, "note", { w }))),
    ...{ gap: 8, h: 20 },
});

/**
 * The log drops the fixed height of its label, so that it can grow with the text and scroll; h:
 * undefined has to come after the spread, or the label's own height would win. The four buttons
 * below end at 812, level with the fields above them, and none of them is hidden here.
 */
export const UNION_INFOR_UI = skin(
    TAB.w,
    TAB.h,
    put(
        {
            ...field(heading("最近的事"), {
                is: "scroller",
                name: "scroller",
                scroll: "vertical",
                ...{ w: 416, h: 326 },
                children: [
                    put({ ...label("txtLog", "text", { w: 410, align: "left", valign: "top" }), h: undefined }, { left: 0, top: 0 }),
                ],
            }),
            ...{ w: 440, h: 372 },
        },
        { left: 4, top: 4 },
    ),
    put(
        {
            ...field(heading("军团"), label("txtInfor", "text", { w: 330, h: 134, line: 22, align: "left", valign: "top" })),
            ...{ w: 358, h: 180, gap: 6 },
        },
        { left: 454, top: 4 },
    ),
    put(
        {
            ...field(heading("公告"), label("txtNotice", "text", { w: 330, h: 88, align: "left", valign: "top" })),
            ...{ w: 358, h: 134, gap: 6 },
        },
        { left: 454, top: 190 },
    ),
    put(jade("btnNotice", "写公告", "M", 92), { left: 448, top: 332 }),
    put(wood("btnCession", "让位", "M", 84), { left: 545, top: 332 }),
    put(wood("btnDismiss", "解散", "M", 84), { left: 634, top: 332 }),
    put(red("btnQuit", "退出", "M", 88), { left: 724, top: 332 }),
);

/** Code puts the list of 780 x 330 at (20, 38). */
export const UNION_MEMBER_UI = skin(
    TAB.w,
    TAB.h,
    put(heads(["名字", 180], ["职位", 62], ["战力", 92], ["军功", 76], ["上线", 82]), { left: 28, top: 8 }),
    put({ ...inset(), w: 796, h: 344 }, { left: 12, top: 31 }),
);

/** What every row about a member says. */
const member = (name: number): Part[] => [
    label("txtName", "name", { w: name, size: 15, align: "left" }),
    label("txtLevel", "text", { w: 62 }),
    label("txtBr", "text", { w: 92 }),
    label("txtMerit", "text", { w: 76 }),
    label("txtTime", "text", { w: 82 }),
];

/** Nobody can be both promoted and demoted. */
export const UNION_MEMBER_ITEM = skin(
    780,
    50,
    card({
        ...row(
            ...member(180),
            space(),
            {
                ...stack(put(jade("btnHire", "升职", "S"), { left: 0, top: 0 }), put(wood("btnFire", "免职", "S"), { left: 0, top: 0 })),
                ...{ w: 76, h: 32 },
            },
            red("btnKick", "请走", "S"),
        ),
        gap: 8,
    }),
);

/** Code puts the list of 776 x 330 at (22, 37). */
export const UNION_APPLY_UI = skin(
    TAB.w,
    TAB.h,
    put(named("groupTitle", heads(["名字", 190], ["VIP", 70], ["主公", 80], ["战力", 130])), { left: 30, top: 8 }),
    put({ ...inset(), w: 792, h: 344 }, { left: 14, top: 30 }),
    put(
        {
            ...named("groupNone", { ...column(icon("noto:love-letter", 64), words("还没人来敲门。", "note", { size: 16 })) }),
            ...{ w: 300, h: 110 },
        },
        { left: 260, top: 140 },
    ),
);

/**
 * The widths 190, 70, 80 and 130 and the gap of 8 repeat the heads of the applicants' view. The
 * second column thus starts 198 after the first in both. The heads stand 8 to the right of the
 * list's edge, as they do for the other two tables.
 */
export const UNION_APPLY_ITEM = skin(
    776,
    50,
    card({
        ...row(
            label("txtName", "name", { w: 190, size: 15, align: "left" }),
            label("txtVip", "text", { w: 70 }),
            label("txtLevel", "text", { w: 80 }),
            label("txtBr", "price", { w: 130 }),
            space(),
            wood("btnRefuse", "不收", "S"),
            jade("btnAgree", "收下", "S"),
        ),
        gap: 8,
    }),
);

/** Code puts the list of 730 x 338 at (115, 132). */
export const UNION_CESSION_UI = popup(
    "让出团长",
    "L",
    [
        put(heads(["名字", 180], ["职位", 62], ["战力", 92], ["军功", 76], ["上线", 82]), { left: 123, top: 100 }),
        listGround(115, 132, 730, 338),
    ],
    { frame: "WOOD" },
);

/**
 * Uses the same columns as the members' list, so its heads carry the same widths. The wider button
 * only takes from the free space after them.
 */
export const UNION_CESSION_ITEM = skin(730, 50, card({ ...row(...member(180), space(), gold("btnOK", "让给他", "S", 84)), gap: 8 }));

/**
 * The text at the top of the three dialogs below. The notice uses the quieter style, as it gives a
 * hint and asks nothing.
 */
const question = (text: string, style: "text" | "note" = "text"): Part => words(text, style, { size: 16, line: 25 });

/**
 * The player is asked to type yes, but nothing here compares it; the code behind btnOK has to do
 * that before the guild is dismissed.
 */
export const UNION_DISMISS_UI = popup(
    "解散军团",
    "S",
    [question("散了就找不回来了。<br>想清楚了，写下 yes。"), input("txtInput", "yes", 10, 240), red("btnOK", "解散")],
    { frame: "WOOD" },
);

/**
 * Uses the same names, txtInput and btnOK, as the dialog for dismissing, so the two can be handled
 * alike.
 */
export const UNION_QUIT_UI = popup(
    "退出军团",
    "S",
    [question("走了，军团技能就不管用了。<br>真要走，写下 yes。"), input("txtInput", "yes", 10, 240), red("btnOK", "退出")],
    { frame: "WOOD" },
);

/**
 * Has a size of its own because the input is 540 wide; in 620 that leaves 40 on either side.
 */
export const UNION_NOTICE_UI = popup(
    "写公告",
    [620, 230],
    [question("全团都看得到，挑要紧的说。", "note"), input("txtInput", "今晚打军团战，别迟到。", 60, 540), gold("btnOK", "贴出去")],
    { frame: "WOOD" },
);
