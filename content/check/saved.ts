import { readFileSync, writeFileSync } from "node:fs";
import type { Tables } from "../../src/config/Tables";
import type { Table } from "./Book";

/** Tables whose ids are stored in players' saves, and the column by which a row is recognised when its id changes. */
const SAVED: { [table in Table]?: keyof Tables[table][number] & string } = {
    area: "name",
    area_realm: "name",
    bird: "name",
    daily: "des",
    equip: "name",
    fuben: "name",
    gen: "name",
    good: "name",
    grail: "name",
    hero_fashion: "name",
    hero_karma: "name",
    honor: "des",
    mansion_talent: "name",
    mansion_town: "open_id",
    mission: "name",
    pet_latent: "att_id",
    pet_soul: "name",
    phone: "name",
    phone_dial: "name",
    realm: "name",
    role: "name",
    seven: "des",
    skill: "name",
    task: "des",
    union_att: "name",
    union_task: "des",
    unlock: "name",
    wanted: "des",
};

const FILE = "content/check/saved.txt";

/** Ids by the text of that column; rows that share a text are left out. */
export type Known = Map<string, number>;

/** Of the tables that are there. */
export function rowsNow(tables: Partial<Tables>): [Table, Known][] {
    return (Object.entries(SAVED) as [Table, string][]).flatMap(([table, column]) => {
        const rows = ((tables[table] ?? []) as { id: number }[]).map(row => [String(Reflect.get(row, column) ?? ""), row.id] as const);
        const count = new Map<string, number>();
        for (const [what] of rows) count.set(what, 1 + (count.get(what) ?? 0));
        return rows.length ? [[table, new Map(rows.filter(([what]) => what && count.get(what) === 1))]] : [];
    });
}

/** The same for the last release. */
export function rowsReleased(): Map<string, Known> {
    const lines = readFileSync(FILE, "utf8").trimEnd().split("\n");
    return new Map(
        lines.map(line => {
            const [table, ...rows] = line.split("\t");
            return [table, new Map(rows.map(row => [row.slice(row.indexOf(" ") + 1), Number.parseInt(row, 10)]))];
        }),
    );
}

export function keepRows(tables: Partial<Tables>): void {
    const lines = rowsNow(tables).map(([table, rows]) => [table, ...Array.from(rows, ([what, id]) => `${id} ${what}`)].join("\t"));
    writeFileSync(FILE, `${lines.join("\n")}\n`);
}
