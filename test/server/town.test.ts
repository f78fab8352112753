/*
 * Checks the boards, arenas, boss and regional score as a player meets them, from submission to
 * the rank, rival or reward that comes back. Each test starts a server in memory and moves its
 * clock by hand, since the hour decides what is open and the day decides what starts afresh. Times
 * are written as hour, day and minute. Scores and `extra` come from the client, so much of the
 * work is comparing what was claimed with what the server lets stand. The servers run in this
 * process, which lets one test spy on a model class.
 */
import { afterAll, expect, test, vi } from "vitest";
import type { Entry } from "../../server/boards/boards";
import { type LordRecord, LordVO } from "../../src/model/lord/LordVO";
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
    // The draw is repeated, so that one lucky set of rivals doesn't hide a bad one.
    for (let draw = 0; draw < 5; draw++) {
        const rivals = await player.get("duel_get_rival");
        expect(new Set(rivals.map((rival: Entry) => rival.value)).size).toBe(5);
        for (const { value, extra } of rivals as Entry[]) {
            expect(value).not.toBe(player.uid);
            const [name, skin, stance, main, second, time, paid, level] = JSON.parse(extra);
            // The last two slots before the level are blank for rivals as well, so they can't be
            // told from players by them.
            expect([name.length > 1, skin > 0, stance.split("&").length, time, paid]).toEqual([true, true, 4, "", ""]);
            expect(Math.abs(level - 30)).toBeLessThan(15);
            const lord: LordRecord = JSON.parse(await player.get("getplayerlord", value));
            const owned = lord.hero.map(([[id]]) => id);
            expect(new Set(owned).size).toBe(owned.length);
            // Both teams are lists parted by "|", whose items begin with the hero's number, and
            // `parseInt` stops at the first sign that is no digit. Empty places are dropped first,
            // as they would turn into NaN.
            const team = [main, second].flatMap((text: string) =>
                text
                    .split("|")
                    .filter(Boolean)
                    .map(hero => Number.parseInt(hero, 10)),
            );
            expect(team.length).toBeGreaterThan(4);
            // The team shown on the board and the lord loaded for the fight come from two calls; a
            // hero in one but not in the other would make the fight differ from what was shown.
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
        const solo = { index: 8, score: 1000, isOver: 1, pageNum: 20, extra: JSON.stringify([name, 50, 1, [405, 408, 410]]) };
        const { rankNum } = await player.get("ranksubmit", solo);
        for (let i = 0; i < 5; i++) {
            const { value, extra } = await player.get("rank_get_opponent", { index: 8, rankNum });
            const lord: LordRecord = JSON.parse(await player.get("getplayerlord", value));
            // The margin grows with the level: less than 3.25 for a newcomer at level 1, less than
            // 43 for a veteran at 160.
            expect(Math.abs(lord.base[0] - level)).toBeLessThan(3 + level * 0.25);
            for (const id of JSON.parse(extra)[3]) expect(lord.hero.map(([[own]]) => own)).toContain(id);
        }
        const record = `1&0&2&${level > 1 ? 8 : 1}&100&15&3&4&7&1.75&1.5&100`;
        await player.get("ranksubmit", { index: 3, score: 1000, isOver: 1, pageNum: 50, extra: JSON.stringify([name, 50, 1, record]) });
        const banned = (await player.get("bird_get_ban")).split("&");
        expect(banned).toHaveLength(2);
        // Asked with `rankNum` 0, as someone without a place would, the server still has to find
        // an opponent, and it must not be the player himself.
        const { value, extra } = await player.get("rank_get_opponent", { index: 3, rankNum: 0 });
        const bird = JSON.parse(extra)[3].split("&");
        expect(value).not.toBe(player.uid);
        expect(bird).toHaveLength(12);
        expect(banned).not.toContain(bird[0]);
        // `replace` with a string changes the first match only, so just the leading 1 becomes 99
        // and the other fields stay valid. A bird that doesn't exist gets no place.
        const unknown = JSON.stringify([name, 50, 1, record.replace("1", "99")]);
        expect((await player.get("ranksubmit", { index: 3, score: 1000, isOver: 1, pageNum: 50, extra: unknown })).rankNum).toBe(0);
    }
});

test("boards keep what they should: the better score, the own name, nobody's money", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("boards-1");
    // The default carries what must not reach others: a false name with markup in it and two
    // filled slots at the end. The answer has the player's own name and blanks there.
    const rating = (score: number, extra: unknown = ["<b>假名", 30, 1000, 401, "3天", 648]) =>
        player.send("ranksubmit", { index: 0, score, isOver: 0, pageNum: 50, extra: JSON.stringify(extra) });
    const own = (answer: Answer) => answer.content.arr.find((entry: Entry) => entry.value === player.uid);
    expect(own(await rating(9_000_000))).toEqual({ value: player.uid, score: 9_000_000, extra: '["刘备",30,1000,401,"",""]' });
    expect(own(await rating(5))).toMatchObject({ score: 9_000_000 });
    expect((await rating(9_000_001)).content.rankNum).toBe(1);
    // Text, a list too short, wrong types and a plain object are refused outright, before the high
    // score can count.
    for (const extra of ["text", [1], ["a", "b", "c", "d", "e", "f"], { 0: 1 }])
        expect(await rating(1e9, extra)).toMatchObject({ code: 101 });
    // `null` doesn't trigger the default value, so the string "null" is really sent. It brings
    // rank 0 even though he stood first a moment ago.
    expect((await rating(0, null)).content.rankNum).toBe(0);

    clock.now = at(9);
    expect((await player.get("duel_enter", player.duel(900))).arr.find((entry: Entry) => entry.value === player.uid).score).toBe(100);
    clock.now = at(9, 11);
    // On the next day the entry of the 10th no longer gives him a place.
    expect((await player.get("ranksubmit", { ...player.duel(0), extra: "null" })).rankNum).toBe(0);
});

test("the day's duel is paid once, by mail, also when nobody asked for a day", async () => {
    const { url, clock, server } = await startServer();
    const player = await new Player(url).create("payday-1");
    await server.pass();
    clock.now = at(15);
    await player.get("duel_enter", player.duel(100));
    await player.get("duel_get_rival");
    await player.get("duel_enter", player.duel(400));
    // No `pass` runs between the two days, so the 10th is still unpaid when the first entry of the
    // 11th arrives.
    clock.now = at(20, 11);
    await player.get("duel_enter", player.duel(1));
    clock.now = at(21, 11);
    await player.get("duel_enter", player.duel(9000));
    clock.now = at(22, 11);
    for (let round = 0; round < 3; round++) await server.pass();
    // Picks the duel's letters by their title, since other boards may send rewards too.
    const duels = (await player.enter()).mail.filter((mail: { title: string }) => mail.title.includes("对决"));
    // By tables.ts a first place earns 1001&100 and places 2 to 50 earn 1001&50. Two days give two
    // letters; neither the second entry of a day nor the three passes may add one.
    expect(duels.map((mail: { append: string }) => mail.append)).toEqual(["1001&50", "1001&100"]);
});

test("nobody stands first with a number that no one can reach", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("braggart");
    // Returns the player's score and his `extra` without the name, or undefined if he isn't on the
    // board.
    const claim = async (index: number, extra: unknown[], score = 1e300) => {
        const { arr } = await player.get("ranksubmit", { index, score, isOver: 0, pageNum: 100, extra: JSON.stringify(extra) });
        const own: Entry | undefined = arr.find((entry: Entry) => entry.value === player.uid);
        return own && [own.score, ...JSON.parse(own.extra).slice(1)];
    };
    const most = { level: 170, rating: 954_800, floors: 120 };
    // Score and slots are cut down separately: level 1e9 to 170, rating 1e300 to 954,800, and the
    // score to ten times that, 9,548,000. Slots within reach, like the 5s in the next claims, stay
    // as they are.
    expect(await claim(0, ["", 1e9, 1e300, 401, "", ""])).toEqual([10 * most.rating, most.level, most.rating, 401, "", ""]);
    expect(await claim(6, ["", 5, 5, 401, 1e9, "", ""])).toEqual([12_009_548, 5, 5, 401, most.floors, "", ""]);
    expect(await claim(4, ["", 5, 401, 1e9])).toEqual([300_954_800, 5, 401, 30]);

    clock.now = at(19);
    // On this board a claim alone gives no place. Once a blow of 250,000 is recorded, that damage
    // is the score, and the 1e300 claimed is ignored.
    expect(await claim(2, ["", 5, "", ""])).toBeUndefined();
    await player.get("boss_battle_start");
    clock.now = at(19, 10, 2);
    await player.get("boss_battle_end", 250_000);
    expect(await claim(2, ["", 5, "", ""])).toEqual([250_000, 5, "", ""]);

    clock.now = at(13, 11);
    const duel = async (score: number) => {
        const { arr } = await player.get("duel_enter", { ...player.duel(score), pageNum: 100 });
        return arr.find((entry: Entry) => entry.value === player.uid).score;
    };
    // Without a rival drawn he can't have won, so 9000 is cut to the starting 100.
    expect(await duel(9000)).toBe(100);
    // five rivals, whom he can beat once each
    const [{ score: best }] = (await player.get("duel_enter", player.duel(100))).arr;
    for (let i = 0; i < 3; i++) await player.get("duel_get_rival");
    expect(await duel(best + 40)).toBe(best + 40);
    // Four more wins of 70 are all that is left to him. If the best had 120, he would stand at 160
    // and then at 440, and repeating the claim would not lift him further.
    for (let i = 0; i < 3; i++) expect(await duel(9000)).toBe(best + 40 + 4 * 70);
});

test("a lord who has grown since is shown as he fights, in both arenas", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("grower-1", 20);
    const rival = await new Player(url, "曹操").create("watcher1");
    clock.now = at(12, 11);
    const team = async () => {
        // The rival asks with an entry of his own and a page of 100 rows, so the grown player is
        // seen through another's eyes.
        const { arr } = await rival.get("duel_enter", { ...rival.duel(100), pageNum: 100 });
        return JSON.parse(arr.find((entry: Entry) => entry.value === player.uid).extra)[3];
    };
    await player.get("duel_enter", player.duel(100));
    const weak = await team();
    await player.get("savestore", player.save(39));
    // The spy sits on the setter of the prototype and lets it work as before, so it counts loads
    // for any lord in this process.
    const load = vi.spyOn(LordVO.prototype, "loadData", "set");
    for (let i = 0; i < 5; i++) await player.get("duel_enter", player.duel(100));
    // Five entries after one new save cost a single load: what was worked out for the first is
    // used again for the others.
    expect(load).toHaveBeenCalledTimes(1);
    load.mockRestore();
    await player.get("ranksubmit", { index: 8, score: 1000, isOver: 1, pageNum: 20, extra: JSON.stringify(["", 50, 1, [401]]) });
    // The ladder entry named only hero 401 and no levels, yet the lord handed out is at 39, taken
    // from the latest save.
    expect(JSON.parse(await rival.get("getplayerlord", player.uid)).hero[0][0][1]).toBe(39);
    expect(await team()).not.toBe(weak);
});

test("the boss takes each blow once and falls by the evening's end", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("boss-one");
    expect(await player.get("boss_get_status")).toBe(1_000_000);
    expect(await player.send("boss_battle_start")).toMatchObject({ code: 101 });
    clock.now = at(19);
    expect(await player.get("boss_battle_start")).toBe(0);
    // None of these is a blow that can be believed: too large, negative, a string or nothing at
    // all. The boss keeps its full 1,000,000.
    for (const damage of [1e300, -5, "9", null]) await player.get("boss_battle_end", damage);
    expect(await player.get("boss_get_status")).toBe(1_000_000);
    await player.get("boss_battle_start");
    clock.now = at(19, 10, 2);
    // Read after the clock has moved, because the boss also weakens as the evening passes; an
    // earlier reading would mix that loss with the blow's.
    const before = await player.get("boss_get_status");
    // One start allows one blow, so a result sent three times takes off 250,000 and not 750,000.
    for (let i = 0; i < 3; i++) await player.get("boss_battle_end", 250_000);
    expect(await player.get("boss_get_status")).toBe(before - 250_000);
    clock.now = at(20, 10, 55);
    // Players have dealt only a quarter of its strength, but by 20:55 the boss is down, which the
    // start reports as 1. The next morning it is whole again.
    expect(await player.get("boss_battle_start")).toBe(1);
    clock.now = at(8, 11);
    expect(await player.get("boss_get_status")).toBe(1_000_000);
});

test("a closed board stands still, but for a new name", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("evening1");
    clock.now = at(20, 10, 9);
    // Looking at the ladder also submits an entry, so the call after closing tests a late
    // submission too. The name is kept for the player's own row alone; other rows carry `false`
    // there.
    const ladder = async () => {
        const extra = JSON.stringify(["", 50, 1, [401]]);
        const { arr } = await player.get("ranksubmit", { index: 8, score: 1000, isOver: 1, pageNum: 100, extra });
        return arr.map(({ value, score, extra }: Entry) => [value, score, value === player.uid && JSON.parse(extra)[0]]);
    };
    const before = await ladder();
    clock.now = at(23);
    expect(await ladder()).toEqual(before);
    await player.get("rename", "刘皇叔");
    // `name &&` leaves the `false` of the other rows alone, so places and scores must be equal
    // throughout and only his name may differ.
    expect(await ladder()).toEqual(before.map(([value, score, name]: unknown[]) => [value, score, name && "刘皇叔"]));
});

test("sheep count once a day for a region that exists", async () => {
    const { url, clock } = await startServer();
    const player = await new Player(url).create("sheep-01");
    // The regions may hold points already, so the test compares with the first reading instead of
    // with zero.
    const score = async () => (await player.get("sheep_get_rank")).find((row: { value: string }) => row.value === "2").score;
    const before = await score();
    expect(await player.send("sheep_add_score", { score: 50, value: "9" })).toMatchObject({ code: 101 });
    // The second call on the same day is answered but adds nothing: 50 and not 100. After midnight
    // he counts again, and his 5 go on top of the 50.
    for (let i = 0; i < 2; i++) await player.get("sheep_add_score", { score: 50, value: "2" });
    expect(await score()).toBe(before + 50);
    clock.now = at(1, 11);
    await player.get("sheep_add_score", { score: 5, value: "2" });
    expect(await score()).toBe(before + 55);
});
