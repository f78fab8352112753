import { readFileSync } from "node:fs";
import type { Tables } from "../../src/config/Tables";
import type { ClipAtlas } from "../../src/engine/ResourceList";
import { buildContent, OUT } from "../build";
import { tables, theme } from "../gather";
import { checkClips } from "./checkClips";
import { checkCode } from "./checkCode";
import { checkFiles } from "./checkFiles";
import { checkSkins } from "./checkSkins";
import { checkTables } from "./checkTables";

/** Everything that is wrong with the content; the build's resource list says which files there are. */
export async function checkContent(): Promise<string[]> {
    const { files } = await buildContent({ pixels: false });
    const document: Partial<Tables> = await tables();
    const keys = new Set(
        Object.entries(files).flatMap(([key, file]) => (file.type === "sheet" ? [key, ...Object.keys(file.pictures)] : [key])),
    );
    const atlas = (key: string): ClipAtlas | null => {
        const file = files[key];
        return file?.type === "json" ? JSON.parse(readFileSync(`${OUT}/${file.url}`, "utf8")) : null;
    };
    return [
        ...checkTables(document),
        ...checkClips(document, atlas),
        ...checkFiles(document, keys),
        ...checkCode(document, keys),
        ...checkSkins(await theme(), keys),
    ];
}
