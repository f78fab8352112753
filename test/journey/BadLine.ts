import { vi } from "vitest";
import { Resources } from "../../src/engine/Resources";
import { HttpProxy } from "../../src/net/HttpProxy";
import { ServerFrame } from "../../src/ui/frames/ServerFrame";
import type { Game } from "../play";
import { isFree } from "./walk";

/**
 * good: as it should be. weak: what is asked for never arrives at first, then its answer is lost, and only the third time all is well.
 * dead: nothing comes any more.
 */
type State = "good" | "weak" | "dead";

/** The line between a player and the server, by which files, code and answers come. */
export class BadLine {
    state: State = "good";
    private readonly tries = new Map<string, number>();

    constructor(private readonly game: Game) {
        const { browser } = game;
        const fetch = browser.fetch.bind(browser);
        vi.stubGlobal("createImageBitmap", async () => ({ width: 1, height: 1 }));
        browser.fetch = async (url, options) => {
            const tries = this.count(url);
            if (this.fails(tries)) throw new TypeError("lost on the way there");
            const reply = /\.(png|jpg|webp)\b/.test(url) ? new Response("") : await fetch(url, options);
            if (this.state === "weak" && tries === 2) throw new TypeError("lost on the way back");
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
        if (this.fails(this.count(what))) throw new TypeError("lost on the way there");
        return load();
    }

    /** Does what the player does about a bad line until that is seen: he tries again, or turns back if he may. */
    async until(seen: () => boolean, what: string, patient = true): Promise<void> {
        const { game } = this;
        await game.until(() => {
            for (const name of patient ? ["btnRetry", "btnOK"] : ["btnBack", "btnCancel"])
                if (this.asks && game.find(name) && isFree(game, name)) game.tap(name);
            return seen();
        }, what);
    }

    /** Nothing is on its way. */
    get isQuiet(): boolean {
        return !HttpProxy.instance.isBusy && !this.asks;
    }

    private get asks(): boolean {
        return this.game.shows("groupFail") || ServerFrame.instance.isOpen;
    }

    private count(what: string): number {
        const tries = (this.tries.get(what) ?? 0) + 1;
        this.tries.set(what, tries);
        return tries;
    }

    private fails(tries: number): boolean {
        return this.state === "dead" || (this.state === "weak" && tries === 1);
    }
}
