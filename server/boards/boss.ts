import { num } from "../../src/config/cells";
import { Counter } from "../../src/config/ids/Counter";
import type { Context, Routes } from "../Context";
import { dayText, HOUR, MINUTE, minuteOf } from "../days";
import { savedFighters } from "../lords/present";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { countDaily, keepBest } from "./daily";

const OPEN_FROM = 19 * 60;
const OPEN_TO = 21 * 60;
/** The town's own people need this many minutes for the boss if no player helps, so that he falls every evening. */
const TOWN_MINUTES = 110;
/** A fight lasts two minutes of the game; whoever rests in it still has a while to report. */
const LONGEST_FIGHT = 3 * MINUTE;
const LATEST_REPORT = HOUR;
/** What ten heroes do in a second, by their rating: twice as much as was ever seen. */
const BLOW = 0.5;
const TEAM = 10;

export const bossHealth = (ctx: Context): number => num(ctx.rules.rows("server_boss").findLast(row => num(row.open) >= 1)?.hp);

/** How much of the boss the bots have taken by now. */
export const townShare = (now: number): number => Math.min(1, Math.max(0, (minuteOf(now) - OPEN_FROM) / TOWN_MINUTES));

function healthLeft(ctx: Context): number {
    const damage =
        ctx.store.get<{ damage: number }>("SELECT damage FROM boss WHERE sid = ? AND day = ?", ctx.sid, dayText(ctx.now))?.damage ?? 0;
    return Math.max(0, Math.floor(bossHealth(ctx) * (1 - townShare(ctx.now)) - damage));
}

/** One boss for all players of a server, whole again each morning. */
export const bossRoutes = {
    boss_get_status: healthLeft,

    boss_battle_start(ctx) {
        const minute = minuteOf(ctx.now);
        if (minute < OPEN_FROM || minute >= OPEN_TO) refuse(TEXTS.bossClosed);
        if (!healthLeft(ctx)) return 1;
        ctx.store.run("INSERT OR REPLACE INTO boss_run VALUES(?, ?, ?)", ctx.uid, ctx.sid, ctx.now);
        return 0;
    },

    /** A second report of the same fight is a success and takes nothing. What a fight can have brought is kept for the board. */
    boss_battle_end(ctx, content) {
        const run = ctx.store.get<{ time: number }>("SELECT time FROM boss_run WHERE uid = ? AND sid = ?", ctx.uid, ctx.sid);
        ctx.store.run("DELETE FROM boss_run WHERE uid = ? AND sid = ?", ctx.uid, ctx.sid);
        const length = ctx.now - (run?.time ?? 0);
        const said: unknown = content;
        if (!run || length > LATEST_REPORT || typeof said !== "number" || !(said > 0)) return;
        if (!countDaily(ctx, "boss", num(ctx.rules.row("mark", Counter.BOSS_FIGHTS)?.max) || 1)) return;
        const most = (BLOW * bestTeam(ctx) * Math.min(LONGEST_FIGHT, Math.max(0, length))) / 1000;
        const damage = Math.floor(Math.min(said, most, bossHealth(ctx)));
        keepBest(ctx, "damage", damage);
        ctx.store.run(
            "INSERT INTO boss VALUES(?, ?, ?) ON CONFLICT DO UPDATE SET damage = damage + excluded.damage",
            ...[ctx.sid, dayText(ctx.now), Math.min(damage, healthLeft(ctx))],
        );
    },
} satisfies Partial<Routes>;

/** The rating of the strongest heroes in the player's save. */
function bestTeam(ctx: Context): number {
    const ids = ctx.rules.rows("hero").map(row => num(row.id));
    const ratings = [...(savedFighters(ctx, ctx.uid, ids)?.heroes.values() ?? [])].map(({ rating }) => rating);
    return ratings
        .sort((a, b) => b - a)
        .slice(0, TEAM)
        .reduce((sum, rating) => sum + rating, 0);
}
