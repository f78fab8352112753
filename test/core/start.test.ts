/*
 * Checks that a start fails with a clear error, both when its files cannot be fetched and when no
 * answer comes.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Main } from "../../src/Main";
import { bare, type Game } from "../play";

let game: Game;

beforeEach(() => {
    game = bare();
});
afterEach(() => game.close());

test("a start that cannot reach its files says so", async () => {
    game.browser.broken = /default/;
    await expect(new Main().start()).rejects.toThrow("fetch failed");
});

test("a start that hears nothing gives up after half a minute", async () => {
    game.browser.fetch = () => new Promise(() => {});
    // The expectation is attached before time runs, so the rejection finds a handler when it
    // happens.
    const start = expect(new Main().start()).rejects.toThrow("the resource list does not come");
    game.run(31_000);
    await start;
});
