/*
 * Turns four hand-written lists into one table of wanted posters and a table of their gifts. Each
 * list row is short and typed, and mapping brings all of them to the same poster shape, where
 * func_type tells the kind of task and func_arg what it is about. Quality is the shared key: it
 * picks both the gift from PAY and the draw weight, so it must stay within 0 to 5. Ids come from
 * the final position at the very end, which makes the order of the lists and their rows part of
 * the data.
 */
import { Good } from "../../../src/config/ids/Good";
import type { WantedInforVORow } from "../../../src/config/progress/WantedInforVO";
import * as ZHUO from "../campaign/area01";
import * as GUANGZONG from "../campaign/area02";
import * as LUOYANG from "../campaign/area03";
import { BASE, goods, rewarded } from "../cells";
import { type GoodName, gearBox } from "../goodIds";

/**
 * A row before it gets its id and reward: the gift is still text made by goods(), with several
 * gifts joined by "|". Because id is left out here, a list can't set one by hand.
 */
type Poster = Omit<WantedInforVORow, "id" | "reward"> & { gift: string };

/** Rewards by the poster's quality. */
const PAY = [
    goods("GOLD", 8000, "BIG_JAR", 1, "MAP_NORTH", 1),
    goods("GOLD", 15000, "BIG_JAR", 2, "MAP_NORTH", 1),
    goods("GOLD", 25000, "PURSE", 2, "PACK_SUPPLY", 1),
    goods("INGOT", 15, "OLD_JAR", 1, "GIFT_BASKET", 1),
    goods("INGOT", 25, "OLD_JAR", 2, "MAP_NORTH", 1),
    goods("INGOT", 40, "TOKENS_1", 1, "SOUP", 1),
];

/** Lost things that drop in missions. */
const LOST: [good: number, mission: number, total: number, quality: number, des: string][] = [
    [1601, 101, 5, 1, "找5颗桃子，我要核"],
    [1602, 102, 4, 0, "收4根断扁担，这是物证"],
    [1603, 103, 4, 0, "找回张飞的4个空酒坛"],
    [1604, 104, 3, 2, "找3本程远志的假账本"],
    [1605, 105, 4, 0, "捡4只漏底的粮袋"],
    [1606, 106, 3, 1, "鸡丢了3只，别吃，带回来"],
    [1607, 107, 4, 1, "凑4只单草鞋，就差另一只"],
    [1608, 108, 5, 1, "收5块黄布头，做抹布"],
    [1609, 201, 3, 2, "没收3副假胡子，本尊急了"],
    [1610, 202, 5, 0, "收5张褪色符纸，糊窗户"],
    [1611, 203, 3, 2, "把3面破锣拿走，邻居求你"],
    [1612, 204, 4, 1, "捡4只太平米袋，还能用"],
    [1613, 205, 3, 1, "找回3把求雨伞，道长淋着呢"],
    [1614, 302, 4, 2, "找4根铜人手指，缺着不好看"],
    [1615, 304, 5, 1, "捡5片宫墙瓦，工匠在拼"],
    [1616, 305, 3, 3, "找3根焦尾琴弦，琴师在等"],
];

/** Lost things that drop in the arena of the three generals. */
const ARENA: [good: number, total: number, quality: number, des: string][] = [
    [1621, 3, 1, "点将台下捡3簇盔缨"],
    [1622, 4, 1, "点将台下捡4个断箭头"],
    [1623, 4, 1, "点将台下收4条汗巾，要洗"],
    [1624, 2, 4, "点将台下找2枚残缺虎符"],
    [1625, 3, 1, "点将台下收3份战书草稿"],
    [1626, 3, 2, "点将台下收3根绊马索"],
    [1627, 2, 3, "点将台下找2把散架羽扇"],
    [1628, 2, 3, "点将台下找2面护心镜"],
    [1629, 4, 1, "点将台下捡4根断鼓槌"],
    [1630, 3, 2, "点将台下捡3只马铃铛"],
    [1631, 2, 3, "点将台下找2面丢脸的旗"],
];

/** Common goods of which players have too many. */
const SURPLUS: [good: GoodName | number, total: number, quality: number, des: string][] = [
    ["GRAIN", 100, 1, "粥棚缺粮，要100份粮草"],
    ["SCRAP", 40, 1, "打锄头，要40份碎铁"],
    ["JAR", 15, 0, "食堂要15小坛酱拌饭"],
    ["BAIT", 10, 1, "鸟叔出门，要10份鸟饵"],
    ["MILLET", 8, 0, "喂麻雀，要8份小米"],
    ["LAMP_OIL", 4, 1, "巡夜缺4份灯油"],
    ["SKEWER", 4, 2, "加班的衙役要4串烤鸟"],
    ["WINE", 2, 2, "老兵聚会，要2坛好酒"],
    ["SNACK", 2, 2, "孩子过生日，要2盒点心"],
    ["WOOD_BOX", 3, 1, "木匠学开锁，要3只上锁木箱"],
    ["FISH", 10, 1, "猫住进了衙门，要10条小鱼干"],
];

/** Tasks for vassals: how many, and for how many minutes. */
const SHIFTS: [vassals: number, minutes: number, quality: number, des: string][] = [
    [1, 5, 0, "派1位去看瓜田"],
    [1, 10, 0, "派1位去量城墙"],
    [1, 15, 0, "派1位去哄孩子睡觉"],
    [1, 20, 1, "派1位去给判官磨墨"],
    [1, 25, 1, "派1位去学堂当先生"],
    [1, 30, 2, "派1位去劝人别吵架"],
    [2, 20, 1, "派2位去抬轿子"],
    [2, 25, 2, "派2位去修桥"],
    [2, 30, 2, "派2位去抓偷鸡的"],
    [2, 40, 3, "派2位去护送戏班子"],
    [2, 45, 3, "派2位去守夜"],
    [3, 30, 3, "派3位去疏通河道"],
    [3, 40, 3, "派3位去找走丢的大象"],
    [3, 45, 4, "派3位去挖一口新井"],
    [3, 50, 4, "派3位去山里请名医"],
    [3, 55, 4, "派3位去押运贡品"],
    [4, 45, 4, "派4位去扮龙舟队"],
    [4, 50, 5, "派4位去关外换马"],
    [4, 55, 5, "派4位去江边等东风"],
    [4, 60, 5, "派4位去抄完生死簿"],
    [1, 45, 2, "派1位去陪司马懿下棋"],
    [2, 10, 1, "派2位去试吃新菜"],
];

/** Areas and missions, as a poster tells where to look. */
const PLACES = new Map(
    [ZHUO, GUANGZONG, LUOYANG].flatMap(({ area, mission }) =>
        mission.map(({ id, name }) => [id, [...new Set([area[0].name, name])].join("·")]),
    ),
);

/** Posters of higher quality are rarer. */
const weight = (quality: number): number => [30, 30, 22, 15, 8, 4][quality];

/**
 * The four spreads fix the ranges of ids: 1 to 16 for LOST, 17 to 27 for ARENA, 28 to 38 for
 * SURPLUS and 39 to 60 for SHIFTS. The first LOST row gives func_arg "1601&101", weight 30 and
 * PAY[1] plus one gearBox(0); from the ninth row on, index / 8 rounds down to 1 and the box is
 * gearBox(1). A mission that PLACES lacks would put "undefined" into the description. For SHIFTS,
 * total holds minutes, not a number of goods.
 */
const posters: Poster[] = [
    ...LOST.map(([good, mission, total, quality, des], index) => ({
        func_type: 2,
        func_arg: `${good}&${mission}`,
        weight: weight(quality),
        total,
        quality,
        des: `${PLACES.get(mission)}：${des}`,
        gift: `${PAY[quality]}|${goods(gearBox(Math.floor(index / 8)), 1)}`,
    })),
    ...ARENA.map(([good, total, quality, des]) => ({
        func_type: 3,
        func_arg: String(good),
        weight: weight(quality),
        total,
        quality,
        des,
        gift: `${PAY[quality]}|${goods(gearBox(2), 1)}`,
    })),
    ...SURPLUS.map(([good, total, quality, des]) => ({
        func_type: 1,
        func_arg: String(typeof good === "number" ? good : Good[good]),
        weight: weight(quality),
        total,
        quality,
        des,
        gift: PAY[quality],
    })),
    ...SHIFTS.map(([vassals, total, quality, des]) => ({
        func_type: 4,
        func_arg: String(vassals),
        weight: weight(quality),
        total,
        quality,
        des,
        gift: PAY[quality],
    })),
];

/**
 * Adding a row anywhere but at the end of the last list shifts the ids of all posters after it.
 * The spread comes after id, so a poster that had its own id would override the number given here.
 */
export const [wanted, reward] = rewarded<WantedInforVORow>(
    BASE.wanted,
    posters.map((poster, index) => ({ id: index + 1, ...poster })),
);
