/*
 * Lays out the arena: a ladder of opponents on the left, the player's segment, record and buttons
 * on the right, and a popup listing the segment rewards. The `group` is a fixed 960 by 540,
 * centred, so the coordinates at which code adds the ladder and the team hold on wider screens,
 * while purse and close button follow the right edge. The `listGround` calls repeat the numbers
 * code uses for its lists, so change both together.
 */
import { board, framed, popup, screen } from "../kit";
import { dotted, image, knob, red, round, slot } from "../kitButtons";
import { bar, field, heading, listGround, purse } from "../kitCells";
import { named, put, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";
import { ladderHeads, ladderRow, segmentReward } from "../ladder";

/** Code lays the ladder at (128, 180), 340 x 270, and the team from (522, 447) on, every 58. */
export const SOLO_UI = screen(
    put({ is: "image", key: "BATTLE_SOLO_BG_jpg", touch: "self" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(framed(776, 476, []), { left: 92, top: 60 }),
                    put(board("擂台"), { centerX: 0, top: 46 }),
                    put(knob("btnHelp", "HELP"), { left: 114, top: 82 }),
                    put(label("txtInfor", "name", { w: 346, h: 50, size: 15, line: 24 }), { left: 125, top: 98 }),
                    ...ladderHeads(151),
                    listGround(128, 180, 340, 270),
                    put(words("点一位对手直接挑战", "note"), { left: 130, top: 474 }),
                    put({ ...field(), w: 344, h: 128 }, { left: 496, top: 104 }),
                    put(label("txtSegment", "name", { w: 190, size: 24 }), { left: 508, top: 110 }),
                    put(bar("imgBar", 190, "GOLD", "txtNeed", 22), { left: 508, top: 154 }),
                    put(words("战绩", "note"), { left: 508, top: 192 }),
                    put(label("txtWin", "name", { w: 156, align: "left" }), { left: 542, top: 191 }),
                    put(dotted(image("IMG_BOX_CLOSE_png", 70, 64, "btnGetSeg"), "imgDotSeg"), { left: 722, top: 120 }),
                    put(words("每日一领", "note"), { left: 729, top: 194 }),
                    put(red("btnSearch", "找对手", "L", 190), { left: 500, top: 258 }),
                    put(round("btnShowSeg", "noto:sports-medal", "段位奖励", "jade", 50), { left: 706, top: 250 }),
                    put(round("btnShowRank", "noto:trophy", "排名奖励", "gold", 50), { left: 778, top: 250 }),
                    put(label("txtTip", "note", { w: 344, h: 24, size: 14 }), { left: 496, top: 342 }),
                    put(image("DIVIDER_png", 320, 12), { left: 508, top: 378 }),
                    put({ ...heading("出战顺序，点一下换人"), w: 220 }, { left: 522, top: 408 }),
                ),
            ),
            w: 960,
            h: 540,
        },
        { centerX: 0, top: 0 },
    ),
    put(purse("own:ingot", "txtMoney", 150, "btnMoney"), { right: 72, top: 12 }),
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { right: 12, top: 6 }),
);

/**
 * Rows and their headings, `ladderHeads`, both come from `../ladder`, so columns are moved there.
 */
export const SOLO_RANK_ITEM = ladderRow();

/**
 * A member of the team. At a step of 58 the frames, 54 wide, stand 4 apart. `txtName` is 58 wide
 * and starts at -2, so it uses that gap and meets its neighbour's label without overlapping;
 * widening it or narrowing the step would make names collide. `txtIndex` comes after the icon so
 * that the number stays readable on top.
 */
export const SOLO_TEAM_ITEM = skin(
    54,
    70,
    put(image("DEPOT_ITEM_BG_png", 54, 54, "imgBG"), { left: 0, top: 0 }),
    put(image("GOOD_COLOR_KUANG0_png", 54, 54, "imgKuang"), { left: 0, top: 0 }),
    put(slot("imgIcon", 46), { left: 4, top: 3 }),
    put(label("txtIndex", "count", { w: 16, size: 12 }), { left: 2, top: 1 }),
    put(label("txtName", "name", { w: 58, size: 12 }), { left: -2, top: 53 }),
);

/** Code lays the segments at (293, 120), 380 x 370. */
export const SOLO_REWARD_UI = popup(
    "段位奖励",
    [440, 470],
    [put(words("段位越高，每天领得越多。", "note", { size: 14 }), { centerX: 0, top: 92 }), listGround(293, 120, 380, 370)],
    { close: "beside" },
);

/**
 * Takes the same icon as `btnShowSeg`, so the rows match the button named for these rewards.
 */
export const SOLO_REWARD_ITEM = segmentReward("noto:sports-medal");
