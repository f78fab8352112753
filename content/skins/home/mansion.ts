/*
 * Builds the skins of the mansion: a stage with lanterns and an empty groupMain, four pages as
 * large as that stage, the rows and cards that go into their lists, and the popups opened from
 * them. The skins are plain data made once at load, and the lines between talents are worked out
 * then from the talent table. Texts and states come later through the part names, so renaming a
 * part needs the same change in the code that fills it. Several groups lie on the same spot, such
 * as groupHire and groupFire, and code picks the one that shows.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { mansion_talent } from "../../tables/heroes/talents";
import { board, framed, popup, screen, titleLabel, wayOut } from "../kit";
import { gold, icon, image, jade, knob, red, slot, wood } from "../kitButtons";
import { card, field, heading, inset, listGround, portrait } from "../kitCells";
import { column, hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * The outer block, its groupMain and the pages share this size, and groupMain lies at (0, 0), so a
 * position on a page is also a position on the stage. The frame there spans x 80 to 910, whose
 * middle is 495.
 */
const STAGE = { w: 960, h: 540 };
/** The paper's middle, on which the pages centre what they lay on it. */
const MIDDLE = 495;

/**
 * Spreading the word puts one character on each line, so "天赋" becomes "天<br>赋": two lines of 22
 * from y 21, ending at 65 of the 98. Lanterns hang 108 apart, which leaves 10 between them. The
 * index makes the names btnTab0 to btnTab3, so the order of the words decides which tab is which.
 */
const lantern = (index: number, word: string): Part => ({
    ...stack(
        put(image("BTN_LANTERN_UP_png", 60, 98, `btnTab${index}`), { left: 0, top: 0 }),
        put(words([...word].join("<br>"), "light", { size: 19, line: 22, colour: "#fff3cf", outline: "#5a2208" }), { centerX: 0, top: 21 }),
    ),
    w: 60,
    h: 98,
});

/** Lanterns at the left turn the pages, which are as large as the stage. */
export const MANSION_UI = screen(
    { is: "image", key: "UI_SCREEN_BG3_jpg", touch: "self" },
    put(
        {
            ...stack(
                put(framed(830, 506, []), { left: 80, top: 24 }),
                ...["天赋", "门客", "城池", "乱子"].map((word, i) => put(lantern(i, word), { left: 10, top: 46 + 108 * i })),
                ...["imgDotTalent", null, "imgDotTown", "imgDotTrouble"].flatMap((name, i) =>
                    name ? [hidden(put(image("DOT_png", 20, 20, name), { left: 54, top: 56 + 108 * i }))] : [],
                ),
                put(hole("groupMain", STAGE.w, STAGE.h), { left: 0, top: 0 }),
                put(board("府邸"), { left: MIDDLE - 105, top: 8 }),
                put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 886, top: 10 }),
            ),
            ...STAGE,
        },
        { centerX: 0, top: 0 },
    ),
);

/**
 * A page covers the lanterns too, since groupMain comes after them and fills the stage. Its parts
 * should therefore keep clear of x 10 to 70, where the lanterns hang.
 */
const page = (...parts: Part[]): SkinNode => skin(STAGE.w, STAGE.h, ...parts);
/**
 * Shared by the pages of talents, vassals and towns, so moving it here moves it on all three.
 */
const help = put(knob("btnHelp", "HELP"), { left: 840, top: 56 });

/** Where the pages of vassals and towns put their lists: at (30, 50) in it. */
const list = (h: number, heads: [text: string, left: number][], ...parts: Part[]): Part =>
    put(
        {
            ...named(
                "groupMain",
                stack(
                    put({ ...inset(), w: 756, h: h + 16 }, { left: 22, top: 42 }),
                    ...heads.map(([text, left]) => put(words(text, "note", { size: 14 }), { left: 30 + left, top: 18 })),
                    ...parts,
                ),
            ),
            w: 800,
            h: 470,
        },
        { left: 95, top: 46 },
    );

/** What a page shows as long as there is nothing to show. */
const nothing = (picture: Part, text: string, hint: string): Part =>
    put(
        hidden({
            ...named("groupNone", column(picture, words(text, "name", { size: 20 }), words(hint, "note", { size: 15 }))),
            w: 600,
            h: 220,
        }),
        { left: MIDDLE - 300, top: 160 },
    );

/**
 * The size of one talent, needed both by its skin and by the lines, which count from the middle of
 * its picture at (50, 31) and not from the middle of the whole node.
 */
const NODE = { w: 100, h: 88 };

/** Lines from each talent to those that it opens. */
const ways: Part[] = mansion_talent.flatMap(({ pos, open_list }) =>
    open_list
        .split("&")
        .map(id => mansion_talent.find(row => row.id === Number(id)))
        .filter(row => row !== undefined)
        .flatMap(before => {
            // A pos is text such as "30&40", giving x 30 and y 40. The first point belongs to the
            // row found by its id, the second to the row whose open_list names that id. Ids
            // without a row have been dropped by now, so both ends exist.
            const [[x0, y0], [x1, y1]] = [before.pos, pos].map(text => text.split("&").map(Number));
            // The bar is as long as the distance between the two nodes: from (0, 0) to (30, 40) it
            // is 50.
            const w = Math.hypot(x1 - x0, y1 - y0);
            // Degrees, from the radians of atan2, which also copes with two talents right above
            // each other: they give 90 or -90 where a plain division would divide by zero. From
            // (0, 0) to (30, 40) it is about 53.
            const rotation = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
            // The dark bar comes first and the golden one over it, so 2 of the dark show on either
            // side. Each is placed unturned with its middle halfway between the two pictures, and
            // turning round that middle brings its ends onto them. From (0, 0) to (30, 40), w is
            // 50 and left is 40, so the middle is at x 65, which is 15 + 50; top is 47 for the
            // dark bar and 49 for the golden one, so both have their middle at y 51.
            return [
                { colour: "#4a2112", h: 8 },
                { colour: "#e8b04a", h: 4 },
            ].map(
                ({ colour, h }): Part =>
                    put(
                        { is: "rect", colour, w, h, rotation, middle: true },
                        { left: (x0 + x1 - w + NODE.w) / 2, top: (y0 + y1) / 2 + 31 - h / 2 },
                    ),
            );
        }),
);

/**
 * The lines are reckoned in the coordinates of "group", so talents meet them only if they are laid
 * at their pos in that same group. It stands inside the inset, 30 in at the sides.
 */
export const MANSION_TALENT_UI = page(
    put({ ...inset(), w: 760, h: 374 }, { left: MIDDLE - 380, top: 92 }),
    put({ ...named("group", stack(...ways)), w: 700, h: 352 }, { left: MIDDLE - 350, top: 104 }),
    put(words("学会一项，连着的下一项才开。", "note", { size: 14 }), { left: 120, top: 66 }),
    help,
    put(row(icon("noto:glowing-star", 30), label("txtPoint", "name", { w: 200, align: "left", size: 18 })), { left: 120, top: 474 }),
    put(image("ROUND 40 silk noto:counterclockwise-arrows-button", 40, 44, "btnReset"), { left: 826, top: 468 }),
    put(words("重来一遍", "note", { size: 14 }), { left: 754, top: 480 }),
);

/**
 * The lock and the level stay outside "group", so an effect on the group leaves them alone. The
 * frame, 60 wide at (20, 1), has its middle at (50, 31), the point the lines aim at; if it moves,
 * the 31 in their formula must move too. The name is 116 wide from -8, so it sticks out evenly on
 * both sides.
 */
export const MANSION_TALENT_ITEM = skin(
    NODE.w,
    NODE.h,
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("GOOD_COLOR_KUANG4_png", 60, 60), { left: 20, top: 1 }),
                    put(slot("imgIcon", 48), { left: 26, top: 6 }),
                    put(label("txtName", "name", { w: 116, size: 14 }), { left: -8, top: 62 }),
                ),
            ),
            ...NODE,
        },
        { left: 0, top: 0 },
    ),
    put(image("IMG_ICON_LOCK_png", 30, 30, "imgLock"), { left: 35, top: 17 }),
    put(image("MINI_TIP_RED_BG_png", 28, 20, "imgLevel"), { left: 10, top: -3 }),
    put(label("txtLevel", "count", { w: 28, h: 20, size: 13 }), { left: 10, top: -4 }),
);

/** A raised talent flashes round its picture, at (223, 190), 230 x 150. */
export const MANSION_TALENT_DETAIL_UI = skin(
    446,
    540,
    put(framed(446, 446, []), { left: 0, top: 56 }),
    put(board(titleLabel("txtName")), { centerX: 0, top: 42 }),
    put(image("LANDSCAPE_png", 230, 150), { left: 108, top: 115 }),
    put(image("GOOD_COLOR_KUANG4_png", 96, 96), { left: 175, top: 142 }),
    put(slot("imgIcon", 78), { left: 184, top: 150 }),
    put({ ...field(), w: 394, h: 98 }, { left: 26, top: 276 }),
    put(label("txtDes", "text", { w: 370, h: 90, size: 15, line: 22 }), { left: 38, top: 280 }),
    put(label("txtNeed", "name", { w: 370, h: 44, size: 15, line: 21 }), { left: 38, top: 380 }),
    put(gold("btnUpgrade", "学习"), { left: 159, top: 430 }),
    put(hidden({ ...named("groupMax", row(words("这一项已经学满", "name"))), w: 240, h: 50 }), { left: 103, top: 430 }),
    wayOut({ centerX: 0, top: 511 }),
);

/**
 * Head positions count from the left edge of the rows, since the list adds its own 30. A head of
 * two characters at size 14 is 28 wide, so "政务" at 266 has its middle at 280, just like txtPolicy,
 * 60 wide from 250. The list shows from the start and groupNone is hidden, so code has to swap
 * them when there are no vassals.
 */
export const MANSION_VASSAL_UI = page(
    list(400, [
        ["门客", 100],
        ["政务", 266],
        ["忠诚", 346],
        ["星级", 426],
        ["差事", 536],
    ]),
    nothing(icon("noto:teapot", 96), "府里还没有门客", "武将满五位后，新来的良将和名将先当门客。"),
    help,
);

/**
 * 740 wide, which leaves 8 to either side in the list's inset of 756. Moving a column here calls
 * for moving its head on the page as well.
 */
export const MANSION_VASSAL_ITEM = skin(
    740,
    76,
    card(),
    put(portrait(64, { frame: null }), { left: 12, top: 6 }),
    put(label("txtName", "name", { w: 150, align: "left", size: 18 }), { left: 90, top: 25 }),
    put(label("txtPolicy", "name", { w: 60 }), { left: 250, top: 26 }),
    put(label("txtLoyal", "name", { w: 60 }), { left: 330, top: 26 }),
    put(image("LABEL_STAR_png", 26), { left: 414, top: 24 }),
    put(label("txtStar", "name", { w: 28, align: "left" }), { left: 444, top: 26 }),
    put(label("txtStatus", "name", { w: 140 }), { left: 480, top: 26 }),
    put(gold("btnRemove", "请去打仗", "M"), { left: 626, top: 17 }),
);

/**
 * The list is only 310 high here, so its inset ends at y 368 and leaves 8 above the two boxes for
 * tax and patrol. These are 372 wide with 12 between them and end at x 778, flush with the inset.
 */
export const MANSION_TOWN_UI = page(
    list(
        310,
        [
            ["城池", 40],
            ["太守", 290],
            ["税", 560],
            ["巡查", 660],
        ],
        put({ ...field(), w: 372, h: 74 }, { left: 22, top: 376 }),
        put(label("txTaxNum", "name", { w: 210, align: "left" }), { left: 36, top: 386 }),
        put(row(image("ICON1015_png", 28), label("txtTaxNeed", "name", { w: 160, align: "left" })), { left: 36, top: 414 }),
        put(gold("btnTax", "收税"), { left: 256, top: 388 }),
        put({ ...field(), w: 372, h: 74 }, { left: 406, top: 376 }),
        put(label("txtProbe", "name", { w: 216, h: 60, align: "left" }), { left: 420, top: 383 }),
        put(jade("btnProbe", "巡查"), { left: 640, top: 388 }),
    ),
    nothing(image("BTN_TOWN_LARGE_UP_png", 110, 112), "还没有归你管的城", "大关卡打满三星，那座城就来投奔。"),
    help,
);

/**
 * At 58 high, five whole rows fit into the 310 of the list, with 20 to spare.
 */
export const MANSION_TOWN_ITEM = skin(
    740,
    58,
    card(),
    put(label("txtName", "name", { w: 150, align: "left", size: 18 }), { left: 18, top: 16 }),
    put(label("txtHero", "text", { w: 350, size: 15 }), { left: 170, top: 18 }),
    put(image("ICON1713_png", 28), { left: 534, top: 15 }),
    put(label("txtNum", "price", { w: 60, align: "left", size: 17 }), { left: 568, top: 17 }),
    put(image("IMG_TIP_PROBE0_png", 84, 51, "imgTip"), { left: 638, top: 3 }),
);

/** Code puts what a patrol may bring at (338, 250), three by three. */
export const MANSION_TOWN_DETAIL_UI = popup(
    titleLabel("txtName"),
    [440, 440],
    [
        put({ ...card(), w: 372, h: 88 }, { left: 294, top: 118 }),
        put(image("BTN_TOWN_LARGE_UP_png", 74, 76), { left: 310, top: 123 }),
        put(words("太守", "note", { size: 15 }), { left: 394, top: 132 }),
        put(label("txtMayor", "name", { w: 260, align: "left", size: 21 }), { left: 394, top: 158 }),
        put({ ...heading("巡查能带回"), w: 200 }, { left: 294, top: 218 }),
        ...(["Hire", "Fire"] as const).map((name, i) =>
            put(
                {
                    ...named(
                        `group${name}`,
                        row(
                            image(["ICON1029_png", "ICON1039_png"][i], 30),
                            label(`txtNum${i}`, "name", { w: 80, align: "left", size: 17 }),
                            i ? wood("btnFire", "免去太守", "L", 140) : gold("btnHire", "任命太守", "L", 140),
                        ),
                    ),
                    ...{ w: 372, h: 50 },
                },
                { left: 294, top: 430 },
            ),
        ),
    ],
    { close: "beside" },
);

/** Vassals at (125, 109), six in a row. */
export const MAYOR_CHOOSE_UI = popup("谁去当太守", "L", [listGround(125, 109, 710, 350)], { close: "beside" });

/**
 * Six of these take 660 of the 710 in the list, which leaves 50, or five gaps of 10; a wider card
 * would no longer fit six times.
 */
export const MAYOR_CHOOSE_ITEM = skin(
    110,
    166,
    card(),
    put(portrait(84), { left: 13, top: 10 }),
    put(label("txtName", "name", { w: 106 }), { left: 2, top: 96 }),
    put(label("txtAtt", "text", { w: 106, h: 42, line: 20 }), { left: 2, top: 118 }),
);

/** Reports at (130, 134), 700 x 320. */
export const MANSION_RESULT_UI = popup(titleLabel("txtTitle"), [780, 430], [listGround(130, 134, 700, 320)], { close: "beside" });

/**
 * As wide as its list ground. The text has one line's height, so a report has to fit into 670.
 */
export const MANSION_RESULT_ITEM = skin(
    700,
    44,
    card(),
    put(label("txt", "name", { w: 670, align: "left", size: 15 }), { left: 16, top: 11 }),
);

/** Cards at (130, 164), 730 x 300. */
export const MANSION_TROUBLE_UI = page(
    listGround(130, 164, 730, 300),
    put({ ...card(), w: 620, h: 66 }, { left: 214, top: 76 }),
    put(image("ROLE_ICON601_png", 84), { left: 134, top: 64 }),
    put(words("闹乱子的城不交税，也不能巡查。主公，去看看吧！", "text", { size: 17 }), { left: 240, top: 96 }),
    put(
        hidden({ ...named("groupNone", column(icon("noto:dove", 96), words("天下太平，没有乱子", "name", { size: 20 }))), w: 730, h: 200 }),
        {
            left: 130,
            top: 214,
        },
    ),
);

/**
 * groupUse and groupRob cover the same space from y 136 and neither starts hidden, so code must
 * show just one, by the kind of trouble. Three cards take 708 of the page's 730, leaving 11 for
 * each of the two gaps.
 */
export const MANSION_TROUBLE_ITEM = skin(
    236,
    300,
    card(),
    put(image("HEADING_png", 200, 30), { left: 12, top: 14 }),
    put(label("txtName", "light", { w: 180, align: "left", size: 18 }), { left: 24, top: 16 }),
    put(label("txtTrouble", "text", { w: 230, h: 80, size: 16, line: 25 }), { left: 3, top: 52 }),
    put(
        {
            ...named(
                "groupUse",
                stack(
                    put(image("GOOD_COLOR_KUANG0_png", 64, 64, "imgKuang"), { left: 46, top: 10 }),
                    put(slot("imgNeed", 50), { left: 53, top: 16 }),
                    put(label("txtNeed", "name", { w: 90, align: "left", size: 18 }), { left: 118, top: 30 }),
                    put(gold("btnUse", "送过去"), { left: 54, top: 94 }),
                ),
            ),
            ...{ w: 236, h: 160 },
        },
        { left: 0, top: 136 },
    ),
    put(
        {
            ...named(
                "groupRob",
                stack(
                    put(red("btnRobGo", "去平乱"), { left: 54, top: 4 }),
                    put(row(icon("own:ingot", 26), label("txtRobNeed", "name", { w: 70, align: "left", size: 17 })), { left: 68, top: 64 }),
                    put(wood("btnRobSweep", "扫荡"), { left: 54, top: 94 }),
                ),
            ),
            ...{ w: 236, h: 160 },
        },
        { left: 0, top: 136 },
    ),
);
