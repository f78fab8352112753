/*
 * Lays out the achievements window and the row its list repeats; a row is 780 wide, exactly as
 * wide as groupMain, so a change to one width must reach the other.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { centred, popup, screen, tabs } from "../kit";
import { gold, image } from "../kitButtons";
import { card, inset } from "../kitCells";
import { hidden, hole, named, type Part, put, skin, stack } from "../kitLayout";
import { label } from "../kitText";

/**
 * The dots stand 100 apart, from imgDot0 at x 166 to imgDot3 at 466, and start hidden.
 */
const dots: Part[] = [0, 1, 2, 3].map(i => hidden(put(image("DOT_png", 18, 18, `imgDot${i}`), { left: 166 + 100 * i, top: 70 })));

/**
 * groupMain lies within the inset, 10 in at the sides and 8 at top and bottom.
 */
export const HONOR_UI: SkinNode = screen(
    centred(
        popup("成就", "L", [
            put({ ...inset(), w: 800, h: 386 }, { left: 80, top: 110 }),
            put(tabs("btnTab", ["经营", "成长", "征战", "奇闻"]), { left: 82, top: 75 }),
            ...dots,
            put(hole("groupMain", 780, 370), { left: 90, top: 118 }),
        ]),
    ),
);

/**
 * txtHide and group share one place and neither starts hidden, so code has to show the right one;
 * imgTip and btnGet overlap in the same way.
 */
export const HONOR_ITEM: SkinNode = skin(
    780,
    80,
    card(),
    put(label("txtHide", "note", { w: 700, size: 16, text: "？？？　做到了，自己会亮。" }), { left: 40, top: 28 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(label("txtTitle", "name", { w: 420, align: "left", size: 17 }), { left: 20, top: 8 }),
                    put(label("txtStatus", "note", { w: 420, h: 40, align: "left", valign: "top", size: 14, line: 20 }), {
                        left: 20,
                        top: 33,
                    }),
                    put(image("IMG_TIP_UNDO_png", 92, 56, "imgTip"), { left: 648, top: 12 }),
                    put(gold("btnGet", "领取", "M"), { left: 642, top: 18 }),
                ),
            ),
            ...{ w: 780, h: 80 },
        },
        { left: 0, top: 0 },
    ),
);
