import { buildAll } from "../server/build";
import { isOld } from "../server/isOld";

/** The game as players get it, with ways in for measuring. */
export const CLIENT = "node_modules/.cache/bench";

/** Builds it when something has changed. */
export async function buildClient(): Promise<void> {
    if (isOld(CLIENT, "bench")) await buildAll(CLIENT, "bench/visit.ts", "bench/field.html");
}
