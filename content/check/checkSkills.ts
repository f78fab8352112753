import { basename } from "node:path";
import type { Tables } from "../../src/config/Tables";
import { Book } from "./Book";
import { sourcesOf } from "./sourcesOf";

/** Classes that expect such an argument, and the values of the row's `during` for which the battle passes one. */
const BROUGHT: [argument: RegExp, name: string, moments: number[]][] = [
    [/(?:execute|confirmExe)\([^)]*: HurtData\)/, "HurtData", [2, 3, 5]],
    [/(?:execute|confirmExe)\([^)]*: HurtArg\)/, "HurtArg", [4]],
];

/** Skills and buffs whose rows lack what their classes read. */
export function checkSkills(tables: Partial<Tables>, folder = "src/skill"): string[] {
    const book = new Book(tables);
    const sources = new Map(sourcesOf(folder).map(([file, text]) => [basename(file, ".ts"), text]));
    /** The source of a class and of those that it extends, up to the common bases. */
    const lineage = (name: string): string => {
        const text = sources.get(name) ?? "";
        const [, base] = /class \w+ extends (\w+)/.exec(text) ?? [];
        return base ? text + lineage(base) : "";
    };
    for (const row of book.tables.skill) {
        const names = [...sources.keys()].filter(name => name.startsWith(`Skill${row.id}_`));
        const text = names.map(lineage).join("\n");
        const wanted = 1 + Math.max(-1, ...Array.from(text.matchAll(/getParam\((\d)\)/g), ([, index]) => Number(index)));
        if (row.param_list.split(";").some(level => level.split("&").length < wanted))
            book.fault("skill", row, "param_list", `a level needs ${wanted} numbers for ${names.join(" and ")}`);
        for (const [argument, name, moments] of BROUGHT)
            if (argument.test(text) && !moments.includes(row.during ?? 0))
                book.fault("skill", row, "during", `the ${name} that ${names.join(" and ")} wants comes at ${moments.join(", ")}`);
    }
    for (const row of book.tables.buff)
        for (const [name, text] of sources)
            if (new RegExp(`^(?:Buff|Debuff)${row.id}_`).test(name) && /\bonProcess\(/.test(text) && !row.interval)
                book.fault("buff", row, "interval", `${name} acts once an interval`);
    return book.faults;
}
