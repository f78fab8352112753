import type { SkinNode } from "../../src/engine/Theme";
import { icon, image } from "./kitButtons";
import { type Part, put, skin } from "./kitLayout";
import { label, words } from "./kitText";

/** What stands over the columns of a ladder that code lays 128 from the left. */
export const ladderHeads = (top: number): Part[] =>
    (
        [
            ["名次", 130],
            ["主公", 186],
            ["胜率", 302],
            ["段位", 352],
            ["积分", 420],
        ] as const
    ).map(([text, left]) => put(words(text, "note"), { left, top }));

/** One lord on the ladder of an arena. */
export const ladderRow = (): SkinNode =>
    skin(
        340,
        46,
        put({ is: "image", key: "CARD_png", w: 340, h: 46 }, { left: 0, top: 0 }),
        put(image("LABEL_RANK1_png", 30, 34, "imgIndex"), { left: 8, top: 5 }),
        put(label("txtIndex", "name", { w: 40 }), { left: 3, top: 11 }),
        put(label("txtName", "name", { w: 120, size: 14, align: "left" }), { left: 46, top: 13 }),
        put(label("txtWin", "text", { w: 46 }), { left: 168, top: 13 }),
        put(label("txtSeg", "name", { w: 68, size: 14 }), { left: 214, top: 13 }),
        put(label("txtScore", "price", { w: 56 }), { left: 280, top: 12 }),
    );

/** What a segment of the ladder gives each day; code lays four rewards from (100, 10) on, every 72. */
export const segmentReward = (sign: string): SkinNode =>
    skin(
        380,
        80,
        put({ is: "image", key: "CARD_png", w: 380, h: 80 }, { left: 0, top: 0 }),
        put(icon(sign, 30), { left: 32, top: 8 }),
        put(label("txtSeg", "name", { w: 92 }), { left: 2, top: 44 }),
    );
