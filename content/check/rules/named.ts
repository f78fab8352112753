import { DEFINE_KEYS } from "../../../src/config/DefineData";
import type { Book, Table } from "../Book";

const span = (first: number, last: number): number[] => Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Rows that the code knows by their ids, beyond those that it names where it reads them (see code.ts). */
const NAMED: Partial<Record<Table, number[]>> = {
    activity_time: [...span(1, 6), 100, 200],
    area: [1],
    battle_gather: [1, 12],
    bird: [1],
    body: span(0, 6),
    buff: [...span(100, 133), ...span(200, 226)],
    channel: [0, 100, 200],
    dialog: [1, 2, 3, 4, 5, 10, 11, 12, 21, 23, 105, 106, 112, 113, 114, 115, 116, 1002, 2006, 2007],
    divine_hero: [1],
    drop: [...span(1, 8), 96, 106],
    equip: [7000, 7100, 7200, 7300, 7400, 7500, 7600],
    fuben: span(1, 12),
    fuben_slyj: span(180, 183),
    good: [
        1000, 1001, 1002, 1006, 1007, 1008, 1009, 1010, 1011, 1015, 1016, 1017, 1019, 1020, 1021, 1022, 1027, 1028, 1029, 1039, 1060, 1061,
        1095, 1096, 1097, 1098, 1319, 1701, 1710, 1713, 1720, 1750, 1759, 1761, 3607,
    ],
    hero: [413, 607],
    honor: [142],
    mansion_talent: [13, 14, 15],
    mansion_trouble: [1],
    mark: [...span(1, 26), 30, ...span(33, 40), ...span(42, 53), 100, 101, 102],
    mission: span(101, 105),
    mission_event: [...span(100, 102), ...span(200, 203)],
    mission_star: span(1, 20),
    npc: [...span(100, 104), ...span(200, 204)],
    pet: [184, 185],
    phone: [1, 2, 3, ...span(100, 104)],
    phone_dial: [6],
    reward: [...span(4, 10), 2120],
    role: [105, 108, 109, 111, ...span(130, 133), 136, 140, 141, 142, ...span(180, 183), 187, 188, 189, ...span(201, 222)],
    server_donate: [1, 2, 3],
    server_indent: [1, 2, 3, 59],
    task: [1],
    time: span(1, 8),
    unlock: [...span(1, 6), ...span(8, 16), 20, 23, 25, ...span(28, 31), ...span(35, 37), 39],
    vip_func: [1, ...span(100, 102), ...span(104, 110), ...span(201, 213), 216, 217, 219],
};

const LISTS = [102, 103, 104, 105, 109, 120, 124, 164, 165, 207, 212, 216, 223, 226, 279, 287, 306, 307, 308, 309, 311];
const MORE_LISTS = [327, 328, 329, 331, 412, 461, 466, 569, 606, 607, 608, 726, 774];

export function named(book: Book): void {
    for (const [table, ids] of Object.entries({ ...NAMED, lang: [...LISTS, ...MORE_LISTS] }) as [Table, number[]][]) {
        const missing = ids.filter(id => !book.has(table, id));
        if (missing.length) book.fault(table, null, "", `the code needs the rows ${missing.join(", ")}`);
    }
}

export function tunables({ tables, fault }: Book): void {
    const missing = DEFINE_KEYS.filter(key => !tables.define.some(row => row.key === key));
    if (missing.length) fault("define", null, "", `lacks ${missing.join(", ")}`);
}
