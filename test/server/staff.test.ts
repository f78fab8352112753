/*
 * Plays staff and players against running servers and reads the effect back through the players'
 * own calls. Staff act by two ways: routes sent through the `staff` client, and operator commands
 * run on a `World` opened over a database file. Where a test uses both, the file is the state they
 * share, so a command's change has to show in the answers of a server that is already running. The
 * clock object of a server is moved by hand, which decides the day a save belongs to and whether a
 * letter counts as repeated.
 */
import { afterAll, expect, test } from "vitest";
import type { Entry } from "../../server/boards/boards";
import { Rules } from "../../server/Rules";
import { DEFAULTS } from "../../server/Settings";
import { Store } from "../../server/Store";
import { COMMANDS } from "../../server/staff/commands";
import { World } from "../../server/World";
import { at, Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";
import { tables } from "./tables";
import { withStaff } from "./withStaff";

// The restart test closes its first server itself, and `stopServers` closes that one again, so
// closing has to bear a second call.
afterAll(stopServers);

test("staff lock out, rescue and silence players", async () => {
    const { url, staff } = await withStaff();
    const player = await new Player(url).create("subject1");
    const veteran = await new Player(url, "关羽").create("subject2", 44);

    // The lock works on two levels: the session already open is cut off (100), and a new login is
    // refused (101).
    await staff.get("gm_forbid", { uid: player.uid, lock: 1 });
    expect(await player.send("savestore", player.save())).toMatchObject({ code: 100 });
    expect(await player.open("login", { channel: 0, username: "subject1", password: "secret-1" })).toMatchObject({ code: 101 });
    await staff.get("gm_forbid", { uid: player.uid, lock: 0 });
    await player.enter();

    const places = { from_sid: 1, from_uid: veteran.uid, to_sid: 1, to_uid: player.uid };
    // `from_uid` stands after the spread and so overrides the veteran's; 5 is the number of no
    // player here, and a copy without a source is refused.
    expect(await staff.send("gm_copy", { ...places, from_uid: 5 })).toMatchObject({ code: 101 });
    await staff.get("gm_copy", places);
    // The copy ends the target's session. Otherwise his open page could store its old state over
    // the save that staff just put there.
    expect(await player.send("savestore", player.save())).toMatchObject({ code: 100 });
    const { nickname, data } = (await player.enter()).store;
    // The data are the veteran's at level 44, but the uid inside is rewritten to the target's, and
    // the nickname stays 刘备 instead of becoming 关羽.
    expect([nickname, JSON.parse(data)]).toEqual(["刘备", { ...JSON.parse(veteran.save(44)), uid: player.uid }]);

    await player.get("union_create", { unionname: "江东", nickname: "刘备" });
    await staff.get("gm_set_topic", "今天吃什么");
    await staff.get("gm_chat_addblack", { uid: player.uid, index: 0 });
    const chat = await player.chat();
    expect((await player.get("chat_open")).topic).toBe("今天吃什么");
    chat.say("socket.chat", [0, 0, "", "面", 1, 1]);
    expect(await chat.next("socket.error101")).toContain("禁言");
    // Silence reaches beyond chat to other routes that carry free text, or a player could go on
    // talking through his name or his guild's notice. The route is passed to `expect` as its
    // message, so a failure tells which one let the text through.
    const others = { check_sensitive: { type: 2, str: "面" }, rename: "吃面", union_notice: "吃面", union_create: { unionname: "吃面" } };
    for (const [route, content] of Object.entries(others)) expect((await player.send(route, content)).content, route).toContain("禁言");
    // Nobody silenced the next number, so lifting its silence is an error and not a quiet success.
    expect(await staff.send("gm_chat_delblack", player.uid + 1)).toMatchObject({ code: 101 });
    await staff.get("gm_chat_delblack", player.uid);
    chat.say("socket.chat", [0, 0, "", "面", 1, 1]);
    await chat.next("broadcast.chat");
    // One row proves that the line refused above was not kept. The server also fills in the sender
    // itself: the empty name became 刘备, and the trailing 1, 1 became 44, 2, where 44 is the level
    // that came with the copied save.
    expect(await staff.get("gm_chat_getall")).toMatchObject([{ uid: player.uid, content: [0, 0, "刘备", "面", 44, 2] }]);
});

test("staff read whole boards, take cheats off them and count newcomers", async () => {
    const { url, staff } = await withStaff();
    const player = await new Player(url).create("subject3");
    const entry = { index: 0, score: 9e6, isOver: 0, pageNum: 10, extra: JSON.stringify(["刘备", 30, 1, 401, "3天", 648]) };
    await player.get("ranksubmit", entry);
    // Staff see `extra` exactly as it was submitted, while players get its last two slots blanked,
    // as the board test in town.test.ts shows.
    expect((await staff.get("gm_rank", 0))[0]).toEqual({ value: player.uid, score: 9e6, extra: entry.extra });
    await staff.get("gm_rank_black", { rankID: 0, uid: String(player.uid) });
    // The same entry is submitted once more, so the ban has to hold against new submissions and
    // not merely delete the row. `rankNum` 0 means that he has no place.
    const { rankNum, arr } = await player.get("ranksubmit", entry);
    expect([rankNum, arr.some((row: Entry) => row.value === player.uid)]).toEqual([0, false]);

    await player.get("gm_zhibiao_add", { type: 1, value: 101 });
    const list = await staff.get("gm_zhibiao_uid", "2026-05-10");
    expect(list).toEqual([player.uid]);
    // The date is written without leading zeros here and with them above; both forms have to mean
    // the same day. Of the two numbers in the list only the player's has reported 101 for type 1.
    expect(await staff.get("gm_zhibiao_count", { list: [...list, 5], startTime: "2026-5-10", day: 3, type: 1, value: 101 })).toEqual([
        2, 1,
    ]);
});

test("a kept save can be made the present one, and what was paid after it comes again", async () => {
    const file = temporaryFile();
    const { url, server, clock } = await startServer({}, file);
    const player = await new Player(url).create("rescued1", 1);
    const orders: string[] = [];
    for (let level = 2; level < 20; level++) {
        // Levels 1 to 4 fall on the 10th, 5 to 9 on the 11th, 10 to 14 on the 12th and 15 to 19 on
        // the 13th. Saves of one day share the same instant, so their order can't be told from the
        // time alone.
        clock.now = at(12, 10 + Math.floor(level / 5));
        if (level === 9 || level === 10) {
            // Each order is confirmed before the save of its level is stored: the first is thus
            // contained in save 9, the second only from save 10 on.
            orders.push(await player.get("quicksdk_create_order", 5));
            await player.get("indent_confirm", orders.at(-1));
        }
        await player.get("savestore", player.save(level));
    }
    server.close();
    const world = new World(file, { ...DEFAULTS, now: () => clock.now }, new Rules(tables));
    const kept = String(await COMMANDS.saves.run(world, "1", String(player.uid)));
    // the last five, and the last one of each earlier day
    expect(kept.split("\n").map(line => Number.parseInt(line, 10))).toEqual([4, 9, 14, 15, 16, 17, 18, 19]);
    // Creation stores save 1 and each round one more, so here a save's number equals its level.
    expect(kept.split("\n")[1]).toBe("9  2026-05-11 12:00:00  level 9");
    // the operator first takes the wrong one
    for (const no of ["4", "14", "9"]) expect(await COMMANDS.restore.run(world, "1", String(player.uid), no)).toBe("restored");
    world.close();
    // The new server continues with the clock of the first one; falling back to the default would
    // put it days before the saves it reads.
    const again = await startServer({ now: () => clock.now }, file);
    const back = await new Player(again.url).login("rescued1");
    expect((await back.enter()).store.data).toBe(player.save(9));
    // Going back to save 9 loses what was bought at level 10, so that order is open again, while
    // the one from level 9 is in the save and stays settled. Since the restores of 4 and 14 came
    // first, this has to be worked out anew for the save restored last, or the player would lose a
    // purchase or get one twice.
    expect(await back.get("indent_get_process")).toMatchObject([{ order_id: orders[1] }]);
    expect(await back.send("indent_confirm", orders[0])).toMatchObject({ code: 101 });
    expect(await back.get("indent_confirm", orders[1])).toMatchObject({ id: 5 });
});

test("a letter that is sent again, as its answer was lost, arrives once", async () => {
    const { url, staff, clock } = await withStaff();
    const player = await new Player(url).create("reader-1");
    const letter = { title: "赔礼", content: "打了个盹", append: "1001&10" };
    // Sends the letter by both routes, to everyone and to a list, and returns how many letters the
    // player then finds. One round that gets through therefore adds two.
    const send = async (content = letter.content) => {
        await staff.get("gm_add_system_mail", { ...letter, content });
        await staff.get("gm_add_mass_mail", { ...letter, content, sid: 1, uidList: [player.uid] });
        return (await player.enter()).mail.length;
    };
    // The repeat adds nothing, but another content makes it another letter: 2, still 2, then 4.
    expect([await send(), await send(), await send("又打了个盹")]).toEqual([2, 2, 4]);
    // After eleven minutes the same words count as a new letter, so staff can send them again on
    // purpose; the count goes from 4 to 6.
    clock.now += 11 * 60_000;
    expect(await send()).toBe(6);
});

test("a save that staff replaced can be brought back for a week, and what was paid stays the player's", async () => {
    const { url, staff, clock, file } = await withStaff();
    const veteran = await new Player(url, "关羽").create("source-1", 44);
    const player = await new Player(url).create("target-1", 9);
    const order = await player.get("quicksdk_create_order", 5);
    await player.get("indent_confirm", order);
    // Stored after the confirmation, so save 10 already contains the purchase. The last assertion
    // of this test depends on that order.
    await player.get("savestore", player.save(10));
    const places = { from_sid: 1, from_uid: veteran.uid, to_sid: 1, to_uid: player.uid };
    // Source and target are the same player, which is refused.
    expect(await staff.send("gm_copy", { ...places, from_uid: player.uid })).toMatchObject({ code: 101 });
    await staff.get("gm_copy", places);
    await player.enter();
    // The veteran's save knows nothing of this purchase, so the order opens again and the player
    // can collect it on top of the copied state.
    expect(await player.get("indent_get_process")).toMatchObject([{ order_id: order }]);
    await player.get("indent_confirm", order);
    for (let day = 10; day < 17; day++) {
        clock.now = at(12, day);
        // Eight saves a day push the replaced one out of the latest five, and on the 10th it isn't
        // the day's last either. It can survive these 56 saves only by being kept for its own
        // sake.
        for (let i = 0; i < 8; i++) await player.get("savestore", player.save(44));
    }
    const world = new World(file, { ...DEFAULTS, now: () => clock.now }, new Rules(tables));
    // The list runs from the oldest save and a line begins with its number, so the first word is
    // the number of the replaced save.
    const [first] = String(await COMMANDS.saves.run(world, "1", String(player.uid))).split(" ");
    await COMMANDS.restore.run(world, "1", String(player.uid), first);
    world.close();
    expect((await player.login("target-1").then(one => one.enter())).store.data).toBe(player.save(10));
    // Save 10 includes the purchase, so nothing may be open after the restore, though the order
    // was confirmed a second time in between.
    expect(await player.get("indent_get_process")).toEqual([]);
});

/** Runs an operator's command beside the game, as in a process of its own. */
async function command(file: string, name: string, ...words: string[]): Promise<string> {
    const world = new World(file, { ...DEFAULTS, now: () => at(12) }, new Rules(tables));
    try {
        // The `await` matters: without it `finally` would close the world while an asynchronous
        // command is still at work. A command that throws also passes through `finally`, and its
        // error reaches the caller.
        return await COMMANDS[name].run(world, ...words);
    } finally {
        world.close();
    }
}

test("who was robbed of his account gets a new password, and the thief is out, even if he only listens", async () => {
    const { url, file } = await withStaff();
    const owner = await new Player(url).create("robbed-1");
    const thief = await new Player(url).login("robbed-1");
    await thief.enter();
    const chat = await thief.chat();
    // The chat connects on its own time. Waiting until the server counts it makes sure that the
    // password changes while the thief is really listening.
    await expect.poll(() => thief.get("chat_online")).toBe(1);
    // The account was created as "robbed-1", so the command must find it whatever the case of the
    // letters. The new password is the last word of its output.
    const password = (await command(file, "password", "Robbed-1")).split(" ").at(-1)!;
    chat.say("socket.ping", "");
    expect(await chat.next("socket.error100")).toContain("登录");
    // The ways back in are tried one by one: the old session, the store entry with the known uid,
    // and the old password.
    expect(await thief.send("savestore", thief.save())).toMatchObject({ code: 100 });
    expect(await thief.open("loginstore", { sid: 1, uid: thief.uid })).toMatchObject({ code: 101 });
    expect(await thief.open("login", { channel: 0, username: "robbed-1", password: "secret-1" })).toMatchObject({ code: 101 });
    expect((await (await owner.login("robbed-1", password)).enter()).store.data).toBe(owner.save());
});

test("a forgotten player leaves nothing behind but a guild that goes on, and his open page brings nothing back", async () => {
    const { url, file, staff } = await withStaff();
    const names = ["孙坚", "孙策", "孙权"];
    // one after another: the highest number of an account also stands in a table of the database's own
    const players: Player[] = [];
    for (const [i, name] of names.entries()) players.push(await new Player(url, name).create(`wu-lord${i}`));
    // The one to be forgotten was created first, so the highest account number belongs to another
    // and can't pass for a trace of him.
    const [gone, deputy, member] = players;
    await gone.get("union_create", { unionname: "江东" });
    const { union_id: unionID } = await gone.get("union_enter", { br: 1, extra: "[401]" });
    // The member joins before the deputy, so when the deputy takes over later, it is due to his
    // office and not to having been there longer.
    for (const one of [member, deputy]) {
        await one.get("union_addapply", { unionID, extra: [one.name, 0, 1, 5] });
        await gone.get("union_agreeapply", one.uid);
    }
    await gone.get("union_hire", deputy.uid);
    await gone.get("union_farwar_start", 1);
    await gone.get("duel_enter", gone.duel(100));
    await gone.get("quicksdk_create_order", 5);
    await gone.get("friend_addapply", { oppoUid: member.uid });
    await member.get("friend_apply_agree", gone.uid);
    // This request stays unanswered, unlike the one above, so he stands both among friends and
    // among open applications.
    await deputy.get("friend_addapply", { oppoUid: gone.uid });
    await staff.get("gm_add_person_mail", { sid: 1, uid: gone.uid, title: "信", content: "信", append: "1001&1" });
    const [chat, other] = [await gone.chat(), await member.chat()];
    chat.say("socket.chat", [1, member.uid, "", "在吗", 0, 0]);
    chat.say("socket.chat", [0, 0, "", "大家好", 0, 0]);
    other.say("socket.chat", [1, gone.uid, "", "在", 0, 0]);
    // Three lines were spoken; waiting for all of them ensures that they are handled before the
    // tables are read.
    for (let i = 0; i < 3; i++) await chat.next("broadcast.chat");

    const store = new Store(file);
    // Reads the table names from the database itself, so a table added later is searched too. The
    // `\b` on both sides keeps 10001 from matching inside 100012. `gm_log` is left out and may go
    // on naming him.
    const tablesNaming = (uid: number) =>
        store
            .all<{ name: string }>("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY name")
            .map(({ name }) => name)
            .filter(name => name !== "gm_log" && new RegExp(`\\b${uid}\\b`).test(JSON.stringify(store.all(`SELECT * FROM ${name}`))));
    // Proves that there is something to remove; without it the empty result further down could
    // simply come from a search that finds nothing.
    expect(tablesNaming(gone.uid).join(" ")).toBe(
        "account board chat_line chat_wait claim friend friend_apply guild_hold guild_member lord mail pay_order role save session ticket war war_run",
    );
    await expect(command(file, "forget", String(gone.uid))).rejects.toThrow(/孙坚 .*30.*"yes"/);
    // The refused command has changed nothing: his session is still served.
    expect(await gone.send("getstamp")).toMatchObject({ code: 0 });
    await command(file, "forget", String(gone.uid), "yes");
    expect(await gone.send("savestore", gone.save())).toMatchObject({ code: 100 });
    expect(await gone.open("loginstore", { sid: 1, uid: gone.uid })).toMatchObject({ code: 101 });
    // Searched only after his page tried to save and to enter, so rows that such a call created
    // anew would be found.
    expect(tablesNaming(gone.uid)).toEqual([]);
    const ranks = async () => (await member.get("union_getmember")).data.map((one: { uid: number; level: number }) => [one.uid, one.level]);
    // The deputy has moved up to level 1, the founder's place, and the member keeps 3.
    expect(await ranks()).toEqual([
        [deputy.uid, 1],
        [member.uid, 3],
    ]);
    // The guild passes on once more when the deputy goes, and ends with its last member.
    for (const one of [deputy, member]) await command(file, "forget", String(one.uid), "yes");
    expect(store.all("SELECT name FROM guild WHERE id = ?", unionID)).toEqual([]);
    store.close();
});

test("a dismissed game master is out at once", async () => {
    const { staff, file } = await withStaff();
    await command(file, "dismiss", "warden");
    // 100 is the answer for a session that no longer holds: the dismissal ends the present one and
    // not just later logins.
    expect(await staff.send("gm_chat_getall")).toMatchObject({ code: 100 });
});

test.each([
    ["staff"],
    ["staff", "warden", "x"],
    ["dismiss", "nobody"],
    ["code", "HELLO"],
    ["code", "HELLO", "1001"],
    ["code", "HELLO", "1001&5", "many"],
    ["code", "HELLO", "1001&5", "1", "0"],
    ["code", " ", "1001&5"],
    ["password"],
    ["password", "nobody"],
    ["forget", "liubei", "yes"],
    ["forget", "10001", "yes"],
    ["time"],
    ["time", "-3"],
    ["time", "1e300"],
    ["time", "2400"],
    ["saves", "1", "liubei"],
    ["restore", "1", "10001", "7"],
])("the command %s %s %s %s %s is refused and does nothing", async (name, ...words) => {
    const world = new World(":memory:", { ...DEFAULTS, now: () => at(12) }, new Rules(tables));
    // The async wrapper turns an error thrown at once into a rejection, so commands that throw and
    // commands that reject are checked alike. The pattern asks for a message with words in it.
    await expect((async () => COMMANDS[name].run(world, ...words))()).rejects.toThrow(/[a-z]/);
    // The world in memory starts empty, so one row in these tables would show that a command wrote
    // before it refused.
    for (const table of ["gm", "gift_code", "setting", "save"]) expect(world.store.all(`SELECT * FROM ${table}`)).toEqual([]);
    world.close();
});
