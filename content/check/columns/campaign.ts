/*
 * Says what the cells of the tables for missions, realms, areas and what belongs to them must
 * hold. Each column has a cell check, a function that takes the value and a place to report faults
 * to; larger checks are put together from the small ones in cells. The result is merged into the
 * columns of all tables, by which checkTables goes through the rows.
 */
import type { MissionBuildRow } from "../../../src/config/campaign/MissionBuildData";
import {
    amount,
    blank,
    enemies,
    enemy,
    fields,
    flag,
    gathers,
    json,
    list,
    number,
    type Place,
    percent,
    point,
    row,
    rowOr0,
    rows,
    text,
    waves,
    whole,
} from "../cells";
import type { AllColumns } from "../columns";

/**
 * Columns that mission and realm have in common. A change here applies to both tables, while a
 * column that only one of them has belongs in its own entry below, since the types refuse a column
 * that the table's row lacks.
 */
const stage = {
    id: whole(1),
    reward_id: row("reward"),
    drop_id: rowOr0("drop"),
    gather_list: gathers,
    att_list: enemies,
    location: point,
    star_list: list(";", fields([row("mission_star"), number(0)], 1), 3, 3),
    exp_one: fields([whole(), whole()]),
    exp_multi: fields([whole(), whole()]),
    name: text(8),
    bg: whole(1),
};

/**
 * Shared by area and area_realm. Both lists are held to three entries, so a reward added for a
 * further step needs a matching entry in need_list and new limits here.
 */
const starArea = { id: whole(1), need_list: list("&", amount, 3, 3), reward: rows("reward", 3, 3), name: text(8) };

/**
 * Checks the parsed JSON of build_list. Cell checks are plain functions, so they can be called on
 * the properties of an object as well; their faults all land on the build_list column of the row.
 * An empty array passes.
 */
const buildings = (all: MissionBuildRow[], place: Place) => {
    for (const { id, wave, hp, param } of all) {
        row("role")(id, place);
        // Needed beside the check above: a role such as 100 may well have a row and still not be
        // one that can stand here.
        whole(213, 220)(id, place);
        amount(wave, place);
        amount(hp, place);
        // The number of values is left open, but none may be negative: "5&0.5" passes, "5&-1" does
        // not.
        list("&", number(0))(param, place);
    }
};

/**
 * The type check at the end makes each table listed here complete: leaving out one of its columns
 * does not compile. A table left out altogether is noticed only in columns.ts, where the parts are
 * joined. When the check runs, a column in the data that has no entry is a fault too.
 */
export const campaign = {
    mission: {
        ...stage,
        area: row("area"),
        open_id: list("&", rowOr0("mission")),
        wave_list: waves,
        hero_list: blank(fields([row("hero"), whole(), percent, percent])),
        event_list: blank(list(";", fields([row("mission_event"), amount]))),
        build_list: blank(json(buildings)),
        dialog: rowOr0("dialog"),
        show_id: rowOr0("role"),
    },
    realm: {
        ...stage,
        area: row("area_realm"),
        open: flag,
        open_list: list("&", rowOr0("realm")),
        wave_enemy: list(";", list("|", fields([row("role"), amount]))),
        loop_time: number(1),
        wave_boss: blank(list("|", fields([row("role"), amount]))),
        boss_time: blank(number(0)),
        arg_tower: blank(fields([number(0), amount, amount])),
    },
    area: {
        ...starArea,
        open: rowOr0("area"),
        pos: point,
        boss_arg: enemy,
        tower_arg: fields([number(), number(), row("reward"), amount]),
    },
    area_realm: { ...starArea, open: rowOr0("area_realm") },
    mission_star: { id: whole(1), des: text(30) },
    mission_event: { id: whole(100), des: text(30) },
    mission_rob: { att_list: enemies, wave_list: waves, drop: row("drop") },
    battle_gather: { id: whole(1), type: whole(1, 2), total: amount, speed: number(0.1), amount, ax: blank(number()), ay: blank(number()) },
    battle_coord: { type: whole(1, 2), posx: number(0, 1920), posy: number(0, 540) },
    dialog: { id: whole(1), list: list("H", fields([text(), text(8), whole(0, 1), text(30)])) },
    secret: {
        id: whole(1),
        func_type: whole(1, 4),
        func_arg: list("&", row("reward"), 1, 1),
        open_id: rowOr0("secret"),
        scene: text(),
        scene_arg: rowOr0("area"),
        delay: number(0),
        posx: number(),
        posy: number(),
        dialog: rowOr0("dialog"),
        parent: text(),
        child: blank(text()),
        pop: flag,
        scale: flag,
    },
} satisfies Partial<AllColumns>;
