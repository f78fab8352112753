import { num } from "../../src/config/cells";
import { Board } from "../../src/config/ids/Board";
import type { BirdExtra, DuelExtra, SoloExtra } from "../../src/net/api/arena";
import { changeEntry, entryOf } from "../boards/boards";
import type { Context } from "../Context";
import { DAY } from "../days";
import { numbers } from "../Rules";
import { lastSave } from "../saves/saves";
import type { World } from "../World";
import { type Fighters, raise } from "./raise";
import { raiseBird } from "./raiseBird";

/** The extras of an entry as rivals see them, with its strength: the ratings of the team, or the bird's level. */
export interface Presented {
    extra: unknown[];
    strength: number;
}

/** Takes the values of heroes from the player's latest save instead of the request. Null if none of the team is in it. */
export function present(ctx: Context, index: number, extra: unknown[]): Presented | null {
    if (index === Board.DUEL || index === Board.SOLO) return presentTeams(ctx, index, extra);
    if (index === Board.BIRD) return presentBird(ctx, extra as BirdExtra);
    return { extra, strength: 0 };
}

export const teamIds = (team: string): number[] =>
    team
        .split("|")
        .filter(Boolean)
        .map(hero => numbers(hero)[0]);

/** The text of a duel team with these heroes. */
export const teamText = ({ heroes }: Fighters, ids: readonly number[]): string =>
    ids
        .flatMap(id => heroes.get(id) ?? [])
        .map(({ id, star, rating, skin }) => `${id}&${star}&${rating}&${skin}`)
        .join("|");

/** Stores the lord for "getplayerlord". */
export function keepLord(ctx: Context, uid: number, main: string): void {
    ctx.store.run(
        `INSERT INTO lord(uid, sid, main, time) VALUES(?, ?, ?, ?) ON CONFLICT DO UPDATE SET main = excluded.main, time = excluded.time
            WHERE main <> excluded.main OR time < excluded.time - ${DAY}`,
        ...[uid, ctx.sid, main, ctx.now],
    );
}

/** The lord as his rivals meet him; computed now if an entry of an older version has none stored. */
export function lordText(ctx: Context, uid: number): string | null {
    const kept = ctx.store.get<{ main: string }>("SELECT main FROM lord WHERE uid = ? AND sid = ?", uid, ctx.sid);
    if (kept) return kept.main;
    const ids = ([Board.DUEL, Board.SOLO] as const).flatMap(index => idsOf(index, entered(ctx, index, uid)));
    const lord = ids.length ? savedFighters(ctx, uid, ids) : null;
    const text = lord && JSON.stringify(lord.main);
    if (text) keepLord(ctx, uid, text);
    return text;
}

/** Cache of the lords computed last, with the numbers of their saves; one takes some ten kilobytes. */
const raised = new WeakMap<World, Map<string, { save: number; lord: Fighters | null }>>();
const MOST_RAISED = 500;
/** Heroes of a stored lord: those of the present teams of both arenas, and as many of earlier ones. */
const MOST_KEPT = 30;

/** All heroes of a lord, computed once per save. */
function armyOf(ctx: Context, uid: number): Fighters | null {
    const { store, sid, rules } = ctx;
    const lords = raised.get(ctx.world) ?? new Map();
    raised.set(ctx.world, lords);
    const key = `${sid} ${uid}`;
    const save = store.get<{ no: number }>("SELECT no FROM save WHERE uid = ? AND sid = ? ORDER BY no DESC LIMIT 1", uid, sid)?.no;
    if (!save) return null;
    const known = lords.get(key);
    if (known?.save === save) return known.lord;
    ctx.pace("raise");
    const { main } = JSON.parse(lastSave(store, uid, sid)!).lord;
    const everybody = rules.rows("hero").map(row => num(row.id));
    const lord = raise(rules, main, everybody);
    lords.delete(key);
    lords.set(key, { save, lord });
    if (lords.size > MOST_RAISED) lords.delete(lords.keys().next().value!);
    return lord;
}

/** These heroes from a player's latest save. */
export function savedFighters(ctx: Context, uid: number, ids: readonly number[]): Fighters | null {
    const army = armyOf(ctx, uid);
    const heroes = new Map([...(army?.heroes ?? [])].filter(([id]) => ids.includes(id)));
    return army && heroes.size ? { main: { ...army.main, hero: army.main.hero.filter(([[id]]) => heroes.has(id)) }, heroes } : null;
}

/** The sum of the highest attacks or ratings in a player's latest save. */
export const sumOfBest = (ctx: Context, heroes: number, what: "attack" | "rating"): number =>
    [...(armyOf(ctx, ctx.uid)?.heroes.values() ?? [])]
        .map(hero => hero[what])
        .sort((a, b) => b - a)
        .slice(0, heroes)
        .reduce((sum, value) => sum + value, 0);

type Arena = typeof Board.DUEL | typeof Board.SOLO;

/** The ids of the heroes in an entry. */
function idsOf(index: Arena, extra: unknown[] | null): number[] {
    if (!extra) return [];
    return index === Board.DUEL ? [...teamIds(extra[3] as string), ...teamIds(extra[4] as string)] : (extra[3] as number[]);
}

const entered = (ctx: Context, index: Arena, uid = ctx.uid): unknown[] | null => JSON.parse(entryOf(ctx, index, uid)?.extra ?? "null");

/** Both arenas share one stored lord, so the entry of the other arena is updated too. */
function presentTeams(ctx: Context, index: Arena, extra: unknown[]): Presented | null {
    const other = index === Board.DUEL ? Board.SOLO : Board.DUEL;
    const before = entered(ctx, other);
    const ids = [...idsOf(index, extra), ...idsOf(other, before)];
    const lord = savedFighters(ctx, ctx.uid, ids);
    if (!lord) return null;
    // others may still see an earlier team on their boards, so its heroes stay
    const known = [...new Set([...ids, ...keptIds(ctx)])].slice(0, MOST_KEPT);
    keepLord(ctx, ctx.uid, JSON.stringify(savedFighters(ctx, ctx.uid, known)!.main));
    if (before) changeEntry(ctx, other, ARENAS[other](lord, before));
    return ARENAS[index](lord, extra);
}

const keptIds = (ctx: Context): number[] =>
    ctx.store
        .all<{ id: number }>(
            "SELECT value ->> '$[0][0]' AS id FROM lord, json_each(main, '$.hero') WHERE uid = ? AND sid = ?",
            ctx.uid,
            ctx.sid,
        )
        .map(({ id }) => id);

const ARENAS: Record<Arena, (lord: Fighters, extra: unknown[]) => Presented | null> = {
    [Board.DUEL](lord, extra) {
        const [name, , stance, main, second, played, paid] = extra as DuelExtra;
        const teams = [teamIds(main), teamIds(second)];
        const [first] = lord.heroes.values();
        const shown: DuelExtra = [
            name,
            first.skin,
            stance,
            teamText(lord, teams[0]),
            teamText(lord, teams[1]),
            played,
            paid,
            lord.main.base[0],
        ];
        return withStrength(lord, teams.flat(), shown);
    },
    [Board.SOLO](lord, extra) {
        const [name, winRate, segment, team] = extra as SoloExtra;
        return withStrength(lord, team, [name, winRate, segment, team.filter(id => lord.heroes.has(id))]);
    },
};

/** Null when none of the team is there. */
function withStrength({ heroes }: Fighters, ids: readonly number[], extra: unknown[]): Presented | null {
    const strength = [...new Set(ids)].reduce((sum, id) => sum + (heroes.get(id)?.rating ?? 0), 0);
    return strength ? { extra, strength } : null;
}

function presentBird(ctx: Context, [name, winRate, segment, record]: BirdExtra): Presented | null {
    const bird = raiseBird(ctx.rules, record);
    const extra: BirdExtra = [name, winRate, segment, bird?.record ?? ""];
    return bird && { extra, strength: bird.level };
}
