/*
 * Describes the escort page, one transport on it, and two windows: one to choose a team and set
 * out, one to follow a transport under way. Both windows are built from the same two helpers, team
 * and drops, which take the y where their block begins. Their left values assume that the middle
 * of the window is at x 480, as in 405 + 150 / 2 for btnStart.
 */
import { popup, titleLabel } from "../kit";
import { gold, icon, image, jade, slot, wood } from "../kitButtons";
import { card, inset } from "../kitCells";
import { hidden, hole, named, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Six transports from (26, 30), 142 apart. */
export const ESCORT_UI = skin(
    900,
    400,
    put(label("txtNum0", "name", { w: 200, align: "left" }), { left: 34, top: 336 }),
    put(label("txtNum1", "name", { w: 200, align: "right" }), { left: 480, top: 336 }),
    put(image("ROUND 46 red noto:counterclockwise-arrows-button", 46, 50, "btnRefresh"), { left: 696, top: 322 }),
    put(image("ICON1001_png", 26), { left: 752, top: 334 }),
    put(label("txtNeed", "price", { w: 80, align: "left", size: 17 }), { left: 782, top: 336 }),
);

/**
 * With 142 from one item to the next, a width of 138 leaves 4 between them. groupStatus begins at
 * y 186 and covers the place of txtPer and txtMove, so it is meant to stand instead of them, not
 * beside them. imgLock is outside the group: code can hide the contents and still show the lock on
 * the card.
 */
export const ESCORT_ITEM = skin(
    138,
    280,
    put(card(), { left: 0, top: 0, right: 0, bottom: 0 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(label("txtName", "name", { w: 126, h: 46, line: 22 }), { left: 6, top: 12 }),
                    put({ ...image("GLOW_png", 130, 120), alpha: 0.7 }, { left: 4, top: 64 }),
                    put(slot("imgIcon", 120, 100), { left: 9, top: 74 }),
                    put(label("txtPer", "name", { w: 130, size: 15 }), { left: 4, top: 190 }),
                    put(label("txtMove", "note", { w: 130, h: 44, size: 15, line: 21 }), { left: 4, top: 220 }),
                    put(
                        {
                            ...named(
                                "groupStatus",
                                stack(
                                    put(label("txtStatus", "name", { w: 130 }), { left: 0, top: 34 }),
                                    put(hidden(image("IMG_TIP_FINISH_png", 100, 60, "imgFinish")), { left: 15, top: 14 }),
                                    put(hidden(image("DOT_png", 22, 22, "imgTip")), { left: 98, top: 16 }),
                                ),
                            ),
                            ...{ w: 130, h: 84 },
                        },
                        { left: 4, top: 186 },
                    ),
                ),
            ),
            ...{ w: 138, h: 280 },
        },
        { left: 0, top: 0 },
    ),
    put(hidden(image("IMG_ICON_LOCK_png", 60, 60, "imgLock")), { left: 39, top: 104 }),
);

/**
 * Ground and group for the team, 104 below which the next block can start at the earliest without
 * crowding. The group sits 6 inside the ground at the sides and 8 above and below. The ground
 * comes first so that it lies behind.
 */
const team = (top: number) => [
    put({ ...inset(), w: 624, h: 96 }, { left: 168, top }),
    put(hole("group", 612, 80), { left: 174, top: top + 8 }),
];
/**
 * Takes 102 of height: 22 for the caption and 80 for the group. drops(304) thus ends at 406, above
 * btnStart at 420, and drops(332) at 434, above the buttons at 441.
 */
const drops = (top: number) => [
    put(words("可能运来", "note"), { centerX: 0, top }),
    put(hole("groupDrop", 460, 80), { left: 250, top: top + 22 }),
];

/**
 * The title is a label, since it changes with the transport; the window for one under way has a
 * fixed title.
 */
export const ESCORT_READY_UI = popup(
    titleLabel("txtTitle", 260),
    [700, 430],
    [
        put(row(icon("noto:bust-in-silhouette", 24), label("txtTeam", "name", { w: 180, align: "left" })), { left: 210, top: 112 }),
        put(row(icon("noto:hourglass-done", 24), label("txtTime", "name", { w: 180, align: "left" })), { left: 530, top: 112 }),
        ...team(146),
        put(label("txtNum", "name", { w: 220, align: "left" }), { left: 300, top: 262 }),
        put(wood("btnChoose", "挑人", "M", 116), { left: 530, top: 252 }),
        ...drops(304),
        put(gold("btnStart", "出发", "L", 150), { left: 405, top: 420 }),
    ],
    { close: "beside" },
);

/**
 * groupSpeed spans x 560 to 780 and btnGet 652 to 780 at the same height, so one of them has to be
 * hidden. The row in groupSpeed needs 26 + 50 + 128 = 204, which leaves 16 of its 220 for the
 * gaps.
 */
export const ESCORT_MOVE_UI = popup(
    "押镖",
    [700, 484],
    [
        put(label("txtStatus", "name", { w: 600, size: 18 }), { centerX: 0, top: 84 }),
        ...team(114),
        put({ ...inset(), w: 624, h: 116 }, { left: 168, top: 214 }),
        put(label("txtAffair", "text", { w: 600, h: 108, align: "left", valign: "top" }), { left: 180, top: 218 }),
        ...drops(332),
        put(wood("btnStop", "叫停", "L", 128), { left: 180, top: 441 }),
        put(
            {
                ...named(
                    "groupSpeed",
                    row(
                        image("ICON1001_png", 26),
                        label("txtSpeed", "price", { w: 50, align: "left", size: 17 }),
                        gold("btnSpeed", "加急", "L", 128),
                    ),
                ),
                ...{ w: 220, h: 50 },
            },
            { left: 560, top: 441 },
        ),
        put(jade("btnGet", "收货", "L", 128), { left: 652, top: 441 }),
    ],
    { close: "beside" },
);
