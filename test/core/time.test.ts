/*
 * Runs the timers on a clock that the tests move by hand. `frames` advances it and updates
 * GameCore.render, which passes the time on to the timers; their callbacks write to `calls`, whose
 * order and length are then compared.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { GameCore } from "../../src/core/GameCore";
import { FixTimer } from "../../src/core/timer/FixTimer";
import { GapTimer } from "../../src/core/timer/GapTimer";
import { LoopTimer } from "../../src/core/timer/LoopTimer";
import { RealTimer } from "../../src/core/timer/RealTimer";
import { forgetAll } from "../../src/engine/single";
import { Time } from "../../src/engine/Time";

const { now } = Time;
let clock: number;
let calls: string[];

beforeEach(() => {
    forgetAll();
    clock = 1000;
    calls = [];
    // Replaced before GameCore starts, so that no real time gets into its first frame.
    Time.now = () => clock;
    GameCore.instance.initilize();
});
afterEach(() => {
    Time.now = now;
});

function frames(count: number, ms = 20): void {
    for (let i = 0; i < count; i++) {
        clock += ms;
        GameCore.render.update();
    }
}

// Up to 29 ms a gap counts in full; from 30 ms on it counts as one ordinary frame, so a stall does
// not make the game leap.
test.each([
    [25, 0.025],
    [29, 0.029],
    [30, 0.017],
    [5000, 0.017],
    [0, 0],
])("a frame after %i ms counts as %d s", (ms, delta) => {
    frames(1, ms);
    expect(GameCore.DELTA).toBeCloseTo(delta, 9);
});

test("the one behind a timer that leaves in its callback waits for the next frame", () => {
    const first = new FixTimer(2);
    const second = { update: () => calls.push("second") };
    GameCore.render.add(second as never, true);
    // The timer ends on the first frame and leaves the list during the round. The one behind it
    // moves up into its place and is passed over until the next frame.
    first.start(0, () => first.destroy());
    frames(1);
    expect(calls).toEqual([]);
    frames(1);
    expect(calls).toEqual(["second"]);
});

test("a pause rests timers of mode 1, not those of mode 2", () => {
    new LoopTimer(1).start(0.1, () => calls.push("battle"));
    new LoopTimer(2).start(0.1, () => calls.push("always"));
    GameCore.instance.pauseInside(GameCore);
    // Six frames are 0.12 s, enough for one call. The paused timer gains nothing meanwhile and
    // calls once after the resume.
    frames(6);
    expect(calls).toEqual(["always"]);
    GameCore.instance.resumeInside(GameCore);
    frames(6);
    expect(calls).toEqual(["always", "always", "battle"]);
});

test("an interval calls on the frame after its time, then once at the end", () => {
    const timer = new GapTimer(2);
    timer.start(
        0.04,
        0.1,
        () => calls.push("gap"),
        () => calls.push("end"),
    );
    // 0.04 s fits twice into 0.1 s, hence two gaps before the end.
    frames(6);
    expect(calls).toEqual(["gap", "gap", "end"]);
    frames(10);
    expect(calls.length).toBe(3);
});

test("a timer's count stays within its bounds, and one that was destroyed is silent", () => {
    const timer = new FixTimer(2);
    timer.start(0.125, () => calls.push("late"));
    // The length is kept with two decimals, so 0.125 becomes 0.13.
    expect(timer.total.v).toBe(0.13);
    timer.changeCur(9);
    expect(timer.leftTime).toBe(0);
    timer.changeCur(-9);
    expect(timer.cur.v).toBe(0);
    timer.destroy();
    frames(20);
    timer.update();
    expect(calls).toEqual([]);
});

test("real time ends when it is over, or when the device's clock is set back, after which it would last for hours", () => {
    const timer = new RealTimer();
    timer.start(2, () => calls.push("answered too late"));
    // the time of a frame may lie before that of the touch
    clock -= 100;
    // The clock now reads 920, which is 80 ms before the start; so small a step back must not end
    // the timer.
    frames(1);
    clock += 80;
    frames(10);
    // 920 + 80 + 10 * 20 = 1200, so 0.2 s of the 2 s are over.
    expect([timer.leftTime, calls]).toEqual([1.8, []]);
    clock -= 3_600_000;
    frames(1);
    expect([timer.running, calls]).toEqual([false, ["answered too late"]]);
});
