import type { Container } from "pixi.js";
import { Image } from "../../engine/Image";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Distance below which two words would overlap. */
const NEAR = { x: 90, y: 50 };

/** Pops up a word over a unit, unless the same word is already shown next to it: a whole troop would cover the fight with words. */
export function callOut(word: string, x: number, y: number, layer: Container): void {
    const isSaid = layer.children.some(
        one => one instanceof Image && one.source === word && Math.abs(one.x - x) < NEAR.x && Math.abs(one.y - y) < NEAR.y,
    );
    if (!isSaid) EffectManager.addPopImage(word, x, y, layer);
}
