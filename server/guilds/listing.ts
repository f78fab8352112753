/*
 * Offers a player up to ten guilds to apply to, in random order. someGuilds draws at most sixty
 * candidates around a random id, and the route drops the full ones and adds the guild from
 * townGuild.
 */
import { ArrayUtils } from "../../src/core/utils/ArrayUtils";
import { UnionRank } from "../../src/net/api/UnionRank";
import { townGuild } from "../bots/populate";
import type { Context, Routes } from "../Context";
import { type Guild, hasApplied, hasRoom, levelRow, membersOf } from "./guilds";

const LISTED = 10;

export const listingRoutes = {
    /** Guilds with room; one of them is led by a bot, who accepts everybody. */
    union_getlist(ctx) {
        const town = townGuild(ctx);
        const others = someGuilds(ctx).filter(guild => guild.id !== town?.id && hasRoom(ctx, guild));
        // The town's guild stands first so that the cut to ten cannot remove it; the second
        // shuffle then hides its place.
        const open = [...(town ? [town] : []), ...ArrayUtils.randomSort(others)].slice(0, LISTED);
        return ArrayUtils.randomSort(open).map(guild => {
            const members = membersOf(ctx, guild.id);
            const leader = members.find(member => member.level === UnionRank.LEADER)?.nickname ?? "";
            return {
                value: guild.id,
                score: members.reduce((sum, member) => sum + member.battlerate, 0),
                extra: JSON.stringify([guild.name, leader, levelRow(ctx.rules, guild.exp).level, members.length]),
                apply: hasApplied(ctx, guild.id, ctx.uid) ? 1 : 0,
            };
        });
    },
} satisfies Partial<Routes>;

/** Guilds from a random id on, wrapping round to the first. */
function someGuilds(ctx: Context): Guild[] {
    const last = ctx.store.get<{ id: number | null }>("SELECT max(id) AS id FROM guild")?.id ?? 0;
    const start = Math.ceil(Math.random() * last);
    // The unary plus keeps SQLite from using an index on sid, so it can walk the ids in order and
    // stop at the limit.
    const from = (condition: string) =>
        ctx.store.all<Guild>(`SELECT * FROM guild WHERE id ${condition} AND +sid = ? ORDER BY id LIMIT ?`, start, ctx.sid, 3 * LISTED);
    return [...from(">= ?"), ...from("< ?")];
}
