import { readdirSync } from "node:fs";
import type { Page } from "playwright-core";
import { buildAll } from "../server/build";
import { Server } from "../server/Server";

/** A production build with additional entry points for measuring. */
export const CLIENT = "node_modules/.cache/bench";
export const PLAYER = { username: "quick-1", password: "secret-1" };

/** Builds it when something has changed. */
export const buildClient = (): Promise<void> => buildAll(CLIENT, "bench/visit.ts", "bench/field.html");

/** A built file of code by its name. */
export const chunk = (name: string): string =>
    `assets/${readdirSync(`${CLIENT}/assets`).find(file => file.startsWith(`${name}-`) && file.endsWith(".js"))}`;

export interface Game {
    address: string;
    /** Opens the title, and what visit.ts can do there. */
    enter(page: Page): Promise<void>;
    close(): void;
}

/** The game on a server of its own that nobody has visited yet. */
export async function openGame(): Promise<Game> {
    await buildClient();
    const server = new Server(":memory:", [CLIENT]);
    const address = await server.listen();
    return {
        address,
        async enter(page) {
            await page.goto(address);
            await page.waitForFunction(() => performance.getEntriesByName("title").length, null, { timeout: 120_000 });
            await page.addScriptTag({ type: "module", url: `/${chunk("visit")}` });
            await page.waitForFunction(() => "visit" in window);
        },
        close: () => server.close(),
    };
}
