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
    /** Files loaded, of all in the group. */
    loaded: number;
    total: number;
}

type Events = Record<"complete" | "progress" | "error", [event: GroupProgress]>;

/** What is loaded and under way. */
export class Store extends EventEmitter<Events> {
    root = "";
    files: ResourceList["files"] = {};
    groups = new Map<string, string[]>();
    /** The file of each picture that lies on a sheet and of all data that comes in a pack. */
    homes = new Map<string, string>();
    loaded = new Map<string, unknown>();
    /** Pictures that no group brings. */
    loose = new Set<string>();
    loading = new Map<string, Promise<void>>();
    missing = new Set<string>();
    readonly downloads = new Downloads();
    /** Counts what was asked for: the latest wish is the one that somebody waits for. */
    wishes = 0;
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

    /** Something that was asked for is still to come. */
    static get isBusy(): boolean {
        return single(Store).loading.size > 0;
    }

    /** A texture, JSON data or text; null while it is not loaded. */
    static getRes<T = unknown>(key: string): T | null {
        return (single(Store).loaded.get(key) as T | undefined) ?? null;
    }

    /** The same, loaded first where needed, before any group; fails when that fails. */
    static async getResAsync<T = unknown>(key: string): Promise<T> {
        const { loaded } = single(Store);
        if (!loaded.has(key)) await Resources.fetchFile(key, Number.POSITIVE_INFINITY);
        return loaded.get(key) as T;
    }

    /** Brings these files, as far as the list knows them; fails when one of them does not come. */
    static async loadFiles(...keys: string[]): Promise<void> {
        await Promise.all(keys.filter(Resources.hasRes).map(key => Resources.getResAsync(key)));
    }

    /** A picture by key or address, as soon as it comes; null when it does not exist, which the console says once, or is not wanted any more. */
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

    /** A group made of files and of other groups; one of that name stays unless it is to be replaced. */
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
     * Loads what is not loaded yet, before all groups that were asked for earlier, or in its turn after all that somebody waits for; tells of
     * it by events too, so the promise may be ignored. What nobody waits for keeps asking until it is there or the group is another one.
     */
    static loadGroup(name: string, awaited = true): Promise<void> {
        const store = single(Store);
        const keys = store.groups.get(name);
        const progress = { group: name, loaded: 0, total: keys?.length ?? 0 };
        const rank = awaited ? ++store.wishes : 0;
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

    /** Forgets a file and frees its texture memory; what still shows it goes on doing so. */
    static releaseRes(key: string): void {
        const store = single(Store);
        const file = store.files[key];
        const picture = store.loaded.get(key);
        if (picture instanceof TextureSource || picture instanceof Texture)
            (picture instanceof Texture ? picture.source : picture).unload();
        if (file) for (const name of membersOf(file)) store.loaded.delete(name);
        store.loaded.delete(key);
    }

    /** Forgets the oldest pictures that came by themselves, beyond the given megabytes of pixels; gives their keys. What still shows them goes on doing so. */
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

    /** A file that is on no list, when no picture waits any more; fails only when it does not exist. */
    static async download(url: string): Promise<Blob> {
        return (await persist(() => single(Store).downloads.get(url, 0)))!;
    }

    /** Uploads the group's pictures to the GPU as they come, so that nothing waits for them when they are first drawn. */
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

/** Of the right size without pixels, for runs without a window. */
function blankPicture(file: Extract<ResourceFile, { scale: number }>): TextureSource {
    const pictures = file.type === "sheet" ? Object.values(file.pictures) : [{ ...file, x: 0, y: 0 }];
    const reach = (far: (one: (typeof pictures)[0]) => number): number => Math.max(1, ...pictures.map(far));
    return new TextureSource({ width: reach(one => one.x + one.w), height: reach(one => one.y + one.h), resolution: file.scale });
}
