/*
 * Describes the cells of the town tables: its people, shops, escorts, readings, mansion and phone.
 * Ids that code refers to are tied to constants through known, and ids that extend another table,
 * as in shop_pack or divine_token, must be rows of that table. Checkers see one cell at a time, so
 * nothing here compares two columns.
 */
import { App } from "../../../src/config/ids/App";
import { Favour, Npc } from "../../../src/config/ids/Npc";
import { amount, blank, flag, known, list, number, numbers, oneCost, oneReward, percent, row, rows, text, whole } from "../cells";
import type { AllColumns } from "../columns";

/**
 * Reward and price of an offer; the key order does not matter, as tavern_buy overrides neither.
 */
const oneOffer = { reward: oneReward, price: oneCost };

/**
 * Columns wrapped in blank may stay empty, and the code reading such a row has to choose a
 * default. For week the range starts at 0, so an empty cell and a 0 are both accepted.
 */
export const town = {
    npc: { id: known({ Npc }), open: row("unlock"), name: text(8), func_name: text(6), dialog: text(60) },
    npc_feel: { npc_id: row("npc"), need_feel: whole(1), func_type: known({ Favour }), func_arg: numbers(), des: text(40) },
    shop_pack: { id: row("good"), lock: flag, price: oneCost },
    tavern_buy: { ...oneOffer, id: whole(1), week: blank(whole(0, 6)), limit: amount },
    gen: { id: whole(1), name: text(8), icon: amount, max: blank(whole()), need: amount, price: oneCost, drop: row("drop") },
    escort: {
        id: whole(1),
        icon: amount,
        level: blank(whole(0, 3)),
        team: whole(1, 7),
        time: number(0.1),
        affair: blank(whole()),
        rate: percent,
        reduce_min: blank(percent),
        reduce_max: blank(percent),
        drop: row("drop"),
    },
    divine_hero: { id: whole(1), hero_list: rows("hero") },
    // A series of readings ends with the first one that brings ten tokens.
    divine_token: { id: row("hero"), rate: blank(percent), weight: whole(), min: whole(10), max: whole(10) },
    divine_shop: { id: whole(1), price: amount, reward: row("reward") },
    mansion_town: { id: whole(1), open_id: row("mission"), rare: blank(whole(0, 2)), tax: whole(), drop: row("drop") },
    mansion_trouble: { id: whole(1), func_type: whole(1, 2), arg_list: blank(oneCost), des: text(40) },
    phone: { id: known({ App }), name: text(6), label: blank(text()), func_arg: blank(list(";", rows("reward"))) },
    phone_dial: {
        id: whole(1),
        tel: text(),
        name: text(8),
        dialog: row("dialog"),
        func_type: whole(1, 2),
        func_arg: blank(rows("reward", 1, 1)),
        repeat: flag,
    },
    walker: { id: whole(1), list: list("&", text(30)) },
} satisfies Partial<AllColumns>;
