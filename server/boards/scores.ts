import { LORD_TOP_LEVEL } from "../../content/tables/curves";
import { Board } from "../../src/config/ids/Board";
import { floorScore, stageScore } from "../../src/net/api/scores";
import type { Context } from "../Context";
import { MINUTE } from "../days";
import type { Rules } from "../Rules";
import { DUEL_START, entryOf, topEntries } from "./boards";
import { addToday, countedToday, keepBest } from "./daily";
import { mostOf } from "./extras";

const TEAM = 10;
/** The highest level of a bird. */
const BIRD_LEVELS = 60;

/** The highest score that the tables allow at a lord's level. */
const HIGHEST: Record<number, (rules: Rules, level: number) => number> = {
    [Board.POWER]: (rules, level) => TEAM * mostOf(rules, "rating", level),
    // all pets at the highest rating
    [Board.PETS]: (rules, level) => (rules.rows("pet").length || Number.POSITIVE_INFINITY) * mostOf(rules, "rating", level),
    [Board.FJZ]: (rules, level) => stageScore(mostOf(rules, "fuben_fjz", level), mostOf(rules, "rating", level)),
    [Board.MAZE]: (rules, level) => stageScore(mostOf(rules, "fuben_dxc", level), mostOf(rules, "rating", level)),
    [Board.HELL]: (rules, level) => floorScore(mostOf(rules, "hell", level), mostOf(rules, "rating", level)),
};

/** Boards whose score is won in fights against other players: the score at the start, and the most that one win adds. */
const LADDERS: Record<number, (rules: Rules) => readonly number[]> = {
    [Board.DUEL]: () => [DUEL_START.score, 70],
    [Board.SOLO]: rules => rules.define("SOLO_SCORE"),
    [Board.BIRD]: rules => {
        const [worth, start] = rules.define("BIRD_PK_SCORE");
        return [start, worth * BIRD_LEVELS];
    },
};

export const highestScore = (rules: Rules, index: number, level = LORD_TOP_LEVEL): number =>
    Math.min(HIGHEST[index]?.(rules, level) ?? Number.POSITIVE_INFINITY, Number.MAX_SAFE_INTEGER);

/** Limits the score that a client reports to what is possible. The damage to the boss is counted by the server alone. */
export function countScore(ctx: Context, index: number, said: number): number {
    if (index === Board.BOSS) return Math.max(countedToday(ctx, "damage"), entryOf(ctx, index)?.score ?? 0);
    return LADDERS[index] ? climb(ctx, index, said) : Math.min(said, highestScore(ctx.rules, index));
}

const metOn = (index: number): string => `met on ${index}`;
const metAt = (index: number): string => `met at ${index}`;

/** Counts opponents handed out to the caller, as many as somebody who really fights them can need. */
export function meet(ctx: Context, index: number, opponents: number): void {
    const pause = index === Board.DUEL ? MINUTE : MINUTE / 6;
    // kept in the database, as the request may run again when another process is writing
    if (Math.abs(ctx.now - countedToday(ctx, metAt(index))) < pause) return;
    keepBest(ctx, metAt(index), ctx.now);
    addToday(ctx, metOn(index), opponents);
}

/** A higher score uses up at least one of the counted opponents, and above the first place one for each possible win. */
function climb(ctx: Context, index: number, said: number): number {
    const [start, gain] = LADDERS[index](ctx.rules);
    if (!gain) return said;
    const own = entryOf(ctx, index)?.score ?? start;
    const met = countedToday(ctx, metOn(index));
    if (said <= own || !met) return Math.min(said, own);
    const best = Math.max(own, topEntries(ctx, index, 1)[0]?.score ?? 0);
    const score = Math.min(said, best + gain * met);
    addToday(ctx, metOn(index), -Math.max(1, Math.ceil((score - best) / gain)));
    return score;
}
