/*
 * Plays the chat hall through the real windows against a server, with a second player who acts
 * through plain requests and a socket of his own. Most steps do something on one side and then
 * wait until the other side shows it, because the answers come over the network. The tests share
 * one game, one friend and one clock offset, and friendships and guilds made in one test are still
 * there in the next, so their order matters. Later tests cut the socket on purpose and check what
 * is kept, fetched again or sent anew.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { TEXTS } from "../../server/texts";
import { Lang } from "../../src/config/Lang";
import { ConstData } from "../../src/core/ConstData";
import { ListScroller } from "../../src/core/comp/ListScroller";
import type { Button } from "../../src/engine/Button";
import { ChatProxy } from "../../src/model/chat/ChatProxy";
import { FriendProxy } from "../../src/model/chat/FriendProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { HttpProxy } from "../../src/net/HttpProxy";
import { FriendApplyData } from "../../src/net/req/chat/FriendApplyData";
import { SocketProxy } from "../../src/net/socket/SocketProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { ChatItem } from "../../src/social/chat/ChatItem";
import { ChatText } from "../../src/social/chat/ChatText";
import { ChatApplyItem } from "../../src/social/friend/ChatApplyItem";
import { ChatFriendItem } from "../../src/social/friend/ChatFriendItem";
import { ChatFriendUI } from "../../src/social/friend/ChatFriendUI";
import { FriendText } from "../../src/social/friend/FriendText";
import { Player } from "../server/Player";
import { townForAll } from "../worlds/forAll";
import { register } from "../worlds/online";
import { enterTown } from "../worlds/town";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, items, openWindow, press, tapIn } from "../worlds/window";

const TAB = ["btnTab0", "btnTab1", "btnTab2"] as const;
/**
 * The function reads the offset anew at each call, so raising it moves the clock at once. It must
 * not be called before the offset below has been initialised.
 */
const game = townForAll(30, { now: () => Date.now() + ahead });
let friend: Player;
let me: number;
/** Offset of the clock, because of the server's rate limit for messages. */
let ahead = 0;

const lines = (): string[] => items(game, ChatItem).map(item => item.txtDialog.text);
const friends = (): ChatFriendItem[] => items(game, ChatFriendItem);
const chat = (): ChatProxy => ChatProxy.instance;
/**
 * Hands a hall message straight to the proxy without server or socket, so neither the rate limit
 * nor the network plays a part. The name and the text sit at places 2 and 3 of the content.
 */
const hear = (uid: number, text: string, nickname = "路人"): void =>
    chat().receive({ sid: 1, uid, time: "", content: [0, 0, nickname, text, 9, 0] });

async function openHall(): Promise<void> {
    await openWindow(game, "btnChat", "CHAT_HALL_UI");
}

function say(text: string): void {
    // The clock has to move before the button is tapped, or a line soon after the last one would
    // meet the limit.
    ahead += 15_000;
    game.type("txtInput", text);
    game.tap("btnSend");
    game.run(50);
}

/** Touches a channel and waits for its view. */
async function turn(tab: number, skin: string): Promise<void> {
    game.press(TAB[tab]);
    game.release(TAB[tab]);
    await game.until(() => game.shows(skin), skin);
    game.run(500);
}

beforeAll(async () => {
    await register("liubei-1", "刘备");
    HellProxy.instance.cur.setv(31);
    LordProxy.instance.vo.level.setv(15);
    await enterTown(game);
    // The account exists from the registration on, so this must come after it. The uid is what the
    // friend's requests are addressed to.
    me = StoreProxy.instance.cache.account!.uid;
    friend = await new Player(ConstData.URL_API.replace("/server/api/", ""), "关羽").create("guanyu-1");
});

test("two lords meet in the hall, become friends, talk alone and part", async () => {
    const far = await friend.chat();
    await openHall();
    expect([game.find("groupNone") !== null, game.find("imgDotFriend")]).toEqual([true, null]);

    // The blank line must not be sent. If it were, the friend's next broadcast below would carry
    // it in place of the real line.
    say("  ");
    say("桃园见");
    expect([textOf(game, "btnSend"), (game.find("btnSend") as Button).enabled]).toEqual(["15", false]);
    expect(await far.next("broadcast.chat")).toMatchObject({ uid: me, content: [0, 0, "刘备", "桃园见", expect.anything(), 0] });
    await game.until(() => lines().length === 1, "the own line");

    far.say("socket.chat", [0, 0, "", "我带酒", 0, 0]);
    await game.until(() => lines().length === 2, "the answer");
    // Tapping one's own line offers nothing, while tapping another player's line asks whether to
    // send him a friend request.
    tapIn(game, items(game, ChatItem)[0]);
    expect(game.shows("PROMPT_UI")).toBe(false);
    tapIn(game, items(game, ChatItem)[1], 1000);
    game.tap("btnOK");
    await far.next("broadcast.apply");
    await game.until(() => game.shows("CONFIRM_UI"), "the news that the request is sent");
    game.run(1000);
    game.tap("btnOK");
    // The friend accepts by a direct request, so no second game is needed for his side.
    await friend.get("friend_apply_agree", me);

    // A first value of 1 with a uid makes the line a private one, in contrast to the 0 used for
    // the hall above.
    far.say("socket.chat", [1, me, "", "还在吗", 0, 0]);
    await game.until(() => game.find("imgDotFriend") !== null, "the mark of an unread line");
    await turn(1, "CHAT_FRIEND_UI");
    // Opening the channel clears the mark on the tab, but the friend's own mark stays until he is
    // chosen. Until then no lines are shown, although one has come.
    expect([game.find("imgDotFriend"), lines(), friends().map(item => item.imgMsg.visible)]).toEqual([null, [], [true]]);
    expect(answer(game, "btnSend")).toBe(Lang.load(FriendText.CHOOSE_FRIEND));
    tapIn(game, friends()[0]);
    expect([lines(), friends()[0].imgMsg.visible, friends()[0].selected]).toEqual([["还在吗"], false, true]);
    say("在");
    await expect.poll(() => far.frames.map(({ content }) => content)).toContainEqual(expect.objectContaining({ uid: me }));
    await game.until(() => lines().length === 2, "the own line");
    // Closing the friend's socket is enough for the open window to show him as offline.
    far.socket.close();
    await game.until(
        () => items(game, ChatFriendUI)[0].txtName.text === Lang.load(FriendText.OFFLINE, null, "关羽"),
        "the news that he left",
    );

    press(game, "btnDel");
    // The word is compared after trimming but with its case, so YES leaves the window open and the
    // padded lower-case word ends the friendship.
    game.type("txtInput", "YES");
    press(game, "btnOK");
    expect(game.shows("CHAT_DEL_UI")).toBe(true);
    game.type("txtInput", " yes ");
    game.tap("btnOK");
    await game.until(() => !game.shows("CHAT_DEL_UI"), "the end of the friendship");
    // The friendship must be gone on both sides: in the rows and lines shown here and in the list
    // that the server gives the friend.
    expect([friends(), lines(), await friend.get("friend_get_list")]).toEqual([[], [], []]);

    press(game, "btnClose");
    game.run(600);
    press(game, "btnOK");
    expect(game.shows("CHAT_HALL_UI")).toBe(false);
    // The friend's socket was closed earlier, so zero means that leaving the hall closed the
    // player's as well. The server notices this a little later, hence the polling.
    await expect.poll(() => friend.get("chat_online")).toBe(0);
});

test("requests wait in their window until they are answered", async () => {
    await openHall();
    await friend.get("friend_addapply", { oppoUid: me });
    await game.until(() => game.find("imgDotApply") !== null, "the mark of a request");
    const open = async (): Promise<void> => {
        game.tap("btnApply");
        await game.until(() => game.shows("CHAT_APPLY_UI"), "the requests");
        game.run(500);
    };
    await open();
    // Looking at the requests clears the mark, even before they are answered.
    expect(game.find("imgDotApply")).toBeNull();
    game.tap("btnRefuse");
    await game.until(() => game.find("txtNone") !== null, "an empty list");
    expect(await friend.get("friend_get_list")).toEqual([]);
    tapMask(game);

    // A refusal does not bar a new request, so the same friend can ask again and be accepted this
    // time.
    await friend.get("friend_addapply", { oppoUid: me });
    await open();
    game.tap("btnAgree");
    await game.until(() => game.find("txtNone") !== null, "an empty list");
    expect(await friend.get("friend_get_list")).toMatchObject([{ uid: me }]);
    // A blank name and the player's own uid are dropped without a message. As there is no window
    // to wait for, the game is left to settle before looking.
    for (const text of [" ", String(me)]) {
        game.type("txtInput", text);
        game.tap("btnAdd");
        await game.settle();
        expect(game.shows("CONFIRM_UI"), text).toBe(false);
    }
    // A name and a number that belong to nobody both get the server's refusal. This holds for the
    // name because a player called so is registered only in a later test.
    for (const text of ["张飞", "99"]) {
        game.type("txtInput", text);
        game.tap("btnAdd");
        await game.until(() => game.shows("CONFIRM_UI"), "the refusal");
        game.run(1000);
        expect(textOf(game, "txtInfor"), text).toBe(TEXTS.noPlayer);
        game.tap("btnOK");
        game.run(1000);
    }
    tapMask(game);
    game.run(500);

    // The player is in no guild yet, so the third tab answers with a message and the public
    // channel stays. The test that founds a guild has to come after this one.
    expect(answer(game, "btnTab2")).toBe(Lang.load(ChatText.NO_UNION));
    expect(game.shows("CHAT_PUBLIC_UI")).toBe(true);
    tapMask(game);
    // The socket lives as long as the hall: closing the window also ends the connection.
    expect([game.shows("CHAT_HALL_UI"), SocketProxy.instance.so.connected]).toEqual([false, false]);
});

test("the list of friends follows what the others do", async () => {
    // Read before the hall opens: the list is still empty, although the test before made a friend
    // on the server. Opening the hall fills it.
    const { length } = FriendProxy.instance.list;
    const far = await friend.chat();
    await openHall();
    await turn(1, "CHAT_FRIEND_UI");
    const shown = (): unknown[] => [friends().map(({ data }) => data.nickname), textOf(game, "txtNum")];
    const some = (...names: string[]): unknown[] => [names, Lang.load(FriendText.FRIEND_COUNT, null, names.length)];
    expect([length, shown()]).toEqual([0, some("关羽")]);

    // a friend's answer marks his name, also when he was the last one spoken to
    tapIn(game, friends()[0]);
    await turn(0, "CHAT_PUBLIC_UI");
    ahead += 15_000;
    far.say("socket.chat", [1, me, "", "还在吗", 0, 0]);
    await game.until(() => game.find("imgDotFriend") !== null, "the mark of an unread line");
    await turn(1, "CHAT_FRIEND_UI");
    expect(friends()[0].imgMsg.visible).toBe(true);

    tapIn(game, friends()[0]);
    // The friend ends it while he is the chosen one. His row, the lines and the delete button must
    // all go, or the window would still act on somebody who has left.
    await friend.get("friend_remove", me);
    await game.until(() => !friends().length, "the end of the friendship");
    expect([shown(), lines(), game.find("btnDel")]).toEqual([some(), [], null]);
    await friend.get("friend_addapply", { oppoUid: me });
    game.tap("btnApply");
    await game.until(() => game.shows("CHAT_APPLY_UI"), "the requests");
    game.run(500);
    game.tap("btnAgree");
    await game.until(() => friends().length === 1, "the new friend");
    expect(shown()).toEqual(some("关羽"));
    tapMask(game);
    game.run(500);
    tapMask(game);
    game.run(500);

    // he goes while the hall is closed
    await friend.get("friend_remove", me);
    await openHall();
    // The request must reach him although he was a friend when the hall was last open.
    await FriendProxy.instance.reqAddapply(friend.uid);
    await far.next("broadcast.apply");
    await game.until(() => game.shows("CONFIRM_UI"), "the news that the request is sent");
    game.run(1000);
    game.tap("btnOK");
    game.run(500);
    // This makes the two friends again, which the tests about broken lines need for their private
    // messages.
    await friend.get("friend_apply_agree", me);
    far.socket.close();
    tapMask(game);
    game.run(500);
});

test("new lines are followed unless the player reads older ones; names are no markup", async () => {
    await openHall();
    // Emptying the array in place drops the lines of earlier tests, so that the scroll positions
    // below start from 0.
    chat().handles[0].list.length = 0;
    const at = (): number => items(game, ListScroller)[0].scrollV;
    const seen: number[] = [];
    for (let i = 1; i <= 8; i++) {
        hear(900 + i, `${i}`, "<b>&");
        seen.push(at());
    }
    // Five lines fit without scrolling. The sixth overflows by 67 and each further one adds 75,
    // which gives 142 and 217.
    expect(seen).toEqual([0, 0, 0, 0, 0, 67, 142, 217]);
    // Standing 66 above the end counts as reading older lines, so the position stays at 217 - 66 =
    // 151 when the ninth line comes.
    items(game, ListScroller)[0].scrollV = 217 - 66;
    hear(909, "9");
    expect(at()).toBe(151);
    // The end is now at 217 + 75 = 292. A distance of 65 still counts as being at the end, so the
    // tenth line is followed to 292 + 75 = 367.
    items(game, ListScroller)[0].scrollV = 292 - 65;
    hear(910, "10");
    expect(at()).toBe(367);

    tapIn(game, items(game, ChatItem)[1], 1000);
    // The name has to appear letter by letter. Were it read as markup, the tag would vanish from
    // the question.
    expect(textOf(game, "txtInfor")).toBe("加<b>&做好友？");
    press(game, "btnCancel");
    game.run(1000);

    say("困");
    await game.until(() => lines().includes("困"), "the own line");
    game.run(3000);
    await turn(1, "CHAT_FRIEND_UI");
    // The wait after sending is 15 seconds, yet 20 seconds spent in another channel must not use
    // it up: the button is still off on the return.
    game.run(20_000);
    await turn(0, "CHAT_PUBLIC_UI");
    expect((game.find("btnSend") as Button).enabled).toBe(false);
    game.run(15_000);

    // The hall is left while scrolled to the top. After reopening, new lines are followed to the
    // end again, so the old position is not taken for a player who reads older lines.
    items(game, ListScroller)[0].scrollV = 0;
    tapMask(game);
    game.run(500);
    await openHall();
    expect(at()).toBe(0);
    for (let i = 1; i <= 8; i++) hear(900 + i, `${i}`);
    expect(at()).toBe(items(game, ListScroller)[0].maxV);
    tapMask(game);
});

test("a line that breaks is opened again; the hall and what was typed stay, and what was said meanwhile comes", async () => {
    await openHall();
    const { so } = SocketProxy.instance;
    // The cast reaches the raw socket, so that the test can break the line beneath the code that
    // is meant to open it again. Being read from the object each time, it also gives the new
    // socket after a reconnection.
    const line = so as unknown as { socket: WebSocket };
    const far = await friend.chat();
    line.socket.close();
    await expect.poll(() => so.connected).toBe(false);
    // With the line down, sending shows a message and leaves the text in its field, so nothing
    // typed is lost.
    say("还有人吗");
    expect([textOf(game, "txt"), textOf(game, "txtInput")]).toEqual([Lang.load(ChatText.LINE_LOST), "还有人吗"]);
    // This is said before the new line is known to be open, so it may have to be fetched instead
    // of received.
    far.say("socket.chat", [0, 0, "", "喂？", 0, 0]);
    await game.until(() => lines().includes("喂？") && !HttpProxy.instance.isBusy, "what was said meanwhile");

    // The socket seems to be open, but nothing is sent.
    line.socket.send = () => {};
    game.tap("btnSend");
    // The text left the field when it was sent. As no echo comes from the muted socket, it is put
    // back.
    await game.until(() => textOf(game, "txtInput") === "还有人吗", "the line, back in its field");
    await game.until(() => so.connected && !HttpProxy.instance.isBusy, "a new line");
    ahead += 15_000;
    // Nothing is typed again here: the tap sends the text that was put back, over a new socket
    // whose send still works.
    game.tap("btnSend");
    await game.until(() => lines().includes("还有人吗"), "the own line");
    tapMask(game);
});

test("a server that hangs up at once is not called without a pause", async () => {
    await openHall();
    const { so } = SocketProxy.instance;
    // The function is taken off its object and called alone, so it has to stay bound. A plain
    // method that uses this would fail here.
    const { lost } = so as unknown as { lost(): void };
    const connect = vi.spyOn(so, "connect").mockImplementation(async () => {
        lost();
        return true;
    });
    // Kept in a variable, because the object may already hold another socket while this one is
    // still closing.
    const { socket } = so as unknown as { socket: WebSocket };
    socket.close();
    await expect.poll(() => socket.readyState).toBe(WebSocket.CLOSED);
    for (let second = 0; second < 10; second++) await game.settle(1000);
    // Three calls in ten seconds show that there is a pause between the attempts. Without one,
    // each loss would lead straight to the next call.
    expect(connect.mock.calls.length).toBe(3);
    connect.mockRestore();
    await game.until(() => so.connected && !HttpProxy.instance.isBusy, "a new line");
    tapMask(game);
});

test("what a friend says and who asks to be one is not lost by a broken line, a closed hall or both", async () => {
    const { so } = SocketProxy.instance;
    const said = (): string[] => chat().handles[1].list.map(line => line.dialog);
    const address = ConstData.URL_WS;
    const breakLine = async (meanwhile = (): void => {}): Promise<void> => {
        // Nothing is expected to listen at this port, so attempts to reconnect fail until the real
        // address is put back.
        ConstData.URL_WS = "ws://localhost:1/";
        (so as unknown as { socket: WebSocket }).socket.close();
        // The friend alone is left online when the server counts 1. Waiting for this makes sure
        // that what follows happens while the player is really away.
        await expect.poll(() => friend.get("chat_online")).toBe(1);
        meanwhile();
        ConstData.URL_WS = address;
        await game.until(() => so.connected && !HttpProxy.instance.isBusy, "a new line");
    };
    const third = await new Player(ConstData.URL_API.replace("/server/api/", ""), "张飞").create("zhangfei-1");
    const far = await friend.chat();
    // The request is made while the hall is closed, so its mark must come from what is loaded on
    // opening and not from a broadcast.
    await third.get("friend_addapply", { oppoUid: me });
    await openHall();
    expect([game.find("imgDotApply") !== null, game.find("imgDotFriend")]).toEqual([true, null]);

    await breakLine(() => far.say("socket.chat", [1, me, "", "一", 0, 0]));
    await game.until(() => game.find("imgDotFriend") !== null, "the mark of an unread line");
    ahead += 15_000;
    far.say("socket.chat", [1, me, "", "二", 0, 0]);
    await game.until(() => said().length === 2, "the next line");
    // Two breaks in which nothing is said must not add the same lines again, although each
    // reconnection asks for what was missed.
    for (let i = 0; i < 2; i++) await breakLine();
    expect(said()).toEqual(["一", "二"]);

    tapMask(game);
    game.run(500);
    await openHall();
    // Closing the hall does not count as reading: the mark and both lines are there again. Once
    // the friend has been chosen, the next opening brings neither.
    expect([game.find("imgDotFriend") !== null, said()]).toEqual([true, ["一", "二"]]);
    await turn(1, "CHAT_FRIEND_UI");
    tapIn(game, friends()[0]);
    expect(lines()).toHaveLength(2);
    tapMask(game);
    game.run(500);
    await openHall();
    expect([game.find("imgDotFriend"), said()]).toEqual([null, []]);
    tapMask(game);
});

test("what the guild says while the line is broken comes with the next one, and nothing older", async () => {
    const { so } = SocketProxy.instance;
    // A second client with the player's own token acts as the same lord, so he can join the guild
    // without going through its windows.
    const own = new Player(friend.url);
    own.token = StoreProxy.instance.store.token;
    await friend.get("union_create", { unionname: "桃园", nickname: "关羽" });
    const { union_id: unionID } = await friend.get("union_enter", { br: 1, extra: "[401]" });
    await own.get("union_addapply", { unionID, extra: ["刘备", 0, 1, 5] });
    await friend.get("union_agreeapply", me);
    const far = await friend.chat();
    const tell = async (text: string): Promise<void> => {
        ahead += 15_000;
        far.say("socket.chat", [2, 0, "", text, 0, 0]);
        // The friend waits for his own line to come back, which proves that the server has it
        // before the test goes on.
        await far.next("broadcast.chat");
    };
    // Said before the hall opens, so it must not turn up later. The line said during the break is
    // the one expected.
    await tell("早先");
    await openHall();
    const address = ConstData.URL_WS;
    ConstData.URL_WS = "ws://localhost:1/";
    (so as unknown as { socket: WebSocket }).socket.close();
    await expect.poll(() => friend.get("chat_online")).toBe(1);
    await tell("方才");
    ConstData.URL_WS = address;
    await game.until(() => so.connected && !HttpProxy.instance.isBusy && chat().handles[2].list.length > 0, "the guild's line");
    expect(chat().handles[2].list.map(line => line.dialog)).toEqual(["方才"]);
    tapMask(game);
});

test("a full hall lets nobody in", async () => {
    // The reply is replaced on the prototype, while connect is merely watched. The refusal must
    // come before any socket is opened.
    const online = vi.spyOn(ChatProxy.prototype, "reqOnline").mockResolvedValue(1001);
    const connect = vi.spyOn(SocketProxy.prototype, "connect");
    game.tap("btnChat");
    await game.until(() => textOf(game, "txt") === Lang.load(ChatText.HALL_FULL), "the refusal");
    expect([connect.mock.calls.length, game.shows("CHAT_HALL_UI")]).toEqual([0, false]);
    online.mockRestore();
    connect.mockRestore();
});

test.each([
    { age: 59, shows: "59秒前" },
    { age: 60, shows: "1分钟前" },
    { age: 3600, shows: "1小时前" },
])("a request of $age seconds ago is $shows", ({ age, shows }) => {
    const item = new ChatApplyItem();
    // The half second keeps the age clear of a boundary. A request 59.5 seconds old is shown as 59
    // seconds, and the few milliseconds the test takes cannot push it to 60.
    item.data = new FriendApplyData(
        JSON.stringify({ uid: 2, nickname: "关羽", level: 9, vip: 0, time: TimeProxy.instance.cur.stamp / 1000 - age - 0.5 }),
    );
    expect(item.txtTime.text).toBe(shows);
});
