/*
 * Plays the guided missions 101 and 102 with taps and dispatched events, and checks hint text,
 * gather points, pop-up layer and arrow. The tests share `battle`: each one stores the mission it
 * opens there, and `afterEach` closes it. Dialogs are tapped away first, because the hints are
 * read once they are gone. Between steps `game.run` advances the game by a number of milliseconds.
 */
import { afterEach, expect, test } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { GatherManager } from "../../../src/battle/gather/GatherManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { ScrollManager } from "../../../src/battle/manager/ScrollManager";
import { Lang } from "../../../src/config/Lang";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { Layers } from "../../../src/core/Layers";
import type { BaseMission } from "../../../src/mission/BaseMission";
import { Mission_Guide } from "../../../src/mission/guide/Mission_Guide";
import { Mission_Guide_Barrack } from "../../../src/mission/guide/Mission_Guide_Barrack";
import { MissionText } from "../../../src/mission/MissionText";
import { tap } from "../../touch";
import { seed } from "../../worlds/arena";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { textOf } from "../../worlds/uiGame";
import { closeMission, openMission } from "../mission";

const game = fieldForAll();
let battle: BaseMission;
afterEach(() => closeMission(battle));

const lesson = (): string | undefined => textOf(game, "txt");

function listen(): void {
    // One dialog can follow another, so this goes on until none is open. There is no limit on the
    // rounds: it relies on the taps bringing the dialogs to an end.
    while (game.shows("DIALOG_UI")) {
        tap(game.stage, 480, 200);
        game.run(300);
    }
}

/**
 * Checks before each step of 100 ms, so a condition that already holds costs no game time;
 * `wait(20, ...)` makes at most 200 steps. The final expectation turns a timeout into a failed
 * test.
 */
function wait(seconds: number, seen: () => boolean): void {
    for (let ms = 0; ms < 1000 * seconds && !seen(); ms += 100) game.run(100);
    expect(seen()).toBe(true);
}

/** Sends the only hero there is. */
function sendHero(): void {
    game.tap("barrack0");
    game.run(1000);
    tap(game.stage, 300, 150);
    game.tap("btnOK");
    game.run(300);
}

test("a newcomer wins the first battle by doing what the lesson says", () => {
    seed(1);
    startPlayer(1);
    battle = openMission(101, Mission_Guide);
    game.run(200);
    listen();
    expect(lesson()).toBe(Lang.load(MissionText.GUIDE_BARRACK));
    sendHero();
    expect(lesson()).toBe(Lang.load(MissionText.GUIDE_WOOD));
    // enemies appear while he gathers, within the visible part of the field
    expect(CampManager.instance.getList(ConstRole.CAMP_ENEMY).map(({ x }) => x < 960)).toEqual([true]);
    // The rock at x 685 is tapped while the lesson still asks for wood. Eight seconds later the
    // hint must be the same; only the tree at x 466 leads on to the ore.
    tap(game.stage, 685, 330);
    game.run(8000);
    expect(lesson()).toBe(Lang.load(MissionText.GUIDE_WOOD));
    tap(game.stage, 466, 330);
    wait(20, () => lesson() === Lang.load(MissionText.GUIDE_ORE));
    tap(game.stage, 685, 330);
    wait(20, () => game.shows("DIALOG_UI"));
    listen();
    expect(lesson()).toBe(Lang.load(MissionText.GUIDE_TRAIN));
    game.tap("barrack0");
    game.run(1000);
    // for the second soldier
    game.tap("barrack0");
    wait(60, () => game.shows("DIALOG_UI"));
    listen();
    expect(lesson()).toBe(Lang.load(MissionText.GUIDE_WAVE));
    // the time limit of the star only starts after the tutorial
    expect(battle.star!.time).toBeLessThan(1);
    wait(120, () => battle.wave.isFinish);
    expect(game.shows("BATTLE_FIVE_UI")).toBe(true);
    // the player never scrolled, so the camera follows the fight by itself
    expect(ScrollManager.instance.position).toBeLessThan(-100);
    // `isEnd` tells only that the battle is over, not who won, so the living hero checked next is
    // what makes it a victory.
    wait(200, () => BattleManager.isEnd);
    expect(battle.barrack.hasAliveHero).toBe(true);
});

test.each([
    { mission: 101, lesson: Mission_Guide },
    { mission: 102, lesson: Mission_Guide_Barrack },
])("who has gathered before he was told to in $mission finds the tree and the rock full when their turn comes", ({ mission, lesson }) => {
    startPlayer(1);
    battle = openMission(mission, lesson);
    game.run(200);
    listen();
    const { instance: gather } = GatherManager;
    // Walks over a copy, so each point is still visited if `take` changes the list.
    for (const point of [...gather.list]) gather.take(point, point.curNum.v);
    const left = (): number[][] => gather.list.map(({ x, curNum }) => [x, curNum.v]);
    EventManager.dispatchEvent(EventName.BARRACK_HERO_ADD, []);
    // The hero's arrival brings the tree back with its full 200. After 50 are taken, the gain of
    // wood adds the rock with 300 but leaves the tree at 150: a point is filled for its own turn,
    // not again later.
    expect(left()).toEqual([[466, 200]]);
    gather.take(gather.list[0], 50);
    gather.gain(true, 150);
    expect(left()).toEqual([
        [466, 150],
        [685, 300],
    ]);
});

test("a lesson that is left leaves nothing behind", () => {
    startPlayer(1);
    const before = Layers.popLayer.children.length;
    battle = openMission(101, Mission_Guide);
    game.run(200);
    listen();
    expect(Layers.popLayer.children.length).toBeGreaterThan(before);
    // `afterEach` destroys the same battle once more, so `destroy` has to bear a second call.
    battle.destroy();
    // A listener that outlived the battle would answer this event and could add something to the
    // layer again.
    EventManager.dispatchEvent(EventName.BARRACK_HERO_ADD, []);
    expect(Layers.popLayer.children.length).toBe(before);
});

test.each([
    { mine: 0, next: "the ore" },
    { mine: 100, next: "the barrack" },
])("with $mine ore in store the second lesson leads from the wood to $next", ({ mine, next }) => {
    startPlayer(1);
    battle = openMission(102, Mission_Guide_Barrack);
    game.run(200);
    listen();
    game.run(600);
    // Looks the arrow up anew at each call and throws if nothing in the tip layer is visible.
    const arrow = (): number => BattleManager.instance.layer.tip.children.find(({ visible }) => visible)!.x;
    const seen = [arrow()];
    EventManager.dispatchEvent(EventName.BARRACK_HERO_ADD, []);
    game.run(600);
    seen.push(arrow());
    // The stock is set before the gain, since the gain is what makes the lesson choose its next
    // step: with 100 ore in store it skips the rock and points to the barrack.
    GatherManager.instance.mine.setv(mine);
    GatherManager.instance.gain(true, 150);
    game.run(600);
    seen.push(arrow());
    // Keys are the exact x positions of the arrow; any other position gives undefined and fails
    // the comparison.
    const places = { 321: "the barrack", 468: "the wood", 686: "the ore" };
    expect(seen.map(x => places[x as keyof typeof places])).toEqual(["the barrack", "the wood", next]);
});
