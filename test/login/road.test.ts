/*
 * Walks the way from the title screen to the town: registering, naming, the prologue, automatic
 * login, lost connections, the age check, native channels and the update by the shell. Tests start
 * with open, or with play where the title does not come first, and the small helpers each do one
 * step and leave the game ready for the next. The town is replaced by an empty scene that notes
 * its parameter in arrival, on which inTown waits. After each reload atTitle must run again to
 * register that scene and clear arrival.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ConstData } from "../../src/core/ConstData";
import { BaseScene } from "../../src/core/scene/BaseScene";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { HttpProxy } from "../../src/net/HttpProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { openShell } from "../../src/platform/standIns";
import { type Game, play } from "../play";
import { Player } from "../server/Player";
import { tap } from "../touch";
import { textOf } from "../worlds/uiGame";
import { read } from "./read";

let game: Game;
/** Parameter with which the town was entered; undefined before. */
let arrival: unknown;

afterEach(() => {
    // The game may be missing if a test failed before play returned.
    game?.close();
    ConstData.PLATFORM = ConstData.WEB_CHANNEL = 0;
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
});

/** The game on its title screen; after the login follows an empty town. */
async function open(settings: Parameters<typeof play>[0] = {}): Promise<void> {
    game = await play(settings);
    await atTitle();
    await game.until(() => game.shows("NOTICE_UI"), "the news");
    game.tap("btnClose");
    // The server's name appears once the stored choice has been read, so taps from here on find
    // the title complete.
    await game.until(() => read(game).includes("1区"), "what the device remembers");
}

async function atTitle(): Promise<void> {
    // Without this, inTown would return at once after a reload because of the earlier visit.
    arrival = undefined;
    // Takes the place of the real town under "home", so that a test ends on arrival without
    // loading it. inTown counts on a parameter other than undefined being passed.
    class Town extends BaseScene {
        protected override overShow(): void {
            arrival = this._param;
        }
        protected override initParam(): void {}
    }
    SceneManager.instance.classes.set("home", Town);
    await game.until(() => game.shows("TITLE_UI") || game.shows("TITLE_QS_UI"), "the title");
}

const loggedIn = (): boolean => StoreProxy.instance.cache.account !== null;

async function inTown(): Promise<void> {
    await game.until(() => arrival !== undefined, "the town");
}

/**
 * For a player who is not logged in btnEnter opens the choice of accounts, and btnAccount there
 * leads to the form.
 */
function openForm(): void {
    game.tap("btnEnter");
    game.run(200);
    game.tap("btnAccount");
    game.run(16);
}

/**
 * Fields that are not named keep their text, so a second call can correct a single one.
 */
function fill(fields: Record<string, string>, button = "btnOK"): void {
    for (const [name, text] of Object.entries(fields)) game.type(name, text);
    game.tap(button);
}

/** Waits for a message, closes it and returns its text. */
async function message(): Promise<string> {
    await game.until(() => game.shows("CONFIRM_UI"), "a message");
    game.run(200);
    const text = read(game);
    game.tap("btnOK");
    return text;
}

async function register(name = "liaohua", password = "secret-1"): Promise<void> {
    openForm();
    game.tap("btnReg");
    game.run(200);
    fill({ txtName: name, txtPwd0: password, txtPwd1: password });
    // The confirmation names the new account, and waiting for it makes sure the server has
    // answered.
    expect(await message()).toContain(name);
}

async function call(name: string): Promise<void> {
    await game.until(() => game.shows("NAME_CREATE_UI"), "the question for the name");
    game.run(600);
    fill({ txtInput: name });
}

/** One tap for each line. */
async function watchPrologue(): Promise<void> {
    for (let i = 1; i <= 3; i++) {
        await game.until(() => game.shows("DIALOG_UI"), `line ${i}`);
        game.run(400);
        tap(game.stage, 480, 200);
    }
    await inTown();
}

test("a newcomer registers, is named and falls into the town; the next day the game knows him", async () => {
    await open();
    // Before the agreement is ticked, btnEnter gives only a hint and opens no form.
    game.tap("btnEnter");
    expect(read(game)).toContain("先勾上用户协议");
    game.tap("btnAgree");
    await register();
    game.tap("btnEnter");
    // Three tries at a name: blanks are refused on the spot, a tag is refused with a message, and
    // the third is accepted. The window stays open after each refusal.
    await call("  ");
    expect(read(game)).toContain("名字");
    await call("刘<b>备");
    await message();
    await call("刘皇叔");
    await watchPrologue();

    await game.reload();
    await atTitle();
    // What the device keeps for the automatic login must not show the password in plain text.
    expect(game.browser.localStorage.getItem("KEY_LOGIN")).not.toContain("secret-1");
    // The tap falls while the automatic login is still under way. It does not get lost: the player
    // reaches the town without a second one.
    await game.until(() => HttpProxy.instance.isBusy, "the automatic login");
    game.tap("btnEnter");
    expect(loggedIn()).toBe(false);
    await inTown();
    expect(StoreProxy.instance.store.nickname).toBe("刘皇叔");

    // somebody else on the same device wants the same name
    await game.reload();
    await atTitle();
    await game.until(loggedIn, "the automatic login");
    // For a logged-in player btnAccount on the title asks about logging out, and the OK leads to a
    // fresh title.
    game.tap("btnAccount");
    game.run(600);
    game.tap("btnOK");
    await game.until(() => !loggedIn() && game.shows("btnEnter") && !game.shows("btnAccount"), "a fresh title");
    game.run(1000);
    await register("zhoucang");
    game.tap("btnEnter");
    // The name belongs to the first account, so it is refused with a message and another one has
    // to be given.
    await call("刘皇叔");
    await message();
    await call("周扛刀");
    await watchPrologue();
    // A save made after the prologue holds seven entries under equip.
    expect(JSON.parse(StoreProxy.instance.saveData).equip).toHaveLength(7);
});

test("a wrong password and a lost server leave the way open", async () => {
    await open();
    game.tap("btnAgree");
    await register();
    await game.reload();
    await atTitle();
    await game.until(loggedIn, "the automatic login");

    // Replaces the stored login by one with a wrong password, so the automatic login is refused by
    // the server and not by the device.
    game.browser.localStorage.setItem(
        "KEY_LOGIN",
        JSON.stringify({ agree: 1, serverid: 1, channel: 0, username: "liaohua", password: "wrong-1" }),
    );
    await game.reload();
    await atTitle();
    await message();
    // The title still shows its server after the refusal, so the player can go on from there.
    expect(read(game)).toContain("平安城");
    openForm();
    // The server is lost just as the right password is sent.
    game.browser.broken = /server\/api/;
    fill({ txtName: "liaohua", txtPwd: "secret-1" });
    await game.until(() => /网络|连不上|信号/.test(read(game)), "the bad news");
    game.browser.broken = null;
    // With the connection back one OK is enough, and nothing has to be typed again.
    game.tap("btnOK");
    await game.until(loggedIn, "the login");
    game.run(200);

    // meanwhile the account logs in elsewhere
    const elsewhere = (): Promise<unknown> => new Player(game.address).login("liaohua");
    const { cache } = StoreProxy.instance;
    const account = cache.account!;
    await elsewhere();
    // The copy inherits everything from the account and overrides only the password, so the
    // original stays as it was and can be put back below.
    cache.account = Object.assign(Object.create(account), { password: "wrong-1" });
    game.tap("btnEnter");
    await message();
    // Entering needs a new login here, which fails with the wrong password. The player is then
    // logged out and sees the choice of accounts.
    expect([loggedIn(), game.shows("ACCOUNT_UI")]).toEqual([false, true]);
    cache.account = account;
    game.tap("btnClose");
    game.run(1000);
    game.tap("btnEnter");
    // With the right password back, the same tap logs in again unseen and goes on to the question
    // for the name.
    await game.until(() => game.shows("NAME_CREATE_UI"), "the prologue");
});

test("where no password can be kept, only the password is asked for", async () => {
    // Leaves out crypto.subtle, so the password cannot be encrypted for storage. getRandomValues
    // has to be bound, as it refuses to run on another object.
    vi.stubGlobal("crypto", { getRandomValues: crypto.getRandomValues.bind(crypto) });
    vi.spyOn(console, "warn").mockReturnValue();
    await open();
    game.tap("btnAgree");
    await register();
    await game.reload();
    await atTitle();
    await game.until(() => game.shows("imgTip"), "the tick");
    openForm();
    await game.until(() => textOf(game, "txtName") === "liaohua", "the name");
    // The name was kept but the password was not, so there was no automatic login, and the
    // password alone is enough below.
    expect([textOf(game, "txtPwd"), loggedIn()]).toEqual(["", false]);
    fill({ txtPwd: "secret-1" });
    await game.until(loggedIn, "the login");
});

test("a login that was lost is tried again at the next tap only", async () => {
    await open();
    game.tap("btnAgree");
    await register();
    game.browser.broken = /server\/api/;
    await game.reload();
    await atTitle();
    await game.until(() => read(game).includes("没连上"), "the bad news");
    // Placed after the automatic attempt has failed, so the count starts at zero; the spy still
    // passes calls on to the real send.
    const send = vi.spyOn(HttpProxy.prototype, "send");
    for (const sent of [1, 2]) {
        game.tap("btnEnter");
        // Twenty rounds leave time for a retry that nobody asked for; it would show as one call
        // too many.
        for (let i = 0; i < 20; i++) await game.settle(100);
        expect(send).toHaveBeenCalledTimes(sent);
    }
    game.browser.broken = null;
    game.tap("btnEnter");
    await game.until(() => game.shows("NAME_CREATE_UI"), "the prologue");
});

test("who has not proved his age does so before he plays", async () => {
    // The server is started with the age check on, which puts a form between the login and the
    // prologue.
    await open({ certification: true });
    game.tap("btnAgree");
    await register();
    game.tap("btnEnter");
    game.run(200);
    // A number of the wrong length is refused in the form itself, and no message window has to be
    // closed.
    fill({ txtName: "廖化", txtNum: "123" }, "btnSubmit");
    expect(read(game)).toContain("18位");
    // Only the number is filled in again; the name from the first try is still in its field.
    fill({ txtNum: "110101199003070003" }, "btnSubmit");
    expect(await message()).toContain("实名认证通过");
    await game.until(() => game.shows("NAME_CREATE_UI"), "the prologue");
});

test.each([
    { channel: 0, title: "TITLE_UI" },
    { channel: 100, title: "TITLE_UI" },
    { channel: 200, title: "TITLE_QS_UI" },
])("the native app of channel $channel comes in through its shell", async ({ channel, title }) => {
    // Platform and channel decide which title is built, so they are set before the game starts.
    Object.assign(ConstData, { PLATFORM: 1, WEB_CHANNEL: channel });
    vi.stubGlobal("document", { addEventListener: () => {}, querySelector: () => null });
    openShell();
    // Stands in for the channel's own check of a login: the uid becomes the account, or the token
    // where there is no uid.
    await open({ identify: async (_channel, token, uid) => uid || token });
    expect(game.shows(title)).toBe(true);
    // Channel 200 has its own title and is entered without this tick. Only channel 0 registers by
    // form; the other two get their login from the shell.
    if (channel !== 200) game.tap("btnAgree");
    if (channel === 0) await register();
    game.tap("btnEnter");
    await call("周仓");
    await watchPrologue();
});

test("after a login by another platform, a logout leads back to the player's own accounts", async () => {
    ConstData.PLATFORM = 1;
    vi.stubGlobal("document", { addEventListener: () => {}, querySelector: () => null });
    openShell();
    await open({ identify: async (_channel, token) => token });
    game.tap("btnAgree");
    game.tap("btnEnter");
    game.run(200);
    // btnTap in the choice of accounts logs in through the other platform, so no form is filled
    // in.
    game.tap("btnTap");
    await game.until(loggedIn, "the login");
    game.run(600);
    game.tap("btnAccount");
    game.run(600);
    game.tap("btnOK");
    await game.until(() => !loggedIn() && game.shows("btnEnter") && !game.shows("btnAccount"), "a fresh title");
    game.run(1000);
    game.tap("btnEnter");
    // After the logout btnEnter must offer the accounts again and not repeat the platform's login
    // by itself.
    await game.until(() => game.shows("ACCOUNT_UI"), "the choice of accounts");
});

test("the native app has its shell fetch a newer version first", async () => {
    ConstData.PLATFORM = 1;
    vi.stubGlobal("document", { addEventListener: () => {}, querySelector: () => null });
    openShell();
    // Taken before the global is replaced, so that messages other than updates can still be handed
    // to the normal shell.
    const shell = Reflect.get(globalThis, "sendToNative") as (text: string) => void;
    // The shell answers by calling a global function that has the name of the message type.
    const answer = (type: string, text: string): void => (Reflect.get(globalThis, type) as (text: string) => void)(text);
    const asked: string[] = [];
    vi.stubGlobal("sendToNative", (text: string) => {
        const { type, data } = JSON.parse(text);
        // Only update messages are caught and noted. The check is answered at once with "1"; the
        // download gets no answer until the test gives one below.
        if (!type.startsWith("UPDATE")) return shell(text);
        asked.push(data);
        if (type === "UPDATE_CHECK") answer(type, "1");
    });
    // play is called directly, because the question about the update comes before the title that
    // open waits for.
    game = await play({ version: 102 });
    await game.until(() => game.shows("HOT_UPDATE_UI"), "the question");
    game.run(200);
    game.tap("btnOK");
    // First the check with the new version and its folder, then, after the OK, the download of
    // that folder.
    expect(asked).toEqual(['{"new_version":102,"remote_url":"res/102/"}', "res/102/"]);
    // Bytes are shown in units of 1,048,576: the first number gives 1MB, and 2,621,440 divided by
    // it gives 2.5MB.
    answer("UPDATE_PROCESS", JSON.stringify({ cur: 1_048_576, total: 2_621_440 }));
    expect(read(game)).toContain("1MB/2.5MB");
    answer("UPATE_ERROR", "");
    expect(read(game)).toContain("更新发生错误");
    game.run(200);
    game.tap("btnOK");
    // After the error the OK sends one more update message, the third in all, so a failed download
    // can be tried again.
    expect(asked).toHaveLength(3);
});
