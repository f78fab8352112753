import { readdirSync, statSync } from "node:fs";

const age = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Whether something that the built game is made of has changed since. */
export function isOld(folder: string, ...more: string[]): boolean {
    const sources = ["src", "content", ...more].flatMap(root => readdirSync(root, { recursive: true }).map(file => `${root}/${file}`));
    return ["vite.config.ts", "index.html", ...sources].some(file => age(file) > age(`${folder}/index.html`));
}
