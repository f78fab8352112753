/*
 * Ends games in several ways and checks what remains: the files on disk, the messages on stderr
 * and the processes still alive. Some tests work on a server or Store in this process, others
 * start children through run.mjs, because a refused start or a killed shell can only be seen from
 * outside.
 */
import { spawn, spawnSync } from "node:child_process";
import { once } from "node:events";
import { copyFileSync, existsSync } from "node:fs";
import Database from "libsql";
import { afterAll, expect, test } from "vitest";
import { renameForeignLog } from "../../server/foreignLog";
import { Store } from "../../server/Store";
import { Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";

afterAll(stopServers);

test("a game that has ended is one file, which can be copied", async () => {
    const [file, copy] = [temporaryFile(), temporaryFile()];
    const { url, server } = await startServer({}, file);
    const player = await new Player(url).create("mover-01");
    // The close must come before the copy: only the main file is copied, so rows still in a -wal
    // file beside it would be lost.
    server.close();
    copyFileSync(file, copy);
    const again = await new Player((await startServer({}, copy)).url).login("mover-01");
    expect((await again.enter()).store.data).toBe(player.save());
});

test("a backup that takes the place of a game that crashed is not overwritten by the log of that game", async () => {
    const [file, backup] = [temporaryFile(), temporaryFile()];
    const store = new Store(file);
    const fill = () => store.write(() => store.run("INSERT INTO setting(key, value) VALUES(hex(randomblob(9)), hex(randomblob(99000)))"));
    for (let i = 0; i < 20; i++) await fill();
    new Database(file).exec(`VACUUM INTO '${backup}'`);
    // This 21st row is written after the backup was made, so finding 20 rows in the restored game
    // shows that the foreign log added nothing.
    await fill();
    copyFileSync(`${file}-wal`, `${backup}-wal`);
    for (const one of [file, backup]) renameForeignLog(one);
    expect([file, backup].map(one => existsSync(`${one}-wal`))).toEqual([true, false]);
    const restored = new Store(backup);
    expect(restored.all("PRAGMA integrity_check")).toEqual([{ integrity_check: "ok" }]);
    expect(restored.all("SELECT key FROM setting")).toHaveLength(20);
    for (const one of [store, restored]) one.close();
});

test.each([
    // "CST" is what `date` prints in China: Node.js knows the name, but runs in UTC
    { zone: "CST", fault: 'TZ is "CST"' },
    { zone: "UTC", fault: "port 99999" },
])("a game in the time zone $zone does not start because of its $fault", ({ zone, fault }) => {
    // Port 99999 is above 65535 in both rows, so the child ends in either case and spawnSync
    // returns.
    const env = { ...process.env, TZ: zone, PORT: "99999" };
    expect(spawnSync(process.execPath, ["run.mjs", "server/start.ts"], { env }).stderr.toString()).toContain(fault);
});

test("npm ends its shell alone, and the server follows", async () => {
    // The trailing exit keeps the shell as a parent; without it some shells replace themselves
    // with the command, and the kill would hit the server directly.
    const shell = spawn("sh", ["-c", `"${process.execPath}" run.mjs test/server/serve.ts ${temporaryFile()}; exit`], {
        env: { ...process.env, npm_lifecycle_event: "start" },
        stdio: ["ignore", "pipe", "inherit"],
    });
    await once(shell.stdout, "data");
    shell.kill();
    // the server holds the other end of the pipe
    await once(shell.stdout, "end");
});
