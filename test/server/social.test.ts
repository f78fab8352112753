/*
 * Lets several players deal with each other through guilds, chat, friends and letters, over HTTP
 * and over sockets. The routes report in two ways: get returns the content of a reply, while send
 * or open show the whole of it, with a refusal as code 101. What one player does is checked
 * through what another one is told. Much depends on time, such as the answers of bots, the limit
 * on chat lines and the daily reset, so the tests move the clock rather than wait.
 */
import { afterAll, expect, test } from "vitest";
import { dateText } from "../../server/days";
import type { Member } from "../../server/guilds/guilds";
import { Store } from "../../server/Store";
import type { ChatRecord } from "../../src/net/api/social";
import { at, Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";
import { withStaff } from "./withStaff";

afterAll(stopServers);

test("a lone player is taken in by a guild that fights with him", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("member-1");
    // Returns null as long as the player is in no guild, so the same call shows both states.
    const enter = () => player.get("union_enter", { br: 290_000, extra: "[401]" });
    expect(await enter()).toBeNull();
    expect(await player.get("union_getlog")).toMatchObject({ type: 1 });
    const guilds = await player.get("union_getlist");
    expect(guilds).toHaveLength(3);
    const [name] = JSON.parse(guilds[0].extra);
    // The application claims a false name and level. The member list further down must show the
    // server's own values, "刘备" and level 3.
    expect(await player.get("union_addapply", { unionID: guilds[0].value, extra: ["<b>", 9, 99, 290_000] })).toBe(name);
    expect(await enter()).toBeNull();
    // The bots answer only after a while: right after the application the player is still without
    // a guild, 61 seconds later he is a member.
    clock.now += 61_000;
    // his page learns it by itself
    const known = { mail: 0, union: 0, rank: 0 };
    // The page says it knows of no guild, so the reply to an ordinary getstamp carries the new one
    // along.
    expect((await player.open("getstamp", { token: player.token, content: "", known })).meanwhile).toEqual({ union: guilds[0].value });
    const guild = await enter();
    expect(guild).toMatchObject({ union_id: guilds[0].value, unionname: name, applyNum: 0 });
    expect(guild.members.find((one: Member) => one.uid === player.uid)).toMatchObject({
        nickname: "刘备",
        level: 3,
        battlerate: 290_000,
        extra: "[401]",
    });
    expect((await player.enter()).union_id).toBe(guild.union_id);

    // the second one is sent twice, as after a lost reply
    for (const [once, exp] of Object.entries({ first: 100, second: 200, "second ": 200, third: 300 })) {
        // "second " is trimmed to the same mark as "second", so the repetition is answered with
        // 200 again and not counted twice. Three gifts of 100 make 300.
        const { content } = await player.open("union_donate", { token: player.token, content: 1, once: once.trim() });
        expect(content).toEqual({ type: 0, data: exp });
    }
    // Without a mark this is a new gift, the fourth of the day, and it is refused.
    expect(await player.send("union_donate", 1)).toMatchObject({ code: 101 });

    clock.now = at(23);
    const { data: war } = await player.get("union_farwar_enter");
    expect(war.finish.length).toBeGreaterThan(1);
    // the bots leave him the easiest
    const stage = 1;
    expect(war.finish).not.toContain(stage);
    // A win without a start before it does not count.
    expect((await player.get("union_farwar_win", stage)).data.finish).not.toContain(stage);
    await player.get("union_farwar_start", stage);
    // Stages are numbered from 1, but the list of locks begins at 0.
    const lock = async (route: string, content: unknown) => (await player.get(route, content)).data.lock[stage - 1];
    // Finishing another stage leaves the lock in place, with the uid of its holder in it. Only
    // finishing the locked stage itself empties the entry.
    expect(await lock("union_farwar_finish", stage + 1)).toBe(String(player.uid));
    expect(await lock("union_farwar_finish", stage)).toBe("");
    await player.get("union_farwar_start", stage);
    // leaving the battle without a result unlocks the stage
    expect(await lock("union_farwar_enter", "")).toBe("");
    await player.get("union_farwar_start", stage);
    // The win is sent twice, and the second one must be answered like the first, though the battle
    // is over by then. After that the stage cannot be started again.
    for (let i = 0; i < 2; i++) expect((await player.get("union_farwar_win", stage)).data.finish).toContain(stage);
    expect(await player.send("union_farwar_start", stage)).toMatchObject({ code: 101 });
    // At 7:00 the next morning all stages are open again.
    clock.now = at(7, 11);
    expect((await player.get("union_farwar_enter")).data.finish).toEqual([]);
});

test("ranks decide who may do what, and founding cannot fail after the check", async () => {
    const { url } = await startServer();
    const names = ["孙坚", "孙策", "孙权", "周瑜"];
    const [leader, deputy, member, guest] = await Promise.all(names.map((name, i) => new Player(url, name).create(`wu-lord${i}`)));
    await leader.get("union_checkcreate", "江南");
    // Checking a name reserves it, and each player holds one at a time: with this second check
    // "江南" becomes free for the guest, while "江东" is now refused to him.
    await leader.get("union_checkcreate", "江东");
    await guest.get("union_checkcreate", "江南");
    expect(await guest.send("union_checkcreate", "江东")).toMatchObject({ code: 101 });
    // The founding is sent twice, as a repeated request would be, and must not fail or leave a
    // second guild.
    for (let i = 0; i < 2; i++) await leader.get("union_create", { unionname: "江东", nickname: "孙坚" });
    const { union_id: unionID } = await leader.get("union_enter", { br: 1, extra: "[401]" });
    for (const one of [deputy, member, guest]) await one.get("union_addapply", { unionID, extra: [one.name, 0, 1, 5] });
    // An extra that is no JSON must not keep the leader from entering his guild.
    expect((await leader.get("union_enter", { br: 1, extra: "<" })).applyNum).toBe(3);
    expect((await leader.get("union_getapply")).data.map((text: string) => JSON.parse(text)[0])).toContain("孙策");
    for (const one of [deputy, member])
        expect((await leader.get("union_agreeapply", one.uid)).data).toMatchObject({ uid: one.uid, level: 3 });
    await leader.get("union_hire", deputy.uid);

    const chat = await leader.chat();
    // Channel 2 is that of the guild, and the text is the fourth value of a line. The guest has
    // applied but is no member, so he hears nothing.
    chat.say("socket.chat", [2, 0, "", "今晚八点", 0, 0]);
    await chat.next("broadcast.chat");
    const heard = async (one: Player) => (await one.get("chat_open")).list.map((line: ChatRecord) => line.content[3]);
    expect([await heard(member), await heard(guest)]).toEqual([["今晚八点"], []]);

    // The rows run in order and build on each other. Type 0 means done, 1 that the player has no
    // guild, and 2 that his rank does not allow it. So the deputy may write a notice until he is
    // fired, and after the cession the old leader can no longer kick the member, but the deputy
    // can.
    const cases: [Player, string, unknown, number][] = [
        [guest, "union_notice", "hi", 1],
        [member, "union_notice", "hi", 2],
        [member, "union_kick", deputy.uid, 2],
        [deputy, "union_kick", leader.uid, 2],
        [deputy, "union_cession", deputy.uid, 2],
        [deputy, "union_dismiss", "", 2],
        [leader, "union_quit", "", 2],
        [deputy, "union_refuseapply", guest.uid, 0],
        [deputy, "union_notice", "开会<b>", 0],
        [leader, "union_fire", deputy.uid, 0],
        [deputy, "union_notice", "hi", 2],
        [leader, "union_hire", deputy.uid, 0],
        [leader, "union_cession", deputy.uid, 0],
        [leader, "union_kick", member.uid, 2],
        [deputy, "union_kick", member.uid, 0],
        [member, "union_getmember", "", 1],
        [deputy, "union_dismiss", "", 0],
        [leader, "union_getlog", "", 1],
    ];
    for (const [player, route, content, type] of cases)
        expect((await player.get(route, content)).type, `${player.name} ${route}`).toBe(type);
    expect(await leader.get("union_enter", { br: 1, extra: "[401]" })).toBeNull();

    // a new guild, which has to be paid for again
    await deputy.get("union_create", { unionname: "江东", nickname: "孙策" });
    expect(await deputy.get("union_enter", { br: 1, extra: "[401]" })).toMatchObject({ unionname: "江东", unpaid: true });
    // He saves his game and dissolves the guild before founding another. The new one is unpaid
    // again, whatever became of the first.
    await deputy.get("savestore", deputy.save());
    await deputy.get("union_dismiss");
    await deputy.get("union_create", { unionname: "江北", nickname: "孙策" });
    expect(await deputy.get("union_enter", { br: 1, extra: "[401]" })).toMatchObject({ unionname: "江北", unpaid: true });
});

test("whoever comes is taken in by a guild of the town, however many there are", async () => {
    const { url, clock } = await startServer();
    const joined = new Map<string, number>();
    for (let i = 0; i < 14; i++) {
        const player = await new Player(url, `路人${i}`).create(`comer-${100 + i}`);
        const [{ value: unionID }] = await player.get("union_getlist");
        await player.get("union_addapply", { unionID, extra: [] });
        clock.now += 61_000;
        const { unionname, members } = await player.get("union_enter", { br: 1, extra: "[401]" });
        // Each guild keeps the count seen by its latest newcomer. Fourteen players who all take
        // the first guild on their list end up in more than three guilds, none with over six
        // members.
        joined.set(unionname, members.length);
    }
    expect(joined.size).toBeGreaterThan(3);
    expect(Math.max(...joined.values())).toBeLessThanOrEqual(6);
});

test("a page that says what it knows is told what is new, and its player counts as online", async () => {
    const { url, clock, staff } = await withStaff();
    const [liu, guan] = await Promise.all(["刘备", "关羽"].map((name, i) => new Player(url, name).create(`online-${i}`)));
    // Without known the field is undefined and drops out of the request, as with a page that does
    // not say what it knows. A rank of 0 is filled in where the test names none.
    const news = async (known: object | undefined, route = "getstamp", content: unknown = "") =>
        (await liu.open(route, { token: liu.token, content, known: known && { rank: 0, ...known } })).meanwhile;
    const write = (title: string, uidList: number[]) =>
        staff.get("gm_add_person_mail", { sid: 1, uid: uidList[0], title, content: "收好", append: "1001&5" });
    await write("一", [liu.uid]);
    await write("别人的", [guan.uid]);
    const {
        mail: [first],
    } = await news({ mail: 0, union: 0 });
    // Nothing is told to a page that knows the latest letter, nor to one that says nothing. The
    // letter to the other player does not show up either.
    expect([first.title, await news({ mail: first.id, union: 0 }), await news(undefined)]).toEqual(["一", undefined, undefined]);
    await write("二", [liu.uid]);
    // The news comes with any such request, here with a save, and holds only letters after the
    // known one.
    expect(await news({ mail: first.id, union: 0 }, "savestore", liu.save())).toMatchObject({ mail: [{ title: "二" }] });
    // Three letters were written in a row, and the second went to the other player, so his own
    // latest is two numbers after the first.
    const known = { mail: first.id + 2, union: 0 };

    await guan.get("union_create", { unionname: "桃园", nickname: "" });
    const enter = () => guan.get("union_enter", { br: 1, extra: "[401]" });
    const { union_id: unionID } = await enter();
    await liu.get("union_addapply", { unionID, extra: [] });
    await guan.get("union_agreeapply", liu.uid);
    expect(await news(known)).toEqual({ union: unionID });
    clock.now += 3_600_000;
    expect(await news({ ...known, union: unionID })).toBeUndefined();
    // A page that names rank 2 learns that it is 3 now. With 0, as in the line before, no rank is
    // told.
    expect(await news({ ...known, union: unionID, rank: 2 })).toEqual({ rank: 3 });
    const seen = (await enter()).members.map((member: { time: string }) => member.time);
    // Liu has not opened the guild at all in this hour; his getstamp alone makes him count as
    // present.
    expect(seen).toEqual([dateText(clock.now), dateText(clock.now)]);
    await guan.get("union_kick", liu.uid);
    expect(await news({ ...known, union: unionID })).toEqual({ union: 0 });
});

test("busy guilds do not push out what a quiet one has said, and a crowd takes turns", async () => {
    const { url, clock } = await startServer();
    const [busy, quiet] = await Promise.all(
        ["曹操", "刘备"].map(async (name, i) => {
            const player = await new Player(url, name).create(`leader-${i}`);
            await player.get("union_create", { unionname: `${name}的军团`, nickname: "" });
            const chat = await player.chat();
            return {
                player,
                say: async (text: string, channel = 2) => {
                    // Twenty seconds between lines keep a speaker clear of the rate limit. Waiting
                    // for his own line to come back keeps the order.
                    clock.now += 20_000;
                    chat.say("socket.chat", [channel, 0, "", text, 0, 0]);
                    await chat.next("broadcast.chat");
                },
            };
        }),
    );
    await quiet.say("有人吗");
    for (let i = 0; i < 60; i++) await busy.say(`第${i}句`);
    const heard = async ({ player }: typeof busy) => (await player.get("chat_open")).list.map((line: ChatRecord) => line.content[3]);
    expect(await heard(quiet)).toEqual(["有人吗"]);
    expect((await heard(busy)).at(-1)).toBe("第59句");

    const join = (count: number, name: string) =>
        Promise.all(Array.from({ length: count }, async (_, i) => (await new Player(url, name + i).create(`${name}-${100 + i}`)).chat()));
    const shout = async (crowd: Awaited<ReturnType<typeof join>>, refused: number) => {
        for (const { say } of crowd) say("socket.chat", [0, 0, "", "我先说", 0, 0]);
        // Frames are collected from the start of each connection, so the number covers all
        // refusals this crowd has received.
        const errors = () => crowd.flatMap(({ frames }) => frames).filter(({ route }) => route === "socket.error101");
        await expect.poll(errors).toHaveLength(refused);
    };
    const known = await join(16, "known");
    clock.now += 24 * 3_600_000;
    // lords who came today leave the others half of the places
    await shout(await join(20, "fresh"), 5);
    // No time has passed since the newcomers spoke: 15 of those 20 got through, and now 15 of
    // these 16 do, 30 lines in one moment.
    await shout(known, 1);
    // Twenty seconds later the common channel takes lines again.
    await quiet.say("轮到我", 0);
});

test("a chat that never stops talking is closed", async () => {
    const { url } = await startServer();
    const { socket } = await (await new Player(url).create("ponger-1")).chat();
    // Pings carry no chat line, so the limit on lines would not stop them; the connection itself
    // must be closed.
    for (let i = 0; i < 200; i++) socket.ping();
    await expect.poll(() => socket.readyState).toBe(socket.CLOSED);
});

test("friends talk, and lines wait for those who are away", async () => {
    const { url, clock } = await startServer({ words: ["脏话"] });
    const [liu, guan, cao] = await Promise.all(["刘备", "关羽", "曹操"].map((name, i) => new Player(url, name).create(`talker-${i}`)));
    const chat = await liu.chat();
    // The socket is registered a little after it opens, hence the polling.
    await expect.poll(() => liu.get("chat_online")).toBe(1);
    await guan.get("friend_addapply", { oppoUid: liu.uid, nickname: "皇帝", level: 99, vip: 9 });
    await chat.next("broadcast.apply");
    // The false name, level and vip from the application are replaced by what the server knows of
    // the player.
    expect((await liu.get("friend_apply_get")).map((text: string) => JSON.parse(text))).toEqual([
        { uid: guan.uid, nickname: "关羽", level: 30, vip: 2, time: clock.now / 1000 },
    ]);
    await liu.get("friend_apply_agree", guan.uid);
    // Status 0 is a friend who is away, 1 one who is online, and -1 one who is no longer a friend.
    expect(await liu.get("friend_get_list")).toEqual([{ uid: guan.uid, nickname: "关羽", status: 0 }]);
    expect(await chat.next("broadcast.chatstatus")).toEqual({ uid: guan.uid, status: 0 });

    chat.say("socket.chat", [1, guan.uid, "假名", "二弟<b>", 99, 9]);
    // Name, level and vip are the server's own again, and angle brackets become wide ones, so that
    // the text cannot act as markup.
    const line = { sid: 1, uid: liu.uid, time: "2026-05-10 12:00:00", content: [1, guan.uid, "刘备", "二弟＜b＞", 30, 2] };
    expect(await chat.next("broadcast.chat")).toEqual(line);
    const other = await guan.chat();
    expect(await chat.next("broadcast.chatstatus")).toEqual({ uid: guan.uid, status: 1 });
    // He was offline when the line was sent, so it waits in friendCache. Marking another player's
    // lines as read leaves it there; only marking the sender's removes it.
    expect((await guan.get("chat_open")).friendCache.map((text: string) => JSON.parse(text))).toEqual([line]);
    other.say("socket.read", cao.uid);
    expect((await guan.get("chat_open")).friendCache).toHaveLength(1);
    other.say("socket.read", liu.uid);
    await expect.poll(async () => (await guan.get("chat_open")).friendCache).toBeUndefined();

    // In turn: a player who is no friend, a guild channel without a guild, a banned word split by
    // a space, 31 characters, nothing visible, and two contents of the wrong shape.
    for (const content of [
        [1, cao.uid, "", "喂", 1, 1],
        [2, 0, "", "喂", 1, 1],
        [0, 0, "", "脏 话", 1, 1],
        [0, 0, "", "长".repeat(31), 1, 1],
        [0, 0, "", "\u200b\n\u3164", 1, 1],
        "x",
        [7],
    ]) {
        chat.say("socket.chat", content);
        expect(await chat.next("socket.error101")).toMatch(/\p{Script=Han}/u);
        // Without this step a refusal could come from the rate limit instead of the content.
        clock.now += 20_000;
    }
    // The line breaks and the character that turns the writing direction shrink to one space: "大家
    // 好".
    chat.say("socket.chat", [0, 0, "", "大家\n\n\n\u202e好", 1, 1]);
    for (const one of [chat, other]) expect(await one.next("broadcast.chat")).toMatchObject({ content: [0, 0, "刘备", "大家 好", 30, 2] });
    chat.say("socket.chat", [0, 0, "", "又是我", 1, 1]);
    expect(await chat.next("socket.error101")).toContain("频繁");
    // The third player finds only the public line, neither the private one nor any that was
    // refused.
    expect((await cao.get("chat_open")).list).toHaveLength(1);

    // the rate limit applies to the player, not to the connection
    const again = await liu.chat();
    again.say("socket.chat", [0, 0, "", "换条线", 1, 1]);
    expect(await again.next("socket.error101")).toContain("频繁");

    await guan.get("friend_remove", liu.uid);
    expect(await again.next("broadcast.chatstatus")).toEqual({ uid: guan.uid, status: -1 });
    await guan.get("friend_addapply", { oppoUid: liu.uid });
    await liu.get("friend_apply_agree", guan.uid);
    // The status is 1 at once, because his connection has stayed open through the removal.
    expect(await again.next("broadcast.chatstatus")).toEqual({ uid: guan.uid, status: 1 });

    // A frame that cannot be read must not end the connection, which still has to receive the next
    // status.
    again.socket.send("%%%");
    // Terminating skips the closing handshake, as when a line breaks, and friends must still see
    // him leave.
    other.socket.terminate();
    expect(await again.next("broadcast.chatstatus")).toEqual({ uid: guan.uid, status: 0 });
    const stranger = await cao.chat("no such token");
    expect(await stranger.next("socket.error100")).toContain("登录");
});

test("whoever has too many friends is told from whoever asks him", async () => {
    const file = temporaryFile();
    const { url } = await startServer({}, file);
    const [liu, guan] = await Promise.all(["刘备", "关羽"].map((name, i) => new Player(url, name).create(`friendly-${i}`)));
    await guan.get("friend_addapply", { oppoUid: liu.uid });
    // The rounds add up: first only the one who asks has 50 friends, then both do, and the
    // player's own full list is what he is told of.
    for (const [{ uid }, content] of [
        [guan, "他的好友满了，晚点再加。"],
        [liu, "好友满了，先删一位。"],
    ] as const) {
        // The rows are written through a second Store on the server's file, which is faster than
        // making 50 friendships by request and needs no accounts behind the numbers.
        const store = new Store(file);
        await store.write(() => {
            for (let other = 1; other <= 50; other++) store.run("INSERT INTO friend(sid, a, b) VALUES(1, ?, ?)", uid, other);
        });
        store.close();
        expect(await liu.send("friend_apply_agree", guan.uid)).toMatchObject({ code: 101, content });
    }
});
