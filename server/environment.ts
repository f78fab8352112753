import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { DEFAULTS, type Settings } from "./Settings";

const list = (text = "") => text.split(",").filter(Boolean);

/** The database in the folder DATA. */
export function dataFile(): string {
    const folder = process.env.DATA ?? "data";
    mkdirSync(folder, { recursive: true });
    return join(folder, "game.db");
}

/** The operator's decisions; the time zone is Node's own variable TZ. */
export function settingsFromEnvironment(): Partial<Settings> {
    const { VERSION, MAINTENANCE, PAYMENT, CHANNELS, CERTIFICATION, DEVELOPERS, ORIGINS, WORDS = "server/words.txt" } = process.env;
    return {
        version: Number(VERSION ?? DEFAULTS.version),
        maintenance: MAINTENANCE ?? "",
        payment: PAYMENT === "sandbox" ? "sandbox" : "off",
        // for development only: everybody is who he says
        identify: CHANNELS === "sandbox" ? async (_channel, token, uid) => uid || token : null,
        certification: CERTIFICATION === "on",
        developers: list(DEVELOPERS),
        origins: list(ORIGINS),
        words: existsSync(WORDS) ? readFileSync(WORDS, "utf8").toLowerCase().split(/\s+/).filter(Boolean) : [],
    };
}
