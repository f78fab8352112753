/*
 * Checks how raiders grow with the lord's level and that a town stays in trouble until a raid on
 * it is won. The growth test asks the wave handler for a grown copy of a record and compares it
 * with the record's own parameters. The other test sets results directly instead of fighting.
 */
import { afterEach, expect, test } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import type { Battle_Rob } from "../../../src/mode/raid/Battle_Rob";
import type { Rob_Wave_Handler } from "../../../src/mode/raid/Rob_Wave_Handler";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { closeMission } from "../../mission/mission";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { openRaid } from "./raid";

const game = fieldForAll();
let battle: Battle_Rob;
afterEach(() => closeMission(battle));

test.each([
    { level: 10, hero: false, health: 1.8, attack: 1.6, defence: 4 },
    { level: 10, hero: true, health: 1.2, attack: 0.95, defence: 6 },
    { level: 40, hero: false, health: 6.3, attack: 6.1, defence: 13 },
])("raiders grow with a lord of level $level (generals: $hero)", ({ level, hero, health, attack, defence }) => {
    startPlayer(level);
    battle = openRaid(104);
    const wave = battle.wave as Rob_Wave_Handler;
    const record = wave.argList.find(({ isBoss }) => isBoss === hero)!;
    const grown = wave.createArg(record.id);
    // Parameters are numbered from 1: health, attack, then two defences that share one factor. At
    // level 10 a soldier's first parameter is multiplied by 1.8.
    const expected = [health, attack, defence, defence].map((factor, i) => record.getParam(i + 1) * factor);
    // One decimal of precision means the values may differ by less than 0.05.
    for (const [i, value] of expected.entries()) expect(grown.getParam(i + 1)).toBeCloseTo(value, 1);
    expect([grown.getParam(13), grown.id]).toEqual([record.getParam(13), record.id]);
});

test("only a victory frees the town", () => {
    startPlayer(20);
    const { trouble } = MissionProxy.instance.getVO(104)!.townVO!;
    battle = openRaid(104);
    battle.setResult(false);
    expect(trouble.v).toBe(1);
    // The hook closes just the battle held last, so the first raid must be closed here before the
    // variable is overwritten.
    closeMission(battle);
    battle = openRaid(104);
    const gold = GoodProxy.instance.getNum(Good.GOLD);
    battle.setResult(true);
    game.run(6000);
    // The trouble object was taken before both raids; opening the second one set it back to 1, so
    // 0 can come from the victory alone.
    expect([trouble.v, game.shows("WIN_REWARD_UI")]).toEqual([0, true]);
    expect(GoodProxy.instance.getNum(Good.GOLD)).toBeGreaterThan(gold);
});
