/*
 * Checks the tables that steer a player's progress: achievements, main tasks, counters, daily
 * chests, unlocks and hero books. Each exported check takes the book, looks up the rows that a row
 * refers to and hands what does not fit to `fault`; the checks share only the constant lists and
 * can run in any order.
 */
import type { Book, Table } from "../Book";

/** Achievements that are not counted but read from the current state of a row, whose id is their first argument. */
const NAMED_BY_HONOR: Record<number, Table | null> = { 200: null, 201: "npc", 302: "mission", 303: "area", 405: "phone_dial" };
const ONE_TIME = [6, 20, 37, 101, 102];
const NEVER_RESET = [...ONE_TIME, 4, 11, 21, 22, 34, 36, 38, 44, 51, 100];
const NEEDS_MAX = [4, 18, 40, 43, 44, 51, ...ONE_TIME];

export function honours({ tables, fault, has }: Book): void {
    for (const row of tables.honor) {
        // Undefined means that the type is not listed and is skipped; null means that the argument
        // must be a number but no table is searched for it.
        const table = NAMED_BY_HONOR[row.func_type];
        if (table === undefined) continue;
        const id = Number.parseInt(row.func_arg ?? "", 10);
        // Only type 405 may go without a number.
        if (Number.isNaN(id) ? row.func_type !== 405 : table && !has(table, id))
            fault("honor", row, "func_arg", `${table ?? "a star"} ${id} is not there`);
    }
}

export function mainTasks({ tables, fault, has }: Book): void {
    const met = new Set<number>();
    // Follows next_id from task 1 and stops at a missing row, an empty next_id or a task met
    // before, so a chain 1, 2, 1 ends too.
    for (let id = 1; id > 0 && !met.has(id); id = tables.task.find(row => row.id === id)?.next_id ?? 0) met.add(id);
    for (const row of tables.task) {
        if (!met.has(row.id)) fault("task", row, "id", "the chain from task 1 never comes here");
        // Other task types give undefined here, and their argument is not checked.
        const table = { 1: "hell", 20: "mission" }[row.func_type] as Table | undefined;
        if (table && !has(table, row.func_arg ?? 0)) fault("task", row, "func_arg", `${table} has no row ${row.func_arg}`);
    }
}

export function counters({ tables, fault }: Book): void {
    for (const row of tables.mark) {
        if (NEVER_RESET.includes(row.id) && row.daily) fault("mark", row, "daily", "must not start anew each day");
        if (NEEDS_MAX.includes(row.id) && !row.max) fault("mark", row, "max", "never ends without a most");
    }
}

export function chests({ tables, fault }: Book): void {
    const points = tables.daily.reduce((sum, row) => sum + (row.score ?? 0), 0);
    for (const row of tables.daily_box) if ((row.need ?? 0) > points) fault("daily_box", row, "need", `a day brings ${points} points`);
}

/** A stage of the hell ladder opens one feature at most, and each opened one has a gift. */
export function unlocks({ tables, fault }: Book): void {
    const opened = new Map<number, number>();
    for (const row of tables.unlock) {
        if (!row.open) continue;
        if (opened.has(row.open)) fault("unlock", row, "open", `stage ${row.open} opens ${opened.get(row.open)} already`);
        // A missing reward row gives undefined, which is reported as 0 gifts.
        const gifts = tables.reward.find(reward => reward.id === row.reward)?.list.split("|").length;
        if (gifts !== 1) fault("unlock", row, "reward", `an opened feature has one gift, not ${gifts ?? 0}`);
        opened.set(row.open, row.id);
    }
}

/** A book of heroes can be filled. */
export function handbook({ tables, fault }: Book): void {
    const mainOf = new Map(tables.role.map(row => [row.id, row.main ?? 0]));
    for (const row of tables.collect) {
        // A hero without a role row matches no book, while a role without `main` counts as 0.
        const heroes = tables.hero.filter(hero => mainOf.get(hero.id) === (row.main ?? 0)).length;
        if (row.amount > heroes) fault("collect", row, "amount", `there are ${heroes} such heroes`);
    }
}
