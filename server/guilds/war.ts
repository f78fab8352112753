import { num } from "../../src/config/cells";
import { UnionRank } from "../../src/net/api/UnionRank";
import { isBot } from "../bots/BotLord";
import type { Context, Routes } from "../Context";
import { dayText, hourOf, MINUTE } from "../days";
import { asWhole } from "../read";
import { refuse } from "../refuse";
import { GUILD_LOG, TEXTS } from "../texts";
import { logGuild, type Member, membersOf } from "./guilds";
import { ranked } from "./members";

/** A page closed during a battle reports nothing, so a lock expires. */
const LOCK = 30 * MINUTE;
/** Bots win their stages between these hours. */
const BOT_HOURS = { from: 8, to: 22 };

interface Stage {
    stage: number;
    done: number;
    uid: number;
    time: number;
}

/** The guild war, which begins anew every day. */
export const warRoutes = {
    /** Releases the stages that the player has locked: he is on the map, so he is in no battle. */
    union_farwar_enter: ranked(UnionRank.MEMBER, (ctx, own) => {
        leaveStages(ctx, own, "uid = ?");
        return warState(ctx, own);
    }),

    /** Locks the stage, also if another member has locked it: the client has asked the player. */
    union_farwar_start: ranked(UnionRank.MEMBER, (ctx, own, content) => {
        const stage = asWhole(content);
        if (!ctx.rules.row("union_farwar", stage)) refuse(TEXTS.stage);
        if (stages(ctx, own).some(one => one.stage === stage && one.done)) refuse(TEXTS.stageDone);
        ctx.store.run(
            "INSERT OR REPLACE INTO war(guild, day, stage, done, uid, time) VALUES(?, ?, ?, 0, ?, ?)",
            own.guild,
            dayText(ctx.now),
            stage,
            own.uid,
            ctx.now,
        );
        ctx.store.run(
            "INSERT OR REPLACE INTO war_run(guild, uid, stage, day) VALUES(?, ?, ?, ?)",
            own.guild,
            own.uid,
            stage,
            dayText(ctx.now),
        );
    }),

    union_farwar_win: ranked(UnionRank.MEMBER, (ctx, own, content) => {
        const stage = asWhole(content);
        if (stages(ctx, own).some(one => one.stage === stage && one.done)) return warState(ctx, own);
        const run = ctx.store.get<{ day: string }>(
            "SELECT day FROM war_run WHERE guild = ? AND uid = ? AND stage = ?",
            ...[own.guild, own.uid, stage],
        );
        if (run?.day !== dayText(ctx.now)) return warState(ctx, own);
        finish(ctx, own, stage);
        return warState(ctx, own);
    }),

    union_farwar_finish: ranked(UnionRank.MEMBER, (ctx, own, content) => {
        leaveStages(ctx, own, "uid = ? AND stage = ?", asWhole(content));
        return warState(ctx, own);
    }),
} satisfies Partial<Routes>;

const stages = (ctx: Context, { guild }: Member): Stage[] =>
    ctx.store.all<Stage>("SELECT stage, done, uid, time FROM war WHERE guild = ? AND day = ?", guild, dayText(ctx.now));

function leaveStages(ctx: Context, { guild, uid }: Member, which: string, ...values: number[]): void {
    ctx.store.run(`DELETE FROM war WHERE guild = ? AND day = ? AND done = 0 AND ${which}`, guild, dayText(ctx.now), uid, ...values);
}

function finish(ctx: Context, { guild, nickname }: Pick<Member, "guild" | "nickname">, stage: number): void {
    ctx.store.run(
        "INSERT OR REPLACE INTO war(guild, day, stage, done, uid, time) VALUES(?, ?, ?, 1, 0, ?)",
        guild,
        dayText(ctx.now),
        stage,
        ctx.now,
    );
    logGuild(ctx, guild, GUILD_LOG.conquered(nickname, stage));
}

/** Who has locked each stage, in the order of the table, and which stages are won. */
function warState(ctx: Context, own: Member): { lock: string[]; finish: number[] } {
    fightBots(ctx, own);
    const now = stages(ctx, own);
    const held = new Map(now.filter(one => !one.done && Math.abs(ctx.now - one.time) < LOCK).map(one => [one.stage, String(one.uid)]));
    return {
        lock: ctx.rules.rows("union_farwar").map(row => held.get(num(row.id)) ?? ""),
        finish: now.filter(one => one.done).map(one => one.stage),
    };
}

/** In the course of the day, each bot of the guild wins one of the free stages: the hardest, as the others are for the players. */
function fightBots(ctx: Context, own: Member): void {
    const bots = membersOf(ctx, own.guild).filter(member => isBot(member.uid));
    const share = (hourOf(ctx.now) - BOT_HOURS.from) / (BOT_HOURS.to - BOT_HOURS.from);
    const due = Math.min(bots.length, Math.floor(bots.length * share));
    const today = dayText(ctx.now);
    for (const bot of bots.slice(0, Math.max(0, due))) {
        if (ctx.store.get("SELECT 1 FROM war_run WHERE guild = ? AND uid = ? AND day = ?", own.guild, bot.uid, today)) continue;
        const taken = stages(ctx, own).map(one => one.stage);
        const free = ctx.rules
            .rows("union_farwar")
            .filter(row => !taken.includes(num(row.id)))
            .at(-1);
        if (!free) return;
        ctx.store.run("INSERT OR REPLACE INTO war_run(guild, uid, stage, day) VALUES(?, ?, ?, ?)", own.guild, bot.uid, num(free.id), today);
        finish(ctx, bot, num(free.id));
    }
}
