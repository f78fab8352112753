/*
 * Lets players into their accounts and creates the accounts. The slow entries read the form, await
 * a password hash or an outside identity check, and return a function that does the remaining
 * work, so whatever may have changed during the wait is looked up again there. Successful logins
 * end in enter, which checks the row, gives the ticket and builds the reply. Passes kept in
 * ctx.world link rz_check_login to a later login_third.
 */
import { ageOf } from "./ageOf";
import type { Context, Routes, SlowRoutes } from "./Context";
import { MINUTE } from "./days";
import { matches, protect } from "./passwords";
import { asRecord, asText, asWhole } from "./read";
import { refuse } from "./refuse";
import { giveTicket, newToken } from "./sessions";
import { TEXTS } from "./texts";

/**
 * A letter and 5 to 11 more characters, so 6 to 12 in all; register applies it to name and
 * password alike.
 */
const FORM = /^[a-zA-Z][-_a-zA-Z0-9]{5,11}$/;
const FIRST_UID = 10_001;
const SDK_CHANNEL = 200;

interface Account {
    uid: number;
    channel: number;
    username: string;
    password: string;
    age: number;
    access_lv: number;
    locked: number;
}

const byName = (ctx: Context, channel: number, username: string) =>
    ctx.store.get<Account>("SELECT * FROM account WHERE channel = ? AND username = ?", channel, username);

/** Accounts are entered with a proof; each way in hands out the login ticket that "loginstore" asks for. */
export const accountRoutes: SlowRoutes = {
    async login(ctx, content) {
        const { channel, username, password } = credentials(content);
        // Address and name together: tries at one name from two addresses count under two keys.
        const key = `login ${ctx.visitor.address} ${username}`;
        ctx.world.guesses.begin(key, ctx.now);
        const account = byName(ctx, channel, username);
        // The password is checked even if no account was found, with null as the stored text;
        // testing the account first would skip that step for unknown names.
        if (!(await matches(password, account?.password ?? null)) || !account) return refuse(TEXTS.account);
        ctx.world.guesses.succeed(key);
        // enter reads the row again, so a lock set during the check still counts.
        return () => enter(ctx, account.uid, password);
    },

    async register(ctx, content) {
        const { channel, username, password } = credentials(content);
        if (!FORM.test(username) || !FORM.test(password) || username === password) refuse(TEXTS.accountForm);
        if (byName(ctx, channel, username)) refuse(TEXTS.accountTaken);
        const kept = await protect(password);
        return () => {
            // Two requests for one name can both pass the first test while protect runs; the later
            // one stops here.
            if (byName(ctx, channel, username)) refuse(TEXTS.accountTaken);
            return enter(ctx, addAccount(ctx, channel, username, kept), password);
        };
    },

    /** The credential comes twice; the reply holds one of our own, with which "login" works from then on. */
    async login_third(ctx, content) {
        const { channel, password: proof } = credentials(content);
        // On channel 200 the proof is a pass from rz_check_login. Other channels ask identify; if
        // that is not configured, the name is undefined and the login is refused.
        const username = channel === SDK_CHANNEL ? usePass(ctx, proof) : await ctx.settings.identify?.(channel, proof, "");
        if (!username) return refuse(TEXTS.closedLogin);
        const credential = newToken();
        const kept = await protect(credential);
        return () => {
            const uid = byName(ctx, channel, username)?.uid ?? addAccount(ctx, channel, username, kept);
            // Replaces the credential of an existing account, so the one from the previous
            // login_third no longer works. For a new account it writes the same value again.
            ctx.store.run("UPDATE account SET password = ? WHERE uid = ?", kept, uid);
            return enter(ctx, uid, credential);
        };
    },

    /** Gives a one-time pass in place of the uid, which everybody could know. */
    async rz_check_login(ctx, content) {
        const { token, uid } = asRecord(content);
        const name = await ctx.settings.identify?.(SDK_CHANNEL, asText(token, 2000), asText(uid));
        if (!name) return () => JSON.stringify({ status: 0, uid: "" });
        const pass = newToken();
        ctx.world.passes.set(pass, { name, until: ctx.now + 5 * MINUTE });
        return () => JSON.stringify({ status: 1, uid: pass });
    },
};

/** What needs no session and no slow check. */
export const doorRoutes: Routes = {
    getversion: ctx => ({
        ver: ctx.settings.version,
        ...Object.fromEntries(ctx.rules.rows("channel").map(row => [`download${row.id}`, 0])),
    }),

    login_uid(ctx, content) {
        if (!ctx.settings.developers.includes(ctx.visitor.address)) refuse(TEXTS.staff);
        return enter(ctx, asWhole(content), "");
    },

    /** Keeps the age; name and number are forgotten. */
    cert_submit(ctx, content) {
        const { idNum, name, uid } = asRecord(content);
        // A missing ticket is refused first, so that a uid of 0 cannot match it.
        if (!ctx.visitor.ticket || asWhole(uid) !== ctx.visitor.ticket) refuse(TEXTS.ticket);
        const age = ageOf(asText(idNum), ctx.now);
        if (!asText(name).trim() || !age) refuse(TEXTS.certificate);
        ctx.store.run("UPDATE account SET age = ? WHERE uid = ?", age, ctx.visitor.ticket);
    },

    /** An age on the client's word, and a check that no client asks for. */
    update_cert: () => refuse(TEXTS.closedLogin),
    check_login_info: () => refuse(TEXTS.closedLogin),
};

function credentials(content: unknown): { channel: number; username: string; password: string } {
    const { channel, username, password } = asRecord(content);
    // The limit is far above the 12 characters of FORM because login_third receives its proof as
    // the password.
    return { channel: asWhole(channel), username: asText(username, 2000), password: asText(password, 2000) };
}

function addAccount(ctx: Context, channel: number, username: string, password: string): number {
    const last = ctx.store.get<{ uid: number | null }>("SELECT max(uid) AS uid FROM account")?.uid ?? 0;
    // An empty table gives null, hence 0, and the first uid is 10001; after 10005 comes 10006.
    const uid = Math.max(FIRST_UID, last + 1);
    // With certification on, the age stays 0 until cert_submit stores a proved one.
    const age = ctx.settings.certification ? 0 : 18;
    ctx.store.run(
        "INSERT INTO account(uid, channel, username, password, age, created) VALUES(?, ?, ?, ?, ?, ?)",
        ...[uid, channel, username, password, age, ctx.now],
    );
    return uid;
}

/**
 * The password is the plain text for the reply, as the row holds just its protected form. The
 * ticket comes after the lock test, so a locked account gets none.
 */
function enter(ctx: Context, uid: number, password: string) {
    const account = ctx.store.get<Account>("SELECT * FROM account WHERE uid = ?", uid) ?? refuse(TEXTS.noPlayer);
    if (account.locked) refuse(TEXTS.locked);
    giveTicket(ctx, uid);
    const { channel, age, username, access_lv } = account;
    return { channel, age, username, password, uid, access_lv };
}

function usePass(ctx: Context, pass: string): string | null {
    const known = ctx.world.passes.get(pass);
    // Deleted before the expiry is tested, so a pass is used up by its first try, even a late one.
    ctx.world.passes.delete(pass);
    return known && known.until > ctx.now ? known.name : null;
}
