import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import type { Job, Made } from "./jobs";

/** Apart from `node_modules`, which every installation of packages empties. */
const FOLDER = ".cache";

/** A made file in the cache; `path` leads to its data. */
export type Kept = Omit<Made, "data"> & { path: string };

/** The file and all project files that it imports, directly or not. */
export function importsOf(file: string, found = new Set<string>()): Set<string> {
    if (found.has(file)) return found;
    found.add(file);
    for (const [, path] of readFileSync(file, "utf8").matchAll(/^(?:import(?! type)|export) [^;]*?from "(\.[^"]+)"/gms))
        importsOf(`${join(dirname(file), path)}.ts`, found);
    return found;
}

const digest = (...parts: string[]): string => {
    const hash = createHash("sha1");
    for (const part of parts) hash.update(part).update("\0");
    return hash.digest("hex");
};

const codes = new Map<string, string>();

/** The packages whose code or data these sources use, with their versions, as another one may draw differently. */
function packagesOf(sources: string[]): string[] {
    const { dependencies }: { dependencies: Record<string, string> } = JSON.parse(readFileSync("package.json", "utf8"));
    return Object.entries(dependencies).flatMap(([name, version]) => {
        // the code puts paths into the packages of a scope together
        const mention = name.startsWith("@") ? name.slice(0, name.indexOf("/") + 1) : `"${name}"`;
        return sources.some(source => source.includes(mention)) ? `${name} ${version}` : [];
    });
}

/** The cache key of a job's result: a hash of its description, and of all sources of its family and their packages. */
export function nameOf(job: Job): string {
    let code = codes.get(job.family);
    if (!code) {
        const files = [...importsOf(`content/${job.family}/make.ts`)].sort();
        const sources = files.map(file => readFileSync(file, "utf8"));
        code = digest(...sources, ...packagesOf(sources));
        codes.set(job.family, code);
    }
    return digest(code, job.key, JSON.stringify(job.arg));
}

export function recall(name: string): Kept[] | null {
    const list = `${FOLDER}/${name}.json`;
    if (!existsSync(list)) return null;
    const files: Omit<Made, "data">[] = JSON.parse(readFileSync(list, "utf8"));
    return files.map((file, i) => ({ ...file, path: `${FOLDER}/${name}-${i}` }));
}

export function keep(name: string, made: Made[]): void {
    const files = made.map(({ data, ...file }, i) => {
        write(`${FOLDER}/${name}-${i}`, data);
        return file;
    });
    write(`${FOLDER}/${name}.json`, JSON.stringify(files));
}

/** Writes placeholder data, used until the real file is made. */
export function placeholder(name: string, data: Uint8Array): string {
    const path = `${FOLDER}/placeholder-${name}`;
    if (!existsSync(path)) write(path, data);
    return path;
}

/** Writes atomically: other processes read either the old or the new file, never half of one. */
export function write(path: string, data: Uint8Array | string): void {
    mkdirSync(dirname(path), { recursive: true });
    const draft = `${path}.${process.pid}.tmp`;
    writeFileSync(draft, data);
    renameSync(draft, path);
}

/** Removes results that are more than a day old and that this build did not need. */
export function prune(names: ReadonlySet<string>): void {
    for (const file of readdirSync(FOLDER)) {
        if (names.has(file.slice(0, 40))) continue;
        const found = statSync(`${FOLDER}/${file}`, { throwIfNoEntry: false });
        if (found && Date.now() - found.mtimeMs > 86_400_000) rmSync(`${FOLDER}/${file}`, { force: true });
    }
}
