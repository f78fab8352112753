/*
 * Drives the admin console by key presses and typed lines. Before each test, stubs replace
 * localStorage and addEventListener, the model starts with small tables and a new save, and a
 * ConsoleHandler registers its key listener with the stub. The tests then look at the player's
 * state, at the messages in said or at the stored history.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ConsoleHandler } from "../../src/admin/ConsoleHandler";
import type { TextInput } from "../../src/engine/TextInput";
import { BirdPkProxy } from "../../src/model/bird/BirdPkProxy";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { bare, type Game } from "../play";
import { world } from "../worlds/features";
import { startModel } from "../worlds/model";

let game: Game;
let said: string[];
let press: (key: number) => void;
/**
 * The whole of localStorage: the stub ignores keys, so the last text written is what any read
 * returns.
 */
let stored: string | null;

beforeEach(async () => {
    stored = null;
    vi.stubGlobal("localStorage", {
        getItem: () => stored,
        setItem: (_key: string, text: string) => {
            stored = text;
        },
    });
    vi.stubGlobal("addEventListener", (_type: string, listener: (event: object) => void) => {
        // Each registration replaces press, so the keys go to the listener that was added last.
        // The event has only these two members.
        press = keyCode => listener({ keyCode, preventDefault: () => {} });
    });
    game = bare();
    ({ said } = await startModel({ tables: world(6, 3), fresh: false }));
    StoreProxy.instance.startNew();
    // Must follow the stubs, or press would not be set.
    new ConsoleHandler().initilize();
});

afterEach(() => vi.unstubAllGlobals());

const OPEN = 192;
const [RUN, UP, DOWN] = [13, 38, 40];
/**
 * Looked up on each use, because the field is gone once a line has been run.
 */
const field = (): TextInput => game.find("txtLine") as TextInput;

function enter(line: string): void {
    press(OPEN);
    field().text = line;
    press(RUN);
}

test("the last 25 different lines can be called back, also after a restart", () => {
    for (let i = 0; i <= 25; i++) enter(`line ${i}`);
    for (const line of ["line 3", " ", ""]) enter(line);
    expect(game.find("txtLine")).toBeNull();
    const lines = JSON.parse(stored!);
    expect([lines.length, lines[0], lines.at(-1)]).toEqual([25, "line 1", "line 3"]);

    // A second handler stands for the restart: it has only the stored text to start from, and
    // press now leads to it.
    new ConsoleHandler().initilize();
    press(OPEN);
    const seen = [UP, UP, DOWN, DOWN, DOWN].map(key => {
        press(key);
        return field().text;
    });
    expect(seen).toEqual(["line 3", "line 25", "line 3", "", ""]);
    // More steps than there are lines stop at the oldest one and do not wrap round.
    for (let i = 0; i < 30; i++) press(UP);
    expect(field().text).toBe("line 1");
});

test("commands change the player's state", () => {
    const { vo } = LordProxy.instance;
    // The amount comes first and the ids follow, so both goods get 10.
    enter("addgood,10,1000,1001");
    enter("addhero,104");
    enter("addlevel,7");
    enter("openarea,2");
    enter("setbirdscore,1234");
    expect([1000, 1001].map(id => GoodProxy.instance.getNum(id))).toEqual([10, 10]);
    expect(said.filter(line => line.startsWith("rewards"))).toEqual(["rewards:2"]);
    // The hero was added before the level was set, and stands at level 7 like the lord.
    expect([vo.level.v, vo.hero.getVO(104)?.level.v, vo.hero.getVO(104)?.star.v]).toEqual([7, 7, 1]);
    expect(MissionProxy.instance.list.filter(mission => mission.isComplete).map(mission => mission.baseInfo.areaID)).toEqual([2, 2]);
    expect(BirdPkProxy.instance.score.v).toBe(1234);
});

test("what is no number, or the number of nothing, changes nothing", () => {
    const before = StoreProxy.instance.saveData;
    // A number that is absent, empty, no number, zero, broken, too high or negative, then a bad
    // amount and an unknown good.
    const slips = [
        "addlevel",
        "addlevel,",
        "addlevel,x",
        "addlevel,0",
        "addlevel,1.5",
        "addlevel,101",
        "setbirdscore,-1",
        "addgood,x,1000",
        "addgood,5,77777",
    ];
    const unknown = ["addhero", "openarea", "resetmission", "resetmark", "addgrail", "setfjz", "showguide", "showdialog"];
    // "toString" is a name that plain objects inherit, so a careless lookup by name would take it
    // for a command.
    for (const line of [...slips, ...unknown.map(name => `${name},99999`), "loginuid,10000,99999", "toString", "nothing,1"]) enter(line);
    expect(StoreProxy.instance.saveData).toBe(before);
    expect(said).toEqual([]);
});

test("rewards and drops beyond a good's limit are named", async () => {
    const log = vi.spyOn(console, "log").mockImplementation(() => {});
    await startModel({
        fresh: false,
        tables: {
            good: [{ id: 1000, name: "金币", label: 1, max: 9 }],
            reward: [
                { id: 1, list: "1000&9" },
                { id: 2, list: "1000&10" },
            ],
            drop: [{ id: 3, amount: 1, reward: "1000&1&12", list: "30&1000&1&9;170&1000&1&30" }],
        },
    });
    enter("checkgood");
    enter("collectmax");
    const lines = log.mock.calls.map(([line]) => line);
    log.mockRestore();
    // The limit is 9, so reward 1 passes with 9 and reward 2 is named for 10. Drop 3 is named for
    // the 12 in its reward and again for the 30 in its list, where the entry with 9 passes. The
    // last value holds 30, the largest amount of the good in these tables.
    expect(lines).toEqual([
        "reward_error（9）：rewardID：2====goodID：：1000",
        "drop_sure_error（9）：dropID：3",
        "drop_error（9）：dropID：3====goodID：：1000",
        "finish!",
        { 1000: 30 },
    ]);
});
