/*
 * Makes goods at the craftsman's and checks that his favour opens a further recipe. The rows are
 * found by walking the stage and touched at their real position, so a tap passes through the same
 * hit testing as a player's.
 */
import type { Container } from "pixi.js";
import { expect, test, vi } from "vitest";
import { Npc } from "../../src/config/ids/Npc";
import { Lang } from "../../src/config/Lang";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { DailyProxy } from "../../src/model/task/DailyProxy";
import { CombineItem } from "../../src/town/craft/CombineItem";
import { TownText } from "../../src/town/TownText";
import { UiText } from "../../src/ui/UiText";
import { tap } from "../touch";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { textOf } from "../worlds/uiGame";
import { answer, press } from "../worlds/window";
import { settleIn, visit } from "./visits";

const game = townForAll(100);

/**
 * A hidden node drops out with everything below it, so rows of closed windows are not found. The
 * order is that of the tree.
 */
const rows = (node: Container = game.stage): CombineItem[] =>
    !node.visible ? [] : node instanceof CombineItem ? [node] : node.children.flatMap(child => rows(child));

function choose(row: CombineItem): void {
    // The point lies inside the row and is turned into stage coordinates, as tap expects.
    const { x, y } = row.toGlobal({ x: 100, y: 30 });
    tap(game.stage, x, y);
    game.run(300);
}

test("goods are made one by one, by five, or as long as the materials last", async () => {
    await settleIn(game, 100);
    await visit(game, 201);
    game.press("btnOne");
    game.release("btnOne");
    expect(rows()[0].selected).toBe(false);
    const { id, needList } = rows()[3].data;
    choose(rows()[3]);
    // With nothing in the bags, the first material of the recipe is the one named.
    expect(answer(game, "btnOne")).toBe(Lang.load(UiText.LACK, null, needList[0].baseInfo.name));
    // Material for nine goods is used up as 1, then 5, then the remaining 3.
    for (const need of needList) GoodProxy.instance.addItem(need.id, 9 * need.amount, false);
    const task = vi.spyOn(DailyProxy.instance, "addProcss");
    press(game, "btnTab1");
    press(game, "btnOne");
    expect(own(id)).toBe(1);
    press(game, "btnFive", 3000);
    expect(own(id)).toBe(6);
    press(game, "btnAll");
    // Making all asks first, so the count is still 6.
    expect([own(id), textOf(game, "txtInfor")]).toEqual([6, Lang.load(TownText.ASK_MAKE_ALL)]);
    press(game, "btnOK");
    // Nine goods give three calls with 11: the task advances once per order, not per piece.
    expect([own(id), ...needList.map(need => own(need.id)), task.mock.calls]).toEqual([9, 0, 0, [[11], [11], [11]]]);
});

test("the craftsman shows his best recipes to friends", async () => {
    await settleIn(game, 100);
    const craftsman = LordProxy.instance.vo.npc.getVO(Npc.CRAFT)!;
    const favour = craftsman.feelList.find(({ funcType }) => funcType === 14)!;
    const sees = async (id: number): Promise<boolean> => {
        // The label lets drag find the row; pulling it up by 300 brings lower recipes into view
        // before they are searched.
        rows()[0].label = "first";
        game.drag("first", 0, -300);
        await Promise.resolve();
        game.run(1000);
        return rows().some(({ data }) => data.id === id);
    };
    await visit(game, 201);
    expect(await sees(favour.funcArg[0].v)).toBe(false);
    // Reaching needFeel exactly is enough to open the recipe.
    craftsman.value.setv(favour.needFeel);
    press(game, "btnFeel");
    press(game, "btnFunc");
    expect(await sees(favour.funcArg[0].v)).toBe(true);
});
