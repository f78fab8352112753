/*
 * Describes two choices in battle: the heroes who march out, and the hero who receives a skill.
 * Each has a full screen and a separate skin for one entry, which code creates per hero and lays
 * on the screen. In the first, the heads of the columns and the entries take their positions from
 * the same constant, so a column moves in both at once. The window's content sits in one named
 * group, which lets code slide it as a whole, and the note for an empty list is a group of its
 * own.
 */
import { heroHeads, heroLine, heroOK, heroWindow } from "../heroList";
import { screen } from "../kit";
import { icon, image, jade, slot } from "../kitButtons";
import { bar } from "../kitCells";
import { hidden, named, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Where the columns of the heroes' list begin. */
const COLUMNS = { hero: 8, troop: 300, skill: 470, rating: 680 };

/** The whole window slides in from the right; code puts the list on its ground. */
export const BATTLE_CHOOSE_UI = screen(
    put(
        {
            ...named(
                "group",
                stack(
                    ...heroWindow("点将出战"),
                    put({ ...named("groupLabel", stack(...heroHeads(COLUMNS))), w: 950, h: 110 }, { left: 0, top: 0 }),
                    put(
                        {
                            ...named(
                                "groupNone",
                                stack(
                                    put(icon("noto:empty-nest", 64), { centerX: 0, top: 0 }),
                                    put(words("帐下无人，先去酒馆街找管半仙抽签。", "text", { size: 16 }), { centerX: 0, top: 78 }),
                                ),
                            ),
                            w: 400,
                            h: 110,
                        },
                        { left: 275, top: 220 },
                    ),
                    heroOK("出战"),
                    put(jade("btnBest", "选最强的", "M", 130), { left: 790, top: 464 }),
                ),
            ),
            w: 950,
            h: 540,
        },
        { left: 5, top: 0 },
    ),
);

/**
 * The hero's line and the note over its right end are separate groups, so code can change one
 * without the other. The note ends at 880 of 890. The mark of a chosen hero is last and tied to
 * all four edges, so it covers the whole entry.
 */
export const BATTLE_CHOOSE_ITEM = skin(
    890,
    74,
    put(
        {
            ...named("group", stack(...heroLine(COLUMNS))),
            w: 890,
            h: 74,
        },
        { left: 0, top: 0 },
    ),
    put(
        {
            ...named(
                "groupTip",
                stack({ is: "image", key: "NOTE_png" }, put(label("txtTip", "light", { w: 108, size: 16 }), { left: 0, top: 7 })),
            ),
            w: 108,
            h: 40,
        },
        { left: 772, top: 17 },
    ),
    hidden(put({ is: "image", name: "imgChoose", key: "CELL_ON_png" }, { left: 0, right: 0, top: 0, bottom: 0 })),
);

/**
 * Each divider lies half over an edge of the band: the band runs from 136 to 382, the dividers
 * from 130 to 142 and from 376 to 388. The cards, 160 high, have to fit between the question and
 * the lower divider.
 */
export const SKILL_HERO_CHOOSE_UI = screen(
    put(image("BAND_png", 960, 246), { left: 0, top: 136 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 130 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 376 }),
    put(words("给哪位武将？", "bright", { size: 20 }), { centerX: 0, top: 148 }),
    put(words("点击空白处收回", "light"), { centerX: 0, top: 396 }),
);

/** Its card is narrower than its place, as the list is cut 10 short of the fifth. */
export const SKILL_HERO_CHOOSE_ITEM = skin(
    150,
    160,
    put({ is: "image", key: "CARD_png", w: 140, h: 160 }, { left: 0, top: 0 }),
    put(image("GOOD_COLOR_KUANG3_png", 96, 96, "imgKuang"), { left: 22, top: 8 }),
    put(image("HERO_COLOR_BG3_png", 96, 96, "imgBG"), { left: 22, top: 8 }),
    put(slot("imgIcon", 82), { left: 29, top: 15 }),
    put(label("txtName", "name", { w: 130 }), { left: 5, top: 107 }),
    put(bar("imgHP", 120, "GREEN", "txtHP", 20), { left: 10, top: 132 }),
);
