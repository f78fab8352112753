/*
 * Feeds Clock with display timestamps at several rates and records the game's time at each "frame"
 * event of the stage. The device's clock is moved along by the same amounts, except where a test
 * sets it apart on purpose.
 */
import { beforeEach, expect, test } from "vitest";
import { Clock } from "../../src/engine/Clock";
import { Stage } from "../../src/engine/Stage";
import { Time } from "../../src/engine/Time";
import { emptyStage, sleep } from "./stage";

let moments: number[];
let clock: Clock;
let last: number;

beforeEach(() => {
    emptyStage();
    moments = [];
    clock = new Clock();
    last = 0;
    // The first frame comes before the listener is added, so `moments` counts from there.
    advance(0);
    Stage.on("frame", () => moments.push(Time.now()));
});

/** A frame of the display, with this timestamp. */
function advance(now: number): boolean {
    sleep(now - last);
    last = now;
    return clock.advance(now);
}

test.each([
    { rate: 20, most: 3 },
    { rate: 30, most: 2 },
    { rate: 59.94, most: 1 },
    { rate: 60, most: 1 },
    { rate: 75, most: 1 },
    { rate: 90, most: 1 },
    { rate: 120, most: 1 },
    { rate: 144, most: 1 },
])("a display of $rate Hz plays sixty even steps a second, $most at a time", ({ rate, most }) => {
    const counts: number[] = [];
    for (let i = 1; i <= 10 * rate; i++) {
        const before = moments.length;
        // Makes timestamps up to 0.2 ms late, as a real display is not perfectly regular.
        const late = (i * 7) % 3;
        const drawn = advance((1000 * i) / rate + 0.1 * late);
        counts.push(moments.length - before);
        expect(drawn).toBe(moments.length > before);
    }
    expect(Math.abs(moments.length - 600)).toBeLessThan(3);
    expect(Math.max(...counts)).toBe(most);
    // Sixty steps a second are 16.67 ms each, which whole milliseconds show as 16 or 17.
    expect(new Set(moments.slice(1).map((moment, i) => moment - moments[i]))).toEqual(new Set([16, 17]));
});

test("a long gap is dropped", () => {
    advance(60_000);
    expect(moments.length).toBeLessThan(15);
    // A minute would be 3600 steps; they must not be made up on the next frame either.
    advance(60_017);
    expect(moments.length).toBeLessThan(15);
});

test("the game's time follows when the device's clock is set", () => {
    for (const jump of [3600_000, -3600_000]) {
        // Moves the device's clock by an hour while the display's timestamps go on by 17 ms.
        sleep(jump);
        advance(last + 17);
        expect(Math.abs(moments.at(-1)! - Time.now())).toBeLessThan(20);
    }
});
