import { Channel } from "../../src/config/ids/Channel";
import type { AccountRecord, Credentials } from "../../src/net/api/account";
import { AFTER_BOTS, isBot } from "../bots/BotLord";
import type { Context, Routes, SlowRoutes } from "../Context";
import { MINUTE } from "../days";
import { asRecord, asText, asWhole, type Said } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { ageOf, isOldEnough } from "./ageOf";
import { checkPassword, protect } from "./passwords";
import { giveTicket, hasLoggedIn, newToken, ticketUid } from "./sessions";
import { networkOf } from "./visitors";

const FORM = /^[a-zA-Z][-_a-zA-Z0-9]{5,11}$/;
const FIRST_UID = 10_001;

interface Account {
    uid: number;
    channel: number;
    username: string;
    password: string;
    /** As proved by the player; 0 until then. */
    age: number;
    access_lv: number;
    locked: number;
}

/** Ignores case, but prefers an exact match, as older accounts may differ in case only. */
export const byName = ({ store }: Pick<Context, "store">, channel: number, username: string) =>
    store.get<Account>(
        "SELECT * FROM account WHERE channel = ? AND username = ? COLLATE NOCASE ORDER BY username = ? DESC LIMIT 1",
        ...[channel, username, username],
    );

/** `wrong`: the message for a wrong password. */
async function check(ctx: Context, content: Said<Credentials>, wrong: string): Promise<() => AccountRecord> {
    const { channel, username, password } = credentials(content);
    const account = byName(ctx, channel, username);
    if (!account || !hasLoggedIn(ctx, account.uid, password))
        await checkPassword(ctx, username.toLowerCase(), password, account?.password ?? null, wrong);
    return () => enter(ctx, account!.uid, password);
}

/** Logins; each returns the ticket that "loginstore" requires. */
export const accountRoutes = {
    login: (ctx, content) => check(ctx, content, TEXTS.account),

    async register(ctx, content) {
        const { channel, username, password } = credentials(content);
        if (!FORM.test(username) || !FORM.test(password) || username === password) refuse(TEXTS.accountForm);
        // The reply to the same request may have been lost: then this is a login.
        if (byName(ctx, channel, username)) return check(ctx, content, TEXTS.accountTaken);
        ctx.world.paces.count("register", networkOf(ctx.visitor.address), ctx.now);
        const kept = await protect(password, ctx.visitor.address);
        // It may also have been on its way until now.
        if (byName(ctx, channel, username)) return check(ctx, content, TEXTS.accountTaken);
        return () => {
            if (byName(ctx, channel, username)) refuse(TEXTS.accountTaken);
            return enter(ctx, addAccount(ctx, channel, username, kept), password);
        };
    },

    /** The channel's credential comes as name and password. The reply has a password of ours, for "login" from then on. */
    async login_third(ctx, content) {
        const { channel, password: proof } = credentials(content);
        ctx.world.paces.count("login", networkOf(ctx.visitor.address), ctx.now);
        const username = channel === Channel.RZ ? usePass(ctx, proof) : await ctx.settings.identify?.(channel, proof, "");
        if (!username) return refuse(TEXTS.closedLogin);
        const credential = newToken();
        const kept = await protect(credential, ctx.visitor.address);
        return () => {
            const known = ctx.store.get<Account>("SELECT * FROM account WHERE channel = ? AND username = ?", channel, username);
            const uid = known?.uid ?? addAccount(ctx, channel, username, kept);
            ctx.store.run("UPDATE account SET password = ? WHERE uid = ?", kept, uid);
            return enter(ctx, uid, credential);
        };
    },

    /** Returns a one-time password instead of the uid, which others may know. */
    async rz_check_login(ctx, content) {
        const { token, uid } = asRecord(content);
        ctx.world.paces.count("login", networkOf(ctx.visitor.address), ctx.now);
        const name = await ctx.settings.identify?.(Channel.RZ, asText(token, 2000), asText(uid));
        if (!name) return () => JSON.stringify({ status: 0, uid: "" });
        const pass = newToken();
        ctx.world.passes.set(pass, { name, until: ctx.now + 5 * MINUTE });
        return () => JSON.stringify({ status: 1, uid: pass });
    },
} satisfies Partial<SlowRoutes>;

/** Requests without a session that need no slow check. */
export const doorRoutes = {
    getversion: ctx => ({
        ver: ctx.settings.version,
        ...Object.fromEntries(ctx.rules.rows("channel").map(row => [`download${row.id}`, 0])),
    }),

    login_uid(ctx, content) {
        if (!ctx.settings.developers.includes(ctx.visitor.address)) refuse(TEXTS.staff);
        return enter(ctx, asWhole(content), "");
    },

    /** Stores only the age, not the name and number. */
    cert_submit(ctx, content) {
        const { idNum, name, ...ticket } = asRecord(content);
        const uid = ticketUid(ctx, ticket);
        const age = ageOf(asText(idNum), ctx.now);
        if (!asText(name).trim() || !age) refuse(TEXTS.certificate);
        if (!isOldEnough(ctx.settings, age)) refuse(TEXTS.tooYoung);
        ctx.store.run("UPDATE account SET age = ? WHERE uid = ?", age, uid);
    },

    /** Closed, as they would trust the client; the game does not use them. */
    update_cert: () => refuse(TEXTS.closedLogin),
    check_login_info: () => refuse(TEXTS.closedLogin),
} satisfies Partial<Routes>;

function credentials(content: Said<Credentials>): Credentials {
    const { channel, username, password } = asRecord(content);
    return { channel: asWhole(channel), username: asText(username, 2000), password: asText(password, 2000) };
}

/** Skips the uids of bots. */
function addAccount(ctx: Context, channel: number, username: string, password: string): number {
    const last = ctx.store.get<{ uid: number }>("SELECT seq AS uid FROM sqlite_sequence WHERE name = 'account'")?.uid ?? 0;
    const next = Math.max(FIRST_UID, last + 1);
    const uid = isBot(next) ? AFTER_BOTS : next;
    ctx.store.run(
        "INSERT INTO account(uid, channel, username, password, age, created) VALUES(?, ?, ?, ?, 0, ?)",
        ...[uid, channel, username, password, ctx.now],
    );
    return uid;
}

function enter(ctx: Context, uid: number, password: string): AccountRecord {
    const account = ctx.store.get<Account>("SELECT * FROM account WHERE uid = ?", uid) ?? refuse(TEXTS.noPlayer);
    if (account.locked) refuse(TEXTS.locked);
    const { channel, username, access_lv } = account;
    // at 0 the client asks for it
    const age = isOldEnough(ctx.settings, account.age) ? account.age || 18 : 0;
    return { channel, age, username, password, uid, access_lv, ticket: giveTicket(ctx, uid, password) };
}

function usePass(ctx: Context, pass: string): string | null {
    const known = ctx.world.passes.get(pass);
    ctx.world.passes.delete(pass);
    return known && known.until > ctx.now ? known.name : null;
}
