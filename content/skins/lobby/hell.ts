/*
 * Describes, as plain data built when the module loads, a dungeon's main screen, its team picker
 * and its victory paper. Helpers return parts that are spread into new objects, with `w` and `h`
 * written after the spread so that the stated size wins. `locked` copies the size of the button it
 * covers, so `row` spaces a locked button like a bare one. Strings such as `btnEnter` or
 * `txtEnergy` name the parts for the code that fills them, so renaming one means changing its
 * users too. Both buttons of the victory paper start hidden and must be shown by that code.
 */
import { heroHeads, heroLine, heroOK, heroWindow } from "../heroList";
import { board, screen, titleLabel } from "../kit";
import { dotted, gold, icon, image, red, round, slot } from "../kitButtons";
import { glass } from "../kitCells";
import { hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";
import { victoryPaper } from "../victory";

/** A feature's button; a lock lies on it until the tower has opened it. */
const locked = (button: Part, lock: string): Part => ({
    ...stack(put(button, { left: 0, top: 0 }), put(image("IMG_ICON_LOCK_png", 28, 28, lock), { left: 18, top: 14 })),
    w: button.w,
    h: button.h,
});

/** The way in, with what it costs. */
const enter: Part = {
    ...named(
        "btnEnter",
        stack(
            put({ is: "image", key: "BTN_GOLD_png", w: 232, h: 68 }, { left: 0, top: 0 }),
            put(words("闯塔", "great", { size: 29, spacing: 5, colour: "#fffdf0", outline: "#7a3206" }), { left: 32, top: 11 }),
            put({ is: "image", key: "FIELD_png", w: 82, h: 34 }, { left: 128, top: 15 }),
            put(icon("noto:high-voltage", 24), { left: 133, top: 20 }),
            put(label("txtEnergy", "name", { w: 46, size: 19, align: "left" }), { left: 160, top: 18 }),
        ),
    ),
    w: 232,
    h: 68,
    middle: true,
};

/** Background of the team's cards, which code adds. */
const team: Part = named(
    "btnTeam",
    stack(
        put({ is: "image", key: "GLASS_png", w: 420, h: 118, touch: "self" }, { left: -25, top: -24 }),
        put(words("队伍：点开整队重排", "bright", { size: 15 }), { centerX: 0, top: -22 }),
    ),
);

/** Code lays the rewards at (375, 212) and the team into its button, every 75. */
export const HELL_MAIN_UI = screen(
    { is: "image", key: "HELL_BG_jpg", touch: "self" },
    put(
        {
            ...named(
                "group",
                stack(
                    put({ ...glass(), w: 396, h: 150 }, { left: 282, top: 150 }),
                    put(board(titleLabel("txtTitle", 190)), { centerX: 0, top: 124 }),
                    put(label("txtTip", "bright", { w: 376, size: 17 }), { left: 292, top: 181 }),
                    put(enter, { left: 364, top: 304 }),
                ),
            ),
            w: 960,
            h: 540,
        },
        { centerX: 0, top: 0 },
    ),
    put({ ...team, w: 370, h: 88, middle: true }, { centerX: 0, bottom: 10 }),
    put(
        {
            ...row(
                round("btnCamp", "noto:crossed-swords", "武将"),
                locked(dotted(round("btnPack", "noto:scroll", "锦囊", "silk"), "imgDotPack"), "imgLockPack"),
                locked(round("btnPet", "noto:paw-prints", "宠物", "jade"), "imgLockPet"),
            ),
            gap: 4,
        },
        { right: 12, bottom: 8 },
    ),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 8 }),
);

/** An empty place shows a plus. */
export const HELL_TEAM_ITEM = skin(
    70,
    88,
    put({ is: "image", key: "BATTLE_CARD_png", w: 70, h: 88 }, { left: 0, top: 0 }),
    put(image("BTN_ADD_png", 36, 38, "imgAdd"), { left: 17, top: 24 }),
    put(slot("imgBG", 62), { left: 4, top: 4 }),
    put(slot("imgIcon", 60), { left: 5, top: 4 }),
    put(label("txtName", "light", { w: 70, size: 14 }), { left: 0, top: 66 }),
);

/**
 * One table feeds both `heroHeads` in the window and `heroLine` in the row, so a heading and the
 * cells below it move together when a number changes. The numbers have to stay inside the row,
 * which is 890 wide: `rating` at 730 leaves 160 for the last column, and `hero` at 8 has 292
 * before `loyal` at 300. The table must stay above both exports, because they read it while the
 * module loads and a `const` can't be used before its line has run.
 */
const COLUMNS = { hero: 8, loyal: 300, troop: 370, skill: 530, rating: 730 };

/** Code puts the list on its ground. */
export const TEAM_CHOOSE_UI = screen(
    put(
        {
            ...named(
                "group",
                stack(
                    ...heroWindow("点将", ...heroHeads(COLUMNS)),
                    heroOK("就派这几位"),
                    put(words("怎么站？", "note", { size: 15 }), { left: 806, top: 472 }),
                    put(image("BTN_HELP_png", 36, 38, "imgTip"), { left: 876, top: 464 }),
                ),
            ),
            w: 950,
            h: 540,
        },
        { left: 5, top: 0 },
    ),
);

/**
 * One row of the picker, 890 by 74, with its cells placed by the same `COLUMNS` as the headings.
 * `imgChoose` has no size of its own: the four zero edges stretch it over the whole row, so it
 * follows if the row's size changes. It starts hidden, so a new row looks unchosen until code
 * shows the mark, and it comes last in the list, after the cells it covers.
 */
export const TEAM_CHOOSE_ITEM = skin(
    890,
    74,
    ...heroLine(COLUMNS),
    hidden(put({ is: "image", name: "imgChoose", key: "CELL_ON_png" }, { left: 0, right: 0, top: 0, bottom: 0 })),
);

/** Code puts the rewards at (12, 142) of their group, and the close button at x 745 beside the one for the next floor, or at 680 alone. */
export const WIN_HELL_UI = screen(
    ...victoryPaper(
        460,
        330,
        {
            ...stack(
                put(label("txtExp0", "name", { w: 294, h: 26, size: 18 }), { left: 0, top: 24 }),
                put(label("txtExp1", "name", { w: 294, h: 26, size: 18 }), { left: 0, top: 54 }),
                put(image("DIVIDER_png", 294, 12), { left: 0, top: 88 }),
                put(words("本层奖励", "note", { size: 15 }), { centerX: 0, top: 108 }),
            ),
            w: 294,
            h: 250,
        },
        130,
    ),
    put(
        {
            ...stack(
                hidden(put(red("btnNext", "下一层", "L", 122), { left: 608, top: 0 })),
                hidden(put(gold("btnClose", "凯旋", "L", 122), { left: 745, top: 0 })),
            ),
            w: 960,
            h: 50,
        },
        { left: -261, top: 440 },
    ),
);
