import type { BasePlatform } from "./BasePlatform";

/** The host that the game runs in; start-up chooses it once. */
export let platform: BasePlatform;

export function setPlatform(host: BasePlatform): void {
    platform = host;
}
