import type { Tables } from "../../src/config/Tables";

const bird = {
    attack: "10&20",
    def: "2&4",
    miss: "3&5",
    crit: "5&9",
    bei: "1.5&2",
    rof: "1&2",
    need_list: "1&2&3&4&5&6&7",
    drop: "1&1&1&1&1&1",
    crit_id: "1",
};
const heroes = Array.from({ length: 24 }, (_, i) => ({ id: 401 + i, rare: i % 3, army_id: 101 + (i % 4) }));

/** A small game for the server: a few rows of each table that it reads. */
export const tables = {
    server: [
        { sid: 1, name: "一区", channel: "0&100&200" },
        { sid: 2, name: "二区", channel: "100" },
    ],
    channel: [{ id: 0 }, { id: 100 }],
    define: [
        { key: "HERO_MAX_LEVEL", value: "40&50&60&70&80&90&100" },
        { key: "BIRD_PK_SCORE", value: "10&1000&20&15" },
        { key: "SOLO_SCORE", value: "1000&10&10&0.2&0.2" },
    ],
    good: [{ id: 1001 }, { id: 1008 }],
    equip: [{ id: 7100 }],
    hero: heroes,
    role: heroes.map(({ id }, i) => ({ id, main: Math.floor(i / 3) % 3, skin_id: id })),
    army_train: [101, 102, 103, 104].flatMap(role_id =>
        [1, 2].map(n => ({ id: 10 * (role_id - 100) + n, role_id, dot_list: "1&1&1&1&1" })),
    ),
    npc: [{ id: 100 }, { id: 101 }],
    pet: [{ id: 180 }],
    bird: [1, 2, 3, 4].map(id => ({ id, hp: "100&200", grow_list: "1&2;2&3;3&4;4&5;5&6;6&7", ...bird })),
    bird_segment: [
        { id: 1, need: 0 },
        { id: 2, need: 1100 },
    ],
    solo_segment: [{ id: 1, need: 0 }],
    region: [1, 2, 3].map(id => ({ id })),
    mark: [
        { id: 33, max: 1 },
        { id: 40, max: 3 },
    ],
    server_boss: [{ open: 1, hp: 1_000_000 }],
    server_donate: [{ id: 1, exp: 100, merit: 10 }],
    server_union: [
        { level: 1, exp: 0, amount: 6 },
        { level: 2, exp: 250, amount: 8 },
    ],
    server_rankreward: [
        { type: 100, min: 1, max: 1, reward: "1001&100" },
        { type: 100, min: 2, max: 50, reward: "1001&50" },
        { type: 200, min: 1, max: 50, reward: "1001&20" },
        { type: 300, min: 1, max: 50, reward: "1001&30" },
    ],
    server_indent: [
        { id: 1, label: 1, price: 30 },
        { id: 2, label: 2, price: 98, reward: "1001&10" },
        { id: 5, label: 4, price: 6, reward: "1001&60" },
    ],
    union_farwar: [1, 2, 3, 4, 5].map(id => ({ id })),
} as unknown as Partial<Tables>;
