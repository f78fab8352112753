import { vi } from "vitest";
import { Resources } from "../../src/engine/Resources";
import { HttpProxy } from "../../src/net/HttpProxy";
import { ServerFrame } from "../../src/ui/frames/ServerFrame";
import type { Game } from "../play";
import { isFree } from "./walk";

/**
 * good: all requests succeed. weak: the first request for each URL fails, the reply to the second is lost, and the third succeeds.
 * dead: all requests fail. silent: requests are never answered.
 */
type State = "good" | "weak" | "dead" | "silent";

/** A mock of the page's `Image`, which loads at once. */
class QuickImage {
    width = 1;
    height = 1;
    onload = (): void => {};
    set src(_: string) {
        queueMicrotask(() => this.onload());
    }
}

/** A mock of the connection between a player and the server, for files, code and requests. */
export class BadLine {
    state: State = "good";
    /** A request was lost, so the player may have to tap again. */
    hasLost = false;
    private readonly tries = new Map<string, number>();

    constructor(private readonly game: Game) {
        const { browser } = game;
        const fetch = browser.fetch.bind(browser);
        vi.stubGlobal("Image", QuickImage);
        browser.fetch = async (url, options) => {
            if (this.state === "silent" && url.includes("/api/")) return new Promise(() => {});
            const tries = this.count(url);
            if (this.fails(tries)) return this.lose(url, "there");
            const reply = /\.(png|jpg|webp)\b/.test(url) ? new Response("") : await fetch(url, options);
            if (this.state === "weak" && tries === 2) return this.lose(url, "back");
            return reply;
        };
    }

    /** Changes the state and counts all requests anew; pictures are removed from the cache, so that they are requested again. */
    change(state: State): void {
        this.state = state;
        this.tries.clear();
        Resources.trim(0);
    }

    /** Loads code, which does not use `fetch`. */
    async bring<T>(what: string, load: () => Promise<T>): Promise<T> {
        if (this.state === "silent") return new Promise(() => {});
        if (this.fails(this.count(what))) throw new TypeError("lost on the way there");
        return load();
    }

    /** Waits for a condition, and meanwhile answers messages about the connection: with "retry", or, if not patient, with "cancel". */
    async until(seen: () => boolean, what: string, patient = true): Promise<void> {
        await this.game.until(() => {
            this.answer(patient);
            return seen();
        }, what);
    }

    answer(patient = true): void {
        const { game } = this;
        for (const name of patient ? ["btnRetry", "btnOK"] : ["btnBack", "btnCancel"])
            if (this.asks && game.find(name) && isFree(game, name)) game.tap(name);
    }

    /** No request is pending, and no message is open. */
    get isQuiet(): boolean {
        return !HttpProxy.instance.isBusy && !this.asks;
    }

    private get asks(): boolean {
        return this.game.shows("groupFail") || ServerFrame.instance.isOpen;
    }

    private lose(url: string, way: string): never {
        this.hasLost ||= url.includes("/api/");
        throw new TypeError(`lost on the way ${way}`);
    }

    private count(what: string): number {
        const tries = (this.tries.get(what) ?? 0) + 1;
        this.tries.set(what, tries);
        return tries;
    }

    private fails(tries: number): boolean {
        return this.state === "dead" || this.state === "silent" || (this.state === "weak" && tries === 1);
    }
}
