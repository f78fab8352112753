import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Server } from "../../server/Server";
import type { Settings } from "../../server/Settings";
import { DefineData } from "../../src/config/DefineData";
import { at } from "./Player";
import { tables } from "./tables";

const running: Server[] = [];
const folder = mkdtempSync(join(tmpdir(), "server-"));
let files = 0;

/** For databases that have to survive a restart of their server. */
export const temporaryFile = (): string => join(folder, `${files++}.db`);
process.once("exit", () => rmSync(folder, { recursive: true, force: true }));

/** A server for a test file, with a clock that the test sets. */
export async function startServer(settings: Partial<Settings> = {}, file = ":memory:") {
    const clock = { now: at(12) };
    // tests of the player's state that ran before in this process have left definitions of their own
    DefineData.save(tables.define!);
    const server = new Server(file, ["public", "server"], { tables, now: () => clock.now, payment: "sandbox", ...settings });
    running.push(server);
    return { url: await server.listen(), clock, server };
}

export const stopServers = (): void => {
    for (const server of running.splice(0)) server.close();
};
