/*
 * Checks the places where configuration turns into battle objects: attributes added to a unit,
 * heroes and soldiers built from the player's data, buffs made from their ids, and areas that pick
 * a skill's targets. Each test builds its input in a fresh world, calls one of the factories or
 * utilities and reads the result directly, without letting battle time pass.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import { BattleUtils } from "../../src/battle/factory/BattleUtils";
import { BuffFactory } from "../../src/battle/factory/BuffFactory";
import { RoleFactory } from "../../src/battle/factory/RoleFactory";
import { SkillUtils } from "../../src/battle/factory/SkillUtils";
import { LordManager } from "../../src/battle/manager/LordManager";
import type { BattleVO } from "../../src/battle/vo/BattleVO";
import { BuffInforVO } from "../../src/config/hero/BuffInforVO";
import { SkillInforVO } from "../../src/config/hero/SkillInforVO";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { SkillFactory } from "../../src/skill/SkillFactory";
import type { Arena } from "../worlds/arena";
import { openWorld, put } from "../worlds/battle";

let arena: Arena;
beforeEach(async () => {
    arena = await openWorld();
});
afterEach(() => arena.game.close());

// A percentage is taken from the base value and a flat amount is added as it is. Attribute 14 is
// the exception in this table: a flat 20 leaves extraSPD at 0.
test.each([
    { att: 3, value: 10, isPer: true, read: (vo: BattleVO) => [vo.curHP.v, vo.maxHP.v], becomes: [1050, 1050] },
    { att: 3, value: 10, isPer: false, read: (vo: BattleVO) => [vo.curHP.v, vo.maxHP.v], becomes: [1010, 1010] },
    { att: 4, value: 10, isPer: true, read: (vo: BattleVO) => vo.curATK.v, becomes: 110 },
    { att: 4, value: 7, isPer: false, read: (vo: BattleVO) => vo.curATK.v, becomes: 107 },
    { att: 13, value: 7, isPer: false, read: (vo: BattleVO) => vo.curReMag.v, becomes: 7 },
    { att: 15, value: 20, isPer: true, read: (vo: BattleVO) => vo.curROF.v, becomes: 120 },
    { att: 14, value: 20, isPer: false, read: (vo: BattleVO) => vo.extraSPD.v, becomes: 0 },
])("attribute $att by $value (percent: $isPer)", ({ att, value, isPer, read, becomes }) => {
    const { vo } = put(0, 1, 600, 200);
    // Differs from the current 1000, to show which of them the percentage uses: 10 percent of 500
    // gives 1050, while 10 percent of 1000 would give 1100.
    vo.baseHP.setv(500);
    BattleUtils.addAtt(vo, att, value, isPer);
    expect(read(vo)).toEqual(becomes);
});

test("a hero comes with his skill, a soldier with what he was trained to", () => {
    LordManager.instance.initilize();
    const hero = new HeroGameVO(101, LordProxy.instance.vo);
    const unit = RoleFactory.createHero(0, hero, 600, 200);
    expect([unit.curStatus, unit.skill.list.map(skill => skill.baseInfo.id), unit.move.backP.x]).toEqual([ConstRole.AI_STAND, [101], 600]);
    // This soldier is built while the skill is still untrained and gets none; only the next one,
    // built after the level was set, carries skill 201.
    expect(RoleFactory.createArmy(0, hero.armyVO).skill.list).toEqual([]);
    hero.armyVO.trainSkillVO!.level.setv(2);
    const soldier = RoleFactory.createArmy(0, hero.armyVO);
    expect([soldier.skill.getByID(201)?.level, soldier.searchable]).toEqual([2, false]);
});

test("every buff of the rules has its class", async () => {
    const ids = [...range(100, 133), ...range(200, 226)];
    // Collects every id that yields nothing, so a failure names all the gaps at once.
    const missing = ids.filter(id => !BuffFactory.create(new BuffInforVO({ id })));
    expect(missing).toEqual([]);
    // The number in a class name need not be the buff's id: 125 uses a class named after 107, and
    // 117 the plain BuffObj. An unknown id such as 99 gives no object, and no error.
    expect([117, 125, 99].map(id => BuffFactory.create(new BuffInforVO({ id }))?.constructor.name)).toEqual([
        "BuffObj",
        "Buff107_Crit_Phy_Obj",
        undefined,
    ]);
});

/**
 * Both ends are included, so 100 to 133 makes 34 ids. As a const it may stand below its use only
 * because test bodies run after the whole module is loaded; a table for test.each could not call
 * it up there.
 */
const range = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);

test("a skill's area is twice as wide as high and holds only the units it may touch", () => {
    const skill = SkillFactory.newSkill(new SkillInforVO({ id: 150, name: "", des: "", param_list: "1", unit: "0" }));
    skill.initilize(1, 0, null);
    // Both stand exactly on the edge, which still counts: an area 200 wide reaches 100 to the side
    // but only 50 up or down.
    const [beside, above] = [put(1, 1, 700, 200), put(1, 1, 600, 150)];
    // These three must be left out: one is 60 above the centre, one is a hero, whom this skill may
    // not touch, and one belongs to the skill's own camp.
    put(1, 1, 600, 140);
    put(1, 101, 610, 200);
    put(0, 1, 610, 200);
    const centre = { x: 600, y: 200 };
    expect(SkillUtils.ellipseTargets(skill, centre, 200)).toEqual([beside, above]);
    // A square of 100 reaches 50 each way, so the unit 100 to the side drops out.
    expect(SkillUtils.rectTargets(skill, centre, 100, 100)).toEqual([above]);
    expect(SkillUtils.ellipseFriends(skill, centre, 200)).toHaveLength(1);
});
