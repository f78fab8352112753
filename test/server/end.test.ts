import { spawn } from "node:child_process";
import { once } from "node:events";
import { copyFileSync } from "node:fs";
import { afterAll, expect, test } from "vitest";
import { Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";

afterAll(stopServers);

test("a game that has ended is one file, which can be copied", async () => {
    const [file, copy] = [temporaryFile(), temporaryFile()];
    const { url, server } = await startServer({}, file);
    const player = await new Player(url).create("mover-01");
    server.close();
    copyFileSync(file, copy);
    const again = await new Player((await startServer({}, copy)).url).login("mover-01");
    expect((await again.enter()).store.data).toBe(player.save());
});

test("npm ends its shell alone, and the server follows", async () => {
    const shell = spawn("sh", ["-c", `"${process.execPath}" run.mjs test/server/serve.ts ${temporaryFile()}; exit`], {
        env: { ...process.env, npm_lifecycle_event: "start" },
        stdio: ["ignore", "pipe", "inherit"],
    });
    await once(shell.stdout, "data");
    shell.kill();
    // the server holds the other end of the pipe
    await once(shell.stdout, "end");
});
