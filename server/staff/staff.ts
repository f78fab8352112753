/*
 * Serves the tools of the game masters: login, letters, ranking, locks, copies of saves and the
 * chat. staffLogin checks the password and opens a session of kind gm. supervise decides whether a
 * session may use staff functions and logs the request. The handlers in staffRoutes read their
 * fields through asRecord, asWhole and asText and call refuse, which throws, on bad input. Letters
 * take one path: letter checks the content, mailTo the addressees, and sendOnce leaves out
 * repeats.
 */
import type { Letter } from "../../src/net/api/staff";
import { checkPassword } from "../accounts/passwords";
import { endSessions, openSession } from "../accounts/sessions";
import { topEntries } from "../boards/boards";
import { Context, type Routes, type SlowRoutes } from "../Context";
import { DAY, HOUR, MINUTE } from "../days";
import { asRecord, asText, asWhole, plainText, type Said } from "../read";
import { refuse } from "../refuse";
import { restoreGrants } from "../saves/grants";
import { isAttachment, sendMail } from "../saves/mail";
import { lastSave, replaceSave } from "../saves/saves";
import { TEXTS } from "../texts";

/**
 * The client sends a position in this list, so the order matters: 0 is two hours, 4 is thirty
 * days.
 */
const MUTES = [2 * HOUR, DAY, 3 * DAY, 7 * DAY, 30 * DAY];
/** For this long the same letter to the same players is one that was sent again because its answer had been lost. */
const REPEATED = 10 * MINUTE;

export const staffLogin = {
    async gm_login(ctx, content) {
        const record = asRecord(content);
        const username = asText(record.username);
        const staff = ctx.store.get<{ password: string; sid: number }>("SELECT password, sid FROM gm WHERE username = ?", username);
        // An unknown name passes null instead of a stored password. The line below relies on this
        // call having thrown in that case, as it reads staff without a further check.
        await checkPassword(ctx, `gm ${username}`, asText(record.password), staff?.password ?? null);
        return () => openSession(ctx, "gm", 0, staff!.sid, username);
    },
} satisfies Partial<SlowRoutes>;

/** Refuses all but staff and players with staff rights, and logs what they do. */
export function supervise(ctx: Context, route: string, content: unknown): void {
    // Sessions of other kinds than player have rights by their kind. For a player the account
    // decides at each request, so a withdrawn right takes effect at once; a missing account counts
    // as no right.
    const { kind, uid, name } = ctx.session;
    const rights =
        kind === "player" ? ctx.store.get<{ access_lv: number }>("SELECT access_lv FROM account WHERE uid = ?", uid)?.access_lv : 1;
    if (!rights) refuse(TEXTS.staff);
    // Reached after the refusal above, so the log holds permitted requests. Content that is
    // undefined has no JSON form and is logged as empty text; longer content is cut at 1000
    // characters.
    ctx.store.run(
        "INSERT INTO gm_log(time, username, route, what) VALUES(?, ?, ?, ?)",
        ctx.now,
        name || String(uid),
        route,
        (JSON.stringify(content) ?? "").slice(0, 1000),
    );
}

export const staffRoutes = {
    gm_add_system_mail(ctx, content) {
        sendOnce(ctx, 0, 0, letter(ctx, content));
    },

    gm_add_person_mail(ctx, content) {
        const { sid, uid } = asRecord(content);
        mailTo(ctx, asWhole(sid), [uid], letter(ctx, content));
    },

    gm_add_mass_mail(ctx, content) {
        const { sid, uidList } = asRecord(content);
        if (!Array.isArray(uidList) || !uidList.length) return refuse(TEXTS.request);
        mailTo(ctx, asWhole(sid), uidList, letter(ctx, content));
    },

    gm_rank: (ctx, content) => topEntries(ctx, asWhole(content), 100, "extra"),

    gm_rank_black(ctx, content) {
        const { rankID, uid } = asRecord(content);
        // The server is that of the session, not one named in the request. Both statements share
        // this key, so its order must match their columns.
        const key = [asWhole(rankID), ctx.sid, asWhole(uid)];
        ctx.store.run("INSERT OR IGNORE INTO board_black(idx, sid, uid) VALUES(?, ?, ?)", ...key);
        ctx.store.run("DELETE FROM board WHERE idx = ? AND sid = ? AND uid = ?", ...key);
    },

    gm_forbid(ctx, content) {
        const { uid: account, lock } = asRecord(content);
        const uid = asWhole(account);
        // Only the number 1 locks; any other value unlocks. No changed row means there is no such
        // account.
        if (!ctx.store.run("UPDATE account SET locked = ? WHERE uid = ?", lock === 1 ? 1 : 0, uid)) refuse(TEXTS.noPlayer);
        if (lock === 1) endSessions(ctx, uid, TEXTS.locked);
    },

    /**
     * Ends the target's session first, as its next save would overwrite the copy. The replaced save stays in the history, and whatever the
     * target was granted can be requested again, as the copy has none of it.
     */
    gm_copy(ctx, content) {
        const record = asRecord(content);
        const [fromSid, fromUid, sid, uid] = [record.from_sid, record.from_uid, record.to_sid, record.to_uid].map(asWhole);
        if (fromSid === sid && fromUid === uid) refuse(TEXTS.request);
        // Read before anything of the target is touched, so a missing source leaves the target's
        // session and save as they are.
        const text = lastSave(ctx.store, fromUid, fromSid) ?? refuse(TEXTS.noSave);
        endSessions(ctx, uid, TEXTS.session);
        // The staff member's session with the target's uid and server put in, so that the two
        // calls below work on the target.
        const target = new Context(ctx.world, { ...ctx.session, uid, sid }, ctx.visitor);
        restoreGrants(target, 0);
        // The save carries its owner's uid, which has to become the target's.
        replaceSave(target, JSON.stringify({ ...JSON.parse(text), uid }));
    },

    gm_set_topic(ctx, content) {
        ctx.store.run("INSERT OR REPLACE INTO setting(key, value) VALUES('topic', ?)", plainText(asText(content, 500)));
    },

    // Takes the newest 200 lines of all servers and channels, then turns them round so that the
    // oldest comes first.
    gm_chat_getall: ctx =>
        ctx.store
            .all<{ record: string }>("SELECT record FROM chat_line ORDER BY id DESC LIMIT 200")
            .reverse()
            .map(line => JSON.parse(line.record)),

    gm_chat_addblack(ctx, content) {
        const { uid, index } = asRecord(content);
        // A position outside the list yields undefined and is refused.
        const length = MUTES[asWhole(index)] ?? refuse(TEXTS.request);
        // Replaces a running mute instead of adding to it, so a shorter one can also cut it down.
        ctx.store.run("INSERT OR REPLACE INTO mute(uid, until) VALUES(?, ?)", asWhole(uid), ctx.now + length);
    },

    gm_chat_delblack(ctx, content) {
        if (!ctx.store.run("DELETE FROM mute WHERE uid = ?", asWhole(content))) refuse(TEXTS.notMuted);
    },
} satisfies Partial<Routes>;

type Written = [title: string, text: string, append: string];

/**
 * Checks a letter before any mail is written. The order of the result is that of the placeholders
 * in sendOnce and the last arguments of sendMail.
 */
function letter(ctx: Context, content: Said<Letter>): Written {
    const { title, content: text, append: goods } = asRecord(content);
    const append = asText(goods, 2000);
    if (!isAttachment(ctx.rules, append)) refuse(TEXTS.attachment);
    return [plainText(asText(title)), plainText(asText(text, 5000)), append];
}

/** Sends to all players or, if one is unknown, to none. */
function mailTo(ctx: Context, sid: number, uids: unknown[], mail: Written): void {
    // Checking and sending share one loop, so sending to none depends on the caller undoing the
    // earlier mails when refuse throws. Bots count as unknown.
    for (const value of uids) {
        const uid = asWhole(value);
        if (!ctx.store.get("SELECT 1 FROM role WHERE uid = ? AND sid = ? AND bot = 0", uid, sid)) refuse(`${TEXTS.noPlayer}（${uid}）`);
        sendOnce(ctx, sid, uid, mail);
    }
}

function sendOnce(ctx: Context, sid: number, uid: number, mail: Written): void {
    const same = "uid = ? AND sid = ? AND title = ? AND content = ? AND append = ? AND created > ?";
    // A mail has to match in all five fields to count as a repeat. One created at 12:00 holds back
    // its twin at 12:09 but not at 12:10. A uid listed twice in a mass letter thus gets one mail
    // as well.
    if (!ctx.store.get(`SELECT 1 FROM mail WHERE ${same}`, uid, sid, ...mail, ctx.now - REPEATED)) sendMail(ctx, sid, uid, ...mail);
}
