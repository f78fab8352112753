import type { SkinNode } from "../src/engine/Theme";

/** Folders whose sources contain texts that players read. */
export const TEXT_FOLDERS = ["src", "server", "content/world"];

const SELF = "content/gather.ts";

type Files<T> = Record<string, () => Promise<Record<string, T>>>;

const skinFiles = import.meta.glob<Record<string, SkinNode>>("./skins/*/**/*.ts");
const tableFiles = import.meta.glob<Record<string, object[]>>(["./tables/*/**/*.ts", "./texts/*/**/*.ts"]);

/** The errors of files that cannot be imported. These files are left out, so that the rest can still be played. */
export const broken = new Set<string>();

/** What the files export, in order of their names. */
export async function exportsOf<T>(files: Files<T>): Promise<{ file: string; name: string; value: T }[]> {
    const found = await Promise.all(
        Object.keys(files)
            .sort()
            .map(async file => {
                const module = await files[file]().catch(error => void broken.add(faultOf(error, file)));
                return Object.entries(module ?? {}).map(([name, value]) => ({ file, name, value }));
            }),
    );
    return found.flat();
}

/** An import also fails when an imported file is broken, so the stack tells where the error was thrown and which file it came through. */
function faultOf({ message, stack = "" }: Error, file: string): string {
    const places = [...stack.matchAll(/\/(content\/[^():]+:\d+):\d+/g)].map(([, place]) => place).filter(place => !place.startsWith(SELF));
    const [thrown, own = `content/${file.slice(2)}`] = [places[0], places.at(-1)];
    return `${own}: ${message}${thrown && thrown !== own ? ` (${thrown})` : ""}`;
}

/** Every skin with the file that it comes from. */
export async function skins(): Promise<{ file: string; name: string; value: SkinNode }[]> {
    return (await exportsOf(skinFiles)).filter(({ name }) => /^[A-Z][A-Z\d_]+$/.test(name));
}

/** Every skin by name; two of one name stop the build. */
export async function theme(): Promise<Record<string, SkinNode>> {
    const all: Record<string, SkinNode> = {};
    for (const { file, name, value } of await skins()) {
        if (all[name]) throw new Error(`${file}: a second skin "${name}"`);
        all[name] = value;
    }
    return all;
}

/** The configuration document: rows by table. Rows of one table may stand in several files. */
export async function tables(): Promise<Record<string, object[]>> {
    const document: Record<string, object[]> = {};
    for (const { name, value } of await exportsOf(tableFiles))
        if (Array.isArray(value)) document[name] = [...(document[name] ?? []), ...value];
    return document;
}

/** Resource keys of all pictures in a part of a skin, its children included. */
export function keysOf(node: SkinNode): string[] {
    const { key, down, off, icon }: Partial<Record<string, unknown>> = { ...node };
    const own = [key, down, off, icon].filter(one => typeof one === "string");
    return [...own, ...(node.children ?? []).flatMap(keysOf)];
}
