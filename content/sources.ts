import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync } from "node:fs";
import { importsOf } from "./cache";
import { OUT } from "./listOf";

/** Marker file in a build's folder: the hash of the sources that it was built from. */
export const BUILT = ".built";
/** The same, written once the background jobs are done too. */
export const WHOLE = ".whole";

/** Whether the marker file holds this hash. */
export const isFrom = (state: string, mark: string): boolean => existsSync(mark) && readFileSync(mark, "utf8") === state;

/** Hash of all code that makes the content, with what it imports from other folders, and of the packages' versions. */
export function contentState(): string {
    const files = new Set(["package.json"]);
    for (const file of filesIn("content")) if (file.endsWith(".ts")) importsOf(file, files);
    return digest([...files].sort());
}

/** All that the page is built from, including the server's texts, as the font only has the characters in use. */
const PAGE = [
    "src",
    "content",
    "server/texts.ts",
    "server/bots",
    "public",
    "index.html",
    "CREDITS.md",
    "vite.config.ts",
    "package-lock.json",
];

/** Hash of the page's sources and settings. */
export const pageState = (...more: string[]): string =>
    digest(
        [...PAGE, ...more].flatMap(filesIn),
        Object.entries(process.env).filter(([name]) => name.startsWith("VITE_")),
    );

/** Hashes the contents, as modification times do not always change with copies and archives. */
function digest(files: string[], settings: [string, string | undefined][] = []): string {
    const hash = createHash("sha1").update(JSON.stringify(settings.sort()));
    for (const file of files) hash.update(`${file}\0`).update(readFileSync(file)).update("\0");
    return hash.digest("hex");
}

function filesIn(path: string): string[] {
    if (path === OUT) return [];
    if (!statSync(path).isDirectory()) return [path];
    return readdirSync(path)
        .sort()
        .flatMap(name => filesIn(`${path}/${name}`));
}
