import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Good } from "../../src/config/ids/Good";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { type Game, play } from "../play";
import { tap } from "../touch";
import { battleOf } from "../worlds/onlineTown";
import { BadLine } from "./BadLine";
import { arrive, follow, isFree, press, register } from "./walk";

let game: Game;
let line: BadLine;

beforeAll(async () => {
    game = await play();
    line = new BadLine(game);
    vi.spyOn(console, "warn").mockReturnValue();
    const [until, tap, run] = [game.until.bind(game), game.tap.bind(game), game.run.bind(game)];
    let last = "";
    /** Other views have parts of that name too. */
    let touched: unknown = null;
    /** He answers what the line asks, and touches again what had no answer. */
    const help = (): void => {
        line.answer();
        if (!line.hasLost || !line.isQuiet || game.find(last) !== touched || !isFree(game, last)) return;
        line.hasLost = false;
        tap(last);
    };
    game.tap = name => {
        last = name;
        touched = game.find(name);
        tap(name);
    };
    game.run = ms => {
        run(ms);
        help();
    };
    game.until = (seen, what) =>
        until(() => {
            help();
            return seen();
        }, what);
});
afterAll(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    game.close();
});

/** The battle is decided at once. */
async function win(view: string): Promise<void> {
    battleOf().setResult(true);
    await arrive(game, view);
    game.run(3000);
    if (game.shows("REWARD_GET_UI")) tap(game.stage, 480, 300);
    game.run(600);
    await press(game, "btnClose");
}

/** What a player would miss. */
const belongings = () => ({
    heroes: LordProxy.instance.vo.hero.list.map(({ roleInfo }) => roleInfo.name).sort(),
    gold: GoodProxy.instance.getNum(Good.GOLD),
    floor: HellProxy.instance.cur.v,
    missions: MissionProxy.instance.list.filter(mission => mission.isComplete).length,
});

test("on a line that loses everything twice a newcomer gets his second general", async () => {
    line.change("weak");
    await register(game, "player02", "周扛刀");
    await follow(game, "HellUI");
    await follow(game, "BATTLE_FIVE_UI");
    await win("WIN_HELL_UI");
    await follow(game, "MISSION_ENTER_UI");
    await press(game, "btnEnter");
    await follow(game, "BATTLE_GATHER_UI");
    await win("WIN_MISSION_UI");
    await follow(game, "BATTLE_CAPTURE_UI");
    while (game.shows("DIALOG_UI") || game.shows("TIP_PAPER_UI")) {
        tap(game.stage, 480, 500);
        game.run(600);
    }
    await press(game, "btnAdvise");
    await follow(game, "WorldUI");
    expect(belongings()).toMatchObject({ heroes: ["周仓", "廖化"], floor: 2, missions: 1 });
    await press(game, "btnClose");
    await arrive(game, "HomeUI");
}, 60_000);

test("and on that line he finds all of it again", async () => {
    const before = belongings();
    // A page that does not even begin has a way of its own to try again.
    line.change("good");
    await game.reload();
    line.change("weak");
    await game.until(() => {
        if (line.isQuiet && isFree(game, "btnEnter")) game.tap("btnEnter");
        return game.shows("HomeUI");
    }, "the town");
    expect(belongings()).toEqual(before);
});
