import { read } from "../login/read";
import { arrow, tip } from "../mission/guide/arrow";
import type { Game } from "../play";
import { tap } from "../touch";

/** Waits until a view is there and has stopped moving. */
export async function arrive(game: Game, view: string): Promise<void> {
    await game.until(() => game.shows(view), view);
    game.run(1000);
}

const PASSWORD = "secret-1";

function press(game: Game, ...parts: string[]): void {
    for (const part of parts) {
        game.tap(part);
        game.run(500);
    }
}

/** From an empty address through the prologue into the town. */
export async function register(game: Game, name: string, lord: string): Promise<void> {
    await arrive(game, "NOTICE_UI");
    press(game, "btnClose", "btnAgree", "btnEnter", "btnAccount", "btnReg");
    for (const [field, text] of Object.entries({ txtName: name, txtPwd0: PASSWORD, txtPwd1: PASSWORD })) game.type(field, text);
    game.tap("btnOK");
    await arrive(game, "CONFIRM_UI");
    press(game, "btnOK", "btnEnter");
    await arrive(game, "NAME_CREATE_UI");
    game.type("txtInput", lord);
    game.tap("btnOK");
    await follow(game, "HomeUI");
}

/** From the title, after somebody has left his account. */
export async function login(game: Game, name: string): Promise<void> {
    await game.until(() => game.shows("btnEnter"), "the title");
    game.run(1500);
    if (game.shows("NOTICE_UI")) press(game, "btnClose");
    press(game, "btnAgree", "btnEnter", "btnAccount");
    game.type("txtName", name);
    game.type("txtPwd", PASSWORD);
    game.tap("btnOK");
    await game.until(() => game.shows("btnEnter") && game.hit("btnEnter")?.label === "btnEnter", "the login");
    game.run(500);
    game.tap("btnEnter");
    await arrive(game, "HomeUI");
}

/** Does what a newcomer does until a view is there: reads what is said and goes where the arrow shows. */
export async function follow(game: Game, view: string): Promise<void> {
    const end = performance.now() + 10_000;
    while (!game.shows(view)) {
        if (performance.now() > end) throw new Error(`the way to ${view} is lost:\n${read(game)}`);
        if (game.shows("DIALOG_UI")) tap(game.stage, 480, 200);
        else if (game.shows("BATTLE_CHOOSE_UI")) sendFirst(game);
        else if (game.shows("UNLOCK_SHOW_UI")) tap(game.stage, 480, 300);
        else if (arrow(game)) await obey(game);
        await new Promise(done => setTimeout(done));
        game.run(300);
    }
    game.run(1000);
}

/** Touches the place at which the arrow points; something comes of it, sooner or later. */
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
function sendFirst(game: Game): void {
    tap(game.stage, 300, 150);
    game.tap("btnOK");
}
