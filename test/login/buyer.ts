/*
 * Supplies the mall tests with a registered player on a channel whose payments run in a sandbox.
 * openBuyer changes the platform number and the global document for the whole process, so each
 * call needs closeBuyer at the end, and pay works only in between, with the button to buy on the
 * screen.
 */
import type { Container } from "pixi.js";
import { vi } from "vitest";
import { ConstData } from "../../src/core/ConstData";
import { openSdk } from "../../src/platform/standIns";
import { type Game, play } from "../play";
import { register } from "../worlds/online";
import { passRewards, press, tapIn } from "../worlds/window";

/** A new player on the title screen of a channel with test payments. */
export async function openBuyer(account: string, name: string): Promise<Game> {
    // The platform, the document and the SDK have to be in place before play starts the game on
    // them.
    Object.assign(ConstData, { PLATFORM: 2 });
    vi.stubGlobal("document", { addEventListener: () => {}, querySelector: () => null });
    openSdk();
    const game = await play({ payment: "sandbox" });
    await game.until(() => game.shows("NOTICE_UI"), "the title");
    game.tap("btnClose");
    let ready = false;
    // Registering needs running frames, so a flag reports its end while game.until keeps the
    // frames going.
    void register(account, name).then(() => {
        ready = true;
    });
    await game.until(() => ready, "the server");
    return game;
}

export function closeBuyer(game: Game): void {
    game.close();
    ConstData.PLATFORM = 0;
    vi.unstubAllGlobals();
}

/** Pays in the channel's own window and returns to the game. */
export async function pay(game: Game, button: Container): Promise<void> {
    tapIn(game, button);
    await game.until(() => game.shows("CONFIRM_UI"), "the question");
    game.run(300);
    press(game, "btnOK");
    await game.until(() => game.shows("REWARD_GET_UI"), "the grant");
    passRewards(game);
}
