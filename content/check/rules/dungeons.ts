/*
 * Checks the tables of the special dungeons and of the shared boss for what one cell cannot show:
 * enough usable rows, free cells, floors in sequence and matching hit points. Each rule reads the
 * book and reports through fault, with null for the row when the table as a whole lacks something.
 * The rules keep nothing between calls and do not depend on each other.
 */
import type { Book } from "../Book";

/**
 * Rows with a drop are the opponents, a row without one is the companion. So at least three rows
 * must have a drop, and at least one must not.
 */
export function trial({ tables, fault }: Book): void {
    const main = tables.fuben_djt.filter(row => row.drop);
    if (main.length < 3 || main.length === tables.fuben_djt.length)
        fault("fuben_djt", null, "drop", "needs three opponents with tokens and a companion");
    for (const row of main)
        if (!tables.hero.some(hero => hero.id === row.role_id)) fault("fuben_djt", row, "role_id", "is no hero, so it has no tokens");
}

/** The start cell is empty, no two things share a cell, and rewards exist. */
export function maze({ tables, fault }: Book): void {
    for (const row of tables.fuben_dxc) {
        // Each entry becomes place, type and id, as in "12&1&30".
        const cells = row.layout_list.split(";").map(cell => cell.split("&").map(Number));
        const places = cells.map(([place]) => place);
        if (places.includes(40)) fault("fuben_dxc", row, "layout_list", "cell 40 is the start");
        if (new Set(places).size < places.length) fault("fuben_dxc", row, "layout_list", "two things on one cell");
        // Type 1 is an enemy, whose stat record is checked by records in campaign.ts; every other
        // type must name a reward.
        for (const [, type, id] of cells)
            if (type !== 1 && !tables.reward.some(reward => reward.id === id))
                fault("fuben_dxc", row, "layout_list", `reward has no row ${id}`);
    }
}

export function bagOfFirstLevel({ tables, fault }: Book): void {
    // The hundreds of an id give its label: 107 belongs to 1, 213 to 2. For each label one row
    // must be open at level 1 and have a weight above 0.
    for (const label of [1, 2])
        if (!tables.fuben_fjzbag.some(row => Math.floor(row.id / 100) === label && row.open === 1 && row.weight > 0))
            fault("fuben_fjzbag", null, "open", `level 1 needs an item of the ids ${label}01 to ${label}99`);
}

/** The floors of a beast follow each other, the first one describes it. */
export function beasts({ tables, fault }: Book): void {
    // Holds the last floor counted for each beast, so rows of different beasts may alternate.
    const floors = new Map<number, number>();
    for (const row of tables.fuben_slyj) {
        const floor = (floors.get(row.id) ?? 0) + 1;
        if (row.floor !== floor) fault("fuben_slyj", row, "floor", `is ${row.floor} where ${floor} follows`);
        if (floor === 1 && !row.des) fault("fuben_slyj", row, "des", "the first floor describes the beast");
        // Stores the counted floor, not the one in the row, so one wrong number causes one fault:
        // 1, 3, 3 is reported only at the second row.
        floors.set(row.id, floor);
    }
}

/** Items whose damage is a share of the target's health: one of them would kill the boss that all players share. */
const BY_SHARE = [510, 513];

export function serverBoss({ tables, fault }: Book): void {
    // The last open row of the table is the current boss, and a blank open counts as closed.
    const current = tables.server_boss.filter(row => (row.open ?? 0) >= 1).at(-1);
    if (!current) fault("server_boss", null, "open", "no boss is open");
    else if (Number.parseInt(current.arg, 10) !== 188) fault("server_boss", current, "arg", "the boss is role 188");
    else if (Number(current.arg.split("&")[1]) !== current.hp) fault("server_boss", current, "arg", "not the hit points of the row");
    // Made a string because the units of a skill are compared as split text.
    const type = String(tables.role.find(role => role.id === 188)?.type ?? 0);
    for (const row of tables.skill)
        if (BY_SHARE.includes(row.id) && row.unit?.split("&").includes(type)) fault("skill", row, "unit", "reaches the boss of the server");
}
