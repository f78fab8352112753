/*
 * Checks the clock of WaveHandler: the count of waves, pausing, calling one early, and winning.
 * TestWaves supplies the two steps that the handler leaves open, a wait of ten seconds before each
 * wave and a wave that takes two seconds to come out. Three waves are set up, so undisturbed they
 * start at 10, 20 and 30 s. Time moves through `run`, which updates the waves but not the units.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { WaveHandler, type WaveOut } from "../../src/battle/wave/WaveHandler";
import { EventManager, type GameEvent } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { GameCore } from "../../src/core/GameCore";
import { FixTimer } from "../../src/core/timer/FixTimer";
import { type Arena, openArena } from "../worlds/arena";

class TestWaves extends WaveHandler {
    /** Seconds that each wave takes to come out. */
    readonly outs: (WaveOut & { kill: boolean })[] = [];

    override startCur(): void {
        this._timer.start(10, this.confirmOut, this);
    }
    protected override overOut(): void {
        const out = { kill: false, timer: new FixTimer(), destroy: () => {} };
        // The handler holds a wave as still coming out until `kill` is set, two seconds later.
        out.timer.start(2, () => {
            out.kill = true;
        });
        this._list.push(out);
        // Kept here as well, so a test can look at the wave whatever the handler does with its own
        // list.
        this.outs.push(out);
    }
}

let arena: Arena;
let waves: TestWaves;
let won: number;
beforeEach(async () => {
    arena = await openArena();
    waves = new TestWaves();
    won = 0;
    // Only setResult is supplied, hence the cast; it counts the wins that are reported.
    waves.setup({ setResult: () => won++ } as never, [], 3);
    waves.startCur();
});
afterEach(() => {
    waves.destroy();
    arena.game.close();
});

/** Updates only the waves. */
function run(seconds: number): void {
    // Steps by whole frames, so the time can overshoot by part of one; the tests stay clear of the
    // exact moments, as with 31 for 30.
    for (let left = seconds; left > 0; left -= GameCore.DELTA) waves.update();
}

test("the last wave ends the count; the battle is won when all are out and have fallen", () => {
    const told: number[] = [];
    EventManager.addListener(EventName.WAVE_OUT, ({ data }: GameEvent<number>) => told.push(data));
    const enemy = arena.add(1, 1, 1500, 200);
    run(31);
    expect([told, waves.waveStr, waves.isFinish]).toEqual([[1, 2, 3], "3/3", true]);
    enemy.isDead = true;
    waves.update();
    // The last wave began at 30 s and needs until 32, so the battle is not yet won at 31 although
    // the enemy has fallen.
    expect(won).toBe(0);
    run(2);
    expect(won).toBeGreaterThan(0);
});

test("a pause holds the next wave back, but not one that is called", () => {
    run(5);
    EventManager.dispatchEvent(EventName.PACK_PAUSE_WAVE, 20);
    // The second pause changes nothing: the first still ends 20 s after second 5, at 25.
    EventManager.dispatchEvent(EventName.PACK_PAUSE_WAVE, 90);
    run(15);
    expect([waves.curWave, waves.isPause]).toEqual([1, true]);
    EventManager.dispatchEvent(EventName.PACK_SNEER);
    // The call gets through during the pause and starts the next ten seconds, which stand still
    // until 25 and end at 35.
    expect(waves.curWave).toBe(2);
    // This reaches second 27, after the pause but before the third wave.
    run(7);
    expect([waves.curWave, waves.isPause]).toEqual([2, false]);
    run(10);
    expect(waves.curWave).toBe(3);
});

test("after the last wave nobody hears the items that call or delay one, so that they are kept", () => {
    // dispatchEvent tells whether anybody listened. This call also brings the first wave early, so
    // all three are out well before the 31 s are over.
    expect(EventManager.dispatchEvent(EventName.PACK_SNEER)).toBe(true);
    run(31);
    expect([EventName.PACK_SNEER, EventName.PACK_PAUSE_WAVE].map(event => EventManager.dispatchEvent(event, 5))).toEqual([false, false]);
});

test("once the battle is decided nobody else comes", () => {
    run(11);
    BattleManager.isEnd = true;
    EventManager.dispatchEvent(EventName.PACK_SNEER);
    run(20);
    // The wave on its way had run for about one of its two seconds. It stays unfinished after 20
    // more, so its timer no longer moves either.
    expect([waves.curWave, waves.outs.length, waves.outs[0].kill]).toEqual([2, 1, false]);
});
