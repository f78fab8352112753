/*
 * Builds the screen after a won mission, on the paper that victoryPaper provides. The upper part
 * has two faces at the same place: the three stars with their goals in txtStar, or groupStars with
 * txtStarTip, which start hidden. Below the divider, groupNone covers the same 540 x 134 as the
 * ground of the loot, so it and the scroller are alternatives too. Other code picks the faces and
 * fills in the texts.
 */
import { screen } from "../kit";
import { gold, icon, image } from "../kitButtons";
import { inset } from "../kitCells";
import { hidden, hole, named, type Part, put, row, stack } from "../kitLayout";
import { label, words } from "../kitText";
import { victoryPaper } from "../victory";

/**
 * The step of 32 equals the line height of txtStar, so each star stands beside its own line: tops
 * 6, 38 and 70. A change of one needs the same change of the other.
 */
const star = (i: number): Part => put(image("LABEL_STAR_BG_png", 36, 36, `imgStar${i}`), { left: 26, top: 6 + 32 * i });

/**
 * Stands in for the drops when there are none. The basket ends at 18 + 64 = 82, 10 above the text.
 */
const noLoot = stack(
    put(icon("noto:basket", 64), { centerX: 0, top: 18 }),
    put(words("小关没有战利品，悬赏的东西另给。", "text", { size: 16 }), { centerX: 0, top: 92 }),
);

/** Code puts the drops at (0, 30) of their group. */
export const WIN_MISSION_UI = screen(
    ...victoryPaper(
        636,
        380,
        {
            ...stack(
                star(0),
                star(1),
                star(2),
                put(label("txtStar", "text", { w: 480, h: 96, size: 17, line: 32, align: "left" }), { left: 72, top: 8 }),
                hidden(put(named("groupStars", row(...[48, 64, 48].map(size => image("LABEL_STAR_png", size)))), { centerX: 0, top: 4 })),
                hidden(put(label("txtStarTip", "text", { w: 560, size: 16, text: "三颗星早就在手里了。" }), { left: 0, top: 74 })),
                put(image("DIVIDER_png", 500, 12), { left: 30, top: 106 }),
                put(label("txtExp0", "name", { w: 260, h: 24, size: 17 }), { left: 16, top: 118 }),
                put(label("txtExp1", "name", { w: 260, h: 24, size: 17 }), { left: 284, top: 118 }),
                put({ ...inset(), w: 540, h: 134 }, { left: 10, top: 150 }),
                put(words("战利品", "note", { size: 14 }), { left: 24, top: 158 }),
                put(
                    {
                        is: "scroller",
                        name: "scroll",
                        scroll: "horizontal",
                        w: 480,
                        h: 126,
                        children: [{ ...hole("groupReward", 480, 126) }],
                    },
                    { left: 44, top: 154 },
                ),
                put(
                    {
                        ...named("groupNone", noLoot),
                        w: 540,
                        h: 134,
                    },
                    { left: 10, top: 150 },
                ),
            ),
            w: 560,
            h: 290,
        },
        140,
    ),
    put(gold("btnClose", "凯旋", "L", 170), { left: 395, top: 474 }),
);
