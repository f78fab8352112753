/*
 * Compares the pet tables with each other, with the skill table and with the PET_MAX_LEVEL
 * setting, and hands each mismatch to `fault`. Lists are compared by their number of entries only;
 * what the entries say is not looked at.
 */
import type { Book } from "../Book";

/**
 * An empty text still counts as one entry, because split returns one empty piece.
 */
const count = (text: string, separator = "&"): number => text.split(separator).length;

export function pets({ tables, fault, has }: Book): void {
    for (const row of tables.pet) if (!has("pet_star", row.id)) fault("pet_star", null, "id", `pet ${row.id} has no row`);
    // One entry makes no step: a value "10&20&30" counts 3, so rates and costs need 2 entries
    // each.
    const top = count(tables.define.find(row => row.key === "PET_MAX_LEVEL")?.value ?? "") - 1;
    for (const row of tables.pet_star)
        if (count(row.rate_list) !== top || count(row.need_list, ";") !== top)
            fault("pet_star", row, "rate_list", `needs ${top} steps, as PET_MAX_LEVEL has`);
    for (const row of tables.pet_soul)
        for (const [column, steps] of [
            ["level_list", count(row.level_list)],
            ["need_list", count(row.need_list, ";")],
        ] as const)
            if (steps !== count(row.att_list)) fault("pet_soul", row, column, `has ${steps} entries for ${count(row.att_list)} levels`);
    for (const row of tables.skill_pet) {
        const steps = count(tables.skill.find(skill => skill.id === row.id)?.param_list ?? "", ";") - 1;
        if (count(row.level_list) !== steps || count(row.need_list, "|") !== steps)
            fault("skill_pet", row, "level_list", `the skill has ${steps} steps`);
    }
    if (new Set(tables.pet_latent.map(row => row.att_id)).size < 3) fault("pet_latent", null, "att_id", "needs three attributes");
    // A row without a quality stands for quality 0.
    for (let quality = 0; quality < 6; quality++)
        if (!tables.pet_grow.some(row => (row.quality ?? 0) === quality))
            fault("pet_grow", null, "quality", `nothing for quality ${quality}`);
}
