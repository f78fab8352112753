/*
 * Lists the dungeons with their texts, settings and places on the map, and the drops of those that
 * refer to loot here. The position in DUNGEONS is the dungeon's number: it gives the id, the
 * unlock and the place, and the numbers passed to loot must agree with it. Moving an entry would
 * therefore part it from its drops, also from those that beasts.ts and climbs.ts put at 700 and
 * 1200 above BASE.dungeon.
 */
import type { FubenInforVORow } from "../../../src/config/campaign/FubenInforVO";
import type { DropInforVORow } from "../../../src/config/goods/DropInforVO";
import { BASE, draws } from "../cells";
import { heroRating } from "../curves";
import { enemy } from "../enemies";
import { roleNamed } from "../people";

/** The drop row of a dungeon by its number there. */
const loot = (dungeon: number, number = 1): number => BASE.dungeon + 100 * dungeon + number;

/** Level of the holy island's enemies; its two guards are together as strong as a boss for ten heroes. */
const ISLAND_LEVEL = 24;
/**
 * Both guards share these factors, so a change here counts twice in the fight.
 */
const keeper = (name: string): string => enemy(roleNamed(name), ISLAND_LEVEL, { kind: "boss", health: 2.4, attack: 0.32 });

/**
 * The rating shown for the island is that of this many heroes, eight levels above the guards:
 * level 32 gives 289933.
 */
const TEAM = 8;

/** The carts of each wave: how many, health for each lord level, both reductions in percent, speed. */
const CARTS = ["4&170&0&0&55", "4&220&5&5&60", "5&280&10&10&65", "5&350&15&15&70", "6&420&20&20&75"];

/**
 * The fields written by hand; id, open_id and pos follow from the position in the list. The values
 * in arg_list have no names and differ in meaning from dungeon to dungeon, so their order must
 * stay. Drop ids are put in through loot: the second dungeon lists 24201 to 24205.
 */
type Dungeon = Pick<FubenInforVORow, "name" | "des" | "arg_list" | "extra_arg">;

// biome-ignore format: one dungeon a line
const DUNGEONS: Dungeon[] = [
    { name: "点将台", des: "每天三位将军摆擂，各带两位帮手。<br>选三位武将上台，打赢谁就得谁的信物。<br>头一回换人不要钱。", arg_list: "3&20" },
    { name: "舌战群儒", des: "老儒生出十道题，一题十五秒。<br>答对越多，名士手稿越多。", arg_list: ["1", ...[1, 2, 3, 4, 5].map(number => loot(2, number))].join("&") },
    { name: "远航探险", des: "船一步一步漂，漂到哪儿算哪儿。<br>箱子里有海珍珠，漩涡会把船送走。<br>找到宝藏，海图就换一张，新图明天才有宝藏。<br>开着自动开船，点一次开船就一路漂。", arg_list: ["12", loot(3, 1), loot(3, 2), loot(3, 3), loot(3, 4), "4&0.6&0.8&0.8"].join("&") },
    { name: "伏击战", des: "敌人沿着路走，走到城里就输了。点空地放武将，要花木头和矿石。&倒下的敌人会掉药和帛书。药给武将长本事，帛书教他新招。&点一座城，派位武将守着，漏几个人也不怕。", arg_list: "3&200&120&150&100" },
    { name: "地下城", des: "走一格花一步。走到旁边，宝箱就归你，守箱子的也会找上来。" },
    { name: "圣灵岛", des: "守岛的两位，打掉一半体力就分身。<br>打赢了带聚气丹回来，练内功用。", arg_list: ["3&1&30", loot(6), Math.round(TEAM * heroRating(ISLAND_LEVEL + 8))].join("&"), extra_arg: [keeper("麒麟"), keeper("白泽")].join(";") },
    { name: "四灵遗迹", des: "四灵各守五层，一层比一层难。<br>打赢了收魂，攒够就能孵一只。", arg_list: "3&1&40" },
    { name: "镜像台", des: "选一位武将照镜子，镜子里走出五个他。<br>打赢了，得他的信物。", arg_list: "2&1.3&0.34&0.8&0.8&3&6" },
    { name: "劫镖车", des: "董家的车一辆接一辆，打烂了钱归你。<br>漏掉十辆就白忙一场。", arg_list: ["3&2&30", loot(9)].join("&"), extra_arg: CARTS.join(";") },
    { name: "百炼场", des: "穿新衣裳的武将守着五层，一层比一层难。<br>每天从头打一遍，想再来就重置。", arg_list: "1", extra_arg: "60&120&180" },
    { name: "烈风之地", des: "三十拨敌人，一拨倒下，下一拨才来。<br>全打完，风晶归你。", arg_list: ["2&1", loot(11)].join("&"), extra_arg: "30&50&80" },
    { name: "宠灵试炼", des: "武将在外头看着，宠物自己上。<br>打赢了，口粮归它，运气好还有星尘。", arg_list: "4&2&30" },
];

/**
 * The lower row is shifted by 118, about half a column, so it sits between the places above. The
 * first dungeon is at 60&95, the second at 178&305, the third at 295&95 and the twelfth at
 * 1353&305.
 */
const COLUMN = 235;

/** Two rows on a map that scrolls; the dungeons open with the unlocks 41 to 52. */
export const fuben: FubenInforVORow[] = DUNGEONS.map((row, index) => ({
    id: index + 1,
    open_id: 41 + index,
    pos: `${60 + COLUMN * Math.floor(index / 2) + (index % 2) * 118}&${index % 2 ? 305 : 95}`,
    ...row,
}));

/**
 * The least amount of good 1131 in each of the five drops of the second dungeon; the most is two
 * higher, so 8 to 10 in the first. A sixth value would also need its number in that dungeon's
 * arg_list.
 */
const BOOKS = [8, 12, 17, 23, 30];

/**
 * The reward is written as good, least and most, and comes besides the one draw from the list. The
 * first two drops of the third dungeon have no reward and give only what is drawn. The weights in
 * each list add up to 100, so they read as percentages. In the drop of the ninth dungeon both
 * draws are DARK_IRON: 70 in 100 bring 12 to 18, the other 30 bring 20 to 30.
 */
export const drop: DropInforVORow[] = [
    ...BOOKS.map((books, index) => ({
        id: loot(2, index + 1),
        amount: 1,
        reward: `1131&${books}&${books + 2}`,
        list: draws([50, "GOLD", 2000 * (index + 1), 4000 * (index + 1)], [30, "WAR_BOOK", 1], [20, "BIG_JAR", 1, index + 1]),
    })),
    { id: loot(3, 1), amount: 1, list: draws([50, "PEARL", 1, 2], [30, "GOLD", 5000, 10000], [20, "BAIT", 2, 3]) },
    { id: loot(3, 2), amount: 1, list: draws([60, "PEARL", 2, 4], [20, "CAST_STONE", 1], [20, "JEWEL", 1]) },
    { id: loot(3, 3), amount: 1, reward: "1142&3&5", list: draws([50, "GOLD", 10000, 20000], [30, "BIG_JAR", 1, 2], [20, "FISH", 5, 10]) },
    { id: loot(3, 4), amount: 1, reward: "1142&5&8", list: draws([50, "CAST_STONE", 1, 2], [30, "INGOT", 10], [20, "INSCRIPTION", 1, 2]) },
    { id: loot(6), amount: 1, reward: "1132&12&18", list: draws([60, "GOLD", 8000, 15000], [25, "BIG_JAR", 1, 2], [15, "SNACK", 1]) },
    { id: loot(9), amount: 1, reward: "1000&25000&35000", list: draws([70, "DARK_IRON", 12, 18], [30, "DARK_IRON", 20, 30]) },
    {
        id: loot(11),
        amount: 1,
        reward: "1143&15&20",
        list: draws([70, "GOLD", 20000, 30000], [15, "LEVEL_STONE", 1], [15, "INSIGHT_STONE", 1]),
    },
];
