/*
 * Checks what battles inherit from `AModeBattle`: the choice of heroes, their fielding and the
 * decision about the result. A minimal battle defined here supplies only a field and some enemies.
 * `open` starts a new save, gives the lord his heroes and brings the battle up to the choice; a
 * test goes on from there by touch or with `send`. The result shows in the static
 * `BattleManager.isEnd` and in the windows, mostly after `game.run` has let a frame or two pass.
 */
import { afterEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { RoleFactory } from "../../src/battle/factory/RoleFactory";
import { CampManager } from "../../src/battle/manager/CampManager";
import { HeroManager } from "../../src/battle/manager/HeroManager";
import { ManaManager } from "../../src/battle/manager/ManaManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { BattleTitlePanel } from "../../src/battle/screen/BattleTitlePanel";
import { BattleRoleVO } from "../../src/battle/vo/BattleRoleVO";
import { Location } from "../../src/core/scene/Location";
import { AModeBattle } from "../../src/mode/AModeBattle";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { tap } from "../touch";
import { fieldForAll } from "../worlds/forAll";

const FIELD = [20, 116, 920, 275] as const;

/** A fight of the chosen heroes against a number of foot soldiers. */
class Skirmish extends AModeBattle<number> {
    override initilize(): void {
        super.initilize();
        this.setField(...FIELD);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        this._title = new BattleTitlePanel(this);
        this._title.initilize("");
        this.openChoose(10);
    }

    protected override layoutEnemies(): void {
        // The soldiers take their values from the first enemy row of mission 101. They stand in
        // one spot at the right and do not advance by themselves.
        const record = MissionProxy.instance.getVO(101)!.baseInfo.attArr[0];
        for (let i = 0; i < this._param.data; i++)
            RoleFactory.createRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(record), 900, 200, ConstRole.AI_STAND);
    }

    /**
     * No test here leaves the battle, so there is nothing to return to.
     */
    override handleQuit(): void {}

    /** Fields all heroes. */
    send(): void {
        // Does without touches what confirming the choice does: the window goes first, then the
        // callback gets the heroes in list order. That order decides who uses his skill by
        // himself.
        this._choose!.close();
        this.chooseCallback(HeroManager.instance.list);
    }

    get friends(): readonly BaseRole[] {
        return this._friends;
    }
}

const game = fieldForAll();
let battle: Skirmish;
afterEach(() => {
    battle.destroy();
});

/** The choice among several heroes is open. */
function open(heroes: number): void {
    StoreProxy.instance.startNew();
    const lord = LordProxy.instance.vo;
    // Emptied in place, so whoever holds this list sees the new heroes too. With `heroes` at 2 the
    // lord then has 601 and 602; more than seven are not to be had.
    lord.hero.list.length = 0;
    for (const id of [601, 602, 603, 604, 605, 606, 607].slice(0, heroes)) lord.hero.addNew(new HeroGameVO(id, lord));
    battle = new Skirmish({ location: Location.SLD, data: 1 });
    // Static, so it may still be true from the test before; it has to be reset before the battle
    // starts.
    BattleManager.isEnd = false;
    battle.initilize();
    game.run(600);
}

test("the battle begins with whom the player chose", () => {
    open(2);
    game.run(2000);
    // Nobody is fielded for two seconds and still the battle is not lost: an empty side counts
    // only after the choice.
    expect([battle.friends.length, BattleManager.isEnd]).toEqual([0, false]);
    tap(game.stage, 300, 230);
    game.tap("btnOK");
    game.run(16);
    // The tap hit the second hero of the list, hence index 1; the first, who was not picked, must
    // stay out.
    expect(battle.friends.map(({ vo }) => vo.baseInfo)).toEqual([HeroManager.instance.list[1].vo.roleInfo]);
});

test("from the sixth on heroes use their skills by themselves", () => {
    open(7);
    battle.send();
    expect(battle.friends.map(({ skill }) => skill.open_auto)).toEqual([false, false, false, false, false, true, true]);
    const { left, right } = BattleManager.instance.rect;
    // Heroes begin in the left quarter, with 5 to spare: on a field from 0 to 800 that means x
    // from 0 to 205.
    expect(battle.friends.every(({ x }) => x >= left && x <= left + (right - left) / 4 + 5)).toBe(true);
});

test("when both sides fall at once the player has won, whatever happens later", () => {
    open(1);
    battle.send();
    // Both sides die before any time passes, so the next frame finds them empty together. The loop
    // runs over a copy, since deaths may change the list.
    for (const role of [...CampManager.instance.list]) role.setDirectHurt(1e7);
    game.run(32);
    // A defeat reported after the decision must not open the window of the losers.
    battle.setResult(false);
    expect([BattleManager.isEnd, game.shows("LOSE_UI")]).toEqual([true, false]);
});

test("when all fielded heroes have fallen the battle is lost", () => {
    open(2);
    battle.send();
    for (const role of battle.friends) role.setDirectHurt(1e7);
    game.run(32);
    expect([BattleManager.isEnd, game.shows("LOSE_UI")]).toEqual([true, true]);
});
