/*
 * Checks the frame around a battle: which mode a location and its data lead to, how a result is
 * carried out, and where the field ends. SceneBattle.modeOf gives the mode as a name, which is
 * compared with a table and with the source files that exist. The course of a result is followed
 * with a small battle that notes its steps while the game's clock runs past the delay.
 */
import { expect, test } from "vitest";
import { ABattle } from "../../src/battle/ABattle";
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import { SceneBattle } from "../../src/battle/SceneBattle";
import { GameCore } from "../../src/core/GameCore";
import { Location } from "../../src/core/scene/Location";
import { openArena } from "../worlds/arena";

/**
 * Writes down the steps of a result in the order in which they happen. handleWin and confirmWin
 * run the base's code first and thus keep its effects, while the other steps are replaced by their
 * note.
 */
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

// For a mission, completion and id decide together: 101 has its guide only until it is complete. A
// location that is not known, here 42, falls back to BaseMission whatever its data say.
test.each([
    [Location.MISSION, { isComplete: true, baseInfo: { id: 101 } }, "BaseMission"],
    [Location.MISSION, { isComplete: false, baseInfo: { id: 101 } }, "Mission_Guide"],
    [Location.MISSION, { isComplete: false, baseInfo: { id: 103 } }, "Mission_Guide_Barrack"],
    [Location.MISSION, { isComplete: false, baseInfo: { id: 204 } }, "Mission_First"],
    [Location.HELL, { id: 1 }, "Battle_Hell_Skill_Guide"],
    [Location.HELL, { id: 2 }, "Battle_Hell"],
    [Location.FJZ, { id: 0 }, "Battle_Guide_FJZ"],
    [Location.FJZ, { id: 2 }, "Battle_FJZ"],
    [Location.SECRET_ROOM, null, "Battle_Secret_Room"],
    [42 as Location, { isComplete: false, baseInfo: { id: 101 } }, "BaseMission"],
])("location %i with %o is fought as %s", (location, data, name) => {
    expect(SceneBattle.modeOf({ location, data })).toBe(name);
});

test("every location has a battle of its own", () => {
    const data = { id: 5, isComplete: true };
    const modes = Object.values(Location).map(location => SceneBattle.modeOf({ location, data }));
    // Cuts the folders and the ending from each path, so that a file's bare name can be compared
    // with the name of a mode.
    const files = Object.keys(import.meta.glob("../../src/{mission,mode}/**/*.ts")).map(file => file.replace(/.*\/|\.ts$/g, ""));
    expect(modes.filter(mode => !files.includes(mode))).toEqual([]);
    // A set drops duplicates, so equal sizes mean that no two locations share a mode.
    expect(new Set(modes).size).toBe(modes.length);
});

test("the first result counts; the victory is celebrated after the delay, and leaving frees the game", async () => {
    const arena = await openArena();
    const battle = new TestBattle({ location: Location.MISSION, data: null }, "", 2);
    battle.initilize();
    CampManager.instance.initilize();
    const [friend, enemy] = [arena.add(0, 1, 600, 200), arena.add(1, 1, 1500, 200)];
    let countdown = 0;
    battle.timer.start(1, () => countdown++);
    battle.setResult(true);
    // Comes too late: the result is already fixed, so neither a defeat nor a second finish may be
    // noted.
    battle.setResult(false);
    // The delay is 2 s: after 1900 ms the cheer is still missing, after 300 ms more it has come.
    // The countdown of 1 s never fires, because the result stops the battle's timer.
    arena.game.run(1900);
    expect(battle.said).toEqual(["finish", "win"]);
    arena.game.run(300);
    expect([battle.said, countdown]).toEqual([["finish", "win", "cheer"], 0]);
    expect([friend.curStatus, enemy.curStatus]).toEqual([ConstRole.AI_WIN, ConstRole.AI_IDLE]);
    battle.destroy();
    // The render list outlives the battle, so a battle that stayed in it would go on being updated
    // after its end.
    expect(GameCore.render.pause_list.includes(battle)).toBe(false);
    arena.game.close();
});

test("the field holds whom it is given", async () => {
    const arena = await openArena();
    const field = BattleManager.instance;
    // Values outside are set to the nearer edge, 370 or 1735; a value on the edge stays as it is.
    expect([2000, 0, 1735].map(x => field.keepRectX(x))).toEqual([1735, 370, 1735]);
    expect([50, 500].map(y => field.keepRectY(y))).toEqual([100, 420]);
    arena.game.close();
});
