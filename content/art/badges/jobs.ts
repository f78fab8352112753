import { keysOf, skins } from "../../gather";
import type { Job } from "../../jobs";

/** Icons and round buttons, whose resource keys in the skins describe them: "SIGN 24 noto:bell", "ROUND 56 red noto:gear". */
export async function jobs(): Promise<Job[]> {
    const groups = new Map<string, string>();
    for (const { file, value } of await skins())
        for (const key of keysOf(value)) {
            if (!/^(SIGN|ROUND) /.test(key)) continue;
            const early = /skins\/(core|login)\//.test(file);
            if (early || !groups.has(key)) groups.set(key, early ? "title" : "home");
        }
    return [...groups].map(([key, group]) => ({ family: "art/badges", key, groups: [group], arg: null }));
}
