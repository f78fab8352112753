/*
 * Tests how the client sends requests and treats replies, with no server at all. The stubbed
 * `fetch` puts each request into `sent` and leaves its promise open until the test answers it, so
 * a test decides the order of replies, delays and silence. Time moves only through `game.pass`,
 * and what the player would see is read from `game.said`. Both `game` and `sent` are new for each
 * test, so indexes into `sent` count from its start.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ConstData } from "../../src/core/ConstData";
import { GameCore } from "../../src/core/GameCore";
import { TimeData } from "../../src/core/utils/TimeData";
import type { Reply } from "../../src/net/api/Api";
import { ask } from "../../src/net/ask";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { HttpProxy } from "../../src/net/HttpProxy";
import { Friend_Get_List_Req } from "../../src/net/req/chat/Friend_Get_List_Req";
import { sendAside } from "../../src/net/sendAside";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { TokenReq } from "../../src/net/TokenReq";
import { at } from "../server/Player";
import { offline } from "../worlds/online";

/** A pending request, which the test answers. */
interface Sent {
    url: string;
    body: string;
    keepalive: boolean;
    /**
     * Replies in the server's format, with code 0 unless the test gives another.
     */
    answer(reply: Partial<Reply>): Promise<void>;
    /**
     * Replies with raw text, for what is not a proper reply.
     */
    say(text: string, status?: number): Promise<void>;
}

let game: Awaited<ReturnType<typeof offline>>;
let sent: Sent[];

beforeEach(async () => {
    game = await offline();
    sent = [];
    ConstData.URL_API = "https://game/server/api/";
    vi.stubGlobal("fetch", (url: string, { body, keepalive }: { body: string; keepalive: boolean }) => {
        return new Promise<Response>(done => {
            const say = async (text: string, status = 200) => {
                done(new Response(text, { status }));
                // Gives the client's promise handlers a turn, so that the test sees their effect
                // once the await is over.
                await new Promise(next => setTimeout(next));
            };
            const answer = (reply: Partial<Reply>) => say(Buffer.from(JSON.stringify({ code: 0, ...reply })).toString("base64"));
            sent.push({ url, body, keepalive, answer, say });
        });
    });
});
afterEach(() => void vi.unstubAllGlobals());

const next = (): Promise<void> => new Promise(done => setTimeout(done));

/**
 * The array returned is live: it is empty at first and gets the content of a reply or the reason
 * of a failure when that comes.
 */
function send(retry: boolean, route: "savestore" | "exchange" = "savestore") {
    const request = new TokenReq(route, true);
    const heard: unknown[] = [];
    const note = (what: unknown) => heard.push(what);
    request.initCallback(note, null, note);
    // Holds characters outside ASCII and the three signs of Base64 that a form field must escape.
    request.source_data = "桃园+/=";
    HttpProxy.instance.send(request, retry);
    return heard;
}

test("a request is one form field of Base64, with the session's token", () => {
    StoreProxy.instance.store.token = "t";
    send(false);
    expect(sent[0].url).toBe("https://game/server/api/savestore");
    // Only word characters and percent signs may occur, so an unescaped "+", "/" or "=" fails the
    // match.
    const [, field] = /^data=([\w%]+)$/.exec(sent[0].body)!;
    expect(Buffer.from(decodeURIComponent(field), "base64").toString()).toBe('{"token":"t","content":"桃园+/="}');
});

// Codes 0 and 200 both deliver the content. 101 and 102 refuse but show their text differently,
// and 100 also pauses the game.
test.each([
    { code: 0, heard: ["词"], said: [] },
    { code: 200, heard: ["词"], said: [] },
    { code: 100, heard: ["home"], said: ["serverSays:词", "pause"] },
    { code: 101, heard: ["refused"], said: ["serverSays:词"] },
    { code: 102, heard: ["refused"], said: ["lock:词"] },
])("a reply of code $code is answered with $said", async ({ code, heard, said }) => {
    const got = send(false);
    expect(game.said).toEqual(["wait:3"]);
    await sent[0].answer({ code, content: "词", timestamp: at(15) });
    expect(got).toEqual(heard);
    expect(game.said).toEqual(["wait:3", "endWait:undefined", ...said]);
    // Only accepted replies set the clock: hour 15 has to show for codes 0 and 200 and for no
    // other.
    expect(TimeProxy.instance.cur.hour === 15).toBe(heard[0] === "词");
});

test("wherever the device is, days and hours are those of the server, as soon as it has told its time zone", async () => {
    const now = at(10);
    // Minutes east of UTC; `getTimezoneOffset` counts them with the opposite sign.
    const own = -new Date(now).getTimezoneOffset();
    const { cur } = TimeProxy.instance;
    // Gives the date, the hour, the hours left until midnight, and the hours from now to each of
    // the two written times.
    const tell = async (zone?: number) => {
        send(false);
        await sent.at(-1)!.answer({ timestamp: now, zone });
        const read = [TimeData.parse("2026-05-11 00:30:00"), TimeData.parse("2026/05/11")].map(stamp => (stamp - now) / 3600_000);
        return [String(cur), cur.hour, cur.untilTomorrow / 3600_000, ...read];
    };
    // With no zone told, the device's own counts: from 10:00 it is 14 hours to midnight and 14.5
    // to half past.
    expect(await tell()).toEqual(["2026-5-10", 10, 14, 14.5, 14]);
    // Nine hours further east, the same moment is 19:00, so 5 hours of the day are left.
    expect(await tell(own + 9 * 60)).toEqual(["2026-5-10", 19, 5, 5.5, 5]);
    // Eleven hours back, 10:00 becomes 23:00 of the day before. Tomorrow is 1 hour away, but the
    // 11th begins only after 25.
    expect(await tell(own - 11 * 60)).toEqual(["2026-5-9", 23, 1, 25.5, 25]);
    expect(await tell(own)).toEqual(["2026-5-10", 10, 14, 14.5, 14]);
});

test("what is lost can be sent again, letter for letter, and a late reply is nothing", async () => {
    const heard = send(true);
    GameCore.instance.pauseInside(game);
    // Stays just below the limit of 15 seconds; the next step brings the total to 15.1.
    game.pass(14.9);
    expect(game.said).toEqual(["wait:3"]);
    game.pass(0.2);
    expect(game.said.slice(1)).toEqual(["endWait:undefined", "serverSays:网络异常"]);
    // The first request has already been given up, so this content must not turn up in `heard`.
    await sent[0].answer({ content: "late" });
    game.ok();
    await next();
    expect(sent[1].body).toBe(sent[0].body);
    await sent[1].answer({ content: "again" });
    expect(heard).toEqual(["again"]);
});

test("what is lost one after the other is asked about once, and all of it is sent again or let go", async () => {
    // Sends a request and lets it run out before it returns, so two calls give two losses in
    // sequence.
    const lose = (route?: "exchange"): unknown[] => {
        const heard = send(true, route);
        game.pass(15.1);
        return heard;
    };
    // These are sent[0] and sent[1]. A single `ok` repeats both, as sent[2] and sent[3], in the
    // order of their loss.
    const heard = [lose(), lose()];
    game.ok();
    await next();
    await sent[2].answer({ content: "first" });
    await next();
    await sent[3].answer({ content: "second" });
    expect(heard).toEqual([["first"], ["second"]]);
    // a save cannot be cancelled
    lose();
    expect(game.leave).toBeNull();
    // sent[4] was the lost save, so its repeat is sent[5].
    game.ok();
    await sent[5].answer({});
    // Unlike a save, these can be let go: `leave` ends both at once, and each caller hears "lost".
    const others = [lose("exchange"), lose("exchange")];
    game.leave!();
    expect(others).toEqual([["lost"], ["lost"]]);
});

test.each([
    { case: "an answer that cannot be read", text: "<html>", status: 200, seconds: 15.2 },
    { case: "a server that fails", text: "", status: 500, seconds: 0 },
])("$case ends the wait after $seconds s", async ({ text, status, seconds }) => {
    vi.spyOn(console, "warn").mockReturnValue();
    const heard = send(false);
    await sent[0].say(text, status);
    // Text that cannot be read counts as no reply, so the caller hears nothing until the time is
    // up. A status of 500 ends the wait without a single frame.
    if (seconds) expect(heard).toEqual([]);
    game.pass(seconds);
    expect(heard).toEqual(["lost"]);
    expect(game.said.slice(1)).toEqual(["endWait:undefined", "popText:网络异常"]);
});

test("the player hears of the end of his session whoever asked, but not of another's", async () => {
    const { store } = StoreProxy.instance;
    for (const token of ["his", "next"]) {
        store.token = "his";
        void sendAside(new TokenReq("savestore"), "x");
        // Swapped while the request is under way. In the second round the reply of 100 belongs to
        // a session that is no longer the current one.
        store.token = token;
        await sent.at(-1)!.answer({ code: 100, content: "别处" });
    }
    // Two replies of 100 came, but only the first is told.
    expect(game.said).toEqual(["serverSays:别处", "pause"]);
    expect(game.leave).toBeNull();
    game.ok();
    expect([game.said.at(-1), store.token]).toEqual(["scene:title", ""]);
});

test("browsers let only so much outlive a page, all that is under way together", async () => {
    StoreProxy.instance.store.token = "t";
    // 30,000 characters become about 40,000 in Base64. One such body fits into the 64 KiB that
    // `fetch` allows for keepalive, two together do not.
    const save = (): Promise<boolean> => sendAside(new TokenReq("savestore"), "x".repeat(30_000));
    const first = save();
    const second = save();
    expect(sent.map(({ keepalive }) => keepalive)).toEqual([true, false]);
    await sent[0].answer({});
    await sent[1].answer({ code: 101 });
    expect([await first, await second]).toEqual([true, false]);
    // Both earlier saves are finished, so their share is free again.
    void save();
    expect(sent[2].keepalive).toBe(true);
});

test("a later request takes the place of one that is under way", async () => {
    const first = send(true);
    const second = send(false);
    await sent[0].answer({ content: "first" });
    // The first caller hears "replaced" instead of the content, and the second is not given the
    // first one's reply.
    expect([first, second]).toEqual([["replaced"], []]);
    await sent[1].answer({ content: "second" });
    expect([first, second]).toEqual([["replaced"], ["second"]]);
});

test("what the page asks by itself waits for the player's request and for the next that it leads to", async () => {
    const heard: string[] = [];
    const own = new TokenReq("exchange");
    own.initCallback(() => {
        heard.push("own");
        // The request is used again from inside its own callback, so the follow-up is sent while
        // both lists are still waiting.
        own.initCallback(
            () => heard.push("next"),
            null,
            why => heard.push(why),
        );
        HttpProxy.instance.send(own, false);
    });
    HttpProxy.instance.send(own, false);
    const lists = [1, 2].map(no => ask(new Friend_Get_List_Req()).then(() => heard.push(`list ${no}`)));
    for (let i = 0; i < 4; i++) {
        // Requests go out one at a time: the next appears only after the one before was answered,
        // hence the poll.
        await expect.poll(() => sent.length).toBe(i + 1);
        await sent[i].answer({ content: [] });
    }
    await Promise.all(lists);
    expect(heard).toEqual(["own", "next", "list 1", "list 2"]);
});

test("a session that ends between two requests leaves no lock", async () => {
    const own = new TokenReq("exchange");
    // The microtask runs right after the callback, in the gap before the waiting list request
    // would be sent.
    own.initCallback(() => queueMicrotask(() => HttpProxy.instance.forget()));
    HttpProxy.instance.send(own, false);
    void ask(new Friend_Get_List_Req());
    await sent[0].answer({ content: [] });
    await next();
    // The list request never goes out, and the last thing noted is the end of the wait, not a new
    // one.
    expect([sent.length, game.said.at(-1)]).toEqual([1, "endWait:undefined"]);
});
