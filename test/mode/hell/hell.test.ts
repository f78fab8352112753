/*
 * Checks how a hell floor begins: where heroes, soldiers and leaders are placed, what happens when
 * a hero refuses, when the guide's finger appears, and how the option for automatic skills reaches
 * a running fight. The tests open a floor through the shared helper and then advance the game by
 * small amounts of time. They share one battle variable, which the hook after each test closes, so
 * a test has to assign it.
 */
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Setting } from "../../../src/config/ids/Setting";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { Layers } from "../../../src/core/Layers";
import type { Battle_Hell } from "../../../src/mode/hell/Battle_Hell";
import { BattleHellParam } from "../../../src/mode/hell/BattleHellParam";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { OptionProxy } from "../../../src/model/option/OptionProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TopText } from "../../../src/ui/effects/TopText";
import { listen } from "../../mission/guide/arrow";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { closeFloor, openFloor } from "./floor";

const game = fieldForAll();
let battle: Battle_Hell;
afterEach(() => {
    closeFloor(battle);
    vi.restoreAllMocks();
});

/** Where the units of a role stand. */
const places = (id: number): number[][] => CampManager.instance.list.filter(({ vo }) => vo.baseInfo.id === id).map(({ x, y }) => [x, y]);

test("heroes lead their soldiers in columns of four; a leader stands in the middle of his block", () => {
    const [hero] = startPlayer(1);
    // Set before the floor is opened, because the places are read straight after opening, without
    // running the game.
    hero.armyNum.setv(9);
    battle = openFloor(2, [404, hero.roleInfo.id]);
    expect(places(hero.roleInfo.id)).toEqual([[289, 190]]);
    // A column keeps its x and goes down in steps of 25: four soldiers at 409 stand at y 150, 175,
    // 200 and 225.
    const column = (x: number, count: number): number[][] => Array.from({ length: count }, (_, i) => [x, 150 + 25 * i]);
    // Nine soldiers fill two columns of four and leave one for the third; the columns are 30
    // apart.
    expect(places(hero.armyVO.baseInfo.id)).toEqual([...column(409, 4), ...column(379, 4), ...column(349, 1)]);
    const { layoutList } = HellProxy.instance.getInfo(2)!;
    // The layout entry with an amount of 1 is taken as the leader, and his expected place is the
    // block's corner from enemyPos plus 140 and 40.
    const leader = layoutList!.find(({ amount }) => amount.v === 1)!;
    const [x, y] = BattleHellParam.enemyPos[leader.index];
    expect(places(leader.roleID.v)).toEqual([[x + 140, y + 40]]);
});

test("who refuses stays away, and with nobody left the floor is lost", () => {
    // The refusal has to be in place before the floor opens, since the team is expected to be
    // empty from then on.
    vi.spyOn(HeroProxy.instance, "checkRefuse").mockReturnValue(true);
    const [hero] = startPlayer(1);
    battle = openFloor(2, [hero.roleInfo.id]);
    game.run(32);
    expect([places(hero.roleInfo.id), BattleManager.isEnd, game.shows("LOSE_UI")]).toEqual([[], true, true]);
    // his refusal, and what the defeat costs
    expect(Layers.topLayer.children.filter(part => part instanceof TopText)).toHaveLength(2);
    // Spied on after the defeat, to show that neither the dialogue nor five more seconds start a
    // fight that is already over.
    const begin = vi.spyOn(battle, "confirmStart");
    listen(game);
    game.run(5000);
    expect(begin).not.toHaveBeenCalled();
});

test("the first floor's finger waits for a hero's skill", () => {
    startPlayer(1);
    battle = openFloor(1, [413]);
    listen(game);
    const finger = (): boolean => game.shows("guideHand");
    battle.confirmStart();
    game.run(400);
    // The finger is still hidden after 400 ms and shown by 600 ms, so its delay lies between the
    // two.
    const before = finger();
    game.run(200);
    expect([before, finger()]).toEqual([false, true]);
    // The finger must vanish within the dispatch itself, as the game is not run again before the
    // check.
    EventManager.dispatchEvent(EventName.RELEASE_HERO_SKILL);
    expect(finger()).toBe(false);
});

test("the option for automatic skills reaches those who fight already", () => {
    startPlayer(1);
    OptionProxy.instance.setOpen(Setting.HELL_AUTO_SKILLS, 0);
    battle = openFloor(1, [413]);
    const automatic = (): boolean[] => CampManager.instance.friendHero.map(({ skill }) => skill.open_auto);
    const before = automatic();
    // The option is written before the event goes out, so that whoever reacts to the event reads
    // the new value.
    OptionProxy.instance.setOpen(Setting.HELL_AUTO_SKILLS, 1);
    EventManager.dispatchEvent(EventName.REFERSH_OPTION, 7);
    // The team has one hero, hence one entry in both lists.
    expect([before, automatic()]).toEqual([[false], [true]]);
});
