/*
 * Walks the maze on a board laid out by each test: the path and its price, what happens beside the
 * goal, refusals, buying tickets and the change of layer. openMaze goes through the islands,
 * replaces the board's elements and opens the window; touch then picks a cell, and btnMove starts
 * the walk. Cells are numbered row by row, 16 to a row, and the player starts on cell 40 with 20
 * tickets. Results are read from the dungeon's own data and from what is on the screen.
 */
import type { Container } from "pixi.js";
import { afterEach, expect, test, vi } from "vitest";
import { DxcElementData } from "../../../src/config/campaign/DxcElementData";
import { DefineData } from "../../../src/config/DefineData";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import type { TextID } from "../../../src/core/texts";
import type { Label } from "../../../src/engine/Label";
import { MazeText } from "../../../src/lobby/maze/MazeText";
import type { DXC_FubenVO } from "../../../src/model/fuben/DXC_FubenVO";
import { DxcElementVO } from "../../../src/model/fuben/DxcElementVO";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { EffectManager } from "../../../src/ui/effects/EffectManager";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { watchBattles } from "../../worlds/watchBattles";
import { openHub } from "../fuben/hub";

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

const maze = (): DXC_FubenVO => FubenProxy.instance.getVO(Dungeon.DXC);

/** The board with only these on it: a cell and whether an enemy or a treasure stands there. */
async function openMaze(...elements: [cell: number, kind: "enemy" | "treasure"][]): Promise<void> {
    await openHub(game);
    const layer = maze().curInfo;
    // Enemy and treasure are taken from the layer itself, so that the elements refer to entries
    // that exist in it.
    const enemy = layer.attList[0].id;
    const treasure = layer.layoutList.find(({ type }) => type === 2)!.value;
    // A treasure on cell 74 becomes "74&2&" and its value, an enemy on 76 "76&1&" and its id. The
    // list is replaced before the window opens, so that the board is drawn from it.
    maze().list = elements.map(
        ([cell, kind]) => new DxcElementVO(new DxcElementData(kind === "enemy" ? `${cell}&1&${enemy}` : `${cell}&2&${treasure}`), layer),
    );
    game.tap("地下城");
    await game.until(() => game.shows("DXC_ENTER_UI"), "the maze");
    game.run(1000);
}

/**
 * Turns a cell into a point on the stage: cell 75 is column 11 of row 4, so the tap goes to 690,
 * 354.
 */
const touch = (cell: number): void => tap(game.stage, 30 + 60 * (cell % 16), 114 + 60 * Math.floor(cell / 16));
/**
 * Gives column and row of the figure, rounded down, so it can also be asked in the middle of a
 * step.
 */
const figure = (): number[] => {
    const { x, y } = (game.find("groupPlayer") as Container).children[0];
    return [Math.floor(x / 60), Math.floor(y / 60)];
};

test("a walk costs a ticket a step and leads along the row first; beside its end the treasure comes before the fight", async () => {
    const battles = watchBattles();
    const told = vi.spyOn(EventManager, "dispatchEvent");
    // The goal, 75, lies between the treasure and the first enemy; the enemy on cell 3 is far from
    // it.
    await openMaze([74, "treasure"], [76, "enemy"], [3, "enemy"]);
    touch(75);
    game.tap("btnMove");
    game.run(450);
    // From column 8 of row 2 the figure has done its three steps along the row and none of the two
    // down.
    expect(figure()).toEqual([11, 2]);
    game.run(600);
    // Three steps across and two down leave 15 of 20 tickets. The treasure is taken, and no fight
    // has begun while its reward is on show.
    expect([maze().curNum.v, maze().list[0].isFinish, game.shows("REWARD_GET_UI"), battles.length]).toEqual([15, true, true, 0]);
    expect(told).toHaveBeenCalledWith(EventName.REFRESH_FUBEN);
    game.run(400);
    tap(game.stage, 20, 520);
    expect(battles).toEqual([[103, [maze().list[1]]]]);
    // The stored position is still the start when the fight begins, although the figure has walked
    // to 75.
    expect(maze().curPos).toBe(40);
});

test.each([
    { case: "nobody near", elements: [], text: MazeText.ASK_NOTHING_THERE },
    {
        case: "two enemies near",
        elements: [
            [55, "enemy"],
            [57, "enemy"],
        ],
        text: MazeText.ASK_SEVERAL_ENEMIES,
    },
] satisfies { case: string; elements: [number, "enemy"][]; text: TextID }[])(
    "with $case the player is asked first",
    async ({ elements, text }) => {
        // Cell 3 is not beside the goal 56; its enemy keeps the board from being empty in the case
        // without neighbours.
        await openMaze([3, "enemy"], ...elements);
        touch(56);
        game.tap("btnMove");
        game.run(600);
        expect((game.find("txtInfor") as Label).text).toBe(Lang.load(text));
        game.tap("btnCancel");
        game.run(600);
        // Cancelling costs nothing: all 20 tickets are left, and the position is the start.
        expect([maze().curNum.v, maze().curPos]).toEqual([20, 40]);
    },
);

test("no goal, too few tickets and a cell that is held are refused; more tickets can be bought", async () => {
    const said = vi.spyOn(EffectManager, "addPopLang");
    await openMaze([41, "enemy"]);
    // Cell 44 is at least four steps from the start at 40, one more than three tickets pay for,
    // and 41 is held by the enemy.
    maze().curNum.setv(3);
    game.tap("btnMove");
    touch(41);
    game.tap("btnMove");
    touch(44);
    game.tap("btnMove");
    // who reads an enemy makes no mistake
    expect(said.mock.calls).toEqual([[525], [525, null], [525], [527]]);
    game.tap("btnAdd");
    game.run(600);
    game.tap("btnOK");
    // Bought tickets are added to the three that were left. The 100 is the premium that openHub
    // grants by default.
    expect([maze().curNum.v, GoodProxy.instance.getNum(Good.INGOT)]).toEqual([3 + maze().maxNum, 100 - DefineData.DXC_BUY_NUM.v]);
});

test("with the last of a layer its reward comes, and the next layer", async () => {
    await openMaze([42, "treasure"]);
    touch(41);
    game.tap("btnMove");
    game.run(900);
    tap(game.stage, 20, 520);
    expect(maze().curPos).toBe(41);
    // Counted after the treasure has been taken, so that its content cannot pass for the layer's
    // reward.
    const before = GoodProxy.instance.getNum(Good.INGOT);
    game.run(1300);
    game.tap("btnOK");
    expect([maze().curInfo.id, maze().curPos, maze().percent]).toEqual([2, 40, 0]);
    expect(GoodProxy.instance.getNum(Good.INGOT)).toBeGreaterThan(before);
});
