import { Texture } from "pixi.js";
import { afterEach, beforeEach, expect, test } from "vitest";
import { GamePool } from "../../src/core/clip/GamePool";
import { MovieClipSeq } from "../../src/core/clip/MovieClipSeq";
import { GameCore } from "../../src/core/GameCore";
import { ClipData } from "../../src/engine/ClipData";
import { bare, type Game } from "../play";

const ten = new ClipData(Array.from({ length: 10 }, () => Texture.EMPTY));
let game: Game;
let said: unknown[];

beforeEach(() => {
    game = bare();
    said = [];
});
afterEach(() => game.close());

function play(loop: boolean, speed: number, marks: number[] | null = null): MovieClipSeq {
    const clip = new MovieClipSeq();
    clip.on("mark", frame => said.push(frame));
    clip.on("complete", () => said.push("end"));
    clip.setSquences(ten, loop, marks, speed);
    GameCore.render.add(clip, false);
    return clip;
}

test("a clip tells its marks and its end once, and rests on its last frame until it is reset", () => {
    const clip = play(false, 1, [7, 10]);
    game.run(1000);
    expect([said, clip.currentFrame]).toEqual([[7, "end"], 10]);
    clip.reset();
    game.run(1000);
    expect(said).toEqual([7, "end", 7, "end"]);
});

test("a clip that loops ends a round on its last frame number, whatever its speed", () => {
    play(true, 1);
    game.run(950);
    expect(said).toEqual(["end", "end", "end"]);
    const slow = play(false, 0.1);
    game.run(1000);
    expect(slow.frame).toBe(7);
});

test("a fast clip that ends while more steps are due ends once", () => {
    const clip = play(false, 4);
    game.run(500);
    expect([said, clip.currentFrame]).toEqual([["end"], 10]);
});

test("a clip rests while the game is paused, and comes back from the pool as new", () => {
    const clip = play(true, 1);
    GameCore.instance.pauseInside(game);
    game.run(500);
    expect(clip.frame).toBe(1);
    clip.x = 50;
    clip.recyle();
    expect(GamePool.shared.pop("MovieClipSeq")).toBe(clip);
    expect(clip.x).toBe(0);
    expect(GamePool.shared.pop("Nothing")).toBe(null);
});
