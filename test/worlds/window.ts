import type { Container } from "pixi.js";
import { expect } from "vitest";
import { SecondTap } from "../../src/engine/SecondTap";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import type { Game } from "../play";
import { tap } from "../touch";
import { tapMask, textOf } from "./uiGame";

/** Taps a part of a window and lets its effects finish. */
export function press(game: Game, name: string, ms = 500): void {
    game.tap(name);
    game.run(ms);
}

/** A double tap, of which the page may ignore the second one. */
export async function tapTwice(game: Game, name: string): Promise<void> {
    const taps = new SecondTap(game.stage);
    for (const time of [0, 200]) {
        const part = game.find(name)!;
        if (!taps.isStray(time, part.toGlobal({ x: part.width / 2, y: part.height / 2 }))) game.tap(name);
        await game.settle(200);
    }
}

/** Taps a part and returns the toast that appears. */
export function answer(game: Game, name: string): string {
    game.tap(name);
    const text = textOf(game, "txt") ?? "";
    game.run(4000);
    return text;
}

/** Closes the rewards. */
export function passRewards(game: Game): void {
    expect(game.shows("REWARD_GET_UI")).toBe(true);
    game.run(1500);
    tapMask(game);
    game.run(500);
    expect(game.shows("REWARD_GET_UI")).toBe(false);
}

/** Opens a window of the town by its button. */
export async function openWindow(game: Game, button: string, skin: string): Promise<void> {
    game.tap(button);
    await game.until(() => game.shows(skin), skin);
    game.run(1500);
}

/** The entries that a list shows, from the top. */
export function items<T extends Container>(game: Game, type: new (...args: never[]) => T): T[] {
    const found = (node: Container): T[] => (!node.visible ? [] : node instanceof type ? [node] : node.children.flatMap(found));
    return found(game.stage);
}

/** Taps a part of a list's entry. */
export function tapIn(game: Game, part: Container, ms = 500): void {
    const { x, y } = part.toGlobal({ x: part.width / 2, y: part.height / 2 });
    tap(game.stage, x, y);
    game.run(ms);
}

/** The server's date changes to the next day. */
export function nextDay(): void {
    TimeProxy.instance.saveStamp(TimeProxy.instance.cur.stamp + 86_400_000);
}
