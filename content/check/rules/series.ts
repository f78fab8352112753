import type { Book, Table } from "../Book";

/** Tables whose ids rise without gaps, and the first id. */
const COUNTED: [table: Table, column: string, first: number][] = [
    ["hell", "id", 1],
    ["fuben_dxc", "id", 1],
    ["fuben_fjz", "id", 1],
    ["fuben_blc", "id", 1],
    ["fuben_clsl", "id", 1],
    ["body_forge", "level", 1],
    ["body_quality", "id", 1],
    ["skill_hero", "id", 2],
    ["online", "id", 1],
    ["vip", "id", 1],
    ["bird_segment", "id", 1],
    ["solo_segment", "id", 1],
    ["server_union", "level", 1],
    ["union_farwar", "id", 1],
    ["pet_altar", "id", 1],
];

/** Columns that rise from row to row, and where the first row must begin. */
const RISING: [table: Table, column: string, first?: number][] = [
    ["bird_segment", "need"],
    ["solo_segment", "need", 0],
    ["server_union", "exp", 0],
    ["lord_energy", "level", 1],
    ["duel_box", "need"],
    ["vip", "need"],
    ["daily_box", "need"],
];

/** Tables that are played in order: the row after the last win is looked up, so the last row has to be a closed one. */
const CLOSED_AT_END: [table: Table, column: string][] = [
    ["hell", "open"],
    ["fuben_dxc", "open"],
    ["fuben_fjz", "version"],
];

/** The fewest rows with which screens and random draws work. */
const FEWEST: Partial<Record<Table, number>> = {
    area: 13,
    battle_coord: 2,
    daily_box: 4,
    divine_token: 6,
    duel_shop: 6,
    escort: 1,
    fuben_blc: 5,
    fuben_clsl: 3,
    fuben_lfzd: 1,
    fuben_szqr: 10,
    mission_rob: 1,
    phone_enemy: 1,
    region: 1,
    server_donate: 3,
    walker: 6,
};

const cellOf = (row: object, column: string): number => Number(Reflect.get(row, column) ?? 0);

export function counted({ tables, fault }: Book): void {
    for (const [table, column, first] of COUNTED)
        tables[table].forEach((row, index) => {
            const wanted = first + index;
            if (cellOf(row, column) !== wanted) fault(table, row, column, `is ${cellOf(row, column)} where ${wanted} follows`);
        });
}

export function rising({ tables, fault }: Book): void {
    for (const [table, column, first] of RISING)
        tables[table].forEach((row, index, rows) => {
            const value = cellOf(row, column);
            if (index === 0 && first !== undefined && value !== first) fault(table, row, column, `begins at ${value}, not at ${first}`);
            if (index > 0 && value <= cellOf(rows[index - 1], column)) fault(table, row, column, `${value} does not rise`);
        });
}

export function closedAtEnd({ tables, fault }: Book): void {
    for (const [table, column] of CLOSED_AT_END) {
        const last = tables[table].at(-1);
        if (last && cellOf(last, column) >= 1) fault(table, last, column, "the last row must be closed");
    }
}

export function fewest({ tables, fault }: Book): void {
    for (const [table, count] of Object.entries(FEWEST) as [Table, number][])
        if (tables[table].length < count) fault(table, null, "", `has ${tables[table].length} rows, needs ${count}`);
}

/** One row for each id; only the guardian beasts have one for each floor. */
export function unique({ tables, fault }: Book): void {
    for (const table of Object.keys(tables) as Table[]) {
        if (table === "fuben_slyj" || table === "body_forge_arg" || table === "grail_level_arg") continue;
        const seen = new Set<unknown>();
        for (const row of tables[table]) {
            const id = "id" in row ? row.id : "key" in row ? row.key : null;
            if (id !== null && seen.has(id)) fault(table, row, "id", "stands twice");
            seen.add(id);
        }
    }
}
