import { readFileSync } from "node:fs";
import type { Tables } from "../../src/config/Tables";
import type { ClipAtlas } from "../../src/engine/ResourceList";
import { membersOf } from "../../src/engine/ResourceList";
import { buildContent } from "../build";
import { broken, tables, theme } from "../gather";
import { OUT } from "../listOf";
import { checkClips } from "./checkClips";
import { checkCode } from "./checkCode";
import { checkFiles } from "./checkFiles";
import { checkSigns } from "./checkSigns";
import { checkSkills } from "./checkSkills";
import { checkSkins } from "./checkSkins";
import { checkSounds } from "./checkSounds";
import { checkTables } from "./checkTables";

/** Everything that is wrong with the content; the build's resource list says which files there are. */
export async function checkContent(): Promise<string[]> {
    const document: Partial<Tables> = await tables();
    const skins = await theme();
    const files = broken.size ? {} : (await buildContent({ pixels: false })).files;
    // What stands in them would be missed everywhere.
    if (broken.size) return [...broken];
    const keys = new Set(Object.entries(files).flatMap(([key, file]) => [key, ...membersOf(file)]));
    const packs = Object.values(files).filter(({ type }) => type === "pack");
    const data = Object.assign({}, ...packs.map(({ url }) => JSON.parse(readFileSync(`${OUT}/${url}`, "utf8"))));
    const atlas = (key: string): ClipAtlas | null => data[key] ?? null;
    return [
        ...checkTables(document),
        ...checkClips(document, atlas),
        ...checkFiles(document, keys),
        ...checkCode(document, keys),
        ...checkSkills(document),
        ...checkSkins(skins, keys),
        ...checkSigns(document, skins),
        ...checkSounds(document, skins),
    ];
}
