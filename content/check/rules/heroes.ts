/*
 * Checks heroes, troops, skills, bullets, talents and offices, above all that lists which grow
 * with stars or levels have as many entries as the game can ask for. The rules measure lists with
 * count, so a blank column has length 0, and report each mismatch through fault. Top stars come
 * from the define table instead of being fixed here. Every rule stands alone and leaves the tables
 * as they are.
 */
import type { Book } from "../Book";

/**
 * The test for blank matters, because splitting an empty text still gives one part.
 */
const count = (text: string | undefined, separator = "&"): number => (text ? text.split(separator).length : 0);
/**
 * Reads a define value such as "5&6&7" as numbers; a key that is absent gives [0].
 */
const numbers = (tables: Book["tables"], key: string): number[] =>
    (tables.define.find(row => row.key === key)?.value ?? "").split("&").map(Number);

export function heroes({ tables, fault, has }: Book): void {
    const tokens = new Map<number, number>();
    const topStars = numbers(tables, "HERO_MAX_STAR");
    // Rarity picks the top star by position. With tops of 5, 6 and 7, a hero of rarity 1 reaches 6
    // stars.
    for (const row of tables.hero) {
        const top = topStars[row.rare ?? 0];
        if (tables.role.find(role => role.id === row.id)?.type !== 1) fault("hero", row, "id", "its role is no hero (type 1)");
        if (!has("role", row.army_id)) fault("hero", row, "army_id", `role has no row ${row.army_id}`);
        // Stars start at 0, so a top of 6 needs 7 entries, one more than the steps in star_list
        // below.
        for (const column of ["pow_list", "agi_list", "wit_list"] as const)
            if (count(row[column]) <= top) fault("hero", row, column, `has ${count(row[column])} entries for the stars 0 to ${top}`);
        if (count(row.star_list, ";") < top) fault("hero", row, "star_list", `has ${count(row.star_list, ";")} steps to ${top} stars`);
        const token = Number.parseInt(row.token, 10);
        // Asked before this hero is stored, so the fault names the earlier hero with the same
        // token.
        if (tokens.has(token)) fault("hero", row, "token", `is also the token of hero ${tokens.get(token)}`);
        if (tables.good.find(good => good.id === token)?.label !== 4) fault("hero", row, "token", `good ${token} is no token (label 4)`);
        tokens.set(token, row.id);
    }
    // Has to follow the loop over heroes, since only then are all tokens known.
    for (const good of tables.good) if (good.label === 4 && !tokens.has(good.id)) fault("good", good, "label", "is the token of no hero");
    for (const rare of [0, 1, 2])
        if (!tables.hero.some(row => (row.rare ?? 0) === rare)) fault("hero", null, "rare", `no hero of rarity ${rare}`);
}

export function troops({ tables, fault }: Book): void {
    for (const row of tables.army) {
        // A troop may have many lines of training, but at most one of type 1, which raises its
        // skill.
        const lines = tables.army_train.filter(line => line.role_id === row.id);
        if (!lines.length) fault("army", row, "id", "cannot be trained");
        if (lines.filter(line => line.func_type === 1).length > 1) fault("army", row, "id", "two lines train its skill");
    }
    for (const row of tables.army_train) {
        // The costs set the number of levels, and every other list of the line is measured against
        // it.
        const levels = count(row.need_list, ";");
        if (count(row.dot_list) !== levels) fault("army_train", row, "dot_list", `has ${count(row.dot_list)} entries for ${levels} levels`);
        if (row.func_type === 1) {
            const skill = tables.role.find(role => role.id === row.role_id)?.skill_id;
            if (skill !== row.func_arg) fault("army_train", row, "func_arg", `is ${row.func_arg}, the troop's skill is ${skill}`);
            // For a skill, func_arg is a skill id, so the checks of attributes and their values
            // below do not apply.
            continue;
        }
        // Attributes 3 to 15 are allowed, both ends included.
        if (row.func_arg > 15 || row.func_arg < 3) fault("army_train", row, "func_arg", "is no attribute of troops");
        if (!row.att_fix_list && !row.att_per_list) fault("army_train", row, "att_fix_list", "trains nothing");
        // Either list may be blank, as long as the other is there; a filled one needs a value for
        // each level.
        for (const column of ["att_fix_list", "att_per_list"] as const)
            if (row[column] && count(row[column]) !== levels)
                fault("army_train", row, column, `has ${count(row[column])} entries for ${levels} levels`);
    }
}

/** Skills have an aim if they need one, and all numbers that their descriptions show. */
export function skills({ tables, fault }: Book): void {
    for (const row of tables.skill) {
        const aimed = row.range_type === 1;
        // The comparison with 0 binds first, so this asks whether being aimed and having a release
        // differ. Skills with a during are exempt.
        if (!row.during && aimed !== (row.release ?? 0) > 0) fault("skill", row, "release", "aiming goes with range type 1 alone");
        // The digit after ### counts from 0, so a text with ###2 needs at least three numbers at
        // every level.
        const shown = [...row.des.matchAll(/###(\d)/g)].map(([, index]) => Number(index));
        for (const level of row.param_list.split(";"))
            if (shown.some(index => index >= count(level))) fault("skill", row, "des", `shows a number that the level "${level}" lacks`);
        // The fourth part of hurt_list is a position among a level's numbers, also from 0; if it
        // is absent, position 0 is used.
        const place = Number(row.hurt_list?.split("&")[3] ?? 0);
        if (row.param_list.split(";").some(level => place >= count(level)))
            fault("skill", row, "hurt_list", `no level has a number ${place}`);
    }
    // The leading 0 keeps the maximum finite when there are no heroes.
    const top = Math.max(0, ...tables.hero.map(hero => count(tables.skill.find(skill => skill.id === hero.skill_id)?.param_list, ";")));
    // The first level needs no row, so skills of 10 levels need 9 rows.
    if (tables.skill_hero.length + 1 < top) fault("skill_hero", null, "id", `ends before level ${top}`);
}

/**
 * Type 3 is measured by its size, all other types by their speed.
 */
export function bullets({ tables, fault }: Book): void {
    for (const row of tables.bullet) {
        const column = row.type === 3 ? "size" : "speed";
        if (!row[column]) fault("bullet", row, column, "must be above 0");
    }
}

export function talents({ tables, fault }: Book): void {
    for (const row of tables.mansion_talent) {
        const levels = count(row.level_list);
        if (count(row.dot_list) !== levels)
            fault("mansion_talent", row, "dot_list", `has ${count(row.dot_list)} entries for ${levels} levels`);
        // Type 1 must have arguments. Other types may leave them blank, which then counts as a
        // match, but a filled list needs one value for each level.
        const values = row.func_type === 1 || row.arg_list ? count(row.arg_list) : levels;
        if (values !== levels) fault("mansion_talent", row, "arg_list", `has ${values} entries for ${levels} levels`);
    }
}

/** Each main attribute has offices from 1 up and stages of inner training. */
export function ranks({ tables, fault }: Book): void {
    for (const main of [0, 1, 2]) {
        const offices = tables.hero_office.filter(row => (row.main ?? 0) === main);
        // Finds an office above level 1 without one directly below: of levels 1, 2 and 4 it picks
        // 4. A missing level 1 shows up in the same way at level 2.
        const gap = offices.find(row => !offices.some(lower => lower.level === row.level - 1) && row.level > 1);
        if (!offices.length || gap) fault("hero_office", gap ?? null, "level", `main attribute ${main} lacks a level`);
        if (!tables.hero_viscus.some(row => (row.main ?? 0) === main))
            fault("hero_viscus", null, "main", `nothing for main attribute ${main}`);
    }
}
