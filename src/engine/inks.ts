/** The named colours, each with three values: for shapes and flashes, for text on dark backgrounds, and for text on paper. */
const SHADES = {
    plain: ["#ffffff", "#ffffff", "#4a2112"],
    /** Enough. On paper it is a bluish green, which colour-blind players can tell from the reds. */
    good: ["#99ff00", "#99ff00", "#00784a"],
    /** Values in a text, and what needs attention. */
    accent: ["#ffff00", "#ffff00", "#b8460a"],
    /** On dark backgrounds the reds are light, as they would be hard to tell from the outline. */
    lack: ["#ff6600", "#ffa14d", "#d0400a"],
    bad: ["#ff0000", "#ff9a85", "#c01a10"],
    /** Goods that the player lacks for a price. */
    missing: ["#ff3300", "#ff9a85", "#c8301a"],
    quiet: ["#cccccc", "#cccccc", "#8a7a66"],
    /** Amounts owned or to be paid; these two are only used on paper. */
    price: ["#663300", "#663300", "#663300"],
    energy: ["#330000", "#330000", "#330000"],
    blue: ["#00ffff", "#00ffff", "#0a7a92"],
    pink: ["#ff99ff", "#ff99ff", "#b8399a"],
    gold: ["#ffcc00", "#ffcc00", "#8f5f00"],
    heart: ["#ff6688", "#ff6688", "#ff6688"],
} as const;

export type Ink = keyof typeof SHADES;

export const Ink = Object.fromEntries(Object.keys(SHADES).map(name => [name, name])) as { readonly [Name in Ink]: Name };

/** Outline of texts on scenes. */
export const OUTLINE = "#2a100b";

const GROUNDS = { pure: 0, dark: 1, paper: 2 };

export const isInk = (name: string): name is Ink => Object.hasOwn(SHADES, name);

/** The value of a named colour on a background; other colours are returned unchanged. */
export const shadeOf = (colour: string, ground: keyof typeof GROUNDS): string => (isInk(colour) ? SHADES[colour][GROUNDS[ground]] : colour);

/** Whether a text of this colour is meant for a light background. */
export function isForPaper(colour: string): boolean {
    const value = shadeOf(colour, "pure");
    const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(value.slice(at, at + 2), 16));
    return 0.3 * red + 0.59 * green + 0.11 * blue < 128;
}
