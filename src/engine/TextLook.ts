import { TextStyle, type TextStyleOptions } from "pixi.js";
import type { Span } from "./markup";
import "./splitGraphemes";

/** How text looks; the outline lies outside the measured size. */
export interface TextLook {
    size?: number;
    colour?: string;
    outline?: string;
    /** Width of the outline; a sixth of the size unless given. */
    edge?: number;
    font?: string;
    /** Line height; 1.4 of the size unless given. */
    line?: number;
    /** Additional space between letters. */
    spacing?: number;
}

/** The game's own font is a subset with only the glyphs that its texts need; names of players use system fonts. */
export const FONT = "Game, Microsoft YaHei, PingFang SC, Noto Sans SC, sans-serif";

const styles = new Map<string, TextStyle>();

/** Equal looks share a cached style, which saves measuring and memory. */
export function textStyle(look: TextLook, align: "left" | "center" | "right", spans: Span[] = []): TextStyle {
    const tags = new Map<string, TextStyleOptions>();
    let largest = look.size ?? 16;
    for (const { colour, size } of spans) {
        if (colour || size) tags.set(tagOf(colour, size), { ...(colour && { fill: colour }), ...(size && { fontSize: size }) });
        if (size && size > largest) largest = size;
    }
    const {
        size = 16,
        colour = "#ffffff",
        outline = "",
        edge = Math.max(2.4, size * 0.17),
        font,
        line = Math.round(largest * 1.4),
        spacing = 0,
    } = look;
    const key = [size, colour, outline, edge, font, line, spacing, align, ...tags.keys()].join("|");
    let style = styles.get(key);
    if (!style) {
        if (styles.size > 2000) styles.clear();
        style = new TextStyle({
            fontFamily: font ? `${font}, ${FONT}` : FONT,
            fontSize: size,
            fontWeight: "bold",
            fill: colour,
            lineHeight: line,
            letterSpacing: spacing,
            align,
            ...(outline && edge && { stroke: { color: outline, width: edge, join: "round" as const }, padding: Math.ceil(edge) }),
            ...(tags.size && { tagStyles: Object.fromEntries(tags) }),
        });
        styles.set(key, style);
    }
    return style;
}

/** Starts with a control character, so that text from a player cannot contain the tag. */
export const tagOf = (colour = "", size: number | "" = ""): string => `\u0001${colour},${size}`;
