/*
 * Finds pictures and clips that table rows refer to but the built content lacks. FILES gives a
 * table a function that turns one row into resource keys; checkFiles runs it over the table's
 * rows, looks up the keys in the given set and records a fault at the row for a key that is not
 * there. A table without an entry in FILES is not looked at.
 */
import type { Fjz_Layout } from "../../src/config/campaign/Fjz_Infor_VO";
import type { Tables } from "../../src/config/Tables";
import { Book, type Table } from "./Book";

/**
 * An empty list means that the row needs no file.
 */
type Keys<Row> = (row: Row) => string | string[];

const clip = (name: string): string[] => [`${name}_json`, `${name}_png`];
/** His clips come in two atlases, as the lobby only needs the first. */
const SERVER_BOSS = 188;
const field = (row: { bg?: number }): string => `BATTLE_BG${row.bg}_jpg`;

/** The files that each row of a table shows. */
const FILES: { [table in Table]?: Keys<Tables[table][number]> } = {
    activity_time: row => (row.id === 200 ? [] : `ICON_ACTIVITY${row.id}_png`),
    area: row => `MISSION_BG${row.id}_jpg`,
    area_realm: row => `REALM_BG${row.id}_jpg`,
    army_train: row => (row.func_type === 1 ? [] : `AMRY_TRAIN_ICON${row.icon_id}_png`),
    battle_gather: row => `IMG_GATHER${row.id}_png`,
    bird: row => [`BIRD_ICON${row.id}_png`, ...clip(`BIRD_SKIN${row.id}`)],
    bullet: row => clip(`BULLET_SKIN${row.id}`),
    // Lines are parted by "H" and the picture is the first part of a line, so "12&a&0&bH13&c&1&d"
    // needs 12_png and 13_png.
    dialog: row => row.list.split("H").map(line => `${line.split("&")[0]}_png`),
    equip: row => `${row.id}_png`,
    escort: row => `IMG_ESCORT_ICON${row.icon}_png`,
    fuben: row => `FUBEN_PREVIEW${row.id}_png`,
    fuben_fjz: row => {
        const map = JSON.parse(row.layout) as Fjz_Layout;
        // The picture is the fourth part of a tile: "0&80&5&3" needs FJZ_GROUND_TILE3_png. Tiles
        // that share a picture give the same key again.
        return [field(map), ...map.ground.map(tile => `FJZ_GROUND_TILE${tile.split("&")[3]}_png`)];
    },
    gen: row => `IMG_GEN_ICON${row.icon}_png`,
    // An icon_id of 0 counts as none, like a blank one, and the row's own id takes its place: row
    // 7 then needs ICON7_png.
    good: row => [`ICON${row.icon_id || row.id}_png`, ...(row.func_type === 2 ? [`GOOD_IMAGE_${row.id}_png`] : [])],
    grail: row => `GRAIL_ICON${row.id}_png`,
    hell: field,
    hero: row => `IMG_FLAG${row.army_id - 100}_png`,
    mansion_talent: row => (row.func_type === 1 ? `TALENT_ICON${row.id}_png` : []),
    mission: field,
    npc: row => [`NPC${row.id}_png`, `AVATAR${row.id}_png`],
    pet_soul: row => `PET_SOUL_ICON${row.icon}_png`,
    phone: row => `ICON_PHONE${row.id}_png`,
    realm: field,
    role: row => `ROLE_ICON${row.icon_id}_png`,
    // The first part of boom is no clip and is skipped: "2&15&16" needs BOOM_CLIP15_png and
    // BOOM_CLIP16_png. A row without boom adds nothing.
    role_skin: row => [
        ...(row.id === SERVER_BOSS ? [1, 2].flatMap(part => clip(`ROLE_SKIN${row.id}_${part}`)) : clip(`ROLE_SKIN${row.id}`)),
        ...(row.boom
            ?.split("&")
            .slice(1)
            .map(id => `BOOM_CLIP${id}_png`) ?? []),
    ],
    skill: row => `SKILL_ICON${row.id}_png`,
    union_farwar: row => `BATTLE_FARWAR_BG${row.bg}_jpg`,
};

/** Pictures and clips that rows need and the content lacks. */
export function checkFiles(tables: Partial<Tables>, resources: ReadonlySet<string>): string[] {
    const book = new Book(tables);
    // Wrapping the result and flattening it treats a single key and a list alike, and an empty
    // list ends the inner loop at once.
    for (const [table, files] of Object.entries(FILES) as [Table, Keys<object>][])
        for (const row of book.tables[table])
            for (const key of [files(row)].flat()) if (!resources.has(key)) book.fault(table, row, "", `the file ${key} is missing`);
    return book.faults;
}
