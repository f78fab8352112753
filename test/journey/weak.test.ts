/*
 * Leads a newcomer to his second general over a line that loses requests, then reloads and checks
 * that his progress is still there. beforeAll wraps the game's `tap`, `run` and `until`, so that
 * the helpers shared with other journeys repeat lost taps without knowing about the line. The
 * second test compares with the progress of the first and needs to follow it.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Good } from "../../src/config/ids/Good";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { type Game, play } from "../play";
import { battleOf } from "../worlds/onlineTown";
import { BadLine } from "./BadLine";
import { arrive, celebrate, isFree, press, register, winGeneral } from "./walk";

let game: Game;
let line: BadLine;

beforeAll(async () => {
    game = await play();
    line = new BadLine(game);
    vi.spyOn(console, "warn").mockReturnValue();
    // The originals are kept before they are replaced; `help` taps through them, so a repeated tap
    // doesn't pass through the wrapper again.
    const [until, tap, run] = [game.until.bind(game), game.tap.bind(game), game.run.bind(game)];
    let last = "";
    /** The part itself, as other views have parts of the same name. */
    let touched: unknown = null;
    /** Confirms messages about the connection, and taps again after a lost request. */
    const help = (): void => {
        line.answer();
        // Repeats a tap only when a request was lost, the line is quiet, and the very part touched
        // last is still there and uncovered.
        if (!line.hasLost || !line.isQuiet || game.find(last) !== touched || !isFree(game, last)) return;
        // Cleared before the tap, because the repeated request may be lost as well and has to be
        // noticed again.
        line.hasLost = false;
        tap(last);
    };
    game.tap = name => {
        last = name;
        // Looked up before the tap, which may close the view the part belongs to.
        touched = game.find(name);
        tap(name);
    };
    game.run = ms => {
        run(ms);
        help();
    };
    game.until = (seen, what) =>
        until(() => {
            // Runs at each look, so the tap is repeated for as long as the town isn't shown.
            help();
            return seen();
        }, what);
});
afterAll(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    game.close();
});

/** Ends the battle with a victory. */
async function win(view: string): Promise<void> {
    // Sets the result directly, so the outcome doesn't depend on how the heroes fight.
    battleOf().setResult(true);
    await celebrate(game, view);
}

/** Progress that a player would miss. */
const belongings = () => ({
    heroes: LordProxy.instance.vo.hero.list.map(({ roleInfo }) => roleInfo.name).sort(),
    gold: GoodProxy.instance.getNum(Good.GOLD),
    floor: HellProxy.instance.cur.v,
    missions: MissionProxy.instance.list.filter(mission => mission.isComplete).length,
});

test("on a line that loses everything twice a newcomer gets his second general", async () => {
    line.change("weak");
    await register(game, "player02", "周扛刀");
    await winGeneral(game, win);
    // Gold is in `belongings` but not checked here; only the second test compares it.
    expect(belongings()).toMatchObject({ heroes: ["周仓", "廖化"], floor: 2, missions: 1 });
    await press(game, "btnClose");
    await arrive(game, "HomeUI");
});

test("and on that line he finds all of it again", async () => {
    const before = belongings();
    // on a weak connection the page itself would not load
    line.change("good");
    await game.reload();
    line.change("weak");
    await game.until(() => {
        if (line.isQuiet && isFree(game, "btnEnter")) game.tap("btnEnter");
        return game.shows("HomeUI");
    }, "the town");
    expect(belongings()).toEqual(before);
});
