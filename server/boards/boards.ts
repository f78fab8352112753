import { Board, RankReward } from "../../src/config/ids/Board";
import type { Ranking, RankRecord, Submission } from "../../src/net/api/arena";
import { seedBoard } from "../bots/seedBoard";
import type { Context, Routes } from "../Context";
import { dayText, hourOf, MINUTE } from "../days";
import { grownLevel, trueLevel } from "../lords/grownLevel";
import { type Presented, present } from "../lords/present";
import { asRecord, asText, asWhole, type Said } from "../read";
import { refuse } from "../refuse";
import { findRole, ownRole } from "../saves/saves";
import { TEXTS } from "../texts";
import { type Extra, hidePrivate, readExtras } from "./extras";
import { countScore, highestScore } from "./scores";

interface Kind {
    /** How long an entry counts. */
    season: "day" | "month" | "";
    /** The kinds of the extras, in order. */
    extras: readonly Extra[];
}

export const BOARDS: Record<number, Kind> = {
    [Board.POWER]: { season: "", extras: ["name", "level", "rating", "role", "private", "private"] },
    [Board.DUEL]: { season: "day", extras: ["name", "number", "stance", "team", "team", "private", "private", "level"] },
    [Board.BOSS]: { season: "day", extras: ["name", "number", "private", "private"] },
    [Board.BIRD]: { season: "month", extras: ["name", "percent", "number", "bird"] },
    [Board.FJZ]: { season: "", extras: ["name", "rating", "role", "fuben_fjz"] },
    [Board.MAZE]: { season: "", extras: ["name", "rating", "role", "fuben_dxc"] },
    [Board.HELL]: { season: "", extras: ["name", "level", "rating", "role", "hell", "private", "private"] },
    [Board.PETS]: { season: "", extras: ["name", "level", "rating", "role", "private", "private"] },
    [Board.SOLO]: { season: "day", extras: ["name", "percent", "number", "heroes"] },
};

/** Boards whose rewards the server sends by mail when their day ends, at this hour. */
export const REWARDED: Record<number, { type: number; hour: number }> = {
    [Board.DUEL]: { type: RankReward.DUEL, hour: 21 },
    [Board.BOSS]: { type: RankReward.BOSS, hour: 21 },
    [Board.SOLO]: { type: RankReward.SOLO, hour: 20 },
};

/** How long after that hour results of earlier fights are accepted. */
const LATE = 10 * MINUTE;

/** The duel opens at noon with 100 points for everybody. */
export const DUEL_START = { hour: 12, score: 100 };
const MOST_ROWS = 100;

export interface Entry extends RankRecord {
    value: number;
    /** The strength of the team or bird that fights. */
    strength: number;
}

const boardOf = (index: number): Kind => BOARDS[index] ?? refuse(TEXTS.board);

export function seasonOf(index: number, now: number): string {
    const { season } = boardOf(index);
    return season && dayText(now).slice(0, season === "day" ? 10 : 7);
}

/** The present season of a board on the caller's server. */
const here = (ctx: Context, index: number): [number, number, string] => [index, ctx.sid, seasonOf(index, ctx.now)];
const HERE = "idx = ? AND sid = ? AND season = ?";

/** The caller's level. Entries of others count for him if their accounts are old enough to have reached it too (`grown`). */
const levelOf = (ctx: Context): number => {
    const role = findRole(ctx);
    return role ? trueLevel(role, ctx.now) : 0;
};

/** When the fights of that day are over. */
export const endOf = (index: number, day: number): number => new Date(day).setHours(REWARDED[index]?.hour ?? 24, 0, 0, 0);
/** The ranking of the day is final, and its rewards are being sent. */
export const isClosed = (index: number, now: number): boolean => now >= endOf(index, now) + LATE;

export const boardRoutes = {
    ranksubmit: (ctx, content) => submit(ctx, content, null),
    duel_enter: (ctx, content) => submit(ctx, content, Board.DUEL),
} satisfies Partial<Routes>;

/** Best first; the column `extra` includes the private values. */
export const topEntries = (ctx: Context, index: number, rows: number, column: "shown" | "extra" = "shown"): RankRecord[] =>
    ctx.store.all<RankRecord>(
        `SELECT uid AS value, score, ${column} AS extra FROM board WHERE ${HERE} AND (grown >= ? OR uid = ?)
            ORDER BY score DESC, time LIMIT ?`,
        ...[...here(ctx, index), levelOf(ctx), ctx.uid, rows],
    );

export const entryOf = (ctx: Context, index: number, uid = ctx.uid): Entry | null =>
    ctx.store.get<Entry>(`SELECT uid AS value, score, extra, strength FROM board WHERE ${HERE} AND uid = ?`, ...here(ctx, index), uid);

/** Other players' entries around a score, the nearest first. */
export function neighbours(ctx: Context, index: number, score: number, rows: number): Entry[] {
    const side = (order: string) =>
        ctx.store.all<Entry>(
            `SELECT uid AS value, score, shown AS extra, strength FROM board WHERE ${HERE} AND ${order} LIMIT ?`,
            ...[...here(ctx, index), score, rows],
        );
    return [...side("score <= ? ORDER BY score DESC, time"), ...side("score > ? ORDER BY score, time DESC")]
        .filter(entry => entry.value !== ctx.uid)
        .sort((a, b) => Math.abs(a.score - score) - Math.abs(b.score - score));
}

function submit(ctx: Context, content: Said<Submission>, only: number | null): Ranking {
    ctx.pace("submit");
    const { index: board, score: points, isOver, pageNum, extra: text } = asRecord(content);
    const index = only ?? asWhole(board);
    const { extras } = boardOf(index);
    seedBoard(ctx, index);
    const answer = () => ({ rankNum: rankOf(ctx, index), arr: topEntries(ctx, index, Math.min(MOST_ROWS, asWhole(pageNum))) });
    if (isClosed(index, ctx.now)) return answer();
    const score = Math.floor(countScore(ctx, index, typeof points === "number" && points > 0 ? points : 0));
    const said = text === "null" || !score ? null : readExtras(ctx.rules, asText(text, 5000), extras, ownRole(ctx).nickname);
    const early = index === Board.DUEL && hourOf(ctx.now) < DUEL_START.hour;
    enter(ctx, index, early ? Math.min(score, DUEL_START.score) : score, said && present(ctx, index, said), asWhole(isOver) > 0);
    return answer();
}

/** Writes the caller's entry, `always` also over a better score; without score or entry, deletes it. */
export function enter(ctx: Context, index: number, score: number, entry: Presented | null, always: boolean): void {
    const banned = ctx.store.get("SELECT 1 FROM board_black WHERE idx = ? AND sid = ? AND uid = ?", index, ctx.sid, ctx.uid);
    if (!score || !entry || banned) {
        changeEntry(ctx, index, null);
        return;
    }
    const level = grownLevel(ctx.now - ownRole(ctx).created);
    // a score that nobody can have at that level counts for its owner alone
    const grown = score <= highestScore(ctx.rules, index, level) ? level : 0;
    ctx.store.run(
        `INSERT INTO board(idx, sid, season, uid, score, extra, shown, time, strength, grown) VALUES(?, ?, ?, ?, ?, ?, ?, ?, ?, ?)
            ON CONFLICT DO UPDATE SET score = excluded.score, extra = excluded.extra, shown = excluded.shown, strength = excluded.strength,
            time = iif(board.score = excluded.score, board.time, excluded.time), grown = excluded.grown
            WHERE board.score <= excluded.score OR ?`,
        ...[...here(ctx, index), ctx.uid, score, ...textsOf(index, entry), ctx.now, entry.strength, grown, Number(always)],
    );
}

/** With and without the private values. */
const textsOf = (index: number, { extra }: Presented): [extra: string, shown: string] => [
    JSON.stringify(extra),
    JSON.stringify(hidePrivate(extra, boardOf(index).extras)),
];

/** Replaces the extras of the caller's entry; null deletes the entry, unless the ranking is final. */
export function changeEntry(ctx: Context, index: number, entry: Presented | null): void {
    const own = [...here(ctx, index), ctx.uid] as const;
    if (!entry && !isClosed(index, ctx.now)) ctx.store.run(`DELETE FROM board WHERE ${HERE} AND uid = ?`, ...own);
    if (entry)
        ctx.store.run(
            `UPDATE board SET extra = ?1, shown = ?2, strength = ?3 WHERE idx = ?4 AND sid = ?5 AND season = ?6 AND uid = ?7
                AND (extra, strength) IS NOT (?1, ?3)`,
            ...[...textsOf(index, entry), entry.strength, ...own],
        );
}

/** Updates the name on all boards, also in final rankings. */
export function renameEntries(ctx: Context, nickname: string): void {
    for (const index of Object.values(Board))
        ctx.store.run(
            `UPDATE board SET extra = json_set(extra, '$[0]', ?), shown = json_set(shown, '$[0]', ?) WHERE ${HERE} AND uid = ?`,
            ...[nickname, nickname, ...here(ctx, index), ctx.uid],
        );
}

/** The caller's rank, 0 without an entry. */
function rankOf(ctx: Context, index: number): number {
    const own = ctx.store.get<{ score: number; time: number }>(
        `SELECT score, time FROM board WHERE ${HERE} AND uid = ?`,
        ...here(ctx, index),
        ctx.uid,
    );
    if (!own) return 0;
    const level = levelOf(ctx);
    const ahead = (condition: string, ...values: number[]) =>
        ctx.store.get<{ n: number }>(
            `SELECT count(*) AS n FROM board WHERE ${HERE} AND grown >= ? AND ${condition}`,
            ...[...here(ctx, index), level, ...values],
        )!.n;
    return 1 + ahead("score > ?", own.score) + ahead("score = ? AND time < ?", own.score, own.time);
}
