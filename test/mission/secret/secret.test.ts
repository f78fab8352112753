/*
 * Finds the hidden stars of the map and the town in the display tree, taps them like a player, and
 * checks the record, the goods and the open windows. The tree is searched anew at each lookup, so
 * a star that has been removed comes back as undefined.
 */
import { type Container, EventBoundary } from "pixi.js";
import { afterEach, expect, test, vi } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import type { HomeUI } from "../../../src/home/HomeUI";
import type { SecretBoxUI } from "../../../src/mission/secret/SecretBoxUI";
import { SecretItem } from "../../../src/mission/secret/SecretItem";
import { SecretProxy } from "../../../src/model/campaign/SecretProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { tap, touch } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { enterTown } from "../../worlds/town";
import { enterMap, openMap } from "../world/map";

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

function stars(node = game.stage): SecretItem[] {
    // Depth first; the search does not go below a star it has found.
    return node instanceof SecretItem ? [node] : node.children.flatMap(child => stars(child as typeof node));
}
const star = (id: number): SecretItem | undefined => stars().find(({ data }) => data.baseInfo.id === id);

/** Waits until the star is visible, and taps it. */
function touchStar(id: number): void {
    // The star must exist here. It is given 15 seconds of game time to appear, and its position is
    // read only after that, just before the tap.
    const one = star(id)!;
    for (let ms = 0; ms < 15_000 && !one.visible; ms += 16) game.run(16);
    game.run(400);
    const { x, y } = one.getGlobalPosition();
    tap(game.stage, x, y);
    game.run(200);
}

/** The node that a touch at this position hits. */
function touched(x: number, y: number): Container | null {
    touch(game.stage, "pointermove", x, y);
    // Pixi's own hit test answers with the node that would get the event, so a star covered by
    // another interactive node is not returned.
    return new EventBoundary(game.stage).hitTest(x, y);
}

function listen(): void {
    while (game.shows("DIALOG_UI")) {
        tap(game.stage, 480, 200);
        game.run(300);
    }
}

test("a star on the map twinkles now and then, and gives its present once", async () => {
    await openMap(game, { 101: 1 });
    const found = SecretProxy.instance.getVO(191)!;
    const { x, y } = star(191)!.getGlobalPosition();
    // Tapped while invisible, the star must give nothing; the ingots are counted only after this
    // vain tap.
    tap(game.stage, x, y);
    expect([star(191)!.visible, found.isComplete]).toEqual([false, false]);
    const before = GoodProxy.instance.getNum(Good.INGOT);
    touchStar(191);
    expect(star(191)).toBeUndefined();
    listen();
    expect([found.isComplete, GoodProxy.instance.getNum(Good.INGOT) > before, game.shows("REWARD_GET_UI")]).toEqual([true, true, true]);
    tap(game.stage, 4, 536);
    // Entering again builds the stars from the record, which shows that 191 is gone for good and
    // not just taken off the display.
    await enterMap(game);
    expect(stars().map(({ data }) => data.baseInfo.id)).toEqual([192]);
});

test("three locks stopped in their gaps open a box; a miss leaves it for another try", async () => {
    await openMap(game, {}, 4);
    const found = SecretProxy.instance.getVO(491)!;
    const box = (): SecretBoxUI => game.find("SecretBoxUI") as SecretBoxUI;
    const stop = (inside: boolean): void => {
        // `curItem` is read in each round because it changes from lock to lock. The tap follows at
        // once, before the lock can move on.
        while (box().curItem!.isPosition !== inside) game.run(16);
        tap(game.stage, 480, 400);
    };
    touchStar(491);
    listen();
    stop(true);
    // One hit and then a miss closes the box. The hit is not kept: the next try needs all three
    // again.
    stop(false);
    game.run(500);
    expect([game.shows("SECRET_BOX_UI"), found.isComplete]).toEqual([false, false]);
    touchStar(491);
    listen();
    for (let lock = 0; lock < 3; lock++) stop(true);
    expect([found.isComplete, game.shows("REWARD_GET_UI"), game.shows("SECRET_BOX_UI")]).toEqual([true, true, false]);
    game.run(300);
    expect(star(491)).toBeUndefined();
    tap(game.stage, 4, 536);
    game.run(500);
});

test("every star in town can be reached by a finger", async () => {
    // Marks all secrets as not found, so that the town shows its full set.
    for (const { status } of SecretProxy.instance.list) status.setv(0);
    await enterTown(game);
    const { scroller } = game.find("HomeUI") as HomeUI;
    const hidden = stars().filter(one => {
        one.reset();
        // One scroll position where the star itself is hit is enough; a star counts as hidden only
        // if it fails at all three.
        return ![0, 90, scroller.maxH].some(scroll => {
            scroller.scrollH = scroll;
            const { x, y } = one.getGlobalPosition();
            return touched(x, y) === one;
        });
    });
    // The count of 3 keeps the test from passing with no stars at all.
    expect([stars().length, hidden.map(({ data }) => data.baseInfo.id)]).toEqual([3, []]);
});
