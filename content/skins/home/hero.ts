import { popup, tabs } from "../kit";
import { dotted, icon, image, knob, round } from "../kitButtons";
import { bar, card, fact, field, glass, inset, portrait } from "../kitCells";
import { column, hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** A page of the hero: a round picture, its name, how far it has come, and a lock or a dot. */
const topic = (
    name: string,
    sign: string,
    title: string,
    face: "red" | "gold" | "silk" | "jade",
    state: string | null,
    lock?: string,
    dot?: string,
): Part => ({
    ...stack(
        put(round(name, sign, title, face), { centerX: 0, top: 0 }),
        ...(state ? [put(label(state, "small", { w: 84, colour: "#7a3d12" }), { centerX: 0, top: 69 })] : []),
        ...(lock ? [put(image("IMG_ICON_LOCK_png", 26, 26, lock), { right: 6, top: 34 })] : []),
        ...(dot ? [put(hidden(image("DOT_png", 18, 18, dot)), { right: 10, top: 0 })] : []),
    ),
    w: 84,
    h: 86,
});

/** The list that code puts at (20, 52), 200 x 420, with its tabs above. */
const heroes = named(
    "groupLeft",
    stack(
        put(inset(), { left: 12, top: 44, right: 0, bottom: 0 }),
        put(tabs("btnTab", ["全部", "力", "敏", "智"], 52, "BTN_RADIO_UP_png", 38), { left: 12, top: 2 }),
    ),
);

/** The hero at the left and his troop at the right, whose figures code puts in. */
const parade = stack(
    image("LANDSCAPE_png", 340, 250),
    put(image("PLINTH_png", 110, 27), { left: 22, top: 164 }),
    put(hole("btnHero", 100, 120), { left: 36, top: 58 }),
    put(hole("btnArmy", 190, 170), { left: 142, top: 36 }),
    put(image("LABEL_MAIN_ATT0_png", 34, 34, "imgMain"), { left: 10, top: 10 }),
    put(
        {
            ...glass(
                row(
                    icon("noto:crossed-swords", 22),
                    label("txtBR", "bright", { w: 76 }),
                    icon("noto:red-heart", 20),
                    label("txtLoyal", "light", { w: 56 }),
                ),
            ),
            w: 230,
            h: 34,
        },
        { centerX: 0, bottom: 8 },
    ),
);

/** What a fighting hero is, wears and can still become. */
export const HERO_UI = popup(
    "武将",
    "XL",
    [
        put({ ...heroes, w: 228, h: 474 }, { left: 22, top: 36 }),
        put({ ...parade, w: 340, h: 250 }, { left: 262, top: 54 }),
        put(
            {
                ...row(words("经验", "note"), bar("imgExp", 220, "PURPLE", "txtExp"), dotted(knob("btnAdd", "ADD"), "imgDotInfo")),
                w: 340,
                h: 40,
            },
            { left: 262, top: 330 },
        ),
        // Seven slots and the grail, 70 wide, at the places that code gives them.
        put({ ...inset(hole("groupRight", 298, 145)), w: 316, h: 164 }, { left: 612, top: 54 }),
        put(
            {
                ...field(
                    fact("力", "txtPow", "game-icons:biceps:red"),
                    fact("敏", "txtAgi", "game-icons:running-shoe:jade"),
                    fact("智", "txtWit", "noto:open-book"),
                    fact("兵力", "txtArmy", "noto:shield"),
                    fact("士气", "txtMana", "noto:droplet"),
                ),
                gap: 3,
                w: 316,
                h: 160,
            },
            { left: 612, top: 228 },
        ),
        put(
            {
                ...inset(
                    row(
                        topic("btnInfo", "noto:scroll", "属性", "silk", null),
                        topic("btnStar", "noto:star", "升星", "gold", "txtStarCur", undefined, "imgDotStar"),
                        topic("btnSkill", "noto:fire", "技能", "red", "txtSkillCur", undefined, "imgDotSkill"),
                        topic("btnViscus", "noto:lotus", "内功", "jade", "txtViscus", "imgLockViscus"),
                        topic("btnOffice", "own:jadeseal", "官职", "gold", "txtOffice", "imgLockOffice"),
                        topic("btnSkin", "noto:martial-arts-uniform", "时装", "silk", "txtSkin", "imgLockSkin"),
                    ),
                ),
                w: 666,
                h: 112,
            },
            { left: 262, top: 398 },
        ),
        put(hidden(image("DOT_png", 18, 18, "imgDotArmy")), { left: 576, top: 58 }),
        put(knob("btnHelp", "HELP"), { left: 862, top: 12 }),
    ],
    { ground: "UI_SCREEN_BG6_jpg" },
);

export const HERO_MENU_ITEM = skin(
    200,
    72,
    card({
        ...row(
            portrait(56, { frame: null }),
            column(
                label("txtName", "name", { align: "left", size: 14 }),
                row(image("LABEL_STAR_png", 18), label("txtStar", "note", { align: "left" })),
            ),
        ),
        gap: 8,
    }),
    put(hidden({ is: "image", name: "imgKuang", key: "CELL_ON_png" }), { left: 0, top: 0, right: 0, bottom: 0 }),
);
