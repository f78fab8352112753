import { readdirSync, readFileSync } from "node:fs";

interface Source {
    base?: string;
    text: string;
}

/** All classes, by their names. */
export const classes = new Map<string, Source>(
    readdirSync("src", { recursive: true, encoding: "utf8" })
        .filter(file => file.endsWith(".ts"))
        .flatMap(file => readFileSync(`src/${file}`, "utf8").split(/^(?=(?:export )?(?:abstract )?class )/m))
        .map(text => /^(?:export )?(?:abstract )?class (\w+)(?:<.*?>(?= extends| implements| \{))?(?: extends (\w+))?/s.exec(text))
        .filter(found => found !== null)
        .map(({ input, 1: name, 2: base }) => [name, { base, text: input }]),
);

/** The sources of a class and its base classes, up to the common ones of all views and panels. */
export function lineage(name = ""): string[] {
    const source = classes.get(name);
    return source && !["LayoutEUI", "BasePanel"].includes(name) ? [source.text, ...lineage(source.base)] : [];
}

const isView = (name = ""): boolean => name === "LayoutEUI" || (classes.has(name) && isView(classes.get(name)!.base));

/** Views with their skin and all parts that they declare. */
export const views = [...classes].flatMap(([view, { text }]) => {
    const skin = /\bsuper\(\s*"([A-Z][A-Z\d_]+)"/.exec(text)?.[1];
    if (!skin || !isView(view)) return [];
    const sources = lineage(view).join("\n");
    const parts = [...sources.matchAll(/declare readonly (\w+): (\w+)/g)].map(([, ...part]) => part);
    return [{ view, skin, parts }];
});
