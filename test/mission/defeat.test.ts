/*
 * Plays mission 105 to its end, or near it, to check how a battle is lost: the ten-second
 * countdown, the advice on the defeat window and the sounds. The lord owns exactly heroes 601 and
 * 602, so a test decides through send whether somebody is left to follow. Heroes are felled by
 * direct damage or the result is set outright, and then the windows and BattleManager.isEnd are
 * read. Closing the mission and restoring the spies keeps one test from reaching into the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { BattleText } from "../../src/battle/BattleText";
import { HeroManager } from "../../src/battle/manager/HeroManager";
import { Good } from "../../src/config/ids/Good";
import { Setting } from "../../src/config/ids/Setting";
import { Lang } from "../../src/config/Lang";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { SoundManager } from "../../src/core/sound/SoundManager";
import type { BaseMission } from "../../src/mission/BaseMission";
import { DotChecker } from "../../src/model/dot/DotChecker";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { OptionProxy } from "../../src/model/option/OptionProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { TopTextEffect } from "../../src/ui/effects/TopTextEffect";
import { fieldForAll } from "../worlds/forAll";
import { textOf } from "../worlds/uiGame";
import { closeMission, openMission } from "./mission";

const game = fieldForAll();
let battle: BaseMission;
beforeEach(() => {
    const lord = LordProxy.instance.vo;
    // The list is emptied in place and refilled before the mission opens, so the mission starts
    // with these two and nobody else.
    lord.hero.list.length = 0;
    for (const id of [601, 602]) lord.hero.addNew(new HeroGameVO(id, lord));
    battle = openMission(105);
});
afterEach(() => {
    closeMission(battle);
    vi.restoreAllMocks();
});

const countsDown = (): boolean => game.shows("BATTLE_COUNT_UI");

function send(...ids: number[]): void {
    const heroes = ids.map(id => HeroManager.instance.getData(id)!);
    // Heroes are marked with status 1 before the barracks receive them; ids must be among those
    // the lord owns.
    for (const { status } of heroes) status.setv(1);
    battle.barrack.chooseCallback(heroes);
}

test("when the last hero falls another may follow within ten seconds", () => {
    send(601);
    battle.barrack.heroRole[0].setDirectHurt(1e6);
    expect([countsDown(), BattleManager.isEnd]).toEqual([true, false]);
    send(602);
    expect(countsDown()).toBe(false);
    // Index 0 must now mean 602, who came after the fallen 601. With nobody left to send, his fall
    // ends the battle at once, without a second countdown.
    battle.barrack.heroRole[0].setDirectHurt(1e6);
    expect([countsDown(), BattleManager.isEnd, game.shows("LOSE_UI")]).toEqual([false, true, true]);
});

test.each([
    { case: "what can be done", jars: 1, shown: ["btnFunc0", "txtAdvice"] },
    { case: "how to fight, when all is done", jars: 0, shown: ["txtPlay"] },
    { case: "to look at the town's red dots, when there are any", jars: 0, dotted: true, shown: ["txtPlay"] },
])("the defeat advises $case", ({ jars, dotted = false, shown }) => {
    vi.spyOn(DotChecker, "hasNpcDot").mockReturnValue(dotted);
    HellProxy.instance.cur.setv(9);
    LordProxy.instance.vo.level.setv(9);
    // The goods start afresh, so the jar added next is what makes the difference between the first
    // row and the others.
    GoodProxy.instance.startNew();
    if (jars) GoodProxy.instance.addItem(Good.JAR, jars, false);
    send(601, 602);
    for (const hero of battle.barrack.heroRole) hero.setDirectHurt(1e6);
    // Twelve seconds outlast a countdown of ten, so the defeat window is up even if one had
    // started.
    game.run(12_000);
    // Filtering keeps the order of this list, so the names in each row must follow it too.
    expect(["btnFunc0", "btnFunc1", "txtAdvice", "txtPlay"].filter(name => game.shows(name))).toEqual(shown);
    // Without dots one sentence is expected, with dots two, one below the other. Breaks inside the
    // texts become line ends as well, as the label shows them.
    const words = [BattleText.TRAIN_MORE, ...(dotted ? [BattleText.TOWN_WAITS] : [])].map(id => Lang.load(id));
    if (!jars) expect(textOf(game, "txtPlay")).toBe(words.join("<br>").replaceAll("<br>", "\n"));
});

test("nothing is cheered over the sound of a defeat", () => {
    const play = vi.spyOn(SoundManager.audio, "play");
    send(601);
    battle.setResult(false);
    TopTextEffect.instance.create("达成成就");
    // The names are copied before the spy is taken off, so the checks don't depend on what
    // restoring does to its record.
    const sounds = play.mock.calls.map(([name]) => name);
    play.mockRestore();
    expect(sounds).toContain("AUDIO_LOSE");
    expect(sounds).not.toContain("AUDIO_ACHIEVE");
});

test("a wave against empty barracks gives ten seconds too, then all is lost", () => {
    EventManager.dispatchEvent(EventName.WAVE_OUT, 1);
    game.run(9000);
    expect([countsDown(), BattleManager.isEnd]).toEqual([true, false]);
    // Together 11.5 seconds since the wave came out, which is past the ten seconds even if the
    // countdown began a little late.
    game.run(2500);
    expect(BattleManager.isEnd).toBe(true);
});

test("soldiers who win alone end the countdown", () => {
    send(601);
    // Hero 602 is still at home, so this fall starts the countdown that the victory must then
    // remove.
    battle.barrack.heroRole[0].setDirectHurt(1e6);
    battle.setResult(true);
    expect(countsDown()).toBe(false);
});

test("the option for automatic skills reaches those who fight already", () => {
    OptionProxy.instance.setOpen(Setting.AUTO_SKILLS, 0);
    send(601, 602);
    const automatic = (): boolean[] => battle.barrack.heroRole.map(({ skill }) => skill.open_auto);
    expect(automatic()).toEqual([false, false]);
    OptionProxy.instance.setOpen(Setting.AUTO_SKILLS, 1);
    // The option is stored first and announced afterwards, so whoever answers the event finds the
    // new value. The heroes were sent while it was 0.
    EventManager.dispatchEvent(EventName.REFERSH_OPTION, 4);
    expect(automatic()).toEqual([true, true]);
});
