/*
 * Lists and sends mail and pays out what is attached to mails and gift codes. Both kinds of reward
 * go through give, which gets a key, a refusal text, an end time and a function that yields the
 * attachment. A mail leaves the list once its claim is marked as saved or its age reaches LIFE.
 */
import type { Good } from "../src/config/ids/Good";
import type { MailRecord } from "../src/net/api/goods";
import type { Context, Routes } from "./Context";
import { DAY, dateText } from "./days";
import { give } from "./grants";
import type { Rules } from "./Rules";
import { asText, asWhole } from "./read";
import { refuse } from "./refuse";
import { ownRole } from "./saves";
import { TEXTS } from "./texts";

const LIFE = 7 * DAY;

interface Mail {
    id: number;
    title: string;
    content: string;
    append: string;
    created: number;
}

/** Mail to everyone has uid 0, and sid 0 when it goes to all servers. */
const MINE = "((uid = ? AND sid = ?) OR (uid = 0 AND sid IN (0, ?))) AND created > ?";

/** The mail that can still be taken. */
export function mailList(ctx: Context): MailRecord[] {
    // A claim with saved = 0 does not hide its mail, so a reward that never reached a save can be
    // asked for again.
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
export function isAttachment(rules: Rules, append: string): boolean {
    const known = (id: Good) => rules.row("good", id) || rules.row("equip", id) || !rules.rows("good").length;
    // For "5&10|7&1" parseInt stops at the ampersand, so ids 5 and 7 are looked up. Without rows
    // for goods, each well-formed id passes.
    return append.split("|").every(entry => /^[1-9]\d{0,8}&[1-9]\d{0,8}$/.test(entry) && known(Number.parseInt(entry, 10)));
}

export const mailRoutes = {
    mail_reward(ctx, content) {
        ownRole(ctx);
        const id = asWhole(content);
        const mail =
            ctx.store.get<Mail>(`SELECT * FROM mail WHERE id = ? AND ${MINE}`, id, ctx.uid, ctx.sid, ctx.sid, ctx.now - LIFE) ??
            refuse(TEXTS.mail);
        return give(ctx, ["mail", String(id)], TEXTS.mail, mail.created + LIFE, () => mail.append);
    },

    exchange(ctx, content) {
        ownRole(ctx);
        const code = asText(content).trim().toUpperCase();
        // Stands before the lookup, so that wrong codes count as well.
        ctx.pace("guess");
        const gift =
            ctx.store.get<{ append: string; ends: number; left: number }>(
                'SELECT append, ends, total - used AS "left" FROM gift_code WHERE code = ? AND starts <= ? AND ends > ?',
                ...[code, ctx.now, ctx.now],
            ) ?? refuse(TEXTS.code);
        // The use is counted inside the function handed to give, together with the check that any
        // are left.
        const append = give(ctx, ["code", code], TEXTS.codeUsed, gift.ends, () => {
            if (gift.left <= 0) refuse(TEXTS.code);
            ctx.store.run("UPDATE gift_code SET used = used + 1 WHERE code = ?", code);
            return gift.append;
        });
        // Reached only when give did not refuse; a valid code clears the guesses.
        ctx.world.paces.forget("guess", ctx.who);
        return append;
    },

    // Deletes nothing; mail disappears through mailList's own conditions.
    mail_remove: () => "",
} satisfies Partial<Routes>;
