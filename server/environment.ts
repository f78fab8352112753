import { existsSync, readFileSync } from "node:fs";
import { resolve } from "node:path";
import { wordKey } from "./accounts/names";
import { networks } from "./accounts/visitors";
import { DEFAULTS, type Settings } from "./Settings";

/**
 * Settings of the server; those that are lists are joined by commas, and Settings.ts tells more:
 * - PORT (8080), DATA (folder of the database), TZ (time zone of server and players: Asia/Shanghai)
 * - MAINTENANCE: a text that closes the game while it is set; VERSION: of the client, for the native shell; WORDS: file of forbidden words
 * - PAYMENT=sandbox: an order is paid as soon as the client says so; CHANNELS=sandbox: everybody is who his channel's login says
 * - CERTIFICATION=on: players prove their age; DEVELOPERS: addresses that may log in by a bare uid
 * - ORIGINS: other addresses of the page; PROXIES: addresses and networks of proxies that name the visitor's (127.0.0.1,::1)
 *
 * Settings of the page, which is built again when they change:
 * - VITE_CONSOLE=1 has the developer console; VITE_STAND_INS=1 plays the host that a page of another platform needs
 * - VITE_PLATFORM (1 native shell, 2 page with the channel's SDK), VITE_WEB_CHANNEL, VITE_SDK_PRODUCT_CODE, VITE_SDK_PRODUCT_KEY
 * - VITE_URL_API, VITE_URL_WS, VITE_URL_EVENT when these are not beside the page; VITE_TEST=1 plays on the test API
 * - VITE_URL_RES: where the native shell finds its updates; a page has all resources beside it
 */
const list = (text = "") =>
    text
        .split(",")
        .map(one => one.trim())
        .filter(Boolean);
const { env } = process;

/** The address's port. */
export const port = Number(env.PORT ?? 8080);

/** The database. */
export const dataFile = (): string => resolve(env.DATA ?? "data", "game.db");

/** The operator's decisions; Settings.ts tells what each means. */
export function settingsFromEnvironment(): Partial<Settings> {
    const words = env.WORDS ?? "server/words.txt";
    return {
        version: Number(env.VERSION ?? DEFAULTS.version),
        maintenance: env.MAINTENANCE ?? "",
        payment: env.PAYMENT === "sandbox" ? "sandbox" : "off",
        // for development only: everybody is who he says
        identify: env.CHANNELS === "sandbox" ? async (_channel, token, uid) => uid || token : null,
        certification: env.CERTIFICATION === "on",
        developers: list(env.DEVELOPERS),
        origins: list(env.ORIGINS),
        proxies: env.PROXIES === undefined ? DEFAULTS.proxies : networks(...list(env.PROXIES)),
        words: existsSync(words) ? readFileSync(words, "utf8").split(/\s+/).filter(Boolean).map(wordKey) : [],
    };
}
