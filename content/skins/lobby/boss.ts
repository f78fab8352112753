/*
 * Builds the window of the world boss and the row used for its ranking. The three columns sit
 * inside a centred inner screen and span 16 to 944, so they keep equal margins in a width of 960,
 * while the background, title and close button are placed against the outer screen. The left and
 * middle columns are named groups, because code adds the ranks and the boss's figure to them. The
 * mark of a dead boss and the dot on the chest start hidden and wait for code to show them.
 */
import { board, centred, framed, screen } from "../kit";
import { command, image, round, whole } from "../kitButtons";
import { bar, field, glass, heading } from "../kitCells";
import { hidden, named, type Part, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Gives a column a name, a width and the shared height of 420; these come after the spread, so
 * they win over anything the stack sets. Parts inside count from the column's own corner: the
 * boss's feet at (200, 290) in the middle group land at (504, 378) in the surrounding screen, and
 * 200 is half of that group's width. The right column needs no name, so it is written out by hand
 * with the same height, and a change of 420 must be made there too.
 */
const group = (name: string, w: number, ...parts: Part[]): Part => ({ ...named(name, stack(...parts)), w, h: 420 });

/** Code lays ten ranks from (15, 70) on in the left group, every 24, and the boss's feet at (200, 290) in the middle one. */
export const SERBOSS_UI = screen(
    put({ is: "image", key: "IMG_SERVER_BOSS_BG_jpg", w: 1920, h: 540, touch: "self" }, { centerX: 0, top: 0 }),
    centred(
        screen(
            put(
                group(
                    "groupLeft",
                    290,
                    put(framed(290, 420, []), { left: 0, top: 0 }),
                    put(words("谁砍得最疼", "name", { size: 19 }), { centerX: 0, top: 32 }),
                    put({ ...words("今天还没人动手。", "note", { size: 16 }), name: "txtNone" }, { centerX: 0, top: 170 }),
                    put(label("txtMine", "text", { w: 262, h: 44, size: 13, line: 20 }), { left: 14, top: 308 }),
                    put(whole("btnRankReward", round("", "noto:trophy", "排名奖励", "gold", 46)), { left: 118, top: 342 }),
                ),
                { left: 16, top: 88 },
            ),
            put({ ...image("GLOW_png", 380, 270), alpha: 0.8 }, { left: 314, top: 158 }),
            put(
                group(
                    "groupMid",
                    400,
                    put(hidden(image("IMG_WORD_PO_png", 170, 170, "imgDead")), { left: 115, top: 110 }),
                    put({ ...glass(), w: 372, h: 40 }, { left: 14, top: 308 }),
                    put(bar("imgHP", 356, "RED", "txtHP", 24), { left: 22, top: 316 }),
                    put(command("btnEnter", "出战"), { left: 100, top: 362 }),
                ),
                { left: 304, top: 88 },
            ),
            put(
                {
                    ...stack(
                        put(framed(234, 420, []), { left: 0, top: 0 }),
                        put({ ...field(heading("来头")), w: 198, h: 150, pack: "start" }, { left: 18, top: 34 }),
                        put(label("txtDes", "text", { w: 178, h: 108, align: "left", valign: "top" }), { left: 28, top: 68 }),
                        put(
                            whole("btnBox", {
                                ...stack(
                                    put({ ...image("GLOW_png", 170, 120), alpha: 0.7 }, { left: 0, top: 0 }),
                                    put(image("IMG_BOX_CLOSE_png", 105, 96, "imgBox"), { left: 32, top: 10 }),
                                    put(hidden(image("DOT_png", 20, 20, "imgBoxTip")), { left: 124, top: 12 }),
                                ),
                                ...{ w: 170, h: 116 },
                            }),
                            { left: 32, top: 194 },
                        ),
                        put(words("打倒首领，人人开箱", "note"), { centerX: 0, top: 310 }),
                        put(whole("btnKillReward", round("", "noto:scroll", "箱里有啥", "silk", 46)), { left: 90, top: 334 }),
                    ),
                    ...{ w: 234, h: 420 },
                },
                { left: 710, top: 88 },
            ),
        ),
    ),
    put(board("世界首领"), { centerX: 0, top: 14 }),
    put(words("每晚19点到21点，散场后排名奖寄到信箱", "light", { size: 15 }), { centerX: 0, top: 68 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 10 }),
);

/**
 * The height of 24 equals the step between ranks, so rows touch without overlapping, and the
 * stripe of 22 leaves a thin line between them. Ten rows from 70 on put the last one at 70 + 9 x
 * 24 = 286. At x 15 the width of 260 leaves 15 on both sides of the left group. Badge and number
 * share the centre at x 18, and the number comes later so that it stands on the badge.
 */
export const SERBOSS_RANK_ITEM = skin(
    260,
    24,
    put({ is: "image", key: "STRIPE_png", w: 260, h: 22 }, { left: 0, top: 1 }),
    put(image("LABEL_RANK1_png", 20, 23, "imgIndex"), { left: 8, top: 0 }),
    put(label("txtIndex", "name", { w: 32, size: 14 }), { left: 2, top: 2 }),
    put(label("txtName", "name", { w: 126, size: 13, align: "left" }), { left: 38, top: 3 }),
    put(label("txtScore", "price", { w: 92, size: 13, align: "right" }), { left: 162, top: 3 }),
);
