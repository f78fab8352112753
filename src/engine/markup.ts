import { isInk } from "./inks";

/** A piece of text with a style of its own. */
export interface Span {
    text: string;
    colour?: string;
    size?: number;
}

const MARKUP = /<br\s*\/?>|<\/?font\b[^<>]*>|&(?:lt|gt|amp|quot|nbsp|#39);/gi;
const SIGNS: Record<string, string> = { "&lt;": "<", "&gt;": ">", "&amp;": "&", "&quot;": '"', "&nbsp;": " ", "&#39;": "'" };

/** Escapes text from players, so that markup in it is shown as it is. */
export function escapeText(text: string): string {
    return text.replace(/[&<>]/g, character => (character === "<" ? "&lt;" : character === ">" ? "&gt;" : "&amp;"));
}

/** Reads `<font color="bad" size="20">`, `<br>` and escaped characters; whatever else looks like a tag is text. */
export function parseMarkup(markup: string): Span[] {
    const spans: Span[] = [];
    const looks: Omit<Span, "text">[] = [{}];
    const add = (text: string): void => {
        if (text) spans.push({ text, ...looks[looks.length - 1] });
    };
    let at = 0;
    for (const { 0: found, index } of markup.matchAll(MARKUP)) {
        add(markup.slice(at, index));
        at = index + found.length;
        const sign = SIGNS[found.toLowerCase()];
        if (sign) add(sign);
        else if (/^<br/i.test(found)) add("\n");
        else if (found[1] !== "/") looks.push({ ...looks[looks.length - 1], ...readFont(found) });
        else if (looks.length > 1) looks.pop();
    }
    add(markup.slice(at));
    return spans;
}

function readFont(tag: string): Omit<Span, "text"> {
    const colour = /color\s*=\s*["']?\s*(?:#|0x)?(\w+)/i.exec(tag)?.[1] ?? "";
    const size = Number(/size\s*=\s*["']?\s*(\d+)/i.exec(tag)?.[1]);
    return { ...(isInk(colour) ? { colour } : /^[\da-f]{6}$/i.test(colour) && { colour: `#${colour}` }), ...(size > 0 && { size }) };
}
