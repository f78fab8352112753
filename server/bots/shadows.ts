import { heroRating } from "../../content/tables/curves";
import { num } from "../../src/config/cells";
import type { BodyRecord } from "../../src/model/hero/HeroBodyVO";
import type { HeroRecord } from "../../src/model/hero/HeroGameVO";
import type { LordRecord } from "../../src/model/lord/LordVO";
import { lordOf, shuffled } from "../arena";
import { bannedBirds, birdOf } from "../birds";
import { BIRD, type Entry, entryOf, SOLO } from "../boards";
import type { Context } from "../Context";
import { numbers, type Rules } from "../Rules";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { FIRST_BOT } from "./BotLord";
import { skinOf } from "./populate";

/** A hero of a duel team as the team's text has it. */
interface TeamHero {
    id: number;
    star: number;
    rating: number;
}

export const readTeam = (team: string): TeamHero[] =>
    team
        .split("|")
        .filter(Boolean)
        .map(hero => numbers(hero))
        .map(([id, star, rating]) => ({ id, star, rating }));

/** Shadows belong to one player, who alone meets them; each place is made anew whenever it is handed out. */
const shadowUid = (ctx: Context, place: number): number => FIRST_BOT * 10 + ctx.uid * 10 + place;
/** Most of them a little weaker: whoever plays as well as they do wins more often than not. */
const DUEL_LEVELS = [0.86, 0.92, 0.96, 1, 1.06];
const SOLO_PLACE = 8;
const BIRD_PLACE = 9;

/** A rival as strong as the caller: other heroes that have come as far as his. */
export function duelShadow(ctx: Context, own: Entry, place: number, ease: number): Entry {
    const main = lordOf(ctx, ctx.uid) ?? refuse(TEXTS.role);
    const [, , stance, first, second] = JSON.parse(own.extra);
    const shadow = shadowLord(ctx.rules, main, DUEL_LEVELS[place] * ease);
    const team = (text: string) =>
        readTeam(text)
            .filter(({ id }) => shadow.heroes.has(id))
            .map(({ id, star, rating }) => {
                const other = shadow.heroes.get(id)!;
                return `${other.id}&${star}&${Math.floor(rating * other.worth)}&${skinOf(ctx.rules, other.id)}`;
            })
            .join("|");
    const value = keepShadow(ctx, place, shadow.main);
    const skin = skinOf(ctx.rules, shadow.main.hero[0]?.[0][0] ?? 0);
    const extra = [shadowName(ctx), skin, stance, team(first), team(second), "", "", shadow.main.base[0]];
    return { value, score: Math.max(1, Math.round(own.score + (DUEL_LEVELS[place] - 0.92) * 200)), extra: JSON.stringify(extra) };
}

export function soloShadow(ctx: Context): Entry | null {
    const own = entryOf(ctx, SOLO);
    const main = lordOf(ctx, ctx.uid);
    if (!own || !main) return null;
    const [, winRate, segment, team] = JSON.parse(own.extra) as [string, number, number, number[]];
    const shadow = shadowLord(ctx.rules, main, pick([0.88, 0.92, 0.96, 1, 1.04]));
    const heroes = team.flatMap(id => shadow.heroes.get(id)?.id ?? []);
    if (!heroes.length) return null;
    const value = keepShadow(ctx, SOLO_PLACE, shadow.main);
    return { value, score: own.score, extra: JSON.stringify([shadowName(ctx), Math.min(60, winRate), segment, heroes]) };
}

export function birdShadow(ctx: Context): Entry | null {
    const own = entryOf(ctx, BIRD);
    const bird = birdOf(own);
    if (!own || !bird) return null;
    const allowed = ctx.rules.rows("bird").filter(row => !bannedBirds(ctx).includes(num(row.id)));
    const [, winRate, segment] = JSON.parse(own.extra);
    const other = [num(pick(allowed)?.id) || bird[0], ...bird.slice(1)];
    const extra = [shadowName(ctx), Math.min(60, winRate), segment, other.join("&")];
    return { value: shadowUid(ctx, BIRD_PLACE), score: own.score, extra: JSON.stringify(extra) };
}

interface Shadow {
    main: LordRecord;
    /** By the id of the caller's hero: the one who stands in, and his worth as a share. */
    heroes: Map<number, { id: number; worth: number }>;
}

/** Levels, training and the worth of the gear move by the factor; the rest stays, so the record always loads and always fits. */
export function shadowLord(rules: Rules, main: LordRecord, factor: number): Shadow {
    const heroes: Shadow["heroes"] = new Map();
    const taken = new Set<number>();
    const hero = main.hero.map(([[id, level, ...progress], training, slots, grail]): HeroRecord => {
        const other = standIn(rules, id, taken);
        taken.add(other);
        const moved = Math.max(1, Math.round(level * factor));
        const worth = heroRating(moved) / heroRating(level);
        heroes.set(id, { id: other, worth });
        return [[other, moved, ...progress], moveTraining(rules, training, id, other, factor), scaleGear(slots, worth), grail];
    });
    const [level, ...rest] = main.base;
    return { heroes, main: { ...main, base: [Math.max(1, Math.round(level * factor)), ...rest], hero, karma: null, fashion: "", pet: [] } };
}

/** The same pieces with better or worse values, in slots that were forged as much more or less. */
function scaleGear(slots: BodyRecord[] | null, factor: number): BodyRecord[] | null {
    const scale = (atts: string) =>
        atts
            .split("|")
            .map(att => numbers(att))
            .map(([id, value]) => `${id}&${Math.round(value * factor * 100) / 100}`)
            .join("|");
    return (
        slots?.map(([id, forge, quality, gems, piece]): BodyRecord => {
            if (!piece) return [id, forge, quality, gems, piece];
            const [row, grade, base, ...rest] = piece;
            return [id, Math.round(forge * factor), quality, gems, [row, grade, base && scale(base), ...rest]];
        }) ?? null
    );
}

/** A free hero of the same rarity and main attribute, whom the same gear fits. */
function standIn(rules: Rules, id: number, taken: Set<number>): number {
    const own = rules.row("hero", id);
    const kind = (hero: number) => num(rules.row("role", hero)?.main);
    const free = rules
        .rows("hero")
        .filter(row => !taken.has(num(row.id)) && num(row.rare) === num(own?.rare) && kind(num(row.id)) === kind(id));
    return num(pick(free)?.id) || id;
}

/** The same lines for the other hero's troop. */
function moveTraining(rules: Rules, training: string, from: number, to: number, factor: number): string {
    const lines = (hero: number) => rules.rows("army_train").filter(row => num(row.role_id) === num(rules.row("hero", hero)?.army_id));
    const others = lines(to);
    const place = new Map(lines(from).map((row, i) => [num(row.id), others[i]]));
    const move = (level: number, most: string) => Math.min(numbers(most).length, Math.max(1, Math.round(level * factor)));
    return training
        .split("|")
        .map(line => numbers(line))
        .filter(([id]) => place.get(id))
        .map(([id, level]) => `${num(place.get(id)!.id)}&${move(level, place.get(id)!.dot_list)}`)
        .join("|");
}

function keepShadow(ctx: Context, place: number, main: LordRecord): number {
    const uid = shadowUid(ctx, place);
    ctx.store.run("INSERT OR REPLACE INTO bot_lord VALUES(?, ?, ?)", uid, ctx.sid, JSON.stringify(main));
    return uid;
}

const pick = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)];

const WHERE = ["城东", "城南", "渡口", "山脚", "桥头", "村口", "隔壁", "巷尾", "井边", "茶摊"];
const WHO = [
    "老王",
    "阿牛",
    "二狗子",
    "张大胆",
    "赵三",
    "孙掌柜",
    "周半仙",
    "吴会计",
    "刘大脚",
    "小豆子",
    "马夫",
    "铁匠",
    "阿福",
    "郑秀才",
];

/** A name that no player of the server has. */
function shadowName(ctx: Context): string {
    const names = WHERE.flatMap(where => WHO.map(who => where + who));
    return shuffled(names).find(name => !ctx.store.get("SELECT 1 FROM role WHERE sid = ? AND nickname = ?", ctx.sid, name)) ?? names[0];
}
