/*
 * Deletes rows that have passed their age, first from the tables in `OLD`, then whole seasons of
 * the boards, at most `STEP` rows per transaction. Ages come from the callback `daysAgo`, where 0
 * means that too few days are known and nothing is deleted.
 */
import { Board } from "../../src/config/ids/Board";
import { dayText } from "../days";
import type { World } from "../World";
import { seasonsOf } from "./settle";

/** Rows deleted per transaction, which takes a few milliseconds. */
const STEP = 500;
const BOARD_DAYS = 40;

/** The rows that are deleted when they are this many days old. */
const OLD: [table: string, key: string, condition: string, days: number][] = [
    ["ticket", "hash", "expires < ?", 1],
    ["session", "hash", "expires < ?", 1],
    ["account", "uid", "played = 0 AND created < ?", 30],
    ["mail", "id", "created < ?", 14],
    ["gift_code", "code", "ends < ?", 30],
    ["claim", "uid, sid, kind, ref", "ends IS NOT NULL AND ends < ?", 14],
    ["pay_order", "id", "state = 'new' AND created < ?", 7],
    ["lord", "uid, sid", "time < ?", 3],
    ["daily", "uid, sid, day, what", "day < ?", 3],
    ["war", "guild, day, stage", "day < ?", 3],
    ["war_run", "guild, uid", "day < ?", 3],
    ["boss", "sid, day", "day < ?", 3],
    ["chat_wait", "id", "time < ?", 7],
    ["friend_apply", "sid, target, uid", "time < ?", 30],
    ["guild_apply", "guild, uid", "time < ?", 30],
    ["guild_hold", "sid, uid", "time < ?", 1],
    ["stat", "uid, sid, type, value", "time < ?", 120],
    ["gm_log", "rowid", "time < ?", 365],
];

export async function sweep(world: World, daysAgo: (days: number) => number): Promise<void> {
    const { store } = world;
    const inSteps = async (table: string, key: string, condition: string, ...values: (string | number)[]) => {
        // The key must identify a single row; otherwise one pass could delete more than `STEP`
        // rows, and the loop below would stop early.
        const sql = `DELETE FROM ${table} WHERE (${key}) IN (SELECT ${key} FROM ${table} WHERE ${condition} LIMIT ${STEP})`;
        // A full batch means that more may be left: 1200 rows go as 500, 500 and 200, which ends
        // the loop.
        while (store.isOpen && (await store.write(() => store.run(sql, ...values))) === STEP);
    };
    for (const [table, key, condition, days] of OLD) {
        const time = daysAgo(days);
        // Conditions on `day` compare with a day's text, the others with milliseconds.
        if (time) await inSteps(table, key, condition, condition.startsWith("day") ? dayText(time) : time);
    }
    const time = daysAgo(BOARD_DAYS);
    if (!time) return;
    for (const index of Object.values(Board))
        for (const { sid, season } of seasonsOf(world, index)) {
            // Day texts sort like the days themselves, so comparing strings is enough; entries
            // without a season stay.
            if (!season || season >= dayText(time)) continue;
            await inSteps("board", "idx, sid, season, uid", "idx = ? AND sid = ? AND season = ?", index, sid, season);
            // Goes last: if entries outlived this record, settling would start again at the first
            // rank and send the rewards twice.
            await inSteps("settled", "idx, sid, season", "idx = ? AND sid = ? AND season = ?", index, sid, season);
        }
}
