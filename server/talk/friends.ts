/*
 * Serves the friend list, applications and removal for players of one server, `sid`. A friendship
 * is two rows in `friend`, one in each direction, so reading by `a` alone finds all friends of a
 * player. An application waits in `friend_apply` until its target agrees or refuses; agreement and
 * applications to bots both end in `befriend`, which writes the pair and clears what was waiting.
 * Notices to the hall are handed to `store.after` instead of being sent amid the database work.
 */
import { NO_FRIEND } from "../../src/net/api/social";
import type { Context, Routes } from "../Context";
import { asRecord, asWhole } from "../read";
import { refuse } from "../refuse";
import { findRole, ownRole } from "../saves/saves";
import { TEXTS } from "../texts";

/**
 * Limits both the friends of one player and the applications waiting for one target; at 50 the
 * next is refused.
 */
const MOST = 50;

const count = (ctx: Context, sql: string, ...values: number[]): number =>
    ctx.store.get<{ n: number }>(`SELECT count(*) AS n FROM ${sql}`, ...values)!.n;
const friendsOf = (ctx: Context, uid: number): number => count(ctx, "friend WHERE sid = ? AND a = ?", ctx.sid, uid);

/**
 * One direction is enough to ask for, as `both` writes and deletes the two rows together.
 */
export const isFriend = (ctx: Context, uid: number): boolean =>
    ctx.store.get("SELECT 1 FROM friend WHERE sid = ? AND a = ? AND b = ?", ctx.sid, ctx.uid, uid) !== null;

export const friendRoutes = {
    // SQLite keeps the table order of a CROSS JOIN, so the player's own friend rows are read first
    // and a role is looked up for each. Friends who are online come first, then names decide.
    friend_get_list: ctx =>
        ctx.store
            .all<{ uid: number; nickname: string }>(
                "SELECT uid, nickname FROM friend CROSS JOIN role ON role.uid = b AND role.sid = friend.sid WHERE friend.sid = ? AND a = ?",
                ...[ctx.sid, ctx.uid],
            )
            .map(({ uid, nickname }) => ({ uid, nickname, status: ctx.world.hall.has(ctx.sid, uid) ? 1 : 0 }))
            .sort((a, b) => b.status - a.status || a.nickname.localeCompare(b.nickname)),

    /** Bots accept at once. */
    friend_addapply(ctx, content) {
        const target = asWhole(asRecord(content).oppoUid);
        const role = findRole(ctx, target) ?? refuse(TEXTS.noPlayer);
        ownRole(ctx);
        if (target === ctx.uid) refuse(TEXTS.self);
        if (isFriend(ctx, target)) refuse(TEXTS.friendAlready);
        // Only the applicant's own list is counted here; the target's is counted when he agrees.
        if (friendsOf(ctx, ctx.uid) >= MOST) refuse(TEXTS.friendsFull);
        if (role.bot) return befriend(ctx, target);
        if (count(ctx, "friend_apply WHERE sid = ? AND target = ?", ctx.sid, target) >= MOST) refuse(TEXTS.appliesFull);
        ctx.pace("apply");
        // A repeated application replaces the earlier row with a new time, so the target sees one
        // entry per applicant.
        ctx.store.run("INSERT OR REPLACE INTO friend_apply(sid, target, uid, time) VALUES(?, ?, ?, ?)", ctx.sid, target, ctx.uid, ctx.now);
        ctx.store.after(() => ctx.world.hall.send(ctx.sid, [target], "broadcast.apply", ""));
    },

    // Newest first, each as its own JSON text; the stored milliseconds become whole seconds, so
    // 1999 gives 1.
    friend_apply_get: ctx =>
        ctx.store
            .all<{ uid: number; nickname: string; level: number; vip: number; time: number }>(
                `SELECT role.uid, nickname, level, vip, time FROM friend_apply apply JOIN role ON role.uid = apply.uid AND role.sid = apply.sid
                    WHERE apply.sid = ? AND target = ? ORDER BY time DESC`,
                ...[ctx.sid, ctx.uid],
            )
            .map(apply => JSON.stringify({ ...apply, time: Math.floor(apply.time / 1000) })),

    friend_apply_agree(ctx, content) {
        const uid = asWhole(content);
        // Agreeing twice does no harm: the second call ends here, before the missing application
        // would be refused.
        if (isFriend(ctx, uid)) return;
        if (!ctx.store.get("SELECT 1 FROM friend_apply WHERE sid = ? AND target = ? AND uid = ?", ctx.sid, ctx.uid, uid))
            refuse(TEXTS.noApply);
        if (friendsOf(ctx, ctx.uid) >= MOST) refuse(TEXTS.friendsFull);
        if (friendsOf(ctx, uid) >= MOST) refuse(TEXTS.hisFriendsFull);
        befriend(ctx, uid);
    },

    friend_apply_refuse(ctx, content) {
        ctx.store.run("DELETE FROM friend_apply WHERE sid = ? AND target = ? AND uid = ?", ctx.sid, ctx.uid, asWhole(content));
    },

    friend_remove(ctx, content) {
        const uid = asWhole(content);
        both(ctx, uid, "DELETE FROM friend WHERE sid = ? AND a = ? AND b = ?");
        // Chat lines still waiting between the two go as well, in both directions.
        both(ctx, uid, "DELETE FROM chat_wait WHERE sid = ? AND uid = ? AND sender = ?");
        ctx.store.after(() => ctx.world.hall.send(ctx.sid, [uid], "broadcast.chatstatus", { uid: ctx.uid, status: NO_FRIEND }));
    },
} satisfies Partial<Routes>;

function befriend(ctx: Context, uid: number): void {
    both(ctx, uid, "INSERT OR IGNORE INTO friend(sid, a, b) VALUES(?, ?, ?)");
    both(ctx, uid, "DELETE FROM friend_apply WHERE sid = ? AND target = ? AND uid = ?");
    const { hall } = ctx.world;
    // Tells `one` whether `of` is online; the hall is asked when the callback runs, not when the
    // rows are written.
    const tell = (one: number, of: number): void =>
        hall.send(ctx.sid, [one], "broadcast.chatstatus", { uid: of, status: hall.has(ctx.sid, of) ? 1 : 0 });
    ctx.store.after(() => {
        tell(uid, ctx.uid);
        tell(ctx.uid, uid);
    });
}

/**
 * Runs a statement twice with the two players swapped: for 7 and 9 it binds (sid, 7, 9), then
 * (sid, 9, 7). The statement must therefore take the server first and then the two ids.
 */
function both(ctx: Context, uid: number, sql: string): void {
    ctx.store.run(sql, ctx.sid, ctx.uid, uid);
    ctx.store.run(sql, ctx.sid, uid, ctx.uid);
}
