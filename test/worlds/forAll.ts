import { afterAll, beforeAll } from "vitest";
import { Game } from "../play";
import { openField } from "./field";
import { openTown } from "./town";

/** The town of a new lord for all tests of a file. */
export const townForAll = (...[floors, settings]: Parameters<typeof openTown>): Game => forAll(game => openTown(floors, settings, game));

/** The game's own units and rules for all tests of a file. */
export const fieldForAll = (): Game => forAll(openField);

function forAll(open: (game: Game) => Promise<unknown>): Game {
    const game = new Game();
    beforeAll(() => open(game));
    afterAll(() => game.close());
    return game;
}
