/*
 * Runs the real client code without a screen, alone or against a server in the same process.
 * `offline` starts the model and replaces clock, messages and platform; `online` adds the server
 * and points the client's addresses, fetch and sockets at it. Both sides read the time from the
 * one `game` object, so `pass` moves them together. `register` and `reload` then need a client
 * from `online`.
 */
import { vi } from "vitest";
import { WebSocket } from "ws";
import type { Settings } from "../../server/Settings";
import type { Tables } from "../../src/config/Tables";
import { ConstData } from "../../src/core/ConstData";
import { GameCore } from "../../src/core/GameCore";
import { forget } from "../../src/engine/single";
import { Time } from "../../src/engine/Time";
import { Notice } from "../../src/model/notify";
import { ask, type Question } from "../../src/net/ask";
import { HttpProxy } from "../../src/net/HttpProxy";
import { Login_Req } from "../../src/net/req/account/Login_Req";
import { Register_Req } from "../../src/net/req/account/Register_Req";
import { Store_Create_Req } from "../../src/net/store/Store_Create_Req";
import { Store_Login_Req } from "../../src/net/store/Store_Login_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { setPlatform } from "../../src/platform/platform";
import { cookieFetch } from "../server/cookieFetch";
import { at } from "../server/Player";
import { startServer } from "../server/start";
import { tables } from "../server/tables";
import { startModel, TABLES } from "./model";

/**
 * `startModel` appends these definitions and texts to the small ones, so only additions stand
 * here. Other tables replace the small ones, which is why `mark` has to repeat the rows of
 * `TABLES`.
 */
const WORLD = {
    define: [
        { key: "BIRD_PK_SCORE", value: "10&1000&20&15" },
        { key: "DEFAULT_DIVINE_SHOP_NUM", value: "0" },
        { key: "TIME_BOX_INDENT", value: "0" },
    ],
    lang: [
        { id: 13, content: "网络异常" },
        { id: 923, content: "存档数据异常" },
        { id: 924, content: "登录信息验证失败（###0），请重试！" },
    ],
    escort: [{ id: 1, icon: 1, drop: 1 }],
    mark: [...TABLES.mark, ...[19, 22].map(id => ({ id, max: 0, daily: 0 }))],
    time: [
        { id: 1, max: 299, loop: 1, offline: 1 },
        { id: 6, max: 3600, loop: 1, offline: 1 },
        { id: 7, max: 3600, loop: 1, offline: 1 },
        { id: 8, max: 60 },
    ],
    vip: [{ id: 1, exp: 10 }],
};

/** Tables that client and server share. */
const SHARED = {
    ...tables,
    ...TABLES,
    ...WORLD,
    define: [...TABLES.define, ...WORLD.define],
    mark: [...WORLD.mark, ...tables.mark!],
} as unknown as Partial<Tables>;

/** A client without a screen: it has a new state, and records messages. */
export async function offline() {
    const { said } = await startModel({ tables: WORLD as unknown as Partial<Tables> });
    const game = {
        said,
        now: at(12),
        /** Confirms the last message. */
        ok: (): void => {},
        /** Cancels the last message; null if that is not possible. */
        leave: null as (() => void) | null,
        stored: new Map<string, string>(),
        /** Runs the frames of these seconds. */
        pass(seconds: number): void {
            // Goes in frames of 25 ms, so one second is 40 updates. Time that doesn't divide
            // evenly is rounded up to a whole frame: 0.01 seconds still moves the clock by 25 ms.
            for (let ms = 0; ms < 1000 * seconds; ms += 25) {
                // Moved before the update, so the frame already sees its new time.
                game.now += 25;
                GameCore.render.update();
            }
        },
    };
    // Reads `game.now` at each call, so a test can also jump in time by assigning it.
    Time.now = () => game.now;
    GameCore.instance.initilize();
    // Keeps the recorder that `startModel` installed; read from `Notice` inside the new function,
    // it would call itself without end.
    const { serverSays } = Notice;
    Notice.serverSays = (text, callback, leave, pause) => {
        serverSays(text);
        game.ok = () => callback?.();
        // Each message replaces the answers of the one before, so `ok` and `leave` belong to the
        // latest alone.
        game.leave = leave ?? null;
        if (pause) said.push("pause");
    };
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
    // `settings` comes last, so a test can put its own clock or tables in place of these.
    const { url } = await startServer({ now: () => game.now, tables: SHARED, ...settings }, file);
    // Possible only now, as the address comes from the started server. Replacing the first "http"
    // turns http into ws and https into wss.
    Object.assign(ConstData, { URL_API: `${url}/server/api/`, URL_WS: `${url.replace("http", "ws")}/wss/` });
    vi.stubGlobal("fetch", cookieFetch());
    vi.stubGlobal("WebSocket", WebSocket);
    // Extends the same object; in a copy, a changed `now` would no longer reach the clocks above.
    return Object.assign(game, { url });
}

/** Sends a request that has to succeed, and returns what its callback gets. */
export async function answer<Result extends unknown[], Values extends unknown[]>(
    request: Question<Result, Values>,
    ...values: Values
): Promise<Result> {
    const result = await ask(request, ...values);
    // An accepted reply without values is an empty array, which is truthy and passes.
    if (!result) throw new Error(`${request.route}: no accepted reply`);
    return result;
}

/** Registers an account; its new player has a name and a first save. */
export async function register(username: string, nickname: string): Promise<void> {
    await answer(new Register_Req(), 0, username, "secret-1");
    StoreProxy.instance.cache.initServerID(1);
    await answer(new Store_Login_Req());
    // The new player's state has to exist before the request below creates its first save.
    StoreProxy.instance.startNew();
    await answer(new Store_Create_Req(), nickname);
}

/** Reloads the page, logs in and returns the save that the server kept. */
export async function reload(username: string): Promise<string | null> {
    // Holds on to the old cache, as its server id is needed after the proxy is forgotten.
    const { cache } = StoreProxy.instance;
    // Only these two are dropped; the other holders keep their state until a test loads the save.
    for (const one of [StoreProxy, HttpProxy]) forget(one);
    StoreProxy.instance.cache.initServerID(cache.serverid);
    await answer(new Login_Req(), false, 0, username, "secret-1");
    const [document] = await answer(new Store_Login_Req());
    return document;
}
