import type { Context, Routes } from "./Context";
import { DAY, dateText } from "./days";
import type { Rules } from "./Rules";
import { asText, asWhole } from "./read";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

const LIFE = 7 * DAY;

interface Mail {
    id: number;
    title: string;
    content: string;
    append: string;
    created: number;
}

interface Claim {
    session: string;
    reply: string;
    saved: number;
}

/** Mail to everyone has uid 0, and sid 0 when it goes to all servers. */
const MINE = "((uid = ? AND sid = ?) OR (uid = 0 AND sid IN (0, ?))) AND created > ?";

/** The mail that can still be taken. */
export function mailList(ctx: Context): object[] {
    const mails = ctx.store.all<Mail>(
        `SELECT * FROM mail WHERE ${MINE} AND NOT EXISTS
            (SELECT 1 FROM claim WHERE claim.uid = ? AND claim.sid = ? AND kind = 'mail' AND ref = mail.id AND saved = 1) ORDER BY id DESC LIMIT 200`,
        ...[ctx.uid, ctx.sid, ctx.sid, ctx.now - LIFE, ctx.uid, ctx.sid],
    );
    return mails.map(({ id, title, content, append, created }) => ({ id, title, content, append, create_time: dateText(created) }));
}

export function sendMail(
    ctx: Pick<Context, "store" | "now">,
    sid: number,
    uid: number,
    title: string,
    content: string,
    append: string,
): void {
    ctx.store.run(
        "INSERT INTO mail(sid, uid, title, content, append, created) VALUES(?, ?, ?, ?, ?, ?)",
        ...[sid, uid, title, content, append, ctx.now],
    );
}

/** Good and equipment ids with whole amounts above 0: anything else would reach the player as nothing. */
export function checkAttachment(rules: Rules, value: unknown): string {
    const append = asText(value, 2000);
    const known = (id: number) => rules.row("good", id) || rules.row("equip", id) || !rules.rows("good").length;
    if (!append.split("|").every(entry => /^[1-9]\d{0,8}&[1-9]\d{0,8}$/.test(entry) && known(Number.parseInt(entry, 10))))
        refuse(TEXTS.attachment);
    return append;
}

export const mailRoutes: Routes = {
    mail_reward(ctx, content) {
        const id = asWhole(content);
        return claim(ctx, "mail", String(id), TEXTS.mail, () => {
            const mail = ctx.store.get<Mail>(`SELECT * FROM mail WHERE id = ? AND ${MINE}`, id, ctx.uid, ctx.sid, ctx.sid, ctx.now - LIFE);
            return mail?.append ?? refuse(TEXTS.mail);
        });
    },

    exchange(ctx, content) {
        const code = asText(content).trim().toUpperCase();
        const key = `code ${ctx.uid}`;
        ctx.world.guesses.begin(key, ctx.now);
        const append = claim(ctx, "code", code, TEXTS.codeUsed, () => {
            const gift = ctx.store.get<{ append: string }>(
                "SELECT append FROM gift_code WHERE code = ? AND starts <= ? AND ends > ? AND used < total",
                ...[code, ctx.now, ctx.now],
            );
            if (!gift) return refuse(TEXTS.code);
            ctx.store.run("UPDATE gift_code SET used = used + 1 WHERE code = ?", code);
            return gift.append;
        });
        ctx.world.guesses.succeed(key);
        return append;
    },

    mail_remove: () => "",
};

/**
 * Gives something once. The client saves what it got right after, so until a save has arrived the reply may have been lost:
 * the same session gets the same answer again, and a later session may ask anew.
 */
function claim(ctx: Context, kind: string, ref: string, gone: string, first: () => string): string {
    const where = "uid = ? AND sid = ? AND kind = ? AND ref = ?";
    const key = [ctx.uid, ctx.sid, kind, ref] as const;
    const known = ctx.store.get<Claim>(`SELECT * FROM claim WHERE ${where}`, ...key);
    if (known) {
        if (known.saved && known.session !== ctx.session.hash) refuse(gone);
        ctx.store.run(`UPDATE claim SET session = ?, saved = 0 WHERE ${where}`, ctx.session.hash, ...key);
        return known.reply;
    }
    const reply = first();
    ctx.store.run("INSERT INTO claim VALUES(?, ?, ?, ?, ?, ?, 0, ?)", ...key, ctx.session.hash, reply, ctx.now);
    return reply;
}
