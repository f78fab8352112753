/*
 * Plays the ambush on a simulated stage and checks its rules: heroes on stands, guards in towns,
 * enemies on their path, loot, medicines, silks and the end of a level. Each test starts a player
 * and keeps its battle in the shared `battle`, most often through `open`. Actions then go in as
 * touches and button taps or as direct calls on roles, and `game.run` lets simulated milliseconds
 * pass so that the battle and its windows can react. Managers and proxies are reached as
 * singletons, so the hook after each test closes the battle and undoes the spies before the next
 * test begins.
 */
import type { PointData } from "pixi.js";
import { afterEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { RoleFactory } from "../../../src/battle/factory/RoleFactory";
import { GatherManager } from "../../../src/battle/gather/GatherManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { ScrollManager } from "../../../src/battle/manager/ScrollManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { BattleRoleVO } from "../../../src/battle/vo/BattleRoleVO";
import { HurtData } from "../../../src/battle/vo/HurtData";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import { GameCore } from "../../../src/core/GameCore";
import { Location } from "../../../src/core/scene/Location";
import { MathUtils } from "../../../src/core/utils/MathUtils";
import type { Label } from "../../../src/engine/Label";
import { Battle_Guide_FJZ } from "../../../src/mode/fjz/Battle_Guide_FJZ";
import { Fjz_BagManager } from "../../../src/mode/fjz/Fjz_BagManager";
import type { Fjz_Stand_Item } from "../../../src/mode/fjz/Fjz_Stand_Item";
import { FjzGoodVO } from "../../../src/mode/fjz/FjzGoodVO";
import { TD_Enemy } from "../../../src/mode/fjz/TD_Enemy";
import type { TD_Hero } from "../../../src/mode/fjz/TD_Hero";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { EffectManager } from "../../../src/ui/effects/EffectManager";
import { tap } from "../../touch";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { type Ambush, closeAmbush, openAmbush, playAmbush, sendTo } from "./ambush";

const game = fieldForAll();
let battle: Ambush;
afterEach(() => {
    closeAmbush(battle);
    vi.restoreAllMocks();
});

/** The ambush before its first wave; the lord has nine heroes. */
function open(level = 2): void {
    startPlayer(60, 9);
    // The saved progress gets the level that is played, so a test can tell the results apart: a
    // defeat on level 2 leaves 2, a victory on level 1 makes it 2.
    FubenProxy.instance.getVO(Dungeon.FJZ).cur.setv(level);
    battle = openAmbush(level);
}

/** Touches a place of the field. */
function touch({ x, y }: PointData): void {
    // Places of the field become places of the stage by adding the scroll position; only x is
    // shifted.
    tap(game.stage, x + ScrollManager.instance.position, y);
    game.run(800);
}

/** A visible place for a hero. */
const stand = (): Fjz_Stand_Item => battle._stand.list.find(({ x }) => x > 600 && x < 1200)!;
/**
 * Moves from the corner of a stand into its area: (700, 200) becomes (725, 220).
 */
const middle = ({ x, y }: PointData): PointData => ({ x: x + 25, y: y + 20 });
/**
 * The row gives the kind of good; the value is set by hand, so that a test knows exactly what
 * effect to expect.
 */
const goods = (row: number, value: number): FjzGoodVO => {
    const good = new FjzGoodVO(ConfigGame.instance.dict.fuben_fjzbag.find(({ id }) => id === row)!);
    good.value.setv(value);
    return good;
};

/**
 * Goes past the touch and the choice window. A second call would aim at the same stand, as `stand`
 * does not look whether it is taken.
 */
function place(): TD_Hero {
    const post = stand();
    sendTo(battle._stand, post);
    game.run(600);
    return post.hero!;
}

/** An enemy on its way to the first town, a few steps before it. */
function enemy(attack = 10, way = 40): TD_Enemy {
    const vo = new BattleRoleVO(battle.info.attArr[0]);
    // The base value has to be in place before `updateAll` works out the rest from it.
    vo.baseATK.setv(attack);
    vo.updateAll();
    const [town] = battle._town.list;
    const role = new TD_Enemy(vo, town.id);
    // A level walk from the left: with a town at x 500 and the default of 40 he starts at 460.
    role.setPath([
        { x: town.x - way, y: town.y },
        { x: town.x, y: town.y },
    ]);
    // He is built directly and not by the factory, so he has to be entered in the camp list by
    // hand.
    CampManager.instance.add(role);
    return role;
}

/**
 * Cannot miss and takes only one point, so the struck role lives on and the test sees just its
 * reaction to the owner of the blow.
 */
const hit = (owner: BaseRole): HurtData => {
    const packet = new HurtData(owner);
    packet.noMiss = true;
    packet.value.setv(1);
    return packet;
};

/** Random events with a chance above 50 % happen, others do not. */
const likely = () => vi.spyOn(MathUtils, "checkOdds").mockImplementation(percent => percent > 50);

test("a touch on a stand puts a hero there for wood and ore; the same touch opens his window then", () => {
    open();
    const post = middle(stand());
    touch(post);
    expect(game.shows("BATTLE_CHOOSE_UI")).toBe(true);
    // The tap picks a hero in the choice window, the button confirms him.
    tap(game.stage, 300, 150);
    game.tap("btnOK");
    game.run(100);
    const { wood, mine } = GatherManager.instance;
    expect([wood.v, mine.v, CampManager.instance.friendHero.length]).toEqual([400, 280, 1]);
    touch(post);
    expect(game.shows("FJZ_HERO_UI")).toBe(true);
    const hero = stand().hero!;
    const health = hero.heroStat.heroVO.hp.v;
    hero.setDirectHurt(100);
    game.tap("btnLevel");
    // The upgrade costs 150 wood and 100 ore (400 to 250, 280 to 180). It raises full health by a
    // fifth and also heals: of 1000 points 900 were left after the hurt, yet 1200 are there now.
    expect([wood.v, mine.v, hero.vo.curHP.v]).toEqual([250, 180, Math.ceil(1.2 * health)]);
    game.tap("btnClose");
    // Less than the 200 which the message marks as lacking, so the choice window must stay shut.
    // The touch goes to another stand, since one with a hero would open the hero's window instead.
    wood.setv(150);
    const said = vi.spyOn(EffectManager, "addPopText");
    touch(middle(battle._stand.list.find(({ hero, x }) => !hero && x > 600 && x < 1200)!));
    expect([game.shows("BATTLE_CHOOSE_UI"), said.mock.lastCall?.[0].includes('"lack">200')]).toEqual([false, true]);
});

test("a town without a guard falls to the first who comes; a guard bears as much as his health", () => {
    open();
    likely();
    const [town] = battle._town.list;
    const guard = sendTo(battle._town, town)!;
    expect(guard.status.v).toBe(4);
    enemy(10);
    game.run(3000);
    // The town's health comes from its guard, rounded down, and one enemy takes his attack from
    // it: 500.7 becomes 500 and then 490. The enemy is used up by this, so nobody is left on the
    // other side.
    expect([town.hp.v, BattleManager.isEnd, CampManager.instance.allEnemyDead]).toEqual([Math.floor(guard.vo.hp.v) - 10, false, true]);
    enemy(1e6);
    game.run(3000);
    // A blow far above the remaining health stops at 0 and does not go below.
    expect([town.hp.v, game.shows("LOSE_UI")]).toEqual([0, true]);
    // `open` overwrites `battle`, and the hook closes only the last one, so the first has to be
    // closed here.
    closeAmbush(battle);
    open();
    enemy(1);
    game.run(3000);
    // Without a guard even an attack of 1 ends the battle. The level stays at 2, as a defeat
    // brings no progress.
    expect([BattleManager.isEnd, Fjz_BagManager.instance.curNum, battle.vo.cur.v]).toEqual([true, 0, 2]);
});

test("an enemy leaves his path for soldiers, not for heroes, and comes back to it", () => {
    open();
    likely();
    // A walk of 400 keeps him on his way while the hero is placed, which alone takes 600 ms.
    const walker = enemy(1, 400);
    game.run(50);
    const hero = place();
    // Keeps the hero from using his skill by himself, which could disturb the walker between the
    // two blows.
    hero.skill.open_auto = false;
    walker.setHurt(hit(hero));
    expect(walker.curStatus).toBe(ConstRole.AI_TD_PATH);
    // Stands 200 to the side, so the walker has to leave his path to reach him.
    const soldier = RoleFactory.createRole(ConstRole.CAMP_FRIEND, new BattleRoleVO(battle.info.attArr[0]), walker.x + 200, walker.y);
    walker.setHurt(hit(soldier));
    expect(walker.curStatus).toBe(ConstRole.AI_TRACK);
    // With his target dead the walker has no reason to track any more; 300 ms are enough for him
    // to notice.
    soldier.setDirectHurt(1e9);
    game.run(300);
    expect(walker.curStatus).toBe(ConstRole.AI_TD_PATH);
});

test("a hero strikes who comes into reach and stays on his stand; when he falls, the stand is gone", () => {
    open();
    const hero = place();
    const { x, y } = hero;
    const target = enemy(1, 40);
    // The path to the town is replaced by one that begins 100 beside the hero. With movement
    // disabled the enemy does not walk on, so he stays a target for the whole three seconds.
    target.setPath([
        { x: x + 100, y },
        { x: x + 101, y: y + 300 },
    ]);
    target.move.disabled = true;
    game.run(3000);
    expect([target.vo.hpPer < 1, hero.x, hero.y]).toEqual([true, x, y]);
    const before = battle._stand.list.length;
    hero.setDirectHurt(1e9);
    game.run(50);
    // The stand itself leaves the list; it is not just free for another hero.
    expect(battle._stand.list.length).toBe(before - 1);
});

test("five heroes wait for the player's word, the others use their skills by themselves", () => {
    open();
    // Plenty of both, so that none of the seven placements can fail for lack of them.
    GatherManager.instance.wood.setv(9999);
    GatherManager.instance.mine.setv(9999);
    const heroes = battle._stand.list.slice(0, 7).map(post => {
        sendTo(battle._stand, post);
        return post.hero!;
    });
    expect(heroes.map(({ skill }) => skill.open_auto)).toEqual([false, false, false, false, false, true, true]);
});

test("the fallen leave what this level has, as long as the bag has room", () => {
    open(1);
    // Every chance succeeds, so the limit of the bag and not luck decides how much is in it.
    vi.spyOn(MathUtils, "checkOdds").mockReturnValue(true);
    const { list } = Fjz_BagManager.instance;
    for (let i = 0; i < 12; i++) enemy().setDirectHurt(1e9);
    game.run(3000);
    expect(list.length).toBe(20);
    expect((game.find("txtBox") as Label).text).toBe("20/20");
    expect(list.every(({ baseInfo }) => baseInfo.openID === 1)).toBe(true);
    const order = list.map(({ baseInfo }) => baseInfo.getArg(0));
    // `sort` works in place, so it gets a copy; sorting `order` itself would compare the list with
    // itself and could not fail.
    expect(order).toEqual([...order].sort((a, b) => a - b));
    game.tap("btnBox");
    game.run(300);
    game.tap("btnRemove");
    game.tap("btnClose");
    expect((game.find("txtBox") as Label).text).toBe("19/20");
});

// `gain` is what the hero must get, which differs from `value` only in row 101: he has three
// slots, and three more would make six, but five is the limit, so he gains two. Row 109 counts in
// per cent of full health: 100 becomes 150.
test.each([
    { row: 101, value: 3, what: "slots for silks, five at most", cell: ({ numSilk }: TD_Hero) => numSilk.v, gain: 2 },
    { row: 103, value: 6, what: "rate of fire", cell: ({ vo }: TD_Hero) => vo.curROF.v, gain: 6 },
    { row: 104, value: 5, what: "critical hits", cell: ({ vo }: TD_Hero) => vo.curCritPhy.v, gain: 5 },
    { row: 105, value: 0.2, what: "critical damage", cell: ({ vo }: TD_Hero) => vo.curBeiPhy.v, gain: 0.2 },
    { row: 108, value: 20, what: "range", cell: ({ vo }: TD_Hero) => vo.curRange.v, gain: 20 },
    { row: 109, value: 50, what: "health, even above the full", cell: ({ vo }: TD_Hero) => Math.round(100 * vo.hpPer), gain: 50 },
])("medicine $row brings $what", ({ row, value, cell, gain }) => {
    open();
    const hero = place();
    // Only the difference is checked later, so the hero's own values do not matter.
    const before = cell(hero);
    Fjz_BagManager.instance.add(goods(row, value));
    touch(hero);
    game.tap("btnUse");
    game.run(300);
    tap(game.stage, 300, 140);
    game.tap("btnOK");
    // Fractions such as 0.2 do not subtract exactly, hence the comparison with a tolerance.
    expect(cell(hero) - before).toBeCloseTo(gain);
    expect(Fjz_BagManager.instance.curNum).toBe(0);
});

test("silks teach skills: a higher level takes the lower's place, others need a free slot", () => {
    open();
    const said = vi.spyOn(EffectManager, "addPopLang");
    const hero = place();
    const skill = ConfigGame.instance.dict.fuben_fjzbag.find(({ id }) => id === 201)!.getArg(0);
    const bag = Fjz_BagManager.instance;
    touch(hero);
    // Works in the hero's window, which was opened once before and stays open for all calls. A
    // refused silk remains in the bag, so the bag is emptied at the end; otherwise the next call
    // might pick the old one.
    const learn = (row: number, level: number): void => {
        bag.add(goods(row, level));
        tap(game.stage, 140, 410);
        game.run(300);
        game.tap("btnAdd");
        game.tap("btnClose");
        // Runs over a copy, because `remove` changes the list during the loop.
        for (const silk of [...bag.list]) bag.remove(silk);
    };
    // Level 2 is learned, the same again is refused, level 1 is refused, and level 3 replaces
    // level 2 in its slot.
    learn(201, 2);
    learn(201, 2);
    learn(201, 1);
    learn(201, 3);
    expect([hero.silkList.length, hero.skill.getByID(skill)?.level]).toEqual([1, 3]);
    learn(202, 1);
    learn(203, 1);
    learn(204, 1);
    // Rows 202 and 203 take the second and third slot, so 204 finds none free. The three messages
    // belong to the three refusals in their order: the same level, a lower level, no slot.
    expect([hero.silkList.length, said.mock.calls.map(([id]) => id)]).toEqual([3, [390, 392, 393]]);
});

test("a victory brings the reward and the next level", () => {
    startPlayer(34, 9);
    FubenProxy.instance.getVO(Dungeon.FJZ).cur.setv(1);
    // First a battle played through, to show that the level can be won; then a new one whose
    // result is set directly, so that only the reward is measured.
    expect(playAmbush(game, 1).won).toBe(true);
    open(1);
    const orders = GoodProxy.instance.getNum(Good.TRAIN_ORDER);
    battle.setResult(true);
    game.run(5000);
    expect([battle.vo.cur.v, GoodProxy.instance.getNum(Good.TRAIN_ORDER) - orders, game.shows("WIN_REWARD_UI")]).toEqual([2, 24, true]);
});

test("the first level rests behind its rules", () => {
    startPlayer(34);
    const data = ConfigGame.instance.dict.fuben_fjz[0];
    // Built by hand, since this level has a battle class of its own; the cast lets the shared hook
    // close it like the others.
    battle = new Battle_Guide_FJZ({ location: Location.FJZ, data }) as unknown as Ambush;
    battle.initilize();
    expect([game.shows("FJZ_HELP_UI"), GameCore.instance.pause_inside]).toEqual([true, true]);
    game.run(500);
    // The tap closes the rules, and that must also release the pause, or the battle would stand
    // still for good.
    tap(game.stage, 20, 300);
    expect([game.shows("FJZ_HELP_UI"), GameCore.instance.pause_inside]).toEqual([false, false]);
});
