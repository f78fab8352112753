/*
 * Checks that the campaign tables agree with each other and with themselves, where a single cell
 * cannot show the mistake. Each rule takes the book, splits packed strings such as waves, stars
 * and layouts into numbers, and reports through fault. The rules return nothing, change no table
 * and share only constants and two small parsers, so they can run in any order. They count on the
 * cell formats being right, as they check few of them again.
 */
import type { Fjz_Layout } from "../../../src/config/campaign/Fjz_Infor_VO";
import type { Book, Table } from "../Book";

/** Star conditions that take no parameter. */
const PLAIN_STARS = [4, 5, 6, 7, 13, 14, 15, 16, 17];
/**
 * The kind of event that happenings allows only in a mission with two or more waves.
 */
const REINFORCEMENTS = 100;
const FINDS = 10;

/**
 * Turns "4&20" into [4, 20]. A part that is absent reads as undefined when destructured, and an
 * empty text gives [0].
 */
const ids = (text: string): number[] => text.split("&").map(Number);

/** The roles that come out in waves or groups. */
function rolesOf(waves = ""): number[] {
    // Each entry may start with digits and an H, which must go first: "50H12&3;14&1" gives 12 and
    // 14, whereas parsing "50H12" directly would give 50. Blank entries and a blank column give no
    // roles.
    return waves.split(/[;|]/).flatMap(entry => (entry ? [Number.parseInt(entry.replace(/^\d+H/, ""), 10)] : []));
}

/** Every enemy of a wave has a stat record in the row. */
export function records({ tables, fault }: Book): void {
    // Compares the roles with the leading number of each stat record and reports all missing ones
    // in a single fault. With records "12&100;14&80" and roles 12, 14, 14 and 15 it names 15.
    const look = (table: Table, row: object, enemies: string | undefined, column: string, roles: number[]) => {
        // A blank column yields only NaN here, which equals no role, so every role counts as
        // missing.
        const known = new Set((enemies ?? "").split(";").map(record => Number.parseInt(record, 10)));
        const missing = [...new Set(roles)].filter(role => !known.has(role));
        if (missing.length) fault(table, row, column, `no stat record for the roles ${missing.join(", ")}`);
    };
    for (const table of ["mission", "mission_rob", "union_farwar"] as const)
        for (const row of tables[table]) look(table, row, row.att_list, "wave_list", rolesOf(row.wave_list));
    // Both columns draw on the same records but are looked up apart, so that the fault names the
    // column to correct.
    for (const row of tables.realm) {
        look("realm", row, row.att_list, "wave_enemy", rolesOf(row.wave_enemy));
        look("realm", row, row.att_list, "wave_boss", rolesOf(row.wave_boss));
    }
    // This table keeps its stat records in arg_list instead of att_list.
    for (const row of tables.fuben_fjz) look("fuben_fjz", row, row.arg_list, "wave_list", rolesOf(row.wave_list));
    for (const row of tables.hell) {
        // The second number of a slot is the role; a row without a layout has nothing to compare.
        const slots = row.layout_list?.split(";").map(ids) ?? [];
        look(
            "hell",
            row,
            row.att_list,
            "layout_list",
            slots.map(([, role]) => role),
        );
    }
    for (const row of tables.fuben_dxc) {
        // An entry is place, type and id. Only type 1 is an enemy; the ids of other types are
        // rewards, which maze in dungeons.ts looks up.
        const enemies = row.layout_list
            .split(";")
            .map(ids)
            .filter(([, type]) => type === 1);
        look(
            "fuben_dxc",
            row,
            row.att_boss,
            "layout_list",
            enemies.map(([, , role]) => role),
        );
    }
}

/**
 * A condition has a parameter exactly when its kind is not a plain one. So "4" passes, while
 * "4&20" and a bare "1" are faults.
 */
export function stars({ tables, fault }: Book): void {
    for (const table of ["mission", "realm"] as const)
        for (const row of tables[table])
            for (const need of row.star_list.split(";")) {
                const [kind, parameter] = ids(need);
                if (PLAIN_STARS.includes(kind) !== (parameter === undefined))
                    fault(table, row, "star_list", `"${need}" has one parameter too many or too few`);
            }
}

/** Events and buildings refer to waves that exist, and reinforcements need a second wave. */
export function happenings({ tables, fault }: Book): void {
    // An event without a wave number passes the first test, because comparing undefined with a
    // number is false.
    for (const row of tables.mission) {
        const waves = row.wave_list.split(";").length;
        for (const event of row.event_list?.split(";") ?? []) {
            const [kind, wave] = ids(event);
            if (wave > waves) fault("mission", row, "event_list", `there is no wave ${wave}`);
            if (kind === REINFORCEMENTS && waves < 2) fault("mission", row, "event_list", "reinforcements need two waves");
        }
        // The column is searched as text, not parsed, so the captured wave is a string and needs
        // Number before the comparison.
        for (const [, wave] of row.build_list?.matchAll(/"wave":\s*(\d+)/g) ?? [])
            if (Number(wave) > waves) fault("mission", row, "build_list", `there is no wave ${wave}`);
    }
}

/** A field has a place for every gather point. */
export function gatherPlaces({ tables, fault }: Book): void {
    // A gather entry holds only a kind and a count; the type that decides which places it can use
    // comes from battle_gather.
    const typeOf = new Map(tables.battle_gather.map(row => [row.id, row.type]));
    for (const table of ["mission", "realm", "union_farwar"] as const)
        for (const row of tables[table])
            for (const type of [1, 2]) {
                // Adds up the counts of this type only. For "3&2|5&1", with kind 3 of type 1 and
                // kind 5 of type 2, type 1 needs 2 places and type 2 needs 1.
                const points = row.gather_list
                    .split("|")
                    .map(ids)
                    .reduce((sum, [kind, count]) => (typeOf.get(kind) === type ? sum + count : sum), 0);
                // The places depend on the type alone, so all three tables are measured against
                // the same battle_coord rows.
                const places = tables.battle_coord.filter(place => place.type === type).length;
                if (points > places) fault(table, row, "gather_list", `${points} points of type ${type}, but ${places} places`);
            }
    for (const row of tables.fuben_fjz) {
        // Here the row brings its own layout, so points of all kinds are summed without regard to
        // type.
        const points = row.gather_list
            .split("|")
            .map(ids)
            .reduce((sum, [, count]) => sum + count, 0);
        const places = (JSON.parse(row.layout) as Fjz_Layout).gather.length;
        if (points > places) fault("fuben_fjz", row, "gather_list", `${points} points, but ${places} places`);
    }
}

/** Every area can be finished, its boxes can be reached, and its battles are met in the order of their ids. */
export function areas({ tables, fault }: Book): void {
    // Pairs each area table with the battles that belong to it, so that both campaigns obey the
    // same checks.
    for (const [table, stages] of [
        ["area", tables.mission],
        ["area_realm", tables.realm],
    ] as const) {
        if (tables[table][0]?.open) fault(table, tables[table][0], "open", "the first area is open from the start");
        for (const area of tables[table]) {
            // Filtering keeps the order of the table, which is what the comparison of neighbouring
            // ids below relies on.
            const own = stages.filter(stage => stage.area === area.id);
            const needs = ids(area.need_list);
            if (!own.length) fault(table, area, "id", "has no battles");
            // Equal neighbours are a fault too: each box needs more stars than the one before it.
            if (needs.some((need, index) => index > 0 && need <= needs[index - 1])) fault(table, area, "need_list", "does not rise");
            // A battle gives at most three stars, so five battles allow a need of 15 but not 16.
            if (needs.some(need => need > 3 * own.length)) fault(table, area, "need_list", `only ${3 * own.length} stars can be won`);
            if (own.some((stage, index) => index > 0 && stage.id <= own[index - 1].id))
                fault(table, area, "id", "its battles do not follow their ids");
        }
    }
}

/**
 * One of the two is enough, and a realm may have both.
 */
export function realms({ tables, fault }: Book): void {
    for (const row of tables.realm)
        if (!row.arg_tower && !row.wave_boss) fault("realm", row, "arg_tower", "without towers or a boss it cannot be won");
}

/** The window before a battle has ten places for what may be found there. */
export function finds({ tables, fault }: Book): void {
    const drops = new Map(tables.drop.map(row => [row.id, row]));
    for (const table of ["mission", "realm"] as const)
        for (const row of tables[table]) {
            // A battle without a drop, or with an unknown one, falls back to empty texts and so
            // stays below the limit.
            const { list = "", reward = "" } = drops.get(row.drop_id ?? 0) ?? {};
            // The good is the second number of a list entry but the first of the reward. The set
            // counts a good once, however many entries offer it.
            const goods = new Set([...list.split(";").map(entry => entry.split("&")[1]), reward.split("&")[0]]);
            if (goods.size > FINDS) fault(table, row, "drop_id", `${goods.size} finds, but ${FINDS} are shown`);
        }
}

/** The tutorial needs a second wave, in which it teaches skills. */
export function firstMission({ tables, fault }: Book): void {
    // A missing mission 101 is not reported by this rule.
    const first = tables.mission.find(row => row.id === 101);
    if (first && first.wave_list.split(";").length < 2) fault("mission", first, "wave_list", "the lesson needs two waves");
}
