import { spawn } from "node:child_process";
import { readFileSync } from "node:fs";
import Database from "libsql";
import { afterAll, expect, test, vi } from "vitest";
import { openSession } from "../../server/accounts/sessions";
import { Context } from "../../server/Context";
import { Rules } from "../../server/Rules";
import { OPEN, PLAYER, SLOW } from "../../server/routes";
import { DEFAULTS } from "../../server/Settings";
import { World } from "../../server/World";
import { at, Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";

afterAll(stopServers);

const refused = { code: expect.any(Number), content: expect.stringMatching(/\p{Script=Han}/u), timestamp: at(12) };
const encode = (value: unknown) =>
    encodeURIComponent(Buffer.from(typeof value === "string" ? value : JSON.stringify(value)).toString("base64"));

test("whatever arrives, the client gets a refusal that it understands", async () => {
    const { url } = await startServer();
    const player = await new Player(url).create("hostile1");
    const bodies = [
        "",
        "data=",
        "data=%",
        "data=%%%%",
        "data=!!!",
        "other=1",
        `data=${encode("{")}`,
        `data=${encode("null")}`,
        `data=${encode("[]")}`,
        `data=${encode("[".repeat(50) + "]".repeat(50))}`,
        // the size limit is lower before the login
        `data=${encode({ content: "x".repeat(20_000) })}`,
        "x".repeat(10 << 20),
    ];
    for (const body of bodies) expect(await player.post("savestore", body), body.slice(0, 20)).toMatchObject({ ...refused, code: 101 });
    for (const token of [undefined, null, 1, {}, [], "", "x".repeat(1000), "' OR 1=1 --"])
        expect(await player.open("savestore", { token, content: "" }), String(token)).toMatchObject({ ...refused, code: 100 });
    for (const route of ["", "constructor", "__proto__", "a/b", "gm_rank", "nothing"])
        expect(await player.send(route), route).toMatchObject({ code: 101 });
});

test("whoever sends on and on is cut off, and the log stays quiet", async () => {
    const { url } = await startServer();
    const log = vi.spyOn(console, "error");
    await expect(fetch(`${url}/server/api/savestore`, { method: "POST", body: "x".repeat(40 << 20) })).rejects.toThrow();
    expect(log).not.toHaveBeenCalled();
    log.mockRestore();
});

test("no route breaks on senseless contents, and the server lives on", async () => {
    const { url } = await startServer();
    const player = await new Player(url).create("fuzzer-1");
    const other = await new Player(url, "曹操").create("fuzzer-2");
    const save = player.save();
    const values = [
        null,
        "",
        "'; DROP TABLE role; --",
        -1,
        1.5,
        1e300,
        [],
        [null],
        {},
        { index: 3, sid: {}, uid: [], extra: 5, oppoUid: -1 },
        { index: 99 },
        { extra: { toString: 1 } },
    ];
    for (const route of [...Object.keys(PLAYER), ...Object.keys(OPEN), ...Object.keys(SLOW)])
        for (const value of values) {
            const answer = Object.hasOwn(PLAYER, route) ? await player.send(route, value) : await player.open(route, value);
            expect([0, 101], `${route} ${JSON.stringify(value)}`).toContain(answer.code);
        }
    expect((await player.enter()).store).toMatchObject({ nickname: "刘备", data: save });
    expect((await other.enter()).store).toMatchObject({ nickname: "曹操" });
});

test("a player sends a few large bodies at a time, a stranger none", () => {
    const world = new World(":memory:", { ...DEFAULTS, now: () => at(12) }, new Rules());
    const token = openSession(new Context(world, { hash: "", kind: "", uid: 0, sid: 0, name: "" }), "player", 10_001, 1);
    const ends = Array.from({ length: 10 }, () => world.startUpload(token));
    expect(() => world.startUpload(token)).toThrow("频繁");
    ends[0]();
    world.startUpload(token);
    for (const one of [token, "nobody"]) expect(() => world.startUpload(one)).toThrow();
    world.close();
});

test("a save that could not be loaded again never replaces one that can", async () => {
    const { url } = await startServer();
    const player = await new Player(url).create("keeper-1");
    const good = player.save(31);
    await player.get("savestore", good);
    const { lord, ...rest } = JSON.parse(good);
    const foreign = { ...rest, lord, uid: player.uid + 1 };
    const endless = { ...rest, lord, text: "墙".repeat(50_000) };
    for (const bad of ["{", "null", good.slice(0, -9), rest, foreign, endless, { ...rest, lord: { main: { ...lord.main, hero: null } } }])
        expect(await player.send("savestore", typeof bad === "string" ? bad : JSON.stringify(bad))).toMatchObject({ code: 101 });
    expect((await player.enter()).store.data).toBe(good);
});

test("the page is served beside the game, and nothing else of the disk", async () => {
    const { url } = await startServer();
    for (const path of ["/../package.json", "/%2e%2e/package.json", "/..%2fpackage.json", "/.git/config", "/%00", "/%"])
        expect((await fetch(url + path)).status, path).toBe(404);
    expect((await fetch(`${url}/server/api/login`)).status).toBe(405);
    const file = await fetch(`${url}/words.txt`);
    expect(file.headers.get("content-security-policy")).toContain("frame-ancestors 'self'");
    expect(await file.text()).toBe(readFileSync("server/words.txt", "utf8"));
    const headers = { "If-None-Match": file.headers.get("etag")! };
    expect((await fetch(`${url}/words.txt`, { headers })).status).toBe(304);
});

test("while another program writes, pages and reads are answered, and saves wait for it", async () => {
    const file = temporaryFile();
    const { url } = await startServer({}, file);
    const player = await new Player(url).create("patient1");
    const other = new Database(file);
    other.exec("BEGIN IMMEDIATE");
    const save = player.get("savestore", player.save(31));
    const isSaved = await Promise.race([save.then(() => true), player.get("getstamp").then(() => false)]);
    expect([isSaved, (await fetch(`${url}/words.txt`)).status]).toEqual([false, 200]);
    other.exec("COMMIT");
    other.close();
    await save;
    expect((await player.enter()).store.data).toBe(player.save(31));
});

test("what has to wait for another program counts once against the limits", async () => {
    const file = temporaryFile();
    const world = new World(file, { ...DEFAULTS, now: () => at(12) }, new Rules());
    const other = new Database(file);
    other.exec("BEGIN IMMEDIATE");
    let runs = 0;
    const work = world.store.write(() => {
        runs++;
        world.paces.count("line0", "1 1", world.now());
        world.store.run("INSERT INTO setting(key, value) VALUES('topic', '')");
    });
    other.exec("COMMIT");
    other.close();
    await work;
    expect([runs, world.paces.allows("line0", "1 1", world.now())]).toEqual([2, false]);
    world.close();
});

test("a killed server has everything that it answered", async () => {
    const file = temporaryFile();
    const child = spawn(process.execPath, ["run.mjs", "test/server/serve.ts", file], { stdio: ["ignore", "pipe", "inherit"] });
    const url = await new Promise<string>(done => child.stdout.once("data", data => done(String(data).trim())));
    const players = await Promise.all(Array.from({ length: 8 }, (_, i) => new Player(url, `勇士${i}`).create(`fighter${i}`)));
    const answered = players.map(() => 0);
    const work = players.map(async (player, i) => {
        for (let n = 1; ; n++) {
            await player.get("savestore", player.save(30, n));
            answered[i] = n;
            if (Math.min(...answered) > 5) child.kill("SIGKILL");
        }
    });
    await Promise.allSettled(work);

    const again = await startServer({ now: Date.now }, file);
    for (const [i, player] of players.entries()) {
        const back = await new Player(again.url).login(`fighter${i}`);
        const saved = Number(/\|22&(\d+)/.exec((await back.enter()).store.data)![1]);
        expect([answered[i], answered[i] + 1], player.name).toContain(saved);
    }
});
