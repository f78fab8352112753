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
/** The hour for which each board of each server was updated last. */
const seeded = new WeakMap<World, Map<string, string>>();

/** Updates the bots' entries of a board every hour, as if they had played. */
export function seedBoard(ctx: Context, index: number): void {
    const season = seasonOf(index, ctx.now);
    const done = seeded.get(ctx.world) ?? new Map();
    seeded.set(ctx.world, done);
    const board = `${index} ${ctx.sid}`;
    const hour = `${season} ${season && hourOf(ctx.now)}`;
    if (done.get(board) === hour) return;
    // after the end of the day entries stay as they are, unless there are none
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
    // entries of older versions may exceed the limits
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

/** The strength of the bot's team or bird. The ratings of all his heroes are in his duel teams. */
function strengthOf(boards: ServerLord["boards"], index: number): number {
    if (index === Board.BIRD) return numbers((boards[Board.BIRD].extra as BirdExtra)[3])[3];
    const [, , , main, second] = (boards[Board.DUEL]?.extra ?? []) as Partial<DuelExtra>;
    const heroes = `${main ?? ""}|${second ?? ""}`.split("|").map(hero => numbers(hero));
    const team = index === Board.SOLO ? (boards[Board.SOLO].extra as SoloExtra)[3] : null;
    return heroes.reduce((sum, [id, , rating = 0]) => (!team || team.includes(id) ? sum + rating : sum), 0);
}

/** The share of the day's fights that is over: 0 before noon, 1 in the evening. */
const played = (ctx: Context): number => Math.min(1, Math.max(0, (hourOf(ctx.now) - NOON) / 8));

/** The current score of bot i; `share` is his part of all bots' strength. */
function scoreNow(ctx: Context, index: number, score: number, i: number, share: number): number {
    if (index === Board.DUEL) return score + played(ctx) * ((i * 53) % 300);
    if (index === Board.SOLO) return score + played(ctx) * ((i * 37) % 200);
    if (index === Board.BOSS) return bossHealth(ctx) * townShare(ctx.now) * share;
    return score;
}
