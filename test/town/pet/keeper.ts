/*
 * Gives the pet tests a shared town, a controllable random number and short names for taps and
 * texts. keepPets registers the hooks and has to be called at the top level of a test file; game
 * and luck are assigned by those hooks and are usable just inside tests. openPets then starts a
 * new game in the same town for each call and walks to the pet window.
 */
import type { Container } from "pixi.js";
import { afterAll, afterEach, beforeAll, beforeEach, type MockInstance, vi } from "vitest";
import { Random } from "../../../src/engine/Random";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import type { NeedVO } from "../../../src/model/good/NeedVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { PetGameVO } from "../../../src/model/pet/PetGameVO";
import { PetUtils } from "../../../src/model/pet/PetUtils";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Game } from "../../play";
import { tap as touchAt } from "../../touch";
import { give } from "../../worlds/goods";
import { enterTown, openTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { answer, items, press, tapIn } from "../../worlds/window";

export let game: Game;
/** The mocked random numbers. */
export let luck: MockInstance<typeof Random.next>;

/** For all tests of the file: a lord in the town who may keep pets, with a fixed random number. */
export function keepPets(draw: number): void {
    beforeAll(async () => {
        game = await openTown(100);
        // The spy has no implementation of its own, so saves run as usual until a test replaces
        // one call.
        vi.spyOn(StoreProxy.prototype, "saveAwait");
    });
    beforeEach(() => {
        // A fresh spy for each test keeps a draw set in one test from reaching the next.
        luck = vi.spyOn(Random, "next").mockReturnValue(draw);
    });
    afterEach(() => luck.mockRestore());
    afterAll(() => {
        vi.restoreAllMocks();
        game.close();
    });
}

/** The pet window, reached as a player does, with these pets and nothing in the bags. */
export async function openPets(...ids: number[]): Promise<PetGameVO[]> {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(101);
    GoodProxy.instance.list.length = 0;
    const { vo } = LordProxy.instance;
    vo.level.setv(60);
    for (const id of ids) vo.pet.addNew(PetUtils.create(id));
    await enterTown(game);
    // The button may lie outside the visible part of the town, in which case the view is dragged
    // sideways first.
    if (!game.hit("btnPet")) {
        game.drag("scroller", -300, 0);
        await Promise.resolve();
        game.run(1000);
    }
    game.tap("btnPet");
    await game.until(() => game.shows("PetUI"), "the pet window");
    game.run(1000);
    // Returns the lord's own list, not a copy, so tests see pets hatch and leave through it.
    return vo.pet.list;
}

export const tap = (part: string): void => press(game, part);
export const refusal = (part: string): string => answer(game, part);
export const read = (part: string): string | undefined => textOf(game, part);
export const touch = (part: Container): void => tapIn(game, part);
/**
 * The cast lets classes whose constructors take arguments pass to items, which is typed for those
 * without.
 */
export const seen = <T extends Container>(type: new (...args: never[]) => T): T[] => items(game, type as new () => T);
export const pay = (needs: readonly NeedVO[], times = 1): void => {
    for (const { id, amount } of needs) give(id, times * amount);
};

export const settle = (): Promise<void> => game.settle();

/** Closes a page by a tap beside it. */
export function leave(): void {
    touchAt(game.stage, 12, 520);
    game.run(500);
}
