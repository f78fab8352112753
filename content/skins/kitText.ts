import { shadeOf } from "../../src/engine/inks";
import type { TextLook } from "../../src/engine/TextLook";
import type { Part } from "./kitLayout";

/** How texts look. On paper they are dark and plain, on scenes and dark grounds light with an outline. */
const STYLES = {
    /** Names and headings on paper. */
    name: { size: 16, colour: "#4a2112" },
    text: { size: 14, colour: "#4a2112", line: 21 },
    note: { size: 13, colour: "#8a5a2e", line: 19 },
    small: { size: 12, colour: "#8a5a2e", line: 17 },
    gain: { size: 14, colour: shadeOf("good", "paper") },
    loss: { size: 14, colour: "#c8301a" },
    price: { size: 15, colour: "#b8461a" },
    /** On scenes, glass and lacquer. */
    light: { size: 14, colour: "#fff4dc", outline: "#2a100b" },
    bright: { size: 16, colour: "#ffd95a", outline: "#3a0d08" },
    count: { size: 14, colour: "#ffffff", outline: "#2a100b", edge: 3 },
    /** Titles of windows and large words. */
    title: { size: 22, colour: "#ffe79a", outline: "#4a0f0b", edge: 4, spacing: 3 },
    great: { size: 28, colour: "#ffe06a", outline: "#5a0d08", edge: 5 },
} satisfies Record<string, TextLook>;

export type TextStyleName = keyof typeof STYLES;
type Label = Extract<Part, { is: "label" }>;
type Options = Partial<Omit<Label, "is" | "name">>;

/** About as wide as the font makes it. */
const widthOf = (text: string, size: number, spacing = 0): number =>
    Math.ceil([...text.replace(/<[^>]+>/g, "")].reduce((sum, letter) => sum + (letter > "\u00ff" ? size : size * 0.6) + spacing, 0)) + 2;

/**
 * A text that code writes: `label("txtName", "name", { w: 160 })`. It needs a width in a row, or takes what is left; give `h` for
 * several lines, or `valign: "top"` to let it grow. Centred and in the middle of its height unless told otherwise.
 */
export function label(name: string, style: TextStyleName = "text", options: Options = {}): Part {
    const look = { ...STYLES[style], ...options };
    const h = look.valign === "top" ? undefined : Math.ceil(look.size * 1.4);
    return { is: "label", name, h, align: "center", valign: "middle", ...look } as Part;
}

/** A text that never changes. */
export function words(text: string, style: TextStyleName = "text", options: Options = {}): Part {
    const look: Label & TextLook = { is: "label", ...STYLES[style], ...options };
    const lines = text.split("<br>");
    const w = Math.max(...lines.map(line => widthOf(line, look.size!, look.spacing)));
    return { w, h: Math.ceil(look.size! * 1.4) * lines.length, align: "center", valign: "middle", text, ...look } as Part;
}

/** Numbers that change all the time: cheap, but digits and + - / : . , % x only. */
export const digits = (
    name: string,
    style: TextStyleName = "count",
    options: Partial<TextLook> & { w?: number; align?: "left" | "center" | "right" } = {},
): Part => ({
    is: "digits",
    name,
    h: Math.ceil((options.size ?? STYLES[style].size) * 1.4),
    ...STYLES[style],
    ...options,
});

/** A field to write in. */
export const input = (name: string, hint: string, max: number, w = 250, masked = false): Part => ({
    is: "input",
    name,
    key: "INPUT_png",
    hint,
    max,
    w,
    h: 40,
    size: 16,
    colour: "#4a2112",
    ...(masked && { masked }),
});
