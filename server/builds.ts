import { readdirSync, statSync } from "node:fs";
import { BUILT, pageState } from "../content/sources";

/** Where the page of the present sources lies. Each state has a folder of its own, so that a running game keeps the page which it began with. */
export const presentBuild = (): string => `dist.${pageState().slice(0, 8)}`;

/** The folders of all pages, also of those whose build was interrupted. */
export const allBuilds = (): string[] => readdirSync(".").filter(name => /^dist(\.\w+)?$/.test(name));

/** Those that are complete: of the present sources first, then the youngest. */
export function completeBuilds(): string[] {
    const present = presentBuild();
    const builtAt = (folder: string) => statSync(`${folder}/${BUILT}`, { throwIfNoEntry: false })?.mtimeMs ?? 0;
    return allBuilds()
        .filter(builtAt)
        .sort((a, b) => Number(b === present) - Number(a === present) || builtAt(b) - builtAt(a));
}
