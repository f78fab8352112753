/*
 * Describes what lies over the battlefield: docks, meters, cards for heroes, items and talents,
 * titles, stocks and the boss's health. Parts are placed by fixed coordinates and listed from back
 * to front, so moving one in its list can cover another. Bars share one pattern, a groove with a
 * named fill that is 3 smaller on each side, and code changes the fill's size and the number over
 * it. Cards begin in their empty state: what belongs to a filled place starts hidden and is shown
 * by code.
 */
import { icon, image, slot } from "../kitButtons";
import { glass, portrait } from "../kitCells";
import { hidden, hole, named, type Part, put, skin, stack } from "../kitLayout";
import { digits, label, words } from "../kitText";

/** Code lets it grow from its left end, or shrink from its upper edge. */
const stretched = (name: string, key: string, w: number, h: number): Part => ({ is: "image", name, key, w, h });

/** A number that changes all the time, in the middle of its width. */
const count = (name: string, w: number, size: number, edge?: number): Part =>
    digits(name, "count", { w, size, align: "center", ...(edge && { edge }) });

/** A groove with a fill and a number that changes all the time. */
const meter = (name: string, text: string, colour: string, w: number, h: number): Part => ({
    ...stack(
        { is: "image", key: "BAR_png" },
        put(stretched(name, `BATTLE_BAR_${colour}_png`, w - 6, h - 6), { left: 3, top: 3 }),
        put(count(text, w, h - 5, 2.6), { left: 0, top: -1 }),
    ),
    w,
    h,
});

/** Pauses the battle; large enough to be found in a hurry. */
const pause = (): Part => image("BTN_PAUSE_png", 48, 50, "btnOption");

/** The background of a bar, which continues beyond both sides for wide stages. */
const dock = (top: number): Part =>
    put({ is: "image", key: "BATTLE_DOCK_png", touch: "self" }, { left: -400, right: -400, top, bottom: 0 });

/**
 * Returns picture and title as two separate parts, so callers must spread it. Only the picture has
 * a name; the title is a neighbour over it, not its child.
 */
const tab = (name: string, title: string, left: number): Part[] => [
    put({ is: "image", name, key: "BTN_RADIO_UP_png", w: 132, h: 38 }, { left, top: 9 }),
    put(words(title, "light", { size: 16 }), { left: left + 48, top: 15 }),
];

/**
 * The dock starts at 62 and is 70 high, while the tabs end at 47 and so stand clear above it. The
 * first tab ends at 652 and the second starts at 658. The hidden dot at 776 to 796 overlaps the
 * second tab's right edge at 790. With 400 added on both sides, the dock is 1760 wide.
 */
export const BATTLE_FIVE_UI = skin(
    960,
    132,
    dock(62),
    ...tab("btnTab0", "道具", 520),
    ...tab("btnTab1", "谋略", 658),
    hidden(put(image("DOT_png", 20, 20, "imgTalentTip"), { left: 776, top: 2 })),
);

/**
 * The dock alone, without tabs; 127 less 57 gives the same height of 70 as in the skin above.
 */
export const BATTLE_THREE_UI = skin(898, 127, dock(57));

/**
 * The meter's fill is 460 x 15 inside its groove of 466 x 21, and the number has size 16. The sign
 * comes last because it covers the groove's left end: it reaches from 2 to 32, the groove starts
 * at 18.
 */
export const BATTLE_MANA_BAR = skin(
    486,
    30,
    put(meter("imgMana", "txtMana", "BLUE", 466, 21), { left: 18, top: 7 }),
    put(image("BATTLE_MANA_png", 30, 32), { left: 2, top: 0 }),
);

/** A hero whom the field hides, with an arrow to his side. */
export const BATTLE_AWAY_UI = skin(
    106,
    86,
    put({ is: "image", key: "GLASS_png", w: 106, h: 86 }, { left: 0, top: 0 }),
    put(portrait(52), { left: 27, top: 6 }),
    put(label("txtName", "light", { w: 104, h: 20, size: 15 }), { left: 1, top: 62 }),
    put(image("BTN_PREV_png", 34, 36, "imgLeft"), { left: -4, top: 16 }),
    put(image("BTN_NEXT_png", 34, 36, "imgRight"), { right: -4, top: 16 }),
);

/** Skill, name, health, cost: an empty place shows a helmet. */
export const BATTLE_HERO_ITEM = skin(
    94,
    95,
    put({ is: "image", key: "BATTLE_CARD_png", w: 94, h: 95 }, { left: 0, top: 0 }),
    put({ ...icon("game-icons:crested-helmet:copper", 46), alpha: 0.3 }, { left: 24, top: 22 }),
    put(
        hidden({
            ...named(
                "group",
                stack(
                    put(slot("imgIcon", 68), { left: 13, top: 6 }),
                    hidden(put(stretched("imgCD", "COOL_png", 68, 68), { left: 13, top: 6 })),
                    put({ is: "rect", colour: "#240e08", radius: 4, w: 84, h: 18, alpha: 0.75 }, { left: 5, top: 58 }),
                    put(label("txtName", "light", { w: 84, h: 18, size: 15 }), { left: 5, top: 58 }),
                    put(meter("imgHP", "txtHP", "GREEN", 86, 16), { left: 4, top: 76 }),
                    hidden(put(count("txtCD", 94, 28, 5), { left: 0, top: 13 })),
                    put(image("BATTLE_COST_png", 32, 32), { left: -4, top: -6 }),
                    put(label("txtMana", "count", { w: 32, h: 18, size: 13, colour: "#00ffff" }), { left: -4, top: 0 }),
                    hidden(put(image("DRAG_png", 26, 26, "imgDrag"), { right: -1, top: -3 })),
                ),
            ),
            w: 94,
            h: 95,
        }),
        { left: 0, top: 0 },
    ),
);

/**
 * The word in the middle marks an empty place. It stays in the skin when the place is filled and
 * is listed before frame and icon, so that these are drawn over it.
 */
export const BATTLE_PACK_ITEM = skin(
    84,
    82,
    put(image("DEPOT_ITEM_BG_png", 80, 80), { left: 2, top: 1 }),
    put(label("txtLabel", "small", { w: 80, size: 14, text: "道具" }), { left: 2, top: 30 }),
    hidden(put(image("GOOD_COLOR_KUANG0_png", 80, 80, "imgKuang"), { left: 2, top: 1 })),
    hidden(put(slot("imgIcon", 62), { left: 11, top: 8 })),
    hidden(put(label("txtLimit", "count", { w: 70, size: 16, align: "right" }), { left: 6, top: 56 })),
    hidden(put(image("DRAG_png", 26, 26, "imgDrag"), { right: -2, top: -3 })),
);

/**
 * The cooldown cover has the size and place of the icon and follows it, so it hides the icon
 * exactly; the seconds come after the cover to stay readable. Whoever moves or resizes the icon
 * must do the same with the cover. The icon is centred on the card: 4 + (80 - 68) / 2 = 10.
 */
export const BATTLE_TALENT_ITEM = skin(
    88,
    82,
    put({ is: "image", key: "BATTLE_CARD_png", w: 80, h: 80 }, { left: 4, top: 1 }),
    put(label("txtLabel", "light", { w: 80, size: 14, text: "谋略", alpha: 0.6 }), { left: 4, top: 30 }),
    hidden(put(slot("imgIcon", 68), { left: 10, top: 7 })),
    hidden(put(stretched("imgCD", "COOL_png", 68, 68), { left: 10, top: 7 })),
    hidden(put(count("txtCD", 88, 28, 5), { left: 0, top: 18 })),
    hidden(put(label("txtLimit", "count", { w: 70, size: 16, align: "right" }), { left: 9, top: 56 })),
    hidden(put(image("DRAG_png", 26, 26, "imgDrag"), { right: 0, top: -3 })),
);

/**
 * The glass ends at 228 and the pause button, set from the right, starts at 290 - 8 - 48 = 234, so
 * a long title can't run under it. Width and height follow the spread to replace those of the
 * glass.
 */
export const BATTLE_TITLE_UI = skin(
    290,
    58,
    put({ ...glass(), w: 222, h: 36 }, { left: 6, top: 10 }),
    put(label("txtTitle", "bright", { w: 210, h: 24 }), { left: 12, top: 16 }),
    put(pause(), { right: 8, top: 4 }),
);

/** The dial turns round the middle of its group. */
export const BATTLE_WAVE_UI = skin(
    300,
    62,
    put({ ...glass(), w: 212, h: 48 }, { left: 26, top: 6 }),
    put(hole("groupSeq", 0, 0), { left: 28, top: 30 }),
    put(label("txtTitle", "bright", { w: 176, h: 22 }), { left: 54, top: 9 }),
    put(label("txtWave", "light", { w: 176, h: 20 }), { left: 54, top: 31 }),
    put(pause(), { right: 8, top: 5 }),
);

/**
 * The sign covers the left end of its bar and the number begins where the sign ends, at left + 36.
 * The number ends at left + 90, still inside the bar, which ends at left + 94.
 */
const stock = (sign: Part, name: string, left: number): Part[] => [
    put({ is: "image", key: "COIN_BAR_png", w: 82, h: 28 }, { left: left + 12, top: 4 }),
    put(sign, { left, top: 0 }),
    put(count(name, 54, 16), { left: left + 36, top: 7 }),
];

/**
 * Each stock takes 94 and the next begins 102 further on, which leaves 8 between them; the last
 * ends at 304 of 310.
 */
export const BATTLE_GATHER_UI = skin(
    310,
    36,
    ...stock(image("ICON_WOOD_png", 36), "txtWood", 6),
    ...stock(image("ICON_MINE_png", 36), "txtMine", 108),
    ...stock(icon("game-icons:crested-helmet:steel", 36), "txtArmy", 210),
);

/**
 * White and red fill share size and place, with red in front, so white shows only where it is the
 * longer one: with red at 135 and white still at 270, it is seen from 192 to 327. Both must keep
 * the same left end for this. The portrait's frame comes after the groove and is 50 wide with a
 * picture of 44 in it.
 */
export const BATTLE_BOSS_UI = skin(
    340,
    48,
    put({ ...glass(), w: 316, h: 44 }, { left: 20, top: 2 }),
    put(label("txtName", "bright", { w: 260, h: 20, align: "left" }), { left: 58, top: 4 }),
    put({ is: "image", key: "BAR_png", w: 276, h: 18 }, { left: 54, top: 24 }),
    put(stretched("imgWhite", "BATTLE_BAR_WHITE_png", 270, 12), { left: 57, top: 27 }),
    put(stretched("imgHP", "BATTLE_BAR_RED_png", 270, 12), { left: 57, top: 27 }),
    put(image("GOOD_COLOR_KUANG5_png", 50, 50), { left: 2, top: -1 }),
    put(slot("imgIcon", 44), { left: 5, top: 1 }),
);

/** It stands on the ground at (70, 230). */
export const BATTLE_DROP_OBJ = skin(
    140,
    240,
    put(slot("imgIcon", 56), { left: 42, top: 172 }),
    put(label("txtName", "light", { w: 140, size: 15 }), { left: 0, top: 148 }),
);
