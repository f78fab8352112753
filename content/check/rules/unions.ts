/*
 * Checks leaderboard rewards and two union tables: ranks without gaps, one cost for each skill
 * level, and war rewards that can be reached.
 */
import type { Book } from "../Book";

/** Leaderboards below this type refer to reward rows; the others list their goods themselves. */
const PAID_BY_ROW = 100;

export function rankRewards({ tables, fault, has }: Book): void {
    for (const type of [1, 2, 3, 4, 100, 200, 300]) {
        const rows = tables.server_rankreward.filter(row => row.type === type);
        // Ranks must follow on in table order: after 1 to 1 and 2 to 3 the next row must begin at
        // 4. Counting resumes from each row's own max, so one gap is reported once.
        let next = 1;
        for (const row of rows) {
            if (row.min !== next) fault("server_rankreward", row, "min", `board ${type} goes on at rank ${next}`);
            next = row.max + 1;
            if (type < PAID_BY_ROW && !has("reward", Number(row.reward)))
                fault("server_rankreward", row, "reward", `reward has no row ${row.reward}`);
            // "101&5|102&3" passes, a bare "101" does not.
            if (type >= PAID_BY_ROW && !/^\d+&\d+(\|\d+&\d+)*$/.test(String(row.reward)))
                fault("server_rankreward", row, "reward", "is no list of goods");
        }
        if (!rows.length) fault("server_rankreward", null, "type", `nothing for board ${type}`);
    }
}

export function unionSkills({ tables, fault }: Book): void {
    // The two lists use different separators, "|" for levels and ";" for costs.
    for (const row of tables.union_att)
        if (row.att_list.split("|").length !== row.need_list.split(";").length)
            fault("union_att", row, "need_list", "has not one cost for each level");
}

export function farwarRewards({ tables, fault }: Book): void {
    // A need equal to the number of stages is still reachable.
    for (const row of tables.union_farwar_reward)
        if (row.need > tables.union_farwar.length)
            fault("union_farwar_reward", row, "need", `there are ${tables.union_farwar.length} stages`);
}
