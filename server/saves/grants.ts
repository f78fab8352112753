import type { Grant } from "../../src/net/api/store";
import type { Context } from "../Context";
import { refuse } from "../refuse";
import { ownRole } from "./saves";

interface Claim {
    reply: string;
    /** The number of the first save that holds the goods, 0 for none. */
    saved: number;
}

const KEY = "uid = ? AND sid = ? AND kind = ? AND ref = ?";

/**
 * Grants goods exactly once. As the reply may be lost, or the page closed before it has saved, the same reply is repeated until the client
 * sends a save that contains the goods; then further requests are refused with `gone`. `first` creates the reply, `ends` is the time after
 * which the goods cannot be requested any more.
 */
export function give(ctx: Context, [kind, ref]: Grant, gone: string, ends: number | null, first: () => string): string {
    const key = [ctx.uid, ctx.sid, kind, ref] as const;
    const known = ctx.store.get<Claim>(`SELECT reply, saved FROM claim WHERE ${KEY}`, ...key);
    if (known?.saved) refuse(gone);
    if (known) ctx.store.run(`UPDATE claim SET session = ? WHERE ${KEY}`, ctx.session.hash, ...key);
    const reply = known?.reply ?? first();
    if (!known)
        ctx.store.run(
            "INSERT INTO claim(uid, sid, kind, ref, session, reply, time, ends) VALUES(?, ?, ?, ?, ?, ?, ?, ?)",
            ...[...key, ctx.session.hash, reply, ctx.now, ends],
        );
    return reply;
}

/** Whether no save contains it yet. From now on, a save of this session may. */
export const isUnsaved = ({ store, uid, sid, session }: Context, [kind, ref]: Grant): boolean =>
    Boolean(store.run(`UPDATE claim SET session = ? WHERE ${KEY} AND saved = 0`, session.hash, uid, sid, kind, ref));

/** Call it before a save is restored: goods granted after that save can be requested again, and those that it contains cannot. */
export function restoreGrants(ctx: Context, no: number): void {
    const { store, uid, sid } = ctx;
    const present = ownRole(ctx).saves + 1;
    store.run(
        `INSERT OR IGNORE INTO held SELECT uid, sid, no, kind, ref FROM save JOIN claim USING(uid, sid)
            WHERE uid = ?1 AND sid = ?2 AND no > ?3 AND saved > ?3 AND saved <= no`,
        ...[uid, sid, no],
    );
    store.run("UPDATE claim SET saved = 0 WHERE uid = ? AND sid = ? AND saved > ?", uid, sid, no);
    store.run(
        `UPDATE claim SET saved = ?4 WHERE uid = ?1 AND sid = ?2
            AND (kind, ref) IN (SELECT kind, ref FROM held WHERE uid = ?1 AND sid = ?2 AND no = ?3)`,
        ...[uid, sid, no, present],
    );
}

/** Marks the goods that a new save contains. Older clients do not list them: their saves contain all that their session was granted. */
export function settleGrants(ctx: Context, held: unknown): void {
    const { store, uid, sid, session } = ctx;
    const { saves } = ownRole(ctx);
    if (held === undefined) store.run("UPDATE claim SET saved = ? WHERE session = ? AND saved = 0", saves, session.hash);
    if (!Array.isArray(held)) return;
    for (const grant of held.slice(-500)) {
        const [kind, ref] = Array.isArray(grant) ? grant : [];
        if (typeof kind === "string" && typeof ref === "string")
            store.run(`UPDATE claim SET saved = ? WHERE ${KEY} AND session = ? AND saved = 0`, saves, uid, sid, kind, ref, session.hash);
    }
}
