import { Server } from "../../server/Server";
import type { Settings } from "../../server/Settings";
import { at } from "./Player";
import { tables } from "./tables";

const running: Server[] = [];

/** A server of its own for a test file, whose clock the test moves. */
export async function startServer(settings: Partial<Settings> = {}, file = ":memory:") {
    const clock = { now: at(12) };
    const server = new Server(file, ["public"], { tables, now: () => clock.now, payment: "sandbox", ...settings });
    running.push(server);
    return { url: await server.listen(), clock, server };
}

export const stopServers = (): void => {
    for (const server of running.splice(0)) server.close();
};
