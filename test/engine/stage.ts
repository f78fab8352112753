import { Container } from "pixi.js";
import { Stage } from "../../src/engine/Stage";
import { forgetAll } from "../../src/engine/single";
import { Time } from "../../src/engine/Time";

let now = 1_800_000_000_000;

/** An empty stage with a clock that only advances by `run` and `sleep`. */
export function emptyStage(): Container {
    forgetAll();
    Time.now = () => now;
    const root = new Container({ isRenderGroup: true });
    Stage.open(root);
    return root;
}

export function run(ms: number): void {
    for (let left = ms; left > 0; left -= 16) {
        now += Math.min(16, left);
        Stage.frame();
    }
}

/** Time passes without frames, as in a hidden tab. */
export function sleep(ms: number): void {
    now += ms;
}
