import { afterAll, expect, test } from "vitest";
import type { Entry } from "../../server/boards/boards";
import { Rules } from "../../server/Rules";
import { DEFAULTS } from "../../server/Settings";
import { COMMANDS } from "../../server/staff/commands";
import { World } from "../../server/World";
import { at, Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";
import { tables } from "./tables";
import { withStaff } from "./withStaff";

afterAll(stopServers);

test("staff lock out, rescue and silence players", async () => {
    const { url, staff } = await withStaff();
    const player = await new Player(url).create("subject1");
    const veteran = await new Player(url, "关羽").create("subject2", 44);

    await staff.get("gm_forbid", { uid: player.uid, lock: 1 });
    expect(await player.send("savestore", player.save())).toMatchObject({ code: 100 });
    expect(await player.open("login", { channel: 0, username: "subject1", password: "secret-1" })).toMatchObject({ code: 101 });
    await staff.get("gm_forbid", { uid: player.uid, lock: 0 });
    await player.enter();

    const places = { from_sid: 1, from_uid: veteran.uid, to_sid: 1, to_uid: player.uid };
    expect(await staff.send("gm_copy", { ...places, from_uid: 5 })).toMatchObject({ code: 101 });
    await staff.get("gm_copy", places);
    expect(await player.send("savestore", player.save())).toMatchObject({ code: 100 });
    const { nickname, data } = (await player.enter()).store;
    expect([nickname, JSON.parse(data)]).toEqual(["刘备", { ...JSON.parse(veteran.save(44)), uid: player.uid }]);

    await staff.get("gm_set_topic", "今天吃什么");
    await staff.get("gm_chat_addblack", { uid: player.uid, index: 0 });
    const chat = await player.chat();
    expect((await player.get("chat_open")).topic).toBe("今天吃什么");
    chat.say("socket.chat", [0, 0, "", "面", 1, 1]);
    expect(await chat.next("socket.error101")).toContain("禁言");
    expect(await player.send("check_sensitive", { type: 2, str: "面" })).toMatchObject({ code: 101 });
    await staff.get("gm_chat_delblack", player.uid);
    chat.say("socket.chat", [0, 0, "", "面", 1, 1]);
    await chat.next("broadcast.chat");
    expect(await staff.get("gm_chat_getall")).toMatchObject([{ uid: player.uid, content: [0, 0, "刘备", "面", 44, 2] }]);
});

test("staff read whole boards, take cheats off them and count newcomers", async () => {
    const { url, staff } = await withStaff();
    const player = await new Player(url).create("subject3");
    const entry = { index: 0, score: 9e6, isOver: 0, pageNum: 10, extra: JSON.stringify(["刘备", 30, 1, 401, "3天", 648]) };
    await player.get("ranksubmit", entry);
    expect((await staff.get("gm_rank", 0))[0]).toEqual({ value: player.uid, score: 9e6, extra: entry.extra });
    await staff.get("gm_rank_black", { rankID: 0, uid: String(player.uid) });
    const { rankNum, arr } = await player.get("ranksubmit", entry);
    expect([rankNum, arr.some((row: Entry) => row.value === player.uid)]).toEqual([0, false]);

    await player.get("gm_zhibiao_add", { type: 1, value: 101 });
    const list = await staff.get("gm_zhibiao_uid", "2026-05-10");
    expect(list).toEqual([player.uid]);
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
        clock.now = at(12, 10 + Math.floor(level / 5));
        if (level === 9 || level === 10) {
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
    // the operator first takes the wrong one
    for (const no of ["4", "14", "9"]) expect(await COMMANDS.restore.run(world, "1", String(player.uid), no)).toBe("restored");
    world.close();
    const again = await startServer({ now: () => clock.now }, file);
    const back = await new Player(again.url).login("rescued1");
    expect((await back.enter()).store.data).toBe(player.save(9));
    expect(await back.get("indent_get_process")).toMatchObject([{ order_id: orders[1] }]);
    expect(await back.send("indent_confirm", orders[0])).toMatchObject({ code: 101 });
    expect(await back.get("indent_confirm", orders[1])).toMatchObject({ id: 5 });
});

test("a letter that is sent again, as its answer was lost, arrives once", async () => {
    const { url, staff, clock } = await withStaff();
    const player = await new Player(url).create("reader-1");
    const letter = { title: "赔礼", content: "打了个盹", append: "1001&10" };
    const send = async (content = letter.content) => {
        await staff.get("gm_add_system_mail", { ...letter, content });
        await staff.get("gm_add_mass_mail", { ...letter, content, sid: 1, uidList: [player.uid] });
        return (await player.enter()).mail.length;
    };
    expect([await send(), await send(), await send("又打了个盹")]).toEqual([2, 2, 4]);
    clock.now += 11 * 60_000;
    expect(await send()).toBe(6);
});

test("a save that staff replaced can be brought back for a week, and what was paid stays the player's", async () => {
    const { url, staff, clock, file } = await withStaff();
    const veteran = await new Player(url, "关羽").create("source-1", 44);
    const player = await new Player(url).create("target-1", 9);
    const order = await player.get("quicksdk_create_order", 5);
    await player.get("indent_confirm", order);
    await player.get("savestore", player.save(10));
    const places = { from_sid: 1, from_uid: veteran.uid, to_sid: 1, to_uid: player.uid };
    expect(await staff.send("gm_copy", { ...places, from_uid: player.uid })).toMatchObject({ code: 101 });
    await staff.get("gm_copy", places);
    await player.enter();
    expect(await player.get("indent_get_process")).toMatchObject([{ order_id: order }]);
    await player.get("indent_confirm", order);
    for (let day = 10; day < 17; day++) {
        clock.now = at(12, day);
        for (let i = 0; i < 8; i++) await player.get("savestore", player.save(44));
    }
    const world = new World(file, { ...DEFAULTS, now: () => clock.now }, new Rules(tables));
    const [first] = String(await COMMANDS.saves.run(world, "1", String(player.uid))).split(" ");
    await COMMANDS.restore.run(world, "1", String(player.uid), first);
    world.close();
    expect((await player.login("target-1").then(one => one.enter())).store.data).toBe(player.save(10));
    expect(await player.get("indent_get_process")).toEqual([]);
});

test("a dismissed game master is out at once", async () => {
    const { staff, file } = await withStaff();
    const world = new World(file, { ...DEFAULTS, now: () => at(12) }, new Rules(tables));
    await COMMANDS.dismiss.run(world, "warden");
    world.close();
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
    ["time"],
    ["time", "-3"],
    ["time", "1e300"],
    ["time", "2400"],
    ["saves", "1", "liubei"],
    ["restore", "1", "10001", "7"],
])("the command %s %s %s %s %s is refused and does nothing", async (name, ...words) => {
    const world = new World(":memory:", { ...DEFAULTS, now: () => at(12) }, new Rules(tables));
    await expect((async () => COMMANDS[name].run(world, ...words))()).rejects.toThrow(/[a-z]/);
    for (const table of ["gm", "gift_code", "setting", "save"]) expect(world.store.all(`SELECT * FROM ${table}`)).toEqual([]);
    world.close();
});
