/*
 * Checks how the server shares memory, time and disk space, so that a crowd or a single greedy
 * client cannot take them from the others. The first tests drive the counting and queueing classes
 * directly with made-up sockets, names and jobs; later ones send real requests and chat frames to
 * a started server. Work that must cost time spins in a loop instead of waiting, since only a busy
 * thread makes other work wait.
 */
import { EventEmitter } from "node:events";
import { connect } from "node:net";
import { afterAll, expect, test } from "vitest";
import { WebSocket } from "ws";
import { networkOf } from "../../server/accounts/visitors";
import { Connections } from "../../server/costs/Connections";
import { Paces } from "../../server/costs/Paces";
import { Scheduler } from "../../server/costs/Scheduler";
import { Turns } from "../../server/costs/Turns";
import { Store } from "../../server/Store";
import { serveChat } from "../../server/talk/chat";
import { Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";

afterAll(stopServers);

test("when memory runs short, whoever holds most is cut off and nobody else", () => {
    const http = Object.assign(new EventEmitter(), { setTimeout: () => {} });
    const connections = new Connections(http as never, new EventEmitter() as never);
    const connect = (remoteAddress: string, megabytes: number) => {
        const socket = Object.assign(new EventEmitter(), {
            remoteAddress,
            writableLength: megabytes << 20,
            bytesRead: 0,
            gone: false,
            destroy: () => {},
        });
        // Like a real socket, the made-up one reports its end with a close event.
        socket.destroy = () => {
            socket.gone = true;
            socket.emit("close");
        };
        http.emit("connection", socket);
        return socket;
    };
    const ask = (socket: ReturnType<typeof connect>) =>
        connections.accept(Object.assign(new EventEmitter(), { req: { socket } }) as never, socket.remoteAddress);
    // The first look finds 100 MB held by one address and 200 MB by the other, each in connections
    // of 1 MB, and cuts off nobody.
    const school = Array.from({ length: 100 }, () => connect("10.0.0.1", 1));
    const greedy = Array.from({ length: 200 }, () => connect("10.0.0.2", 1));
    connections.look();
    expect([...school, ...greedy].some(({ gone }) => gone)).toBe(false);
    // Both share the address of the greedy crowd, whose 200 small connections must survive: the
    // cut goes by connection, not by address.
    const [reader, sender] = [connect("10.0.0.2", 1000), connect("10.0.0.2", 0)];
    connections.look();
    // The request is accepted while bytesRead is still 0, so the 1000 MB set next count as its
    // input. The reader is the opposite case, holding output that was not fetched.
    void ask(sender);
    sender.bytesRead = 1000 << 20;
    connections.look();
    expect([...school, ...greedy, reader, sender].filter(({ gone }) => gone)).toEqual([reader, sender]);
});

test("what strangers make the server count takes no more and more memory", () => {
    const paces = new Paces();
    for (let i = 0; i <= 100_000; i++) paces.allows("line0", `somebody ${i}`, 0);
    // All happens at time 0, so no pause has passed for anyone. The first name is allowed again
    // because it was forgotten, while the latest is still remembered and refused.
    expect(["somebody 0", "somebody 100000"].map(who => paces.allows("line0", who, 0))).toEqual([true, false]);
});

test("one customer is one network", () => {
    // The first two differ only after 2001:db8:7 and count as one network. The third and the two
    // IPv4 addresses each stand alone, which makes 4.
    const networks = ["2001:db8:7:1::1", "2001:db8:7:ff00::2", "2001:db8:8::1", "10.0.0.1", "10.0.0.2"].map(networkOf);
    expect(new Set(networks).size).toBe(4);
});

test("nobody waits behind the crowd of another network, and the crowd gives way", () => {
    const turns = new Turns<string>(4);
    for (const job of ["a1", "a2", "a3", "a4"]) turns.add("a", job);
    // With four places taken, add returns the job that has to go: b1 pushes out a4, the last of
    // the crowd, and a5 is turned away itself.
    expect([turns.add("b", "b1"), turns.add("a", "a5")]).toEqual(["a4", "a5"]);
    expect(Array.from({ length: 5 }, () => turns.next())).toEqual(["a1", "b1", "a2", "a3", null]);
});

test("a single request is answered while another network sends more than can be done", async () => {
    const scheduler = new Scheduler();
    let done = 0;
    const work = async () => {
        for (const end = performance.now() + 3; performance.now() < end; );
        return ++done;
    };
    const crowd = Array.from({ length: 50 }, () => scheduler.run("crowd", work));
    // work returns its place among the finished jobs; in plain order of arrival this one would be
    // 51st.
    expect(await scheduler.run("single", work)).toBeLessThan(10);
    await Promise.all(crowd);
});

test("work rests while connections come, as they are accepted one by one, but not for long", async () => {
    const scheduler = new Scheduler();
    const start = performance.now();
    const work = async () => {
        for (const end = performance.now() + 1; performance.now() < end; );
    };
    // The jobs need about 20 ms in all, so more than 40 ms shows that they were held back. That
    // they finish at all, while welcome is called on every turn of the event loop, shows that the
    // rest has an end.
    const all = Promise.all(Array.from({ length: 20 }, () => scheduler.run("crowd", work)));
    let isDone = false;
    const come = (): void => {
        scheduler.welcome();
        if (!isDone) setImmediate(come);
    };
    come();
    await all;
    isDone = true;
    expect(performance.now() - start).toBeGreaterThan(40);
});

test.each(["HEAD /manifest.json", "GET /server/api/getstamp"])("%s takes turns too", async line => {
    const { url } = await startServer();
    const open = async (address: string) => {
        const socket = connect(Number(new URL(url).port));
        const ask = () => {
            // All sockets come from this machine, so the header is what makes them two networks to
            // the server.
            socket.write(`${line} HTTP/1.1\r\nHost: x\r\nX-Forwarded-For: ${address}\r\n\r\n`);
            return new Promise(done => socket.once("data", done));
        };
        // now the server has accepted the connection
        await ask();
        return ask;
    };
    const crowd = await Promise.all(Array.from({ length: 100 }, () => open("10.0.0.1")));
    const single = await open("10.0.0.2");
    let done = 0;
    // The whole crowd has written its requests before the single one asks, yet that one must be
    // answered before half of them.
    const all = crowd.map(ask => ask().then(() => done++));
    await single();
    expect(done).toBeLessThan(50);
    await Promise.all(all);
});

test("frames of a chat wait in memory only until the next is read, and none of a chat that was cut off", async () => {
    const isPaused = { now: false };
    const socket = Object.assign(new EventEmitter(), {
        ...{ OPEN: 1, readyState: 1, terminate: () => {} },
        pause: () => (isPaused.now = true),
        resume: () => (isPaused.now = false),
    });
    const waiting: (() => void)[] = [];
    // The given function runs no work by itself but collects it, so the test decides when each
    // frame is read.
    serveChat([], socket as never, work => new Promise(done => waiting.push(() => done(work()))));
    for (let i = 0; i < 3; i++) socket.emit("message", "[");
    // The socket is no longer open from here on, so the 9000 frames that follow must add nothing
    // to the three waiting.
    socket.readyState = 2;
    for (let i = 0; i < 9000; i++) socket.emit("message", "[");
    expect(waiting).toHaveLength(3);
    const states: boolean[] = [];
    for (const work of waiting) {
        work();
        // Lets the callbacks of the finished work run before the state is noted; reading resumes
        // only after the third and last frame.
        await new Promise(setImmediate);
        states.push(isPaused.now);
    }
    expect(states).toEqual([true, true, false]);
});

// The text without an end never becomes a complete message, so waiting for whole messages would
// not notice it.
test.each<[string, (socket: WebSocket) => void]>([
    ["a frame", socket => socket.send("[")],
    ["a ping", socket => socket.ping()],
    ["a pong", socket => socket.pong()],
    ["a text without an end", socket => Array.from({ length: 20 }, () => socket.send("[", { fin: false }))],
])(
    "a chat that sends %s before its login is closed",
    async (_, send) => {
        const { url } = await startServer();
        const socket = new WebSocket(`${url.replace("http", "ws")}/wss/`);
        await new Promise(done => socket.once("open", done));
        // There is no expect: the test passes if the server closes the socket before the 5 seconds
        // are over.
        const gone = new Promise(done => socket.once("close", done));
        send(socket);
        await gone;
    },
    5000,
);

test("a new account leaves one save on the disk, an old one its last five", async () => {
    const file = temporaryFile();
    const { url, clock } = await startServer({}, file);
    const player = await new Player(url).create("newcomer");
    const kept: number[] = [];
    // Seven saves follow each step. On the first day just the latest is left; 25 hours later the
    // last five and the one of the day before make six.
    for (const hours of [0, 25]) {
        clock.now += hours * 3_600_000;
        await player.enter();
        for (let i = 0; i < 7; i++) await player.get("savestore", player.save());
        const store = new Store(file);
        kept.push(store.get<{ count: number }>("SELECT count(*) AS count FROM save WHERE uid = ?", player.uid)!.count);
        store.close();
    }
    // and the last one of the day before
    expect(kept).toEqual([1, 6]);
});
