import { afterAll, expect, test } from "vitest";
import type { Entry } from "../../server/boards";
import type { LordRecord } from "../../src/model/lord/LordVO";
import { type Answer, at, Player } from "./Player";
import { startServer, stopServers } from "./start";

afterAll(stopServers);

test("a lone player meets five fair rivals whose lords can be loaded", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("lone-one", 30);
    clock.now = at(13);
    const { rankNum, arr } = await player.get("duel_enter", player.duel(140));
    expect(rankNum).toBeGreaterThan(0);
    expect(arr).toHaveLength(10);
    for (let draw = 0; draw < 5; draw++) {
        const rivals = await player.get("duel_get_rival");
        expect(new Set(rivals.map((rival: Entry) => rival.value)).size).toBe(5);
        for (const { value, extra } of rivals as Entry[]) {
            expect(value).not.toBe(player.uid);
            const [name, skin, stance, main, second, time, paid, level] = JSON.parse(extra);
            expect([name.length > 1, skin > 0, stance.split("&").length, time, paid]).toEqual([true, true, 4, "", ""]);
            expect(Math.abs(level - 30)).toBeLessThan(15);
            const lord: LordRecord = JSON.parse(await player.get("getplayerlord", value));
            const owned = lord.hero.map(([[id]]) => id);
            expect(new Set(owned).size).toBe(owned.length);
            const team = [main, second].flatMap((text: string) =>
                text
                    .split("|")
                    .filter(Boolean)
                    .map(hero => Number.parseInt(hero, 10)),
            );
            expect(team.length).toBeGreaterThan(4);
            for (const id of team) expect(owned).toContain(id);
        }
    }
});

test("ladder and bird arena always find somebody near", async () => {
    const { url } = await startServer();
    for (const [name, level] of [
        ["newcomer", 1],
        ["veteran1", 160],
    ] as const) {
        const player = await new Player(url, name).create(name, level);
        const solo = { index: 8, score: 1000, isOver: 1, pageNum: 20, extra: JSON.stringify([name, 50, 1, [401, 402, 403]]) };
        const { rankNum } = await player.get("ranksubmit", solo);
        for (let i = 0; i < 5; i++) {
            const { value, extra } = await player.get("rank_get_opponent", { index: 8, rankNum });
            const lord: LordRecord = JSON.parse(await player.get("getplayerlord", value));
            expect(Math.abs(lord.base[0] - level)).toBeLessThan(3 + level * 0.25);
            for (const id of JSON.parse(extra)[3]) expect(lord.hero.map(([[own]]) => own)).toContain(id);
        }
        const record = `1&0&2&${level > 1 ? 8 : 1}&100&15&3&4&7&1.75&1.5&100`;
        await player.get("ranksubmit", { index: 3, score: 1000, isOver: 1, pageNum: 50, extra: JSON.stringify([name, 50, 1, record]) });
        const banned = (await player.get("bird_get_ban")).split("&");
        expect(banned).toHaveLength(2);
        const { value, extra } = await player.get("rank_get_opponent", { index: 3, rankNum: 0 });
        const bird = JSON.parse(extra)[3].split("&");
        expect(value).not.toBe(player.uid);
        expect(bird).toHaveLength(12);
        expect(banned).not.toContain(bird[0]);
    }
});

test("boards keep what they should: the better score, the own name, nobody's money", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("boards-1");
    const rating = (score: number, extra: unknown = ["<b>假名", 30, 1000, 401, "3天", 648]) =>
        player.send("ranksubmit", { index: 0, score, isOver: 0, pageNum: 50, extra: JSON.stringify(extra) });
    const own = (answer: Answer) => answer.content.arr.find((entry: Entry) => entry.value === player.uid);
    expect(own(await rating(9_000_000))).toEqual({ value: player.uid, score: 9_000_000, extra: '["刘备",30,1000,401,"",""]' });
    expect(own(await rating(5))).toMatchObject({ score: 9_000_000 });
    expect((await rating(9_000_001)).content.rankNum).toBe(1);
    for (const extra of ["text", [1], ["a", "b", "c", "d", "e", "f"], { 0: 1 }])
        expect(await rating(1e9, extra)).toMatchObject({ code: 101 });
    expect((await rating(0, null)).content.rankNum).toBe(0);

    clock.now = at(9);
    expect((await player.get("duel_enter", player.duel(900))).arr.find((entry: Entry) => entry.value === player.uid).score).toBe(100);
    clock.now = at(9, 11);
    expect((await player.get("ranksubmit", { ...player.duel(0), extra: "null" })).rankNum).toBe(0);
});

test("the day's duel is paid once, by mail, also when nobody asked for a day", async () => {
    const { url, clock, server } = await startServer();
    const player = await new Player(url).create("payday-1");
    await server.pass();
    clock.now = at(15);
    await player.get("duel_enter", player.duel(5000));
    clock.now = at(20, 11);
    await player.get("duel_enter", player.duel(1));
    clock.now = at(21, 11);
    await player.get("duel_enter", player.duel(9000));
    clock.now = at(22, 11);
    for (let round = 0; round < 3; round++) await server.pass();
    const duels = (await player.enter()).mail.filter((mail: { title: string }) => mail.title.includes("对决"));
    expect(duels.map((mail: { append: string }) => mail.append)).toEqual(["1001&50", "1001&100"]);
});

test("the boss takes each blow once and falls by the evening's end", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("boss-one");
    expect(await player.get("boss_get_status")).toBe(1_000_000);
    expect(await player.send("boss_battle_start")).toMatchObject({ code: 101 });
    clock.now = at(19);
    expect(await player.get("boss_battle_start")).toBe(0);
    for (const damage of [1e300, -5, "9", null]) await player.get("boss_battle_end", damage);
    expect(await player.get("boss_get_status")).toBe(1_000_000);
    await player.get("boss_battle_start");
    clock.now = at(19, 10, 2);
    const before = await player.get("boss_get_status");
    for (let i = 0; i < 3; i++) await player.get("boss_battle_end", 250_000);
    expect(await player.get("boss_get_status")).toBe(before - 250_000);
    clock.now = at(20, 10, 55);
    expect(await player.get("boss_battle_start")).toBe(1);
    clock.now = at(8, 11);
    expect(await player.get("boss_get_status")).toBe(1_000_000);
});

test("sheep count once a day for a region that exists", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("sheep-01");
    const score = async () => (await player.get("sheep_get_rank")).find((row: { value: string }) => row.value === "2").score;
    const before = await score();
    expect(await player.send("sheep_add_score", { score: 50, value: "9" })).toMatchObject({ code: 101 });
    for (let i = 0; i < 2; i++) await player.get("sheep_add_score", { score: 50, value: "2" });
    expect(await score()).toBe(before + 50);
    clock.now = at(1, 11);
    await player.get("sheep_add_score", { score: 5, value: "2" });
    expect(await score()).toBe(before + 55);
});
