/*
 * Runs the short effects of the interface and pins their timing in frames and pixels. Some effects
 * go through their managers and are moved by game.run; others are built by hand and updated in a
 * loop, so that one update counts as one frame. Each test gets a new game from beforeEach, which
 * afterEach closes.
 */
import { BlurFilter, Container, Texture } from "pixi.js";
import { afterEach, beforeEach, expect, test } from "vitest";
import { Setting } from "../../src/config/ids/Setting";
import { GameCore } from "../../src/core/GameCore";
import { Layers } from "../../src/core/Layers";
import type { Fx } from "../../src/engine/fx";
import { OptionProxy } from "../../src/model/option/OptionProxy";
import { BoomBitmap } from "../../src/ui/effects/BoomBitmap";
import { BoomManager } from "../../src/ui/effects/BoomManager";
import { EffectManager } from "../../src/ui/effects/EffectManager";
import { FallBitmap } from "../../src/ui/effects/FallBitmap";
import { HurtEffect } from "../../src/ui/effects/HurtEffect";
import { RoleTweenX } from "../../src/ui/effects/RoleTweenX";
import { ShakeEffect } from "../../src/ui/effects/ShakeEffect";
import { TopTextEffect } from "../../src/ui/effects/TopTextEffect";
import { TweenNum } from "../../src/ui/effects/TweenNum";
import type { Game } from "../play";
import { uiGame } from "../worlds/uiGame";

let game: Game;

beforeEach(async () => {
    game = await uiGame();
});

afterEach(() => game.close());

test("a message rises and leaves, also while the battle rests, and is used again", () => {
    GameCore.instance.pauseInside(game);
    EffectManager.addPopText("一", null, 0.5);
    const view = game.find("txt")!.parent!;
    // After 1100 ms the message stands at its place in full size; 400 ms later it must be off the
    // stage.
    game.run(1100);
    expect([view.x, view.y, view.scale.x]).toEqual([480, 135, 1]);
    game.run(400);
    expect(view.parent).toBe(null);
    EffectManager.addPopText("二", null);
    // The same view object has to come back, so a message that left is kept for the next one and
    // not built anew.
    expect(game.find("txt")!.parent).toBe(view);
});

test("news bars hang one below the other", () => {
    for (const line of ["一", "二", "三"]) TopTextEffect.instance.create(line);
    game.run(600);
    expect(Layers.topLayer.children.map(bar => bar.y)).toEqual([0, 30, 60]);
    game.run(2000);
    expect(Layers.topLayer.children.length).toBe(0);
});

test("a thrown picture rises 105 in 20 frames before it falls", () => {
    const image = new FallBitmap();
    image.setup("", 3, 10, 0);
    // Up is negative y, hence the minus sign. Each entry is read after its update, so index 19 is
    // the 20th frame, and 25 entries reach past the top.
    const heights = Array.from({ length: 25 }, () => {
        image.update();
        return -image.y;
    });
    expect([Math.max(...heights), heights.indexOf(105), image.x]).toEqual([105, 19, 0]);
});

test("debris is thrown in number, rises, fades and goes", () => {
    const front = new Container();
    const { instance } = BoomManager;
    instance.initilize(front);
    instance.add([30, 31, 38], 0, 5, 6);
    expect(front.children.length).toBe(3);
    instance.add([30, 31, 38], 20, 5, 6);
    // The first call left 3 pieces, so the second adds between 10 and 20: 3 + 10 = 13 and 3 + 20 =
    // 23.
    expect(front.children.length).toBeGreaterThanOrEqual(13);
    expect(front.children.length).toBeLessThanOrEqual(23);
    const piece = new BoomBitmap();
    piece.setup(Texture.EMPTY, 6, 7, 1, 0.3);
    let updates = 0;
    // One piece lives for 57 updates here; the 100 updates given to the manager below outlast its
    // own pieces as well.
    for (; !piece.kill; updates++) piece.update();
    expect(updates).toBe(57);
    for (let i = 0; i < 100; i++) instance.update();
    expect(front.children.length).toBe(0);
});

test("a shake jumps once less than told, a new one begins anew, and the player may switch it off", () => {
    // Gives the distance of the main layer from its place after each frame of 16 ms; Math.abs
    // drops the direction of the jump.
    const jumps = (frames: number) =>
        Array.from({ length: frames }, () => {
            game.run(16);
            return Math.abs(Layers.main.x);
        });
    ShakeEffect.create(false, 10, 1, 6);
    expect(jumps(3)).toEqual([6, 6, 6]);
    // The first shake is still at 6 when this one starts. From then on the jumps are 4, seven of
    // them, and the layer is back at 0 in the eighth frame.
    ShakeEffect.create(false);
    expect(jumps(9)).toEqual([4, 4, 4, 4, 4, 4, 4, 0, 0]);
    ShakeEffect.create(false);
    GameCore.instance.pauseInside(game);
    // The battle rests, yet the ninth frame must find the layer at 0: a pause may not leave the
    // picture displaced.
    expect(jumps(9).at(-1)).toBe(0);
    GameCore.instance.resumeInside(game);
    OptionProxy.instance.setOpen(Setting.SHAKE, 0);
    ShakeEffect.create(true);
    expect(jumps(1)).toEqual([0]);
});

test("a unit under fire is white for a moment at each of its hits, seen most of the time, and keeps its tint", () => {
    const target = new Container() as Fx;
    const hurt = new HurtEffect(5, target);
    const tint = new BlurFilter();
    hurt.defaultFilter = tint;
    let white = 0;
    // start is called in every round, as under steady fire. The first five rounds are white, but
    // just 10 of 50 in all, so a new hit does not prolong the flash.
    for (let i = 0; i < 50; i++) {
        hurt.start();
        if (target._fx) white++;
        if (i < 5) expect(target._fx ?? 0).toBe(127);
        hurt.update();
    }
    expect(white).toBe(10);
    expect(target.filters).toEqual([tint]);
    hurt.enabled = false;
    hurt.start();
    expect(target._fx).toBe(0);
});

test.each([
    { from: 0, to: 100, updates: 41, some: [3, 6, 9] },
    { from: 50, to: 0, updates: 25, some: [47, 44, 41] },
])("a number counts from $from to $to in $updates steps", ({ from, to, updates, some }) => {
    const number = new TweenNum();
    number.cur = from;
    const shown: number[] = [];
    // The loop ends on equality alone, so the count has to land on its target exactly. Steps of 3
    // throughout would reach 100 in 34 updates; 41 means that later steps are smaller.
    while (number.cur !== to) {
        number.update(to);
        shown.push(number.cur);
    }
    expect([shown.length, shown.slice(0, 3)]).toEqual([updates, some]);
});

test.each([
    { seconds: 0, steps: 1, x: 7 },
    { seconds: 0.5, steps: 31, x: 37 },
])("a slide of $seconds s calls back at update $steps and may start again from there", ({ seconds, steps, x }) => {
    const unit = { x: 7, y: 3 };
    const slide = new RoleTweenX(unit);
    let updates = 0;
    let ended = 0;
    // Restarting the slide inside its own callback is the point here: the end of the first slide
    // must not wipe out the second.
    slide.start(37, seconds, () => {
        ended = updates;
        slide.start(7, 0.1);
    });
    // updates rises before slide.update runs, so the callback sees the number of the current
    // update, at least 1, and ended stops the loop. With 0 seconds it is called at update 1, while
    // x is still 7.
    for (; !ended; slide.update()) updates++;
    expect([ended, Math.round(unit.x)]).toEqual([steps, x]);
    for (let i = 0; i < 6; i++) slide.update();
    expect(Math.round(unit.x)).toBe(7);
});
