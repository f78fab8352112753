/*
 * Runs the chat from the socket to the database and back. serveChat logs a socket in, registers it
 * in the world's Hall and passes later frames one by one through act, which checks the session
 * again inside a write. A spoken line goes through speak for the pace, say for the checks and
 * keepLine for storage, and reaches its hearers through Hall.send. Private lines also wait in
 * chat_wait, where chat_open finds them, until a socket.read frame deletes them.
 */
import type { WebSocket } from "ws";
import { ChatChannel } from "../../src/net/api/ChatChannel";
import { ReplyCode } from "../../src/net/api/ReplyCode";
import type { ChatRecord } from "../../src/net/api/social";
import { checkMute, checkWords, nameKey } from "../accounts/names";
import { findSession, isOpen } from "../accounts/sessions";
import { isBot } from "../bots/BotLord";
import { Context, type Routes } from "../Context";
import type { Pace } from "../costs/Paces";
import { DAY, dateText } from "../days";
import { guildOf, membersOf } from "../guilds/guilds";
import { asText, asWhole, parseJson, plainText } from "../read";
import { Refusal, refuse } from "../refuse";
import { ownRole } from "../saves/saves";
import { TEXTS } from "../texts";
import type { World } from "../World";
import { isFriend } from "./friends";
import { encodeFrame, type Talker } from "./Hall";

/**
 * Indexed by the channel number from the frame, like KEPT_LINES, so both lists must follow the
 * numbers of ChatChannel.
 */
const PACES: readonly Pace[] = ["line0", "line1", "line2"];
const SHOWN = 50;
/** Lines that are kept of the public channel, of all private talks together, and of each guild. */
const KEPT_LINES = [500, 500, SHOWN];
/**
 * Unread lines kept for each pair of sender and addressee.
 */
const KEPT_PRIVATE = 50;

export const chatRoutes = {
    chat_online: ctx => ctx.world.hall.size,

    /** Also requested after a reconnect; the client ignores messages that it has already. */
    chat_open(ctx) {
        const { store, sid, uid } = ctx;
        const topic = store.get<{ value: string }>("SELECT value FROM setting WHERE key = 'topic'")?.value || TEXTS.topic;
        // Public lines are stored under guild 0. A player without a guild gets no guild lines,
        // since say refuses to store any without one.
        const list = [...latest(ctx, ChatChannel.PUBLIC, 0), ...latest(ctx, ChatChannel.UNION, guildOf(ctx))];
        const waiting = store.all<{ record: string }>("SELECT record FROM chat_wait WHERE sid = ? AND uid = ? ORDER BY id", sid, uid);
        // The waiting lines go out as JSON text, unlike those in list, which are parsed. With none
        // waiting, spreading the 0 adds no field.
        return { topic, list, ...(waiting.length && { friendCache: waiting.map(line => line.record) }) };
    },
} satisfies Partial<Routes>;

const latest = ({ store, sid }: Context, channel: number, guild: number): ChatRecord[] =>
    store
        .all<{ record: string }>(
            "SELECT record FROM chat_line WHERE guild = ? AND sid = ? AND channel = ? ORDER BY id DESC LIMIT ?",
            ...[guild, sid, channel, SHOWN],
        )
        .reverse()
        .map(line => JSON.parse(line.record));

/** Serves one chat socket, which has to log in first. `run`: lets a frame wait for its turn; meanwhile no further ones are read. */
export function serveChat(worlds: World[], socket: WebSocket, run: (work: () => Promise<void>) => Promise<void>): void {
    // Both stay null until login succeeds. talker is what marks the socket as logged in, so login
    // sets it after the steps that may refuse.
    let ctx: Context | null = null;
    let talker: Talker | null = null;
    let waiting = 0;

    const login = (token: unknown) => {
        // Tries the worlds in turn until one knows the token as a player's session; a staff
        // session does not open the chat.
        const world = worlds.find(one => findSession(one, token)?.kind === "player") ?? refuse(TEXTS.session, ReplyCode.OVER);
        const session = findSession(world, token)!;
        ctx = new Context(world, session);
        ctx.pace("enter");
        talker = { socket, uid: session.uid, sid: session.sid };
        world.hall.enter(talker);
    };

    const act = (token: unknown, deed: (now: Context) => void) => {
        const { world } = ctx!;
        return world.store.write(() => {
            // The session may have ended while the frame waited, so it is looked up anew. Its hash
            // must be that of the login, or else a frame could speak for another session on this
            // socket.
            const session = findSession(world, token);
            if (session?.hash !== ctx!.session.hash) return refuse(TEXTS.session, ReplyCode.OVER);
            const now = new Context(world, session);
            now.pace("request");
            deed(now);
        });
    };

    const answer = async (text: string) => {
        // the hall would keep a chat that has closed while it waited
        if (!talker && socket.readyState !== socket.OPEN) return;
        try {
            const { token, route, content } = decodeFrame(text);
            // Before login, any other route cuts the connection without an answer. After it, a
            // second login or an unknown route merely has its session checked.
            if (!talker && route === "socket.loginchat") login(token);
            else if (!talker) socket.terminate();
            else if (route === "socket.chat") await act(token, now => speak(now, content));
            else if (route === "socket.read") await act(token, now => read(now, asWhole(content)));
            // the operator's commands cannot close the chat of a session that they end
            else if (!isOpen(ctx!)) refuse(TEXTS.session, ReplyCode.OVER);
        } catch (error) {
            // Unexpected errors are logged and the chat stays open. Refusals are told to the
            // client and close the socket if it is not logged in or its session is over; after
            // others, such as a line that is too long, the player can go on.
            if (!(error instanceof Refusal)) return void console.error("chat:", error);
            socket.send(encodeFrame(error.code === ReplyCode.OVER ? "socket.error100" : "socket.error101", error.message));
            if (!talker || error.code === ReplyCode.OVER) socket.close();
        }
    };

    socket.on("message", async data => {
        // a chat that is cut off still hands over all frames of its last chunk
        if (socket.readyState !== socket.OPEN) return;
        socket.pause();
        // Frames that were already read still arrive after the pause, so this is a count and not a
        // flag. With three waiting, reading resumes after the third.
        waiting++;
        await run(() => answer(String(data)));
        if (!--waiting) socket.resume();
    });
    // browsers send neither
    for (const frame of ["ping", "pong"]) socket.on(frame, () => talker || socket.terminate());
    // When enter has closed an older socket for a newer one, leave sees that another talker is
    // registered and does nothing.
    socket.on("close", () => talker && ctx?.world.hall.leave(talker));
    // Without a listener, Node would throw the error event as an exception.
    socket.on("error", () => socket.terminate());
}

/** Deletes a friend's messages that the player has read. */
const read = ({ store, sid, uid }: Context, sender: number) =>
    store.run("DELETE FROM chat_wait WHERE sid = ? AND uid = ? AND sender = ?", sid, uid, sender);

/** An invalid frame counts as one without a route. */
function decodeFrame(text: string): { token?: unknown; route?: unknown; content?: unknown } {
    // Malformed percent signs make decodeURIComponent throw, which ends in the empty object, as
    // does a JSON null.
    try {
        return parseJson(decodeURIComponent(text)) ?? {};
    } catch {
        return {};
    }
}

function speak(ctx: Context, content: unknown): void {
    const line = Array.isArray(content) ? content : [];
    // A number without a pace, such as 3, is refused here, so say and keepLine see channels 0 to
    // 2.
    const pace = PACES[asWhole(line[0])] ?? refuse(TEXTS.request);
    ctx.pace(pace);
    try {
        say(ctx, line);
    } catch (error) {
        // The pace was taken before the checks in say; a line that fails them gives it back.
        ctx.world.paces.forget(pace, ctx.who);
        throw error;
    }
}

/** Takes only the addressee and the text from the frame; the sender's name, levels and guild come from the database. */
function say(ctx: Context, [kind, addressee, , words]: unknown[]): void {
    const { hall } = ctx.world;
    const channel = asWhole(kind);
    // Runs of control characters, line breaks and spaces become one space, so "hi" and "all" on
    // separate lines read "hi all".
    const text = plainText(asText(words, 1000))
        .replace(/[\p{Cc}\p{Z}]+/gu, " ")
        .trim();
    // Counts code points after the cleaning, so an emoji stored as two UTF-16 units counts as one.
    if (!nameKey(text) || [...text].length > 30) refuse(TEXTS.lineLength);
    checkMute(ctx);
    checkWords(ctx, text);
    const { nickname, level, vip, created } = ownRole(ctx);
    // 0 for everybody, a friend's uid or a guild's number. keepLine and the forget command read it
    // from the same place in the record.
    const target = channel === ChatChannel.PUBLIC ? 0 : channel === ChatChannel.FRIENDS ? asWhole(addressee) : guildOf(ctx);
    const record: ChatRecord = {
        sid: ctx.sid,
        uid: ctx.uid,
        time: dateText(ctx.now),
        content: [channel, target, nickname, text, level, vip],
    };
    if (channel === ChatChannel.UNION && !target) refuse(TEXTS.noGuildLine);
    if (channel === ChatChannel.FRIENDS && !isFriend(ctx, target)) refuse(TEXTS.notFriend);
    // These limits are keyed by server, so its players share them. In their first day newcomers
    // must pass a limit of their own as well, which is asked first; if it refuses, crowd is not
    // asked.
    const crowds: Pace[] = ctx.now - created < DAY ? ["newcomers", "crowd"] : ["crowd"];
    if (channel === ChatChannel.PUBLIC && !crowds.every(pace => ctx.world.paces.allows(pace, String(ctx.sid), ctx.now)))
        refuse(TEXTS.crowd);
    keepLine(ctx, record);
    const guild = channel === ChatChannel.UNION ? membersOf(ctx, target).map(one => one.uid) : [];
    // null makes the hall send to the whole server. A private line goes to the speaker too.
    const hearers = channel === ChatChannel.PUBLIC ? null : channel === ChatChannel.FRIENDS ? [ctx.uid, target] : guild;
    // Handed to store.after because the write is still running here.
    ctx.store.after(() => hall.send(ctx.sid, hearers, "broadcast.chat", record));
}

/** Stores a message; a private one is also kept until the addressee has read it. */
function keepLine(ctx: Context, record: ChatRecord): void {
    const { store, sid, uid } = ctx;
    const [channel, target] = record.content;
    const text = JSON.stringify(record);
    const guild = channel === ChatChannel.UNION ? target : 0;
    store.run("INSERT INTO chat_line(sid, channel, guild, record) VALUES(?, ?, ?, ?)", sid, channel, guild, text);
    // The offset skips the newest lines that may stay and finds the next older one; it and all
    // before it go. With 51 guild lines and a limit of 50, the oldest is deleted. With fewer, the
    // subquery gives NULL and nothing matches.
    store.run(
        `DELETE FROM chat_line WHERE guild = ?1 AND sid = ?2 AND channel = ?3 AND id <=
            (SELECT id FROM chat_line WHERE guild = ?1 AND sid = ?2 AND channel = ?3 ORDER BY id DESC LIMIT 1 OFFSET ?4)`,
        ...[guild, sid, channel, KEPT_LINES[channel]],
    );
    // Bots have no client that would read and delete waiting lines.
    if (channel !== ChatChannel.FRIENDS || isBot(target)) return;
    // Here uid is the addressee and sender the speaker, the order in which read looks them up.
    store.run("INSERT INTO chat_wait(sid, uid, sender, record, time) VALUES(?, ?, ?, ?, ?)", sid, target, uid, text, ctx.now);
    store.run(
        `DELETE FROM chat_wait WHERE sid = ? AND uid = ? AND sender = ? AND id NOT IN
            (SELECT id FROM chat_wait WHERE sid = ? AND uid = ? AND sender = ? ORDER BY id DESC LIMIT ?)`,
        ...[sid, target, uid, sid, target, uid, KEPT_PRIVATE],
    );
}
