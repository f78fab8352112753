import { Board } from "../../src/config/ids/Board";
import type { BirdExtra, DuelExtra, SoloExtra } from "../../src/net/api/arena";
import { entryOf } from "../boards";
import type { Context } from "../Context";
import { numbers } from "../Rules";
import { lastSave } from "../saves";
import { type Fighters, raise } from "./raise";
import { raiseBird } from "./raiseBird";

/** An arena entry as others meet it, and how strong it is: the ratings of the team, or the bird's level. */
export interface Presented {
    extra: unknown[];
    strength: number;
}

/** Who fights is taken from the player's last save, so that the strength shown is the one that fights; null when nobody could. */
export function present(ctx: Context, index: number, extra: unknown[]): Presented | null {
    if (index === Board.DUEL) return presentDuel(ctx, extra as DuelExtra);
    if (index === Board.SOLO) return presentSolo(ctx, extra as SoloExtra);
    if (index === Board.BIRD) return presentBird(ctx, extra as BirdExtra);
    return { extra, strength: 0 };
}

export const teamIds = (team: string): number[] =>
    team
        .split("|")
        .filter(Boolean)
        .map(hero => numbers(hero)[0]);

/** A duel team of these heroes, as its text. */
export const teamText = ({ heroes }: Fighters, ids: readonly number[]): string =>
    ids
        .flatMap(id => heroes.get(id) ?? [])
        .map(({ id, star, rating, skin }) => `${id}&${star}&${rating}&${skin}`)
        .join("|");

export const strengthOf = ({ heroes }: Fighters, ids: readonly number[]): number =>
    [...new Set(ids)].reduce((sum, id) => sum + (heroes.get(id)?.rating ?? 0), 0);

/** What "getplayerlord" hands out. */
export function keepLord(ctx: Context, uid: number, { main }: Fighters): void {
    ctx.store.run("INSERT OR REPLACE INTO lord VALUES(?, ?, ?, ?)", uid, ctx.sid, JSON.stringify(main), ctx.now);
}

/** Who fights for a player, as the arenas show him; entries of old have no record yet. */
export function lordText(ctx: Context, uid: number): string | null {
    const kept = ctx.store.get<{ main: string }>("SELECT main FROM lord WHERE uid = ? AND sid = ?", uid, ctx.sid);
    if (kept) return kept.main;
    const lord = savedFighters(ctx, uid, [...idsOf(ctx, Board.DUEL, uid), ...idsOf(ctx, Board.SOLO, uid)]);
    if (lord) keepLord(ctx, uid, lord);
    return lord && JSON.stringify(lord.main);
}

/** The heroes of a player's last save; the others are nobody's business. */
export function savedFighters(ctx: Context, uid: number, ids: readonly number[]): Fighters | null {
    const document = JSON.parse(lastSave(ctx.store, uid, ctx.sid) ?? "null");
    return document && raise(ctx.rules, document.lord.main, ids);
}

/** One record serves both arenas, so it holds the teams of both. */
function muster(ctx: Context, ids: readonly number[], other: number): Fighters | null {
    ctx.pace("arena");
    const lord = savedFighters(ctx, ctx.uid, [...ids, ...idsOf(ctx, other)]);
    if (lord) keepLord(ctx, ctx.uid, lord);
    return lord;
}

/** The heroes whom a player has entered in an arena. */
function idsOf(ctx: Context, index: number, uid = ctx.uid): number[] {
    const entry = entryOf(ctx, index, uid);
    if (!entry) return [];
    const extra = JSON.parse(entry.extra);
    return index === Board.DUEL ? [...teamIds(extra[3]), ...teamIds(extra[4])] : extra[3];
}

function presentDuel(ctx: Context, [name, , stance, main, second, played, paid]: DuelExtra): Presented | null {
    const teams = [teamIds(main), teamIds(second)];
    const lord = muster(ctx, teams.flat(), Board.SOLO);
    const strength = lord && strengthOf(lord, teams.flat());
    if (!lord || !strength) return null;
    const [first] = lord.heroes.values();
    const extra: DuelExtra = [
        name,
        first.skin,
        stance,
        teamText(lord, teams[0]),
        teamText(lord, teams[1]),
        played,
        paid,
        lord.main.base[0],
    ];
    return { extra, strength };
}

function presentSolo(ctx: Context, [name, winRate, segment, team]: SoloExtra): Presented | null {
    const lord = muster(ctx, team, Board.DUEL);
    const strength = lord && strengthOf(lord, team);
    if (!lord || !strength) return null;
    const extra: SoloExtra = [name, winRate, segment, team.filter(id => lord.heroes.has(id))];
    return { extra, strength };
}

function presentBird(ctx: Context, [name, winRate, segment, record]: BirdExtra): Presented | null {
    const bird = raiseBird(ctx.rules, record);
    const extra: BirdExtra = [name, winRate, segment, bird?.record ?? ""];
    return bird && { extra, strength: bird.level };
}
