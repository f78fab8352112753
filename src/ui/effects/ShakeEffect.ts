import { Setting } from "../../config/ids/Setting";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { single } from "../../engine/single";
import { OptionProxy } from "../../model/option/OptionProxy";
import { EffectManager } from "./EffectManager";

const CORNERS = [
    { x: -1, y: -1 },
    { x: 1, y: -1 },
    { x: -1, y: 1 },
    { x: 1, y: 1 },
];

/** Shakes the whole screen; a new shake takes the place of a running one. */
export class ShakeEffect implements IRender {
    private frames = 0;
    private interval = 1;
    private offset = 0;
    private passed = 0;
    private jumps = 0;

    /** Jumps that last `interval` frames each; only when the player has shaking switched on. */
    static create(vibrate: boolean, frames = 8, interval = 1, offset = 4): void {
        if (!OptionProxy.instance.isOpen(Setting.SHAKE)) return;
        const shake = single(ShakeEffect);
        shake.destroy();
        Object.assign(shake, { frames, interval, offset });
        shake.start();
        if (vibrate) EffectManager.shakePhone(true);
    }

    /** Also runs while the game is paused, as the screen would stay shifted otherwise. */
    start(): void {
        this.passed = this.jumps = 0;
        GameCore.render.add(this, true);
    }

    update(): void {
        if (this.passed % this.interval === 0) {
            const { x, y } = ArrayUtils.randomOne(CORNERS);
            Layers.main.position.set(x * this.offset, y * this.offset);
            this.passed = 0;
            this.jumps++;
        }
        if (this.jumps >= this.frames) this.destroy();
        this.passed++;
    }

    /** Ends the shake and resets the screen's position. */
    destroy(): void {
        GameCore.render.remove(this);
        Layers.main.position.set(0, 0);
    }
}
