/*
 * Says what the cells of the tables for goods, equipment, drops, rewards, forging and grails must
 * hold. Where a cell packs several values into one string, its check takes the string apart and
 * hands the pieces to simpler checks. Two formats that the ready checks do not cover have
 * functions of their own at the end, which report through the same place as the rest.
 */
import {
    amount,
    anything,
    attribute,
    blank,
    bonuses,
    cost,
    costs,
    fields,
    flag,
    list,
    mainAttribute,
    number,
    numbers,
    oneCost,
    oneReward,
    type Place,
    percent,
    quality,
    range,
    row,
    rows,
    text,
    whole,
} from "../cells";
import type { AllColumns } from "../columns";

/**
 * Columns that good and equip have in common. A blank icon_id is fine, because checkFiles then
 * expects the picture under the row's own id.
 */
const good = {
    quality,
    max: blank(whole()),
    sell: blank(whole()),
    shop_price: blank(whole()),
    icon_id: blank(whole()),
    wiki: flag,
    name: text(8),
    gain: blank(text(40)),
    des: blank(text(120)),
};
/**
 * The id may belong to a good or to a piece of equipment, so one column can give either. In drop,
 * reward holds a single entry of this form, while each entry of list has a further whole number in
 * front.
 */
const entry = fields([row("good", "equip"), amount, amount]);

/**
 * The object is built while the module loads and already names equipLine and refineOption. That
 * works because function declarations are hoisted; as constants below the object they would throw
 * on load.
 */
export const goods = {
    good: { ...good, id: whole(1), label: whole(1, 4), func_type: blank(whole()), func_arg: blank(numbers()) },
    equip: {
        ...good,
        id: whole(1),
        label: blank(whole()),
        func_type: blank(whole(0, 0)),
        func_arg: blank(text(0)),
        star: blank(whole()),
        body: anything,
        limit_level: blank(whole(0, 170)),
        limit_att: mainAttribute,
        att_num: whole(1, 3),
        att_list: list(";", equipLine),
    },
    drop: {
        id: whole(1),
        amount: blank(whole()),
        repeat: flag,
        reward: blank(entry),
        list: list(";", fields([whole(), row("good", "equip"), amount, amount])),
    },
    reward: { id: whole(1), list: list("|", oneReward) },
    combine: { id: row("good"), label: whole(1, 2), lock: flag, need_list: cost(4) },
    body: { id: whole(0, 6), att_id: blank(whole()) },
    body_forge: { level: whole(1), rate: percent, limit: blank(whole()), need_list: cost(2) },
    body_quality: { id: whole(1, 5), rate: percent, need_list: cost(3) },
    body_forge_arg: { id: attribute, level: whole(), ratio: number(0), extra: blank(number()) },
    equip_make: { id: row("equip"), need_list: cost(4) },
    equip_refine: {
        id: row("equip"),
        att_list: list("|", fields([attribute, number(0), number(0)])),
        need: list(";", refineOption, 3, 3),
    },
    equip_suit: { id: whole(1), name: text(8), equip_list: rows("equip", 7), att_list: bonuses(3, 3) },
    grail: {
        id: whole(1),
        limit_level: blank(whole()),
        limit_role: whole(-1, 2),
        skill: row("skill"),
        skill_start: blank(whole()),
        skill_max: amount,
        quality,
        name: text(8),
        att_list: list("|", fields([attribute, whole(0, 1), number(0), number(0)])),
    },
    grail_level: { id: row("grail"), need_list: costs(2), rate_list: list("&", percent) },
    grail_level_arg: { id: attribute, per: flag, ratio_list: numbers(), extra_list: numbers() },
    grail_make: { id: row("grail"), rate: percent, need_list: blank(cost()), grail_list: blank(rows("grail")) },
    grail_wash: { id: row("grail"), need_list: cost(2) },
} satisfies Partial<AllColumns>;

/** An attribute and its range for each quality of a piece. */
function equipLine(value: unknown, place: Place): void {
    // The id comes first and the ranges follow, so a string with four parts holds an id and three
    // ranges.
    const [id, ...ranges] = String(value).split("|");
    attribute(id, place);
    // The count is checked apart from the ranges, as three valid ranges would otherwise pass. The
    // check goes on after this fault, so a wrong range in the same piece is reported too.
    if (ranges.length !== 5) place.fault(`"${value}" has ${ranges.length} ranges, not one for each quality`);
    for (const one of ranges) range(one, place);
}

/** A cost in goods, a price and the chances of 1, 2, ... attributes. */
function refineOption(value: unknown, place: Place): void {
    // "12&30&500&60&30&10" reads as 30 of good 12, a price of 500 and the weights 60, 30 and 10.
    // The first three parts have fixed places, and whatever follows is a weight.
    const [id, count, price, ...weights] = String(value).split("&");
    // Good and count are joined again because oneCost takes them as one string, here "12&30". This
    // way the pair is held to the same rules as a cost in other tables.
    oneCost(`${id}&${count}`, place);
    whole()(price, place);
    // Each weight must be a whole number, but neither their sum nor how many there are is checked.
    list("&", whole())(weights.join("&"), place);
}
