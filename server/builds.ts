import { readdirSync, statSync } from "node:fs";
import { BUILT, pageState } from "../content/sources";

/** The build folder of the current sources. Each version has its own, so that a running game keeps its page. */
export const presentBuild = (): string => `dist.${pageState().slice(0, 8)}`;

/** All build folders, including those of interrupted builds. */
export const allBuilds = (): string[] => readdirSync(".").filter(name => /^dist(\.\w+)?$/.test(name));

/** Folders of complete builds: that of the current sources first, then the newest. */
export function completeBuilds(): string[] {
    const present = presentBuild();
    const builtAt = (folder: string) => statSync(`${folder}/${BUILT}`, { throwIfNoEntry: false })?.mtimeMs ?? 0;
    return allBuilds()
        .filter(builtAt)
        .sort((a, b) => Number(b === present) - Number(a === present) || builtAt(b) - builtAt(a));
}
