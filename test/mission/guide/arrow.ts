import type { Container } from "pixi.js";
import { MovieClip } from "../../../src/engine/MovieClip";
import type { Game } from "../../play";
import { tap } from "../../touch";

/** From the arrow's origin to its tip. */
const TIP = 50;

/** The visible arrow of a guide, once it has stopped moving. */
export function arrow(game: Game): Container | null {
    game.run(700);
    const search = (node: Container): Container | null => {
        if (!node.visible) return null;
        if (node instanceof MovieClip && node.parent && Math.abs(node.angle) > 899) return node;
        for (const child of node.children) {
            const found = search(child);
            if (found) return found;
        }
        return null;
    };
    return search(game.stage);
}

export function tip(game: Game): { x: number; y: number } {
    const { x, y } = arrow(game)!.toGlobal({ x: TIP, y: 0 });
    return { x, y };
}

/** Taps where the arrow points. */
export function tapTip(game: Game): void {
    const { x, y } = tip(game);
    tap(game.stage, x, y);
    game.run(700);
}

/** Taps through a dialogue. */
export function listen(game: Game): void {
    while (game.shows("DIALOG_UI")) {
        tap(game.stage, 480, 200);
        game.run(300);
    }
}
