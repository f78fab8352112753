import type { Good } from "../../src/config/ids/Good";
import type { MailRecord } from "../../src/net/api/goods";
import type { Context, Routes } from "../Context";
import { DAY, dateText } from "../days";
import type { Rules } from "../Rules";
import { asText, asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { give } from "./grants";
import { ownRole } from "./saves";

const LIFE = 7 * DAY;

interface Mail {
    id: number;
    title: string;
    content: string;
    append: string;
    created: number;
}

/**
 * Mails whose goods can be taken, including expired ones whose goods were requested but are in no save yet. Mail to all players has
 * uid 0, and sid 0 if it is for all servers. CAST: an index on a text is not used for a number.
 */
const OPEN = `SELECT mail.* FROM mail
    LEFT JOIN claim ON claim.uid = ?1 AND claim.sid = ?2 AND kind = 'mail' AND ref = CAST(mail.id AS TEXT)
    WHERE ((mail.uid = ?1 AND mail.sid = ?2) OR (mail.uid = 0 AND mail.sid IN (0, ?2))) AND coalesce(saved, 0) = 0 AND (created > ?3 OR saved = 0)`;

/** The player's mails with an id above `known`, the latest first. */
export function mailList({ store, uid, sid, now }: Context, known = 0): MailRecord[] {
    const mails = store.all<Mail>(`${OPEN} AND mail.id > ?4 ORDER BY id DESC LIMIT 200`, uid, sid, now - LIFE, known);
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

/** Whether the text lists known goods with amounts above 0, or single pieces of equipment, as one entry brings no more. */
export function isAttachment(rules: Rules, append: string): boolean {
    const isGood = (id: Good) => rules.row("good", id) || !rules.rows("good").length;
    return append.split("|").every(entry => {
        const [id, amount] = /^[1-9]\d{0,8}&[1-9]\d{0,8}$/.test(entry) ? entry.split("&").map(Number) : [];
        return id && (isGood(id) || (rules.row("equip", id) && amount === 1));
    });
}

export const mailRoutes = {
    mail_reward(ctx, content) {
        ownRole(ctx);
        const id = asWhole(content);
        const mail = ctx.store.get<Mail>(`${OPEN} AND id = ?4`, ctx.uid, ctx.sid, ctx.now - LIFE, id) ?? refuse(TEXTS.mail);
        return give(ctx, ["mail", String(id)], TEXTS.mail, mail.created + LIFE, () => mail.append);
    },

    exchange(ctx, content) {
        ownRole(ctx);
        const code = asText(content).trim().toUpperCase();
        ctx.pace("guess");
        const gift =
            ctx.store.get<{ append: string; starts: number; ends: number; left: number }>(
                'SELECT append, starts, ends, total - used AS "left" FROM gift_code WHERE code = ?',
                code,
            ) ?? refuse(TEXTS.code);
        // the code exists, so it was not guessed, even if it is used up
        ctx.world.paces.forget("guess", ctx.who);
        return give(ctx, ["code", code], TEXTS.codeUsed, gift.ends, () => {
            if (gift.left <= 0 || ctx.now < gift.starts || ctx.now >= gift.ends) refuse(TEXTS.code);
            ctx.store.run("UPDATE gift_code SET used = used + 1 WHERE code = ?", code);
            return gift.append;
        });
    },

    mail_remove: () => "",
} satisfies Partial<Routes>;
