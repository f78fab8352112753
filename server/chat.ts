/*
 * Runs the chat over two ways that meet in the hall of a world: `serveChat` takes lines from a
 * socket, and `chat_open` hands the client what came before. A line passes through `speak`, which
 * checks session and pause, then `say`, which checks words and addressee, and `keepLine`, which
 * stores it, before it goes out to its hearers. The `opened` flag of a talker links both ways:
 * until `chat_open` sets it, private lines for him are also kept in `chat_wait`.
 */
import type { WebSocket } from "ws";
import { isBot } from "./bots/BotLord";
import { Context, type Routes } from "./Context";
import { dateText } from "./days";
import { isFriend } from "./friends";
import { guildOf, membersOf } from "./guilds";
import { encodeFrame, type Talker } from "./Hall";
import { checkMute, checkWords } from "./names";
import { asText, asWhole, plainText } from "./read";
import { Refusal, refuse } from "./refuse";
import { ownRole } from "./saves";
import { findSession } from "./sessions";
import { TEXTS } from "./texts";
import type { World } from "./World";

/**
 * Channel numbers as they come in `content[0]` of a frame. A channel without an entry in `PAUSE`
 * is refused.
 */
const PUBLIC = 0;
const PRIVATE = 1;
const GUILD = 2;
/** Milliseconds between two lines: a little less than the client's own pause. */
const PAUSE = { [PUBLIC]: 13_000, [PRIVATE]: 4000, [GUILD]: 13_000 } as Record<number, number>;
const SHOWN = 50;
const KEPT_LINES = 500;
const KEPT_PRIVATE = 50;

/**
 * Stored as JSON and broadcast in this same shape, so rows already in the tables depend on the
 * order of `content`.
 */
interface ChatRecord {
    sid: number;
    uid: number;
    time: string;
    content: [channel: number, target: number, nickname: string, text: string, level: number, vip: number];
}

export const chatRoutes: Routes = {
    chat_online: ctx => ctx.world.hall.size,

    /** The lists replace the client's own, so they hold all that came since he connected. */
    chat_open(ctx) {
        const { store, sid, uid } = ctx;
        const talker = ctx.world.hall.find(sid, uid);
        // From here on `keepLine` stores no waiting copies for him, as his socket brings the
        // lines.
        if (talker) talker.opened = true;
        const topic = store.get<{ value: string }>("SELECT value FROM setting WHERE key = 'topic'")?.value || TEXTS.topic;
        // The newest 50 are picked in descending order, then reversed below so that the oldest
        // comes first.
        const lines = store.all<{ record: string }>(
            "SELECT record FROM chat_line WHERE sid = ? AND channel = ? ORDER BY id DESC LIMIT ?",
            ...[sid, PUBLIC, SHOWN],
        );
        // Waiting lines are handed over once, then deleted. They leave as JSON strings, while
        // those in `list` are parsed; without any, `friendCache` is absent.
        const waiting = store.all<{ record: string }>("SELECT record FROM chat_wait WHERE sid = ? AND uid = ? ORDER BY id", sid, uid);
        store.run("DELETE FROM chat_wait WHERE sid = ? AND uid = ?", sid, uid);
        const list = lines.reverse().map(line => JSON.parse(line.record));
        return { topic, list, ...(waiting.length && { friendCache: waiting.map(line => line.record) }) };
    },
};

/** Serves one chat socket for its whole life; the first valid login decides whose it is. */
export function serveChat(worlds: World[], socket: WebSocket): void {
    let talker: Talker | null = null;
    // A stand-by until login, so that `speak` has a store to ask; without a talker it refuses
    // anyway.
    let world = worlds[0];
    const last: Record<number, number> = {};
    const fail = (route: string, message: string) => socket.send(encodeFrame(route, message));

    const login = (token: unknown) => {
        const found = worlds.find(one => findSession(one, token)?.kind === "player");
        if (!found) {
            fail("socket.error100", TEXTS.session);
            socket.close();
            return;
        }
        const { hash, uid, sid } = findSession(found, token)!;
        // A further login on the same socket replaces the talker. He must leave before `world`
        // changes, or the old hall would keep him.
        if (talker) world.hall.leave(talker);
        world = found;
        talker = { socket, hash, uid, sid, opened: false };
        world.hall.enter(talker);
    };

    const speak = (token: unknown, content: unknown) =>
        world.store.write(() => {
            const session = findSession(world, token);
            // The token must belong to the very session that logged in on this socket; code 100
            // becomes `socket.error100` below.
            if (!talker || session?.hash !== talker.hash) return refuse(TEXTS.session, 100);
            const ctx = new Context(world, session, { address: "", ticket: 0, cookie: () => {} });
            const channel = asWhole(Array.isArray(content) ? content[0] : null);
            if (!PAUSE[channel]) refuse(TEXTS.request);
            // Each channel has its own pause. With a private line at 10,000, another at 13,500 is
            // refused (3500 < 4000) and one at 14,000 passes.
            if (ctx.now - (last[channel] ?? 0) < PAUSE[channel]) refuse(TEXTS.tooOften);
            say(ctx, channel, content as unknown[]);
            // Set only after `say` has returned, so a refused line costs no pause.
            last[channel] = ctx.now;
        });

    socket.on("message", async data => {
        // Nobody awaits this handler, so whatever `login` or `speak` throws has to end here
        // instead of as an unhandled rejection.
        try {
            const { token, route, content } = decodeFrame(String(data));
            if (route === "socket.loginchat") login(token);
            else if (route === "socket.chat") await speak(token, content);
        } catch (error) {
            if (error instanceof Refusal) fail(error.code === 100 ? "socket.error100" : "socket.error101", error.message);
            else console.error("chat:", error);
        }
    });
    socket.on("close", () => talker && world.hall.leave(talker));
    // Without a listener, an `error` event would be thrown and could end the process. Terminating
    // leads to `close`, where the talker leaves the hall.
    socket.on("error", () => socket.terminate());
}

/** An unreadable frame counts as one without a route. */
function decodeFrame(text: string): { token?: unknown; route?: unknown; content?: unknown } {
    try {
        // The text `null` parses without error but could not be destructured, hence the empty
        // object.
        return JSON.parse(decodeURIComponent(text)) ?? {};
    } catch {
        return {};
    }
}

/** The sender's name, levels and guild are ours; of the frame only the addressee and the words count. */
function say(ctx: Context, channel: number, [, addressee, , words]: unknown[]): void {
    const { hall } = ctx.world;
    const text = plainText(asText(words, 1000).trim());
    // Spreading counts code points, not UTF-16 units: 30 emoji of two units each have a `length`
    // of 60 and still pass.
    if (!text || [...text].length > 30) refuse(TEXTS.lineLength);
    checkMute(ctx);
    checkWords(ctx, text);
    const { nickname, level, vip } = ownRole(ctx);
    const target = channel === PUBLIC ? 0 : channel === PRIVATE ? asWhole(addressee) : guildOf(ctx);
    const record: ChatRecord = {
        sid: ctx.sid,
        uid: ctx.uid,
        time: dateText(ctx.now),
        content: [channel, target, nickname, text, level, vip],
    };
    // Both checks of the target come before `keepLine`, so a refused line is neither stored nor
    // sent.
    if (channel === GUILD && !target) refuse(TEXTS.noGuildLine);
    if (channel === PRIVATE && !isFriend(ctx, target)) refuse(TEXTS.notFriend);
    keepLine(ctx, record);
    const guild = channel === GUILD ? membersOf(ctx, target).map(one => one.uid) : [];
    // `null` stands for no list of hearers, as a public line needs none. A private line also goes
    // back to its sender.
    const hearers = channel === PUBLIC ? null : channel === PRIVATE ? [ctx.uid, target] : guild;
    ctx.store.after(() => hall.send(ctx.sid, hearers, "broadcast.chat", record));
}

function keepLine(ctx: Context, record: ChatRecord): void {
    const { store, sid, uid } = ctx;
    const [channel, target] = record.content;
    const text = JSON.stringify(record);
    store.run("INSERT INTO chat_line(sid, channel, record) VALUES(?, ?, ?)", sid, channel, text);
    // Counts ids over all servers and channels together: with 2000 as the highest id, rows up to
    // 500 go and 1500 remain at most.
    store.run("DELETE FROM chat_line WHERE id <= (SELECT max(id) FROM chat_line) - ?", 3 * KEPT_LINES);
    // A connected friend who has not yet called `chat_open` still gets a waiting copy.
    if (channel !== PRIVATE || ctx.world.hall.find(sid, target)?.opened || isBot(target)) return;
    store.run("INSERT INTO chat_wait(sid, uid, sender, record, time) VALUES(?, ?, ?, ?, ?)", sid, target, uid, text, ctx.now);
    // Trims per pair of sender and receiver: the 51st line from one friend drops his oldest, and
    // lines of other friends stay.
    store.run(
        `DELETE FROM chat_wait WHERE sid = ? AND uid = ? AND sender = ? AND id NOT IN
            (SELECT id FROM chat_wait WHERE sid = ? AND uid = ? AND sender = ? ORDER BY id DESC LIMIT ?)`,
        ...[sid, target, uid, sid, target, uid, KEPT_PRIVATE],
    );
}
