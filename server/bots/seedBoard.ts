import { num } from "../../src/config/cells";
import { seasonOf } from "../boards";
import { townShare } from "../boss";
import type { Context } from "../Context";
import { hourOf } from "../days";
import type { Rules } from "../Rules";
import type { World } from "../World";
import { type BotLord, FIRST_BOT, levelOf, ratingOf } from "./BotLord";
import { makeBird } from "./makeBird";
import { botLords, skinOf } from "./populate";
import { heroRating } from "./seedLords";

const NOON = 12;
const seeded = new WeakMap<World, Set<string>>();

/** The bots' entries of a board, moved on every hour as if they had played. */
export function seedBoard(ctx: Context, index: number): void {
    const season = seasonOf(index, ctx.now);
    const done = seeded.get(ctx.world) ?? new Set();
    seeded.set(ctx.world, done);
    const key = `${index} ${ctx.sid} ${season} ${season && hourOf(ctx.now)}`;
    if (done.has(key)) return;
    for (const [i, bot] of botLords(ctx.world).entries()) {
        const entry = bot.main.hero.length ? MAKERS[index](ctx, bot, i) : null;
        if (!entry || entry.score < 1) continue;
        const extra = JSON.stringify(entry.extra);
        ctx.store.run(
            "INSERT OR REPLACE INTO board VALUES(?, ?, ?, ?, ?, ?, ?, ?)",
            ...[index, ctx.sid, season, FIRST_BOT + i, Math.floor(entry.score), extra, extra, ctx.now],
        );
    }
    ctx.store.after(() => done.add(key));
}

interface Made {
    score: number;
    extra: unknown[];
}

/** How far bot i has come in the day's fights: 0 before noon, 1 in the evening. */
const played = (ctx: Context): number => Math.min(1, Math.max(0, (hourOf(ctx.now) - NOON) / 8));
const winRate = (i: number): number => 35 + ((i * 17) % 40);
const best = (bot: BotLord): [rating: number, role: number] => {
    const top = Math.max(...bot.ratings);
    return [top, bot.main.hero[bot.ratings.indexOf(top)][0][0]];
};
const floors = (bot: BotLord): number => Math.floor(levelOf(bot) * 0.8);

/** By board index. */
const MAKERS: ((ctx: Context, bot: BotLord, i: number) => Made | null)[] = [
    (_, bot) => ({ score: ratingOf(bot, 10), extra: [bot.nickname, levelOf(bot), ...best(bot), "", ""] }),
    (ctx, bot, i) => {
        const team = (from: number) =>
            bot.main.hero
                .slice(from, from + 5)
                .map(([[id, , star]], n) => `${id}&${star}&${bot.ratings[from + n]}&${skinOf(ctx.rules, id)}`)
                .join("|");
        const skin = skinOf(ctx.rules, bot.main.hero[0][0][0]);
        const extra = [bot.nickname, skin, "1&2&3&0", team(0), team(5), "", "", levelOf(bot)];
        return { score: 100 + played(ctx) * ((i * 53) % 300), extra };
    },
    (ctx, bot, i) => {
        const health = num(ctx.rules.rows("server_boss").findLast(row => num(row.open) >= 1)?.hp);
        return { score: (health * townShare(ctx.now) * (i + 1)) / 210, extra: [bot.nickname, ratingOf(bot, 10), "", ""] };
    },
    (ctx, bot, i) => {
        const score = (ctx.rules.define("BIRD_PK_SCORE")[1] ?? 100) + i * 25;
        const bird = makeBird(ctx.rules, i, 1 + Math.floor(levelOf(bot) / 8));
        return bird ? { score, extra: [bot.nickname, winRate(i), segmentOf(ctx.rules, "bird_segment", score), bird] } : null;
    },
    (_, bot) => dungeon(bot, Math.floor(levelOf(bot) / 4)),
    (_, bot) => dungeon(bot, Math.floor(levelOf(bot) / 3)),
    (_, bot) => ({
        score: 100_000 * floors(bot) + 0.01 * best(bot)[0],
        extra: [bot.nickname, levelOf(bot), ...best(bot), floors(bot), "", ""],
    }),
    (ctx, bot, i) => {
        const pets = ctx.rules.rows("pet");
        const worth = Math.floor(heroRating(levelOf(bot)) / 2);
        if (!pets.length || levelOf(bot) < 30) return null;
        return { score: worth * 2, extra: [bot.nickname, levelOf(bot), worth, num(pets[i % pets.length].id), "", ""] };
    },
    (ctx, bot, i) => {
        const score = (ctx.rules.define("SOLO_SCORE")[0] ?? 1000) + played(ctx) * ((i * 37) % 200);
        const heroes = bot.main.hero.slice(0, 5).map(([[id]]) => id);
        return { score, extra: [bot.nickname, winRate(i), segmentOf(ctx.rules, "solo_segment", i * 20), heroes] };
    },
];

const dungeon = (bot: BotLord, stage: number): Made => ({
    score: best(bot)[0] + 10_000_000 * stage,
    extra: [bot.nickname, ...best(bot), stage],
});

/** The highest segment that a score reaches, 0 for none. */
export const segmentOf = (rules: Rules, table: "bird_segment" | "solo_segment", score: number): number =>
    num(rules.rows(table).findLast(row => num(row.need) <= score)?.id);
