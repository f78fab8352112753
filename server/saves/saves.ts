import { num } from "../../src/config/cells";
import type { StoreRecord } from "../../src/net/api/store";
import { isOldEnough } from "../accounts/ageOf";
import { checkFree, checkName, nameKey } from "../accounts/names";
import { endSessions, findSession, openSession, prolongSession, ticketUid } from "../accounts/sessions";
import { networkOf } from "../accounts/visitors";
import { populate } from "../bots/populate";
import { Context, type Routes } from "../Context";
import { DAY, dateText, dayText } from "../days";
import { guildOf } from "../guilds/guilds";
import { numbers } from "../Rules";
import { asRecord, asText, asWhole, parseJson } from "../read";
import { refuse } from "../refuse";
import type { Store } from "../Store";
import { TEXTS } from "../texts";
import { settleGrants } from "./grants";
import { mailList } from "./mail";
import { paidTotal } from "./orders";

/** Bytes of a save document; the largest that play can reach has a third of them. */
const LONGEST = 128 << 10;
const KEPT = 5;
const HISTORY = 7 * DAY;

export interface Role {
    uid: number;
    sid: number;
    nickname: string;
    level: number;
    vip: number;
    sub_month: number;
    sub_forever: number;
    sub_grow: number;
    sub_hell: number;
    created: number;
    saves: number;
    bot: number;
}

export const findRole = (ctx: Context, uid = ctx.uid): Role | null =>
    ctx.store.get<Role>("SELECT * FROM role WHERE uid = ? AND sid = ?", uid, ctx.sid);

export const ownRole = (ctx: Context): Role => findRole(ctx) ?? refuse(TEXTS.role);

/** A player's latest save document, exactly as received. */
export const lastSave = (store: Store, uid: number, sid: number): string | null =>
    store.get<{ data: string }>("SELECT data FROM save WHERE uid = ? AND sid = ? ORDER BY no DESC LIMIT 1", uid, sid)?.data ?? null;

export const loginRoutes = {
    loginstore(ctx, content) {
        const { sid: server, ...ticket } = asRecord(content);
        const sid = asWhole(server);
        const uid = ticketUid(ctx, ticket);
        const account = ctx.store.get<Record<"channel" | "locked" | "age", number>>(
            "SELECT channel, locked, age FROM account WHERE uid = ?",
            uid,
        );
        const { channel, locked, age } = account ?? refuse(TEXTS.noPlayer);
        if (locked) refuse(TEXTS.locked);
        if (!isOldEnough(ctx.settings, age)) refuse(TEXTS.uncertified);
        ctx.world.paces.count("enter", `to ${uid}`, ctx.now);
        ctx.world.paces.count("login", `${networkOf(ctx.visitor.address)} in`, ctx.now);
        const rows = ctx.rules.rows("server");
        if (rows.length && !rows.some(row => num(row.sid) === sid && numbers(row.channel).includes(channel))) refuse(TEXTS.server);
        endSessions(ctx, uid, TEXTS.elsewhere);
        const token = openSession(ctx, "player", uid, sid);
        const inside = new Context(ctx.world, findSession(ctx.world, token)!);
        populate(inside);
        const store = storeOf(inside);
        return { mail: store ? mailList(inside) : [], token, union_id: guildOf(inside), ...(store && { store }) };
    },
} satisfies Partial<Routes>;

export const saveRoutes = {
    /** Idempotent, as the reply may have been lost. */
    createstore(ctx, content) {
        const { nickname: wanted, data } = asRecord(content);
        const text = asDocument(data);
        const nickname = checkName(ctx, wanted);
        const role = findRole(ctx);
        if (role && (role.nickname !== nickname || lastSave(ctx.store, ctx.uid, ctx.sid) !== text)) refuse(TEXTS.roleExists);
        if (!role) {
            checkFree(ctx, nickname);
            ctx.store.run(
                "INSERT INTO role(uid, sid, nickname, name_key, created) VALUES(?, ?, ?, ?, ?)",
                ...[ctx.uid, ctx.sid, nickname, nameKey(nickname), ctx.now],
            );
            ctx.store.run("UPDATE account SET played = 1 WHERE uid = ?", ctx.uid);
            keepSave(ctx, text);
        }
        return mailList(ctx);
    },

    /** A repeated save, or one that arrives after a newer one, is accepted but ignored. */
    savestore(ctx, content, { no, held }) {
        const { store, session } = ctx;
        const text = asDocument(content);
        ctx.pace("written", text.length);
        prolongSession(ctx);
        if (no !== undefined && !store.run("UPDATE session SET saves = ?1 WHERE hash = ?2 AND saves < ?1", asWhole(no), session.hash))
            return;
        keepSave(ctx, text);
        settleGrants(ctx, held);
    },

    /** Only the reply's timestamp is of interest. */
    getstamp: () => "",
} satisfies Partial<Routes>;

/** Puts a save in the place of the player's own, which is kept for a week, however often he saves. */
export const replaceSave = (ctx: Context, text: string): void => keepSave(ctx, text, "staff");

/**
 * Stores a new save. The last five are kept, of a lord's first day only one, as accounts cost nothing; so is the last one of each day, for a
 * week after the next has followed it.
 */
function keepSave(ctx: Context, text: string, day = dayText(ctx.now)): void {
    const { uid, sid, now } = ctx;
    const { level, vip } = summary(text, uid);
    if (!ctx.store.run("UPDATE role SET saves = saves + 1, level = ?, vip = ? WHERE uid = ? AND sid = ?", level, vip, uid, sid))
        refuse(TEXTS.role);
    const { saves, created } = ownRole(ctx);
    const kept = now - created < DAY ? 1 : KEPT;
    ctx.store.run("INSERT INTO save(uid, sid, no, time, day, data) VALUES(?, ?, ?, ?, ?, ?)", uid, sid, saves, now, day, text);
    ctx.store.run(
        `DELETE FROM save WHERE uid = ? AND sid = ? AND no <= ? AND (SELECT next.time < ? OR next.day = save.day FROM save next
            WHERE next.uid = save.uid AND next.sid = save.sid AND next.no > save.no ORDER BY next.no LIMIT 1)`,
        ...[uid, sid, saves - kept, now - HISTORY],
    );
}

function asDocument(value: unknown): string {
    const text = asText(value, LONGEST);
    return Buffer.byteLength(text) > LONGEST ? refuse(TEXTS.request) : text;
}

/** The level and VIP level in a document; refuses one that the client could not load. */
function summary(text: string, uid: number): { level: number; vip: number } {
    try {
        const { uid: owner, lord } = parseJson(text) as { uid: unknown; lord: { main: { base: number[]; hero: unknown } } };
        const [level, , , vip] = lord.main.base;
        if (Number(owner) === uid && Array.isArray(lord.main.hero) && Number.isFinite(level))
            return { level: shown(level), vip: shown(vip) };
    } catch {
        // refused below
    }
    return refuse(TEXTS.save);
}

const shown = (level: unknown): number => Math.min(999, Math.max(0, Math.floor(Number(level) || 0)));

function storeOf(ctx: Context): StoreRecord | null {
    const role = findRole(ctx);
    const data = lastSave(ctx.store, ctx.uid, ctx.sid);
    if (!role || data === null) return null;
    const { nickname, sub_month, sub_forever, sub_grow, sub_hell, created } = role;
    return { nickname, max_pay: paidTotal(ctx), sub_month, sub_forever, sub_grow, sub_hell, create_time: dateText(created), data };
}
