import { ActivityTimeBtn } from "../../../src/home/activity/ActivityTimeBtn";
import type { HomeActivityBtn } from "../../../src/home/activity/HomeActivityBtn";
import type { Game } from "../../play";
import { tapIn } from "../../worlds/window";

/** The buttons of the activity column in their order. */
export const column = (game: Game): HomeActivityBtn[] => game.find("groupRight")!.children as HomeActivityBtn[];

/** Touches a button of the column and waits for its window. */
export async function openActivity(game: Game, test: (button: HomeActivityBtn) => boolean, skin: string): Promise<void> {
    tapIn(game, column(game).find(test)!, 100);
    await game.until(() => game.shows(skin), skin);
    game.run(1500);
}

export const activity =
    (id: number) =>
    (button: HomeActivityBtn): boolean =>
        button instanceof ActivityTimeBtn && button.imgBG.source === `ICON_ACTIVITY${id}_png`;
