import { readFileSync } from "node:fs";
import type { Tables } from "../../src/config/Tables";
import { type ClipAtlas, membersOf, type ResourceList } from "../../src/engine/ResourceList";
import { buildContent } from "../build";
import { broken, tables, theme } from "../gather";
import { OUT } from "../listOf";
import { checkCharacters } from "./checkCharacters";
import { checkClips } from "./checkClips";
import { checkCode } from "./checkCode";
import { checkFiles } from "./checkFiles";
import { checkPictures } from "./checkPictures";
import { checkSkills } from "./checkSkills";
import { checkSkins } from "./checkSkins";
import { checkSounds } from "./checkSounds";
import { checkTables } from "./checkTables";
import { checkTexts } from "./checkTexts";

/** Everything that is wrong with the content; the build's resource list says which files there are. */
export async function checkContent(): Promise<string[]> {
    const document: Partial<Tables> = await tables();
    const skins = await theme();
    // Rows of files that failed to load would be reported as missing everywhere.
    if (broken.size) return [...broken];
    const rows = checkTables(document);
    let files: ResourceList["files"];
    try {
        ({ files } = await buildContent({ pixels: false }));
    } catch (error) {
        // A faulty row also makes the build fail: then only the row is reported.
        return rows.length ? rows : [(error as Error).message];
    }
    if (broken.size) return [...broken];
    const keys = new Set(Object.entries(files).flatMap(([key, file]) => [key, ...membersOf(file)]));
    const packs = Object.values(files).filter(({ type }) => type === "pack");
    const data = Object.assign({}, ...packs.map(({ url }) => JSON.parse(readFileSync(`${OUT}/${url}`, "utf8"))));
    const atlas = (key: string): ClipAtlas | null => data[key] ?? null;
    return [
        ...rows,
        ...checkClips(document, atlas),
        ...checkFiles(document, keys),
        ...checkCode(document, keys),
        ...checkTexts(document),
        ...checkSkills(document),
        ...checkSkins(skins, keys),
        ...(await checkPictures()),
        ...checkCharacters(document, skins),
        ...checkSounds(document, skins),
    ];
}
