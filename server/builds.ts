import { readdirSync, rmSync, statSync, utimesSync } from "node:fs";
import { BUILT, pageState } from "../content/sources";
import { DAY, HOUR } from "./days";

/** Number of builds kept: that of the current sources, and those used last, whose pages may still be open. */
const KEPT = 4;

/** The build folder of the current sources. Each version has its own, so that a running game keeps its page. */
export const presentBuild = (): string => `dist.${pageState().slice(0, 8)}`;

/** All build folders, including those of interrupted builds. */
const allBuilds = (): string[] => readdirSync(".").filter(name => /^dist(\.\w+)?$/.test(name));

const timeOf = (path: string): number => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;
/** When the build was made or last in use; 0 for an interrupted one. */
const usedAt = (folder: string): number => timeOf(`${folder}/${BUILT}`);

/** Folders of complete builds: that of the current sources first, then those used last. */
export function completeBuilds(folders = allBuilds()): string[] {
    const present = presentBuild();
    return folders.filter(usedAt).sort((a, b) => Number(b === present) - Number(a === present) || usedAt(b) - usedAt(a));
}

/** Marks the build as used for as long as this process runs, as other games may start from the same folder. */
export function useBuild(folder: string): void {
    const mark = () => {
        try {
            if (usedAt(folder) < Date.now()) utimesSync(`${folder}/${BUILT}`, new Date(), new Date());
        } catch {
            // see `reserveBuild`
        }
    };
    mark();
    setInterval(mark, HOUR).unref();
}

/** Marks the build as used for the coming month, as a game that runs as another user cannot mark it. */
export function reserveBuild(folder: string): void {
    const end = new Date(Date.now() + 30 * DAY);
    try {
        utimesSync(`${folder}/${BUILT}`, end, end);
    } catch {
        // only the owner may, who did so when he built it
    }
}

/** Deletes old builds that no game has used for a day. Only a start does this: a build touches nothing that a running game serves. */
export function removeUnused(folders = allBuilds()): void {
    const kept = completeBuilds(folders).slice(0, KEPT);
    for (const folder of folders)
        if (!kept.includes(folder) && Date.now() - (usedAt(folder) || timeOf(folder)) > DAY)
            rmSync(folder, { recursive: true, force: true });
}
