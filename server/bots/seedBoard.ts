import type { ServerLord } from "../../content/world/lords/ServerLord";
import { Board } from "../../src/config/ids/Board";
import type { BirdExtra, DuelExtra, SoloExtra } from "../../src/net/api/arena";
import { BOARDS, hasEnded, seasonOf, topEntries } from "../boards/boards";
import { bossHealth, townShare } from "../boards/boss";
import { hidePrivate } from "../boards/extras";
import { highestScore } from "../boards/scores";
import type { Context } from "../Context";
import { hourOf } from "../days";
import { numbers } from "../Rules";
import type { World } from "../World";
import { AFTER_BOTS, FIRST_BOT } from "./BotLord";

const NOON = 12;
/** When each board of each server was filled last. */
const seeded = new WeakMap<World, Map<string, string>>();

/** The bots' entries of a board, moved on every hour as if they had played. */
export function seedBoard(ctx: Context, index: number): void {
    const season = seasonOf(index, ctx.now);
    const done = seeded.get(ctx.world) ?? new Map();
    seeded.set(ctx.world, done);
    const board = `${index} ${ctx.sid}`;
    const hour = `${season} ${season && hourOf(ctx.now)}`;
    if (done.get(board) === hour) return;
    // the bots too fight no more, and only a board that nobody has seen is filled
    if (hasEnded(index, ctx.now) && topEntries(ctx, index, 1).length) return;
    const { lords } = ctx.rules;
    const strength = lords.reduce((sum, lord) => sum + (lord.boards[index] ? lord.rating : 0), 0);
    ctx.store.run(
        "DELETE FROM board WHERE idx = ? AND sid = ? AND season = ? AND uid BETWEEN ? AND ?",
        index,
        ctx.sid,
        season,
        FIRST_BOT,
        AFTER_BOTS,
    );
    // entries of old may be higher than the rules allow
    ctx.store.run(
        "DELETE FROM board WHERE idx = ? AND sid = ? AND season = ? AND score > ?",
        ...[index, ctx.sid, season, highestScore(ctx.rules, index)],
    );
    for (const [i, { boards, rating }] of lords.entries()) {
        const entry = boards[index];
        const score = entry ? Math.floor(scoreNow(ctx, index, entry.score, i, rating / strength)) : 0;
        if (score < 1) continue;
        const extra = JSON.stringify(hidePrivate(entry.extra, BOARDS[index].extras));
        ctx.store.run(
            "INSERT INTO board(idx, sid, season, uid, score, extra, shown, time, strength) VALUES(?, ?, ?, ?, ?, ?, ?, ?, ?)",
            ...[index, ctx.sid, season, FIRST_BOT + i, score, extra, extra, ctx.now, strengthOf(boards, index)],
        );
    }
    ctx.store.after(() => done.set(board, hour));
}

/** Of the bot's team or bird; his duel teams have the rating of every hero who fights anywhere. */
function strengthOf(boards: ServerLord["boards"], index: number): number {
    if (index === Board.BIRD) return numbers((boards[Board.BIRD].extra as BirdExtra)[3])[3];
    const [, , , main, second] = (boards[Board.DUEL]?.extra ?? []) as Partial<DuelExtra>;
    const heroes = `${main ?? ""}|${second ?? ""}`.split("|").map(hero => numbers(hero));
    const team = index === Board.SOLO ? (boards[Board.SOLO].extra as SoloExtra)[3] : null;
    return heroes.reduce((sum, [id, , rating = 0]) => (!team || team.includes(id) ? sum + rating : sum), 0);
}

/** How far the day's fights have come: 0 before noon, 1 in the evening. */
const played = (ctx: Context): number => Math.min(1, Math.max(0, (hourOf(ctx.now) - NOON) / 8));

/** What the score of bot i has become today; `share` is his part of all bots' strength. */
function scoreNow(ctx: Context, index: number, score: number, i: number, share: number): number {
    if (index === Board.DUEL) return score + played(ctx) * ((i * 53) % 300);
    if (index === Board.SOLO) return score + played(ctx) * ((i * 37) % 200);
    if (index === Board.BOSS) return bossHealth(ctx) * townShare(ctx.now) * share;
    return score;
}
