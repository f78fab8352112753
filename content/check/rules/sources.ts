/*
 * Works out which goods each place in the game gives, and checks the descriptions and the
 * usefulness of goods against that. placesOf joins the constant lists here with the tables into
 * one map from a place's Chinese name to its goods. `gains` compares the places that a description
 * names with this map. `purposes` pools the goods of the map, adds what can be crafted from them,
 * and then asks whether each good has a source and a use. Place names are the keys that link
 * everything, so they must match the wording in the `gain` column exactly.
 */
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good, GoodUse } from "../../../src/config/ids/Good";
import { Drop, Reward } from "../../../src/config/ids/Reward";
import type { Book, Table } from "../Book";

/** Its name in the descriptions of goods. */
type Place = string;

/** Cells that hold the ids of reward or drop rows, or the goods themselves. */
const GIVES: [place: Place, table: Table, column: string, kind?: "drop" | "goods"][] = [
    ["幽冥塔", "hell", "reward"],
    ["打关卡", "mission", "reward_id"],
    ["打关卡", "mission", "drop_id", "drop"],
    ["回家的路", "realm", "reward_id"],
    ["回家的路", "realm", "drop_id", "drop"],
    ["星星宝箱", "area", "reward"],
    ["电视台的星星宝箱", "area_realm", "reward"],
    ["任务", "task", "reward"],
    ["每日宝箱", "daily_box", "reward"],
    ["成就", "honor", "reward"],
    ["七日目标", "seven", "reward"],
    ["在线礼", "online", "reward"],
    ["开放礼", "unlock", "reward"],
    ["图鉴", "collect", "reward"],
    ["悬赏", "wanted", "reward"],
    ["众生委托", "gen", "drop", "drop"],
    ["押镖", "escort", "drop", "drop"],
    ["巡查城池", "mansion_town", "drop", "drop"],
    ["赶抢匪", "mission_rob", "drop", "drop"],
    ["酒馆", "tavern_buy", "reward", "goods"],
    ["杂货铺", "shop_pack", "id", "goods"],
    ["军团商店", "union_shop", "reward", "goods"],
    ["军团任务", "union_task", "reward"],
    ["军团战", "union_farwar_reward", "reward"],
    ["对决", "duel_box", "reward"],
    ["对决商店", "duel_shop", "reward", "goods"],
    ["卦点铺", "divine_shop", "reward"],
    ["斗鸟", "bird_segment", "reward"],
    ["擂台", "solo_segment", "reward"],
    ["把鸟下锅", "bird", "drop", "drop"],
    ["放生宠物", "pet", "free_reward"],
    ["祭坛没求成", "pet", "altar_reward"],
    ["拨电话", "phone_dial", "func_arg"],
    ["找秘密", "secret", "func_arg"],
    ["伏击战", "fuben_fjz", "reward"],
    ["地下城", "fuben_dxc", "reward"],
    ["四灵遗迹", "fuben_slyj", "drop", "drop"],
    ["百炼场", "fuben_blc", "reward"],
    ["宠灵试炼", "fuben_clsl", "drop_id", "drop"],
    ["世界首领", "server_boss", "reward"],
    ["VIP礼", "vip", "reward"],
    ["充值", "mall_daypay", "reward"],
    ["充值", "activity_reward_pay", "reward"],
    ["充值", "activity_party", "reward_list"],
    ["充值", "server_indent", "reward", "goods"],
];

/** Which arguments of a dungeon are the ids of its drop rows. */
const DUNGEONS: [place: Place, dungeon: number, first: number, last?: number][] = [
    ["舌战群儒", Dungeon.SZQR, 1, 5],
    ["远航探险", Dungeon.YHTX, 1, 4],
    ["圣灵岛", Dungeon.SLD, 3],
    ["劫镖车", Dungeon.JBC, 3],
    ["烈风之地", Dungeon.LFZD, 2],
];

/** Reward rows that only code refers to. */
const KNOWN_REWARDS: [place: Place, ...rewards: number[]][] = [
    ["充值", Reward.FIRST_PAY_GIFT, Reward.MONTH_CARD, Reward.FOREVER_CARD],
    ["庙会", Reward.PARTY_DAILY_GIFT],
    ["转盘", Reward.ROULETTE],
    ["密室", Reward.SECRET_ROOM_CHEST, Reward.SECRET_ROOM_FIRST_WIN],
];
/**
 * These ids are looked up among the drop rows, not the reward rows.
 */
const KNOWN_DROPS: [place: Place, ...drops: number[]][] = [
    ["抽签", Drop.DRAW_PLAIN, Drop.DRAW_BETTER],
    ["对决", Drop.DUEL_WON, Drop.DUEL_LOST],
    ["开箱子", Drop.GRID_LOW, Drop.GRID_MIDDLE, Drop.GRID_HIGH],
    ["抓羊", Drop.SHEEP],
    ["斗鸟", Drop.BIRD_FIGHT],
    ["寻宝", Drop.DIG],
];

/** Goods that the code itself gives. */
const GIVEN: [place: Place, ...goods: number[]][] = [
    ["歇着就回", Good.ENERGY],
    ["抽签", Good.SILK, Good.OMEN],
    ["分解装备", Good.SCRAP],
    ["分解信物", Good.HERO_SOUL],
    ["给军团捐东西", Good.MERIT],
    ["各城收税", Good.TAX_SILVER],
    ["充值", Good.VIP_EXP],
    ["抓羊", Good.INGOT],
    ["擂台", Good.INGOT],
];

/** Goods that the code itself takes or uses. */
const TAKEN: number[] = [
    Good.INGOT,
    Good.ENERGY,
    Good.SOCKET_JADE,
    Good.VIP_EXP,
    Good.CAST_STONE,
    Good.OMEN,
    Good.TAX_ORDER,
    Good.RENAME_CARD,
    Good.MILLET,
    Good.FORGE_STONE,
    Good.QUALITY_STONE,
    Good.BAIT,
    Good.HONEY,
    Good.APPOINTMENT,
    Good.DISMISSAL,
    Good.FORGET_SOUP,
    Good.FAREWELL_MEAL,
    Good.LEVEL_STONE,
    Good.INSIGHT_STONE,
    Good.HEAVENLY_FIRE,
    Good.TICKET,
    Good.DUEL_COIN,
    Good.SPIRIT_KEY,
    Good.STAR_STONE,
    Good.HATCH_STONE,
];

/**
 * The position in this list is also the index into the sign-in rewards, so the order matters.
 */
const MONTHS = ["一", "二", "三", "四", "五", "六", "七", "八", "九", "十", "十一", "十二"];

/**
 * Takes every run of digits, whatever separates them: "12&34;5" gives 12, 34 and 5, and an empty
 * cell gives nothing. Signs and decimal points are lost.
 */
const numbers = (cell: unknown): number[] => (String(cell ?? "").match(/\d+/g) ?? []).map(Number);
/** The goods of a list of rewards or costs, and those of a list of draws. */
const listed = (list: unknown): number[] => (list ? String(list).split("|") : []).map(entry => Number.parseInt(entry, 10));
/**
 * The second field of each draw is the good: "50&101&1;50&102&1" gives 101 and 102.
 */
const drawn = (list: string): number[] => list.split(";").map(entry => Number(entry.split("&")[1]));

/** Which goods each place gives. */
function placesOf({ tables }: Book): Map<Place, Set<number>> {
    // For a list "101&5|102&3" this keeps 101 and 102, since parsing stops at the "&"; amounts
    // play no part in these checks.
    const rewards = new Map(tables.reward.map(({ id, list }) => [id, listed(list)]));
    // A drop row can give goods by draw and also a fixed reward, and both count.
    const drops = new Map(tables.drop.map(({ id, list, reward }) => [id, [...drawn(list), ...listed(reward)]]));
    // Ids without a row add nothing and raise no fault here; the goods are then simply missing
    // from the place.
    const gifts = (...cells: unknown[]): number[] => cells.flatMap(numbers).flatMap(id => rewards.get(id) ?? []);
    const loot = (...cells: unknown[]): number[] => cells.flatMap(numbers).flatMap(id => drops.get(id) ?? []);
    const opened = new Map(
        tables.good.flatMap(({ id, func_type, func_arg }) => {
            const [first, second] = numbers(func_arg);
            // A level gift names a reward row in its second number, a box a drop row in its first:
            // "10&55" means reward 55 for a gift, but drop 10 for a box.
            return func_type === GoodUse.LEVEL_GIFT ? [[id, gifts(second)]] : func_type === GoodUse.BOX ? [[id, loot(first)]] : [];
        }),
    );
    const places = new Map<Place, Set<number>>();
    /** Adds the goods, and the contents of those that can be opened. */
    const add = (place: Place, goods: number[]): void => {
        const known = places.get(place) ?? new Set();
        // Stored before any good is added, so that the recursive calls below fill the same set. A
        // place without goods also gets its entry, which lets `gains` tell an unknown place from
        // one that does not give the good.
        places.set(place, known);
        for (const good of goods) {
            // This also ends the recursion when two boxes contain each other.
            if (known.has(good)) continue;
            known.add(good);
            add(place, opened.get(good) ?? []);
        }
    };

    for (const [place, table, column, kind] of GIVES) {
        // The column is only known as a text, so a misspelt one yields undefined cells and no
        // goods instead of a type error.
        const cells = tables[table].map(row => Reflect.get(row, column) as unknown);
        add(place, kind === "goods" ? cells.flatMap(listed) : kind === "drop" ? loot(...cells) : gifts(...cells));
    }
    // Positions count from 0 over all numbers in arg_list, and `last` is included: first 3 without
    // a last is slice(3, 4), the fourth number alone.
    for (const [place, id, first, last = first] of DUNGEONS)
        add(place, loot(...numbers(tables.fuben.find(row => row.id === id)?.arg_list).slice(first, last + 1)));
    for (const [place, ...rows] of KNOWN_REWARDS) add(place, gifts(...rows));
    for (const [place, ...rows] of KNOWN_DROPS) add(place, loot(...rows));
    for (const [place, ...goods] of GIVEN) add(place, goods);

    // Boards below type 100 refer to a reward row, the others list the goods in the cell itself.
    for (const { type, reward } of tables.server_rankreward) add("排名奖励", type < 100 ? gifts(reward) : listed(reward));
    // The third field of each layout cell is a reward id: "1&2&30;4&5&31" adds rewards 30 and 31.
    for (const { layout_list } of tables.fuben_dxc) add("地下城", gifts(...layout_list.split(";").map(cell => cell.split("&")[2])));
    add(
        "元宝铺",
        tables.good.filter(row => row.shop_price).map(({ id }) => id),
    );
    add(
        "工坊",
        tables.combine.map(({ id }) => id),
    );
    for (const { func_type, func_arg } of tables.wanted) if (func_type === 2 || func_type === 3) add("接下悬赏", [numbers(func_arg)[0]]);

    // Phone row 2 holds two lists, "101&102;201&202": the rewards of the months, then those of the
    // milestones. Without the row both are empty.
    const [months, milestones] = tables.phone
        .find(row => row.id === 2)
        ?.func_arg?.split(";")
        .map(numbers) ?? [[], []];
    add("签到", gifts(...months, ...milestones));
    // The same rewards again under each month's own name, so a description that names one month is
    // held to that month.
    MONTHS.forEach((month, index) => void add(`${month}月签到`, gifts(months[index], milestones[index])));
    add("七日礼", gifts(tables.phone.find(row => row.id === 3)?.func_arg));

    // Maps a hero to the good that is its token; "501&10" gives 501.
    const tokens = new Map(tables.hero.map(({ id, token }) => [id, Number.parseInt(token, 10)]));
    const tokensOf = (heroes: number[]): number[] => heroes.flatMap(id => tokens.get(id) ?? []);
    add("点将台", tokensOf(tables.fuben_djt.filter(row => row.drop).map(row => row.role_id)));
    add("镜像台", [...tokens.values()]);
    add("算卦", tokensOf(tables.divine_token.map(({ id }) => id)));
    for (const area of tables.area) {
        const missions = tables.mission.filter(mission => mission.area === area.id);
        // Only the first hero of a mission counts for its area.
        add(`${area.name}抓将`, tokensOf(missions.map(mission => numbers(mission.hero_list)[0])));
        // The third number of tower_arg is the reward id; all areas share this one place.
        add("信号塔", gifts(numbers(area.tower_arg)[2]));
    }
    // Goods that cannot be opened get an empty place, so naming one as a source is reported as not
    // giving the good.
    for (const { id, name } of tables.good) add(`拆${name}`, opened.get(id) ?? []);
    for (const [areas, stages] of [
        [tables.area, tables.mission],
        [tables.area_realm, tables.realm],
    ] as const)
        for (const { id, name } of areas) {
            // Only stages with a drop count as big ones; the others are left out together with
            // their rewards.
            const towns = stages.filter(row => row.area === id && row.drop_id);
            const goods = [...gifts(...towns.map(row => row.reward_id)), ...loot(...towns.map(row => row.drop_id))];
            // The general name collects the goods of all areas. The two with an area's name hold
            // that area's goods alone, so a text that names one area "and others" must be true for
            // the area named.
            for (const place of ["大关卡", `${name}大关卡`, `${name}等地大关卡`]) add(place, goods);
        }
    return places;
}

/** The places that a good's description names as its sources do give it. */
export function gains(book: Book): void {
    const places = placesOf(book);
    for (const table of ["good", "equip"] as const)
        for (const row of book.tables[table])
            for (const words of row.gain?.split("、") ?? []) {
                // "、" separates the places and "，" begins a remark on one, which is ignored:
                // "酒馆，每日、对决" names 酒馆 and 对决.
                const [place] = words.split("，");
                if (!places.has(place)) book.fault(table, row, "gain", `there is no place "${place}"`);
                else if (!places.get(place)!.has(row.id)) book.fault(table, row, "gain", `"${place}" does not give it`);
            }
}

/** These places only convert goods that the player has already. */
const NEEDS_GOODS = /^(工坊|放生宠物|拆.*)$/;

/** Every good can be obtained and has a use. */
export function purposes(book: Book): void {
    const { tables, fault, spent } = book;
    // Places that convert goods are skipped, or a good would count as obtainable although its
    // ingredients or its box are not.
    const got = new Set([...placesOf(book)].flatMap(([place, goods]) => (NEEDS_GOODS.test(place) ? [] : [...goods])));
    const recipes = [...tables.combine, ...tables.equip_make];
    // Repeats until a pass adds nothing, because a recipe may need the product of a later one. If
    // A needs B and stands before it, the first pass adds B, the second A, and the third ends the
    // loop.
    for (let size = 0; size < got.size; ) {
        size = got.size;
        // Every ingredient must be obtainable; a recipe without ingredients passes at once.
        for (const { id, need_list } of recipes) if (listed(need_list).every(need => got.has(need))) got.add(id);
    }
    for (const table of ["good", "equip"] as const)
        for (const row of tables[table]) if (!got.has(row.id)) fault(table, row, "id", "nothing gives it");
    // For types below 4 the first number of func_arg is taken as a good that is asked for.
    const wanted = tables.wanted.filter(row => row.func_type < 4).map(row => numbers(row.func_arg)[0]);
    const loved = tables.hero.map(row => row.give_need);
    const used = new Set([...spent, ...TAKEN, ...wanted, ...loved]);
    // A function of its own, label 4 or a place in `used` is each enough. Equipment is not asked
    // for a use, only for a source.
    for (const row of tables.good)
        if (!row.func_type && row.label !== 4 && !used.has(row.id)) fault("good", row, "id", "it is good for nothing");
}
