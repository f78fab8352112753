import type { BeastLook } from "./beasts/beast";
import type { ThingLook } from "./objects/thing";
import type { PersonLook } from "./people/look";

export type Look = PersonLook | BeastLook | ThingLook;

export const isPerson = (look: Look): look is PersonLook => look.kind === "person";

/** One figure of the game. */
export interface Skin {
    id: number;
    /** For readers of the code; the names in the game are in its tables. */
    name: string;
    /** A factor on the usual size of its kind. */
    size: number;
    look: Look;
}

/** The words of a description, and the properties that their values set; a word without values is a flag. */
const WORDS: Record<string, string[]> = {
    size: ["size"],
    kind: ["kind", "main", "second"],
    build: ["build"],
    skin: ["skin"],
    eye: ["eye", "iris"],
    iris: ["iris"],
    brow: ["brow", "browWidth"],
    mouth: ["mouth"],
    blush: ["blush"],
    scar: [],
    patch: [],
    paint: ["paint"],
    hair: ["hair", "hairColour"],
    beard: ["beard", "beardColour"],
    hat: ["hat", "hatColour"],
    trim: ["trim"],
    plume: ["plume"],
    creature: ["creature"],
    wear: ["wear", "main", "second", "edge"],
    cape: ["cape"],
    fur: ["fur"],
    weapon: ["weapon", "weaponColour"],
    off: ["off", "offColour"],
    mount: ["mount", "mountColour"],
    quiver: [],
    ghost: [],
    trail: ["trail"],
    cloth: ["cloth"],
    emblem: ["emblem"],
};

/** Reads figures from lines such as "601 关羽 build:giant skin:red hat:guan/#2f8f5c wear:plate/#2f9a62/#23644e weapon:glaive". */
export function skins(text: string): Skin[] {
    return text
        .trim()
        .split("\n")
        .map(line => {
            const [id, name, ...words] = line.trim().split(/\s+/);
            const { size = 1, ...look } = Object.assign({ kind: "person" }, ...words.map(word => meaning(word, `${id} ${name}`)));
            return { id: Number(id), name, size, look };
        });
}

function meaning(word: string, figure: string): Record<string, unknown> {
    const [key, values] = word.split(":");
    const fields = WORDS[key];
    if (!fields) throw new Error(`${figure}: unknown word "${word}"`);
    if (!values) return { [key]: true };
    return Object.fromEntries(values.split("/").map((value, i) => [fields[i], Number.isNaN(Number(value)) ? value : Number(value)]));
}
