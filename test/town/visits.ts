/*
 * Tapping helpers that bring a game to an NPC's service in town. settleIn prepares a new game and
 * enters the town; visit then opens a street, touches the NPC and waits until a service page is
 * visible. NPC numbers below 200 mean the tavern, the others the market.
 */
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import type { AStreetUI } from "../../src/town/street/AStreetUI";
import { NpcFuncPanel } from "../../src/town/street/NpcFuncPanel";
import type { Game } from "../play";
import { tap } from "../touch";
import { enterTown } from "../worlds/town";

/** Visits an NPC of the tavern or market from the town, by taps. */
export async function visit(game: Game, npcID: number): Promise<void> {
    await openStreet(game, npcID < 200);
    touchNpc(game, npcID);
    const page = (): boolean => NpcFuncPanel.UI.groupFunc.children.some(child => child instanceof LayoutEUI && child.visible);
    await game.until(() => game.shows("NPC_FUNC_UI") && page(), "the service");
    game.run(500);
}

export async function openStreet(game: Game, tavern: boolean): Promise<void> {
    const button = tavern ? "btnTavern" : "btnMarket";
    // The button may lie outside the view, so the scroller is dragged 300 to the left and given a
    // second to come to rest.
    if (!game.hit(button)) {
        game.drag("scroller", -300, 0);
        await Promise.resolve();
        game.run(1000);
    }
    game.tap(button);
    await game.until(() => game.shows(tavern ? "TavernUI" : "MarketUI"), "the street");
    game.run(500);
}

export function touchNpc(game: Game, npcID: number): void {
    const street = game.find(npcID < 200 ? "TavernUI" : "MarketUI") as AStreetUI;
    // The point (80, 120) is in the NPC's own coordinates; toGlobal makes it hold wherever the
    // street has scrolled.
    const { x, y } = street.npcGroup.getItem(npcID)!.toGlobal({ x: 80, y: 120 });
    tap(game.stage, x, y);
}

/** A new lord in his town who has passed some floors of the tower. */
export async function settleIn(game: Game, floors: number): Promise<void> {
    StoreProxy.instance.startNew();
    // Passing 0 floors stores 1, passing 4 stores 5.
    HellProxy.instance.cur.setv(1 + floors);
    await enterTown(game);
}
