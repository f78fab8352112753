/*
 * Brings a new lord with chosen victories to the world map; `enterMap` also works alone, to enter
 * again with the record kept.
 */
import { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Game } from "../../play";

/** A new lord before the world map who has won missions with these stars. */
export async function openMap(game: Game, won: Record<number, number> = {}, area = 1): Promise<void> {
    // Comes first, since the victories are written into the fresh records.
    StoreProxy.instance.startNew();
    for (const [id, stars] of Object.entries(won)) {
        const mission = MissionProxy.instance.getVO(Number(id))!;
        mission.status.setv(1);
        mission.starNum.setv(stars);
    }
    AreaProxy.instance.curWorld = AreaProxy.instance.getVO(area)!;
    await enterMap(game);
}

export async function enterMap(game: Game): Promise<void> {
    SceneManager.willSave = false;
    // On a second entry `WorldUI` is already showing, so only a changed scene proves that the new
    // map stands.
    const before = SceneManager.instance.cur;
    void SceneManager.instance.jump(SceneID.WORLD);
    await game.until(() => game.shows("WorldUI") && SceneManager.instance.cur !== before, "the map");
    game.run(600);
}
