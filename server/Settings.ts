import type { BlockList } from "node:net";
import type { Tables } from "../src/config/Tables";
import { networks } from "./accounts/visitors";

/** What the operator of a server decides; start.ts reads it from the environment. */
export interface Settings {
    /** The game's time in milliseconds, without the shift that the command "time" stores. */
    now: () => number;
    /** Replaces the document in the served folders. */
    tables: Partial<Tables> | null;
    /** Client version that the native app compares. */
    version: number;
    /** Shown to everybody while the game is closed; empty while it is open. */
    maintenance: string;
    payment: "off" | "sandbox";
    /** Whether players must prove their age. */
    certification: boolean;
    /** Addresses that may log in by a bare uid. */
    developers: string[];
    /** Who a channel says that a credential belongs to, or null. Without it, logins of other channels are closed. */
    identify: ((channel: number, token: string, uid: string) => Promise<string | null>) | null;
    /** Words that no name and no line may hold, each as its `wordKey`. */
    words: string[];
    /** Other addresses whose pages may call the API and frame the game; "null" for pages that lie on a device. */
    origins: string[];
    /** Proxies that are believed when they name the visitor's address. */
    proxies: BlockList;
}

export const DEFAULTS: Settings = {
    now: Date.now,
    tables: null,
    version: 101,
    maintenance: "",
    payment: "off",
    certification: false,
    developers: [],
    identify: null,
    words: [],
    origins: [],
    proxies: networks("127.0.0.1", "::1"),
};
