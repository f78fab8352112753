import { vi } from "vitest";
import { Resources } from "../../src/engine/Resources";
import { HttpProxy } from "../../src/net/HttpProxy";
import { ServerFrame } from "../../src/ui/frames/ServerFrame";
import type { Game } from "../play";
import { isFree } from "./walk";

/**
 * good: as it should be. weak: what is asked for never arrives at first, then its answer is lost, and only the third time all is well.
 * dead: nothing comes any more. silent: nobody even says so.
 */
type State = "good" | "weak" | "dead" | "silent";

/** What comes is a picture at once. */
class QuickImage {
    width = 1;
    height = 1;
    onload = (): void => {};
    set src(_: string) {
        queueMicrotask(() => this.onload());
    }
}

/** The line between a player and the server, by which files, code and answers come. */
export class BadLine {
    state: State = "good";
    /** A question has had no answer, so whoever asked may have to do so again. */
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

    /** From now on each thing is asked for as if for the first time, pictures too. */
    change(state: State): void {
        this.state = state;
        this.tries.clear();
        Resources.trim(0);
    }

    /** Code does not come through `fetch`. */
    async bring<T>(what: string, load: () => Promise<T>): Promise<T> {
        if (this.state === "silent") return new Promise(() => {});
        if (this.fails(this.count(what))) throw new TypeError("lost on the way there");
        return load();
    }

    /** Waits for that, and meanwhile does about the line what can be done: tries again, or turns back where that is possible. */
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

    /** Nothing is on its way. */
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
