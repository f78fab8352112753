import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync } from "node:fs";
import { sourcesOf } from "./cache";
import { OUT } from "./listOf";

/** In a built folder: the state of the sources that it was built from. */
export const BUILT = ".built";
/** The same, once nothing is left that is made while the game runs. */
export const WHOLE = ".whole";

/** Whether the mark in a built folder names this state. */
export const isFrom = (state: string, mark: string): boolean => existsSync(mark) && readFileSync(mark, "utf8") === state;

/** The state of the code that makes the content, wherever it stands. */
export function contentState(): string {
    const files = new Set<string>();
    for (const file of filesIn("content")) if (file.endsWith(".ts")) sourcesOf(file, files);
    return digest([...files].sort());
}

/** The state of all that the page is made of. Of the server it is the texts, as the font has no characters but those in use. */
export const pageState = (...more: string[]): string =>
    digest(
        ["src", "content", "server/texts.ts", "public", "index.html", "vite.config.ts", "package-lock.json", ...more].flatMap(filesIn),
        Object.entries(process.env).filter(([name]) => name.startsWith("VITE_")),
    );

/** Dates would say nothing, as copies and archives keep those of long ago. */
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
