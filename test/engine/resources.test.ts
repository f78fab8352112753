import { Texture } from "pixi.js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ClipFactory } from "../../src/engine/ClipFactory";
import { Image } from "../../src/engine/Image";
import { MovieClip } from "../../src/engine/MovieClip";
import { Resources } from "../../src/engine/Resources";
import { forgetAll } from "../../src/engine/single";
import { Tween } from "../../src/engine/Tween";

const files = (count: number) =>
    Object.fromEntries(Array.from({ length: count }, (_, i) => [`f${i}_json`, { type: "json" as const, url: `f${i}` }]));

let asked: string[];
let open: number;
let most: number;
let answer: (url: string) => Response | Promise<Response>;

beforeEach(() => {
    forgetAll();
    asked = [];
    open = most = 0;
    answer = () => new Response("{}");
    vi.stubGlobal("fetch", async (url: string) => {
        asked.push(url);
        most = Math.max(most, ++open);
        await new Promise(done => setTimeout(done, 1));
        open--;
        return answer(url);
    });
});
afterEach(() => vi.unstubAllGlobals());

test("a group loads at most three files at a time, each once, and tells how far it is", async () => {
    Resources.use({ files: files(8), groups: { a: Object.keys(files(5)), b: Object.keys(files(8)) } }, "r/");
    Resources.createGroup("both", ["a", "b"]);
    const told: number[] = [];
    Resources.on("progress", ({ group, loaded }) => group === "both" && told.push(loaded));
    await Promise.all([Resources.loadGroup("both"), Resources.loadGroup("a")]);
    expect(most).toBe(3);
    expect(asked.sort()).toEqual(Array.from({ length: 8 }, (_, i) => `r/f${i}`));
    expect(told).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
    expect([Resources.isGroupLoaded("b"), Resources.isGroupLoaded("none")]).toEqual([true, false]);
});

test("what nobody waits for comes last, whenever it was asked for", async () => {
    const [f0, f1, f2, f3, f4, f5, f6] = Object.keys(files(7));
    Resources.use({ files: files(7), groups: { now: [f0, f1, f2, f3], later: [f4, f5], soon: [f6] } });
    await Promise.all([Resources.loadGroup("now"), Resources.loadGroup("later", false), Resources.loadGroup("soon")]);
    expect(asked).toEqual(["f0", "f1", "f2", "f6", "f3", "f4", "f5"]);
});

test("a broken connection gets a second chance; a missing file fails the group until it is asked for again", async () => {
    Resources.use({ files: files(2), groups: { a: ["f0_json", "f1_json"] } });
    const told: string[] = [];
    for (const event of ["complete", "error"] as const) Resources.on(event, () => told.push(event));
    vi.spyOn(console, "warn").mockImplementation(() => {});
    let broken = true;
    answer = url => {
        if (url === "f1") return new Response("", { status: 404 });
        if (!broken) return new Response("{}");
        broken = false;
        throw new Error("broken");
    };
    await expect(Resources.loadGroup("a")).rejects.toThrow("f1: 404");
    answer = () => new Response("{}");
    asked = [];
    await Resources.loadGroup("a");
    expect(asked).toEqual(["f1"]);
    expect(told).toEqual(["error", "complete"]);
});

test("pictures have their size before they are loaded; released ones may still be shown", async () => {
    const sheet = { type: "sheet" as const, url: "s.png", scale: 2, pictures: { ICON_png: { x: 10, y: 0, w: 40, h: 30 } } };
    Resources.use({ files: { S: sheet }, groups: { s: ["S"] } });
    const image = new Image("ICON_png");
    expect([image.width, image.height, Resources.getRes("ICON_png")]).toEqual([40, 30, null]);
    await Resources.loadGroup("s");
    const texture = Resources.getRes<Texture>("ICON_png")!;
    await Promise.resolve();
    expect(image.texture).toBe(texture);
    expect([texture.frame.x, texture.width, texture.source.pixelWidth]).toEqual([10, 40, 100]);
    Resources.releaseRes("S");
    expect([Resources.getRes("ICON_png"), texture.source.destroyed]).toEqual([null, false]);
});

test("what did not come is asked for again until it is there or nobody wants it; what does not exist is asked for once", async () => {
    const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
    warn.mockClear();
    vi.stubGlobal(
        "Image",
        class {
            width = 40;
            height = 30;
            onload = (): void => {};
            set src(_: string) {
                queueMicrotask(() => this.onload());
            }
        },
    );
    const picture = (url: string) => ({ type: "image", url, scale: 1, w: 40, h: 30 }) as const;
    Resources.use({ files: { HERE_png: picture("here"), LEFT_png: picture("left"), GONE_png: picture("gone") }, groups: {} });
    answer = url => {
        if (url === "gone") return new Response("", { status: 404 });
        throw new TypeError("no line");
    };
    const [here, left, gone] = ["HERE_png", "LEFT_png", "GONE_png"].map(key => new Image(key));
    const pass = async (ms: number): Promise<void> => {
        await new Promise(done => setTimeout(done, 30));
        Tween.step(ms);
        await new Promise(done => setTimeout(done, 30));
    };
    for (let i = 0; i < 10; i++) await pass(100);
    expect(asked.filter(url => url === "here").length).toBeLessThan(5);
    left.source = "";
    answer = () => new Response("picture");
    asked = [];
    await pass(5000);
    expect([here, left, gone].map(image => image.texture === Texture.EMPTY)).toEqual([false, true, true]);
    expect(asked).toEqual(["here"]);
    expect(warn).toHaveBeenCalledTimes(1);
});

test("clips keep their time before their picture is there, and show it as soon as it comes", async () => {
    const clips = { scale: 2, frames: [[20, 0, 10, 30, -4, -8]], clips: { run: [0, 0, 0] } };
    answer = () => new Response(JSON.stringify({ RUN_json: clips }));
    const image = { type: "image", url: "run.webp", scale: 2, w: 40, h: 40 } as const;
    Resources.use({
        files: { DATA: { type: "pack", url: "data", mark: "ab12cd", keys: ["RUN_json"] }, RUN_png: image },
        groups: { g: ["DATA"] },
    });
    expect(ClipFactory.of("RUN")).toBeNull();
    await Resources.loadGroup("g");
    expect(asked).toEqual(["data?ab12cd"]);
    const view = new MovieClip(ClipFactory.of("RUN")!.clip("run"));
    expect([view.totalFrames, view.width, view.texture.source]).toEqual([3, 5, Texture.EMPTY.source]);
    await Resources.getResAsync("RUN_png");
    await new Promise(done => setTimeout(done));
    expect(view.texture.source).toBe(Resources.getRes<Texture>("RUN_png")!.source);
});

test("of the pictures that came by themselves the newest stay", async () => {
    const image = { type: "image", url: "", scale: 1, w: 512, h: 512 } as const;
    Resources.use({ files: { A_png: image, B_png: image, C_png: image, D_png: image }, groups: { a: ["A_png"] } });
    for (const key of ["A_png", "B_png", "C_png", "D_png"]) await Resources.getResAsync(key);
    expect(Resources.trim(2)).toEqual(["B_png"]);
    expect([Resources.getRes("B_png"), Resources.isGroupLoaded("a")]).toEqual([null, true]);
});
