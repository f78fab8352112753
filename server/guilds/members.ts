/*
 * Lets members run their guild: log, notice, ranks, applications and donations. Each route is
 * wrapped by ranked, which reads the caller's membership, compares his rank and packs the result
 * as type 0, so an action starts with a known member but must still parse the content itself.
 * Targets named by the client pass through fellow or acceptMember, which tie them to the caller's
 * guild. Type 1 and 2 replies send the client back to the town, while refuse ends a request with a
 * message.
 */
import { num } from "../../src/config/cells";
import { Counter } from "../../src/config/ids/Counter";
import type { Beside } from "../../src/net/api/store";
import { UnionRank } from "../../src/net/api/UnionRank";
import type { Operated } from "../../src/net/api/union";
import { checkMute, checkWords } from "../accounts/names";
import { countDaily } from "../boards/daily";
import type { Context, Routes } from "../Context";
import { DAY, dateText } from "../days";
import { asText, asWhole, type Fields, plainText } from "../read";
import { refuse } from "../refuse";
import { give } from "../saves/grants";
import { GUILD_LOG, TEXTS } from "../texts";
import { acceptMember, LOG_LINES, logGuild, type Member, memberOf, memberRecord, membersOf, ownGuild } from "./guilds";

const DEPUTIES = 3;
/** Replies on which the client returns to the town: the player is in no guild any more, or his rank is too low. */
const NO_GUILD = { type: 1, data: null } as const;
const NO_RIGHT = { type: 2, data: null } as const;

type Action<Content, Data> = (ctx: Context, own: Member, content: Content, beside: Fields<Beside>) => Data | typeof NO_RIGHT;

/** A guild action with the lowest `UnionRank` that may do it; a lower number is a higher rank. */
export function ranked<Content, Data>(
    rank: number,
    action: Action<Content, Data>,
): (ctx: Context, content: Content, beside: Fields<Beside>) => Operated<Data> {
    return (ctx, content, beside) => {
        const own = memberOf(ctx);
        if (!own) return NO_GUILD;
        if (own.level > rank) return NO_RIGHT;
        const data = action(ctx, own, content, beside);
        // Compared by identity, so an action must return the constant itself; a lookalike object
        // would be sent as data of type 0. An action that returns nothing yields null.
        return data === NO_RIGHT ? NO_RIGHT : { type: 0, data: (data ?? null) as Data };
    };
}

/** What members do inside their guild. */
export const memberRoutes = {
    union_getlog: ranked(UnionRank.MEMBER, (ctx, own) =>
        ctx.store
            .all<{ time: number; text: string }>(
                "SELECT time, text FROM guild_log WHERE guild = ? ORDER BY id DESC LIMIT ?",
                own.guild,
                LOG_LINES,
            )
            .map(({ time, text }) => `${dateText(time)}&${text}`),
    ),

    union_notice: ranked(UnionRank.DEPUTY, (ctx, own, content) => {
        const notice = plainText(asText(content, 1000).trim());
        // The limit counts the text as it will be stored, after trimming and plainText; an empty
        // notice is refused too.
        if (!notice || notice.length > 200) refuse(TEXTS.notice);
        checkMute(ctx);
        checkWords(ctx, notice);
        ctx.store.run("UPDATE guild SET notice = ? WHERE id = ?", notice, own.guild);
    }),

    union_cession: ranked(UnionRank.LEADER, (ctx, own, content) => {
        const heir = fellow(ctx, own, content) ?? refuse(TEXTS.notMember);
        // Without this, a leader who names himself would keep his rank but leave a false handover
        // in the log.
        if (heir.uid === own.uid) return;
        // Both changes belong together, so that the guild keeps exactly one leader; the old one
        // becomes a plain member, not a deputy.
        setRank(ctx, own.uid, UnionRank.MEMBER);
        setRank(ctx, heir.uid, UnionRank.LEADER);
        logGuild(ctx, own.guild, GUILD_LOG.led(own.nickname, heir.nickname));
    }),

    union_dismiss: ranked(UnionRank.LEADER, (ctx, own) => dissolve(ctx, own.guild)),

    union_quit: ranked(UnionRank.MEMBER, (ctx, own) => {
        // A leader has to hand the guild over or dismiss it, or it would be left without one.
        if (own.level === UnionRank.LEADER) return NO_RIGHT;
        leave(ctx, own, GUILD_LOG.left(own.nickname));
    }),

    union_getmember: ranked(UnionRank.MEMBER, (ctx, own) => membersOf(ctx, own.guild).map(member => memberRecord(member, ctx.now))),

    union_hire: ranked(UnionRank.DEPUTY, (ctx, own, content) => {
        const target = fellow(ctx, own, content) ?? refuse(TEXTS.notMember);
        // Leaves deputies as they are and, above all, the leader, whom a deputy could otherwise
        // lower by hiring him.
        if (target.level !== UnionRank.MEMBER) return;
        // Counted before the change: with two deputies a third is raised, with three the request
        // is refused.
        if (membersOf(ctx, own.guild).filter(member => member.level === UnionRank.DEPUTY).length >= DEPUTIES) refuse(TEXTS.deputies);
        setRank(ctx, target.uid, UnionRank.DEPUTY);
        logGuild(ctx, own.guild, GUILD_LOG.raised(target.nickname));
    }),

    union_fire: ranked(UnionRank.LEADER, (ctx, own, content) => {
        const target = fellow(ctx, own, content) ?? refuse(TEXTS.notMember);
        // The leader may name himself here; this keeps him from losing his rank.
        if (target.level !== UnionRank.DEPUTY) return;
        setRank(ctx, target.uid, UnionRank.MEMBER);
        logGuild(ctx, own.guild, GUILD_LOG.lowered(target.nickname));
    }),

    union_kick: ranked(UnionRank.DEPUTY, (ctx, own, content) => {
        const target = fellow(ctx, own, content);
        // A target who is already gone counts as done, so a repeated request succeeds without a
        // second log line.
        if (!target || target.uid === own.uid) return;
        // Only a strictly lower rank can be removed, so deputies cannot remove each other or the
        // leader.
        if (target.level <= own.level) return NO_RIGHT;
        leave(ctx, target, GUILD_LOG.removed(target.nickname));
    }),

    union_getapply: ranked(UnionRank.DEPUTY, (ctx, own) =>
        ctx.store
            .all<{ nickname: string; vip: number; level: number; battlerate: number; uid: number }>(
                `SELECT nickname, vip, level, battlerate, role.uid FROM guild_apply JOIN role ON role.uid = guild_apply.uid AND role.sid = ?
                    WHERE guild = ? AND NOT EXISTS (SELECT 1 FROM guild_member member WHERE member.sid = role.sid AND member.uid = role.uid)`,
                ...[ctx.sid, own.guild],
            )
            .map(({ nickname, vip, level, battlerate, uid }) => JSON.stringify([nickname, vip, level, battlerate, uid])),
    ),

    union_agreeapply: ranked(UnionRank.DEPUTY, (ctx, own, content) => {
        const uid = asWhole(content);
        // Any uid may arrive here, but acceptMember refuses one without an application to this
        // very guild.
        acceptMember(ctx, ownGuild(ctx, own), uid);
        return memberRecord(memberOf(ctx, uid)!, ctx.now);
    }),

    union_refuseapply: ranked(UnionRank.DEPUTY, (ctx, own, content) => {
        ctx.store.run("DELETE FROM guild_apply WHERE guild = ? AND uid = ?", own.guild, asWhole(content));
    }),

    union_donate: ranked(UnionRank.MEMBER, (ctx, own, content, { once }) => {
        const gift = ctx.rules.row("server_donate", asWhole(content)) ?? refuse(TEXTS.request);
        const donate = (): string => {
            // Counts first, so a donation beyond the day's limit changes neither guild nor member.
            // A missing or zero maximum means no limit.
            if (!countDaily(ctx, "donate", num(ctx.rules.row("mark", Counter.UNION_DONATIONS)?.max) || Number.POSITIVE_INFINITY))
                refuse(TEXTS.donation);
            ctx.store.run("UPDATE guild SET exp = exp + ? WHERE id = ?", num(gift.exp), own.guild);
            ctx.store.run("UPDATE guild_member SET merit = merit + ? WHERE sid = ? AND uid = ?", num(gift.merit), ctx.sid, own.uid);
            logGuild(ctx, own.guild, GUILD_LOG.donated(own.nickname, num(gift.exp)));
            // Read again after the update, as the reply is the guild's new exp.
            return String(ownGuild(ctx, own).exp);
        };
        // With a key from the client, donate runs through give under that key; without one it runs
        // directly. Both ways yield text, so the exp is turned back into a number.
        return Number(once === undefined ? donate() : give(ctx, ["donation", asText(once, 40)], TEXTS.request, ctx.now + DAY, donate));
    }),
} satisfies Partial<Routes>;

/**
 * Gives null both for a uid without a guild on this server and for a member of another guild.
 */
function fellow(ctx: Context, own: Member, content: unknown): Member | null {
    const other = memberOf(ctx, asWhole(content));
    return other?.guild === own.guild ? other : null;
}

function dissolve(ctx: Context, guild: number): void {
    // A new table with rows per guild must be added here, or its rows outlive the guild.
    for (const table of ["guild_member", "guild_apply", "guild_log", "chat_line", "war", "war_run"])
        ctx.store.run(`DELETE FROM ${table} WHERE guild = ?`, guild);
    ctx.store.run("DELETE FROM guild WHERE id = ?", guild);
}

/** Call it before a player is deleted: the best of the other members leads on, and a guild without any goes too. */
export function leaveHeir(ctx: Context): void {
    const own = memberOf(ctx);
    if (!own) return;
    // The list is sorted by rank and then merit, so the heir is the deputy with the most merit, or
    // the best plain member if there is no deputy. The player's own row is left to the caller.
    const heir = membersOf(ctx, own.guild).find(({ uid }) => uid !== own.uid);
    if (!heir) dissolve(ctx, own.guild);
    else if (own.level === UnionRank.LEADER) setRank(ctx, heir.uid, UnionRank.LEADER);
}

function setRank(ctx: Context, uid: number, level: number): void {
    ctx.store.run("UPDATE guild_member SET level = ? WHERE sid = ? AND uid = ?", level, ctx.sid, uid);
}

/**
 * Needs the member as read before the deletion, since the log line still has to name his guild.
 */
function leave(ctx: Context, { uid, guild }: Member, text: string): void {
    ctx.store.run("DELETE FROM guild_member WHERE sid = ? AND uid = ?", ctx.sid, uid);
    logGuild(ctx, guild, text);
}
