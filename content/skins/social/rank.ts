import type { SkinNode } from "../../../src/engine/Theme";
import { popup, tabbed } from "../kit";
import { dotted, image, knob } from "../kitButtons";
import { card, inset, listGround, placeSign, price } from "../kitCells";
import { hole, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** The server's leaderboards; code puts the board of the chosen tab into the group. */
export const RANK_UI = popup("排行榜", "L", [tabbed("btnTab", ["战力", "幽冥塔", "宠物"], { ...hole("group", 730, 357), grow: 1 })]);

/** A board: the list of 720 x 290 that code adds at (5, 62), the player's own place and his daily box above it. */
const board = (...more: Part[]): SkinNode =>
    skin(
        730,
        357,
        put(inset(), { left: -3, top: 54, right: -3, bottom: -3 }),
        put(label("txtMine", "name", { w: 460, align: "left" }), { left: 8, top: 14 }),
        put(dotted({ ...stack(image("IMG_BOX_CLOSE_png", 50, 48, "btnGet")), w: 50, h: 48 }, "imgDot"), { right: 130, top: 0 }),
        put(
            {
                ...stack(
                    put(image("BTN_WOOD_M_png", 104, 42, "btnReward"), { left: 0, top: 0 }),
                    put(words("看奖励", "name", { colour: "#5a2d14" }), { centerX: 0, centerY: -2 }),
                ),
                w: 104,
                h: 42,
            },
            { right: 4, top: 4 },
        ),
        ...more,
    );

export const RANK_BR_UI = board();
export const RANK_HELL_UI = board();
export const RANK_PET_UI = board(put(knob("btnHelp", "HELP"), { left: 476, top: 5 }));

/** A place on a board. */
const place = (): SkinNode =>
    skin(
        720,
        48,
        card(
            row(
                placeSign(),
                label("txtName", "name", { w: 170, align: "left" }),
                label("txtLevel", "note", { w: 60 }),
                price("noto:crossed-swords", "txtBr", 190, "note"),
                label("txtScore", "price"),
            ),
        ),
    );

export const RANK_BR_ITEM = place();
export const RANK_HELL_ITEM = place();
export const RANK_PET_ITEM = place();

/** What the ranks receive: code puts the list of 380 x 370 at (290, 98). */
export const RANK_REWARD_UI = popup("排名奖励", [436, 440], [listGround(290, 98, 380, 370)], { close: "beside" });

/** Three rewards, which code puts in at (156, 8), 72 apart. */
export const RANK_REWARD_ITEM = skin(380, 76, card(), put(label("txtRank", "name", { w: 140 }), { left: 8, top: 26 }));
