import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** Every source file under a folder, with its text. */
export const sourcesOf = (folder: string): [file: string, text: string][] =>
    readdirSync(folder, { recursive: true, encoding: "utf8" })
        .filter(name => name.endsWith(".ts"))
        .map(file => [file, readFileSync(join(folder, file), "utf8")]);
