import { UnionRank } from "../../src/net/api/UnionRank";
import { checkMute, checkName, nameKey } from "../accounts/names";
import type { Context, Routes } from "../Context";
import { DAY, MINUTE } from "../days";
import { asRecord } from "../read";
import { refuse } from "../refuse";
import { give } from "../saves/grants";
import { ownRole } from "../saves/saves";
import { TEXTS } from "../texts";
import { findGuild, foundGuild, memberOf } from "./guilds";

const HOLD = 10 * MINUTE;
/** How long the server remembers that the founder has not paid yet. */
const UNPAID = 30 * DAY;

/** The requests that found a guild. */
export const foundingRoutes = {
    /** Reserves the name, so that the following "union_create" cannot fail. */
    union_checkcreate: (ctx, content) => void holdName(ctx, checkName(ctx, content)),

    /** Idempotent. If another guild has accepted the founder since the check, he leaves it. */
    union_create(ctx, content) {
        const name = checkName(ctx, asRecord(content).unionname);
        const own = memberOf(ctx);
        if (own?.level === UnionRank.LEADER && findGuild(ctx, own.guild)?.name === name) return;
        const held = ctx.store.run("DELETE FROM guild_hold WHERE sid = ? AND uid = ? AND name_key = ?", ctx.sid, ctx.uid, nameKey(name));
        if (!held) holdName(ctx, name);
        if (own?.level === UnionRank.LEADER) refuse(TEXTS.guildMember);
        ctx.pace("apply");
        ctx.store.run("DELETE FROM guild_member WHERE sid = ? AND uid = ?", ctx.sid, ctx.uid);
        give(ctx, ["guild", String(foundGuild(ctx, name, ctx.uid))], TEXTS.request, ctx.now + UNPAID, () => "");
    },

    union_checkin: () => "",
} satisfies Partial<Routes>;

/** Reserves one name per player for ten minutes; a reservation also ends when the clock is set back. */
function holdName(ctx: Context, name: string): void {
    const key = nameKey(name);
    ownRole(ctx);
    checkMute(ctx);
    if (memberOf(ctx)) refuse(TEXTS.guildMember);
    const held = ctx.store.get(
        "SELECT 1 FROM guild_hold WHERE sid = ? AND name_key = ? AND uid <> ? AND abs(time - ?) < ?",
        ...[ctx.sid, key, ctx.uid, ctx.now, HOLD],
    );
    if (held || ctx.store.get("SELECT 1 FROM guild WHERE sid = ? AND name_key = ?", ctx.sid, key)) refuse(TEXTS.nameTaken);
    ctx.store.run("INSERT OR REPLACE INTO guild_hold(sid, uid, name_key, time) VALUES(?, ?, ?, ?)", ctx.sid, ctx.uid, key, ctx.now);
}
