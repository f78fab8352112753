/*
 * Finds opponents for a player: five rivals for a duel, one opponent for the bird or solo board,
 * and the lord record behind a uid. Both searches seed the board first, then read its entries for
 * the current season, drop the caller and keep those near his strength or level. Gaps are filled
 * with generated shadows, so few matching entries still leave somebody to fight. Randomness comes
 * in only after the nearest candidates are chosen.
 */
import type { LordRecord } from "../src/model/lord/LordVO";
import { bannedBirds, birdOf } from "./birds";
import { BIRD, DUEL, DUEL_START, type Entry, entryOf, SOLO, seasonOf, topEntries } from "./boards";
import { FIRST_BOT } from "./bots/BotLord";
import { seedBoard } from "./bots/seedBoard";
import { birdShadow, duelShadow, readTeam, soloShadow } from "./bots/shadows";
import type { Context, Routes } from "./Context";
import { asRecord, asWhole } from "./read";
import { refuse } from "./refuse";
import { findRole, lastSave, ownRole } from "./saves";
import { TEXTS } from "./texts";

const RIVALS = 5;
/** At most so many rivals are other lords; the rest are the caller's shadows, who always fit him. */
const MOST_OTHERS = 3;
/** A fair rival's strength, measured by one's own. */
const FAIR = { least: 0.6, most: 1.12 };
/** Whoever has won nothing yet that day meets rivals whom he can beat. */
const FIRST = 0.87;

export const arenaRoutes: Routes = {
    duel_get_rival(ctx) {
        seedBoard(ctx, DUEL);
        const own = entryOf(ctx, DUEL);
        if (!own) return [];
        const strength = teamStrength(own);
        // Lowers only the upper limit: 1.12 * 0.87 is about 0.97, so without a gain over 100
        // points the stored lords offered are slightly weaker than the caller.
        const ease = own.score > DUEL_START.score ? 1 : FIRST;
        const others = ctx.store
            .all<Entry>(
                `SELECT uid AS value, score, shown AS extra FROM board WHERE idx = ? AND sid = ? AND season = ? AND uid <> ?
                    ORDER BY abs(score - ?) LIMIT 100`,
                ...[DUEL, ctx.sid, seasonOf(DUEL, ctx.now), ctx.uid, own.score],
            )
            .filter(entry => {
                const share = teamStrength(entry) / strength;
                return share >= FAIR.least && share <= FAIR.most * ease;
            });
        // Entries arrive nearest in score first, so the draw takes three at random from the nine
        // closest and repeated calls can differ.
        const rivals = shuffled(others.slice(0, 3 * MOST_OTHERS)).slice(0, MOST_OTHERS);
        // With three lords found, two shadows follow; with none, five. Shuffled places keep the
        // shadows of one answer on different places.
        for (const place of shuffled([0, 1, 2, 3, 4]).slice(0, RIVALS - rivals.length)) rivals.push(duelShadow(ctx, own, place, ease));
        return rivals.sort((a, b) => b.score - a.score);
    },

    rank_get_opponent(ctx, content) {
        const { index: board, rankNum } = asRecord(content);
        const index = asWhole(board);
        if (index !== BIRD && index !== SOLO) refuse(TEXTS.board);
        seedBoard(ctx, index);
        // A missing or non-positive rank becomes a huge one, which makes the bottom of the fetched
        // list the nearest.
        const place = typeof rankNum === "number" && rankNum > 0 ? Math.floor(rankNum) : Number.MAX_SAFE_INTEGER;
        // The test is built once, so the caller's own data is read once and not for each entry.
        const fair = index === SOLO ? fairLords(ctx) : fairBirds(ctx);
        // Ranks are taken before filtering, so distances refer to real places on the board.
        const near = topEntries(ctx, index, 1000)
            .map((entry, i) => ({ entry, distance: Math.abs(i + 1 - place) }))
            .filter(({ entry }) => entry.value !== ctx.uid && fair(entry))
            .sort((a, b) => a.distance - b.distance)
            .slice(0, 5);
        if (near.length) return near[Math.floor(Math.random() * near.length)].entry;
        return (index === SOLO ? soloShadow(ctx) : birdShadow(ctx)) ?? refuse(TEXTS.noOpponent);
    },

    /** Only the lord's record: nothing else of a save is anybody's business. */
    getplayerlord(ctx, content) {
        const uid = asWhole(content);
        // A uid outside the range of the listed bots gives undefined here and falls through to the
        // table, then to the saves.
        const bot = ctx.rules.lords[uid - FIRST_BOT];
        if (bot) return JSON.stringify(bot.main);
        const shadow = ctx.store.get<{ main: string }>("SELECT main FROM bot_lord WHERE uid = ? AND sid = ?", uid, ctx.sid);
        return shadow?.main ?? JSON.stringify(lordOf(ctx, uid) ?? refuse(TEXTS.noPlayer));
    },
};

/** The lord in a player's last save, without heroes that no client could build. */
export function lordOf(ctx: Context, uid: number): LordRecord | null {
    const text = lastSave(ctx.store, uid, ctx.sid);
    if (!text) return null;
    const main: LordRecord = JSON.parse(text).lord.main;
    // Entries without an id array, or with an id that the rules lack, are dropped before the
    // record goes to another client.
    main.hero = main.hero.filter(hero => Array.isArray(hero?.[0]) && ctx.rules.has("hero", hero[0][0]));
    return main;
}

export const shuffled = <T>(list: readonly T[]): T[] =>
    list
        .map(one => ({ one, order: Math.random() }))
        .sort((a, b) => a.order - b.order)
        .map(({ one }) => one);

/** The ratings of both duel teams. */
function teamStrength({ extra }: Entry): number {
    // Positions 3 and 4 are the two "team" extras of the duel board and must stay in step with
    // BOARDS.
    const [, , , main, second] = JSON.parse(extra);
    // At least 1, as the caller's strength is used as a divisor.
    return Math.max(
        1,
        [main, second].flatMap(team => readTeam(team)).reduce((sum, hero) => sum + hero.rating, 0),
    );
}

function fairLords(ctx: Context): (entry: Entry) => boolean {
    const own = ownRole(ctx).level;
    // The tolerance widens with level: 5 levels at level 10, 13 at level 50.
    const reach = 3 + own * 0.2;
    return ({ value }) => Math.abs((findRole(ctx, value)?.level ?? 0) - own) <= reach;
}

/** A bird of about one's own level, and one that may fight today. */
function fairBirds(ctx: Context): (entry: Entry) => boolean {
    const banned = bannedBirds(ctx);
    const own = birdOf(entryOf(ctx, BIRD));
    return entry => {
        const bird = birdOf(entry);
        // Without a bird of his own the caller counts as 1, so he meets birds up to 3.
        return bird !== null && !banned.includes(bird[0]) && Math.abs(bird[3] - (own?.[3] ?? 1)) <= 2;
    };
}
