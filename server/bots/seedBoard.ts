import type { ServerLord } from "../../content/world/lords/ServerLord";
import { Board } from "../../src/config/ids/Board";
import type { BirdExtra, DuelExtra, SoloExtra } from "../../src/net/api/arena";
import { BOARDS, endOf, REWARDED, seasonOf } from "../boards/boards";
import { townDamage } from "../boards/boss";
import { hidePrivate } from "../boards/extras";
import { highestScore } from "../boards/scores";
import type { Context } from "../Context";
import { MINUTE, minuteOf } from "../days";
import { numbers } from "../Rules";
import type { World } from "../World";
import { AFTER_BOTS, FIRST_BOT } from "./BotLord";

const NOON = 12 * 60;
/** The time for which each board of each server was updated last. */
const seeded = new WeakMap<World, Map<string, string>>();

/**
 * Moves the bots' entries of the boards that are paid in the evening. The server does it by its own clock, so that a prize does not
 * depend on who looked at the board.
 */
export async function seedDaily(world: World, now: number): Promise<void> {
    for (const { sid } of world.store.all<{ sid: number }>("SELECT sid FROM role WHERE uid = ?", FIRST_BOT))
        for (const index of Object.keys(REWARDED)) await world.store.write(() => seedBoard({ world, sid, now }, Number(index)));
}

/** Updates the bots' entries of a board as if they had played until now, or until the day's last fight. */
export function seedBoard({ world, sid, now }: Pick<Context, "world" | "sid" | "now">, index: number): void {
    const { store, rules } = world;
    const season = seasonOf(index, now);
    const end = endOf(index, now);
    const time = now < end ? now - (now % MINUTE) : end;
    const done = seeded.get(world) ?? new Map();
    seeded.set(world, done);
    const board = `${index} ${sid}`;
    const state = REWARDED[index] ? `${season} ${time}` : season;
    if (done.get(board) === state) return;
    const key = [index, sid, season] as const;
    if (store.get("SELECT 1 FROM settled WHERE idx = ? AND sid = ? AND season = ?", ...key)) return;
    const { lords } = rules;
    const town = index === Board.BOSS ? townDamage(world, sid, time) : 0;
    const strength = lords.reduce((sum, lord) => sum + (lord.boards[index] ? lord.rating : 0), 0);
    store.run("DELETE FROM board WHERE idx = ? AND sid = ? AND season = ? AND uid BETWEEN ? AND ?", ...key, FIRST_BOT, AFTER_BOTS - 1);
    // entries of older versions may exceed the limits
    store.run("DELETE FROM board WHERE idx = ? AND sid = ? AND season = ? AND score > ?", ...key, highestScore(rules, index));
    for (const [i, { boards, rating }] of lords.entries()) {
        const entry = boards[index];
        const score = entry ? Math.floor(scoreAt(time, index, entry.score, i, (town * rating) / strength)) : 0;
        if (score < 1) continue;
        const extra = JSON.stringify(hidePrivate(entry.extra, BOARDS[index].extras));
        store.run(
            "INSERT INTO board(idx, sid, season, uid, score, extra, shown, time, strength) VALUES(?, ?, ?, ?, ?, ?, ?, ?, ?)",
            ...[...key, FIRST_BOT + i, score, extra, extra, time, strengthOf(boards, index)],
        );
    }
    store.after(() => done.set(board, state));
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
const played = (time: number): number => Math.min(1, Math.max(0, (minuteOf(time) - NOON) / (8 * 60)));

/** The score of bot i at that time; `damage` is what he has dealt to the boss. */
function scoreAt(time: number, index: number, score: number, i: number, damage: number): number {
    if (index === Board.DUEL) return score + played(time) * ((i * 53) % 300);
    if (index === Board.SOLO) return score + played(time) * ((i * 37) % 200);
    if (index === Board.BOSS) return damage;
    return score;
}
