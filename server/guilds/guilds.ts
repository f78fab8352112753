/*
 * Turns founding and applications into memberships and answers a player who enters his guild. An
 * application waits in guild_apply until acceptMember or a bot leader's answer moves it on; both
 * that path and foundGuild end in joinGuild, which inserts the member, clears his other
 * applications and writes the log. Bots answer lazily, when the applicant himself enters or is
 * marked as seen. Reads go back to the store each time, so a membership fetched before a change is
 * stale after it.
 */
import { num } from "../../src/config/cells";
import { Board } from "../../src/config/ids/Board";
import { UnionRank } from "../../src/net/api/UnionRank";
import { nameKey } from "../accounts/names";
import { highestScore } from "../boards/scores";
import { AFTER_BOTS, FIRST_BOT, isBot } from "../bots/BotLord";
import type { Context, Routes } from "../Context";
import { dateText, MINUTE } from "../days";
import type { Rules } from "../Rules";
import { asRecord, asWhole } from "../read";
import { refuse } from "../refuse";
import { isUnsaved } from "../saves/grants";
import { findRole, ownRole } from "../saves/saves";
import { GUILD_LOG, TEXTS } from "../texts";

/** How often an online member is marked as seen. */
const SEEN = 10 * MINUTE;
/** Lines of a guild's log that are kept and shown. */
export const LOG_LINES = 50;
/** Bot leaders accept an application after a minute. */
const BOT_ANSWER = MINUTE;

export interface Guild {
    id: number;
    sid: number;
    name: string;
    exp: number;
    notice: string;
    created: number;
}

export interface Member {
    uid: number;
    guild: number;
    /** A `UnionRank`. */
    level: number;
    merit: number;
    battlerate: number;
    extra: string | null;
    /**
     * May lag by up to ten minutes while the player is online, as markSeen skips smaller
     * differences.
     */
    seen: number;
    nickname: string;
}

/**
 * The nickname comes from an inner join, so a member without a role on the same server is missing
 * from every result built on this text.
 */
const MEMBERS = "SELECT member.*, nickname FROM guild_member member JOIN role ON role.uid = member.uid AND role.sid = member.sid";

export const memberOf = (ctx: Context, uid = ctx.uid): Member | null =>
    ctx.store.get<Member>(`${MEMBERS} WHERE member.sid = ? AND member.uid = ?`, ctx.sid, uid);
export const guildOf = (ctx: Context): number => memberOf(ctx)?.guild ?? 0;
/**
 * A lower level is a higher rank, so the leader comes first, then deputies, then members, each
 * group by falling merit. leaveHeir relies on this order to choose the next leader.
 */
export const membersOf = (ctx: Context, guild: number): Member[] =>
    ctx.store.all<Member>(`${MEMBERS} WHERE member.guild = ? ORDER BY member.level, merit DESC`, guild);
/** Marks the player as online for the other members; gives his membership, also if a bot accepts him only now. */
export function markSeen(ctx: Context): Member | null {
    if (!memberOf(ctx)) acceptByBots(ctx);
    const own = memberOf(ctx);
    // Spares a write on most requests; the absolute difference also renews a time that lies in the
    // future after the clock was set back.
    if (own && Math.abs(ctx.now - own.seen) > SEEN)
        ctx.store.run("UPDATE guild_member SET seen = ? WHERE sid = ? AND uid = ?", ctx.now, ctx.sid, ctx.uid);
    return own;
}

export const findGuild = (ctx: Context, id: number): Guild | null =>
    ctx.store.get<Guild>("SELECT * FROM guild WHERE id = ? AND sid = ?", id, ctx.sid);

/** The row of the guild's level. */
export function levelRow(rules: Rules, exp: number): { level: number; amount: number } {
    // Takes the last row whose threshold is reached, so the table must be sorted by rising exp.
    // With thresholds 0, 100 and 300, an exp of 250 gives the second row.
    const row = rules
        .rows("server_union")
        .filter(one => num(one.exp) <= exp)
        .at(-1);
    // A missing row or an empty or zero cell falls back to level 1 and 20 places.
    return { level: num(row?.level) || 1, amount: num(row?.amount) || 20 };
}

export const hasRoom = (ctx: Context, guild: Guild): boolean => membersOf(ctx, guild.id).length < levelRow(ctx.rules, guild.exp).amount;

export function logGuild(ctx: Context, guild: number, text: string): void {
    ctx.store.run("INSERT INTO guild_log(guild, time, text) VALUES(?, ?, ?)", guild, ctx.now, text);
    // The subquery finds the 51st newest line of this guild, and that line goes with all older
    // ones. With 50 lines or fewer it yields NULL, the comparison is never true, and nothing is
    // deleted.
    ctx.store.run(
        "DELETE FROM guild_log WHERE guild = ? AND id <= (SELECT id FROM guild_log WHERE guild = ? ORDER BY id DESC LIMIT 1 OFFSET ?)",
        ...[guild, guild, LOG_LINES],
    );
}

/** Adds a member and deletes his other applications. */
function joinGuild(ctx: Context, guild: number, uid: number, level: number, battlerate = 0): void {
    ctx.store.run(
        "INSERT INTO guild_member(sid, uid, guild, level, merit, battlerate, extra, seen) VALUES(?, ?, ?, ?, 0, ?, NULL, ?)",
        ctx.sid,
        uid,
        guild,
        level,
        battlerate,
        ctx.now,
    );
    // An application has no server of its own, so its guild tells it; what the same uid has
    // applied for on other servers stays.
    ctx.store.run("DELETE FROM guild_apply WHERE uid = ? AND guild IN (SELECT id FROM guild WHERE sid = ?)", uid, ctx.sid);
    const log = level === UnionRank.LEADER ? GUILD_LOG.founded : GUILD_LOG.joined;
    logGuild(ctx, guild, log(findRole(ctx, uid)?.nickname ?? ""));
}

export function foundGuild(ctx: Context, name: string, leader: number, notice = ""): number {
    ctx.store.run(
        "INSERT INTO guild(sid, name, name_key, notice, created) VALUES(?, ?, ?, ?, ?)",
        ctx.sid,
        name,
        nameKey(name),
        notice,
        ctx.now,
    );
    // The id is read back by name, so the name must be unique on this server before this is
    // called.
    const { id } = ctx.store.get<{ id: number }>("SELECT id FROM guild WHERE sid = ? AND name = ?", ctx.sid, name)!;
    joinGuild(ctx, id, leader, UnionRank.LEADER);
    return id;
}

/**
 * A bot's time is derived from its uid, so it stays less than four hours old and differs between
 * bots: a remainder of 90 means seen 90 minutes ago.
 */
export const memberRecord = ({ uid, nickname, level, merit, battlerate, seen, extra }: Member, now: number) => ({
    uid,
    nickname,
    level,
    merit,
    battlerate,
    // bots were always online lately
    time: dateText(isBot(uid) ? now - (uid % 240) * MINUTE : seen),
    ...(extra && { extra }),
});

/** What a player may do before he is in a guild. */
export const guildRoutes = {
    union_enter(ctx, content) {
        // Comes before the update, so that a player accepted just now already gets his rating and
        // skin stored.
        acceptByBots(ctx);
        const { br, extra } = asRecord(content);
        // Other members receive this text, so just one number in brackets passes: "[12]" is kept,
        // while "[]" or "[1,2]" becomes null and clears the earlier value.
        const skin = typeof extra === "string" && /^\[\d{1,9}\]$/.test(extra) ? extra : null;
        ctx.store.run(
            "UPDATE guild_member SET battlerate = ?, extra = ?, seen = ? WHERE sid = ? AND uid = ?",
            ...[readRating(ctx, br), skin, ctx.now, ctx.sid, ctx.uid],
        );
        const own = memberOf(ctx);
        if (!own) return null;
        const guild = findGuild(ctx, own.guild)!;
        const applies = ctx.store.get<{ n: number }>("SELECT count(*) AS n FROM guild_apply WHERE guild = ?", guild.id)!.n;
        // The number of applications goes to the leader and deputies; plain members get 0. The key
        // given to isUnsaved is the one under which union_create grants the guild.
        return {
            union_id: guild.id,
            unionname: guild.name,
            exp: guild.exp,
            notice: guild.notice,
            create_time: dateText(guild.created),
            applyNum: own.level < UnionRank.MEMBER ? applies : 0,
            members: membersOf(ctx, guild.id).map(member => memberRecord(member, ctx.now)),
            ...(isUnsaved(ctx, ["guild", String(guild.id)]) && { unpaid: true }),
        };
    },

    union_addapply(ctx, content) {
        const { unionID, extra } = asRecord(content);
        if (memberOf(ctx)) refuse(TEXTS.guildMember);
        ownRole(ctx);
        // A null id is refused as an unknown guild before asWhole sees it.
        const guild = (unionID === null ? null : findGuild(ctx, asWhole(unionID))) ?? refuse(TEXTS.noGuild);
        if (hasApplied(ctx, guild.id, ctx.uid)) refuse(TEXTS.guildApplied);
        if (!hasRoom(ctx, guild)) refuse(TEXTS.guildFull);
        ctx.pace("apply");
        ctx.store.run(
            "INSERT INTO guild_apply(guild, uid, battlerate, time) VALUES(?, ?, ?, ?)",
            guild.id,
            ctx.uid,
            readRating(ctx, Array.isArray(extra) ? extra[3] : 0),
            ctx.now,
        );
        return guild.name;
    },
} satisfies Partial<Routes>;

export const hasApplied = (ctx: Context, guild: number, uid: number): boolean =>
    ctx.store.get("SELECT 1 FROM guild_apply WHERE guild = ? AND uid = ?", guild, uid) !== null;

/** The battle rating that a client reports, limited to what ten heroes can have. */
const readRating = ({ rules }: Context, value: unknown): number =>
    typeof value === "number" && value > 0 ? Math.floor(Math.min(value, highestScore(rules, Board.POWER))) : 0;

/** Accepts an applicant, unless he has joined another guild or the guild is full. */
export function acceptMember(ctx: Context, guild: Guild, uid: number): void {
    const apply = ctx.store.get<{ battlerate: number }>("SELECT battlerate FROM guild_apply WHERE guild = ? AND uid = ?", guild.id, uid);
    if (!apply) refuse(TEXTS.noApply);
    if (memberOf(ctx, uid)) refuse(TEXTS.otherGuild);
    if (!hasRoom(ctx, guild)) refuse(TEXTS.guildFull);
    // joinGuild checks nothing itself, so the refusals above must come first. The rating is the
    // one stored with the application, which joinGuild deletes.
    joinGuild(ctx, guild.id, uid, UnionRank.MEMBER, apply!.battlerate);
}

/** Guilds led by a bot accept every applicant while they have room. */
function acceptByBots(ctx: Context): void {
    // Finds the player's applications that are at least a minute old and whose guild has a bot as
    // leader, oldest first. BETWEEN includes both ends, hence the minus one. A member has no
    // applications left, so for him this finds nothing.
    const waiting = ctx.store.all<{ guild: number }>(
        `SELECT apply.guild FROM guild_apply apply JOIN guild_member leader ON leader.guild = apply.guild AND leader.level = ${UnionRank.LEADER}
            WHERE apply.uid = ? AND leader.sid = ? AND leader.uid BETWEEN ? AND ? AND apply.time <= ? ORDER BY apply.time`,
        ...[ctx.uid, ctx.sid, FIRST_BOT, AFTER_BOTS - 1, ctx.now - BOT_ANSWER],
    );
    // A full guild is passed over and its application stays, so it can still be accepted on a
    // later visit.
    const open = waiting.map(({ guild }) => findGuild(ctx, guild)!).find(guild => hasRoom(ctx, guild));
    if (open) acceptMember(ctx, open, ctx.uid);
}

export const ownGuild = (ctx: Context, own: Member): Guild => findGuild(ctx, own.guild)!;
