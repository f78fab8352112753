import { expect } from "vitest";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Good } from "../../../src/config/ids/Good";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Game } from "../../play";
import { startPlayer } from "../../worlds/player";
import { enterTown, openTown } from "../../worlds/town";

/** An afternoon, when all arenas are open. */
const AFTERNOON = new Date(2030, 0, 5, 15).getTime();

/** The town of a lord with nine heroes, to whom duels and the ladder are open. */
export async function openArenas(): Promise<Game> {
    const game = await openTown(60, { now: () => AFTERNOON });
    newDay();
    expect(await StoreProxy.instance.saveAwait()).toBe(true);
    await enterTown(game);
    game.run(1000);
    return game;
}

/** Resets the lord to his first day. */
export function newDay(premium = 200): void {
    startPlayer(60, 9);
    HellProxy.instance.cur.setv(90);
    StoreProxy.instance.store.nickname = "周扛刀";
    TimeProxy.instance.cur.stamp = AFTERNOON;
    GoodProxy.instance.addItem(Good.INGOT, premium, false);
}

/** Opens the lobby as it is on a first day. */
export async function openLobby(game: Game, enter: () => Promise<void>, view: string): Promise<void> {
    newDay();
    const before = SceneManager.instance.cur;
    await enter();
    await game.until(() => game.shows(view) && SceneManager.instance.cur !== before, view);
    game.run(1500);
}

export const premium = (): number => GoodProxy.instance.getNum(Good.INGOT);

/** Ends the fight by killing all units of a side. */
export function strike(game: Game, camp: number): void {
    for (const role of [...CampManager.instance.getList(camp)]) role.setDirectHurt(1e9);
    game.run(32);
}

/** The close button only appears once the result is reported to the server. */
export async function goBack(game: Game, result: string, lobby: string): Promise<void> {
    await game.until(() => game.shows(result) && game.shows("btnClose"), "the way back");
    game.run(1000);
    game.tap("btnClose");
    await game.until(() => game.shows(lobby), lobby);
    game.run(1500);
}
