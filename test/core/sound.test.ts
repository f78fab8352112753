/*
 * Checks how many copies of an effect may play and where music goes on after a pause. Loading
 * takes real time and playing takes game time, so the order of `loaded` and game.run decides
 * whether a sound arrives in time or too late.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Above } from "../../src/core/Above";
import { Background } from "../../src/core/Background";
import { SoundManager } from "../../src/core/sound/SoundManager";
import { bare, type Game } from "../play";

const { volMusic } = Above;
/**
 * Functions, so that each use reads SoundManager's current objects and not ones from an earlier
 * test.
 */
const { audio, music } = { audio: () => SoundManager.audio, music: () => SoundManager.music };
let game: Game;

beforeEach(() => {
    game = bare();
});
afterEach(() => {
    Above.volMusic = volMusic;
    game.close();
});

const loaded = () => new Promise(done => setTimeout(done));

test("three copies of an effect play at a time, any number when asked so", async () => {
    for (let i = 0; i < 5; i++) audio().play("AUDIO_CLICK");
    expect(audio().checkNum("AUDIO_CLICK")).toBe(3);
    // A limit of 0 means none, so a fourth copy joins the three.
    audio().play("AUDIO_CLICK", 0);
    expect(audio().checkNum("AUDIO_CLICK")).toBe(4);
    await loaded();
    game.run(1100);
    expect(audio().checkNum("AUDIO_CLICK")).toBe(0);
});

test("an effect that loads too late is not heard, and does not count against its next copies", async () => {
    for (let i = 0; i < 3; i++) audio().play("AUDIO_CLICK");
    // The game's time passes before the file has come, which makes the effect too late.
    game.run(1100);
    await loaded();
    expect(audio().checkNum("AUDIO_CLICK")).toBe(0);
});

test("an app that comes back goes on with its music where it was, a second later", async () => {
    music().play("BGM_HOME");
    await loaded();
    game.run(5000);
    Background.instance.leave();
    audio().play("AUDIO_CLICK");
    expect([audio().checkNum("AUDIO_CLICK"), music().curSound?.channel]).toEqual([0, null]);
    music().play("BGM_HOME");
    Background.instance.back();
    game.run(1100);
    // Music waits a second after the return, so barely 0.1 s has been added to the 5 s; a restart
    // from the beginning would show here as well.
    expect(music().curSound?.position).toBeCloseTo(5, 0);
});

test("a track that is too quiet does not start, and a new one starts from its beginning", async () => {
    music().play("BGM_HOME");
    await loaded();
    game.run(3000);
    music().play("BGM_WORLD");
    await loaded();
    expect(music().curSound?.position).toBe(0);
    Above.volMusic = () => 10;
    music().resume();
    expect(music().curSound).toBe(null);
});
