/*
 * Brings a game from its title to the town by way of the news window and registration, writing the
 * lord's state into the shared proxies before the town scene is entered. Entering is a step of its
 * own, so a running game can come back to the town.
 */
import type { Settings } from "../../server/Settings";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import type { SceneStart } from "../../src/core/scene/SceneParam";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { Game } from "../play";
import { register } from "./online";

/** The whole game in its town, as a new lord who has passed some floors of the tower finds it. */
export async function openTown(floors = 0, settings?: Partial<Settings>, game = new Game()): Promise<Game> {
    await game.start(settings);
    await game.until(() => game.shows("NOTICE_UI"), "the title and its news");
    game.tap("btnClose");
    await register("lord0001", "周扛刀");
    StoreProxy.instance.store.nickname = "周<扛>刀";
    // The current floor is one past those passed: 60 floors give 61, none gives 1.
    HellProxy.instance.cur.setv(1 + floors);
    await enterTown(game);
    return game;
}

export async function enterTown(game: Game, start: SceneStart | null = null): Promise<void> {
    SceneManager.willSave = false;
    // Read ahead of the jump, since a game already in town shows HomeUI at once and only a
    // different scene object tells the new town from the old.
    const before = SceneManager.instance.cur;
    void SceneManager.instance.jump(SceneID.HOME, start);
    await game.until(() => game.shows("HomeUI") && SceneManager.instance.cur !== before, "the town");
}
