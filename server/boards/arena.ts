import { Board } from "../../src/config/ids/Board";
import { ArrayUtils } from "../../src/core/utils/ArrayUtils";
import { FIRST_BOT } from "../bots/BotLord";
import { seedBoard } from "../bots/seedBoard";
import { birdShadow, duelShadow, playerShadow, SOLO_PLACE, soloShadow } from "../bots/shadows";
import type { Routes } from "../Context";
import { lordText } from "../lords/present";
import { asRecord, asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { bannedBirds, birdOf } from "./birds";
import { DUEL_START, type Entry, entryOf, neighbours } from "./boards";
import { meet } from "./scores";

const RIVALS = 5;
/** How many rivals may be other players or bots; the rest are generated to match the caller. */
const MOST_OTHERS = 3;
/** Rivals are searched among this many entries above and below the caller's. */
const NEAR = 50;
/** The range of a rival's strength relative to the caller's. */
const FAIR = { least: 0.6, most: 1.12 };
/** Factor for players without a win that day, so that they meet weaker rivals. */
const FIRST = 0.87;
/** The greatest difference in level between two birds. */
const BIRD_LEVELS = 2;

export const arenaRoutes = {
    duel_get_rival(ctx) {
        ctx.pace("arena");
        seedBoard(ctx, Board.DUEL);
        const own = entryOf(ctx, Board.DUEL);
        if (!own) return [];
        meet(ctx, Board.DUEL, RIVALS);
        const ease = own.score > DUEL_START.score ? 1 : FIRST;
        const others = neighbours(ctx, Board.DUEL, own.score, NEAR).filter(entry => isFair(entry, own, ease));
        const met = ArrayUtils.randomSort(others.slice(0, 3 * MOST_OTHERS)).slice(0, MOST_OTHERS);
        const rivals = ArrayUtils.randomSort([0, 1, 2, 3, 4]).map(
            (place, i) => (met[i] && playerShadow(ctx, place, met[i])) ?? duelShadow(ctx, own, place, ease),
        );
        return rivals.filter(rival => rival !== null).sort((a, b) => b.score - a.score);
    },

    rank_get_opponent(ctx, content) {
        ctx.pace("arena");
        const index = asWhole(asRecord(content).index);
        if (index !== Board.BIRD && index !== Board.SOLO) refuse(TEXTS.board);
        if (index === Board.BIRD) meet(ctx, index, 1);
        seedBoard(ctx, index);
        const own = entryOf(ctx, index);
        const banned = index === Board.BIRD ? bannedBirds(ctx) : [];
        const near = own
            ? neighbours(ctx, index, own.score, NEAR).filter(entry =>
                  index === Board.SOLO
                      ? isFair(entry, own)
                      : Math.abs(entry.strength - own.strength) <= BIRD_LEVELS && !banned.includes(birdOf(entry)[0]),
              )
            : [];
        const [met = null] = ArrayUtils.randomSort(near.slice(0, RIVALS));
        if (index === Board.SOLO) return (met && playerShadow(ctx, SOLO_PLACE, met)) ?? soloShadow(ctx) ?? refuse(TEXTS.noOpponent);
        return met ? { value: met.value, score: met.score, extra: met.extra } : (birdShadow(ctx) ?? refuse(TEXTS.noOpponent));
    },

    /** Only the heroes that fight in the arenas; the rest of a save is private. */
    getplayerlord(ctx, content) {
        const uid = asWhole(content);
        meet(ctx, Board.SOLO, 1);
        const bot = ctx.rules.lords[uid - FIRST_BOT];
        if (bot) return JSON.stringify(bot.main);
        return lordText(ctx, uid) ?? refuse(TEXTS.noPlayer);
    },
} satisfies Partial<Routes>;

/** False for entries of older versions, which have no strength. */
function isFair(entry: Entry, own: Entry, ease = 1): boolean {
    const share = entry.strength / Math.max(1, own.strength);
    return share >= FAIR.least && share <= FAIR.most * ease;
}
