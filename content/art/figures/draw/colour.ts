/** A colour in OKLCH: lightness 0..1, chroma and hue in degrees. Equal steps look equal to the eye. */
type Tone = [lightness: number, chroma: number, hue: number];

/**
 * The sRGB transfer curve and, below it, its inverse, for channels from 0 to 1. The matrices in
 * `toneOf` and `colourOf` need linear light, so both functions convert at their edges.
 */
const toLinear = (v: number): number => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const toGamma = (v: number): number => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

/** OKLCH of a "#rrggbb" colour. */
export function toneOf(colour: string): Tone {
    const n = Number.parseInt(colour.slice(1), 16);
    const [r, g, b] = [n >> 16, (n >> 8) & 255, n & 255].map(v => toLinear(v / 255));
    // `colourOf` cubes what is rooted here and applies the inverse matrices, so a constant changed
    // in one function needs its counterpart changed in the other.
    const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
    const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
    const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
    const A = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
    const B = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
    return [0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s, Math.hypot(A, B), (Math.atan2(B, A) * 180) / Math.PI];
}

/**
 * Edited tones can leave the range a screen shows, so each channel is held to 0..255; 256 would
 * take three hex digits and break the form that `toneOf` reads. The hue may lie outside 0..360, as
 * it enters only through sine and cosine.
 */
export function colourOf([lightness, chroma, hue]: Tone): string {
    const A = chroma * Math.cos((hue * Math.PI) / 180);
    const B = chroma * Math.sin((hue * Math.PI) / 180);
    const l = (lightness + 0.3963377774 * A + 0.2158037573 * B) ** 3;
    const m = (lightness - 0.1055613458 * A - 0.0638541728 * B) ** 3;
    const s = (lightness - 0.0894841775 * A - 1.291485548 * B) ** 3;
    return `#${[
        4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
        -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
        -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
    ]
        .map(v => Math.min(255, Math.max(0, Math.round(255 * toGamma(Math.max(0, v))))))
        .map(v => v.toString(16).padStart(2, "0"))
        .join("")}`;
}

const turned = (hue: number, target: number, most: number): number => {
    // The shorter way round the circle, with its sign. From hue 30 to 320 it is 830 % 360 - 180 =
    // -70, so a limit of 12 gives 18.
    const way = ((target - hue + 540) % 360) - 180;
    return hue + Math.max(-most, Math.min(most, way));
};

const known = new Map<string, string>();
const tone =
    (name: string, change: (from: Tone, depth: number) => Tone) =>
    (colour: string, depth = 1) => {
        // The depth belongs in the key because one colour is shaded by different amounts; the "#"
        // of the colour ends the number, as in "shade1.5#2f9a62".
        const key = `${name}${depth}${colour}`;
        let result = known.get(key);
        if (!result) {
            result = colourOf(change(toneOf(colour), depth));
            known.set(key, result);
        }
        return result;
    };

/** The colour in shadow: darker and more violet. */
export const shade = tone("shade", ([l, c, h], depth) => [l - (0.05 + 0.11 * l) * depth, c * 0.97 + 0.006, turned(h, 320, 12 * depth)]);

/** The colour in the light: lighter and more yellow. */
export const tint = tone("tint", ([l, c, h], depth) => [Math.min(0.985, l + 0.085 * depth), c * 0.92, turned(h, 95, 10 * depth)]);

/** The line inside a shape: its own hue, very dark. */
export const lineOf = tone("line", ([l, c, h]) => [0.2 + l * 0.17, Math.min(c, 0.1) * 0.75 + 0.01, turned(h, 20, 16)]);

/** Our soldiers' blue becomes the enemy's crimson. */
export const crimson = tone("crimson", ([l, c, h]) => {
    // `toneOf` returns hues from -180 to 180, so a blue arrives as about -100 and must become 260
    // to fall within the bounds below.
    const hue = (h + 360) % 360;
    return hue > 205 && hue < 290 && c > 0.035 ? [l * 0.96, Math.min(0.19, c * 1.25), 24] : [l, c, h];
});
