import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { ServerLord } from "../content/world/lords/ServerLord";
import type { Tables } from "../src/config/Tables";

/** The client's tables, and the bots of every server. Without a document all tables are empty, and checks against them pass. */
export class Rules {
    private readonly indexes = new Map<string, Map<number, { id: number }>>();

    constructor(
        readonly document: Partial<Tables> = {},
        readonly lords: readonly ServerLord[] = [],
    ) {}

    /** Reads the document that the client loads: filler characters, then Base64 of the JSON text. */
    static load(folders: string[]): Rules {
        for (const folder of folders)
            try {
                const root = join(folder, "resource");
                const file = JSON.parse(readFileSync(join(root, "default.res.json"), "utf8")).files?.loglog;
                if (!file) continue;
                const document = Buffer.from(readFileSync(join(root, file.url), "utf8").slice(5), "base64").toString();
                const lords = join(root, "lords.json");
                return new Rules(JSON.parse(document), existsSync(lords) ? JSON.parse(readFileSync(lords, "utf8")) : []);
            } catch (error) {
                if ((error as NodeJS.ErrnoException).code !== "ENOENT") throw error;
            }
        return new Rules();
    }

    rows<K extends keyof Tables>(table: K): Tables[K] {
        return this.document[table] ?? ([] as unknown as Tables[K]);
    }

    row<K extends WithId>(table: K, id: number): Tables[K][number] | null {
        let index = this.indexes.get(table);
        if (!index) {
            index = new Map(this.rows(table).map(row => [Number(row.id), row]));
            this.indexes.set(table, index);
        }
        return (index.get(id) as Tables[K][number] | undefined) ?? null;
    }

    /** Whether the id has a row; always true for an empty table. */
    has(table: WithId, id: number): boolean {
        return this.row(table, id) !== null || !this.rows(table).length;
    }

    /** A definition's numbers. */
    define(key: string): number[] {
        return numbers(this.rows("define").find(row => row.key === key)?.value);
    }
}

type WithId = { [K in keyof Tables]: Tables[K][number] extends { id: number } ? K : never }[keyof Tables];

/** A list cell. */
export const numbers = (cell: string | number | null | undefined, mark = "&"): number[] =>
    String(cell ?? "")
        .split(mark)
        .filter(Boolean)
        .map(Number);
