import type { Container } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { MathUtils } from "../../core/utils/MathUtils";

/** Lets something bob up and down. */
export class FlowEffect implements IRender {
    private target: Container | null;
    private readonly top: number;
    private readonly bottom: number;
    private readonly step: number;
    private direction = 1;

    /** `range` in pixels to each side, `speed` in pixels a second; without `register` the owner has to call `update`. */
    constructor(target: Container, range: number, speed: number, register = false) {
        this.target = target;
        this.top = target.y - range;
        this.bottom = target.y + range;
        this.step = MathUtils.toFixed(speed / GameCore.FPS, 2);
        target.on("left", this.destroy, this);
        if (register) GameCore.render.add(this, false);
    }

    update(): void {
        const { target } = this;
        if (!target) return;
        target.y += this.step * this.direction;
        if (target.y >= this.bottom) this.direction = -1;
        else if (target.y <= this.top) this.direction = 1;
    }

    destroy(): void {
        GameCore.render.remove(this);
        this.target?.off("left", this.destroy, this);
        this.target = null;
    }
}
