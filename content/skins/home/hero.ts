/*
 * Lays out the main page of a hero, with a list at the left and the selected one beside it, and
 * the items that fill the list and the equipment slots. The page is nested: topic and open make
 * the page buttons, which join parade, experience, slots and figures in groupHero; hall sets that
 * beside groupLeft, and HERO_UI centres hall on a background. In topic a state given as a string
 * names a label for code to fill, while a ready part is used as it is; a lock or dot appears when
 * its name is passed. Dots start hidden, locks do not.
 */
import { centred, popup, screen, tabs } from "../kit";
import { icon, image, knob, round, slot } from "../kitButtons";
import { bar, fact, field, glass, inset, portrait } from "../kitCells";
import { hidden, hole, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Button of one of the hero's pages: icon, title, progress, and a lock or a red dot. */
const topic = (
    name: string,
    sign: string,
    title: string,
    face: "red" | "gold" | "silk" | "jade",
    state: string | Part | null,
    lock?: string,
    dot?: string,
): Part => ({
    ...stack(
        put(round(name, sign, title, face), { centerX: 0, top: 0 }),
        ...(state ? [put(typeof state === "string" ? label(state, "name", { w: 84, size: 13 }) : state, { centerX: 0, top: 69 })] : []),
        ...(lock ? [put(image("IMG_ICON_LOCK_png", 26, 26, lock), { right: 6, top: 30 })] : []),
        ...(dot ? [put(hidden(image("DOT_png", 18, 18, dot)), { right: 10, top: 0 })] : []),
    ),
    w: 84,
    h: 88,
});

/** Words that show whether a page is open. */
const open = (name: string, text: string): Part => ({ ...words(text, "note", { w: 84 }), name });

/** The list that code puts at (20, 52), 200 x 420, with its tabs above. */
const heroes = named(
    "groupLeft",
    stack(
        put(inset(), { left: 12, top: 44, right: 0, bottom: 0 }),
        put(tabs("btnTab", ["主力", "力", "敏", "智"], 51, "BTN_RADIO_UP_png", 38), { left: 12, top: 2 }),
    ),
);

/** The hero at the left and his troop at the right, whose figures code puts in. */
const parade: Part = {
    ...stack(
        image("PARADE_png", 340, 272),
        put({ ...hole("btnArmy", 172, 170), middle: true }, { left: 143, top: 66 }),
        put(
            named("btnHero", {
                ...stack(
                    // The figure is taller than its group.
                    put({ is: "image", w: 120, h: 160 }, { left: -20, top: -100 }),
                    put(image("PLINTH_png", 124, 30), { left: -22, top: 50 }),
                ),
                w: 80,
                h: 90,
                middle: true,
            }),
            { left: 46, top: 134 },
        ),
        put({ ...glass(label("txtName", "light", { w: 170, size: 16 })), w: 200, h: 32 }, { centerX: 0, top: 8 }),
        put(image("LABEL_MAIN_ATT0_png", 34, 34, "imgMain"), { left: 10, top: 8 }),
        put(hidden(image("DOT_png", 18, 18, "imgDotArmy")), { right: 8, top: 40 }),
        put(
            {
                ...glass({
                    ...row(
                        icon("noto:crossed-swords", 22),
                        words("战力", "light"),
                        label("txtBR", "bright", { w: 76, align: "left" }),
                        icon("noto:red-heart", 20),
                        words("忠诚", "light"),
                        label("txtLoyal", "light", { w: 34, align: "left" }),
                    ),
                    gap: 6,
                }),
                w: 290,
                h: 34,
            },
            { centerX: 0, bottom: 8 },
        ),
    ),
    w: 340,
    h: 272,
};

/** All that belongs to the selected hero. */
const hero = named(
    "groupHero",
    stack(
        put(parade, { left: 262, top: 62 }),
        put(
            { ...row(words("经验", "note"), bar("imgExp", 236, "PURPLE", "txtExp"), knob("btnAdd", "ADD")), w: 340, h: 44 },
            { left: 262, top: 340 },
        ),
        // Seven slots and the grail, 70 wide, at the places that code gives them.
        put({ ...inset(hole("groupRight", 298, 145)), w: 314, h: 161 }, { left: 612, top: 62 }),
        put(
            {
                ...field(
                    fact("力量", "txtPow", "game-icons:biceps:red"),
                    fact("敏捷", "txtAgi", "game-icons:running-shoe:jade"),
                    fact("智谋", "txtWit", "noto:open-book"),
                    fact("兵力", "txtArmy", "noto:shield"),
                    fact("士气", "txtMana", "noto:droplet"),
                ),
                gap: 2,
                pad: 8,
                w: 314,
                h: 154,
            },
            { left: 612, top: 230 },
        ),
        put(
            {
                ...inset({
                    ...row(
                        topic("btnInfo", "noto:scroll", "属性", "silk", words("缘分", "note"), undefined, "imgDotInfo"),
                        topic("btnStar", "noto:star", "升星", "gold", "txtStarCur", undefined, "imgDotStar"),
                        topic("btnSkill", "noto:fire", "技能", "red", "txtSkillCur", undefined, "imgDotSkill"),
                        topic("btnViscus", "noto:lotus", "内功", "jade", open("txtViscus", "修炼"), "imgLockViscus"),
                        topic("btnOffice", "own:jadeseal", "官职", "gold", open("txtOffice", "升官"), "imgLockOffice"),
                        topic("btnSkin", "noto:martial-arts-uniform", "衣裳", "silk", open("txtSkin", "换衣"), "imgLockSkin"),
                    ),
                    gap: 24,
                }),
                w: 664,
                h: 114,
            },
            { left: 262, top: 396 },
        ),
    ),
);

/**
 * groupHero covers the full 960 x 540 from the corner, so the places inside it are also places on
 * the stage. The list ends at 22 + 228 = 250, and the hero's parts begin at 262. The right column
 * ends at 612 + 314 = 926, just as the row of page buttons does at 262 + 664. That row needs 6 x
 * 84 + 5 x 24 = 624 of its 664, so a seventh button would not fit. The popup's own close button is
 * turned off because btnClose is supplied here.
 */
const hall = popup(
    "武将",
    "XL",
    [
        put({ ...heroes, w: 228, h: 474 }, { left: 22, top: 36 }),
        put({ ...hero, w: 960, h: 540 }, { left: 0, top: 0 }),
        put(knob("btnHelp", "HELP"), { left: 876, top: 12 }),
        // Guides look for the close button in this group.
        put(
            { ...named("groupClose", stack(put(image("BTN_CLOSE_png", 40, 42, "btnClose"), { left: 50, top: 29 }))), w: 90, h: 71 },
            { left: 872, top: -21 },
        ),
    ],
    { close: null },
);

/** What a fighting hero is, wears and can still become; on wide stages in the middle. */
export const HERO_UI = screen({ is: "image", key: "UI_SCREEN_BG6_jpg", touch: "self" }, centred(hall));

/**
 * As wide as the list in groupLeft, 200. imgKuang starts invisible and lies between the card and
 * the contents, so showing it marks the row without covering portrait or texts. The portrait ends
 * at 7 + 48 = 55, the name starts at 62 and ends at 194, so a wider name would leave the card.
 */
export const HERO_MENU_ITEM = skin(
    200,
    60,
    stack({ is: "image", key: "CARD_png" }, { is: "image", name: "imgKuang", key: "CARD_ON_png", visible: false }),
    put(portrait(48, { frame: "imgFrame" }), { left: 7, top: 5 }),
    put(label("txtName", "name", { w: 132, size: 15, align: "left" }), { left: 62, top: 8 }),
    put(image("LABEL_STAR_png", 20), { left: 61, top: 31 }),
    put(label("txtStar", "note", { w: 40, align: "left", size: 14 }), { left: 84, top: 31 }),
);

/**
 * Has the size of HERO_BODY_ITEM because both stand in groupRight, whose 298 x 145 hold eight
 * squares of 70 in two rows of four, with 18 left over across and 5 down. The label has a fixed
 * text but also a name, so that code can reach it. It covers the same area as the icon and comes
 * after it, so with both visible the word would lie over the picture.
 */
export const HERO_GRAIL_ITEM = skin(
    70,
    70,
    image("GOOD_COLOR_KUANG0_png", 70, 70, "imgKuang"),
    put(slot("imgIcon", 54), { left: 8, top: 7 }),
    put({ ...words("宝物", "small", { w: 62, h: 62, size: 14 }), name: "txtLabel" }, { left: 4, top: 4 }),
    put(label("txtLevel", "count", { w: 60, align: "left", size: 13 }), { left: 6, top: 4 }),
);

/** The sockets that hold a gem stand in a row along the lower edge. */
const gems: Part[] = [0, 1, 2, 3, 4].flatMap(i => [
    put(image("DEPOT_ITEM_BG_png", 14, 14, `imgGemBG${i}`), { left: 13 * i, top: 0 }),
    put(slot(`imgGem${i}`, 12), { left: 13 * i + 1, top: 1 }),
]);

/**
 * The five sockets are 13 apart but 14 wide, so neighbours share an edge of one; the last starts
 * at 52 and ends at 66, the width of groupGem. A sixth would need a wider group or a smaller step.
 * The index in imgGemBG0 to imgGemBG4 ties a background to the gem of the same number, and the
 * background comes first so that the gem lies on it. Frame and background carry names too, so code
 * can change their pictures. The dot sticks out by 2 at the corner and starts hidden.
 */
export const HERO_BODY_ITEM = skin(
    70,
    70,
    image("DEPOT_ITEM_BG_png", 70, 70, "imgBG"),
    image("GOOD_COLOR_KUANG0_png", 70, 70, "imgKuang"),
    put(slot("imgIcon", 54), { left: 8, top: 7 }),
    put(label("txtBody", "small", { w: 62, h: 62, size: 14 }), { left: 4, top: 4 }),
    put(label("txtForge", "count", { w: 60, align: "left", size: 13 }), { left: 6, top: 4 }),
    put({ ...named("groupGem", stack(...gems)), w: 66, h: 14 }, { left: 4, top: 53 }),
    put(hidden(image("DOT_png", 16, 16, "imgDot")), { right: -2, top: -2 }),
);
