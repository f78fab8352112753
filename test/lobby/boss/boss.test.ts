/*
 * Plays the fight against the server's boss in an online game: his opening hours, the account of
 * an attack, and the chest after his fall. Each test sets the game's clock and then enters through
 * `visit`, so the scene starts out at the wanted time. What the lord has done is read from the
 * counters in MarkProxy and compared with the boss's health. The tests share one lord and move on
 * from day 9 to day 12, so they belong in this order.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Counter } from "../../../src/config/ids/Counter";
import { Lang } from "../../../src/config/Lang";
import { Layers } from "../../../src/core/Layers";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { Fx } from "../../../src/engine/fx";
import { BossText } from "../../../src/lobby/boss/BossText";
import { SerBossProxy } from "../../../src/model/boss/SerBossProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { send } from "../../mode/fuben/dungeon";
import { at } from "../../server/Player";
import { stopServers } from "../../server/start";
import { battleOf, openOnline } from "../../worlds/onlineTown";
import { textOf } from "../../worlds/uiGame";
import { answer, nextDay, passRewards } from "../../worlds/window";

let game: Awaited<ReturnType<typeof openOnline>>;
beforeAll(async () => {
    game = await openOnline("hunter1");
});
afterAll(() => {
    game.close();
    stopServers();
});

const BOSS = SerBossProxy;
const mark = (id: Counter): number => MarkProxy.instance.getValue(id);

async function visit(): Promise<void> {
    // The boss's view may already be open from an earlier visit, so a new scene has to replace the
    // old one before the wait ends.
    const before = SceneManager.instance.cur;
    void BOSS.instance.gotoScene();
    await game.until(() => game.shows("SERBOSS_UI") && SceneManager.instance.cur !== before, "the boss");
    game.run(1000);
}

test.each([
    { hour: 18, minute: 59, says: BossText.HOURS },
    { hour: 19, minute: 0, says: null },
])("at $hour:$minute the way to the boss is open or says why not", async ({ hour, minute, says }) => {
    // `at` takes hour, day and minute, so this is 18:59 or 19:00 on day 9.
    game.clock.now = at(hour, 9, minute);
    await visit();
    const grey = (): number => (game.find("btnEnter") as Fx)._fx!;
    if (says) {
        expect([answer(game, "btnEnter"), grey() > 0]).toEqual([Lang.load(says), true]);
        // One minute turns 18:59 into 19:00, and the button has to lose its grey without the scene
        // being entered again.
        TimeProxy.instance.cur.stamp += 60_000;
        game.run(50);
        expect(grey()).toBe(0);
    } else {
        game.tap("btnEnter");
        await game.until(() => game.shows("BATTLE_CHOOSE_UI"), "the battle");
    }
});

test("an attack costs the boss once what it did, and the lord one of his two", async () => {
    game.clock.now = at(19, 10, 0);
    await visit();
    // Remembered to measure at the end what the boss has really lost.
    const full = BOSS.instance.curHP.v;
    game.tap("btnEnter");
    await game.until(() => game.shows("BATTLE_CHOOSE_UI"), "the battle");
    game.run(500);
    const battle = battleOf();
    send(battle, 3);
    const boss = CampManager.instance.getList(ConstRole.CAMP_ENEMY)[0];
    game.run(4000);
    // The boss stands idle and unhurt for the first four seconds and has to act within the next
    // one and a half.
    expect([boss.curStatus, boss.vo.curHP.v]).toEqual([ConstRole.AI_IDLE, full]);
    game.run(1500);
    expect(boss.curStatus).not.toBe(ConstRole.AI_IDLE);
    // Gives the damage a known size: the pattern below accepts 1,000,000 to 1,099,999, which
    // leaves room for what the heroes add themselves.
    boss.setDirectHurt(1_000_000);
    game.clock.now += 10_000;
    // The lord's own heroes fall, which ends the battle without the boss being beaten.
    for (const hero of battle._friends) hero.setDirectHurt(1e9);
    game.run(1000);
    expect(textOf(game, "txtInfor")).toMatch(/10\d{5}/);
    const damage = Number(/\d+/.exec(textOf(game, "txtInfor")!)![0]);
    // Waited for before the line is broken, so the attack has been counted by then.
    await game.until(() => mark(Counter.BOSS_FIGHTS) === 1, "the server to hear of it");
    game.tap("btnOK");
    game.run(500);

    // Breaks only the request for the boss's state, so the way back fails once after the attack
    // was reported; the second try must not count it again.
    game.browser.broken = /boss_get_status/;
    game.tap("btnClose");
    await game.until(() => game.shows("TIP_KUANG_UI"), "the broken line");
    game.browser.broken = null;
    game.run(3000);
    game.tap("btnClose");
    await game.until(() => game.shows("SERBOSS_UI"), "the boss");
    // The damage shown, the damage counted and the health lost have to be one number, with one
    // fight used.
    expect([mark(Counter.BOSS_DAMAGE), mark(Counter.BOSS_FIGHTS), full - BOSS.instance.curHP.v]).toEqual([damage, 1, damage]);
    // Other lords may stand in the ranking too, so he may be missing from the list if his rank is
    // beyond 10.
    expect(
        BOSS.instance.rankList.some(entry => entry.getExtra(0) === "周扛刀" && entry.score === damage) || BOSS.instance.rankNum > 10,
    ).toBe(true);
    // Lets the save finish before the next test moves the clock to another day.
    await StoreProxy.instance.saveAwait();
});

test("when he has fallen, everybody opens the chest once, and the next day has its own boss", async () => {
    game.clock.now = at(20, 11, 30);
    await visit();
    game.run(1000);
    expect(answer(game, "btnBox")).toBe(Lang.load(BossText.STILL_STANDS));
    // Twenty-five minutes later the boss has fallen without this lord's help, and the chest is
    // open to him all the same.
    game.clock.now = at(20, 11, 55);
    await visit();
    expect([BOSS.instance.curHP.v, answer(game, "btnEnter")]).toEqual([0, Lang.load(BossText.DEFEATED)]);
    game.tap("btnBox");
    passRewards(game);
    // The second tap must neither show rewards nor raise the counter above 1.
    game.tap("btnBox");
    game.run(500);
    expect([mark(Counter.BOSS_CHEST), game.shows("REWARD_GET_UI")]).toEqual([1, false]);

    game.clock.now = at(0, 12, 1);
    // The scene stays open over midnight, so the new boss has to appear without another `visit`.
    nextDay();
    await game.until(() => BOSS.instance.curHP.v > 0 && !Layers.isLocked && game.shows("SERBOSS_UI"), "the next day's boss");
    game.run(1000);
    // The counter is back at 0, yet the chest stays shut, because the new boss still stands.
    expect([mark(Counter.BOSS_CHEST), answer(game, "btnBox")]).toEqual([0, Lang.load(BossText.STILL_STANDS)]);
});
