import { expect, test } from "vitest";
import { ABattle } from "../../src/battle/ABattle";
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import { SceneBattle } from "../../src/battle/SceneBattle";
import { GameCore } from "../../src/core/GameCore";
import { openArena } from "./arena";

class TestBattle extends ABattle {
    readonly said: string[] = [];

    protected override overUpdate(): void {}
    protected override handleFinish(): void {
        this.said.push("finish");
    }
    protected override handleWin(): void {
        super.handleWin();
        this.said.push("win");
    }
    protected override confirmWin(): void {
        super.confirmWin();
        this.said.push("cheer");
    }
    protected override handleLose(): void {
        this.said.push("lose");
    }
}

test.each([
    [1, { isComplete: true, baseInfo: { id: 101 } }, "BaseMission"],
    [1, { isComplete: false, baseInfo: { id: 101 } }, "Mission_Guide"],
    [1, { isComplete: false, baseInfo: { id: 103 } }, "Mission_Guide_Barrack"],
    [1, { isComplete: false, baseInfo: { id: 204 } }, "Mission_First"],
    [7, { id: 1 }, "Battle_Hell_Skill_Guide"],
    [7, { id: 2 }, "Battle_Hell"],
    [102, { id: 0 }, "Battle_Guide_FJZ"],
    [102, { id: 2 }, "Battle_FJZ"],
    [200, null, "Battle_Secret_Room"],
    [42, null, "BaseMission"],
])("location %i with %o is fought as %s", (location, data, name) => {
    expect(SceneBattle.modeOf({ location, data })).toBe(name);
});

test("the first result counts; the victory is celebrated after the delay, and leaving frees the game", async () => {
    const arena = await openArena();
    const battle = new TestBattle({ location: 1, data: null }, "", 2);
    battle.initilize();
    CampManager.instance.initilize();
    const [friend, enemy] = [arena.add(0, 1, 600, 200), arena.add(1, 1, 1500, 200)];
    let countdown = 0;
    battle.timer.start(1, () => countdown++);
    battle.setResult(true);
    battle.setResult(false);
    arena.game.run(1900);
    expect(battle.said).toEqual(["finish", "win"]);
    arena.game.run(300);
    expect([battle.said, countdown]).toEqual([["finish", "win", "cheer"], 0]);
    expect([friend.curStatus, enemy.curStatus]).toEqual([ConstRole.AI_WIN, ConstRole.AI_IDLE]);
    GameCore.instance.pauseInside();
    battle.destroy();
    expect([GameCore.render.pause, GameCore.render.pause_list.includes(battle)]).toEqual([false, false]);
    arena.game.close();
});

test("the field holds whom it is given", async () => {
    const arena = await openArena();
    const field = BattleManager.instance;
    expect([2000, 0, 1735].map(x => field.keepRectX(x))).toEqual([1735, 370, 1735]);
    expect([50, 500].map(y => field.keepRectY(y))).toEqual([100, 420]);
    arena.game.close();
});
