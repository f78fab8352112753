import type { Container } from "pixi.js";
import { Image } from "../../engine/Image";
import { EffectManager } from "../../ui/effects/EffectManager";

/** As large as a word with some air around it. */
const NEAR = { x: 90, y: 50 };

/** A word pops up over a unit, unless one of its neighbours is just saying the same: a whole troop would bury the fight in words. */
export function callOut(word: string, x: number, y: number, layer: Container): void {
    const isSaid = layer.children.some(
        one => one instanceof Image && one.source === word && Math.abs(one.x - x) < NEAR.x && Math.abs(one.y - y) < NEAR.y,
    );
    if (!isSaid) EffectManager.addPopImage(word, x, y, layer);
}
