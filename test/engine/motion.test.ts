import { Container, type Sprite, Texture, TextureSource } from "pixi.js";
import { beforeEach, expect, test, vi } from "vitest";
import { ClipFactory } from "../../src/engine/ClipFactory";
import { MovieClip } from "../../src/engine/MovieClip";
import { type ParticleSettings, Particles } from "../../src/engine/Particles";
import type { ClipAtlas } from "../../src/engine/ResourceList";
import { Stage } from "../../src/engine/Stage";
import { emptyStage, run } from "./stage";

const picture = new Texture({ source: new TextureSource({ width: 100, height: 50, resolution: 2 }) });

const drawn = ({ visualBounds: { minX, minY, maxX, maxY } }: Sprite) => [minX, minY, maxX, maxY];

beforeEach(emptyStage);

test("nodes hear when they enter and leave the stage, the outer ones first and last", () => {
    const told: string[] = [];
    const node = (name: string) =>
        Object.assign(new Container(), { onEnter: () => told.push(`${name} in`), onLeave: () => told.push(`${name} out`) });
    const [outer, inner] = [node("outer"), node("inner")];
    outer.addChild(inner);
    expect(told).toEqual([]);
    Stage.root.addChild(outer);
    outer.destroy({ children: true });
    expect(told).toEqual(["outer in", "inner in", "inner out", "outer out"]);
});

test("a clip draws its frames around its origin and plays as many rounds as told", () => {
    const frames: ClipAtlas["frames"] = [
        [0, 0, 40, 60, -10, -30],
        [40, 0, 20, 60, -5, -30],
    ];
    const clip = new MovieClip(new ClipFactory({ scale: 2, frames, clips: { run: [0, 0, 1], hit: [1] } }, picture).clip());
    const ends = vi.fn();
    clip.on("complete" as never, ends as never);
    Stage.root.addChild(clip);
    expect(drawn(clip)).toEqual([-10, -30, 10, 0]);
    clip.showFrame(3);
    expect(drawn(clip)).toEqual([-5, -30, 5, 0]);
    clip.play(2);
    run(150);
    expect(ends).toHaveBeenCalledTimes(1);
    run(1000);
    expect([ends.mock.calls.length, clip.currentFrame]).toEqual([2, 3]);
});

test("particles never grow beyond their number and end after the stop", () => {
    const settings = {
        rate: 100,
        most: 20,
        life: [1, 1],
        area: { x: 0, y: 0, w: 960, h: 0 },
        direction: [90, 90],
        speed: [100, 100],
        size: [1, 1],
        alpha: [1, 0],
    };
    const rain = Stage.root.addChild(new Particles(picture, settings as ParticleSettings));
    const seen = () => rain.children.filter(drop => drop.alpha > 0).length;
    rain.start();
    run(900);
    expect(seen()).toBe(20);
    expect(Math.max(...rain.children.map(drop => drop.y))).toBeCloseTo(90, -1);
    rain.stop();
    run(1100);
    expect([seen(), rain.children.length]).toEqual([0, 20]);
});
