/*
 * Describes the cells of the union and duel tables. The packed lists of union_farwar are checked
 * here for their form, and rules/campaign.ts then takes the same strings apart to compare waves
 * with stat records and gather points with places.
 */
import { UnionGoal } from "../../../src/config/ids/Progress";
import {
    amount,
    anything,
    blank,
    bonuses,
    costs,
    enemies,
    gathers,
    known,
    mainAttribute,
    oneCost,
    oneReward,
    point,
    row,
    text,
    waves,
    whole,
} from "../cells";
import type { AllColumns } from "../columns";

/**
 * Prices differ in form: union_shop has a full cost, duel_shop a bare amount. The reward of
 * server_rankreward goes through anything, so its form is not pinned down here.
 */
export const unions = {
    server_union: { level: whole(1), exp: blank(whole()), amount },
    server_donate: { id: whole(1, 3), name: text(8), exp: whole(), need: oneCost, merit: whole() },
    union_att: { id: whole(1), name: text(8), main: mainAttribute, need_level: blank(whole()), att_list: bonuses(), need_list: costs() },
    union_farwar: { id: whole(1), gather_list: gathers, att_list: enemies, wave_list: waves, pos: point, bg: whole(1) },
    union_farwar_reward: { id: whole(1), need: amount, reward: row("reward") },
    union_shop: { id: whole(1), limit: amount, reward: oneReward, price: oneCost },
    union_task: { id: whole(1), func_type: known({ UnionGoal }), amount, reward: row("reward"), des: text(30) },
    server_rankreward: { type: whole(1, 300), min: whole(1), max: whole(1), reward: anything },
    duel_box: { need: amount, reward: row("reward") },
    duel_shop: { id: whole(1), limit: amount, reward: oneReward, price: amount },
} satisfies Partial<AllColumns>;
