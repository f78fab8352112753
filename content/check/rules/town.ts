/*
 * Checks the tables behind the town: shops, bounties, errands, escorts, locked offers, services,
 * troubles and sign-in gifts. Most of the rules make sure that a draw or a lookup finds enough
 * rows, some of them with limits raised by VIP levels or read from the settings. Each exported
 * check stands alone; vipMost and tunable serve `draws`.
 */
import type { Book } from "../Book";

const BOARD = 4;

/** The highest value that VIP levels give a function. */
function vipMost(tables: Book["tables"], id: number): number {
    // The 0 keeps the result at 0 when the function has no row, where Math.max without arguments
    // would give -Infinity. A list "0&1&3" gives 3.
    return Math.max(
        0,
        ...(tables.vip_func
            .find(row => row.id === id)
            ?.arg_list.split("&")
            .map(Number) ?? []),
    );
}

const tunable = (tables: Book["tables"], key: string): string => tables.define.find(row => row.key === key)?.value ?? "";

/** Random draws without repeats have enough rows to draw from. */
export function draws({ tables, fault }: Book): void {
    const offers = Number(tunable(tables, "DEFAULT_DIVINE_SHOP_NUM")) + vipMost(tables, 104);
    if (tables.divine_shop.length < offers) fault("divine_shop", null, "", `has ${tables.divine_shop.length} rows, ${offers} are drawn`);
    const wanted = tables.wanted.filter(row => row.weight > 0).length;
    const board = BOARD + vipMost(tables, 110);
    // Two boards in a row must not share a bounty: with 2 more from VIP a board takes 4 + 2 = 6,
    // so 12 rows need a weight above 0.
    if (wanted < 2 * board) fault("wanted", null, "weight", `${wanted} rows can be drawn, a board and its successor take ${2 * board}`);
    if (tables.gen.filter(row => !row.max).length < 3) fault("gen", null, "max", "needs three tasks without a limit");
    const sure = tunable(tables, "DIVINE_SEARCH_LIST").split("&").map(Number);
    // The listed heroes are set aside first, so five others must remain.
    if (tables.divine_token.filter(row => !sure.includes(row.id)).length < 5)
        fault("divine_token", null, "id", "needs five heroes outside DIVINE_SEARCH_LIST");
    for (const id of sure)
        if (!tables.divine_token.some(row => row.id === id)) fault("define", null, "DIVINE_SEARCH_LIST", `divine_token has no row ${id}`);
}

export function everyDay({ tables, fault }: Book): void {
    // Days run from 0 to 6, and a row without a week belongs to day 0.
    for (let day = 0; day < 7; day++)
        if (!tables.tavern_buy.some(row => (row.week ?? 0) === day)) fault("tavern_buy", null, "week", `nothing on day ${day}`);
}

export function escorts({ tables, fault }: Book): void {
    // The product is the worst case in percent: 5 events of 20 make 100 and pass, 5 of 21 make 105
    // and do not.
    for (const row of tables.escort)
        if ((row.affair ?? 0) * (row.reduce_max ?? 0) > 100) fault("escort", row, "reduce_max", "the events may take more than all");
}

/** Offers are locked exactly if an NPC's affection unlocks them. */
export function locked({ tables, fault }: Book): void {
    for (const [type, table] of [
        [13, "shop_pack"],
        [14, "combine"],
    ] as const) {
        // One affection row can unlock several offers, as in "3&7".
        const opened = new Set(tables.npc_feel.filter(row => row.func_type === type).flatMap(row => row.func_arg.split("&").map(Number)));
        // Both directions fail: a lock that nothing opens, and an unlock for an offer that was not
        // locked.
        for (const row of tables[table])
            if ((row.lock ?? 0) >= 1 !== opened.has(row.id)) fault(table, row, "lock", "lock and the NPC's affection differ");
    }
}

/** Town services need a feature that a floor of the tower unlocks. */
export function services({ tables, fault }: Book): void {
    // An unlock row without a stage is never reached, so whatever depends on it is reported as
    // well.
    const reached = new Set(tables.unlock.filter(row => row.open).map(row => row.id));
    for (const row of tables.npc) if (!reached.has(row.open ?? 0)) fault("npc", row, "open", "never opens");
    for (const row of tables.fuben) if (!reached.has(row.open_id ?? 0)) fault("fuben", row, "open_id", "never opens");
}

export function troubles({ tables, fault }: Book): void {
    for (const type of [1, 2])
        if (!tables.mansion_trouble.some(row => row.func_type === type))
            fault("mansion_trouble", null, "func_type", `none of kind ${type}`);
    // The town's open_id must be a mission with a drop; a missing mission fails the same way.
    for (const town of tables.mansion_town)
        if (!tables.mission.find(row => row.id === town.open_id)?.drop_id)
            fault("mansion_town", town, "open_id", "is no town battle (it has no drop)");
}

/** Number of gifts: 31 and five milestones for each month of the sign-in, seven for the first week. */
export function phoneGifts({ tables, fault }: Book): void {
    const lengths: Record<number, number[]> = { 2: [31, 5], 3: [7] };
    for (const row of tables.phone)
        (row.func_arg ?? "").split(";").forEach((list, index) => {
            // Other phone rows, and lists beyond the expected ones, have no wanted length and are
            // skipped.
            const wanted = lengths[row.id]?.[index];
            if (!wanted) return;
            for (const id of list.split("&")) {
                // A missing reward row gives undefined, which differs from any wanted length and
                // is reported too.
                const found = tables.reward.find(reward => reward.id === Number(id))?.list.split("|").length;
                if (found !== wanted) fault("phone", row, "func_arg", `reward ${id} has ${found} entries, not ${wanted}`);
            }
        });
}
