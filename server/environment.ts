import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { nameKey } from "./names";
import { DEFAULTS, type Settings } from "./Settings";

/**
 * Settings of the server: PORT, DATA, TZ, VERSION, MAINTENANCE, PAYMENT, CHANNELS, CERTIFICATION, DEVELOPERS, ORIGINS, PROXIES, WORDS.
 *
 * Settings of the page, which count while it is built:
 * - VITE_CONSOLE=1 has the developer console; VITE_STAND_INS=1 plays the host that a page of another platform needs
 * - VITE_PLATFORM (1 native shell, 2 page with the channel's SDK), VITE_WEB_CHANNEL, VITE_SDK_PRODUCT_CODE, VITE_SDK_PRODUCT_KEY
 * - VITE_URL_API, VITE_URL_WS, VITE_URL_RES, VITE_URL_EVENT when these are not beside the page; VITE_TEST=1 plays on the test API
 */
const list = (text = "") => text.split(",").filter(Boolean);
const { env } = process;

/** The address's port. The time zone, which is also the players', is Node's own variable TZ. */
export const port = Number(env.PORT ?? 8080);

/** The database in the folder DATA. */
export function dataFile(): string {
    const folder = env.DATA ?? "data";
    mkdirSync(folder, { recursive: true });
    return join(folder, "game.db");
}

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
        proxies: list(env.PROXIES),
        words: existsSync(words) ? readFileSync(words, "utf8").split(/\s+/).filter(Boolean).map(nameKey) : [],
    };
}
