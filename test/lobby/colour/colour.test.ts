/*
 * Plays the colour game of a secret against a running server, once to its solution and once past
 * its time limit. Both tests share one online game and the same secret, so play puts its status
 * back to 0 before it enters the scene. The squares are read from the pop layer at each step,
 * because touching one changes what lies there.
 */
import type { Container } from "pixi.js";
import { afterAll, beforeAll, expect, test } from "vitest";
import { Lang } from "../../../src/config/Lang";
import { Layers } from "../../../src/core/Layers";
import { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { SceneGameColor } from "../../../src/lobby/colour/SceneGameColor";
import { LobbyText } from "../../../src/lobby/LobbyText";
import { SceneWorld } from "../../../src/mission/world/SceneWorld";
import { SecretProxy } from "../../../src/model/campaign/SecretProxy";
import type { SecretVO } from "../../../src/model/campaign/SecretVO";
import { HttpProxy } from "../../../src/net/HttpProxy";
import { listenAll } from "../../mode/secret/story";
import type { Game } from "../../play";
import { stopServers } from "../../server/start";
import { tap } from "../../touch";
import { openOnline } from "../../worlds/onlineTown";
import { textOf } from "../../worlds/uiGame";
import { passRewards } from "../../worlds/window";

let game: Game;
beforeAll(async () => {
    game = await openOnline("painter");
});
afterAll(() => {
    game.close();
    stopServers();
});

async function play(): Promise<SecretVO> {
    const secret = SecretProxy.instance.list.find(({ baseInfo }) => baseInfo.funcType === 4)!;
    secret.status.setv(0);
    void SceneManager.instance.jump(SceneID.GAMECOLOR, secret);
    await game.until(() => SceneManager.instance.cur instanceof SceneGameColor, "the colours");
    return secret;
}

/**
 * Squares are told from other children of the layer by being touchable themselves.
 */
const squares = (): Container[] => [...Layers.popLayer.children].filter(one => one.eventMode === "static");

test("45 squares within half a minute solve the secret and bring its reward", async () => {
    const secret = await play();
    let found = 0;
    for (; squares().length; found++) {
        // The last child is drawn on top, so no other square can cover it and catch the touch.
        const [square] = squares().slice(-1);
        const { x, y, width, height } = square.getBounds();
        // Touches the centre: a square at x 100 with width 40 is hit at 120.
        tap(game.stage, x + width / 2, y + height / 2);
        game.run(100);
        if (game.shows("REWARD_GET_UI")) break;
    }
    // The break skips the loop's increment, so after the 45th touch found is still 44.
    expect([found + 1, secret.status.v]).toEqual([45, 1]);
    passRewards(game);
    expect(game.shows("DIALOG_UI")).toBe(true);
    listenAll(game);
    await game.until(() => SceneManager.instance.cur instanceof SceneWorld, "the world");
});

test("who is too slow may come again", async () => {
    const secret = await play();
    // Requests still under way are let finish before the clock is pushed past the limit.
    await game.until(() => !HttpProxy.instance.isBusy);
    game.run(31_000);
    expect([secret.status.v, textOf(game, "txtInfor")]).toEqual([0, Lang.load(LobbyText.COLOURS_TIME_UP)]);
    game.tap("btnOK");
    await game.until(() => SceneManager.instance.cur instanceof SceneWorld, "the world");
    expect(squares()).toEqual([]);
});
