/*
 * Brings a player to the dungeon islands and on into the window of one of them. openHub prepares
 * the tower floor and the goods and then hands over to enterHub, which jumps to the scene. visit
 * expects the islands to be up already.
 */
import { Good } from "../../../src/config/ids/Good";
import { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import type { Game } from "../../play";
import { startPlayer } from "../../worlds/player";

/** A lord of this level, with this much to spend, stands before the islands; all are open to him. */
export async function openHub(game: Game, level = 60, premium = 100): Promise<void> {
    startPlayer(level, 9);
    HellProxy.instance.cur.setv(90);
    GoodProxy.instance.addItem(Good.INGOT, premium, false);
    SceneManager.willSave = false;
    await enterHub(game);
}

export async function enterHub(game: Game): Promise<void> {
    // The islands may be showing already when they are entered again, so only a different scene
    // object ends the wait.
    const before = SceneManager.instance.cur;
    void SceneManager.instance.jump(SceneID.FUBEN);
    await game.until(() => game.shows("SCENE_FUBEN_UI") && SceneManager.instance.cur !== before, "the islands");
    game.run(1200);
}

/** Touches a dungeon's island and waits for its window. */
export async function visit(game: Game, id: number, window: string): Promise<void> {
    const { name } = FubenProxy.instance.getVO(id)!.baseInfo;
    // Islands with an id above 7 are dragged into view before they can be tapped by name.
    if (id > 7) {
        game.drag("scroller", -600, 0);
        game.run(3000);
        await Promise.resolve();
    }
    game.tap(name);
    await game.until(() => game.shows(window), window);
    game.run(300);
}
