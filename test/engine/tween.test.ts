/*
 * Moves containers with tweens and steps the time by hand, so that the results can be compared for
 * short and long frames. One stage test covers how a tween ends when its target is removed or
 * destroyed, and the last checks the eases by themselves.
 */
import { Container } from "pixi.js";
import { beforeEach, expect, test } from "vitest";
import { Ease } from "../../src/engine/Ease";
import { Stage } from "../../src/engine/Stage";
import { Tween } from "../../src/engine/Tween";
import { emptyStage } from "./stage";

beforeEach(emptyStage);

test.each([1, 16, 70, 1000])("a sequence ends the same with frames of %d ms", frame => {
    const node = new Container();
    const told: number[] = [];
    Tween.get(node)
        .to({ x: 100, scale: 2 }, 100)
        .wait(50)
        .call(() => told.push(node.x))
        .to({ x: 0, scaleX: 1 }, 100, Ease.backIn);
    for (let time = 0; time < 1000; time += frame) Tween.step(frame);
    // The sequence lasts 250 ms, so a single frame of 1000 has to carry out all its steps in
    // order. The call must still find x at exactly 100. The vertical scale stays 2, as the last
    // step changes scaleX alone.
    expect([told, node.x, node.scale.x, node.scale.y]).toEqual([[100], 0, 1, 2]);
});

test("a loop begins each round where the first began; removing, destroying and leaving the stage end it", () => {
    const wheel = new Container();
    Tween.get(wheel, { loop: true }).to({ angle: 360 }, 1000);
    Tween.step(1250);
    // 1250 ms are one round of 1000 and a quarter of the next, hence 90 degrees.
    expect(wheel.angle).toBeCloseTo(90);
    Tween.removeTweens(wheel);
    Tween.step(100);
    expect(wheel.angle).toBeCloseTo(90);

    const gone = Stage.root.addChild(new Container());
    Tween.get(gone, { loop: true }).to({ x: 100 }, 100);
    gone.removeFromParent();
    Tween.step(50);
    expect(gone.x).toBe(0);
    Tween.get(gone).to({ x: 100 }, 100);
    gone.destroy();
    expect(() => Tween.step(50)).not.toThrow();
});

test("eases start at 0 and end at 1", () => {
    for (const [name, ease] of Object.entries(Ease))
        expect([name, ease(0), ease(1)].map(v => (typeof v === "number" ? Math.round(v * 1e9) / 1e9 + 0 : v))).toEqual([name, 0, 1]);
});
