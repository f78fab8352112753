import { LORD_TOP_LEVEL } from "../../content/tables/curves";
import { DAY } from "../days";

/**
 * The level that the fastest lord can have at this age. Accounts cost nothing, and a client can write any level into its save, but not
 * time: so an account counts for other players as if it had this level at most, on the boards and against the boss of all. Measured were
 * lords who paid and played all day: level 9 after 20 minutes, 34 after four hours, 43 after the first day, 58 after the fourth.
 */
export function grownLevel(age: number): number {
    const days = Math.abs(age) / DAY;
    return Math.min(LORD_TOP_LEVEL, Math.floor(12 * Math.log(1 + 200 * days) + days / 2));
}

/** The level that a lord has according to his save, if it is possible. */
export const trueLevel = (role: { level: number; created: number }, now: number): number =>
    Math.max(1, Math.min(role.level, grownLevel(now - role.created)));
