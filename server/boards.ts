/*
 * Keeps the leaderboards: validates a submitted score, stores it for the current season and
 * answers with the caller's rank and the top rows. Rows are keyed by board, server, season and
 * uid, so a new day or month starts an empty ranking without any cleanup. Each row holds its
 * extras twice, in full and with private values hidden; lists show the hidden form unless asked
 * otherwise, while a caller's own entry is read in full.
 */
import { seedBoard } from "./bots/seedBoard";
import type { Context, Routes } from "./Context";
import { dayText, hourOf } from "./days";
import { type Extra, hidePrivate, readExtras } from "./extras";
import { asRecord, asText, asWhole } from "./read";
import { refuse } from "./refuse";
import { ownRole } from "./saves";
import { TEXTS } from "./texts";

interface Board {
    /** How long an entry counts. */
    season: "day" | "month" | "";
    /** The kind of each extra, in order. */
    extras: Extra[];
}

/** Leaderboards by the index that the client sends. */
export const BOARDS: readonly Board[] = [
    { season: "", extras: ["name", "number", "number", "number", "private", "private"] },
    { season: "day", extras: ["name", "number", "stance", "team", "team", "private", "private", "number"] },
    { season: "day", extras: ["name", "number", "private", "private"] },
    { season: "month", extras: ["name", "number", "number", "bird"] },
    { season: "", extras: ["name", "number", "number", "number"] },
    { season: "", extras: ["name", "number", "number", "number"] },
    { season: "", extras: ["name", "number", "number", "number", "number", "private", "private"] },
    { season: "", extras: ["name", "number", "number", "number", "private", "private"] },
    { season: "day", extras: ["name", "number", "number", "heroes"] },
];
/**
 * These numbers are positions in BOARDS, so its rows cannot be reordered without changing them.
 */
export const DUEL = 1;
export const BOSS = 2;
export const BIRD = 3;
export const SOLO = 8;

/** The duel opens at noon with 100 points for everybody. */
export const DUEL_START = { hour: 12, score: 100 };
const MOST_ROWS = 100;

/**
 * The value is the uid; extra is JSON text, from either the full or the shown column depending on
 * the query.
 */
export interface Entry {
    value: number;
    score: number;
    extra: string;
}

export const boardOf = (index: number): Board => BOARDS[index] ?? refuse(TEXTS.board);

export function seasonOf(index: number, now: number): string {
    const { season } = boardOf(index);
    // An empty season stays empty, which gives one ranking that never restarts; otherwise the day
    // text is cut to its first 10 or 7 characters.
    return season && dayText(now).slice(0, season === "day" ? 10 : 7);
}

export const boardRoutes: Routes = {
    ranksubmit: submit,
    // The index comes after the spread, so it overrides whatever board the client sent.
    duel_enter: (ctx, content) => submit(ctx, { ...asRecord(content), index: DUEL }),
};

/** Best first; `extra` keeps what players need not know of each other. */
export function topEntries(ctx: Context, index: number, rows: number, column: "shown" | "extra" = "shown"): Entry[] {
    // The column name is put into the SQL directly, so it must remain one of the two literals of
    // its type. Equal scores rank by earlier time.
    return ctx.store.all<Entry>(
        `SELECT uid AS value, score, ${column} AS extra FROM board WHERE idx = ? AND sid = ? AND season = ? ORDER BY score DESC, time LIMIT ?`,
        ...[index, ctx.sid, seasonOf(index, ctx.now), rows],
    );
}

export function entryOf(ctx: Context, index: number): Entry | null {
    return ctx.store.get<Entry>(
        "SELECT uid AS value, score, extra FROM board WHERE idx = ? AND sid = ? AND season = ? AND uid = ?",
        ...[index, ctx.sid, seasonOf(index, ctx.now), ctx.uid],
    );
}

function submit(ctx: Context, content: unknown) {
    const { index: board, score: points, isOver, pageNum, extra: text } = asRecord(content);
    const index = asWhole(board);
    const { extras } = boardOf(index);
    // Runs before the write and the ranking below, so both work on a seeded board.
    seedBoard(ctx, index);
    // Anything but a positive number within the safe range becomes 0, and so does 0.5 after
    // rounding down; 12.7 becomes 12.
    const score = typeof points === "number" && points > 0 && points <= Number.MAX_SAFE_INTEGER ? Math.floor(points) : 0;
    const key = [index, ctx.sid, seasonOf(index, ctx.now), ctx.uid] as const;
    // A null text or a zero score skips validation and leads to deletion of the entry below.
    const extra = text === "null" || !score ? null : readExtras(asText(text, 5000), extras, ownRole(ctx).nickname);
    const banned = ctx.store.get("SELECT 1 FROM board_black WHERE idx = ? AND sid = ? AND uid = ?", index, ctx.sid, ctx.uid);
    // Submitting is also how an entry is withdrawn; a lord on the black list loses his the next
    // time he submits.
    if (!extra || banned) ctx.store.run("DELETE FROM board WHERE idx = ? AND sid = ? AND season = ? AND uid = ?", ...key);
    else {
        // Before noon a duel score is capped at the starting 100, so 140 is stored as 100 and 80
        // stays 80.
        const early = index === DUEL && hourOf(ctx.now) < DUEL_START.hour;
        // With isOver set, any difference replaces the entry, even a lower score; otherwise only a
        // higher score does. An update that changes nothing is skipped, so the old time and its
        // advantage in ties remain.
        const better = asWhole(isOver) ? "board.score <> excluded.score OR board.extra <> excluded.extra" : "board.score < excluded.score";
        // No columns are named, so the values must follow the table's column order, beginning with
        // the four parts of the key.
        ctx.store.run(
            `INSERT INTO board VALUES(?, ?, ?, ?, ?, ?, ?, ?) ON CONFLICT DO UPDATE
                SET score = excluded.score, extra = excluded.extra, shown = excluded.shown, time = excluded.time WHERE ${better}`,
            ...[
                ...key,
                early ? Math.min(score, DUEL_START.score) : score,
                JSON.stringify(extra),
                JSON.stringify(hidePrivate(extra, extras)),
                ctx.now,
            ],
        );
    }
    return { rankNum: rankOf(ctx, index), arr: topEntries(ctx, index, Math.min(MOST_ROWS, asWhole(pageNum))) };
}

/** 0 without an entry. */
function rankOf(ctx: Context, index: number): number {
    // One more than the number of entries ahead: with scores 300, 200 and 200, the later 200 is
    // third. The order matches topEntries, except that equal score and time share a rank.
    const row = ctx.store.get<{ place: number }>(
        `SELECT (SELECT count(*) FROM board other WHERE other.idx = own.idx AND other.sid = own.sid AND other.season = own.season
            AND (other.score > own.score OR (other.score = own.score AND other.time < own.time))) + 1 AS place
            FROM board own WHERE idx = ? AND sid = ? AND season = ? AND uid = ?`,
        ...[index, ctx.sid, seasonOf(index, ctx.now), ctx.uid],
    );
    return row?.place ?? 0;
}
