/*
 * Sets up the client for tests that run without a screen, alone or against a real server.
 * `offline` starts the model, puts the clock under the test's control and notes messages instead
 * of showing them; `online` adds a server that reads the same clock. `answer` and `register` then
 * play requests through the client's own classes. The globals that `online` stubs stay in place
 * until the caller restores them.
 */
import { vi } from "vitest";
import { WebSocket } from "ws";
import type { Settings } from "../../server/Settings";
import type { Tables } from "../../src/config/Tables";
import { ConstData } from "../../src/core/ConstData";
import { GameCore } from "../../src/core/GameCore";
import { Time } from "../../src/engine/Time";
import { Notice } from "../../src/model/notify";
import { ask } from "../../src/net/ask";
import type { BaseReq } from "../../src/net/BaseReq";
import { Register_Req } from "../../src/net/req/account/Register_Req";
import { Store_Create_Req } from "../../src/net/store/Store_Create_Req";
import { Store_Login_Req } from "../../src/net/store/Store_Login_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { setPlatform } from "../../src/platform/platform";
import { startModel, TABLES } from "../model/fixture";
import { cookieFetch } from "../server/cookieFetch";
import { at } from "../server/Player";
import { startServer } from "../server/start";
import { tables } from "../server/tables";

/**
 * Just the rows that the client needs here. The text with id 13 is the one that tests of lost
 * requests expect to read.
 */
const WORLD = {
    define: [
        { key: "BIRD_PK_SCORE", value: "10&1000&20&15" },
        { key: "DEFAULT_DIVINE_SHOP_NUM", value: "0" },
        { key: "TIME_BOX_INDENT", value: "0" },
    ],
    lang: [{ id: 13, content: "网络异常" }],
    escort: [{ id: 1, icon: 1, drop: 1 }],
    mark: [...TABLES.mark, ...[19, 22].map(id => ({ id, max: 0, daily: 0 }))],
    time: [
        { id: 1, max: 300, loop: 1, offline: 1 },
        { id: 6, max: 3600, loop: 1, offline: 1 },
        { id: 7, max: 3600, loop: 1 },
        { id: 8, max: 60 },
    ],
    vip: [{ id: 1, exp: 10 }],
};

/** A client without a screen: its state is new, and what it wants shown is noted. */
export async function offline() {
    const { said } = await startModel({ tables: WORLD as unknown as Partial<Tables> });
    const game = {
        said,
        now: at(12),
        /** What the last message does when the player has read it. */
        ok: (): void => {},
        stored: new Map<string, string>(),
        /** Lets the frames of these seconds pass. */
        pass(seconds: number): void {
            // Steps of 25 ms with the clock moved before each frame: 0.2 seconds are 8 frames, and
            // 0 seconds are none.
            for (let ms = 0; ms < 1000 * seconds; ms += 25) {
                game.now += 25;
                GameCore.render.update();
            }
        },
    };
    // Replaced before the core is initialised, so that it starts on the test's clock.
    Time.now = () => game.now;
    GameCore.instance.initilize();
    // The noting version is kept and called by the new one, which also has to remember the
    // callback.
    const { confirm } = Notice;
    Notice.confirm = (text, callback, owner, pause) => {
        confirm(text);
        // Nothing runs until the test calls `ok`, and a newer message takes the place of an older
        // one.
        game.ok = () => callback?.call(owner);
        if (pause) said.push("pause");
    };
    // Only the platform calls listed here exist; a test that reaches another one needs it added.
    setPlatform({
        shake: () => {},
        saveLocal: (key: string, text: string) => game.stored.set(key, text),
        removeLocal: (key: string) => game.stored.delete(key),
        loginout: () => {
            StoreProxy.instance.cache.account = null;
        },
    } as never);
    return game;
}

/** The same with a server of its own, whose clock is the client's. */
export async function online(settings: Partial<Settings> = {}, file?: string) {
    const game = await offline();
    // The caller's settings come last and win over the defaults. Heroes and roles are taken from
    // the client's fixture, so that both sides know the same ones.
    const { url } = await startServer(
        { now: () => game.now, tables: { ...tables, hero: TABLES.hero, role: TABLES.role }, ...settings },
        file,
    );
    // Replacing the leading "http" turns http into ws and https into wss.
    Object.assign(ConstData, { URL_API: `${url}/server/api/`, URL_WS: `${url.replace("http", "ws")}/wss/` });
    vi.stubGlobal("fetch", cookieFetch());
    vi.stubGlobal("WebSocket", WebSocket);
    // Adds `url` to the same object. With a copy, the clocks would still read the old object and
    // miss changes to `now`.
    return Object.assign(game, { url });
}

/** For requests that must be accepted; gives what the callback gets. */
export async function answer<Result extends unknown[], Values extends unknown[]>(
    request: BaseReq<Result> & { send?(...values: Values): void },
    ...values: Values
): Promise<Result> {
    const result = await ask(request, ...values);
    // Names the route, so that a refusal fails the test at its cause and not at some later check.
    if (!result) throw new Error(`${request.route}: no accepted reply`);
    return result;
}

/** Registers an account; its new player has a name and a first save. */
export async function register(username: string, nickname: string): Promise<void> {
    // The order matters: the account comes first, then the server is chosen, then the login to it,
    // and only then is the new state created and stored under the name.
    await answer(new Register_Req(), 0, username, "secret-1");
    StoreProxy.instance.cache.initServerID(1);
    await answer(new Store_Login_Req());
    StoreProxy.instance.startNew();
    await answer(new Store_Create_Req(), nickname);
}
