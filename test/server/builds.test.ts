/*
 * Lays out build folders of known ages in a temporary directory, reserves or uses some, and checks
 * which ones the cleanup leaves.
 */
import { existsSync, mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { basename, join } from "node:path";
import { expect, test, vi } from "vitest";
import { removeUnused, reserveBuild, useBuild } from "../../server/builds";

test("a start deletes no build that another game uses, however many came after it", () => {
    const root = mkdtempSync(join(tmpdir(), "builds-"));
    const build = (name: string, days: number, mark = ".built"): string => {
        const folder = join(root, name);
        mkdirSync(folder);
        writeFileSync(join(folder, mark), "");
        const time = Date.now() / 1000 - days * 86_400;
        // The times are set last, as writing the mark would renew the folder's own time.
        for (const path of [join(folder, mark), folder]) utimesSync(path, time, time);
        return folder;
    };
    const running = build("running", 40);
    const released = ["foreign", "forgotten"].map(name => build(name, 0));
    for (const [i, days] of [20, 40].entries()) {
        const time = vi.spyOn(Date, "now").mockReturnValue(Date.now() - days * 86_400_000);
        reserveBuild(released[i]);
        time.mockRestore();
    }
    const folders = [
        running,
        ...released,
        ...[9, 8, 7, 6, 5].map(days => build(`${days}`, days)),
        build("broken", 3, "half"),
        build("begun", 0, "half"),
    ];
    useBuild(running);
    removeUnused(folders);
    // A reservation of 20 days ago still protects foreign, one of 40 days ago no longer protects
    // forgotten. Without the .built mark, broken goes after 3 days while begun, made just now,
    // stays.
    expect(folders.filter(existsSync).map(folder => basename(folder))).toEqual(["running", "foreign", "6", "5", "begun"]);
    rmSync(root, { recursive: true });
});
