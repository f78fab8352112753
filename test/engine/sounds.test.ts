import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Sounds } from "../../src/engine/Sounds";
import { forgetAll } from "../../src/engine/single";
import { Time } from "../../src/engine/Time";

/** What the browser was told to play: from which second of the file, and for how long. */
let started: [from: number, seconds?: number][];
let files: Record<string, unknown>;

class Node {
    context = { currentTime: 0 };
    gain = { value: 1 };
    loop = false;
    connect(): void {}
    disconnect(): void {}
    stop(): void {}
    start(_: number, from: number, seconds?: number): void {
        started.push(seconds === undefined ? [from] : [from, seconds]);
    }
}

beforeEach(() => {
    forgetAll();
    started = [];
    vi.useFakeTimers();
    Time.now = () => Date.now();
    vi.stubGlobal(
        "AudioContext",
        class {
            state = "running";
            currentTime = 0;
            createGain = () => new Node();
            createBufferSource = () => new Node();
            decodeAudioData = async () => ({ duration: 1.3 });
        },
    );
    vi.stubGlobal("fetch", async (url: string) =>
        url in files ? new Response(JSON.stringify(files[url])) : new Response(null, { status: 404 }),
    );
});
afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    forgetAll();
});

test("an effect's takes follow one another, each after the encoder's silence", async () => {
    files = { "audio/takes.json": { HIT_SWORD: 0.4 }, "audio/HIT_SWORD.mp3": 0 };
    const hit = await Sounds.load("audio/HIT_SWORD.mp3");
    for (let i = 0; i < 4; i++) {
        vi.advanceTimersByTime(500);
        hit.play();
        await vi.advanceTimersByTimeAsync(0);
    }
    expect(started.map(([from, seconds]) => [Number(from.toFixed(3)), seconds])).toEqual([
        [0.025, 0.4],
        [0.425, 0.4],
        [0.825, 0.4],
        [0.025, 0.4],
    ]);
});

test("however many copies of an effect already play, another is heard, but none at the same moment", async () => {
    files = { "audio/AUDIO_DROP.mp3": 0 };
    const drop = await Sounds.load("audio/AUDIO_DROP.mp3");
    for (let i = 0; i < 6; i++) {
        vi.advanceTimersByTime(60);
        drop.play();
        drop.play();
        await vi.advanceTimersByTimeAsync(0);
    }
    expect(started.length).toBe(6);
});

test("a track that is still being made is waited for, and goes on from any place of its loop", async () => {
    files = { "music/loops.json": { BGM_HOME: 60 } };
    const loading = Sounds.load("music/BGM_HOME.mp3");
    await vi.advanceTimersByTimeAsync(6000);
    files["music/BGM_HOME.mp3"] = 0;
    await vi.advanceTimersByTimeAsync(6000);
    (await loading).play(70);
    await vi.advanceTimersByTimeAsync(0);
    expect(started).toEqual([[10.25]]);
});

test("an effect that nobody made fails at once", async () => {
    files = {};
    await expect(Sounds.load("audio/AUDIO_NONE.mp3")).rejects.toThrow("audio/AUDIO_NONE.mp3: 404");
});
