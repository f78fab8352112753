/*
 * Plays the quiz from its island to its reward and checks when answers count, what is marked and
 * which reward is drawn. enter opens the game through the windows, and answer taps a right or
 * wrong slot by looking up where it currently stands. Timing matters throughout: a question takes
 * answers only after a short wait, and the right one is marked later than a wrong choice. The rule
 * that turns a score into a drop is tested apart, on a panel without a game.
 */
import type { Container } from "pixi.js";
import { afterEach, expect, test, vi } from "vitest";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import type { Label } from "../../../src/engine/Label";
import type { SzqrGameItem } from "../../../src/lobby/quiz/SzqrGameItem";
import { SzqrGamePanel } from "../../../src/lobby/quiz/SzqrGamePanel";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import type { SZQR_FubenVO } from "../../../src/model/fuben/SZQR_FubenVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { openHub, visit } from "../fuben/hub";

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

const quiz = (): SZQR_FubenVO => FubenProxy.instance.getVO(Dungeon.SZQR);
/**
 * Hidden slots are left out, so the index in this list is the place on the screen that answer
 * counts with.
 */
const slots = (): SzqrGameItem[] => (game.find("groupItem") as Container).children.filter(one => one.visible) as SzqrGameItem[];
const shown = (): boolean[] => slots().map(({ txtResult }) => txtResult.visible);

function answer(right: boolean): void {
    const place = slots().findIndex(slot => slot.isRight === right);
    // Slots are 63 apart, the first at 180: the third, place 2, is tapped at 306.
    tap(game.stage, 480, 180 + 63 * place);
}

async function enter(): Promise<void> {
    await openHub(game);
    await visit(game, 2, "SZQR_ENTER_UI");
    game.tap("btnEnter");
    game.run(300);
    game.tap("btnOK");
}

test("answers count only while the time runs; a wrong one and none at all show the right one a second later", async () => {
    await enter();
    // Too early: the question does not take answers yet, so nothing is marked.
    answer(true);
    expect(shown()).not.toContain(true);
    game.run(400);
    answer(false);
    // The wrong choice is marked at once, and the right one joins it within the next 1200 ms.
    expect(shown().filter(Boolean).length).toBe(1);
    game.run(1200);
    expect(shown().filter(Boolean).length).toBe(2);
    game.tap("btnNext");
    // The second question is left unanswered. Its time runs out first, and then the right slot
    // alone is marked and the way on opens.
    game.run(15_000);
    expect(game.shows("btnNext")).toBe(false);
    game.run(2000);
    expect([
        game.shows("btnNext"),
        slots()
            .filter(({ txtResult }) => txtResult.visible)
            .map(({ isRight }) => isRight),
    ]).toEqual([true, [true]]);
});

test("ten questions, none twice, one reward by the right answers, saved before it is shown", async () => {
    const save = vi.spyOn(StoreProxy.instance, "saveAwait");
    const rows = vi.spyOn(ConfigGame.instance, "find");
    await enter();
    const questions = new Set<string>();
    for (let number = 0; number < 10; number++) {
        game.run(400);
        // The heading with the question's number is cut off; otherwise a repeated question would
        // count as a new one.
        questions.add((game.find("txtQuestion") as Label).text.replace(/^.*题：/s, ""));
        // Numbers 0 to 7 are answered rightly and 8 and 9 wrongly, a score of 8, which brings drop
        // 4 and so argument 4 below.
        answer(number < 8);
        game.run(1200);
        if (number < 9) game.tap("btnNext");
    }
    await game.settle(300);
    expect([questions.size, save.mock.calls.length]).toEqual([10, 1]);
    expect(rows).toHaveBeenCalledWith("drop", quiz().baseInfo.getArg(4));
    game.tap("btnOK");
    game.run(500);
    expect([game.shows("REWARD_GET_UI"), game.shows("SZQR_GAME_UI"), GoodProxy.instance.getNum(Good.MANUSCRIPT) > 0]).toEqual([
        true,
        false,
        true,
    ]);
    tap(game.stage, 20, 520);
    game.tap("btnEnter");
    game.run(300);
    // The one entry is used up, so the second tap on the button starts no game.
    expect([quiz().leftEnterNum, game.shows("SZQR_GAME_UI")]).toEqual([0, false]);
});

// The drop is half the score, rounded down, but at least 1: 9 gives 4, and 0 still gives 1.
test.each([
    [0, 1],
    [3, 1],
    [4, 2],
    [5, 2],
    [6, 3],
    [8, 4],
    [9, 4],
    [10, 5],
])("%i right answers bring drop %i", (score, drop) => {
    const panel = new SzqrGamePanel(null!);
    // The score is put in from outside, as no question is played here.
    Object.assign(panel, { score });
    expect(panel.dropIndex).toBe(drop);
    panel.destroy();
});
