import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Sounds } from "../../src/engine/Sounds";
import { forgetAll } from "../../src/engine/single";
import { emptyStage, run } from "./stage";

/** What the browser was told to play: from which second of the file, for how long, how fast and how loud. */
let started: { from: number; seconds?: number; speed: number; volume: number }[];
let files: Record<string, unknown>;
let state: AudioContextState;
let decoded: number;

class Gain {
    gain = { value: 1 };
    context = { currentTime: 0 };
    connect(): void {}
    disconnect(): void {}
}

class Source {
    playbackRate = { value: 1 };
    gain!: Gain;
    connect(gain: Gain): void {
        this.gain = gain;
    }
    start(_: number, from: number, seconds?: number): void {
        const [speed, volume] = [this.playbackRate.value, this.gain.gain.value].map(value => Number(value.toFixed(2)));
        started.push({ from: Number(from.toFixed(3)), seconds: seconds && Number(seconds.toFixed(3)), speed, volume });
    }
}

/** Lets pending promises finish, and game time pass. */
async function pass(ms: number): Promise<void> {
    for (let i = 0; i < 5; i++) await new Promise(done => setTimeout(done));
    run(ms);
    for (let i = 0; i < 5; i++) await new Promise(done => setTimeout(done));
}

beforeEach(() => {
    emptyStage();
    started = [];
    state = "running";
    decoded = 0;
    vi.stubGlobal(
        "AudioContext",
        class {
            currentTime = 0;
            get state() {
                return state;
            }
            createGain = () => new Gain();
            createBufferSource = () => new Source();
            resume = async () => {};
            // five megabytes
            decodeAudioData = async () => ({ duration: 1.3, length: 5 << 17, numberOfChannels: 2, number: decoded++ });
        },
    );
    vi.stubGlobal("fetch", async (url: string) =>
        url in files ? new Response(JSON.stringify(files[url])) : new Response(null, { status: 404 }),
    );
});
afterEach(() => {
    vi.unstubAllGlobals();
    forgetAll();
});

test("an effect's takes follow one another, each after the encoder's silence and without a trace of the next", async () => {
    files = { "audio/takes.json": { HIT_SWORD: 0.4 }, "audio/HIT_SWORD.mp3": 0 };
    const hit = await Sounds.load("audio/HIT_SWORD.mp3");
    for (let i = 0; i < 4; i++) {
        hit.play();
        await pass(500);
    }
    expect(started.map(({ from, seconds }) => [from, seconds])).toEqual([
        [0.025, 0.385],
        [0.425, 0.385],
        [0.825, 0.385],
        [0.025, 0.385],
    ]);
});

test("of many copies at once each is softer, and none begins at the same moment", async () => {
    files = { "audio/takes.json": {}, "audio/AUDIO_DROP.mp3": 0 };
    const drop = await Sounds.load("audio/AUDIO_DROP.mp3");
    for (let i = 0; i < 6; i++) {
        drop.play();
        drop.play();
        await pass(60);
    }
    expect(started.map(({ volume }) => volume)).toEqual([1, 1, 1, 0.87, 0.77, 0.71]);
});

test("a track that is still being made is waited for, goes on from any place of its loop, and effects follow its key", async () => {
    files = { "music/loops.json": { BGM_HOME: [60, 2] }, "audio/takes.json": {}, "audio/AUDIO_DROP.mp3": 0 };
    const loading = Sounds.load("music/BGM_HOME.mp3");
    await pass(2000);
    files["music/BGM_HOME.mp3"] = 0;
    await pass(5000);
    (await loading).play(70);
    (await Sounds.load("audio/AUDIO_DROP.mp3")).play();
    await pass(0);
    expect(started).toMatchObject([
        { from: 10.25, speed: 1 },
        { from: 0.025, speed: 1.12 },
    ]);
});

test("before the first touch effects are silent, and the touch itself sounds", async () => {
    files = { "audio/takes.json": {}, "audio/AUDIO_CLICK.mp3": 0 };
    state = "suspended";
    const click = await Sounds.load("audio/AUDIO_CLICK.mp3");
    click.play();
    await pass(1000);
    Sounds.unlock();
    click.play();
    await pass(0);
    expect(started.length).toBe(1);
});

test("effects that were not heard for long are decoded anew, and no file is loaded twice", async () => {
    const names = ["A", "B", "C"].map(name => `audio/${name}.mp3`);
    files = { "audio/takes.json": {}, ...Object.fromEntries(names.map(name => [name, 0])) };
    const [a, b, c] = await Promise.all(names.map(Sounds.load));
    expect(await Sounds.load(names[0])).toBe(a);
    for (const sound of [a, b, a, c, a]) {
        sound.play();
        await pass(100);
    }
    expect(decoded).toBe(3);
    b.play();
    await pass(0);
    expect(decoded).toBe(4);
});

test("an effect that nobody made fails at once", async () => {
    files = {};
    await expect(Sounds.load("audio/AUDIO_NONE.mp3")).rejects.toThrow("audio/AUDIO_NONE.mp3: 404");
});
