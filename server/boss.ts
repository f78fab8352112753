import { num } from "../src/config/cells";
import type { Context, Routes } from "./Context";
import { dayText, MINUTE, minuteOf } from "./days";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

const OPEN_FROM = 19 * 60;
const OPEN_TO = 21 * 60;
/** The town's own people need this many minutes for the boss if no player helps, so that he falls every evening. */
const TOWN_MINUTES = 110;
const LONGEST_RUN = 10 * MINUTE;

export const bossHealth = (ctx: Context): number => num(ctx.rules.rows("server_boss").findLast(row => num(row.open) >= 1)?.hp);

/** How much of the boss the bots have taken by now. */
export const townShare = (now: number): number => Math.min(1, Math.max(0, (minuteOf(now) - OPEN_FROM) / TOWN_MINUTES));

function healthLeft(ctx: Context): number {
    const damage =
        ctx.store.get<{ damage: number }>("SELECT damage FROM boss WHERE sid = ? AND day = ?", ctx.sid, dayText(ctx.now))?.damage ?? 0;
    return Math.max(0, Math.floor(bossHealth(ctx) * (1 - townShare(ctx.now)) - damage));
}

/** One boss for all players of a server, whole again each morning. */
export const bossRoutes: Routes = {
    boss_get_status: healthLeft,

    boss_battle_start(ctx) {
        const minute = minuteOf(ctx.now);
        if (minute < OPEN_FROM || minute >= OPEN_TO) refuse(TEXTS.bossClosed);
        if (!healthLeft(ctx)) return 1;
        ctx.store.run("INSERT OR REPLACE INTO boss_run VALUES(?, ?, ?)", ctx.uid, ctx.sid, ctx.now);
        return 0;
    },

    /** A second report of the same fight is a success and takes nothing. */
    boss_battle_end(ctx, content) {
        const damage = typeof content === "number" && content > 0 ? Math.min(content, healthLeft(ctx)) : 0;
        const started = ctx.store.get<{ time: number }>("SELECT time FROM boss_run WHERE uid = ? AND sid = ?", ctx.uid, ctx.sid)?.time ?? 0;
        ctx.store.run("DELETE FROM boss_run WHERE uid = ? AND sid = ?", ctx.uid, ctx.sid);
        if (!damage || ctx.now - started > LONGEST_RUN) return;
        ctx.store.run(
            "INSERT INTO boss VALUES(?, ?, ?) ON CONFLICT DO UPDATE SET damage = damage + excluded.damage",
            ...[ctx.sid, dayText(ctx.now), damage],
        );
    },
};
