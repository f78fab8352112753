import type { SkinNode } from "../../../src/engine/Theme";
import { popup, tabbed } from "../kit";
import { card, inset, placeSign, price } from "../kitCells";
import { hole, put, row, skin } from "../kitLayout";
import { label } from "../kitText";

/** Leaderboards of the dungeons; code puts the page of the chosen tab into the group. */
export const RANK_FUBEN_UI = popup("排行榜", "L", [tabbed("btnTab", ["伏击战", "地下城"], { ...hole("group", 730, 325), grow: 1 })]);

/** A board: the list of 720 x 290 that code adds at (5, 32), and the player's own place above it. */
const board = (): SkinNode =>
    skin(
        730,
        325,
        put(inset(), { left: -3, top: 24, right: -3, bottom: -5 }),
        put(label("txtMine", "name", { w: 720 }), { centerX: 0, top: -2 }),
    );

export const RANK_FJZ_UI = board();
export const RANK_DXC_UI = board();

/** A place on a board. */
const place = (): SkinNode =>
    skin(
        720,
        48,
        card(
            row(
                placeSign(),
                label("txtName", "name", { w: 230 }),
                { ...price("noto:crossed-swords", "txtBr", 130, "note") },
                label("txtScore", "price"),
            ),
        ),
    );

export const RANK_FJZ_ITEM = place();
export const RANK_DXC_ITEM = place();
