/*
 * Supplies the tables that `startServer` hands to its servers unless a test passes others. The
 * game's documents are loaded once, on import, and spread first, so a table named below replaces
 * the loaded one as a whole while the rest pass through. The replacements are short and their
 * numbers known: a test can expect 1001&100 for a first place, a boss with 1,000,000 points or a
 * refusal for region 9.
 */
import { Rules } from "../../server/Rules";
import type { Tables } from "../../src/config/Tables";

const { document } = Rules.load(["public"]);

/** The game's own tables, with a few rows where a test needs to know them. */
export const tables = {
    ...document,
    server: [
        { sid: 1, name: "一区", channel: "0&100&200" },
        { sid: 2, name: "二区", channel: "100" },
    ],
    channel: [{ id: 0 }, { id: 100 }],
    region: [1, 2, 3].map(id => ({ id })),
    mark: [
        { id: 33, max: 1 },
        { id: 40, max: 3 },
        { id: 43, max: 2 },
    ],
    server_boss: [{ ...document.server_boss![0], open: 1, hp: 1_000_000 }],
    server_donate: [{ ...document.server_donate![0], exp: 100, merit: 10 }],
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
        { id: 6, label: 5, price: 6, reward: "1001&10", param: "1&1" },
    ],
    union_farwar: document.union_farwar!.slice(0, 5),
} as unknown as Partial<Tables>;
