/** Colours for texts on scenes and dark grounds, and what takes their place on paper, where they could not be read. */
const INKS: Record<string, string> = {
    "#ffffff": "#4a2112",
    "#99ff00": "#3f8a0a",
    "#66ff00": "#3f8a0a",
    "#00ff00": "#3f8a0a",
    "#00ffff": "#0a7a92",
    "#ff99ff": "#b8399a",
    "#ffcc00": "#b07400",
    "#ffff00": "#b8460a",
    "#ff6600": "#d0400a",
    "#ff3300": "#c8301a",
    "#ff0000": "#c01a10",
    "#cccccc": "#8a7a66",
};

/** Reds that would sink into the dark outline of such texts. */
const LIGHTS: Record<string, string> = {
    "#ff6600": "#ffa14d",
    "#ff3300": "#ff9a85",
    "#ff0000": "#ff9a85",
};

export const inkOf = (colour: string): string => INKS[colour.toLowerCase()] ?? colour;
export const lightOf = (colour: string): string => LIGHTS[colour.toLowerCase()] ?? colour;

/** Whether text of this colour is meant for a light ground. */
export function isInk(colour: string): boolean {
    const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16));
    return 0.3 * red + 0.59 * green + 0.11 * blue < 128;
}
