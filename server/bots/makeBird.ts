/*
 * Turns a table row into a bird without chance: ranges become their midpoints, so equal inputs
 * give equal records.
 */
import { num } from "../../src/config/cells";
import { numbers, type Rules } from "../Rules";

/** A fighting bird's record of twelve numbers, or null without birds. */
export function makeBird(rules: Rules, kind: number, level: number): string | null {
    const rows = rules.rows("bird");
    if (!rows.length) return null;
    const row = rows[kind % rows.length];
    const quality = Math.min(5, Math.floor(level / 2));
    const middle = (cell: string) => {
        // A lone number is its own midpoint; 1.5 and 2 give 1.75.
        const [least, most = least] = numbers(cell);
        return Math.round((least + most) * 50) / 100;
    };
    const grow = Math.round(middle(row.grow_list.split(";")[quality] ?? row.grow_list));
    const most = numbers(row.need_list).length + 1;
    const health = middle(row.hp);
    const values = [row.attack, row.def, row.miss, row.crit, row.bei, row.rof].map(middle);
    // The level is capped at one above the length of need_list; health fills places five and
    // twelve.
    return [num(row.id), quality, grow, Math.min(most, level), health, ...values, health].join("&");
}
