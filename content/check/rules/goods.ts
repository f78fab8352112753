/*
 * Checks goods, equipment, gems and grails against the tables they refer to. Most rules split a
 * packed column into numbers, look the ids up elsewhere and report through fault; has answers
 * whether a table owns a row with an id. Goods and equipment share one range of ids, which
 * oneIdSpace guards and portions builds on. No rule changes a table or needs another to run first.
 */
import type { Book, Table } from "../Book";

/** The fewest goods with a function, as screens show so many side by side. */
const FEWEST_BY_FUNCTION: Record<number, number> = { 100: 4, 101: 3, 104: 5, 105: 2 };

/** The table that a good's function refers to, and which of its arguments is the row's id. */
const ARGUMENTS: Record<number, [place: number, table: Table]> = {
    1: [0, "hero"],
    3: [1, "reward"],
    4: [0, "drop"],
    5: [0, "grail"],
    102: [1, "skill"],
};

/**
 * Picks the argument that is an id by the good's function: for function 3 and "5&12" it takes
 * place 1, so reward must have a row 12. Functions outside ARGUMENTS are not looked up.
 */
export function functions({ tables, fault, has }: Book): void {
    for (const row of tables.good) {
        const named = ARGUMENTS[row.func_type ?? 0];
        const id = Number(row.func_arg?.split("&")[named?.[0]]);
        if (named && !has(named[1], id)) fault("good", row, "func_arg", `${named[1]} has no row ${id}`);
        // Holds in both directions: neither the label nor the function may occur without the
        // other.
        if ((row.label === 3) !== (row.func_type === 102)) fault("good", row, "label", "label 3 and function 102 belong together");
    }
    // Object keys arrive as strings, hence the Number in the comparison.
    for (const [type, least] of Object.entries(FEWEST_BY_FUNCTION)) {
        const found = tables.good.filter(row => row.func_type === Number(type)).length;
        if (found < least) fault("good", null, "func_type", `${found} goods of function ${type}, needs ${least}`);
    }
}

/**
 * Rewards and drops name goods and equipment by a bare id, so one id in both tables would be
 * ambiguous.
 */
export function oneIdSpace({ tables, fault }: Book): void {
    const goods = new Set(tables.good.map(row => row.id));
    for (const row of tables.equip) if (goods.has(row.id)) fault("equip", row, "id", "a good has the same id");
    // Good 1001 is what shop prices are paid in, so it must have no such price.
    const own = tables.good.find(row => row.id === 1001);
    if (own?.shop_price) fault("good", own, "shop_price", "it would be bought with itself");
}

/** Amounts in rewards and drops respect each good's maximum, and drops end with something. */
export function portions({ tables, fault }: Book): void {
    // One map for both tables works only because their ids do not overlap; otherwise the later
    // equipment would replace the good's maximum. A blank or 0 maximum means no limit.
    const most = new Map([...tables.good, ...tables.equip].map(row => [row.id, row.max ?? 0]));
    // An id that is in neither table counts as unlimited, so this helper does not report it.
    const check = (table: Table, row: object, column: string, id: number, amount: number) => {
        const limit = most.get(id) ?? 0;
        if (limit > 0 && amount > limit) fault(table, row, column, `${amount} of good ${id}, at most ${limit}`);
    };
    for (const row of tables.reward)
        for (const entry of row.list.split("|")) {
            const [id, amount] = entry.split("&").map(Number);
            check("reward", row, "list", id, amount);
        }
    for (const row of tables.drop) {
        const entries = row.list.split(";").map(entry => entry.split("&").map(Number));
        // An entry gives a good's id, the least and the largest amount after its first number.
        // Only the largest is held against the maximum, as the least may not exceed it.
        for (const [, id, least, amount] of entries) {
            check("drop", row, "list", id, amount);
            if (least > amount) fault("drop", row, "list", `${least} to ${amount} of good ${id}`);
        }
        // Without repeat, each entry can be drawn once, so 4 draws from 3 entries cannot work.
        if (!row.repeat && (row.amount ?? 0) > entries.length)
            fault("drop", row, "amount", `draws ${row.amount} of ${entries.length} entries`);
    }
}

/** Every piece belongs to one suit and can be refined; a suit covers the seven slots. */
export function suits({ tables, fault }: Book): void {
    // Filled by the loop over suits and read by the loop over equipment, so the suits must come
    // first.
    const suitOf = new Map<number, number>();
    for (const suit of tables.equip_suit) {
        const pieces = suit.equip_list.split("&").map(Number);
        // A blank body stands for slot 0, so the seven slots include 0.
        const slots = new Set(pieces.map(id => tables.equip.find(row => row.id === id)?.body ?? 0));
        if (slots.size < 7) fault("equip_suit", suit, "equip_list", `covers ${slots.size} slots`);
        for (const id of pieces) {
            // Tested before the piece is stored, so a piece listed twice within one suit is caught
            // as well.
            if (suitOf.has(id)) fault("equip_suit", suit, "equip_list", `${id} belongs to suit ${suitOf.get(id)} too`);
            suitOf.set(id, suit.id);
        }
    }
    for (const row of tables.equip) {
        if (!suitOf.has(row.id)) fault("equip", row, "id", "belongs to no suit");
        if (!tables.body.some(slot => slot.id === (row.body ?? 0))) fault("equip", row, "body", `body has no row ${row.body}`);
        if (!tables.equip_refine.some(refine => refine.id === row.id)) fault("equip", row, "id", "cannot be refined");
    }
}

/**
 * Gems are goods of function 103 whose argument begins with the attribute. A blank argument parses
 * to NaN and matches no slot.
 */
export function gems({ tables, fault }: Book): void {
    for (const slot of tables.body)
        if (!tables.good.some(row => row.func_type === 103 && Number.parseInt(row.func_arg ?? "", 10) === slot.att_id))
            fault("body", slot, "att_id", `no gem has attribute ${slot.att_id}`);
}

export function grails({ tables, fault, has }: Book): void {
    for (const row of tables.grail) {
        for (const table of ["grail_level", "grail_wash"] as const)
            if (!has(table, row.id)) fault(table, null, "id", `grail ${row.id} has no row`);
        // The parameters of a skill have one part for each level, split at ";". An unknown skill
        // has 0 levels, so any skill_max above 0 is then a fault.
        const levels = tables.skill.find(skill => skill.id === row.skill)?.param_list.split(";").length ?? 0;
        const top = row.skill_max ?? 0;
        if (top > levels) fault("grail", row, "skill_max", `the skill has ${levels} levels`);
        // Level 1 needs no row in skill_grail, and only the highest level is looked up.
        if (top > 1 && !has("skill_grail", top)) fault("skill_grail", null, "id", `no way to level ${top} of grail ${row.id}`);
        for (const entry of row.att_list.split("|")) {
            const [id, per] = entry.split("&").map(Number);
            // Attribute and flag must match in the same row; a blank per there counts as 0.
            if (!tables.grail_level_arg.some(arg => arg.id === id && (arg.per ?? 0) === per))
                fault("grail", row, "att_list", `grail_level_arg has nothing for attribute ${id} with flag ${per}`);
        }
    }
    // Either column alone is enough as a price.
    for (const row of tables.grail_make) if (!row.need_list && !row.grail_list) fault("grail_make", row, "need_list", "costs nothing");
}
