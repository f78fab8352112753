// Measures the game server as players meet it: its own process, its own disk, loads from outside.
import { type ChildProcess, spawn } from "node:child_process";
import { rmSync } from "node:fs";
import { Agent, request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { setTimeout as pause } from "node:timers/promises";
import { WebSocket } from "ws";
import { dayText } from "../server/days";
import { Server } from "../server/Server";
import { Store } from "../server/Store";
import { addCrowd, addPlayers } from "./crowd";

/** Number of saves at the same time, from twice as many players. */
const AT_ONCE = 50;
const CROWD = 200_000;
const LISTENERS = 200;
const SPEAKERS = 4;
const SECONDS = 2;
/** Saves before measuring, as a server that has just started is slower. */
const WARM_UP = 1000;
const DOCUMENT = 64 << 10;

interface Player {
    uid: number;
    token: string;
}

/** A server whose clock runs `speed` times as fast, with some players who are logged in and many who are not. */
async function withServer(
    speed: number,
    players: number,
    crowd: number,
    measure: (url: string, players: Player[], server: ChildProcess) => Promise<void>,
) {
    // Speed and crowd are part of the name, so each of the three runs below has a database of its
    // own.
    const file = join(tmpdir(), `bench-${process.pid}-${speed}-${crowd}.db`);
    const store = new Store(file);
    const now = Date.now();
    if (crowd) await addCrowd(store, crowd, now, dayText(now));
    const known = await addPlayers(store, players, now);
    // Closed before the server starts, so that the other process has the file to itself.
    store.close();
    // Runs this same file in its serving role. Its output is piped because it reports its address
    // there.
    const child = spawn(process.execPath, ["run.mjs", "bench/server.ts", "serve", file, String(speed)], {
        stdio: ["ignore", "pipe", "inherit"],
    });
    try {
        // The first line is the address, which is printed once the server listens. Nothing after
        // it is read.
        for await (const url of createInterface(child.stdout)) {
            await measure(url, known, child);
            break;
        }
    } finally {
        child.kill();
        // SQLite may leave two files beside the database; `force` accepts that they are missing.
        for (const end of ["", "-wal", "-shm"]) rmSync(file + end, { force: true });
    }
}

/** How many save at the same time, each for one player after the other. */
async function measureSaves(name: string, url: string, players: Player[]): Promise<void> {
    // Encoded beforehand, so that this work does not take time from the measurement.
    const bodies = players.map(({ uid, token }) => encode({ token, content: save(uid, DOCUMENT), known: { mail: 0, union: 0, rank: 0 } }));
    const times: number[] = [];
    // WARM_UP counts as milliseconds here: what is sent in the first 1000 ms is not recorded, then
    // 2000 ms are measured.
    const start = performance.now() + WARM_UP;
    const end = start + SECONDS * 1000;
    await Promise.all(
        Array.from({ length: AT_ONCE }, async (_, i) => {
            // With 100 players and steps of 50, the first loop saves for players 0, 50, 0 and so
            // on. No player is ever saved twice at the same time, as long as the number of players
            // is a multiple of AT_ONCE.
            for (let next = i; performance.now() < end; next = (next + AT_ONCE) % bodies.length) {
                const sent = performance.now();
                await post(url, "savestore", bodies[next]);
                if (sent > start) times.push(performance.now() - sent);
            }
        }),
    );
    times.sort((a, b) => a - b);
    // Divides by the time really passed, since the last answers arrive after `end`.
    console.log(`${name}.saves: ${Math.round((times.length / (performance.now() - start)) * 1000)} requests/s`);
    console.log(`${name}.p99.ms: ${times[Math.floor(times.length * 0.99)].toFixed(1)} ms`);
}

/** The longest time that a player waits while the server runs its periodic jobs. */
async function measureWait(url: string, [{ token }]: Player[], server: ChildProcess): Promise<void> {
    const body = encode({ token, content: "" });
    // One request before the signal, so that the connection is already open when waiting is
    // measured.
    await post(url, "getstamp", body);
    server.kill("SIGUSR2");
    let longest = 0;
    // One request after the other for 4 s, with 10 ms between them. A job that blocks the server
    // shows up as one long answer.
    for (const end = performance.now() + 2 * SECONDS * 1000; performance.now() < end; await pause(10)) {
        const sent = performance.now();
        await post(url, "getstamp", body);
        longest = Math.max(longest, performance.now() - sent);
    }
    console.log(`server.crowd.wait.ms: ${longest.toFixed(1)} ms`);
}

async function measureChat(url: string, players: Player[]): Promise<void> {
    let heard = 0;
    const end = performance.now() + SECONDS * 1000;
    const sockets = await Promise.all(
        players.map(async ({ token }) => {
            const socket = new WebSocket(`${url.replace("http", "ws")}/wss/`);
            await new Promise(done => socket.once("open", done));
            const say = (route: string, content: unknown) => socket.send(encodeURIComponent(JSON.stringify({ token, route, content })));
            say("socket.loginchat", 0);
            return { socket, say };
        }),
    );
    const start = performance.now();
    for (const [i, { socket, say }] of sockets.entries()) {
        const speak = () => performance.now() < end && setTimeout(say, 15, "socket.chat", [0, 0, "", `第${i}桌再上一壶茶`, 1, 0]);
        // Counts each message at each socket, so one line that reaches 200 listeners counts 200
        // times.
        socket.on("message", data => {
            heard++;
            // A speaker talks again only when its own line has come back, so each has one line
            // under way and the server sets the pace. Messages arrive percent-encoded, hence the
            // search for the encoded characters around the number.
            if (i < SPEAKERS && String(data).includes(`%E7%AC%AC${i}%E6%A1%8C`)) speak();
        });
        if (i < SPEAKERS) speak();
    }
    // `end` was set before connecting, so only the rest of the 2 s is left for listening.
    await pause(end - start);
    console.log(`server.chat: ${Math.round((heard / (performance.now() - start)) * 1000)} lines/s`);
    for (const { socket } of sockets) socket.terminate();
}

/**
 * Kept connections spare a handshake per request, and 50 savers stay well below the limit, so none
 * waits for a socket.
 */
const agent = new Agent({ keepAlive: true, maxSockets: LISTENERS });

/**
 * Base64 contains +, / and =, which have a meaning in a form body, so it is percent-encoded as
 * well.
 */
const encode = (content: unknown): Buffer =>
    Buffer.from(`data=${encodeURIComponent(Buffer.from(JSON.stringify(content)).toString("base64"))}`);

function save(uid: number, size: number): string {
    const hero = Array.from({ length: 40 }, (_, i) => [[401 + i, 60, 3, 2, 5, 1200, 90, 5, 2], "11&3|12&1|13&9", null, null]);
    const head = { uid, mark: "22&10", lord: { main: { base: [60, 1, 0, 2], hero } } };
    // Fills up with pieces of 11 characters; `repeat` drops the fraction, and the result is at
    // most ten characters longer than `size`. A negative count would throw, hence the lower bound
    // of 0.
    return JSON.stringify({ ...head, good: "1001&500&0|".repeat(Math.max(0, size - JSON.stringify(head).length) / 11) });
}

function post(url: string, route: string, body: Buffer): Promise<void> {
    return new Promise((done, fail) => {
        const call = request(
            `${url}/server/api/${route}`,
            { agent, method: "POST", headers: { "Content-Length": body.length } },
            answer => {
                let text = "";
                answer.setEncoding("latin1").on("data", piece => (text += piece));
                answer.on("end", () => {
                    const { code, content } = JSON.parse(Buffer.from(text, "base64").toString());
                    // The server reports errors inside the answer, so the code decides and not the
                    // HTTP status. A failed request ends the whole measurement.
                    if (code) fail(new Error(`${route}: ${content}`));
                    else done();
                });
            },
        );
        call.on("error", fail).end(body);
    });
}

if (process.argv[3] === "serve") {
    // a fast clock shortens the rate limit of the chat
    const start = Date.now();
    const [file, speed] = process.argv.slice(4);
    // At speed 1000 the 15 ms between two lines of a speaker are 15 s for the server.
    const server = new Server(file, [], { now: () => start + (Date.now() - start) * Number(speed) });
    // Runs the periodic jobs again and again until the process is killed, so that requests are
    // sure to meet them.
    process.once("SIGUSR2", async () => {
        while (true) await server.pass();
    });
    // Must be the first line of output, as the parent takes it for the address.
    console.log(await server.listen());
} else {
    await withServer(1, 2 * AT_ONCE, 0, (url, players) => measureSaves("server", url, players));
    await withServer(1, 2 * AT_ONCE, CROWD, async (url, players, server) => {
        await measureSaves("server.crowd", url, players);
        // After the saves, because the jobs it starts do not stop any more and would slow them
        // down.
        await measureWait(url, players, server);
    });
    await withServer(1000, LISTENERS, 0, measureChat);
    process.exit();
}
