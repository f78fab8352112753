import { existsSync, readFileSync } from "node:fs";
import type { BlockList } from "node:net";
import { resolve } from "node:path";
import { wordKey } from "./accounts/names";
import { networks } from "./accounts/visitors";
import { DEFAULTS, type Settings } from "./Settings";

/*
 * Environment variables of the server; lists are separated by commas:
 * - PORT (8080), DATA (folder of the database), TZ (time zone of the game: Asia/Shanghai)
 * - MAINTENANCE: a text that closes the game while it is set; VERSION: of the client, for the native shell; WORDS: file of forbidden words
 * - PAYMENT=sandbox: orders count as paid when the client says so; CHANNELS=sandbox: logins of channels are accepted unchecked
 * - CERTIFICATION=on: players have to prove their age; DEVELOPERS: addresses that may log in by a uid alone
 * - ORIGINS: origins of other pages that may use the server; PROXIES: addresses and networks of trusted proxies (127.0.0.1,::1)
 * - TEST=on: opens the test API, a game of its own for test clients, as VITE_TEST=1 does
 *
 * Environment variables of the page, which is built again when they change:
 * - VITE_CONSOLE=1 includes the developer console; VITE_STAND_INS=1 simulates the host that a page of another platform needs
 * - VITE_PLATFORM (1 native shell, 2 page with the channel's SDK), VITE_WEB_CHANNEL, VITE_SDK_PRODUCT_CODE, VITE_SDK_PRODUCT_KEY
 * - VITE_URL_API, VITE_URL_WS, VITE_URL_EVENT when these are not beside the page; VITE_TEST=1 uses the test API
 * - VITE_URL_RES: where the native shell finds its updates; a page has all resources beside it
 */
const { env } = process;

const list = (text = ""): string[] =>
    text
        .split(",")
        .map(one => one.trim())
        .filter(Boolean);

/** Port of the HTTP server. Here and below, an empty variable counts as not set, as container tools pass such ones. */
export const port = Number(env.PORT || 8080);

/** Path of the database. */
export const dataFile = (): string => resolve(env.DATA || "data", "game.db");

/** Node.js takes an unknown zone for UTC and says nothing; of some, such as "CST", it knows the name alone. */
function checkZone(): void {
    const now = new Date();
    const clock = (timeZone?: string) => now.toLocaleString("en", { timeZone });
    if (now.getTimezoneOffset()) return;
    try {
        if (clock(env.TZ) === clock("UTC")) return;
    } catch {
        // no such name
    }
    throw new Error(`TZ is "${env.TZ}", which is no time zone: write it like "Asia/Shanghai"`);
}

function proxiesOf(value: string): BlockList {
    try {
        return networks(...list(value));
    } catch (error) {
        throw new Error(`PROXIES is "${value}": ${(error as Error).message}`);
    }
}

/** See `Settings` for their meaning; throws for values that have none. */
export function settingsFromEnvironment(): Partial<Settings> {
    checkZone();
    const words = env.WORDS || "server/words.txt";
    return {
        version: Number(env.VERSION || DEFAULTS.version),
        maintenance: env.MAINTENANCE ?? "",
        payment: env.PAYMENT === "sandbox" ? "sandbox" : "off",
        // for development only: everybody is who he says
        identify: env.CHANNELS === "sandbox" ? async (_channel, token, uid) => uid || token : null,
        testing: env.TEST === "on" || env.VITE_TEST === "1",
        certification: env.CERTIFICATION === "on",
        developers: list(env.DEVELOPERS),
        origins: list(env.ORIGINS),
        proxies: env.PROXIES ? proxiesOf(env.PROXIES) : DEFAULTS.proxies,
        words: existsSync(words) ? readFileSync(words, "utf8").split(/\s+/).map(wordKey).filter(Boolean) : [],
    };
}
