import { AssetDict } from "../../core/load/AssetDict";
import { MovieClip } from "../../engine/MovieClip";

/** Cells along each side of the sea. */
export const SIZE = 7;

/** Something on the sea that moves without end. */
export function seaClip(name: string): MovieClip {
    const clip = new MovieClip(AssetDict.getFac("SEQ_YUAN_HANG")?.clip(name) ?? null);
    clip.play();
    return clip;
}
