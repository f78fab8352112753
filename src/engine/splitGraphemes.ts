import { CanvasTextMetrics } from "pixi.js";

/** Code points that form one grapheme with the previous one: accents, parts of an emoji. */
const JOINING = /\p{M}|\p{Emoji_Modifier}|\p{Regional_Indicator}|\u200d/u;

let segmenter: Intl.Segmenter | null = null;

/** Text is split whenever it is measured; `Intl.Segmenter` is slow and hardly ever needed. */
export function splitGraphemes(text: string): string[] {
    if (!JOINING.test(text) || !Intl.Segmenter) return [...text];
    segmenter ??= new Intl.Segmenter();
    return Array.from(segmenter.segment(text), ({ segment }) => segment);
}

CanvasTextMetrics.graphemeSegmenter = splitGraphemes;
