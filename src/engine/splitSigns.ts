import { CanvasTextMetrics } from "pixi.js";

/** Marks that join with the sign before them: accents, and what makes one picture of several. */
const JOINING = /\p{M}|\p{Emoji_Modifier}|\p{Regional_Indicator}|\u200d/u;

let segmenter: Intl.Segmenter | null = null;

/** Texts are split into their signs whenever they are measured; the browser's own way is slow and hardly ever needed. */
export function splitSigns(text: string): string[] {
    if (!JOINING.test(text) || !Intl.Segmenter) return [...text];
    segmenter ??= new Intl.Segmenter();
    return Array.from(segmenter.segment(text), ({ segment }) => segment);
}

CanvasTextMetrics.graphemeSegmenter = splitSigns;
