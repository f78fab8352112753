import { createHash } from "node:crypto";
import { readFileSync, statSync } from "node:fs";
import type { ResourceFile, ResourceList } from "../src/engine/ResourceList";
import { type Kept, nameOf, write } from "./cache";
import type { Job } from "./jobs";

export const OUT = "public/resource";

/** Bytes from which a picture gets a request of its own, and the size limit of a bundle. */
const LARGE = 120_000;
const BUNDLE = 300_000;
/** Pictures of several groups with fewer bytes than this share a bundle, though a group then loads some that it does not need. */
const SMALL = 30_000;
/** Groups with a data file of their own: the start waits for the first, and the others are large. */
const ALONE = ["preload", "army", "role"];

/** A job with the files that it made. */
export interface Done {
    job: Job;
    files: Kept[];
}

/** How a file is delivered: alone, on a sprite sheet, in a JSON file with other data, or in a binary bundle with other pictures. */
export function wayOf({ groups, later }: Job, { entry, shared, path }: Kept): "alone" | "sheet" | "data" | "bundle" {
    if (shared) return "sheet";
    if (!entry || !groups.length) return "alone";
    if (entry.type === "json" || entry.type === "text") return "data";
    return (later ?? groups).length && path && statSync(path).size < LARGE ? "bundle" : "alone";
}

/** Writes the bundles and data files, and returns the resource list. */
export function listOf(done: Done[]): ResourceList {
    // Scenes load these groups even if they are empty.
    const list: ResourceList = { groups: { preload: [], tower: [], secret: [], activity: [], policy: [], birdpk: [] }, files: {} };
    const data = new Map<string, { groups: Set<string>; texts: Map<string, string> }>();
    const bundles = new Map<string, Bundle>();
    for (const { job, files } of done)
        for (const made of files) {
            const groups = job.later && made.entry?.type === "image" ? job.later : job.groups;
            const way = wayOf(job, made);
            if (!made.entry || way === "sheet") continue;
            const { key, ...info } = made.entry;
            if (way === "data") {
                const name = ALONE.includes(groups[0]) ? groups[0] : "several";
                const pack = data.get(name) ?? { groups: new Set(), texts: new Map() };
                data.set(name, pack);
                for (const group of groups) pack.groups.add(group);
                const text = readFileSync(made.path, "utf8");
                pack.texts.set(key, info.type === "text" ? JSON.stringify(text) : text);
                continue;
            }
            const file = { ...info, url: made.file, mark: nameOf(job).slice(0, 6) } as ResourceFile;
            add(list, groups, key, file);
            if (way !== "bundle") continue;
            const picture = readFileSync(made.path);
            const name = groups.length > 1 && picture.length < SMALL ? "several" : groups.join("_");
            const bundle = bundles.get(name) ?? new Bundle(name);
            bundles.set(name, bundle);
            bundle.add(file, picture);
        }
    for (const bundle of bundles.values()) bundle.close();
    for (const [name, { groups, texts }] of data) {
        const text = `{${[...texts].map(([key, one]) => `${JSON.stringify(key)}:${one}`).join(",")}}`;
        const url = `data/${name}.json`;
        write(`${OUT}/${url}`, text);
        add(list, [...groups], `DATA_${name}`, { type: "pack", url, mark: markOf(text), keys: [...texts.keys()] });
    }
    return list;
}

/** Joins pictures into binary files of limited size, to save requests. */
class Bundle {
    private readonly files: ResourceFile[] = [];
    private readonly parts: Buffer[] = [];
    private size = 0;
    private number = 0;

    constructor(private readonly name: string) {}

    add(file: ResourceFile, data: Buffer): void {
        if (this.size + data.length > BUNDLE) this.close();
        file.at = [this.size, this.size + data.length];
        this.size += data.length;
        this.files.push(file);
        this.parts.push(data);
    }

    close(): void {
        const whole = Buffer.concat(this.parts);
        const address = { url: `bundle/${this.name}${this.number++}.bin`, mark: markOf(whole) };
        write(`${OUT}/${address.url}`, whole);
        for (const file of this.files) Object.assign(file, address);
        this.files.length = this.parts.length = this.size = 0;
    }
}

function add(list: ResourceList, groups: string[], key: string, file: ResourceFile): void {
    if (list.files[key]) throw new Error(`a second file "${key}"`);
    list.files[key] = file;
    for (const group of groups) {
        list.groups[group] ??= [];
        list.groups[group].push(key);
    }
}

/** A short content hash, which makes a changed file's address a new one for browser caches. */
export const markOf = (data: string | Buffer): string => createHash("sha1").update(data).digest("hex").slice(0, 6);
