/*
 * Runs a lot through a chain of tweens, each pass starting the next from its callback, and then
 * calls onEnd. The running lot is kept in item, so that destroy() can break the chain.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Tween } from "../../engine/Tween";
import type { DivineResultItem } from "./DivineResultItem";

/**
 * Starting points of the passes. The last one equals the point where the earlier passes end, so
 * the final pass spins on the spot.
 */
const PLACES = [
    [-30, -400],
    [120, -400],
    [30, 200],
];

/** Spins a lot three times before its result is shown. */
export class Divine_Result_Hero_Animation {
    private item: DivineResultItem | null = null;
    private onEnd: (() => void) | null = null;

    start(item: DivineResultItem, onEnd: () => void): void {
        this.item = item;
        this.onEnd = onEnd;
        this.step(0);
    }

    private step(index: number): void {
        const { item } = this;
        if (!item) return;
        const [x, y] = PLACES[index];
        item.position.set(x, y);
        // Undoes the fade at the end of the pass before, which left the lot invisible.
        item.alpha = 1;
        item.scale.set(0.1);
        item.angle = 0;
        SoundManager.audio.play("AUDIO_ROTATE", 0);
        const run = Tween.get(item);
        if (index < PLACES.length - 1)
            run.to({ x: 30, y: 200, angle: 720, scale: 1 }, 400)
                .to({ alpha: 0 }, 100)
                .call(() => this.step(index + 1));
        else
            run.to({ angle: 720, scale: 1 }, 300)
                .wait(300)
                .call(() => this.end());
    }

    private end(): void {
        this.item = null;
        this.onEnd?.();
    }

    destroy(): void {
        // Removing the tweens also drops their pending callbacks, so onEnd is not called after
        // destruction.
        if (this.item) Tween.removeTweens(this.item);
        this.item = this.onEnd = null;
    }
}
