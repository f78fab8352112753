/*
 * Follows the client's chat connection through one long story, with a second player on the same
 * server as its partner. It begins with a refused connection, goes on with chat lines and a
 * friendship, and ends when the client's own account logs in elsewhere. The steps build on each
 * other: a line can arrive only after the chat login, and the friend's state can change only once
 * the friend list is loaded.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ConstData } from "../../src/core/ConstData";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { ChatProxy } from "../../src/model/chat/ChatProxy";
import { FriendProxy } from "../../src/model/chat/FriendProxy";
import { Friend_Apply_Agree_Req } from "../../src/net/req/chat/Friend_Apply_Agree_Req";
import { Friend_Get_List_Req } from "../../src/net/req/chat/Friend_Get_List_Req";
import { SocketProxy } from "../../src/net/socket/SocketProxy";
import { SocketRoute } from "../../src/net/socket/SocketRoute";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { Player } from "../server/Player";
import { stopServers } from "../server/start";
import { answer, online, register } from "../worlds/online";

afterEach(() => {
    vi.unstubAllGlobals();
    stopServers();
});

test("the chat's line brings lines, friends and refusals", async () => {
    const game = await online();
    const { said, url } = game;
    await register("liubei-1", "刘备");
    const friend = await new Player(url, "关羽").create("guanyu-1");
    const { so } = SocketProxy.instance;

    const address = ConstData.URL_WS;
    // `URL_WS` is shared by the whole client, so the real address is put back before the second
    // attempt.
    ConstData.URL_WS = "ws://localhost:1/";
    expect(await SocketProxy.instance.connect()).toBe(false);
    ConstData.URL_WS = address;
    expect(await SocketProxy.instance.connect()).toBe(true);
    // Two attempts, but only one message for the player.
    expect(said.filter(line => line.startsWith("popText"))).toHaveLength(1);

    SocketProxy.instance.send(SocketRoute.LOGINCHAT, 0);
    // The friend has not opened a chat yet, so the 1 is the client, whose login has arrived.
    await expect.poll(() => friend.get("chat_online")).toBe(1);
    const chat = await friend.chat();
    // The name sent along is false, and the line must still appear under 关羽. The `%` shows that
    // the text is decoded exactly as often as it is encoded.
    chat.say("socket.chat", [0, 0, "假名", "桃园%结义", 1, 0]);
    // This is the live list, so the poll sees it grow.
    const lines = ChatProxy.instance.handles[0].list;
    await expect.poll(() => lines.length).toBe(1);
    expect(lines[0]).toMatchObject({ uid: friend.uid, nickname: "关羽", dialog: "桃园%结义", isSelf: false });

    const applied = vi.fn();
    EventManager.addListener(EventName.FRIEND_APPLY, applied);
    await friend.get("friend_addapply", { oppoUid: StoreProxy.instance.cache.account!.uid, nickname: "", level: 0, vip: 0 });
    await expect.poll(() => applied.mock.calls.length).toBe(1);
    await answer(new Friend_Apply_Agree_Req(), friend.uid);
    // Loads the new friend into the list; `getFriend` below relies on finding him there.
    await answer(new Friend_Get_List_Req());
    chat.socket.close();
    await expect.poll(() => FriendProxy.instance.getFriend(friend.uid)!.isOnline).toBe(false);

    // the chat window, which is still open, does not call the server again
    await ChatProxy.instance.reqOpen(() => {}, null);
    ChatProxy.instance.startHeart();
    await (await new Player(url).login("liubei-1")).enter();
    await expect.poll(() => so.connected).toBe(false);
    // Spied on only after the line is down, so that any call counted is an attempt to reconnect.
    const connect = vi.spyOn(so, "connect");
    game.pass(20);
    expect(connect).not.toHaveBeenCalled();
    game.ok();
    expect(said.at(-1)).toBe("scene:title");
});
