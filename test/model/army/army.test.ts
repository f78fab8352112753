/*
 * Checks how a hero's soldiers get their attributes and when their training may go up. The helper
 * builds a hero for the lord, and the tests change levels, points and gold on it and read the
 * result. Attributes are worked out by updateAtt, which the tests call after a change and before
 * they read them.
 */
import { beforeEach, expect, test } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import type { ArmyGameVO } from "../../../src/model/army/ArmyGameVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { startModel } from "../../worlds/model";

beforeEach(() => startModel());

function troop(level: number): ArmyGameVO {
    const hero = new HeroGameVO(101, LordProxy.instance.vo);
    hero.level.setv(level);
    hero.armyVO.updateAtt();
    return hero.armyVO;
}

test("soldiers grow with the hero's level and their training", () => {
    const army = troop(3);
    expect([army.hp.v, army.attack.v, army.defend_phy.v, army.miss.v, army.rof.v]).toEqual([37, 6, 4, 5, 90]);
    expect(army.trainArr.map(train => train.baseInfo.id)).toEqual([3, 1, 2]);
    army.loadData = "1&2|2&1|99&1";
    army.updateAtt();
    // 37 and 10 flat, then 20 percent; a chance grows by points.
    expect([army.hp.v, army.crit_phy.v]).toEqual([56.4, 7]);
    expect(army.saveData).toBe("1&2|2&1");
});

test("training needs points, goods and a next level", () => {
    const army = troop(20);
    const train = army.getTrain(1)!;
    expect(army.canUpgrade).toBe(false);
    GoodProxy.instance.addItem(Good.GOLD, 10, false);
    expect(train.canUpgrade).toBe(true);
    // From level 1 on gold alone is not enough: 100 more leave canUpgrade false until the hero has
    // points.
    train.level.setv(1);
    GoodProxy.instance.addItem(Good.GOLD, 100, false);
    expect(train.canUpgrade).toBe(false);
    army.owner.curDot.setv(2);
    expect(train.canUpgrade).toBe(true);
    // Points and gold are still there, so what stops the training at level 2 is the lack of a next
    // level.
    train.level.setv(2);
    expect(train.canUpgrade).toBe(false);
    army.resetTrain();
    expect([army.owner.curDot.v, army.hasTrained, army.saveData]).toEqual([20, false, ""]);
});
