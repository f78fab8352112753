/** The colours in which the game speaks, each as flashes and shapes show it, on scenes and dark grounds, and on paper. */
const SHADES = {
    plain: ["#ffffff", "#ffffff", "#4a2112"],
    good: ["#99ff00", "#99ff00", "#3f8a0a"],
    /** What changes from text to text, and what asks for attention. */
    accent: ["#ffff00", "#ffff00", "#b8460a"],
    /** On dark grounds the reds are light, or they would sink into the outline. */
    lack: ["#ff6600", "#ffa14d", "#d0400a"],
    bad: ["#ff0000", "#ff9a85", "#c01a10"],
    /** The good that a price lacks. */
    missing: ["#ff3300", "#ff9a85", "#c8301a"],
    quiet: ["#cccccc", "#cccccc", "#8a7a66"],
    /** What is owned or paid; these two stand on paper only. */
    price: ["#663300", "#663300", "#663300"],
    energy: ["#330000", "#330000", "#330000"],
    blue: ["#00ffff", "#00ffff", "#0a7a92"],
    pink: ["#ff99ff", "#ff99ff", "#b8399a"],
    gold: ["#ffcc00", "#ffcc00", "#b07400"],
    heart: ["#ff6688", "#ff6688", "#ff6688"],
} as const;

export type Ink = keyof typeof SHADES;

export const Ink = Object.fromEntries(Object.keys(SHADES).map(name => [name, name])) as { readonly [Name in Ink]: Name };

/** Around texts that stand on scenes. */
export const OUTLINE = "#2a100b";

const GROUNDS = { pure: 0, dark: 1, paper: 2 };

export const isInk = (name: string): name is Ink => Object.hasOwn(SHADES, name);

/** The value of an ink on a ground; a colour given by its value stays as it is. */
export const shadeOf = (colour: string, ground: keyof typeof GROUNDS): string => (isInk(colour) ? SHADES[colour][GROUNDS[ground]] : colour);

/** Whether text of this colour is meant for a light ground. */
export function isForPaper(colour: string): boolean {
    const value = shadeOf(colour, "pure");
    const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(value.slice(at, at + 2), 16));
    return 0.3 * red + 0.59 * green + 0.11 * blue < 128;
}
