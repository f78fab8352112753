/** A gradient: colours as "#rgb", with "#rgb/.5" for the opacity and "#rgb@.3" for the position. */
export type Stops = string[];
type Attributes = Record<string, string | number | undefined>;

/** Gradients, filters and patterns by id; a picture includes those that it refers to. */
const definitions = new Map<string, string>();

const AXES = {
    down: 'x1="0" y1="0" x2="0" y2="1"',
    right: 'x1="0" y1="0" x2="1" y2="0"',
    fall: 'x1="0" y1="0" x2="1" y2="1"',
    rise: 'x1="0" y1="1" x2="1" y2="0"',
};

/** Adds a definition. Its id is a hash of its text, so that equal ones are shared. */
export function define(body: (id: string) => string): string {
    let code = 5381;
    for (const letter of body("")) code = ((code * 33) ^ letter.charCodeAt(0)) >>> 0;
    const id = `d${code.toString(36)}`;
    if (!definitions.has(id)) definitions.set(id, body(id));
    return `url(#${id})`;
}

export function gradient(stops: Stops, along: keyof typeof AXES | "round" = "down"): string {
    const colours = stops.map((stop, i) => {
        const [, colour, opacity = 1, at = i / Math.max(1, stops.length - 1)] = /^(#\w+)(?:\/([\d.]+))?(?:@([\d.]+))?$/.exec(stop)!;
        return `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    });
    return define(id =>
        along === "round"
            ? `<radialGradient id="${id}">${colours.join("")}</radialGradient>`
            : `<linearGradient id="${id}" ${AXES[along]}>${colours.join("")}</linearGradient>`,
    );
}

export const blur = (size: number): string =>
    define(id => `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${size}"/></filter>`);

const attributes = (all: Attributes): string =>
    Object.entries(all)
        .filter(([, value]) => value !== undefined)
        .map(([name, value]) => ` ${name}="${value}"`)
        .join("");

export const rect = (x: number, y: number, w: number, h: number, radius: number, fill: string, more: Attributes = {}): string =>
    `<rect x="${x}" y="${y}" width="${Math.max(0, w)}" height="${Math.max(0, h)}" rx="${radius}" fill="${fill}"${attributes(more)}/>`;

export const path = (d: string, fill = "none", more: Attributes = {}): string => `<path d="${d}" fill="${fill}"${attributes(more)}/>`;

/** An open stroke with round ends. */
export const line = (d: string, colour: string, width: number, more: Attributes = {}): string =>
    path(d, "none", { stroke: colour, "stroke-width": width, "stroke-linecap": "round", "stroke-linejoin": "round", ...more });

export const circle = (x: number, y: number, radius: number, fill: string, more: Attributes = {}): string =>
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${attributes(more)}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more: Attributes = {}): string =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${attributes(more)}/>`;

export const group = (body: string, transform = "", more: Attributes = {}): string =>
    `<g${attributes({ transform: transform || undefined, ...more })}>${body}</g>`;

/** The gradients, filters and patterns that a drawing refers to. */
export function definitionsOf(body: string): string {
    const used = new Map<string, string>();
    const collect = (text: string): void => {
        for (const [, id] of text.matchAll(/url\(#(d\w+)\)/g)) {
            const definition = definitions.get(id);
            if (!definition || used.has(id)) continue;
            used.set(id, definition);
            collect(definition);
        }
    };
    collect(body);
    return [...used.values()].join("");
}

/** The whole document, with the definitions that it needs. */
export const svg = (w: number, h: number, body: string): string =>
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">` +
    `<defs>${definitionsOf(body)}</defs>${body}</svg>`;

/** A seeded random generator from 0 to 1, so that a picture is the same in every build. */
export function numbers(seed: number): () => number {
    let state = (seed * 2654435761) >>> 0 || 1;
    return () => {
        state = (state + 0x6d2b79f5) | 0;
        let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
        mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
        return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
    };
}
