import { num } from "../../src/config/cells";
import type { HeroInforVORow } from "../../src/config/hero/HeroInforVO";
import type { HeroRecord } from "../../src/model/hero/HeroGameVO";
import { numbers, type Rules } from "../Rules";
import type { BotLord } from "./BotLord";

const LORDS: [nickname: string, level: number][] = [
    ["打更的老周", 6],
    ["爱睡懒觉", 8],
    ["卖炊饼的武二", 10],
    ["渡口阿牛", 12],
    ["不吃香菜", 15],
    ["城南磨刀匠", 18],
    ["三碗不过岗", 21],
    ["跑堂小六", 24],
    ["山脚下的猫", 27],
    ["钱掌柜", 30],
    ["钓鱼忘带竿", 34],
    ["半夜听雨", 38],
    ["江东第二帅", 42],
    ["隔壁诸葛", 46],
    ["借伞的白先生", 50],
    ["一剑霜寒", 55],
    ["西凉放马人", 60],
    ["老将廉小颇", 66],
    ["月下独酌", 74],
    ["常山赵小云", 85],
];

/** Twenty lords from newcomer to veteran, with heroes as a player of their level has them. */
export function seedLords(rules: Rules): BotLord[] {
    const heroes = rules.rows("hero");
    const npcs = rules.rows("npc").map(row => `${row.id}&0`);
    return LORDS.map(([nickname, level], i) => {
        const amount = Math.min(10, heroes.length, 3 + Math.floor(level / 4));
        // a stride that shares no factor with the usual numbers of heroes gives every lord others
        const own = Array.from({ length: amount }, (_, n) => heroes[(i * 7 + n * 11) % heroes.length]);
        const hero = [...new Set(own)].map(row => heroRecord(rules, row, level));
        const base = [level, 1, 0, Math.floor(level / 20)];
        const main = { base, hero, karma: null, npc: npcs.join("|"), talent: "", gongfa: null, pet: [], fashion: "", union: 0 };
        return { nickname, main, ratings: hero.map(([progress]) => heroRating(progress[1])) };
    });
}

/** What heroes of a level are usually worth: the curve that the content is made for. */
export const heroRating = (level: number): number => Math.floor(13_000 + 18 * level * level);

function heroRecord(rules: Rules, row: HeroInforVORow, level: number): HeroRecord {
    const star = Math.max(
        0,
        rules.define("HERO_MAX_LEVEL").findIndex(most => most >= level),
    );
    const skill = Math.min(10, 1 + Math.floor(level / 8));
    const training = rules
        .rows("army_train")
        .filter(line => num(line.role_id) === num(row.army_id))
        .map(line => `${line.id}&${Math.min(numbers(line.dot_list).length, Math.floor(level / 6))}`)
        .filter(line => !line.endsWith("&0"));
    return [[num(row.id), level, star, 0, 0, 0, 90, skill, 0], training.join("|"), null, null];
}
