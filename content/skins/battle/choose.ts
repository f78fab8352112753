import { board, framed, screen } from "../kit";
import { gold, icon, image, slot, wood } from "../kitButtons";
import { bar, listGround, portrait } from "../kitCells";
import { hidden, named, type Part, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Where the columns of the heroes' list begin. */
const COLUMNS = { hero: 8, troop: 300, skill: 470, rating: 680 };

const head = (text: string, left: number, w: number): Part =>
    put(words(text, "note", { w, size: 14, align: "left" }), { left: left + 30, top: 88 });

/** The whole window slides in from the right; code puts the list on its ground. */
export const BATTLE_CHOOSE_UI = screen(
    put(
        {
            ...named(
                "group",
                stack(
                    put(framed(950, 484, []), { left: 0, top: 46 }),
                    put(board("点将出战"), { centerX: 0, top: 32 }),
                    listGround(30, 117, 890, 325),
                    put(
                        {
                            ...named(
                                "groupLabel",
                                stack(
                                    head("武将", COLUMNS.hero + 106, 100),
                                    head("兵种", COLUMNS.troop, 100),
                                    head("绝技", COLUMNS.skill, 100),
                                    head("战力", COLUMNS.rating, 100),
                                ),
                            ),
                            w: 950,
                            h: 110,
                        },
                        { left: 0, top: 0 },
                    ),
                    put(
                        {
                            ...named(
                                "groupNone",
                                stack(
                                    put(icon("noto:empty-nest", 64), { centerX: 0, top: 0 }),
                                    put(words("帐下无人，先去酒馆招一位吧。", "text", { size: 16 }), { centerX: 0, top: 78 }),
                                ),
                            ),
                            w: 400,
                            h: 110,
                        },
                        { left: 275, top: 220 },
                    ),
                    put(label("txtTip", "text", { w: 290, h: 46, size: 16, align: "left" }), { left: 30, top: 462 }),
                    put(wood("btnCancel", "取消", "L", 140), { left: 325, top: 460 }),
                    put(gold("btnOK", "出战", "L", 140), { left: 485, top: 460 }),
                ),
            ),
            w: 950,
            h: 540,
        },
        { left: 5, top: 0 },
    ),
);

export const BATTLE_CHOOSE_ITEM = skin(
    890,
    74,
    put(
        {
            ...named(
                "group",
                stack(
                    { is: "image", key: "CARD_png" },
                    put(slot("imgMain", 34), { left: COLUMNS.hero, top: 19 }),
                    put(portrait(64, { frame: null }), { left: COLUMNS.hero + 42, top: 4 }),
                    put(label("txtName", "name", { w: 180, size: 17, align: "left" }), { left: COLUMNS.hero + 116, top: 24 }),
                    put(label("txtArmy", "name", { w: 92, align: "left" }), { left: COLUMNS.troop, top: 25 }),
                    put(words("×", "note"), { left: COLUMNS.troop + 92, top: 27 }),
                    put(label("txtArmyNum", "name", { w: 40, align: "left" }), { left: COLUMNS.troop + 108, top: 25 }),
                    put(slot("imgSkill", 54), { left: COLUMNS.skill, top: 9 }),
                    put(label("txtSkill", "name", { w: 140, align: "left" }), { left: COLUMNS.skill + 62, top: 25 }),
                    put(label("txtBR", "price", { w: 110, size: 18, align: "left" }), { left: COLUMNS.rating, top: 24 }),
                ),
            ),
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

export const SKILL_HERO_CHOOSE_UI = screen(
    put(image("BAND_png", 960, 246), { left: 0, top: 136 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 130 }),
    put(image("DIVIDER_png", 640, 12), { left: 160, top: 376 }),
    put(words("给哪位武将？", "bright", { size: 20 }), { centerX: 0, top: 148 }),
    put(words("点击旁边收回", "light"), { centerX: 0, top: 396 }),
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
