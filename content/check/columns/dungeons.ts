/*
 * Says what the cells of the dungeon tables must hold, from the list of dungeons to the tables of
 * single ones. Most columns are described by ready checks from cells; the map of fuben_fjz is JSON
 * whose parts refer to each other, so layout goes through it by hand. Faults found inside the map
 * are reported at the row's layout column.
 */
import type { Fjz_Layout } from "../../../src/config/campaign/Fjz_Infor_VO";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import {
    amount,
    blank,
    enemies,
    enemy,
    fields,
    flag,
    gathers,
    json,
    known,
    list,
    number,
    numbers,
    type Place,
    pathWaves,
    point,
    quality,
    range,
    row,
    rowOr0,
    text,
    whole,
} from "../cells";
import type { AllColumns } from "../columns";

/**
 * Checks one parsed map: first each tile, then the paths over the tiles, then the places for
 * heroes and gather points.
 */
const layout = (map: Fjz_Layout, place: Place) => {
    // The third part of a tile is the name by which paths refer to it. The names stay strings, so
    // a path has to write them exactly as the tile does: "07" does not find tile "7".
    const tiles = new Set(map.ground.map(tile => tile.split("&")[2]));
    amount(map.bg, place);
    // The first two parts may be fractions, the last two must be whole. The fourth part picks the
    // picture that checkFiles looks for, so the order of the parts matters there too.
    for (const tile of map.ground) fields([number(), number(), whole(), whole()])(tile, place);
    // With the tiles "0&0&1&3" and "80&0&2&3", the path "1&2&5" gets one fault, for tile 5. An
    // empty path is a fault as well, as splitting it gives one empty name that no tile has.
    // Whether neighbours on a path touch is not checked.
    for (const path of map.path)
        for (const tile of path.split("&")) if (!tiles.has(tile)) place.fault(`the path "${path}" has no tile ${tile}`);
    for (const stand of map.stand) point(stand, place);
    // Four numbers for each area, of which the last two must be at least 1.
    for (const area of map.gather) fields([number(), number(), number(1), number(1)])(area, place);
    // The loops above have nothing to complain about in an empty list, so a map without paths or
    // places would pass if this were left out.
    if (!map.path.length || !map.stand.length || !map.gather.length) place.fault("needs paths, places for heroes and for gather points");
};

/**
 * In some of these tables the id is itself a reference: rows of fuben_slyj and phone_enemy are
 * named after a role, and those of fuben after a value of Dungeon, so a new row needs its
 * counterpart first.
 */
export const dungeons = {
    fuben: {
        id: known({ Dungeon }),
        open_id: row("unlock"),
        pos: point,
        extra_arg: blank(text()),
        name: text(8),
        des: text(),
        arg_list: blank(numbers()),
    },
    fuben_djt: { id: whole(1), role_id: row("role"), skill_id: rowOr0("skill"), arg: number(0.01), drop: blank(range) },
    fuben_szqr: { question: text(60), answer: list("&", text(16), 2, 4) },
    fuben_fjz: {
        id: whole(1),
        version: flag,
        wood: blank(whole()),
        mine: blank(whole()),
        reward: row("reward"),
        gather_list: gathers,
        arg_list: enemies,
        wave_list: pathWaves,
        layout: json(layout),
    },
    fuben_fjzbag: {
        id: whole(101, 299),
        weight: whole(),
        quality,
        name: blank(text(8)),
        des: text(40),
        open: rowOr0("fuben_fjz"),
        arg_list: numbers(1, 3),
    },
    fuben_dxc: {
        id: whole(1),
        open: flag,
        att_boss: enemies,
        layout_list: list(";", fields([whole(0, 95), whole(1, 2), amount])),
        reward: row("reward"),
    },
    fuben_slyj: {
        id: row("role"),
        floor: whole(1, 5),
        att: enemy,
        des: blank(text()),
        need_level: blank(whole()),
        drop: row("drop"),
        need_br: blank(whole()),
    },
    fuben_blc: {
        id: whole(1, 5),
        att_list: enemies,
        reward: row("reward"),
        skin_list: list(";", fields([rowOr0("role"), rowOr0("role_skin")])),
    },
    fuben_lfzd: { id: whole(1), att_list: enemies },
    fuben_clsl: { id: whole(1), att_list: enemies, open: flag, drop_id: row("drop") },
    hell: {
        id: whole(1),
        dialog: rowOr0("dialog"),
        bg: whole(1),
        open: flag,
        exp_list: blank(fields([whole(), whole()])),
        reward: row("reward"),
        att_list: blank(enemies),
        layout_list: blank(list(";", fields([whole(0, 8), row("role"), amount]))),
    },
    server_boss: { open: flag, reward: row("reward"), arg: enemy, hp: amount, des: text() },
    phone_enemy: { id: row("role"), type: whole(1, 1), arg: row("hell") },
    region: { id: whole(1), name: text(6) },
    activity_hell: { id: whole(1), open: row("hell"), reward: amount },
} satisfies Partial<AllColumns>;
