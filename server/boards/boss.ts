import { LORD_TOP_LEVEL } from "../../content/tables/curves";
import { num } from "../../src/config/cells";
import { Board } from "../../src/config/ids/Board";
import { Counter } from "../../src/config/ids/Counter";
import { AFTER_BOTS, FIRST_BOT } from "../bots/BotLord";
import type { Context, Routes } from "../Context";
import { dayText, MINUTE, minuteOf } from "../days";
import { grownLevel } from "../lords/grownLevel";
import { sumOfBest } from "../lords/present";
import type { Rules } from "../Rules";
import { refuse } from "../refuse";
import type { Store } from "../Store";
import { ownRole } from "../saves/saves";
import { TEXTS } from "../texts";
import type { World } from "../World";
import { enter, entryOf, isClosed } from "./boards";
import { addToday, countDaily, countedToday, keepBest } from "./daily";
import { countScore } from "./scores";

const OPEN_FROM = 19 * 60;
const OPEN_TO = 21 * 60;
/** Minutes in which the bots defeat the boss without players, so that he falls every evening. */
const TOWN_MINUTES = 110;
const LONGEST_FIGHT = 2 * MINUTE;
/** Highest damage per second relative to the attack of heroes and soldiers: twice what the strongest teams were measured to reach. */
const BLOW = 4;
const TEAM = 10;
/** The share of the hit points that one player can take for all; beyond it, only he sees his damage. */
const MOST_SHARE = 0.1;

const bossHealth = (rules: Rules): number =>
    num(
        rules
            .rows("server_boss")
            .filter(row => num(row.open) >= 1)
            .at(-1)?.hp,
    );

/** The share of the hit points that the bots take until then, if nobody helps them. */
const townShare = (now: number): number => Math.min(1, Math.max(0, (minuteOf(now) - OPEN_FROM) / TOWN_MINUTES));

/** What the players' damage of the day counts for all. */
const damageOf = (store: Store, sid: number, now: number): number =>
    store.get<{ damage: number }>("SELECT damage FROM boss WHERE sid = ? AND day = ?", sid, dayText(now))?.damage ?? 0;

/**
 * What the bots have dealt by then. They stop when the boss is dead, be it only for the player who hurt him most, so that nobody overtakes
 * the winner.
 */
export function townDamage({ store, rules }: World, sid: number, now: number): number {
    const health = bossHealth(rules);
    const winner = store.get<{ dealt: number; created: number }>(
        `SELECT n AS dealt, created FROM daily JOIN role USING(uid, sid) WHERE sid = ?1 AND day = ?2 AND what = 'dealt' AND uid = (SELECT uid FROM board
            WHERE idx = ${Board.BOSS} AND sid = ?1 AND season = ?2 AND uid NOT BETWEEN ?3 AND ?4 ORDER BY score DESC, time LIMIT 1)`,
        ...[sid, dayText(now), FIRST_BOT, AFTER_BOTS - 1],
    );
    const { dealt = 0, created = now } = winner ?? {};
    const others = Math.max(0, damageOf(store, sid, now) - shareOf(health, now - created, dealt));
    // who has dealt more is out of their reach
    const own = Math.min(dealt, health / 3);
    return Math.min(health * townShare(now), Math.max((health - own) / 2, health - own - others));
}

/** The others' damage counts only as far as the evening has come, so that there is a boss also for those who come later. */
function healthLeft(ctx: Context): number {
    const health = bossHealth(ctx.rules);
    const town = health * townShare(ctx.now);
    const dealt = countedToday(ctx, "dealt");
    const others = damageOf(ctx.store, ctx.sid, ctx.now) - ownShare(ctx, dealt);
    return Math.max(0, Math.floor(health - town - Math.min(town, Math.max(0, others)) - dealt));
}

/** The part of a player's damage that counts for all; strength grows with the square of the level, and that with the account's age. */
function shareOf(health: number, age: number, dealt: number): number {
    const grown = grownLevel(age) / LORD_TOP_LEVEL;
    return Math.min(dealt, Math.floor(MOST_SHARE * grown * grown * health));
}

const ownShare = (ctx: Context, dealt: number): number => shareOf(bossHealth(ctx.rules), ctx.now - ownRole(ctx).created, dealt);

const fightsADay = (ctx: Context): number => num(ctx.rules.row("mark", Counter.BOSS_FIGHTS)?.max) || 1;

/** Puts the damage on the board, as the player may not come back to the lobby; what only his client knows follows from there. */
function enterBoard(ctx: Context): void {
    const extra = JSON.parse(entryOf(ctx, Board.BOSS)?.extra ?? "null");
    const entry = extra ?? [ownRole(ctx).nickname, sumOfBest(ctx, TEAM, "rating"), "", ""];
    enter(ctx, Board.BOSS, countScore(ctx, Board.BOSS, 0), { extra: entry, strength: 0 }, false);
}

/** One boss for all players of a server, at full health again each day. */
export const bossRoutes = {
    boss_get_status: healthLeft,

    boss_battle_start(ctx) {
        const minute = minuteOf(ctx.now);
        if (minute < OPEN_FROM || minute >= OPEN_TO) refuse(TEXTS.bossClosed);
        if (!healthLeft(ctx)) return 1;
        // a page closed at the end of a fight may not have saved that it counted
        if (countedToday(ctx, "boss") >= fightsADay(ctx)) refuse(TEXTS.bossFights);
        ctx.store.run("INSERT OR REPLACE INTO boss_run(uid, sid, time) VALUES(?, ?, ?)", ctx.uid, ctx.sid, ctx.now);
        return 0;
    },

    /**
     * A fight counts on the day on which it began, however long its page slept; a repeated report is accepted but ignored. The damage,
     * limited to what is possible, is kept for the board.
     */
    boss_battle_end(ctx, content) {
        const run = ctx.store.get<{ time: number }>("SELECT time FROM boss_run WHERE uid = ? AND sid = ?", ctx.uid, ctx.sid);
        ctx.store.run("DELETE FROM boss_run WHERE uid = ? AND sid = ?", ctx.uid, ctx.sid);
        const said: unknown = content;
        if (!run || dayText(run.time) !== dayText(ctx.now) || typeof said !== "number" || !(said > 0)) return;
        if (!countDaily(ctx, "boss", fightsADay(ctx))) return;
        const most = (BLOW * sumOfBest(ctx, TEAM, "attack") * Math.min(LONGEST_FIGHT, Math.max(0, ctx.now - run.time))) / 1000;
        const damage = Math.floor(Math.min(said, most, bossHealth(ctx.rules)));
        keepBest(ctx, "damage", damage);
        if (!isClosed(Board.BOSS, ctx.now)) enterBoard(ctx);
        const before = countedToday(ctx, "dealt");
        const dealt = Math.min(damage, healthLeft(ctx));
        addToday(ctx, "dealt", dealt);
        ctx.store.run(
            "INSERT INTO boss(sid, day, damage) VALUES(?, ?, ?) ON CONFLICT DO UPDATE SET damage = damage + excluded.damage",
            ...[ctx.sid, dayText(ctx.now), ownShare(ctx, before + dealt) - ownShare(ctx, before)],
        );
    },
} satisfies Partial<Routes>;
