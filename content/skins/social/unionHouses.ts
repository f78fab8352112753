/*
 * Lays out the windows of a union for donating, skills, shop and tasks, and the cells that go into
 * them. Everything is built once, as the module loads: popup makes a window, skin a cell of fixed
 * size. The windows leave bare ground for the cells, so a listGround and the place that code uses
 * for its list have to move together. Code finds parts by name, and txtNum comes back in several
 * windows, so a name tells a part only within its own skin. In the skill cell, txtLock and
 * btnUpgrade share one place, where just one can be read at a time.
 */
import { popup } from "../kit";
import { gold, icon, image, jade, slot } from "../kitButtons";
import { bar, card, field, listGround } from "../kitCells";
import { named, type Part, put, row, skin } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * One line of what a donation earns: the strip comes first as the ground for the rest, and the
 * amount ends at 178, 6 short of the strip's end at 184. The strip is 28 high, so calls 30 apart
 * (104 and 134) leave a gap of 2, and the second ends at 162, just above txtNeed at 164.
 */
const gains = (sign: string, text: string, name: string, top: number): Part[] => [
    put({ is: "image", key: "STRIPE_png", w: 172, h: 28 }, { left: 12, top }),
    put(icon(sign, 20), { left: 18, top: top + 4 }),
    put(words(text, "note"), { left: 44, top: top + 4 }),
    put(label(name, "gain", { w: 60, size: 16, align: "right" }), { left: 118, top: top + 2 }),
];

/** Three of them stand at x 140, 382 and 624, y 207. */
export const UNION_DONATE_ITEM = skin(
    196,
    236,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(label("txtLabel", "name", { w: 180, size: 18 }), { left: 8, top: 10 }),
    put(slot("imgIcon", 60), { left: 68, top: 38 }),
    ...gains("noto:trophy", "军团经验", "txtExp", 104),
    ...gains("noto:military-medal", "军功", "txtMerit", 134),
    put(label("txtNeed", "price", { w: 180, size: 17 }), { left: 8, top: 164 }),
    put(gold("btnDonate", "捐", "M", 120), { left: 38, top: 188 }),
);

/**
 * The ground behind the level runs from x 140 to 820, which are also the outer edges of the three
 * cells below (624 + 196 = 820). Those cells end at y 443, so txtNum at 456 stays clear of them.
 */
export const UNION_DONATE_UI = popup(
    "给军团捐点",
    "L",
    [
        put({ ...field(), w: 680, h: 84 }, { left: 140, top: 108 }),
        put(icon("noto:japanese-castle", 56), { left: 160, top: 121 }),
        put(label("txtLevel", "name", { w: 90, size: 24 }), { left: 226, top: 132 }),
        put(bar("imgBar", 440, "PURPLE", "txtProcess", 26), { left: 340, top: 137 }),
        put(label("txtNum", "name", { w: 400, size: 17 }), { left: 280, top: 456 }),
    ],
    { frame: "WOOD" },
);

/** Code puts the list of 730 x 350 at (115, 146). */
export const UNION_ATT_UI = popup(
    "军团技能",
    [880, 492],
    [
        put(icon("noto:military-medal", 32), { left: 122, top: 96 }),
        put(label("txtNum", "price", { w: 120, size: 20, align: "left" }), { left: 160, top: 98 }),
        put(words("军功靠捐献和任务来；退团了，学会的先不管用。", "note", { size: 14 }), { left: 440, top: 102 }),
        listGround(115, 146, 730, 350),
    ],
    { frame: "WOOD" },
);

/** Code puts up to three costs in the middle, at y 70. */
export const UNION_ATT_ITEM = skin(
    220,
    188,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(label("txtName", "name", { w: 204, size: 17 }), { left: 8, top: 10 }),
    put(label("txtAtt", "text", { w: 204, size: 15 }), { left: 8, top: 38 }),
    put(label("txtLock", "loss", { w: 204, size: 15 }), { left: 8, top: 148 }),
    put(jade("btnUpgrade", "学习", "M"), { left: 58, top: 138 }),
    put(
        { ...named("groupMax", row(icon("noto:glowing-star", 30), words("练到头了", "gain", { size: 17 }))), w: 204, h: 40 },
        { left: 8, top: 92 },
    ),
);

/** Code puts the offers of 710 x 290 at (125, 130). */
export const UNION_SHOP_UI = popup(
    "军团商店",
    "L",
    [
        put(image("ICON1022_png", 34), { left: 122, top: 84 }),
        put(label("txtNum", "price", { w: 120, size: 20, align: "left" }), { left: 162, top: 89 }),
        listGround(125, 130, 710, 290),
        put(words("军团任务和军团战给军饷；周六上新货。", "note", { size: 15 }), { left: 330, top: 450 }),
    ],
    { frame: "WOOD" },
);

/** Code puts the list of 740 x 390 at (110, 107). */
export const UNION_TASK_UI = popup("军团任务", [880, 492], [listGround(110, 107, 740, 390)], { frame: "WOOD" });

/** Code puts three rewards in at (378, 10), 70 apart. */
export const UNION_TASK_ITEM = skin(
    740,
    80,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(label("txtStatus", "name", { w: 340, h: 60, line: 26, align: "left" }), { left: 22, top: 10 }),
    put(gold("btnGet", "领取", "M"), { left: 618, top: 19 }),
    put(image("IMG_TIP_GET_png", 90, 52, "imgTip"), { left: 626, top: 14 }),
);
