import { existsSync, readdirSync, readFileSync, statSync } from "node:fs";

const age = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** With which of the operator's settings a page was built. */
export const SETTINGS = ".settings";
export const pageSettings = (): string =>
    Object.entries(process.env)
        .filter(([name]) => name.startsWith("VITE_"))
        .map(([name, value]) => `${name}=${value}`)
        .sort()
        .join("\n");

/** Whether something that the built game is made of has changed since. */
export function isOld(folder: string, ...more: string[]): boolean {
    const file = `${folder}/${SETTINGS}`;
    if (!existsSync(file) || readFileSync(file, "utf8") !== pageSettings()) return true;
    const sources = ["src", "content", ...more].flatMap(root => readdirSync(root, { recursive: true }).map(file => `${root}/${file}`));
    return ["vite.config.ts", "index.html", ...sources].some(file => age(file) > age(`${folder}/index.html`));
}
