import { lineOf, shade, tint } from "./colour";

/** Colour of the outline round every figure. */
export const INK = "#2a1820";

/** Gradients that imitate light from above and from the front, in hard steps. */
export type Shading = "ball" | "soft" | "under" | "brim" | "side" | "metal" | "flat";

export const round = (v: number): number => Math.round(v * 10) / 10;

/** Path data rounded to tenths, so that equal poses give equal text and share a frame. */
export const path = (parts: TemplateStringsArray, ...values: (number | string)[]): string =>
    parts.reduce((text, part, i) => {
        const value = values[i - 1];
        return text + (typeof value === "number" ? round(value) : value) + part;
    });

/** A filled shape with a darker edge; it is part of the silhouette that `outlined` draws. */
export const solid = (d: string, colour: string, shading: Shading = "ball", line = 1.9): string =>
    `<path d="${d}" fill="${fillOf(colour, shading)}" stroke="${lineOf(colour)}" stroke-width="${line}"/>`;

/** Details inside a shape, which `outlined` ignores: a line, a fill, a fill with a dark edge. */
export const stroke = (d: string, colour: string, width = 1.6, opacity = 1): string =>
    `<path class="d" d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
export const patch = (d: string, colour: string, opacity = 1): string =>
    `<path class="d" d="${d}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
export const inked = (d: string, colour: string, width = 1.8): string =>
    `<path class="d" d="${d}" fill="${colour}" stroke="${INK}" stroke-width="${width}"/>`;

export const oval = (x: number, y: number, rx: number, ry = rx): string =>
    path`M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0Z`;

export const group = (transform: string, content: string): string => (content ? `<g transform="${transform}">${content}</g>` : "");

export const place = (x: number, y: number, angle = 0, scaleX = 1, scaleY = scaleX): string =>
    path`translate(${x} ${y})` +
    (angle ? path` rotate(${angle})` : "") +
    (scaleX !== 1 || scaleY !== 1 ? ` scale(${hundredth(scaleX)} ${hundredth(scaleY)})` : "");

/** Adds a thick outline round the whole figure: a dark copy of its shapes with a wide stroke, below it. */
export function outlined(content: string, width: number): string {
    const shapes = content.replace(/<path class="d"[^>]*\/>/g, "").replace(/ (fill|stroke|stroke-width)="[^"]*"/g, "");
    return `<g fill="${INK}" stroke="${INK}" stroke-width="${width}" stroke-linejoin="round">${shapes}</g>${content}`;
}

export interface View {
    x: number;
    y: number;
    w: number;
    h: number;
}

/** An SVG document of this view, with the gradients that the content refers to; `definitions` adds others. */
export function picture(content: string, { x, y, w, h }: View, scale: number, definitions = ""): string {
    const fills = new Set(Array.from(content.matchAll(/url\(#(\w+_\w+)\)/g), match => match[1]));
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.ceil(w * scale)}" height="${Math.ceil(h * scale)}" viewBox="${x} ${y} ${w} ${h}"><defs>${Array.from(fills, gradient).join("")}${definitions}</defs>${content}</svg>`;
}

const hundredth = (v: number): number => Math.round(v * 100) / 100;

/** The gradient's id holds its shading and colour; `picture` writes the definition. */
const fillOf = (colour: string, shading: Shading): string => (shading === "flat" ? colour : `url(#${shading}_${colour.slice(1)})`);

const gradients = new Map<string, string>();

function gradient(name: string): string {
    let text = gradients.get(name);
    if (!text) {
        const [shading, hex] = name.split("_");
        text = GRADIENTS[shading as keyof typeof GRADIENTS](`#${hex}`).replace("Gradient ", `Gradient id="${name}" `);
        gradients.set(name, text);
    }
    return text;
}

const stops = (...list: [at: number, colour: string][]): string =>
    list.map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`).join("");
const radial = (cx: number, cy: number, r: number, content: string): string =>
    `<radialGradient cx="${cx}" cy="${cy}" r="${r}">${content}</radialGradient>`;
const linear = (x1: number, y1: number, x2: number, y2: number, content: string): string =>
    `<linearGradient x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${content}</linearGradient>`;

const GRADIENTS: Record<Exclude<Shading, "flat">, (colour: string) => string> = {
    ball: c => radial(0.62, 0.32, 0.75, stops([0, tint(c)], [0.3, tint(c)], [0.36, c], [0.7, c], [0.745, shade(c)])),
    soft: c => radial(0.66, 0.4, 0.74, stops([0, c], [0.74, c], [0.79, shade(c)])),
    under: c => linear(0.62, 0, 0.38, 1, stops([0, c], [0.6, c], [0.65, shade(c)])),
    brim: c => linear(0.5, 0, 0.5, 1, stops([0, shade(c)], [0.26, shade(c)], [0.32, c])),
    side: c => linear(0, 0.3, 1, 0, stops([0, shade(c)], [0.32, shade(c)], [0.37, c], [0.8, c], [0.84, tint(c)])),
    metal: c => {
        const [dark, light] = [shade(c, 1.5), tint(c, 1.6)];
        return linear(0.2, 1, 0.7, 0, stops([0, dark], [0.22, dark], [0.27, c], [0.56, c], [0.6, light], [0.78, light], [0.82, c]));
    },
};
