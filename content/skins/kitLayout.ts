import type { Place } from "../../src/engine/Place";
import type { SkinNode } from "../../src/engine/Theme";

interface Flow {
    /** How the children without `at` follow each other. */
    flow?: "row" | "column";
    /** Room between them, 10 unless given. */
    gap?: number;
    /** Room inside the edges: one number, or left-right and top-bottom. */
    pad?: number | [x: number, y: number];
    /** Share of the free room; parts without a size of their own take 1. */
    grow?: number;
    /** Where they stand when nobody takes the free room: "spread" unless given for a column, "center" for a row. */
    pack?: "start" | "center" | "end" | "spread";
    /** Takes all the room across its parent's flow, whatever it needs itself. */
    wide?: boolean;
    /** Where they stand across the flow, "center" unless given. */
    across?: "start" | "center" | "end";
}

/** A part of a skin whose place is worked out; every part is plain data, so `{ ...row(a, b), gap: 4 }` changes one thing. */
export type Part = SkinNode & Flow;

/** Parts side by side. */
export const row = (...children: Part[]): Part => ({ is: "group", flow: "row", children });

/** Parts below each other. */
export const column = (...children: Part[]): Part => ({ is: "group", flow: "column", children });

/** Parts over each other; those without a place fill it. */
export const stack = (...children: Part[]): Part => ({ is: "group", children });

/** A named group that code fills or shows as a whole. */
export const named = (name: string, part: Part): Part => ({ ...part, name });

/** An empty named group of a size, for what code puts there. */
export const hole = (name: string, w?: number, h?: number): Part => ({ is: "group", name, w, h });

/** Free room; without a size it takes what is left. */
export const space = (size?: number): Part => ({ is: "group", w: size, h: size });

/** A part at a place of its own, outside the flow; directly in a window, stage coordinates. */
export const put = (part: Part, at: Place): Part => ({ ...part, at });

/** Shown only when code says so. */
export const hidden = (part: Part): Part => ({ ...part, visible: false });

/** A skin of a fixed size, such as a list item or a bar of the battle. */
export function skin(w: number, h: number, ...parts: Part[]): SkinNode {
    return settled({ is: "group", children: parts }, w, h);
}

type Side = "w" | "h";

const padding = ({ pad = 0 }: Part, side: Side): number => (typeof pad === "number" ? pad : pad[side === "w" ? 0 : 1]);
const flowing = (part: Part): Part[] => ((part.children ?? []) as Part[]).filter(child => !child.at);
const along = (part: Part): Side => (part.flow === "row" ? "w" : "h");

/** What a part needs by itself; null when it takes what it is given. */
export function need(part: Part, side: Side): number | null {
    const own = part[side];
    if (own !== undefined) return own;
    if (!part.flow) return null;
    const children = flowing(part);
    const needs = children.map(child => need(child, side));
    if (needs.includes(null) && (side === along(part) || needs.every(one => one === null))) return null;
    const sizes = needs.map(one => one ?? 0);
    const inner =
        side === along(part) ? sizes.reduce((sum, one) => sum + one, 0) + (part.gap ?? 10) * (children.length - 1) : Math.max(0, ...sizes);
    return inner + 2 * padding(part, side);
}

const OTHER: Record<Side, Side> = { w: "h", h: "w" };
const START = { w: "left", h: "top" } as const;

/** The part with all places worked out for this size, as the client reads it. */
export function settled(part: Part, w: number, h: number): SkinNode {
    const {
        flow,
        gap = 10,
        pad: _pad,
        grow: _grow,
        pack = flow === "row" ? "center" : "spread",
        across = "center",
        children,
        ...node
    } = part;
    const size = { w, h };
    if (!children) return { ...node, ...size } as SkinNode;
    const main = along(part);
    const cross = OTHER[main];
    const parts = flowing(part);
    const room = size[main] - 2 * padding(part, main);
    const needs = parts.map(child => need(child, main));
    const shares = parts.map((child, i) => child.grow ?? (needs[i] === null ? 1 : 0));
    const free = room - gap * (parts.length - 1) - needs.reduce<number>((sum, one) => sum + (one ?? 0), 0);
    const sum = shares.reduce((total, one) => total + one, 0);
    const loose = sum ? 0 : Math.max(0, free);
    const between = flow && pack === "spread" ? loose / (parts.length + 1) : 0;
    let from = padding(part, main) + between + (pack === "center" ? loose / 2 : pack === "end" ? loose : 0);
    const settle = (child: Part): SkinNode => {
        if (child.at) return settledAt(child, w, h);
        if (!flow)
            return settledAt(
                {
                    ...child,
                    at: { left: padding(part, "w"), top: padding(part, "h"), right: padding(part, "w"), bottom: padding(part, "h") },
                },
                w,
                h,
            );
        const i = parts.indexOf(child);
        const length = (needs[i] ?? 0) + (sum ? (Math.max(0, free) * shares[i]) / sum : 0);
        const depth = size[cross] - 2 * padding(part, cross);
        const wide = child.wide ? depth : Math.min(need(child, cross) ?? depth, depth);
        const slack = depth - wide;
        const at = {
            [START[main]]: round(from),
            [START[cross]]: round(padding(part, cross) + (across === "start" ? 0 : across === "end" ? slack : slack / 2)),
        };
        from += length + gap + between;
        const box = { [main]: round(length), [cross]: round(wide) } as Record<Side, number>;
        return { ...settled(child, box.w, box.h), at };
    };
    return { ...node, ...size, children: (children as Part[]).map(settle) } as SkinNode;
}

/** A part with a place of its own: its size is its own, or follows from both its edges. */
function settledAt(part: Part, w: number, h: number): SkinNode {
    const { left, right, top, bottom } = part.at!;
    const across = left !== undefined && right !== undefined ? w - left - right : need(part, "w");
    const down = top !== undefined && bottom !== undefined ? h - top - bottom : need(part, "h");
    if (part.children || (across !== null && down !== null)) return { ...settled(part, across ?? w, down ?? h), at: part.at };
    const { flow: _, gap: _gap, pad: _pad, grow: _grow, wide: _wide, pack: _pack, across: _across, ...node } = part;
    return node as SkinNode;
}

const round = (value: number): number => Math.round(value * 2) / 2;
