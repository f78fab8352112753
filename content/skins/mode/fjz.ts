/*
 * Lays out the siege mode: the town and the drops on the field, the bag, medicine and scroll
 * windows, and the window of a single hero. Goods in all three lists share one row, and both kinds
 * of scroll slot share one frame; only the parts at the end or the sign for an empty slot differ.
 * The windows leave named holes and list grounds for other code to fill, so the sizes of the items
 * and of those holes have to agree.
 */
import { popup, screen } from "../kit";
import { gold, icon, image, jade, round, slot, wood } from "../kitButtons";
import { field, heading, inset, listGround, portrait } from "../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * One sign for both the empty scroll list and the empty slots above it.
 */
const SILK = "game-icons:tied-scroll:red";

/** The middle of the tile under the town is at (40, 58). */
export const FJZ_TOWN_ITEM = skin(
    80,
    96,
    put({ is: "image", name: "imgTown", key: "BTN_TOWN_LARGE_UP_png", w: 90, h: 92 }, { left: -5, top: -10 }),
    put({ is: "image", name: "imgName", key: "PLAQUE_png", w: 84, h: 24 }, { left: -2, top: 70 }),
    put(label("txtName", "light", { w: 80, h: 20, size: 14, text: "派人守城" }), { left: 0, top: 72 }),
    put(label("txtHP", "count", { w: 80, h: 18, size: 14, colour: "#99ff00" }), { left: 0, top: -24 }),
);

/** It stands at (35, 56), where the enemy fell. */
export const FJZ_DROP_ITEM = skin(
    70,
    58,
    put(label("txtName", "light", { w: 130, h: 18, size: 13 }), { left: -30, top: -6 }),
    put(slot("imgIcon", 44), { left: 13, top: 13 }),
);

/**
 * Tied to the right edge, so the button keeps its distance of 10 from it on a wider screen. The
 * count is as wide as the group and so stays centred in it.
 */
export const FJZ_BATTLE_UI = screen(
    put(
        {
            ...stack(
                put(round("btnBox", "game-icons:swap-bag:gold", "", "silk"), { left: 4, top: 0 }),
                put(label("txtBox", "count", { w: 64, size: 15 }), { left: 0, top: 48 }),
            ),
            w: 64,
            h: 70,
        },
        { right: 10, top: 70 },
    ),
);

/**
 * The common start of a row of goods, 64 high. The description ends at 196 + 452 = 648, so
 * whatever a caller adds has to start to the right of that; the buttons stand at 662.
 */
const line = (...parts: Part[]): Part[] => [
    { is: "image", key: "CARD_png" },
    put(slot("imgIcon", 44), { left: 14, top: 10 }),
    put(label("txtName", "name", { w: 120, size: 17, align: "left" }), { left: 70, top: 20 }),
    put(label("txtDes", "text", { w: 452, h: 56, size: 14, line: 19, align: "left" }), { left: 196, top: 4 }),
    ...parts,
];

export const FJZ_BAG_ITEM = skin(780, 64, ...line(put(wood("btnRemove", "丢掉", "M"), { left: 662, top: 11 })));

/**
 * The empty box is there from the start, and the tick lies hidden on the very same spot. Only the
 * tick has a name, so choosing a medicine means showing imgChoose and leaving the box alone.
 */
export const FJZ_MED_ITEM = skin(
    780,
    64,
    ...line(
        put(image("CHECK_BOX_png", 32), { left: 724, top: 16 }),
        hidden(put(image("CHECK_png", 32, 32, "imgChoose"), { left: 724, top: 16 })),
    ),
);

export const FJZ_SILK_ITEM = skin(780, 64, ...line(put(gold("btnAdd", "学会", "M"), { left: 662, top: 11 })));

/**
 * Stands in the middle of the lists, since 280 + 400 / 2 = 480 and they run from 90 to 870. The
 * group is not hidden here, so it lies over the list until code hides it.
 */
const none = (sign: string, text: string, top: number): Part =>
    put(
        {
            ...named(
                "groupNone",
                stack(put(icon(sign, 72), { centerX: 0, top: 0 }), put(words(text, "text", { size: 17 }), { centerX: 0, top: 84 })),
            ),
            w: 400,
            h: 120,
        },
        { left: 280, top },
    );

/** Code lays the goods at (90, 100), 780 x 390. */
export const FJZ_BAG_UI = popup("包袱", "L", [
    listGround(90, 100, 780, 390),
    none("game-icons:swap-bag:white", "还没捡到东西，先打倒几个。", 220),
]);

/** Code lays the medicines at (90, 110), 780 x 335. */
export const FJZ_MED_UI = popup("吃哪些药", "L", [
    listGround(90, 110, 780, 335),
    put(words("可以一次吃好几样。", "note", { size: 15 }), { left: 96, top: 470 }),
    put(gold("btnOK", "吃下去", "M", 150), { left: 720, top: 458 }),
]);

/** Code lays the slots into their group, every 99, and the silks at (90, 203), 780 x 280. */
export const FJZ_SILK_UI = popup("帛书", "L", [
    put(hole("groupTop", 484, 88), { left: 96, top: 92 }),
    put(words("一卷教一招。<br>同一招，高级的顶掉低级的。", "note", { size: 15, align: "left" }), { left: 620, top: 114 }),
    listGround(90, 203, 780, 280),
    none(SILK, "包里没有帛书，打倒敌人会掉。", 280),
]);

/**
 * Centres the 80 wide frame and the 72 wide name in an item of width w. With w 82 they start at 1
 * and 5, with w 88 at 4 and 8. The name comes last, so it lies over the sign for a free slot.
 */
const silkSlot = (free: Part, w: number): Part[] => [
    put(image("GOOD_COLOR_KUANG0_png", 80, 80, "imgKuang"), { left: (w - 80) / 2, top: 0 }),
    put(free, { left: (w - 80) / 2, top: 0 }),
    put(label("txtName", "light", { w: 72, h: 60, size: 15, line: 20 }), { left: (w - 72) / 2, top: 10 }),
];

/**
 * Five of these, 88 apart, fill the 434 of groupSilk exactly: 4 x 88 + 82. The plus sign is
 * centred in its 80 x 80 group, as 22 + 36 / 2 and 21 + 38 / 2 are both 40.
 */
export const FJZ_HERO_SILK_ITEM = skin(
    82,
    80,
    ...silkSlot({ ...named("groupNone", stack(put({ ...image("BTN_ADD_png", 36, 38) }, { left: 22, top: 21 }))), w: 80, h: 80 }, 82),
);

/**
 * Five of these, 99 apart, fill the 484 of groupTop: 4 x 99 + 88. A free slot shows a faint scroll
 * named imgNone here, where the hero's slot has a group named groupNone.
 */
export const FJZ_SILK_TOP_ITEM = skin(88, 80, ...silkSlot({ ...icon(SILK, 80, "imgNone"), alpha: 0.25 }, 88));

/**
 * The icon, the gap and the label take 30 + 4 + 54 = 88 of the 92. The second price starts 96
 * after the first, so there is little room for longer numbers.
 */
const cost = (sign: string, name: string): Part => ({
    ...row(image(sign, 30), label(name, "price", { w: 54, size: 17, align: "left" })),
    gap: 4,
    w: 92,
    h: 30,
});

/**
 * A panel and the text on it. The two stand at 386 and 634, which leaves 12 between them, and 190
 * of height holds seven lines of 27.
 */
const atts = (name: string, left: number): Part[] => [
    put({ ...field(), w: 236, h: 204 }, { left, top: 92 }),
    put(label(name, "name", { w: 212, h: 190, size: 16, line: 27, align: "left" }), { left: left + 14, top: 99 }),
];

/** Code lays the silks into their group, every 88. */
export const FJZ_HERO_UI = popup("哨位", "L", [
    put(portrait(96), { left: 84, top: 98 }),
    put(label("txtName", "name", { w: 170, h: 50, size: 20, line: 26, align: "left" }), { left: 194, top: 98 }),
    put(words("每升一级，体力攻击<br>加两成，伤也好了。", "note", { size: 14, align: "left" }), { left: 194, top: 152 }),
    put(cost("ICON_WOOD_png", "txtWood"), { left: 84, top: 212 }),
    put(cost("ICON_MINE_png", "txtMine"), { left: 180, top: 212 }),
    put(gold("btnLevel", "升级", "L", 130), { left: 84, top: 250 }),
    put(jade("btnUse", "吃药", "L", 130), { left: 224, top: 250 }),
    ...atts("txtAtt0", 386),
    ...atts("txtAtt1", 634),
    put({ ...heading("会的招"), w: 200 }, { left: 84, top: 326 }),
    put({ ...inset(), w: 792, h: 112 }, { left: 84, top: 358 }),
    put(hole("groupSilk", 434, 80), { left: 104, top: 374 }),
    put(words("点格子，把包里的帛书教给他。", "note", { size: 15 }), { left: 600, top: 404 }),
]);
