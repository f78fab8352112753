/*
 * Logs players in on a server, creates their role and keeps their saved documents. The role row
 * holds the values that others see and counts the saves, while the save table holds the texts
 * under that count. Both createstore and savestore pass through keepSave, which checks a document
 * before anything is written. An accepted savestore also settles the session's claims and granted
 * orders.
 */
import { num } from "../src/config/cells";
import { populate } from "./bots/populate";
import { Context, type Routes } from "./Context";
import { DAY, dateText, dayText } from "./days";
import { guildOf } from "./guilds";
import { mailList } from "./mail";
import { checkFree, checkName } from "./names";
import { closeOrders, paidTotal } from "./orders";
import { numbers } from "./Rules";
import { asRecord, asText, asWhole } from "./read";
import { refuse } from "./refuse";
import type { Store } from "./Store";
import { endSessions, findSession, openSession } from "./sessions";
import { TEXTS } from "./texts";

const KEPT = 5;
const HISTORY = 7 * DAY;

export interface Role {
    uid: number;
    sid: number;
    nickname: string;
    level: number;
    vip: number;
    vip_exp: number;
    sub_month: number;
    sub_forever: number;
    sub_grow: number;
    sub_hell: number;
    created: number;
    saves: number;
    bot: number;
}

/**
 * The server is taken from the context, so another uid is looked up on the caller's own server.
 */
export const findRole = (ctx: Context, uid = ctx.uid): Role | null =>
    ctx.store.get<Role>("SELECT * FROM role WHERE uid = ? AND sid = ?", uid, ctx.sid);

export const ownRole = (ctx: Context): Role => findRole(ctx) ?? refuse(TEXTS.role);

/** The last document of a player, exactly as he sent it. */
export const lastSave = (store: Store, uid: number, sid: number): string | null =>
    store.get<{ data: string }>("SELECT data FROM save WHERE uid = ? AND sid = ? ORDER BY no DESC LIMIT 1", uid, sid)?.data ?? null;

export const loginRoutes: Routes = {
    loginstore(ctx, content) {
        const { sid: server, uid: account } = asRecord(content);
        const sid = asWhole(server);
        const uid = asWhole(account);
        // Uid 0 is refused before the comparison, so it cannot match a ticket of 0.
        if (!uid || uid !== ctx.visitor.ticket) refuse(TEXTS.ticket);
        const { channel, locked } = ctx.store.get<{ channel: number; locked: number }>("SELECT * FROM account WHERE uid = ?", uid)!;
        if (locked) refuse(TEXTS.locked);
        const rows = ctx.rules.rows("server");
        // Without rows in the server table, any server number is accepted.
        if (rows.length && !rows.some(row => num(row.sid) === sid && numbers(row.channel).includes(channel))) refuse(TEXTS.server);
        // Must come before openSession: it is given the uid but no token to spare.
        endSessions(ctx, uid, TEXTS.elsewhere);
        const token = openSession(ctx, "player", uid, sid);
        // The steps below need the player's uid and sid, which the new session supplies.
        const inside = new Context(ctx.world, findSession(ctx.world, token)!, ctx.visitor);
        populate(inside);
        const store = storeOf(inside);
        // Without a role the reply has no store and an empty mail list.
        return { mail: store ? mailList(inside) : [], token, union_id: guildOf(inside), ...(store && { store }) };
    },
};

export const saveRoutes: Routes = {
    /** Sent again after a lost reply, the same role is a success. */
    createstore(ctx, content) {
        const { nickname: wanted, data } = asRecord(content);
        const text = asText(data, Number.POSITIVE_INFINITY);
        const nickname = checkName(ctx, wanted);
        const role = findRole(ctx);
        // A repeat must match in both name and document; it then skips the insert and gets the
        // mail list.
        if (role && (role.nickname !== nickname || lastSave(ctx.store, ctx.uid, ctx.sid) !== text)) refuse(TEXTS.roleExists);
        if (!role) {
            checkFree(ctx, nickname);
            // The role comes first, because keepSave refuses when its update finds no row.
            ctx.store.run("INSERT INTO role(uid, sid, nickname, created) VALUES(?, ?, ?, ?)", ctx.uid, ctx.sid, nickname, ctx.now);
            keepSave(ctx, text);
        }
        return mailList(ctx);
    },

    savestore(ctx, content) {
        const text = asText(content, Number.POSITIVE_INFINITY);
        const { vipExp } = keepSave(ctx, text);
        // Runs after keepSave has accepted the document, so a refused save leaves the claims open.
        ctx.store.run("UPDATE claim SET saved = 1 WHERE session = ? AND saved = 0", ctx.session.hash);
        closeOrders(ctx, vipExp);
    },

    /** Only the reply's time stamp counts. */
    getstamp: () => "",
};

/** Replaces the document; the last five stay, and the last one of each day for a week. */
export function keepSave(ctx: Context, text: string): { vipExp: number } {
    const { uid, sid, now } = ctx;
    const { level, vip, vipExp } = summary(text, uid);
    const changed = ctx.store.run(
        "UPDATE role SET saves = saves + 1, level = ?, vip = ?, vip_exp = ? WHERE uid = ? AND sid = ?",
        ...[level, vip, vipExp, uid, sid],
    );
    if (!changed) refuse(TEXTS.role);
    // Read back after the update, as the raised count is the number of the new save.
    const { saves } = ownRole(ctx);
    ctx.store.run("INSERT INTO save VALUES(?, ?, ?, ?, ?, ?)", uid, sid, saves, now, dayText(now), text);
    // With 12 saves, numbers 8 to 12 stay. Number 7 goes if it is over a week old or number 8 is
    // from the same day. Once a save's successor is gone, the subquery gives null and age alone
    // decides.
    ctx.store.run(
        `DELETE FROM save WHERE uid = ? AND sid = ? AND no <= ? AND (time < ? OR day =
            (SELECT next.day FROM save next WHERE next.uid = save.uid AND next.sid = save.sid AND next.no = save.no + 1))`,
        ...[uid, sid, saves - KEPT, now - HISTORY],
    );
    return { vipExp };
}

/** What others see of a document; refuses one that could not be loaded again. */
function summary(text: string, uid: number): { level: number; vip: number; vipExp: number } {
    try {
        const { uid: owner, lord, mark } = JSON.parse(text);
        // Missing parts throw here and end in the same refusal as broken JSON.
        const [level, , , vip] = lord.main.base;
        // In "1&5|22&340" the experience is 340; the start or bar before 22 keeps 122 from
        // matching. Without such an entry it is 0.
        if (Number(owner) === uid && Array.isArray(lord.main.hero) && Number.isFinite(level))
            return { level, vip: Number(vip) || 0, vipExp: Number(/(?:^|\|)22&([\d.]+)/.exec(mark)?.[1] ?? 0) };
    } catch {
        // told below
    }
    // Stands outside the try, whose catch would swallow the refusal.
    return refuse(TEXTS.save);
}

function storeOf(ctx: Context) {
    // Null tells loginstore that there is no role yet.
    const role = findRole(ctx);
    if (!role) return null;
    const { nickname, sub_month, sub_forever, sub_grow, sub_hell, created } = role;
    const flags = { sub_month, sub_forever, sub_grow, sub_hell };
    return { nickname, max_pay: paidTotal(ctx), ...flags, create_time: dateText(created), data: lastSave(ctx.store, ctx.uid, ctx.sid) };
}
