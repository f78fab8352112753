import { createHash, randomBytes } from "node:crypto";
import type { Context, Session } from "../Context";
import { DAY } from "../days";
import { asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import type { World } from "../World";

export const newToken = (): string => randomBytes(24).toString("base64url");
const isToken = (value: unknown): value is string => typeof value === "string" && /^[\w-]{1,100}$/.test(value);
/** Tokens are stored only as this hash. */
export const hashOf = (token: string): string => createHash("sha256").update(token).digest("base64url");

const TICKET_LIFE = 7 * DAY;
const SESSION_LIFE = { player: 7 * DAY, gm: DAY / 2 };

/**
 * Creates the ticket that authenticates "loginstore" after a login. Earlier tickets of the account become invalid. The ticket joined with the
 * password is stored too, for the next login.
 */
export function giveTicket(ctx: Context, uid: number, password: string): string {
    const ticket = newToken();
    ctx.store.run("DELETE FROM ticket WHERE uid = ?", uid);
    for (const proof of [ticket, `${ticket} ${password}`])
        ctx.store.run("INSERT INTO ticket(hash, uid, expires) VALUES(?, ?, ?)", hashOf(proof), uid, ctx.now + TICKET_LIFE);
    ctx.visitor.cookie(ticket);
    return ticket;
}

/**
 * Whether this browser's last login had the same password. Then the slow check is not needed, which can serve only some twenty players a
 * second: in the evening many more come back at once.
 */
export function hasLoggedIn({ world, visitor, now }: Context, uid: number, password: string): boolean {
    if (ticketOwner(world, visitor.ticket) !== uid) return false;
    // a stolen ticket must not tell the password to whoever tries on and on
    const guesser = `ticket ${uid}`;
    if (!world.paces.allows("guess", guesser, now)) return false;
    const isRight = ticketOwner(world, `${visitor.ticket} ${password}`) === uid;
    if (!isRight) return false;
    world.paces.forget("guess", guesser);
    world.paces.count("enter", guesser, now);
    return true;
}

/** The uid in a request, authenticated by the ticket beside it or, without one, by the ticket in the cookie. */
export function ticketUid(ctx: Context, { uid: account, ticket }: { uid?: unknown; ticket?: unknown }): number {
    const uid = asWhole(account);
    const proof = isToken(ticket) ? ticket : ctx.visitor.ticket;
    return uid && uid === ticketOwner(ctx.world, proof) ? uid : refuse(TEXTS.ticket);
}

function ticketOwner(world: World, ticket: string): number {
    const row = world.store.get<{ uid: number }>("SELECT uid FROM ticket WHERE hash = ? AND expires > ?", hashOf(ticket), world.now());
    return row?.uid ?? 0;
}

export function openSession(ctx: Context, kind: "player" | "gm", uid: number, sid: number, name = ""): string {
    const token = newToken();
    ctx.store.run(
        "INSERT INTO session(hash, kind, uid, sid, name, expires) VALUES(?, ?, ?, ?, ?, ?)",
        ...[hashOf(token), kind, uid, sid, name, ctx.now + SESSION_LIFE[kind]],
    );
    return token;
}

/** Whoever plays stays logged in. Writes only once a day. */
export function prolongSession({ store, session, now }: Context): void {
    const expires = now + SESSION_LIFE.player;
    store.run("UPDATE session SET expires = ? WHERE hash = ? AND expires < ?", expires, session.hash, expires - DAY);
}

export function findSession(world: World, token: unknown): Session | null {
    if (!isToken(token)) return null;
    return world.store.get<Session>(
        "SELECT hash, kind, uid, sid, name FROM session WHERE hash = ? AND expires > ? AND kind <> 'ended'",
        ...[hashOf(token), world.now()],
    );
}

export const isOpen = ({ store, session }: Context): boolean =>
    store.get("SELECT 1 FROM session WHERE hash = ? AND kind = 'player'", session.hash) !== null;

/** The message for a token whose session has ended. */
export const whyEnded = (world: World, token: unknown): string =>
    world.store.get<{ name: string }>("SELECT name FROM session WHERE hash = ? AND kind = 'ended'", hashOf(String(token)))?.name ??
    TEXTS.session;

/** Ends the player's session. The message is kept for his next request, and sent to his chat at once. */
export function endSessions(ctx: Context, uid: number, message: string): void {
    ctx.store.run("DELETE FROM session WHERE uid = ? AND kind = 'ended'", uid);
    ctx.store.run("UPDATE session SET kind = 'ended', name = ? WHERE uid = ? AND kind = 'player'", message, uid);
    ctx.store.after(() => ctx.world.hall.expel(uid, message));
}
