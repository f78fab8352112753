/*
 * Builds the towns of the mansion with what a patrol brings back, and lists the troubles that can
 * befall them. A town is known by its mission number, which holds the area in its hundreds; the
 * area then sets the gold and the two local goods of its drop. Those two are three steps apart in
 * a cycle of eight, so they never coincide.
 */
import type { TownInforVORow } from "../../../src/config/town/TownInforVO";
import type { TroubleInforVORow } from "../../../src/config/town/TroubleInforVO";
import { BASE, byLevel, draws, dropping, goods, sure } from "../cells";

/** The missions with a town: two in the first area, three in each other. */
const TOWNS = [104, 108, ...byLevel(12, area => [3, 6, 10].map(n => 100 * (area + 1) + n)).flat()];

/** A patrol brings gifts, a piece of a treasure map and what the land grows. */
const patrol = (area: number) => ({
    amount: 1,
    reward: sure("GRAIN", 10, 20),
    list: draws(
        [25, "MAP_SOUTH", 1],
        [15, 1151 + (area % 8), 1],
        [15, 1151 + ((area + 3) % 8), 1],
        [25, "GOLD", 1000 * area, 2000 * area],
        [10, "BAIT", 2, 4],
    ),
});

/**
 * Mission 210 is the fifth town: id 5, rare because it ends in 10, tax 10 + 2 = 12, and gold from
 * 2000 to 4000 for area 2. The id and the tax follow the position, so a town inserted earlier
 * shifts both for later ones.
 */
export const [mansion_town, drop] = dropping<TownInforVORow>(
    BASE.town,
    TOWNS.map((open_id, index) => ({
        id: index + 1,
        open_id,
        rare: open_id % 100 === 10 ? 1 : 0,
        tax: 10 + Math.floor(index / 2),
        loot: patrol(Math.floor(open_id / 100)),
    })),
);

/**
 * Type 1 has no goods, while rows of type 2 name in arg_list what the people ask for. The text
 * mentions the same thing, so change both together.
 */
export const mansion_trouble: TroubleInforVORow[] = [
    { id: 1, func_type: 1, des: "山贼进城，正在挑值钱的拿。" },
    { id: 2, func_type: 2, arg_list: goods("GRAIN", 60), des: "粮价涨了，百姓想要粮草。" },
    { id: 3, func_type: 2, arg_list: goods("GOLD", 10000), des: "河堤漏水，修堤要铜钱。" },
    { id: 4, func_type: 2, arg_list: goods("WINE", 1), des: "老兵闹着要喝酒，一坛就好。" },
    { id: 5, func_type: 2, arg_list: goods("SNACK", 1), des: "孩子们哭着要点心。" },
    { id: 6, func_type: 2, arg_list: goods("SCRAP", 20), des: "锅全漏了，补锅缺碎铁。" },
    { id: 7, func_type: 2, arg_list: goods("LAMP_OIL", 1), des: "天一黑就撞墙，街上缺灯油。" },
    { id: 8, func_type: 2, arg_list: goods("WAR_BOOK", 1), des: "书生没书看，改去看打架了。" },
    { id: 9, func_type: 2, arg_list: goods("SKEWER", 1), des: "香味飘过来，全城都想吃烤鸟。" },
];
