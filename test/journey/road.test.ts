import { afterAll, beforeAll, test } from "vitest";
import { read } from "../login/read";
import { type Game, play } from "../play";
import { arrive, follow } from "./walk";

let game: Game;
beforeAll(async () => {
    game = await play();
});
afterAll(() => game.close());

const t = performance.now();
const lap = (name: string) => console.log(name, Math.round(performance.now() - t));

test("from an empty address to the first town", async () => {
    await arrive(game, "NOTICE_UI");
    game.tap("btnClose");
    game.run(500);
    game.tap("btnAgree");
    game.tap("btnEnter");
    game.run(500);
    game.tap("btnAccount");
    game.run(500);
    game.tap("btnReg");
    game.run(500);
    game.type("txtName", "player01");
    game.type("txtPwd0", "secret1");
    game.type("txtPwd1", "secret1");
    game.tap("btnOK");
    await arrive(game, "CONFIRM_UI");
    game.tap("btnOK");
    game.run(500);
    game.tap("btnEnter");
    await arrive(game, "NAME_CREATE_UI");
    game.type("txtInput", "周扛刀");
    game.tap("btnOK");
    lap("named");
    await follow(game, "HomeUI");
    lap("town");
    await follow(game, "HellUI");
    lap("hell");
    await follow(game, "BATTLE_FIVE_UI");
    lap("led");
    console.log(read(game));
});
