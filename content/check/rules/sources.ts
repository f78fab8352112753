import type { Book, Table } from "../Book";

/** The word that players read for it. */
type Place = string;

/** Cells that name reward rows or drop rows, or hold the goods themselves. */
const GIVES: [place: Place, table: Table, column: string, kind?: "drop" | "goods"][] = [
    ["幽冥塔", "hell", "reward"],
    ["打关卡", "mission", "reward_id"],
    ["打关卡", "mission", "drop_id", "drop"],
    ["回家的路", "realm", "reward_id"],
    ["回家的路", "realm", "drop_id", "drop"],
    ["星星宝箱", "area", "reward"],
    ["星星宝箱", "area_realm", "reward"],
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

/** Which arguments of a dungeon name its drop rows. */
const DUNGEONS: [place: Place, dungeon: number, first: number, last?: number][] = [
    ["舌战群儒", 2, 1, 5],
    ["远航探险", 3, 1, 4],
    ["圣灵岛", 6, 3],
    ["劫镖车", 9, 3],
    ["烈风之地", 11, 2],
];

/** Reward and drop rows that the code knows by their ids. */
const KNOWN: [place: Place, rewards: number[], drops: number[]][] = [
    ["抽签", [], [1, 2]],
    ["对决", [], [3, 4]],
    ["开箱子", [], [5, 6, 7]],
    ["抓羊", [], [8]],
    ["斗鸟", [], [96]],
    ["寻宝", [], [106]],
    ["充值", [4, 8, 9], []],
    ["庙会", [2120], []],
    ["转盘", [5], []],
    ["密室", [6, 7], []],
];

/** Goods that the code itself gives. */
const GIVEN: [place: Place, ...goods: number[]][] = [
    ["歇着就回", 1002],
    ["抽签", 1006, 1010],
    ["分解装备", 1011],
    ["分解信物", 1701],
    ["给军团捐东西", 1017],
    ["各城收税", 1713],
    ["充值", 1008],
    ["抓羊", 1001],
    ["擂台", 1001],
];

/** Goods that the code itself takes or uses. */
const TAKEN = [
    1001, 1002, 1007, 1008, 1009, 1010, 1015, 1016, 1019, 1020, 1021, 1027, 1028, 1029, 1039, 1095, 1096, 1097, 1098, 1319, 1710, 1720,
    1758, 1759, 1761,
];

const MONTHS = ["一", "二", "三", "四", "五", "六", "七", "八", "九", "十", "十一", "十二"];

const numbers = (cell: unknown): number[] => (String(cell ?? "").match(/\d+/g) ?? []).map(Number);
/** The goods of a list of rewards or costs, and those of a list of draws. */
const listed = (list: unknown): number[] => (list ? String(list).split("|") : []).map(entry => Number.parseInt(entry, 10));
const drawn = (list: string): number[] => list.split(";").map(entry => Number(entry.split("&")[1]));

/** Which goods each place gives. */
function placesOf({ tables }: Book): Map<Place, Set<number>> {
    const rewards = new Map(tables.reward.map(({ id, list }) => [id, listed(list)]));
    const drops = new Map(tables.drop.map(({ id, list, reward }) => [id, [...drawn(list), ...listed(reward)]]));
    const gifts = (...cells: unknown[]): number[] => cells.flatMap(numbers).flatMap(id => rewards.get(id) ?? []);
    const loot = (...cells: unknown[]): number[] => cells.flatMap(numbers).flatMap(id => drops.get(id) ?? []);
    const opened = new Map(
        tables.good.flatMap(({ id, func_type, func_arg }) => {
            const [first, second] = numbers(func_arg);
            return func_type === 3 ? [[id, gifts(second)]] : func_type === 4 ? [[id, loot(first)]] : [];
        }),
    );
    const places = new Map<Place, Set<number>>();
    /** What lies in a box comes from where the box comes from. */
    const add = (place: Place, goods: number[]): void => {
        const known = places.get(place) ?? new Set();
        places.set(place, known);
        for (const good of goods) {
            if (known.has(good)) continue;
            known.add(good);
            add(place, opened.get(good) ?? []);
        }
    };

    for (const [place, table, column, kind] of GIVES) {
        const cells = tables[table].map(row => Reflect.get(row, column) as unknown);
        add(place, kind === "goods" ? cells.flatMap(listed) : kind === "drop" ? loot(...cells) : gifts(...cells));
    }
    for (const [place, id, first, last = first] of DUNGEONS)
        add(place, loot(...numbers(tables.fuben.find(row => row.id === id)?.arg_list).slice(first, last + 1)));
    for (const [place, known, dropped] of KNOWN) add(place, [...gifts(...known), ...loot(...dropped)]);
    for (const [place, ...goods] of GIVEN) add(place, goods);

    for (const { type, reward } of tables.server_rankreward) add("排名奖励", type < 100 ? gifts(reward) : listed(reward));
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

    const [months, milestones] = tables.phone
        .find(row => row.id === 2)
        ?.func_arg?.split(";")
        .map(numbers) ?? [[], []];
    add("签到", gifts(...months, ...milestones));
    MONTHS.forEach((month, index) => void add(`${month}月签到`, gifts(months[index])));
    add("七日礼", gifts(tables.phone.find(row => row.id === 3)?.func_arg));

    const tokens = new Map(tables.hero.map(({ id, token }) => [id, Number.parseInt(token, 10)]));
    const tokensOf = (heroes: number[]): number[] => heroes.flatMap(id => tokens.get(id) ?? []);
    add("点将台", tokensOf(tables.fuben_djt.filter(row => row.drop).map(row => row.role_id)));
    add("镜像台", [...tokens.values()]);
    add("算卦", tokensOf(tables.divine_token.map(({ id }) => id)));
    for (const area of tables.area) {
        const missions = tables.mission.filter(mission => mission.area === area.id);
        add(`${area.name}能抓`, tokensOf(missions.map(mission => numbers(mission.hero_list)[0])));
        add("信号塔", gifts(numbers(area.tower_arg)[2]));
    }
    for (const { id, name } of tables.good) add(`拆${name}`, opened.get(id) ?? []);
    for (const [areas, stages] of [
        [tables.area, tables.mission],
        [tables.area_realm, tables.realm],
    ] as const)
        for (const { id, name } of areas) {
            const towns = stages.filter(row => row.area === id && row.drop_id);
            const goods = [...gifts(...towns.map(row => row.reward_id)), ...loot(...towns.map(row => row.drop_id))];
            for (const place of ["大关卡", `${name}大关卡`, `${name}等地大关卡`]) add(place, goods);
        }
    return places;
}

/** What goods say about where they come from is true. */
export function gains(book: Book): void {
    const places = placesOf(book);
    for (const table of ["good", "equip"] as const)
        for (const row of book.tables[table])
            for (const words of row.gain?.split("、") ?? []) {
                const [place] = words.split("，");
                if (!places.has(place)) book.fault(table, row, "gain", `there is no place "${place}"`);
                else if (!places.get(place)!.has(row.id)) book.fault(table, row, "gain", `"${place}" does not give it`);
            }
}

/** They give only to who has something already. */
const NEEDS_GOODS = /^(工坊|放生宠物|拆.*)$/;

/** Everything comes from somewhere and is good for something. */
export function purposes(book: Book): void {
    const { tables, fault, spent } = book;
    const got = new Set([...placesOf(book)].flatMap(([place, goods]) => (NEEDS_GOODS.test(place) ? [] : [...goods])));
    const recipes = [...tables.combine, ...tables.equip_make];
    for (let size = 0; size < got.size; ) {
        size = got.size;
        for (const { id, need_list } of recipes) if (listed(need_list).every(need => got.has(need))) got.add(id);
    }
    for (const table of ["good", "equip"] as const)
        for (const row of tables[table]) if (!got.has(row.id)) fault(table, row, "id", "nothing gives it");
    const wanted = tables.wanted.filter(row => row.func_type < 4).map(row => numbers(row.func_arg)[0]);
    const loved = tables.hero.map(row => row.give_need);
    const used = new Set([...spent, ...TAKEN, ...wanted, ...loved]);
    for (const row of tables.good)
        if (!row.func_type && row.label !== 4 && !used.has(row.id)) fault("good", row, "id", "it is good for nothing");
}
