import type { BlockList } from "node:net";
import type { Tables } from "../src/config/Tables";
import { networks } from "./accounts/visitors";

/** The settings of a server; `environment.ts` reads them from environment variables. */
export interface Settings {
    /** The game's time in milliseconds, without the shift that the command "time" stores. */
    now: () => number;
    /** Replaces the tables in the served folders. */
    tables: Partial<Tables> | null;
    /** Client version that the native app compares. */
    version: number;
    /** Shown to everybody while the game is closed; empty while it is open. */
    maintenance: string;
    payment: "off" | "sandbox";
    /** Whether test clients find a game of their own here, with another database. */
    testing: boolean;
    /** Whether players must prove their age. */
    certification: boolean;
    /** Addresses that may log in by a bare uid. */
    developers: string[];
    /** Asks a channel to whom a credential belongs; null if it is invalid. Without this function, logins of other channels are closed. */
    identify: ((channel: number, token: string, uid: string) => Promise<string | null>) | null;
    /** Words that names and chat must not contain, each as its `wordKey`. */
    words: string[];
    /** Origins of other pages that may call the API and embed the game; "null" for local files. */
    origins: string[];
    /** Proxies whose header X-Forwarded-For is trusted. */
    proxies: BlockList;
}

export const DEFAULTS: Settings = {
    now: Date.now,
    tables: null,
    version: 101,
    maintenance: "",
    payment: "off",
    testing: false,
    certification: false,
    developers: [],
    identify: null,
    words: [],
    origins: [],
    proxies: networks("127.0.0.1", "::1"),
};
