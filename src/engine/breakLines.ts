/*
 * Wraps styled text into lines of spans that fit a given width. The generator joins characters
 * into pieces that may not be split and measures them one by one, and `breakLines` fills each line
 * with as many pieces as fit. `breakEvenly` repeats that whole pass with narrower widths to find a
 * tighter block with the same number of lines. Neighbouring spans of equal style are merged as
 * they are placed.
 */
import type { Span } from "./markup";

const NO_START = "，。、；：！？）》」』】〕”’…—～·％%,.;:!?)]}";
const NO_END = "（《「『【〔“‘([{";
const TOKEN = /\n|[A-Za-z0-9+\-.,%/:×]+|[\s\S]/gu;

type Measure = (text: string, span: Span) => number;

/** Text that must not be split between lines. */
interface Piece {
    spans: Span[];
    width: number;
}

/** Breaks text as Chinese does: between any two characters, but not before closing or after opening punctuation; words stay whole. */
export function breakLines(spans: Span[], room: number, measure: Measure): Span[][] {
    const lines: Span[][] = [[]];
    let used = 0;
    const put = (piece: Piece): void => {
        // An empty line takes even a piece that is too wide, so no blank line comes before it. The
        // 0.01 absorbs rounding errors in summed widths.
        if (used > 0 && used + piece.width > room + 0.01) {
            lines.push([]);
            used = 0;
            // A space that would open a wrapped line is dropped, as the break already separates
            // the words.
            if (piece.spans.length === 1 && piece.spans[0].text === " ") return;
        }
        for (const span of piece.spans) append(lines[lines.length - 1], span);
        used += piece.width;
    };
    for (const paragraph of split(spans, measure)) {
        if (paragraph !== "break") {
            // A piece wider than the room is placed character by character, and the punctuation
            // rules no longer hold inside it.
            if (paragraph.width <= room) put(paragraph);
            else
                for (const span of paragraph.spans)
                    for (const text of span.text) put({ spans: [{ ...span, text }], width: measure(text, span) });
            continue;
        }
        lines.push([]);
        used = 0;
    }
    return lines;
}

/** The same with lines of about equal length, so that no single character is left for the last one. */
export function breakEvenly(spans: Span[], room: number, measure: Measure): Span[][] {
    let lines = breakLines(spans, room, measure);
    if (lines.length === 1) return lines;
    // Bisection, in which `lines` is the result for `wide` throughout. With a room of 320 the gap
    // shrinks from 160 to 10 in four passes.
    let [narrow, wide] = [room / 2, room];
    while (wide - narrow > room / 32) {
        const middle = (narrow + wide) / 2;
        const even = breakLines(spans, middle, measure);
        if (even.length > lines.length) narrow = middle;
        else [lines, wide] = [even, middle];
    }
    return lines;
}

function* split(spans: Span[], measure: Measure): Generator<Piece | "break"> {
    let piece: Piece | null = null;
    let last = "";
    for (const span of spans)
        for (const [text] of span.text.matchAll(TOKEN)) {
            if (text === "\n") {
                if (piece) yield piece;
                yield "break";
                piece = null;
                continue;
            }
            const width = measure(text, span);
            // For example, "（你好）" gives the pieces "（你" and "好）". After a line break `piece` is
            // null, so nothing joins across it.
            if (piece && (NO_START.includes(text[0]) || NO_END.includes(last))) {
                piece.spans.push({ ...span, text });
                piece.width += width;
            } else {
                if (piece) yield piece;
                piece = { spans: [{ ...span, text }], width };
            }
            last = text[text.length - 1];
        }
    if (piece) yield piece;
}

function append(line: Span[], span: Span): void {
    const last = line[line.length - 1];
    // The line gets its own copy, because later spans of the same style are added to its text.
    if (last && last.colour === span.colour && last.size === span.size) last.text += span.text;
    else line.push({ ...span });
}
