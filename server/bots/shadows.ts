import { heroRating } from "../../content/tables/curves";
import { num } from "../../src/config/cells";
import { Board } from "../../src/config/ids/Board";
import type { Hero } from "../../src/config/ids/Hero";
import type { Role } from "../../src/config/ids/Role";
import { ArrayUtils } from "../../src/core/utils/ArrayUtils";
import type { BodyRecord } from "../../src/model/hero/HeroBodyVO";
import type { HeroRecord } from "../../src/model/hero/HeroGameVO";
import type { LordRecord } from "../../src/model/lord/LordVO";
import type { BirdExtra, DuelExtra, RankRecord, SoloExtra } from "../../src/net/api/arena";
import { nameKey } from "../accounts/names";
import { bannedBirds, birdOf } from "../boards/birds";
import { type Entry, entryOf } from "../boards/boards";
import type { Context } from "../Context";
import { keepLord, lordText, teamIds, teamText } from "../lords/present";
import { raise } from "../lords/raise";
import { raiseBird } from "../lords/raiseBird";
import { numbers, type Rules } from "../Rules";
import { FIRST_SHADOW, isBot } from "./BotLord";

/** A shadow is a rival generated for one player. He has a fixed number of them, which are generated anew for each request. */
const shadowUid = (ctx: Context, place: number): number => FIRST_SHADOW + ctx.uid * 10 + place;
/** Their strength relative to the player's. Most are a little weaker, so that he wins more often than not. */
const DUEL_LEVELS = [0.86, 0.92, 0.96, 1, 1.06];
export const SOLO_PLACE = 8;
const BIRD_PLACE = 9;

/**
 * Another player as he is now: his team comes with a copy of his heroes, as he may change both before the fight. Null when his heroes are
 * not known.
 */
export function playerShadow(ctx: Context, place: number, { value, score, extra }: Entry): RankRecord | null {
    if (isBot(value)) return { value, score, extra };
    const main = lordText(ctx, value);
    if (main) keepLord(ctx, shadowUid(ctx, place), main);
    return main === null ? null : { value: shadowUid(ctx, place), score, extra };
}

/** A rival whose heroes are other ones than the caller's, but at similar levels. */
export function duelShadow(ctx: Context, own: Entry, place: number, ease: number): RankRecord | null {
    const [, , stance, first, second] = JSON.parse(own.extra) as DuelExtra;
    const level = DUEL_LEVELS[place];
    const shadow = castShadow(ctx, place, [...teamIds(first), ...teamIds(second)], level * ease);
    if (!shadow) return null;
    const { lord, standIn } = shadow;
    const [famous] = lord.heroes.values();
    const team = (text: string) => teamText(lord, standIn(teamIds(text)));
    const extra: DuelExtra = [shadowName(ctx), famous.skin, stance, team(first), team(second), "", "", lord.main.base[0]];
    const score = Math.max(1, Math.round(own.score + (level - 0.92) * 200));
    return { value: shadowUid(ctx, place), score, extra: JSON.stringify(extra) };
}

export function soloShadow(ctx: Context): RankRecord | null {
    const own = entryOf(ctx, Board.SOLO);
    if (!own) return null;
    const [, winRate, segment, team] = JSON.parse(own.extra) as SoloExtra;
    const shadow = castShadow(ctx, SOLO_PLACE, team, pick([0.88, 0.92, 0.96, 1, 1.04]));
    if (!shadow) return null;
    const extra: SoloExtra = [shadowName(ctx), Math.min(60, winRate), segment, shadow.standIn(team)];
    return { value: shadowUid(ctx, SOLO_PLACE), score: own.score, extra: JSON.stringify(extra) };
}

export function birdShadow(ctx: Context): RankRecord | null {
    const own = entryOf(ctx, Board.BIRD);
    if (!own) return null;
    const bird = birdOf(own);
    const allowed = ctx.rules.rows("bird").filter(row => !bannedBirds(ctx).includes(num(row.id)));
    const [, winRate, segment] = JSON.parse(own.extra) as BirdExtra;
    const other = raiseBird(ctx.rules, [num(pick(allowed)?.id) || bird[0], ...bird.slice(1)].join("&"));
    const extra: BirdExtra = [shadowName(ctx), Math.min(60, winRate), segment, other?.record ?? ""];
    return other && { value: shadowUid(ctx, BIRD_PLACE), score: own.score, extra: JSON.stringify(extra) };
}

/** Generates and stores the lord of a shadow; `standIn` maps the caller's heroes to his. */
function castShadow(ctx: Context, place: number, ids: readonly number[], factor: number) {
    const own = lordText(ctx, ctx.uid);
    if (!own || !ctx.world.paces.allows("raise", ctx.who, ctx.now)) return null;
    const { main, heroes } = shadowLord(ctx.rules, JSON.parse(own), factor);
    const standIn = (team: readonly number[]) => team.flatMap(id => heroes.get(id) ?? []);
    const lord = raise(ctx.rules, main, standIn(ids));
    if (lord) keepLord(ctx, shadowUid(ctx, place), JSON.stringify(lord.main));
    return lord && { lord, standIn };
}

interface Shadow {
    main: LordRecord;
    /** His heroes by those of the caller. */
    heroes: Map<number, number>;
}

/** Scales levels, training and gear by the factor and copies the rest, so that the record is always valid. */
export function shadowLord(rules: Rules, main: LordRecord, factor: number): Shadow {
    const heroes: Shadow["heroes"] = new Map();
    const taken = new Set<number>();
    const hero = main.hero.map(([[id, level, ...progress], training, slots, grail]): HeroRecord => {
        const other = standIn(rules, id, taken);
        taken.add(other);
        const moved = Math.max(1, Math.round(level * factor));
        const worth = heroRating(moved) / heroRating(level);
        heroes.set(id, other);
        return [[other, moved, ...progress], moveTraining(rules, training, id, other, factor), scaleGear(slots, worth), grail];
    });
    const [level, ...rest] = main.base;
    return { heroes, main: { ...main, base: [Math.max(1, Math.round(level * factor)), ...rest], hero, karma: null, fashion: "", pet: [] } };
}

/** The same pieces with scaled attributes and forge levels. */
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

/** A hero not taken yet, of the same rarity and main attribute, who can wear the same gear. */
function standIn(rules: Rules, id: Hero, taken: Set<number>): number {
    const own = rules.row("hero", id);
    const kind = (hero: Role) => num(rules.row("role", hero)?.main);
    const free = rules
        .rows("hero")
        .filter(row => !taken.has(num(row.id)) && num(row.rare) === num(own?.rare) && kind(num(row.id)) === kind(id));
    return num(pick(free)?.id) || id;
}

/** Transfers the training to the other hero's troop. */
function moveTraining(rules: Rules, training: string, from: Hero, to: Hero, factor: number): string {
    const lines = (hero: Hero) => rules.rows("army_train").filter(row => num(row.role_id) === num(rules.row("hero", hero)?.army_id));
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

const pick = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)];

const WHERE = ["城东", "城南", "渡口", "山脚", "桥头", "村口", "街尾", "巷尾", "井边", "茶摊"];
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
    const free = (name: string) => !ctx.store.get("SELECT 1 FROM role WHERE sid = ? AND name_key = ?", ctx.sid, nameKey(name));
    const names = WHERE.flatMap(where => WHO.map(who => where + who));
    return ArrayUtils.randomSort(names).find(free) ?? names[0];
}
