/*
 * Checks who gets into an account and under which name, mostly with `Player` objects sending
 * requests to a server started for the test. Time passes only as a test moves the returned
 * `clock`, so days and waiting periods cost nothing. The password tests call `protect` directly
 * instead and move `performance.now`, by which waiting checks give up. Their work shares one queue
 * across tests, which is why they finish their leftover checks before they end. Where a server has
 * to be restarted with other settings, the same database file is passed on.
 */
import { existsSync, readFileSync } from "node:fs";
import { readFile } from "node:fs/promises";
import type { IncomingMessage } from "node:http";
import { afterAll, expect, test, vi } from "vitest";
import { protect } from "../../server/accounts/passwords";
import { addressOf, networks } from "../../server/accounts/visitors";
import { Store } from "../../server/Store";
import { Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";

afterAll(stopServers);

test("a newcomer registers, creates a lord and finds him again, letter for letter", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).register("liubei-1");
    const first = await player.enter();
    expect(first).toMatchObject({ mail: [], union_id: 0 });
    expect(first.store).toBeUndefined();

    // The odd space and the escaped zero character would not survive parsing and writing again, so
    // the text has to be stored as it came.
    const data = player.save().replace("{", '{ "text": "桃园&三|结义<\\u0000>",');
    const role = { nickname: " 刘备 ", data };
    await player.get("createstore", role);
    // Sending the same role twice is accepted, as after a lost reply, but a different name for an
    // existing role is refused.
    await player.get("createstore", role);
    expect(await player.send("createstore", { ...role, nickname: "刘皇叔" })).toMatchObject({ code: 101 });

    const again = await new Player(url).login("liubei-1");
    const { store } = await again.enter();
    // The name has lost its outer spaces, while `data` is unchanged.
    expect(store).toEqual({
        ...{ nickname: "刘备", data, max_pay: 0, sub_month: 0, sub_forever: 0, sub_grow: 0, sub_hell: 0 },
        create_time: "2026-05-10 12:00:00",
    });
    expect(await again.send("getstamp")).toMatchObject({ timestamp: clock.now });
});

test("an account opens with its proof only", async () => {
    const { url } = await startServer();
    const owner = await new Player(url).create("guanyu-1");
    const thief = await new Player(url, "贼").register("thief-01");
    // Each refusal must contain Chinese text, which the player can read.
    const refused = { code: 101, content: expect.stringMatching(/\p{Script=Han}/u) };
    expect(await thief.open("loginstore", { sid: 1, uid: owner.uid })).toMatchObject(refused);
    // The thief has a login of his own, this player has none; neither may open the owner's
    // account.
    expect(await new Player(url).open("loginstore", { sid: 1, uid: owner.uid })).toMatchObject(refused);
    expect(await thief.open("cert_submit", { idNum: "11010519491231002X", name: "关羽", uid: owner.uid })).toMatchObject(refused);
    expect(await thief.open("login_uid", String(owner.uid))).toMatchObject(refused);
    expect(await thief.open("update_cert", { age: 40, uid: owner.uid })).toMatchObject(refused);
    // In turn: a name beginning with a digit, a password equal to the name, a name already taken,
    // and a password that is too simple.
    const forms = [
        ["1abcde", "secret-1"],
        ["abcdef", "abcdef"],
        ["guanyu-1", "secret-2"],
        ["abcdef", "123456"],
    ];
    for (const [username, password] of forms)
        expect(await thief.open("register", { channel: 0, username, password })).toMatchObject(refused);
    // Here the account is his own, but the server number is not the one in use.
    expect((await thief.open("loginstore", { sid: 2, uid: thief.uid })).code).toBe(101);
});

test("guessing a password soon has to wait, also when all guesses come at once, but not the owner's browser", async () => {
    const { url, clock } = await startServer();
    const owner = await new Player(url).register("zhangfei");
    const guess = (password: string, by = new Player(url), route = "login") =>
        by.open(route, { channel: 0, username: "zhangfei", password });
    // All eight are sent before any is answered. Three are told to wait, so five were let through
    // to a check, and counting only finished checks would have let through more.
    const answers = await Promise.all(Array.from({ length: 8 }, (_, i) => guess(`wrong-${i}`)));
    expect(answers.filter(answer => answer.content.includes("频繁"))).toHaveLength(3);
    // From a strange browser even the right password is refused now.
    expect((await guess("secret-1")).code).toBe(101);
    // this does not tell whether the name is taken
    expect((await guess("secret-1", new Player(url), "register")).content).toContain("频繁");
    expect((await guess("wrong-1", owner)).content).toContain("频繁");
    // The owner's browser has a ticket from registering, so the right password still works there.
    for (let i = 0; i < 2; i++) expect((await guess("secret-1", owner)).code).toBe(0);
    // nor can who has stolen the browser's ticket try on and on
    for (let i = 0; i < 5; i++) await guess(`wrong-${i}`, owner);
    expect((await guess("secret-1", owner)).code).toBe(101);
    // A minute later the strange browser may try again.
    clock.now += 61_000;
    expect((await guess("secret-1")).code).toBe(0);
});

test("even with the last login's ticket nobody logs in on and on", async () => {
    const { url } = await startServer();
    const player = await new Player(url).register("zhangfei");
    const codes: number[] = [];
    // One after another, so that the place in the list is the number of the try. The first refusal
    // is at index 30: thirty logins pass, the 31st does not.
    for (let i = 0; i < 31; i++) codes.push((await player.open("login", { channel: 0, username: "zhangfei", password: "secret-1" })).code);
    expect([codes.indexOf(101), codes.length]).toEqual([30, 31]);
});

test("passwords are checked apart from the disk's threads", async () => {
    let checked = 0;
    const checks = Array.from({ length: 20 }, () => protect("secret-1").then(() => checked++));
    // If the checks used the threads that also read files, this read would have to queue behind
    // the twenty started before it.
    await readFile("package.json");
    expect(checked).toBeLessThan(10);
    // Waits for the rest, so that they do not slow down the next test.
    await Promise.all(checks);
});

test("hundreds of networks with a wrong login each keep no newcomer waiting", async () => {
    // Gives 300 different addresses: `i` = 299 becomes 10.1.1.43.
    const crowd = () => Array.from({ length: 300 }, (_, i) => protect("wrong-1", `10.1.${i >> 8}.${i & 255}`));
    /** All that still wait give up. */
    const end = async (checks: Promise<string>[]) => {
        // Moves the clock 15 seconds on, beyond what a waiting check accepts. The rejections are
        // expected, hence `allSettled`.
        const clock = vi.spyOn(performance, "now").mockReturnValue(performance.now() + 15_000);
        await Promise.allSettled(checks);
        clock.mockRestore();
    };
    await end(crowd());
    // The same networks again, each now with an earlier login behind it.
    const again = crowd();
    let checked = 0;
    // The empty handler takes the rejections that `end` causes later; otherwise they would count
    // as unhandled.
    for (const one of again)
        one.then(
            () => checked++,
            () => {},
        );
    // This address is new and must be served before three of the 300 are done.
    await protect("secret-1", "10.2.0.1");
    expect(checked).toBeLessThan(3);
    await end(again);
});

test("a school's next login does not wait until no more newcomers come", async () => {
    // Makes this network known before the rush.
    await protect("secret-1", "10.3.0.1");
    let checked = 0;
    // Each newcomer has an address of his own, so twenty networks compete with the one that has
    // been here before.
    const newcomers = Array.from({ length: 20 }, (_, i) => protect("secret-1", `10.4.0.${i}`).then(() => checked++));
    await protect("secret-1", "10.3.0.1");
    expect(checked).toBeLessThan(4);
    await Promise.all(newcomers);
});

test("no time is spent on the passwords of players who have given up waiting", async () => {
    const checks = Array.from({ length: 3 }, () => protect("secret-1"));
    const later = performance.now() + 15_000;
    // The first check is already being worked on and is finished. The other two are still waiting,
    // find their time over and are rejected.
    const clock = vi.spyOn(performance, "now").mockReturnValue(later);
    const results = await Promise.allSettled(checks);
    clock.mockRestore();
    expect(results.map(({ status }) => status)).toEqual(["fulfilled", "rejected", "rejected"]);
});

test("who plays stays logged in, and who has been away for a week has to log in again", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("zhaoyun0");
    // Ten days are longer than the week allowed, so the session lasts only because playing extends
    // it.
    for (let day = 0; day < 10; day++) {
        clock.now += 86_400_000;
        await player.get("savestore", player.save());
    }
    clock.now += 6 * 86_400_000;
    // Still accepted after six days, but it does not extend the session: a day later, a full week
    // after the last save, the answer is code 100.
    await player.get("getstamp");
    clock.now += 86_400_000;
    expect((await player.send("getstamp")).code).toBe(100);
});

test("a second login ends the first one's session and chat", async () => {
    const { url } = await startServer();
    const first = await new Player(url).create("zhaoyun1");
    const chat = await first.chat();
    // The chat login has to be complete, or there would be no connection for the second login to
    // end.
    await expect.poll(() => first.get("chat_online")).toBe(1);
    const second = await new Player(url).login("zhaoyun1");
    await second.enter();
    // A long body must get the same answer as a normal save, so that the player learns why he is
    // out.
    for (const content of [first.save(), "x".repeat(60_000)])
        expect(await first.send("savestore", content)).toMatchObject({ code: 100, content: expect.stringContaining("别处") });
    expect(await chat.next("socket.error100")).toContain("别处");
    await second.get("savestore", second.save());
});

test("other channels log in by what they vouch for, never by a bare id", async () => {
    // Stands for the other channel's own check: only the token `good` is confirmed, anything else
    // gives null.
    const identify = async (_: number, token: string, uid: string) => (token === "good" ? `player ${uid}` : null);
    const { url } = await startServer({ identify });
    const player = new Player(url);
    const third = (channel: number, value: string) => player.open("login_third", { channel, username: value, password: value });
    expect((await third(200, "77")).code).toBe(101);
    expect(JSON.parse((await player.open("rz_check_login", { token: "bad", uid: "77" })).content).status).toBe(0);
    // The `uid` in this reply is a pass and not the bare id. It opens the account once, and a
    // second use is refused below.
    const { status, uid: pass } = JSON.parse((await player.open("rz_check_login", { token: "good", uid: "77" })).content);
    expect(status).toBe(1);
    const { content: account } = await third(200, pass);
    expect((await third(200, pass)).code).toBe(101);
    const { username, password } = account;
    // The name and password given out with the account work for an ordinary login on the same
    // channel.
    expect((await player.open("login", { channel: 200, username, password })).content.uid).toBe(account.uid);
    expect((await third(100, "good")).content.uid).not.toBe(account.uid);
});

test("while certification is on, everybody needs a proof that he is old enough, and while it is off nobody", async () => {
    const file = temporaryFile();
    const account = { channel: 0, username: "huangzhong", password: "secret-1" };
    // Starts a server on the same file and registers the same account again, which gives back the
    // existing one because the password is right. `entered` is tried at once, before any proof is
    // submitted.
    const asked = async (certification: boolean) => {
        const { url, server } = await startServer({ certification }, file);
        const player = new Player(url);
        const { uid, age } = (await player.open("register", account)).content;
        const enter = async () => (await player.open("loginstore", { sid: 1, uid })).code;
        const submit = async (idNum: string) => (await player.open("cert_submit", { idNum, name: "黄忠", uid })).code;
        return { age, entered: await enter(), enter, submit, end: () => server.close() };
    };
    // Off, on and off again: the account is locked only while certification is on, and nothing of
    // the lock remains.
    for (const certification of [false, true, false]) {
        const { age, entered, end } = await asked(certification);
        expect([age > 0, entered]).toEqual(certification ? [false, 101] : [true, 0]);
        end();
    }
    const { submit, enter } = await asked(true);
    // a wrong number, a child, and a man of 76
    expect([await submit("110105194912310021"), await submit("110105201801010027"), await enter()]).toEqual([101, 101, 101]);
    expect([await submit("11010519491231002X"), await enter()]).toEqual([0, 0]);
    // The number has the birth date 31 December 1949. In May 2026 that birthday is still to come,
    // so the age is 2026 - 1949 - 1 = 76. The proof also outlasts the restart.
    expect((await asked(true)).age).toBe(76);
});

test("a page of another site shows its ticket itself, until the next login", async () => {
    const { url } = await startServer();
    const account = { channel: 0, username: "abroad-1", password: "secret-1" };
    const enter = async ({ uid, ticket }: { uid: number; ticket: string }) =>
        (await new Player(url).open("loginstore", { sid: 1, uid, ticket })).code;
    const { content: first } = await new Player(url).open("register", account);
    expect(await enter(first)).toBe(0);
    // or whoever has a ticket could try passwords with it as fast as he likes
    expect(await enter({ ...first, ticket: `${first.ticket} ${account.password}` })).toBe(101);
    // The name is found in capitals too, and this login replaces the first ticket.
    const { content: second } = await new Player(url).open("login", { ...account, username: "ABROAD-1" });
    expect([second.uid, await enter(first), await enter(second)]).toEqual([first.uid, 101, 0]);
    const again = async (password: string) => await new Player(url).open("register", { ...account, username: "Abroad-1", password });
    expect((await again("secret-2")).code).toBe(101);
    // the first reply may have been lost
    expect((await again("secret-1")).content.uid).toBe(first.uid);
    // or still be awaited
    const both = await Promise.all(
        ["secret-1", "secret-1"].map(password => new Player(url).open("register", { ...account, username: "abroad-2", password })),
    );
    // Both requests get the same account, whose uid follows directly on the first: the race
    // neither fails nor uses up a number.
    expect(both.map(({ code, content }) => [code, content.uid])).toEqual(Array(2).fill([0, first.uid + 1]));
});

test("players go round the uids of the server's own lords", async () => {
    const file = temporaryFile();
    const store = new Store(file);
    // Puts the highest uid at 99999, so that simply counting on would give the next players 100000
    // and 100001.
    store.run("INSERT INTO account(uid, channel, username) VALUES(99999, 0, 'last-one')");
    store.close();
    const { url } = await startServer({}, file);
    const player = await new Player(url).create("next-one");
    const other = await new Player(url, "关羽").create("after-it");
    await player.get("friend_addapply", { oppoUid: other.uid, nickname: "", level: 1, vip: 0 });
    // The request must reach the second player himself, which shows that his uid is that of a real
    // account.
    expect(await other.get("friend_apply_get")).toHaveLength(1);
});

test.each([
    { case: "no proxy", from: "::ffff:10.0.0.1", named: "1.2.3.4", address: "10.0.0.1" },
    { case: "a trusted proxy", from: "127.0.0.1", named: "5.5.5.5, 1.2.3.4", address: "1.2.3.4" },
    { case: "two trusted proxies", from: "::ffff:127.0.0.1", named: "1.2.3.4, 172.18.0.2", address: "1.2.3.4" },
    { case: "a proxy that names nonsense", from: "::1", named: "unknown", address: "unknown" },
    { case: "the proxy itself", from: "127.0.0.1", named: undefined, address: "127.0.0.1" },
])("behind $case the visitor is $address", ({ from, named, address }) => {
    const request = { socket: { remoteAddress: from }, headers: { "x-forwarded-for": named } } as unknown as IncomingMessage;
    expect(addressOf(request, networks("127.0.0.1", "::1", "172.16.0.0/12"))).toBe(address);
});

test("names are unique, clean and the same rule for every route", async () => {
    const { url } = await startServer({ words: ["管理员"] });
    const player = await new Player(url).create("machao-1");
    await new Player(url, "马岱").create("madai-01");
    // Besides empty, overlong and marked-up names, these are disguises: the listed word with
    // spaces, dots or a traditional character, and the taken name 马岱 with invisible characters in
    // it.
    for (const name of [
        "",
        "一二三四五六七八九十一二三",
        "<font>",
        "a&b",
        "zhu'ge'xiao'",
        "zhu\u2006ge\u2006xiao",
        "管 理 员",
        "管理員",
        "管.理·员",
        "管，理员",
        "가나다",
        "刘备😀",
        "马\u202e超",
        "马\ufe0f岱",
        "马岱\u3164",
        "e\u0301\u0301",
    ]) {
        expect(await player.send("check_sensitive", { type: 1, str: name }), name).toMatchObject({ code: 101 });
        expect(await player.send("rename", name), name).toMatchObject({ code: 101 });
    }
    await new Player(url, "Admin").create("admin-01");
    // The last two look like `Admin` but use a Cyrillic А, or a full-width Ａ and a dotless ı.
    for (const taken of ["马岱", "马 岱", "Аdmin", "Ａdmın"])
        expect(await player.send("rename", taken), taken).toMatchObject({ code: 101 });
    // In speech the listed word may arise across a comma, though the same characters are refused
    // as a name above.
    await player.get("check_sensitive", { type: 2, str: "归他管，理员外也无妨" });
    await player.get("rename", "锦马超");
    expect((await player.enter()).store.nickname).toBe("锦马超");
});

test("everybody may speak of the staff, nobody is called like it, and insults stay out of both", async () => {
    // Uses the server's real word list, so a new entry that blocks one of these harmless lines
    // shows up here.
    const { url } = await startServer({ words: readFileSync("server/words.txt", "utf8").trim().split("\n") });
    const player = await new Player(url).create("speaker1");
    const lines = ["曹操你几星了", "客服在哪里找", "官方说几点更新", "大妈的饼涨价了", "回去死守合肥"];
    for (const str of lines) await player.get("check_sensitive", { type: 2, str });
    for (const name of ["客服小美", "官 方"]) expect(await player.send("rename", name), name).toMatchObject({ code: 101 });
    // Type 1 checks a name and type 2 a spoken line; insults must fail in both.
    for (const str of ["操你妈", "他妈的", "滚去死吧", "狗日的"])
        for (const type of [1, 2]) expect(await player.send("check_sensitive", { type, str }), str).toMatchObject({ code: 101 });
});

test("the test API is a game of its own, and closed unless it is wanted", async () => {
    const file = temporaryFile();
    const closed = await startServer();
    expect((await fetch(`${closed.url}/test/api/getversion`, { method: "POST" })).status).toBe(404);
    const { url } = await startServer({ testing: true }, file);
    await new Player(url).create("samename");
    // The same login name and the same lord's name are free here, because the two games do not
    // share their accounts.
    const tester = await new Player(url, "刘备", "test").create("samename");
    const chat = await tester.chat();
    // Counts 1 for the tester's own chat, so the socket has found the game that his token belongs
    // to.
    await expect.poll(() => tester.get("chat_online")).toBe(1);
    chat.say("socket.chat", [0, 0, "", "试音", 1, 1]);
    await chat.next("broadcast.chat");
    // The test game keeps its data in a database of its own, beside the main one.
    expect(existsSync(file.replace(".db", "-test.db"))).toBe(true);
});
