import { num } from "../../src/config/cells";
import type { Context } from "../Context";
import { foundGuild } from "../guilds";
import type { Rules } from "../Rules";
import type { World } from "../World";
import { type BotLord, FIRST_BOT, levelOf, ratingOf } from "./BotLord";

const GUILDS = [
    { name: "桃园茶馆", notice: "来了就坐，茶管够，仗一起打。", members: [19, 11, 8, 5] },
    { name: "江东渔会", notice: "上午捞鱼，下午捞人。新人优先。", members: [17, 12, 6, 3] },
    { name: "卧龙书院", notice: "今日功课：打一关，捐一次，早点睡。", members: [15, 10, 7, 2] },
];
const lords = new WeakMap<World, BotLord[]>();

/** The same lords live on every server; their uid tells their place in the list. */
export function botLords(world: World): BotLord[] {
    let list = lords.get(world);
    if (!list) {
        list = world.settings.lords(world.rules);
        lords.set(world, list);
    }
    return list;
}

/** The first player of a server finds lords, guilds and boards in it. */
export function populate(ctx: Context): void {
    const { store, sid, now } = ctx;
    if (store.get("SELECT 1 FROM role WHERE uid = ? AND sid = ?", FIRST_BOT, sid)) return;
    const bots = botLords(ctx.world);
    for (const [i, bot] of bots.entries()) {
        const { base } = bot.main;
        store.run(
            "INSERT OR IGNORE INTO role(uid, sid, nickname, level, vip, created, bot) VALUES(?, ?, ?, ?, ?, ?, 1)",
            ...[FIRST_BOT + i, sid, bot.nickname, base[0], base[3], now],
        );
        store.run("INSERT OR REPLACE INTO bot_lord VALUES(?, ?, ?)", FIRST_BOT + i, sid, JSON.stringify(bot.main));
    }
    for (const { name, notice, members } of GUILDS) {
        const guild = foundGuild(ctx, name, FIRST_BOT + members[0], notice);
        for (const [place, i] of members.entries()) {
            if (!bots[i]) continue;
            const skin = JSON.stringify([skinOf(ctx.rules, bots[i].main.hero[0]?.[0][0] ?? 0)]);
            store.run(
                "INSERT OR REPLACE INTO guild_member VALUES(?, ?, ?, ?, ?, ?, ?, ?)",
                ...[sid, FIRST_BOT + i, guild, place ? 3 : 1, levelOf(bots[i]) * 10, ratingOf(bots[i], 10), skin, now],
            );
        }
    }
}

export const skinOf = (rules: Rules, hero: number): number => num(rules.row("role", hero)?.skin_id) || hero;
