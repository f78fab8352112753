import { UnionRank } from "../../src/net/api/UnionRank";
import { checkName, nameKey } from "../accounts/names";
import type { Context, Routes } from "../Context";
import { DAY, MINUTE } from "../days";
import { asRecord } from "../read";
import { refuse } from "../refuse";
import { give } from "../saves/grants";
import { ownRole } from "../saves/saves";
import { TEXTS } from "../texts";
import { findGuild, foundGuild, memberOf } from "./guilds";

const HOLD = 10 * MINUTE;
/** So long it is known that the founder still has to pay. */
const UNPAID = 30 * DAY;

/** How a player's own guild comes about. */
export const foundingRoutes = {
    /** Holds the name, so that the founding which follows cannot fail. */
    union_checkcreate: (ctx, content) => void holdName(ctx, checkName(ctx, content)),

    /** Sent again by the founder it is a success. A guild that took him in since the check is left. */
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

/** One name a player, for ten minutes, whatever the clock does meanwhile. */
function holdName(ctx: Context, name: string): void {
    const key = nameKey(name);
    ownRole(ctx);
    if (memberOf(ctx)) refuse(TEXTS.guildMember);
    const held = ctx.store.get(
        "SELECT 1 FROM guild_hold WHERE sid = ? AND name_key = ? AND uid <> ? AND abs(time - ?) < ?",
        ...[ctx.sid, key, ctx.uid, ctx.now, HOLD],
    );
    if (held || ctx.store.get("SELECT 1 FROM guild WHERE sid = ? AND name_key = ?", ctx.sid, key)) refuse(TEXTS.nameTaken);
    ctx.store.run("INSERT OR REPLACE INTO guild_hold(sid, uid, name_key, time) VALUES(?, ?, ?, ?)", ctx.sid, ctx.uid, key, ctx.now);
}
