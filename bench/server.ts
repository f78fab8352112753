// Measures the game server as players meet it: its own process, its own disk, loads from outside.
import { spawn } from "node:child_process";
import { rmSync } from "node:fs";
import { Agent, request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { WebSocket } from "ws";
import { Server } from "../server/Server";

const PLAYERS = 50;
const LISTENERS = 200;
const SPEAKERS = 4;
const SECONDS = 4;
/** A server that has just started is slower, which no player meets. */
const WARM_UP = 1000;
const DOCUMENT = 64 << 10;

async function withServer(speed: number, measure: (url: string) => Promise<void>): Promise<void> {
    const file = join(tmpdir(), `bench-${process.pid}-${speed}.db`);
    const child = spawn(process.execPath, ["run.mjs", "bench/server.ts", "serve", file, String(speed)], {
        stdio: ["ignore", "pipe", "inherit"],
    });
    try {
        for await (const url of createInterface(child.stdout)) {
            await measure(url);
            break;
        }
    } finally {
        child.kill();
        for (const end of ["", "-wal", "-shm"]) rmSync(file + end, { force: true });
    }
}

async function measureSaves(url: string): Promise<void> {
    const players = await login(url, PLAYERS);
    const times: number[] = [];
    const start = performance.now() + WARM_UP;
    const end = start + SECONDS * 1000;
    await Promise.all(
        players.map(async ({ uid, token }) => {
            const body = encode({ token, content: save(uid, DOCUMENT) });
            while (performance.now() < end) {
                const sent = performance.now();
                await post(url, "savestore", body);
                if (sent > start) times.push(performance.now() - sent);
            }
        }),
    );
    times.sort((a, b) => a - b);
    console.log(`server.saves: ${Math.round((times.length / (performance.now() - start)) * 1000)} requests/s`);
    console.log(`server.p99.ms: ${times[Math.floor(times.length * 0.99)].toFixed(1)} ms`);
}

async function measureChat(url: string): Promise<void> {
    const players = await login(url, LISTENERS);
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
        socket.on("message", data => {
            heard++;
            if (i < SPEAKERS && String(data).includes(`%E7%AC%AC${i}%E6%A1%8C`)) speak();
        });
        if (i < SPEAKERS) speak();
    }
    await new Promise(done => setTimeout(done, end - start));
    console.log(`server.chat: ${Math.round((heard / (performance.now() - start)) * 1000)} lines/s`);
    for (const { socket } of sockets) socket.terminate();
}

const agent = new Agent({ keepAlive: true, maxSockets: LISTENERS });

async function login(url: string, amount: number): Promise<{ uid: number; token: string }[]> {
    const one = async (_: unknown, i: number) => {
        const { reply, cookie } = await post(url, "register", encode({ channel: 0, username: `player-${i}`, password: "secret-1" }));
        const { uid } = reply.content;
        const { token } = (await post(url, "loginstore", encode({ sid: 1, uid }), cookie)).reply.content;
        await post(url, "createstore", encode({ token, content: { nickname: `茶客${i}`, data: save(uid, 1000) } }));
        return { uid, token };
    };
    return Promise.all(Array.from({ length: amount }, one));
}

const encode = (content: unknown): Buffer =>
    Buffer.from(`data=${encodeURIComponent(Buffer.from(JSON.stringify(content)).toString("base64"))}`);

function save(uid: number, size: number): string {
    const hero = Array.from({ length: 40 }, (_, i) => [[401 + i, 60, 3, 2, 5, 1200, 90, 5, 2], "11&3|12&1|13&9", null, null]);
    const head = { uid, mark: "22&10", lord: { main: { base: [60, 1, 0, 2], hero } } };
    return JSON.stringify({ ...head, good: "1001&500&0|".repeat(Math.max(0, size - JSON.stringify(head).length) / 11) });
}

function post(url: string, route: string, body: Buffer, cookie = "") {
    return new Promise<{ reply: { code: number; content: { uid: number; token: string } }; cookie: string }>((done, fail) => {
        const call = request(
            `${url}/server/api/${route}`,
            { agent, method: "POST", headers: { "Content-Length": body.length, Cookie: cookie } },
            answer => {
                let text = "";
                answer.setEncoding("latin1").on("data", piece => (text += piece));
                answer.on("end", () => {
                    const reply = JSON.parse(Buffer.from(text, "base64").toString());
                    if (reply.code) fail(new Error(`${route}: ${reply.content}`));
                    else done({ reply, cookie: answer.headers["set-cookie"]?.[0].split(";")[0] ?? "" });
                });
            },
        );
        call.on("error", fail).end(body);
    });
}

if (process.argv[3] === "serve") {
    // a fast clock shortens the pause between two chat lines
    const start = Date.now();
    const speed = Number(process.argv[5]);
    console.log(await new Server(process.argv[4], [], { now: () => start + (Date.now() - start) * speed }).listen());
} else {
    await withServer(1, measureSaves);
    await withServer(1000, measureChat);
    process.exit();
}
