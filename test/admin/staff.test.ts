/*
 * Plays the staff's office against a server started for these tests. A game logs in as game master
 * and presses the buttons, and the results are checked on the screen and by what scripted players
 * get from the server. The tests share one game, one session and one player, so a test that opens
 * a window in the office also closes it for the next one.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { GmMailItem } from "../../src/admin/mail/GmMailItem";
import { GmChatItem } from "../../src/admin/tools/GmChatItem";
import { GmRankItem } from "../../src/admin/tools/GmRankItem";
import { Good } from "../../src/config/ids/Good";
import { ConstData } from "../../src/core/ConstData";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import type { TextInput } from "../../src/engine/TextInput";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HttpProxy } from "../../src/net/HttpProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { type Game, play } from "../play";
import { Player } from "../server/Player";
import { startServer, stopServers } from "../server/start";
import { staffedFile } from "../server/withStaff";
import { textOf } from "../worlds/uiGame";
import { answer, items, press, tapIn } from "../worlds/window";

let game: Game;
let url: string;
/**
 * Counts the players made so far, so that each gets a client name of its own.
 */
let clients = 0;
/** A player whom the staff edit. */
let player: Player;

/**
 * Kept for the last test, which logs in a second time.
 */
let password: string;

/** Logs in as a game master on the title screen. */
beforeAll(async () => {
    const { file, password: given } = await staffedFile();
    password = given!;
    game = await play();
    await game.until(() => game.shows("NOTICE_UI"), "the title");
    ({ url } = await startServer({ tables: undefined }, file));
    player = await newPlayer("张飞");
    // Points the game at the test server and has to be set before the login.
    ConstData.URL_API = `${url}/server/api/`;
    // The jump is not awaited; logIn itself waits for the login window.
    void SceneManager.instance.jump(SceneID.GM);
    await logIn();
});
afterAll(() => {
    game.close();
    stopServers();
});

async function logIn(): Promise<void> {
    await game.until(() => game.shows("GM_LOGIN_UI"), "the staff's door");
    // The spaces around the name and after the password are there on purpose: the login has to
    // work in spite of them.
    game.type("txtUser", " warden ");
    game.type("txtPwd", `${password} `);
    game.tap("btnLogin");
    await game.until(() => game.shows("GM_UI"), "the office");
}

const newPlayer = (nickname: string): Promise<Player> => new Player(url, nickname).create(`player${++clients}`);

async function open(button: string, skin: string): Promise<void> {
    press(game, button);
    // The window has to be there right after the press, with no waiting.
    expect(game.shows(skin)).toBe(true);
}

function type(texts: Record<string, string | number>): void {
    for (const [field, text] of Object.entries(texts)) game.type(field, String(text));
}

/** Taps a button and waits for the server's reply. */
async function command(button: string): Promise<void> {
    press(game, button);
    // Relies on the press itself to start the request; if isBusy were set later, this wait would
    // end at once.
    await game.until(() => !HttpProxy.instance.isBusy, "the server");
    game.run(2000);
}

/**
 * Read from the cells on the screen, so each call gives the present state.
 */
const attachments = (): string[] => items(game, GmMailItem).map(({ txt }) => txt.text);
const field = (name: string): string => (game.find(name) as TextInput).text;
const good = (id: Good): string => GoodProxy.instance.getInfo(id)!.name;

test("attachments of the same good are one; what makes no sense stays in the box", async () => {
    await open("btnMailOne", "GM_MAIL_PERSON_UI");
    // 5 and 3 of the same good become one attachment of 8.
    type({ txtGood: "1001&5|1001&3" });
    press(game, "btnAdd");
    expect([attachments(), field("txtGood")]).toEqual([[`${good(Good.INGOT)}×8`], ""]);
    // The first text has one valid half, which raises the 8 to 10. Its other half and the three
    // later texts add nothing, so 10 holds for all four, and the text stays in the box each time.
    for (const wrong of ["1001&2|7&1", "1001&-5", "1001", "1001&x"]) {
        type({ txtGood: wrong });
        press(game, "btnAdd");
        expect([attachments(), field("txtGood")]).toEqual([[`${good(Good.INGOT)}×10`], wrong]);
    }
    type({ txtServer: "1区", txtUid: player.uid, txtTitle: "赔礼", txtContent: "服务器打了个盹" });
    await command("btnSend");
    expect([attachments(), field("txtTitle")]).toEqual([[], ""]);
    // The player finds the merged amount on entering, so the mail has reached the server and not
    // only left the form.
    expect(JSON.stringify(await player.enter())).toContain("1001&10");
    press(game, "btnClose");
});

test("a list of players must be one", async () => {
    await open("btnMass", "GM_MASS_UI");
    type({ txtServer: 1, txtTitle: "信", txtContent: "你好", txtGood: "1001&1" });
    press(game, "btnAdd");
    // One bad entry spoils the whole list, be it a letter among the digits or nothing between two
    // commas.
    for (const wrong of ["123456", "12a,3", "1,,2"]) {
        type({ txtUid: wrong });
        expect(answer(game, "btnSend")).toBe("用户ID格式错误，请检查！");
    }
    // The title, text and goods have survived the refusals, so only the player is typed again. A
    // single one is a valid list.
    type({ txtUid: player.uid });
    await command("btnSend");
    expect(field("txtUid")).toBe("");
    press(game, "btnClose");
});

test("a ban counts for the board that was read, not for the one typed since", async () => {
    // Puts the player on board 0 with a score high enough for the first row, which is the one
    // taken below.
    await player.get("ranksubmit", {
        index: 0,
        score: 9e6,
        isOver: 0,
        pageNum: 10,
        extra: JSON.stringify(["张飞", 30, 1, 401, "3天", 648]),
    });
    await open("btnRank", "GM_RANK_UI");
    type({ txtID: 0 });
    await command("btnRead");
    const [first] = items(game, GmRankItem);
    expect(first.txtInfo.text).toContain(`uid:${player.uid}`);
    // This is no board, so the message is closed with btnOK, and the row read before is still the
    // one in use.
    type({ txtID: "x" });
    await command("btnRead");
    press(game, "btnOK");
    // Typed but not read: the ban must still go to board 0, where the row came from.
    type({ txtID: 5 });
    tapIn(game, first.btnBlack, 1500);
    await command("btnOK");
    // The player has gone from the list on the screen once the ban is confirmed.
    expect(items(game, GmRankItem).some(({ data }) => Number(data.uid) === player.uid)).toBe(false);
    press(game, "btnClose");
});

test("saves go from one account to another, the topic to everybody, and a locked account stays out", async () => {
    // A player of his own for the lock, because the shared one must still be able to chat in the
    // next test.
    const other = await newPlayer("马超");
    await open("btnCopy", "GM_COPY_UI");
    type({ txtFromSid: 1, txtFromUid: player.uid, txtToSid: 2, txtToUid: player.uid });
    press(game, "btnConfirm");
    expect([HttpProxy.instance.isBusy, field("txtToSid")]).toEqual([false, "2"]);
    press(game, "btnClose");

    await open("btnTopic", "GM_TOPIC_UI");
    type({ txt: "首领怎么打？" });
    await command("btnOK");
    // The emptied field shows that the topic was accepted.
    expect(field("txt")).toBe("");
    press(game, "btnClose");

    await open("btnAccount", "GM_FORBID_UI");
    type({ txtID: other.uid });
    await command("btnLock");
    // The lock is checked from the player's side: his save is answered with code 100.
    expect(await other.send("savestore", other.save())).toMatchObject({ code: 100 });
    press(game, "btnClose");
});

test("who spoils the chat is muted for as long as the button says, until he is let off", async () => {
    const chat = await player.chat();
    chat.say("socket.chat", [0, 0, "", "一起打首领", 1, 1]);
    // Waits until the server has passed the line on, so that it exists before the staff open the
    // chat.
    await chat.next("broadcast.chat");
    // Sends a plain word to be checked; the code of the answer tells whether the player is muted,
    // 101 if he is and 0 if not.
    const speak = async (): Promise<number> => (await player.send("check_sensitive", { type: 2, str: "面" })).code;
    press(game, "btnChat");
    // The lines arrive after the window has opened, so the first one has to be waited for.
    await game.until(() => items(game, GmChatItem).length === 1, "the line");
    game.run(4000);
    const [line] = items(game, GmChatItem);
    expect(line.txtInfo.text).toMatch(/uid\d+ .*张飞：\n一起打首领$/);
    tapIn(game, line.btnBan4, 1500);
    // The question names the player and the length that belongs to this button, 30 days.
    expect(textOf(game, "txtInfor")).toBe("确定将张飞禁言30天？");
    await command("btnOK");
    expect(await speak()).toBe(101);
    type({ txtUid: player.uid });
    // Lets the player off by the typed id, not by the row, and the next check gives 0 again.
    await command("btnFree");
    expect(await speak()).toBe(0);
    press(game, "btnClose");
});

test("when the staff's session has ended, they log in again", async () => {
    // Replaces the session's token, so that the next request is made with one that the server does
    // not accept.
    StoreProxy.instance.store.token = "over";
    press(game, "btnChat");
    await game.until(() => game.shows("CONFIRM_UI"), "the message");
    game.run(1500);
    game.tap("btnOK");
    // Serves as the check: it waits for the login window and, after the login, for the office.
    await logIn();
});
