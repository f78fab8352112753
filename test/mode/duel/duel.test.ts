/*
 * Plays duels between the player and a rival with the same heroes, and checks the score, the
 * report to the server and the way back. The tests call open, may change the teams, and then call
 * begin, which builds the battle from what the model holds at that time. The report stays
 * unanswered until a test calls reported, so the state before and after the answer can be seen
 * apart.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Counter } from "../../../src/config/ids/Counter";
import { Unit } from "../../../src/config/ids/Role";
import { Location } from "../../../src/core/scene/Location";
import { Battle_Duel } from "../../../src/mode/duel/Battle_Duel";
import { DuelProxy } from "../../../src/model/duel/DuelProxy";
import { DuelRivalVO } from "../../../src/model/duel/DuelRivalVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { strike } from "../../lobby/duel/arenas";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { twin } from "./twin";

const game = fieldForAll();
let battle: Battle_Duel;
let reported: (accepted: boolean) => void;
afterEach(() => {
    battle.destroy();
    vi.restoreAllMocks();
});

/** The player and his twin, with two heroes in each team. */
function open(own: number, theirs: number, closed = false): DuelRivalVO {
    const ids = startPlayer(60, 4).map(({ roleInfo }) => roleInfo.id);
    const [first, second, third, fourth] = ids;
    LordProxy.instance.duelMain = [first, second];
    LordProxy.instance.duelFu = [third, fourth];
    MarkProxy.instance.getVO(Counter.DUEL_SCORE)!.cur.setv(own);
    vi.spyOn(DuelProxy.instance, "isLockTime", "get").mockReturnValue(closed);
    vi.spyOn(DuelProxy.instance, "submitScore").mockReturnValue(
        new Promise(done => {
            reported = done;
        }),
    );
    const rival = new DuelRivalVO();
    rival.value.setv(theirs);
    rival.lordVO = twin();
    rival.loadTeam(DuelProxy.instance.collectTeam([first, second]), rival.teamMain);
    rival.loadTeam(DuelProxy.instance.collectTeam([third, fourth]), rival.teamFu);
    return rival;
}

function begin(rival: DuelRivalVO): void {
    BattleManager.isEnd = false;
    battle = new Battle_Duel({ location: Location.DUEL, data: rival });
    battle.initilize();
}

const units = (camp: number, type: number) =>
    CampManager.instance.getList(camp).filter(({ vo }) => (vo.unitType === Unit.HERO) === (type === Unit.HERO));
const score = (): number => MarkProxy.instance.getValue(Counter.DUEL_SCORE);

test.each([
    { own: 500, theirs: 700, left: 0.6, closed: false, after: 620, why: "a higher rival and losses count" },
    { own: 700, theirs: 500, left: 0.6, closed: false, after: 740, why: "a lower rival brings the least" },
    { own: 500, theirs: 700, left: 0.6, closed: true, after: 500, why: "the arena closed meanwhile" },
])("won at $own against $theirs: $after, as $why", async ({ own, theirs, left, closed, after }) => {
    const rival = open(own, theirs, closed);
    begin(rival);
    game.run(6200);
    for (const { vo } of CampManager.instance.getList(0)) vo.setHP(vo.maxHP.v);
    // The first loop brings the whole team to full health, and this one then leaves each unit the
    // same share, so the team as a whole stands at exactly that share.
    for (const { vo } of CampManager.instance.getList(0)) vo.curHP.setv(vo.maxHP.v * left);
    strike(game, 1);
    // before the cheers, during which the page may be closed
    expect(DuelProxy.instance.submitScore).toHaveBeenCalledTimes(closed ? 0 : 1);
    game.run(4300);
    expect([score(), rival.isWin, MarkProxy.instance.getValue(Counter.DUEL_WINS)]).toEqual([after, true, 1]);
    // In an open arena the button is missing because the report is still unanswered; in a closed
    // one nothing is reported and the way back is there at once.
    expect(game.shows("btnClose")).toBe(closed);
});

test.each([
    [500, 700, 420],
    [30, 10, 10],
    [10, 10, 1],
])("lost at %i against %i: %i; the way back opens though the report was refused", async (own, theirs, after) => {
    const rival = open(own, theirs);
    begin(rival);
    game.run(6200);
    strike(game, 0);
    expect([score(), rival.isFinish, game.shows("btnClose")]).toEqual([after, false, false]);
    reported(false);
    // Handlers of a resolved promise run as microtasks, so the test has to yield before it looks
    // for the button.
    await Promise.resolve();
    await Promise.resolve();
    expect(game.shows("btnClose")).toBe(true);
});

test("when time runs out between equals, the challenger has lost", () => {
    begin(open(500, 500));
    game.run(6200);
    for (const role of CampManager.instance.list) role.bool.attackable = false;
    game.run(44_000);
    // 50.2 seconds have been played by now, and 52.2 at the end; the limit lies between.
    expect(BattleManager.isEnd).toBe(false);
    game.run(2000);
    expect([BattleManager.isEnd, game.shows("BATTLE_DUEL_LOSE_UI")]).toEqual([true, true]);
});

test("a hero named twice stands once, with his soldiers; one who has left leaves his row empty", () => {
    const rival = open(500, 500);
    const lord = LordProxy.instance;
    const [first, second] = lord.duelMain;
    // Rows keep their place in the list. The second hero is fourth and stands at 415, while the
    // repeated first and the unknown 999 leave the rows between empty.
    lord.duelMain = [first, first, 999, second];
    lord.duelFu = [first];
    begin(rival);
    expect(units(0, 1).map(({ vo, y }) => [vo.baseInfo.id, y])).toEqual([
        [first, 190],
        [second, 415],
        [first, 190],
    ]);
    // The first hero also stands in duelFu, yet his soldiers are counted once.
    const soldiers = [first, second].reduce((sum, id) => sum + lord.vo.hero.getVO(id)!.armyNum.v, 0);
    expect(units(0, 0).length).toBe(soldiers);
});
