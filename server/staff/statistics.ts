/*
 * Records events that clients report and lets staff count them. gm_zhibiao_add writes to the stat
 * table, and gm_zhibiao_count reads it for a list of players, such as the one gm_zhibiao_uid
 * returns for a day of registration. Both queries take their first day from dayStart and leave the
 * end of the span out, so a moment at midnight belongs to one day.
 */
import type { Routes } from "../Context";
import { DAY } from "../days";
import { asRecord, asText, asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";

/** The tables of the reported events: a mission won, a reward for time online. */
const STEPS: Record<number, "mission" | "online" | undefined> = { 1: "mission", 2: "online" };

/** Clients report each event once. */
export const recordRoutes = {
    gm_zhibiao_add(ctx, content) {
        const { type, value } = asRecord(content);
        const table = STEPS[asWhole(type)];
        // An unknown type or a value that the rules lack is dropped without an error to the
        // client.
        if (!table || !ctx.rules.has(table, asWhole(value))) return;
        // A repeated report is ignored, so the time of the first one stays.
        ctx.store.run(
            "INSERT OR IGNORE INTO stat(uid, sid, type, value, time) VALUES(?, ?, ?, ?, ?)",
            ctx.uid,
            ctx.sid,
            asWhole(type),
            asWhole(value),
            ctx.now,
        );
    },
} satisfies Partial<Routes>;

export const statisticsRoutes = {
    gm_zhibiao_uid(ctx, content) {
        const start = dayStart(content);
        const rows = ctx.store.all<{ uid: number }>(
            "SELECT uid FROM account WHERE created >= ? AND created < ? ORDER BY uid",
            start,
            start + DAY,
        );
        return rows.map(row => row.uid);
    },

    /** How many of the players had the event within the given days. */
    gm_zhibiao_count(ctx, content) {
        const { list, startTime, day, type, value } = asRecord(content);
        if (!Array.isArray(list)) return refuse(TEXTS.request);
        const start = dayStart(startTime);
        // The server is not compared, and a player with several matching rows still counts once.
        // With day 3 and a start on 5 May, events of 5, 6 and 7 May count; if 80 of 200 players
        // match, the answer is [200, 80].
        const reached = list.filter(uid =>
            ctx.store.get(
                "SELECT 1 FROM stat WHERE uid = ? AND type = ? AND value = ? AND time >= ? AND time < ?",
                ...[asWhole(uid), asWhole(type), asWhole(value), start, start + asWhole(day) * DAY],
            ),
        );
        return [list.length, reached.length];
    },
} satisfies Partial<Routes>;

/** A date as staff type it, with any separators. */
function dayStart(value: unknown): number {
    // Reads "2024-5-3" and "2024/05/03 12:00" alike, as whatever follows the day is ignored. Text
    // without three such numbers is refused.
    const [, year, month, day] = /^\s*(\d{4})\D+(\d{1,2})\D+(\d{1,2})/.exec(asText(value))?.map(Number) ?? refuse(TEXTS.request);
    // Date counts months from 0. The result is midnight in the server's own time zone, in
    // milliseconds.
    return new Date(year, month - 1, day).getTime();
}
