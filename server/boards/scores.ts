import { Board } from "../../src/config/ids/Board";
import { floorScore, stageScore } from "../../src/net/api/scores";
import type { Context } from "../Context";
import type { Rules } from "../Rules";
import { DUEL_START, entryOf, topEntries } from "./boards";
import { addToday, countedToday } from "./daily";
import { mostOf } from "./extras";

const TEAM = 10;
/** The highest level of a bird. */
const BIRD_LEVELS = 60;

/** The highest score that the tables allow. */
const HIGHEST: Record<number, (rules: Rules) => number> = {
    [Board.POWER]: rules => TEAM * mostOf(rules, "rating"),
    // all pets at the highest rating
    [Board.PETS]: rules => (rules.rows("pet").length || Number.POSITIVE_INFINITY) * mostOf(rules, "rating"),
    [Board.FJZ]: rules => stageScore(mostOf(rules, "fuben_fjz"), mostOf(rules, "rating")),
    [Board.MAZE]: rules => stageScore(mostOf(rules, "fuben_dxc"), mostOf(rules, "rating")),
    [Board.HELL]: rules => floorScore(mostOf(rules, "hell"), mostOf(rules, "rating")),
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

export const highestScore = (rules: Rules, index: number): number =>
    Math.min(HIGHEST[index]?.(rules) ?? Number.POSITIVE_INFINITY, Number.MAX_SAFE_INTEGER);

/** Limits the score that a client reports to what is possible. */
export function countScore(ctx: Context, index: number, said: number): number {
    if (index === Board.BOSS) return Math.min(said, Math.max(countedToday(ctx, "damage"), entryOf(ctx, index)?.score ?? 0));
    return LADDERS[index] ? climb(ctx, index, said) : Math.min(said, highestScore(ctx.rules, index));
}

const metOn = (index: number): string => `met on ${index}`;

/** Counts opponents handed out to the caller, as many as somebody who really fights them can need. */
export function meet(ctx: Context, index: number, opponents: number): void {
    if (ctx.world.paces.allows(index === Board.DUEL ? "rivals" : "opponent", `${index} ${ctx.who}`, ctx.now))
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
