/*
 * Checks the solo duel: fighting one by one, the points for a victory or a defeat, and how often a
 * score is sent. The setup pits the player's three heroes against the same three of a twin, fixes
 * both scores and replaces the calls that depend on the clock, on chance and on the server. Tests
 * then strike camps down and compare the score, the segment score and the text on screen.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { Counter } from "../../../src/config/ids/Counter";
import { Location } from "../../../src/core/scene/Location";
import { MathUtils } from "../../../src/core/utils/MathUtils";
import type { Label } from "../../../src/engine/Label";
import { Battle_Solo } from "../../../src/mode/solo/Battle_Solo";
import { SoloProxy } from "../../../src/model/duel/SoloProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { RankData } from "../../../src/net/req/rank/RankData";
import { strike } from "../../lobby/duel/arenas";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { twin } from "../duel/twin";

const game = fieldForAll();
let battle: Battle_Solo;
/**
 * Filled anew by the setup, so that tests can count how often a score was sent.
 */
let submit: ReturnType<typeof vi.spyOn>;
afterEach(() => {
    battle.destroy();
    vi.restoreAllMocks();
});

/** The player's three heroes against those of his twin. */
function begin(own: number, theirs: number, { oneByOne = false, closed = false } = {}): void {
    const team = startPlayer(60, 3).map(({ roleInfo }) => roleInfo.id);
    LordProxy.instance.soloTeam = team;
    MarkProxy.instance.getVO(Counter.SOLO_SCORE)!.cur.setv(own);
    // Starting at 3 makes both directions visible: a victory leads to 13, a defeat stops at 0.
    SoloProxy.instance.segScore.setv(3);
    vi.spyOn(SoloProxy.instance, "isLockTime", "get").mockReturnValue(closed);
    submit = vi.spyOn(SoloProxy.instance, "submitScore").mockResolvedValue(true);
    // Applies to the next roll alone, which has to be the one that decides about fighting one by
    // one; later rolls are real again.
    vi.spyOn(MathUtils, "checkOdds").mockReturnValueOnce(oneByOne);
    const rankData = new RankData(1, { value: 5, score: theirs, extra: JSON.stringify(["张三", 50, 1, team]) });
    BattleManager.isEnd = false;
    battle = new Battle_Solo({ location: Location.SOLO, data: { rankData, lordVO: twin() } });
    battle.initilize();
}

/**
 * Returns a copy, so the heroes picked at the start stay the same even if the camp's list changes
 * when one falls.
 */
const heroes = (camp: number): BaseRole[] => [...CampManager.instance.getList(camp)];
const told = (): string => (game.find("txtScore") as Label).text;

test("one by one: who falls is followed by the next, and the last decides", () => {
    begin(1000, 1000, { oneByOne: true });
    const [first, second, third] = heroes(1);
    const active = (): boolean[] => [first, second, third].map(({ bool }) => bool.isActive);
    game.run(500);
    expect(active()).toEqual([true, false, false]);
    first.setDirectHurt(1e9);
    // The next hero becomes active within the blow itself, before the game runs again.
    expect(active()).toEqual([true, true, false]);
    second.setDirectHurt(1e9);
    game.run(32);
    // Two of three have fallen, and the battle must still go on.
    expect(BattleManager.isEnd).toBe(false);
    third.setDirectHurt(1e9);
    game.run(32);
    expect(BattleManager.isEnd).toBe(true);
});

// Beating a lord 500 points ahead brings 100, beating one 100 points behind brings 20. While
// closed, the player's score stays at 1000, though the text still says +100 and the win and the 10
// segment points count.
test.each([
    { own: 1000, theirs: 1500, closed: false, after: 1100, gain: "+100" },
    { own: 1000, theirs: 900, closed: false, after: 1020, gain: "+20" },
    { own: 1000, theirs: 1500, closed: true, after: 1000, gain: "+100" },
])("won at $own against $theirs, closed $closed: $gain", ({ own, theirs, closed, after, gain }) => {
    begin(own, theirs, { closed });
    game.run(500);
    strike(game, 1);
    expect(submit).toHaveBeenCalledTimes(1);
    game.run(4300);
    expect([MarkProxy.instance.getValue(Counter.SOLO_SCORE), SoloProxy.instance.winNum.v, SoloProxy.instance.segScore.v]).toEqual([
        after,
        1,
        13,
    ]);
    expect(told()).toContain(gain);
    // Checked a second time after the board has come up, to show that the score is not sent again.
    expect(submit).toHaveBeenCalledTimes(1);
});

test("a defeat leaves at least 1 point, and no segment score below 0", () => {
    begin(5, 900);
    game.run(500);
    strike(game, 0);
    // From 5 points the score falls to 1 and not below, and the segment score goes from 3 to 0
    // without turning negative.
    expect([MarkProxy.instance.getValue(Counter.SOLO_SCORE), SoloProxy.instance.segScore.v]).toEqual([1, 0]);
});
