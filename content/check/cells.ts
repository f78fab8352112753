import type { Table } from "./Book";

/** The context in which a cell is checked: looks up rows of other tables and collects faults. */
export interface Place {
    has(table: Table, id: number): boolean;
    fault(text: string): void;
    /** Collects the goods that appear in costs. */
    spent?: Set<number>;
}

/** Reports what is wrong with a cell, or with a piece of one. */
export type Cell = (value: unknown, place: Place) => void;

function isBlank(value: unknown): boolean {
    return value === undefined || value === null || value === "" || value === 0;
}

/** May be left out. */
export function blank(cell: Cell): Cell {
    return (value, place) => {
        if (!isBlank(value)) cell(value, place);
    };
}

export function number(min = Number.NEGATIVE_INFINITY, max = Number.POSITIVE_INFINITY): Cell {
    return (value, { fault }) => {
        const read = typeof value === "string" && value.trim() === "" ? Number.NaN : Number(value);
        if (!Number.isFinite(read)) fault(`"${value}" is no number`);
        else if (read < min || read > max) fault(`${read} is not between ${min} and ${max}`);
    };
}

export function whole(min = 0, max = Number.POSITIVE_INFINITY): Cell {
    const range = number(min, max);
    return (value, place) => {
        range(value, place);
        if (!Number.isNaN(Number(value)) && !Number.isInteger(Number(value))) place.fault(`${value} is not whole`);
    };
}

export const flag = blank(whole(0, 1));
export const percent = number(0, 100);
export const amount = whole(1);

/** Only what the code has a name for: `known({ DailyGoal })`. Anything else would never happen. */
export function known(family: Record<string, Readonly<Record<string, number>>>, ...others: number[]): Cell {
    const [[name, ids]] = Object.entries(family);
    const values = new Set([...Object.values(ids), ...others]);
    return (value, { fault }) => {
        if (!values.has(Number(value))) fault(`${name} has no name for ${value}`);
    };
}

/** Text with a limit of characters shown; markup and places for values do not count. */
export function text(longest = Number.POSITIVE_INFINITY): Cell {
    return (value, { fault }) => {
        if (typeof value !== "string" || value.trim() === "") return fault("has no text");
        const twice = (value.match(/###\d/g) ?? []).find((place, i, all) => all.indexOf(place) < i);
        if (twice) fault(`"${value}" has ${twice} twice, and only the first is filled`);
        const shown = value.replace(/<br>|<[^>]*>|###\d/g, "").length;
        if (shown > longest) fault(`"${value}" has ${shown} characters, ${longest} fit`);
    };
}

export const anything: Cell = () => {};

/** The id of a row in one of the tables. */
export function row(...tables: Table[]): Cell {
    return (value, place) => {
        if (isBlank(value) || !tables.some(table => place.has(table, Number(value))))
            place.fault(`${tables.join(" and ")} has no row ${value}`);
    };
}

/** The same, or 0 for none. */
export function rowOr0(table: Table): Cell {
    const some = row(table);
    return (value, place) => {
        if (!isBlank(value) && Number(value) !== 0) some(value, place);
    };
}

/** Pieces joined by a separator. */
export function list(separator: string, piece: Cell, least = 1, most = Number.POSITIVE_INFINITY): Cell {
    return (value, place) => {
        if (typeof value !== "string") return place.fault("is no text");
        const pieces = value.split(separator);
        if (pieces.length < least || pieces.length > most) {
            const wanted = least === most ? least : most === Number.POSITIVE_INFINITY ? `at least ${least}` : `${least} to ${most}`;
            place.fault(`"${value}" has ${pieces.length} entries, not ${wanted}`);
        }
        for (const one of pieces) piece(one, place);
    };
}

/** Fields joined by "&", each of its own kind; the last ones may be missing. */
export function fields(kinds: Cell[], least = kinds.length): Cell {
    return (value, place) => {
        if (typeof value !== "string") return place.fault("is no text");
        const parts = value.split("&");
        if (parts.length < least || parts.length > kinds.length)
            return place.fault(`"${value}" has ${parts.length} fields, not ${kinds.length}`);
        parts.forEach((part, index) => {
            kinds[index](part, place);
        });
    };
}

/** JSON that `look` checks after parsing. */
export function json(look: (value: never, place: Place) => void): Cell {
    return (value, place) => {
        try {
            look(JSON.parse(String(value)) as never, place);
        } catch (error) {
            place.fault(`cannot be read: ${(error as Error).message}`);
        }
    };
}

export const numbers = (least = 1, most?: number): Cell => list("&", number(), least, most);
export const rows = (table: Table, least = 1, most?: number): Cell => list("&", row(table), least, most);
export const point = fields([number(), number()]);
export const mainAttribute = blank(whole(0, 2));
export const quality = blank(whole(0, 5));
export const attribute = whole(0, 15);
/** Attributes that troops and pets have too. */
export const bodyAttribute = whole(3, 15);

/** "minimum&maximum". */
export function range(value: unknown, place: Place): void {
    fields([number(0), number(0)])(value, place);
    const [min, max] = String(value).split("&").map(Number);
    if (min > max) place.fault(`"${value}" ends below its start`);
}

export const oneCost: Cell = (value, place) => {
    fields([row("good"), amount])(value, place);
    place.spent?.add(Number.parseInt(String(value), 10));
};
export const cost = (most = 5): Cell => list("|", oneCost, 1, most);
export const costs = (most = 5): Cell => list(";", cost(most));
export const oneReward = fields([row("good", "equip"), amount]);
export const bonus = fields([attribute, number(), whole(0, 1)], 2);
export const bonuses = (least = 1, most?: number): Cell => list("|", bonus, least, most);

/** A stat record, see ArgData. */
export const enemy = fields([
    row("role"),
    number(1),
    ...Array(11).fill(number(0)),
    number(0),
    number(0),
    rowOr0("skill"),
    whole(),
    whole(0, 1),
]);
export const enemies = list(";", enemy);
export const gathers = list("|", fields([row("battle_gather"), amount]));

function group(entry: Cell): Cell {
    return (value, place) => {
        const [seconds, enemies, more] = String(value).split("H");
        whole()(seconds, place);
        if (enemies === undefined || more !== undefined) place.fault(`"${value}" is no wave`);
        else list("|", entry)(enemies, place);
    };
}
export const waves = list(";", group(fields([row("role"), amount])));
export const pathWaves = list(";", group(fields([row("role"), amount, whole(), number(0), number(0)])));
