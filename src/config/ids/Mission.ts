/*
 * Names single rows of the mission, area and task tables, with one name serving as both type and
 * value for each.
 */
import { ids, type RowID } from "../../core/ids";

/** Missions with which something begins or ends. */
export type Mission = RowID<"mission">;

export const Mission = ids("mission", {
    FIRST: 101,
    SECOND: 102,
    THIRD: 103,
    ORDERS_OPEN: 104,
    LESSONS_END: 105,
});

export type Area = RowID<"area">;

export const Area = ids("area", { FIRST: 1 });

export type Task = RowID<"task">;

export const Task = ids("task", { FIRST: 1 });
