import type { Container } from "pixi.js";
import { PhoneItem } from "../../../src/home/phone/PhoneItem";
import type { Game } from "../../play";
import { tap } from "../../touch";

const icons = (node: Container): PhoneItem[] =>
    !node.visible ? [] : node instanceof PhoneItem ? [node] : node.children.flatMap(child => icons(child));

/** The apps that the phone shows now. */
export const apps = (game: Game): number[] => icons(game.stage).map(icon => icon.data!.baseInfo.id);

/** The apps with a red dot. */
export const dots = (game: Game): number[] =>
    icons(game.stage)
        .filter(icon => icon.imgTip.visible)
        .map(icon => icon.data!.baseInfo.id);

/** Takes the phone out in the town. */
export async function openPhone(game: Game): Promise<void> {
    game.tap("btnPhone");
    await game.until(() => game.shows("PHONE_UI"), "the phone");
    game.run(1000);
}

export function openApp(game: Game, id: number): void {
    const icon = icons(game.stage).find(({ data }) => data!.baseInfo.id === id)!;
    const { x, y } = icon.toGlobal({ x: 44, y: 40 });
    tap(game.stage, x, y);
    game.run(300);
}

/** Closes the phone and its open app. */
export function closePhone(game: Game): void {
    tap(game.stage, 899, 51);
    game.run(300);
}

export function passRewards(game: Game): void {
    game.run(1500);
    tap(game.stage, 4, 300);
    game.run(500);
}
