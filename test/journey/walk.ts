import { read } from "../login/read";
import { arrow, tip } from "../mission/guide/arrow";
import type { Game } from "../play";
import { tap } from "../touch";

/** Waits until a view is shown and its animations have ended. */
export async function arrive(game: Game, view: string): Promise<void> {
    await game.until(() => game.shows(view), view);
    game.run(1000);
}

export const PASSWORD = "secret-1";

/** Taps parts in this order, each as soon as it can be reached. */
export async function press(game: Game, ...parts: string[]): Promise<void> {
    for (const name of parts) {
        await game.until(() => isFree(game, name), `${name} under the finger`);
        game.tap(name);
        game.run(500);
    }
}

/** Whether a part is visible and not covered. */
export function isFree(game: Game, name: string): boolean {
    const part = game.find(name);
    let hit = part && game.hit(name);
    while (hit && hit !== part) hit = hit.parent;
    return hit !== null;
}

/** From an empty address through the prologue into the town. */
export async function register(game: Game, name: string, lord: string): Promise<void> {
    await arrive(game, "NOTICE_UI");
    await press(game, "btnClose", "btnAgree", "btnEnter", "btnAccount", "btnReg");
    for (const [field, text] of Object.entries({ txtName: name, txtPwd0: PASSWORD, txtPwd1: PASSWORD })) game.type(field, text);
    game.tap("btnOK");
    await arrive(game, "CONFIRM_UI");
    await press(game, "btnOK", "btnEnter");
    await arrive(game, "NAME_CREATE_UI");
    game.type("txtInput", lord);
    game.tap("btnOK");
    await follow(game, "HomeUI");
}

/** Plays like a new player until a view is shown: taps through dialogues and follows the arrow. */
export async function follow(game: Game, view: string): Promise<void> {
    const end = performance.now() + 10_000;
    while (!game.shows(view)) {
        if (performance.now() > end) throw new Error(`the way to ${view} is lost:\n${read(game)}`);
        if (game.shows("DIALOG_UI")) tap(game.stage, 480, 200);
        else if (game.shows("BATTLE_CHOOSE_UI")) await sendFirst(game);
        else if (game.shows("CONFIRM_UI")) await press(game, "btnOK");
        else if (["UNLOCK_SHOW_UI", "REWARD_GET_UI", "TIP_PAPER_UI"].some(name => game.shows(name))) tap(game.stage, 480, 500);
        else if (arrow(game)) await obey(game);
        await new Promise(done => setTimeout(done));
        game.run(300);
    }
    game.run(1000);
}

/** Closes the windows of a victory. */
export async function celebrate(game: Game, view: string): Promise<void> {
    await arrive(game, view);
    game.run(3000);
    if (game.shows("REWARD_GET_UI")) tap(game.stage, 480, 300);
    game.run(600);
    await press(game, "btnClose");
}

/** From the town through the first floor and the first mission to the second general; `win` ends each battle. */
export async function winGeneral(game: Game, win: (view: string) => Promise<void>): Promise<void> {
    await follow(game, "HellUI");
    await follow(game, "BATTLE_FIVE_UI");
    await win("WIN_HELL_UI");
    await follow(game, "MISSION_ENTER_UI");
    await press(game, "btnEnter");
    await follow(game, "BATTLE_GATHER_UI");
    await win("WIN_MISSION_UI");
    await follow(game, "BATTLE_CAPTURE_UI");
    while (game.shows("DIALOG_UI") || game.shows("TIP_PAPER_UI")) {
        tap(game.stage, 480, 500);
        game.run(600);
    }
    await press(game, "btnAdvise");
    await follow(game, "WorldUI");
}

/** Taps where the arrow points, and waits until something has changed. */
async function obey(game: Game): Promise<void> {
    const place = tip(game);
    const before = read(game);
    tap(game.stage, place.x, place.y);
    await game.until(
        () => read(game) !== before || !arrow(game) || tip(game).x !== place.x,
        `what the arrow at ${place.x}, ${place.y} promises`,
    );
}

/** Sends the first hero of the list to the barracks. */
async function sendFirst(game: Game): Promise<void> {
    game.run(600);
    tap(game.stage, 300, 150);
    await press(game, "btnOK");
}
