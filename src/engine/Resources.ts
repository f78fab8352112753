import { EventEmitter, Rectangle, Texture, TextureSource } from "pixi.js";
import { Downloads } from "./Downloads";
import { fetchJson, freshAddress } from "./fetchWhole";
import { Picture } from "./Picture";
import { Missing, persist } from "./persist";
import type { PictureInfo, ResourceFile, ResourceList } from "./ResourceList";
import { membersOf } from "./ResourceList";
import { single } from "./single";
import { TextureMemory } from "./TextureMemory";

export interface GroupProgress {
    group: string;
    /** Number of files loaded so far. */
    loaded: number;
    total: number;
}

type Events = Record<"complete" | "progress" | "error", [event: GroupProgress]>;

/** State of all resources: what is known, loading and loaded. */
export class Store extends EventEmitter<Events> {
    root = "";
    files: ResourceList["files"] = {};
    groups = new Map<string, string[]>();
    /** Key of the file for each picture on a sprite sheet and for all data in a pack. */
    homes = new Map<string, string>();
    loaded = new Map<string, unknown>();
    /** Pictures that belong to no group and are loaded on demand. */
    loose = new Set<string>();
    loading = new Map<string, Promise<void>>();
    missing = new Set<string>();
    readonly downloads = new Downloads();
    /** Counts awaited requests; the number is the priority, so that the latest is loaded first. */
    requests = 0;
}

/** Pictures, animations and data by key, and the groups that load together. */
export class Resources {
    /** Reads the resource list; `root` is the address that everything else is relative to. */
    static async load(root: string, list = "default.res.json"): Promise<void> {
        Resources.use(await fetchJson<ResourceList>(freshAddress(root + list)), root);
    }

    static use(list: ResourceList, root = ""): void {
        const store = single(Store);
        store.root = root;
        store.files = list.files;
        store.groups = new Map(Object.entries(list.groups));
        const grouped = new Set(Object.values(list.groups).flat());
        store.loose = new Set(Object.keys(list.files).filter(key => list.files[key].type === "image" && !grouped.has(key)));
        store.homes.clear();
        for (const [key, file] of Object.entries(list.files)) for (const name of membersOf(file)) store.homes.set(name, key);
    }

    /** Whether the resource list knows the key. */
    static hasRes(key: string): boolean {
        const store = single(Store);
        return key in store.files || store.homes.has(key);
    }

    /** Any resource is loading. */
    static get isBusy(): boolean {
        return single(Store).loading.size > 0;
    }

    /** A picture on the resource list was not found: the server has a newer game by now. */
    static get isOutdated(): boolean {
        const { files, homes, missing } = single(Store);
        return [...missing].some(key => files[homes.get(key) ?? key]?.mark);
    }

    /** A texture, JSON data or text; null while it is not loaded. */
    static getRes<T = unknown>(key: string): T | null {
        return (single(Store).loaded.get(key) as T | undefined) ?? null;
    }

    /** The same, but loads it first if necessary, before all groups; rejects when loading fails. */
    static async getResAsync<T = unknown>(key: string): Promise<T> {
        const { loaded } = single(Store);
        if (!loaded.has(key)) await Resources.fetchFile(key, Number.POSITIVE_INFINITY);
        return loaded.get(key) as T;
    }

    /** Loads these files, except those that the list does not know; rejects when one of them fails. */
    static async loadFiles(...keys: string[]): Promise<void> {
        await Promise.all(keys.filter(Resources.hasRes).map(key => Resources.getResAsync(key)));
    }

    /** Loads a picture by key or URL, with retries. Null when it does not exist, which is logged once, or when `wanted` returns false. */
    static async getPicture(key: string, wanted?: () => boolean): Promise<Texture | null> {
        const { files, missing } = single(Store);
        if (!Resources.hasRes(key) && key.includes("/")) files[key] = { type: "image", url: key, scale: 1, w: 0, h: 0 };
        try {
            const picture = await persist(() => Resources.getResAsync<Texture>(key), wanted);
            if (picture) await TextureMemory.take([picture.source]);
            return picture;
        } catch (error) {
            if (!missing.has(key)) console.warn(`no picture "${key}"`, error instanceof Error ? error.message : error);
            missing.add(key);
            return null;
        }
    }

    /** The size of a picture, known before it is loaded. */
    static sizeOf(key: string): PictureInfo | null {
        const store = single(Store);
        const sheet = store.files[store.homes.get(key) ?? ""];
        if (sheet?.type === "sheet") return sheet.pictures[key];
        const file = store.files[key];
        return file?.type === "image" ? file : null;
    }

    /** Creates a group of files and other groups; an existing one is kept unless `replace` is set. */
    static createGroup(name: string, members: string[], replace = false): void {
        const { groups } = single(Store);
        if (groups.has(name) && !replace) return;
        groups.set(name, [...new Set(members.flatMap(member => groups.get(member) ?? [member]))]);
    }

    static isGroupLoaded(name: string): boolean {
        const { groups, loaded } = single(Store);
        return groups.get(name)?.every(key => loaded.has(key)) ?? false;
    }

    /**
     * Loads what is missing of a group. If awaited, it comes before all groups requested earlier; otherwise it is loaded after all
     * awaited ones, with retries until the group is complete or replaced. Events report the progress too, so the promise may be ignored.
     */
    static loadGroup(name: string, awaited = true): Promise<void> {
        const store = single(Store);
        const keys = store.groups.get(name);
        const progress = { group: name, loaded: 0, total: keys?.length ?? 0 };
        const rank = awaited ? ++store.requests : 0;
        const load = async (key: string): Promise<void> => {
            if (awaited) await Resources.fetchFile(key, rank);
            else
                await persist(
                    () => Resources.fetchFile(key, rank),
                    () => store.groups.get(name) === keys,
                );
            progress.loaded++;
            if (awaited) store.emit("progress", { ...progress });
        };
        const all = keys ? Promise.allSettled(keys.map(load)) : Promise.reject(new Error(`no group "${name}"`));
        const done = all.then(results => {
            const failed = results.find(result => result.status === "rejected");
            if (failed) throw failed.reason;
        });
        done.then(
            () => store.emit("complete", progress),
            error => {
                console.warn(`group "${name}":`, error instanceof Error ? error.message : error);
                store.emit("error", progress);
            },
        );
        return done;
    }

    /** Removes a file from the cache and frees its texture memory. Views that still show it are not affected. */
    static releaseRes(key: string): void {
        const store = single(Store);
        const file = store.files[key];
        const picture = store.loaded.get(key);
        if (picture instanceof TextureSource || picture instanceof Texture)
            (picture instanceof Texture ? picture.source : picture).unload();
        if (file) for (const name of membersOf(file)) store.loaded.delete(name);
        store.loaded.delete(key);
    }

    /** Removes the oldest pictures that were loaded on demand, beyond this many megabytes, and returns their keys. Views keep theirs. */
    static trim(most: number): string[] {
        const { loaded, loose, files } = single(Store);
        const forgotten: string[] = [];
        let room = most * (1 << 20);
        for (const key of [...loaded.keys()].reverse()) {
            const file = files[key];
            if (!loose.has(key) || file?.type !== "image") continue;
            room -= 4 * file.w * file.h * file.scale ** 2;
            if (room < 0) forgotten.push(key);
        }
        for (const key of forgotten) loaded.delete(key);
        return forgotten;
    }

    /** Downloads a file that is not in the resource list, after all awaited ones and with retries; rejects only when it does not exist. */
    static async download(url: string): Promise<Blob> {
        return (await persist(() => single(Store).downloads.get(url, 0)))!;
    }

    /** Uploads the group's pictures to the GPU as they are loaded, so that no frame has to wait for them. */
    static show(name: string): Promise<void> {
        return TextureMemory.take(picturesOf(single(Store), name));
    }

    static on(event: keyof Events, run: (event: GroupProgress) => void, owner?: unknown): void {
        single(Store).on(event, run, owner);
    }

    static off(event: keyof Events, run: (event: GroupProgress) => void, owner?: unknown): void {
        single(Store).off(event, run, owner);
    }

    private static fetchFile(name: string, rank: number): Promise<void> {
        const store = single(Store);
        const key = store.homes.get(name) ?? name;
        if (store.loaded.has(key)) return Promise.resolve();
        const file = store.files[key];
        if (!file) return Promise.reject(new Missing(`no resource "${key}"`));
        let loading = store.loading.get(key);
        if (loading) store.downloads.hasten(addressOf(file, store.root), rank);
        else {
            loading = read(file, store, rank).then(data => keep(store, key, file, data));
            store.loading.set(key, loading);
            loading.catch(() => {}).finally(() => store.loading.delete(key));
        }
        return loading;
    }
}

function keep(store: Store, key: string, file: ResourceFile, data: unknown): void {
    store.loaded.set(key, data);
    if (file.type === "pack") for (const name of file.keys) store.loaded.set(name, (data as Record<string, unknown>)[name]);
    if (file.type === "image") store.loaded.set(key, texture(data as TextureSource, file));
    if (file.type === "sheet")
        for (const [name, picture] of Object.entries(file.pictures))
            store.loaded.set(name, texture(data as TextureSource, picture, picture));
}

async function* picturesOf({ groups, homes, loading, loaded }: Store, group: string): AsyncGenerator<TextureSource> {
    for (const key of groups.get(group) ?? []) {
        await loading.get(homes.get(key) ?? key)?.catch(() => {});
        const picture = loaded.get(key);
        if (picture instanceof Texture) yield picture.source;
        if (picture instanceof TextureSource) yield picture;
    }
}

function texture(source: TextureSource, { w, h, slice }: PictureInfo, at = { x: 0, y: 0 }): Texture {
    const frame = new Rectangle(at.x, at.y, w || source.width, h || source.height);
    const [left, top, right, bottom] = slice ?? [0, 0, 0, 0];
    return new Texture({ source, frame, defaultBorders: { left, top, right, bottom } });
}

const addressOf = ({ url, mark }: ResourceFile, root: string): string =>
    (/^(https?:|data:|\/)/.test(url) ? url : root + url) + (mark ? `?${mark}` : "");

async function read(file: ResourceFile, { root, downloads }: Store, rank: number): Promise<unknown> {
    const picture = file.type === "image" || file.type === "sheet";
    if (picture && typeof Image === "undefined") return blankPicture(file);
    const whole = await downloads.get(addressOf(file, root), rank);
    const data = file.at ? whole.slice(...file.at) : whole;
    if (!picture) return file.type === "text" ? data.text() : JSON.parse(await data.text());
    return Picture.of(data, file.scale);
}

/** A texture of the right size without pixels, for tests. */
function blankPicture(file: Extract<ResourceFile, { scale: number }>): TextureSource {
    const pictures = file.type === "sheet" ? Object.values(file.pictures) : [{ ...file, x: 0, y: 0 }];
    const reach = (far: (one: (typeof pictures)[0]) => number): number => Math.max(1, ...pictures.map(far));
    return new TextureSource({ width: reach(one => one.x + one.w), height: reach(one => one.y + one.h), resolution: file.scale });
}
