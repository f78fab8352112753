/*
 * Fights the boss battle without waiting for real blows: nobody attacks, and the tests deal exact
 * damage through setDirectHurt. The battle can end by the clock or by the death of the boss, and
 * both ways lead to a text that names the damage done. Each test gets its battle from fight, which
 * also stores it for the clean-up.
 */
import { afterEach, expect, test } from "vitest";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Lang } from "../../../src/config/Lang";
import { Location } from "../../../src/core/scene/Location";
import { Battle_Boss } from "../../../src/mode/boss/Battle_Boss";
import { Boss_188 } from "../../../src/mode/boss/Boss_188";
import { ModeText } from "../../../src/mode/ModeText";
import { SerBossProxy } from "../../../src/model/boss/SerBossProxy";
import { seed } from "../../worlds/arena";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { textOf } from "../../worlds/uiGame";
import { closeDungeon, type Opened, send } from "../fuben/dungeon";
import { openStory } from "../secret/story";

const game = fieldForAll();
let battle: Opened;
afterEach(() => closeDungeon(battle));

/** The fight has begun; nobody strikes on his own. */
function fight(health: number): Boss_188 {
    startPlayer(45, 10);
    seed(1);
    // The health is set before the battle is opened, so that the boss starts with it.
    SerBossProxy.instance.curHP.setv(health);
    battle = openStory(Battle_Boss as never, Location.BOSS, null);
    send(battle, 10);
    // This reaches only the roles present now; copies of the boss made later are not covered.
    for (const role of CampManager.instance.list) role.bool.attackable = false;
    game.run(5500);
    return CampManager.instance.getList(ConstRole.CAMP_ENEMY).find(role => role instanceof Boss_188) as Boss_188;
}

const told = (): string | undefined => textOf(game, "txtInfor");

test("who lasts two minutes has won, however well the boss is", () => {
    const boss = fight(60_000_000);
    // 5000 is far below the 60 million of health, so only the clock can end this fight.
    boss.setDirectHurt(5000);
    game.run(115_000);
    expect(BattleManager.isEnd).toBe(false);
    game.run(11_000);
    expect([boss.isDead, game.shows("WIN_NONE_UI"), told()]).toEqual([false, false, Lang.load(ModeText.BOSS_DAMAGE, null, 5000)]);
    game.tap("btnOK");
    expect(game.shows("WIN_NONE_UI")).toBe(true);
});

test("a last blow counts in full, hits on his copies do not, and they have to be outlived", () => {
    const boss = fight(1000);
    boss.trigger_fenshen();
    const copy = CampManager.instance.getList(ConstRole.CAMP_ENEMY).find(role => role !== boss)!;
    expect([copy.vo.maxHP.v, copy.curStatus]).toEqual([Math.ceil(0.01 * boss.vo.maxHP.v), ConstRole.AI_STAND]);
    // The boss has 1000 left and is hit for 4000. The text must say 4000: not 1000, which would
    // cut the last blow, and not 4070, which would add the copy's 70.
    copy.setDirectHurt(70);
    boss.setDirectHurt(4000);
    game.run(9000);
    expect([boss.isDead, BattleManager.isEnd]).toEqual([true, false]);
    game.run(6000);
    expect(told()).toBe(Lang.load(ModeText.BOSS_DAMAGE, null, 4000));
});
