import { num } from "../../src/config/cells";
import type { Role } from "../../src/config/ids/Role";
import { UnionRank } from "../../src/net/api/UnionRank";
import { nameKey } from "../accounts/names";
import type { Context } from "../Context";
import { findGuild, foundGuild, type Guild, hasRoom } from "../guilds/guilds";
import type { Rules } from "../Rules";
import type { World } from "../World";
import { AFTER_BOTS, FIRST_BOT } from "./BotLord";

/** The guilds that bots lead. A branch has its number before `branch`, as its leader before `leader`. */
const GUILDS = [
    { name: "桃园茶馆", notice: "来了就坐，茶管够，仗一起打。", branch: "号店", leader: "号掌柜" },
    { name: "江东渔会", notice: "上午捞鱼，下午捞人。新人优先。", branch: "号船", leader: "号船长" },
    { name: "卧龙书院", notice: "今日功课：打一关，捐一次，早点睡。", branch: "号班", leader: "号班长" },
];
const MEMBERS = 4;
const populated = new WeakMap<World, Set<number>>();

/** Adds the bots and their guilds to a server. All servers have the same bots; `uid - FIRST_BOT` is their index in the list. */
export function populate(ctx: Context): void {
    const { store, sid, now, rules } = ctx;
    const done = populated.get(ctx.world) ?? new Set();
    populated.set(ctx.world, done);
    if (done.has(sid)) return;
    const isNew = !store.get("SELECT 1 FROM role WHERE uid = ? AND sid = ?", FIRST_BOT, sid);
    for (const [i, { nickname, main }] of rules.lords.entries()) {
        const uid = FIRST_BOT + i;
        store.run("INSERT OR IGNORE INTO role(uid, sid, nickname, created, bot) VALUES(?, ?, ?, ?, 1)", uid, sid, nickname, now);
        // the content may have changed; IGNORE: a player may have the name already
        store.run("UPDATE OR IGNORE role SET nickname = ?, name_key = ? WHERE uid = ? AND sid = ?", nickname, nameKey(nickname), uid, sid);
        store.run("UPDATE role SET level = ?, vip = ? WHERE uid = ? AND sid = ?", main.base[0], main.base[3], uid, sid);
    }
    if (isNew) foundGuilds(ctx);
    store.after(() => done.add(sid));
}

/** Spreads the bots over the guilds by strength; the strongest lead. */
function foundGuilds(ctx: Context): void {
    const joined = ctx.rules.lords.map((lord, i) => ({ ...lord, uid: FIRST_BOT + i })).filter(({ main }) => main.union);
    for (const [i, { name, notice }] of GUILDS.entries()) {
        const step = Math.max(1, Math.floor(joined.length / (GUILDS.length * MEMBERS)));
        const members = [...joined].reverse().filter((_, place) => place % (GUILDS.length * step) === i);
        if (!members.length) continue;
        const guild = foundGuild(ctx, name, members[0].uid, notice);
        for (const [place, { uid, main, rating, skin }] of members.slice(0, MEMBERS).entries())
            ctx.store.run(
                `INSERT OR REPLACE INTO guild_member(sid, uid, guild, level, merit, battlerate, extra, seen)
                    VALUES(?, ?, ?, ?, ?, ?, ?, ?)`,
                ...[ctx.sid, uid, guild, place ? 3 : 1, main.base[0] * 10, rating, JSON.stringify([skin]), ctx.now],
            );
    }
}

/** A guild led by a bot that has room for the player: when the newest is full, a branch is founded. Null where there are no bots. */
export function townGuild(ctx: Context): Guild | null {
    const newest = ctx.store.get<{ guild: number | null }>(
        `SELECT max(guild) AS guild FROM guild_member WHERE sid = ? AND uid BETWEEN ? AND ? AND level = ${UnionRank.LEADER}`,
        ...[ctx.sid, FIRST_BOT, AFTER_BOTS - 1],
    )?.guild;
    if (!newest) return null;
    const guild = findGuild(ctx, newest)!;
    return hasRoom(ctx, guild) ? guild : findGuild(ctx, foundBranch(ctx));
}

/** Founds the first branch whose names are free. Its leader is a new bot, who looks like one of the others. */
function foundBranch(ctx: Context): number {
    const { store, sid, now } = ctx;
    for (let i = 0; ; i++) {
        const { name, notice, branch, leader } = GUILDS[i % GUILDS.length];
        const no = 2 + Math.floor(i / GUILDS.length);
        const [title, nickname, uid] = [name + no + branch, no + leader, AFTER_BOTS - 1 - i];
        const isTaken =
            store.get("SELECT 1 FROM role WHERE sid = ? AND (name_key = ? OR uid = ?)", sid, nameKey(nickname), uid) ??
            store.get("SELECT 1 FROM guild WHERE sid = ? AND name_key = ?", sid, nameKey(title));
        if (isTaken) continue;
        const { main, rating, skin } = ctx.rules.lords[i % ctx.rules.lords.length];
        store.run(
            "INSERT INTO role(uid, sid, nickname, name_key, level, vip, created, bot) VALUES(?, ?, ?, ?, ?, ?, ?, 1)",
            ...[uid, sid, nickname, nameKey(nickname), main.base[0], main.base[3], now],
        );
        const guild = foundGuild(ctx, title, uid, notice);
        store.run("UPDATE guild_member SET battlerate = ?, extra = ? WHERE sid = ? AND uid = ?", rating, JSON.stringify([skin]), sid, uid);
        return guild;
    }
}

export const skinOf = (rules: Rules, hero: Role): number => num(rules.row("role", hero)?.skin_id) || hero;
