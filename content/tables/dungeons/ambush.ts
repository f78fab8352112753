/*
 * Turns text maps and short army lists into the rows of the ambush table, and adds a reward for
 * each level. For every row, attack writes the enemies and waves, while layout translates a map
 * into coordinates, cell ids and the ways that wayTo finds. Maps repeat after 6 levels and armies
 * after 5, so the same pair meets again only after 30. Everything is built when the module loads.
 */
import type { Fjz_Infor_VORow, Fjz_Layout } from "../../../src/config/campaign/Fjz_Infor_VO";
import type { RewardInforVORow } from "../../../src/config/goods/RewardInforVO";
import { BASE, byLevel, goods } from "../cells";
import { ambushLevel } from "../curves";
import { enemy } from "../enemies";
import { FIELDS, type Field } from "../fields";
import { roleNamed } from "../people";
import { type Army, type Band, band, rolesIn } from "../waves";

/**
 * Rewards exist for exactly these levels; fuben_fjz has one row more.
 */
const LEVELS = 30;

/** S a start, # the way, T a town, o a place for a hero, w a place for wood and ore. */
const MAPS = [
    [
        "..w.w.....................o..o..",
        "......o..o..o..........o#######S",
        "..w.T##########.........#.......",
        "..............#.........#.......",
        "..w.w.w......o#.o..o..o.#o......",
        "..............###########.......",
        "..w.w.w.........................",
        "................................",
    ],
    [
        "..w.w....o..o..o................",
        "......o#########......o..o......",
        "..w.w..#.......#...o###########S",
        ".......#......o#....#...........",
        "..o..o.#o.w....#....#...........",
        "S#######.......#.o..#...........",
        "...............T#####...........",
        "...w.w.w.w..........o...........",
    ],
    [
        "..w...o..o..o..o..o..o..........",
        "....T##################.........",
        "..w...................#.........",
        ".........w.w.w........#o........",
        "..w.w.w...............#########S",
        "........o..o..o..o..o.#.........",
        "..w.w.T################o........",
        "................................",
    ],
    [
        "..w...w.w.w....o..o........####S",
        "....o.......o########......#....",
        "..T####.w.w..#......#......#....",
        "......#......#.....o#......#....",
        "..w..o#.....o#......#......#....",
        "......#..o...#......#.o..o.#....",
        "..w.w.########.....o########....",
        "......o.....o...................",
    ],
    [
        "..w.w.w.w.w......o..o..o..o.....",
        ".................##############S",
        ".....o..o..o..o..#..............",
        "...T##############..............",
        ".................#..............",
        "................o#.o..o..o..o...",
        "..w.w.w.w........##############S",
        "................................",
    ],
    [
        "..w.w.w..o#################.....",
        "..........#.o..o..o..o..o.#.....",
        "..w...o...#...............#.....",
        "....T######...............#####S",
        "..w......o..w.............#.....",
        "..........................#.....",
        "..w.w.w.....o..o..o..o..o.#.....",
        "........T##################.....",
    ],
];

/**
 * The size of one map sign on the field. 32 columns and 8 rows cover 1920 by 320, starting 105
 * from the top.
 */
const TILE = { width: 60, height: 40, top: 105 };
/**
 * Left, up, down, right. Diagonals are missing, so the tiles of a way must touch along an edge.
 * Among equally short ways the order here decides which one is found.
 */
const SIDES = [
    [-1, 0],
    [0, -1],
    [0, 1],
    [1, 0],
];

/**
 * One sign of a map. Column x and row y count from 0, the id from 1 in reading order: x 31, y 1
 * has id 64.
 */
interface Cell {
    x: number;
    y: number;
    id: number;
    sign: string;
}

/**
 * The top left corner of a tile: column 5, row 2 gives 300, 185.
 */
const corner = ({ x, y }: Cell): [x: number, y: number] => [TILE.width * x, TILE.top + TILE.height * y];

/** The shortest way from a start to a town. */
function wayTo(start: Cell, town: Cell, cells: Map<string, Cell>): Cell[] {
    // Both the queue and the record of the search. The loop also visits ways pushed while it runs,
    // so shorter ways come before longer ones and the first to arrive is a shortest one.
    const ways = [[start]];
    const seen = new Set(ways[0]);
    for (const way of ways) {
        const last = way[way.length - 1];
        // Compares objects, so start and town must be the very cells that the map holds.
        if (last === town) return way;
        for (const [dx, dy] of SIDES) {
            const next = cells.get(`${last.x + dx}&${last.y + dy}`);
            // Beyond the edge of the map get returns undefined. Starts and towns count as
            // walkable, so a way may lead through another town.
            if (!next || !"S#T".includes(next.sign) || seen.has(next)) continue;
            // Marked when queued, not when visited; otherwise two ways could both queue the same
            // cell.
            seen.add(next);
            ways.push([...way, next]);
        }
    }
    // Reached when the queue runs out. A gap in a drawn way thus stops the loading of the tables.
    throw new Error(`no way from ${start.x}, ${start.y}`);
}

/**
 * Every row must have 32 signs, because ids assume that width: a 33rd sign in the first row would
 * get id 33, like the first sign of the second row. There is one path for each pair of start and
 * town, so two starts and one town give two. The ground's last value alternates between 1 and 2
 * like a chessboard. Places for heroes are centres of tiles: the o at column 6, row 1 becomes
 * 390&165.
 */
function layout(map: string[], field: Field): Fjz_Layout {
    const all = map.flatMap((row, y) => [...row].map((sign, x) => ({ x, y, sign, id: 1 + 32 * y + x })));
    const cells = new Map(all.map(cell => [`${cell.x}&${cell.y}`, cell]));
    const signed = (signs: string): Cell[] => all.filter(({ sign }) => signs.includes(sign));
    return {
        bg: FIELDS[field],
        ground: signed("S#T").map(cell => [...corner(cell), cell.id, 1 + ((cell.x + cell.y) % 2)].join("&")),
        path: signed("S").flatMap(start =>
            signed("T").map(town =>
                wayTo(start, town, cells)
                    .map(({ id }) => id)
                    .join("&"),
            ),
        ),
        stand: signed("o").map(cell =>
            corner(cell)
                .map((at, axis) => at + (axis ? TILE.height : TILE.width) / 2)
                .join("&"),
        ),
        gather: signed("w").map(cell => [...corner(cell), TILE.width, TILE.height].join("&")),
    };
}

const FIELD_ORDER: Field[] = ["road", "willows", "camp", "glade", "bamboo", "rice"];

/** The enemies and the boss, which alternate from level to level. */
const ARMIES: [army: Army, boss: string][] = [
    [{ f: "董家兵", c: "飞熊骑", t: "府前护卫" }, "李傕"],
    [{ f: "袁家刀手", t: "大戟士" }, "颜良"],
    [{ f: "曹营步卒", c: "虎豹骑", w: "晕船水军" }, "文丑"],
    [{ f: "解烦兵", g: "车下虎士" }, "纪灵"],
    [{ f: "南中勇士", t: "南中藤甲", w: "野猪" }, "兀突骨"],
];

/**
 * One kind for each wave, starting over after the eighth; level 30 has 11 waves and reaches the
 * third kind again. No army above names all these letters, so band is also asked for ones that the
 * army leaves out.
 */
const KINDS = ["f", "fw", "c", "ft", "w", "fg", "ct", "wg"];
const SECONDS = 22;

/** Each wave is a little tougher than the one before; every fifth level ends with a boss. */
function attack(level: number): Pick<Fjz_Infor_VORow, "arg_list" | "wave_list"> {
    const strength = ambushLevel(level);
    const [army, boss] = ARMIES[level % ARMIES.length];
    // The size is passed on unrounded: 7 for the first wave of level 6, about 6.17 for that of
    // level 1.
    const bands = byLevel(5 + Math.floor(level / 5), wave => band(KINDS[(wave - 1) % KINDS.length], 5 + wave + level / 6, army));
    // Empty on levels without a boss, so that spreading it below adds nothing.
    const last: Band = level % 5 ? [] : [[roleNamed(boss), 1]];
    return {
        arg_list: [
            ...last.map(([role]) => enemy(role, strength, { kind: "boss", health: 0.7 })),
            ...rolesIn(bands).map(role => enemy(role, strength, { skilled: false })),
        ].join(";"),
        wave_list: bands
            .map((people, index) => {
                // The boss joins only here, after the bands are made, so rolesIn does not list him
                // and he keeps his own record.
                const all = index === bands.length - 1 ? [...people, ...last] : people;
                // 1.00 for the first wave, 1.40 for the sixth. The fixed two digits keep rounding
                // tails out of the text.
                const tougher = (1 + 0.08 * index).toFixed(2);
                return `${SECONDS}H${all.map(([role, amount]) => [role, amount, 0, tougher, tougher].join("&")).join("|")}`;
            })
            .join(";"),
    };
}

/**
 * Levels count from 1, hence the subtraction: level 7 is back at the first map.
 */
const mapOf = (level: number): string[] => MAPS[(level - 1) % MAPS.length];
/**
 * Five levels in a row share a field: 1 to 5 the road, 6 to 10 the willows.
 */
const fieldOf = (level: number): Field => FIELD_ORDER[Math.floor((level - 1) / 5) % FIELD_ORDER.length];

/**
 * The extra row, 31, has version 0 and points to the reward of level 30, as no reward row 31
 * exists.
 */
export const fuben_fjz: Fjz_Infor_VORow[] = byLevel(LEVELS + 1, level => ({
    id: level,
    version: level <= LEVELS ? 1 : 0,
    wood: 600,
    mine: 400,
    reward: BASE.path + Math.min(level, LEVELS),
    gather_list: "2&5|12&4",
    ...attack(level),
    layout: JSON.stringify(layout(mapOf(level), fieldOf(level))),
}));

/** Each level can be won once; it costs little energy and pays well, so that active players get ahead. */
export const reward: RewardInforVORow[] = byLevel(LEVELS, level => ({
    id: BASE.path + level,
    list: goods(
        "TRAIN_ORDER",
        20 + 4 * level,
        "DARK_IRON",
        10 + 2 * level,
        "IRON_BOX",
        1 + Math.floor(level / 10),
        "INGOT",
        level % 5 ? 10 : 30,
    ),
}));
