/*
 * Plays the free help of the errand board: one press must complete the one errand still open and
 * pay for it, and another press must be refused without being counted.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";

let game: Game;

beforeAll(async () => {
    game = await openTown(90);
});
afterAll(() => game.close());
beforeEach(() => settleIn(game, 90));

const INGOT = 1001;
const task = (index: number): GenVO => GenProxy.instance.curList[index];

/** A board of three errands that are hard to finish by chance. */
function setBoard(...progress: number[]): void {
    progress.forEach((points, i) => {
        // Negative points count back from the total: with a total of 10, -2 gives 8.
        task(i).curNum.setv(points < 0 ? task(i).totalNum + points : points);
    });
}

test("free help goes to what is still open, and pays once when it is done", async () => {
    await visit(game, 101);
    // The outer errands are full, so the help can go only to the middle one, which lacks two
    // points.
    for (const i of [0, 2]) task(i).curNum.setv(task(i).totalNum);
    setBoard();
    task(1).curNum.setv(task(1).totalNum - 2);
    press(game, "btnFeel");
    press(game, "btnFunc");
    game.tap("btnCollect");
    await game.until(() => game.shows("REWARD_GET_UI"), "the thanks");
    passRewards(game);
    expect([task(1).curNum.v - task(1).totalNum, task(1).finishNum.v, MarkProxy.instance.getValue(10)]).toEqual([0, 1, 1]);
    expect(answer(game, "btnCollect")).toBe(Lang.load(354));
    expect(MarkProxy.instance.getValue(10)).toBe(1);
});
