/*
 * Plays whole evenings against a server whose clock the tests set by hand, and checks boss fights,
 * duels, boards and the prize letters that follow. Players are made by join at one time and
 * brought online at another, since the age of a lord changes how far his results count for others.
 * The tests then move the clock, send results and read boards or letters as the players see them.
 * The clock belongs to the whole server, so the order of the calls is the order of events, and
 * pass must run before letters about a closed board are read.
 */
import Database from "libsql";
import { afterAll, expect, test } from "vitest";
import type { Entry } from "../../server/boards/boards";
import { floorScore } from "../../src/net/api/scores";
import { at, Player } from "./Player";
import { startServer, stopServers, temporaryFile } from "./start";

afterAll(stopServers);

/** When those came who have had the time to reach any level. */
const LONG_AGO = at(12, -150);

type Opened = Awaited<ReturnType<typeof startServer>>;

/** Players who came at a time and are online now. */
async function join({ url, clock }: Opened, names: string[], came: number, now: number, level = 30): Promise<Player[]> {
    clock.now = came;
    const players = await Promise.all(names.map(name => new Player(url, `主公${name}`).create(name, level)));
    clock.now = now;
    for (const [i, player] of players.entries()) await (await player.login(names[i])).enter();
    return players;
}

const crowd = (count: number): string[] => Array.from({ length: count }, (_, i) => `crowd-${i}`);

/**
 * All players start at the same moment and report together two minutes later, so the clock is left
 * at start plus 120 seconds: fights begun at 19:02 end at 19:04, and the next may start at 19:05.
 * The default damage is far beyond any real fight, for tests in which the server has to limit it.
 */
async function fightBoss(players: readonly Player[], clock: Opened["clock"], start: number, damage = 1e300): Promise<void> {
    clock.now = start;
    for (const player of players) await player.get("boss_battle_start");
    clock.now += 120_000;
    for (const player of players) await player.get("boss_battle_end", damage);
}

/**
 * The score sent here does not count by itself: a claim of 1e9 without a fight gives no place, and
 * 0 takes none away. Tests can therefore send 0 just to read the board.
 */
const bossBoard = (score: number) => ({ index: 2, score, isOver: 0, pageNum: 100, extra: '["",5,"3天",648]' });
const duelPlace = async (player: Player, score: number): Promise<number> => (await player.get("duel_enter", player.duel(score))).rankNum;

/** The places in the letters about a board, the latest first. */
async function places(player: Player, title: string): Promise<number[]> {
    const letters: { title: string; content: string }[] = (await player.enter()).mail;
    // A letter with the title but without a place makes the match null and fails the test, rather
    // than being passed over. "第12名" gives 12.
    return letters.filter(letter => letter.title.includes(title)).map(({ content }) => Number(/第(\d+)名/.exec(content)![1]));
}

async function pass({ server, clock }: Opened, time: number): Promise<void> {
    clock.now = time;
    // the upkeep trusts a time that two passes have seen, and one may have been running
    for (let round = 0; round < 3; round++) await server.pass();
}

test("who closes the page on the boss's result is paid for his damage, and no later word takes it back", async () => {
    const game = await startServer();
    const [gone, other] = await join(game, ["closed-1", "honest-1"], LONG_AGO, at(18));
    await fightBoss([gone], game.clock, at(19), 250_000);
    // The other player claims 1e9 without having fought, and asks for the board on which the
    // reported fight of the first must already stand, though that one never sent a score.
    const { arr } = await other.get("ranksubmit", bossBoard(1e9));
    expect(arr.find(({ value }: Entry) => value === gone.uid)).toMatchObject({
        score: 250_000,
        extra: expect.stringContaining("主公closed-1"),
    });
    expect(arr.some(({ value }: Entry) => value === other.uid)).toBe(false);
    const { rankNum } = await gone.get("ranksubmit", bossBoard(0));
    expect(rankNum).toBeGreaterThan(0);
    await pass(game, at(21, 10, 11));
    expect(await places(gone, "首领")).toHaveLength(1);
});

test("a boss fight on a page that slept counts all evening, and not on the next", async () => {
    const game = await startServer();
    const [player] = await join(game, ["sleeper1"], LONG_AGO, at(18));
    const board = () => player.get("ranksubmit", bossBoard(0)).then(({ rankNum }) => rankNum > 0);
    game.clock.now = at(19);
    await player.get("boss_battle_start");
    // The fight began at 19:00 and its end is reported at 20:30 of the same evening, which still
    // counts.
    game.clock.now = at(20, 10, 30);
    await player.get("boss_battle_end", 250_000);
    expect(await board()).toBe(true);
    // This second fight starts on day 10 but ends after 19:00 on day 11, so it must not appear on
    // the board of the new evening.
    await player.get("boss_battle_start");
    game.clock.now = at(19, 11);
    await (await player.login("sleeper1")).enter();
    await player.get("boss_battle_end", 250_000);
    expect(await board()).toBe(false);
});

test("a report of the boss counts until ten minutes after the close", async () => {
    const game = await startServer();
    const players = await join(game, ["late-001", "late-002"], at(12), at(12));
    game.clock.now = at(20, 10, 49);
    for (const player of players) await player.get("boss_battle_start");
    // Each player reports once, the first at 21:09 and the second at 21:10. Only the first gets a
    // place, so the tenth minute is already too late.
    for (const [i, minute] of [9, 10].entries()) {
        game.clock.now = at(21, 10, minute);
        await players[i].get("boss_battle_end", 250_000);
        expect((await players[i].get("ranksubmit", bossBoard(250_000))).rankNum > 0).toBe(minute < 10);
    }
});

test("one win at noon is worth the same prize, whoever looks at the board, also when the server is off at the close", async () => {
    const game = await startServer();
    const [player] = await join(game, ["noonwin1"], LONG_AGO, at(11));
    // A win is a rise from 100 to 140 after rivals have been drawn. The first score of 100 is the
    // starting point of the day.
    const win = async (day: number) => {
        await pass(game, at(12, day));
        await duelPlace(player, 100);
        await player.get("duel_get_rival");
        expect(await duelPlace(player, 140)).toBeGreaterThan(0);
    };
    await win(10);
    await pass(game, at(21, 10, 11));
    await win(11);
    // On the second day the player looks at the board once more at 20:50, shortly before the
    // close. On the first day nobody did, and the prize must not differ.
    game.clock.now = at(20, 11, 50);
    await duelPlace(player, 140);
    await pass(game, at(21, 11, 11));
    await win(12);
    // For the third day no pass runs in the evening; the first one comes at 8:00 the next morning
    // and must still pay by the board as it stood at the close.
    await pass(game, at(8, 13));
    const paid = await places(player, "对决");
    // Comparing with three copies of the latest place checks two things at once: exactly three
    // letters came, and all name the same place.
    expect(paid).toEqual([paid[0], paid[0], paid[0]]);
    expect(paid[0]).toBeGreaterThan(10);
});

test("a rival is who was drawn, whatever he changes before the fight", async () => {
    const game = await startServer();
    const [rival] = await join(game, ["changer1"], LONG_AGO, at(13));
    // rivals are a little weaker before the first win
    const [player] = await join(game, ["drawer-1"], LONG_AGO, at(13), 35);
    for (const one of [rival, player]) await duelPlace(one, 100);
    const solo = (team: number[]) => ({ index: 8, score: 1000, isOver: 1, pageNum: 20, extra: JSON.stringify(["", 50, 1, team]) });
    await rival.get("ranksubmit", solo([401, 402, 403]));
    const { arr } = await player.get("ranksubmit", solo([401, 402, 403]));
    const drawn: Entry[] = await player.get("duel_get_rival");
    const met = drawn.find(({ extra }) => extra.includes("主公changer1"))!;
    // Taken from the board before the rival changes anything, so that it can be compared with what
    // the server shows of him later.
    const listed = arr.find(({ value }: Entry) => value === rival.uid);
    // he keeps two of ten heroes, and no one on the ladder
    const { extra, ...rest } = rival.duel(100);
    // Every hero number moves up by eight and stops at 412: 401&2 becomes 409&2, 404&2 becomes
    // 412&2, and 405&2 would be 413 but is held at 412 too.
    await rival.get("duel_enter", { ...rest, extra: extra.replaceAll(/4(\d\d)&2/g, (_, no) => `${Math.min(412, 408 + Number(no))}&2`) });
    await rival.get("ranksubmit", solo([411]));
    // The lord arrives as JSON text, and the number of a hero is the first value in the first part
    // of his record.
    const heroes = async (uid: number): Promise<number[]> =>
        JSON.parse(await player.get("getplayerlord", uid)).hero.map(([[id]]: number[][]) => id);
    // The fourth and fifth values of a rival's extra each hold heroes joined by "|". parseInt
    // stops at the first character that is no digit, so "401&2" yields 401.
    const shown = [...JSON.parse(met.extra)[3].split("|"), ...JSON.parse(met.extra)[4].split("|")].map(hero => Number.parseInt(hero, 10));
    expect(shown).toHaveLength(10);
    // The lord may own more heroes than he fights with, so the check is that the ones shown are
    // among his, not that the lists are equal.
    expect(await heroes(Number(met.value))).toEqual(expect.arrayContaining(shown));
    expect(await heroes(listed.value)).toEqual(expect.arrayContaining(JSON.parse(listed.extra)[3]));
});

test("rivals asked for while another process is writing count once they are there", async () => {
    const file = temporaryFile();
    const game = await startServer({}, file);
    const [player] = await join(game, ["waiting1"], LONG_AGO, at(13));
    await duelPlace(player, 100);
    const other = new Database(file);
    // IMMEDIATE takes the write lock at once, even though nothing is written, so the draw cannot
    // be stored until the COMMIT.
    other.exec("BEGIN IMMEDIATE");
    const rivals = player.get("duel_get_rival");
    // The commit comes from a timer in this process. It can only run while nothing here blocks the
    // event loop, so a wait for the lock that held up the process would keep the lock in place.
    setTimeout(() => other.exec("COMMIT"), 120);
    expect(await rivals).toHaveLength(5);
    other.close();
    // The rise to 140 counts only if the draw was really stored, so this shows that the delayed
    // request did more than return five rivals.
    const { arr } = await player.get("duel_enter", { ...player.duel(140), pageNum: 100 });
    expect(arr.find(({ value }: Entry) => value === player.uid).score).toBe(140);
});

test.each([
    { age: "new", came: at(19), late: 509_000, later: 500_000 },
    { age: "old", came: LONG_AGO, late: 18_000, later: 0 },
])("ten $age lords leave the others a boss for half of the evening, whatever their saves hold", async ({ came, late, later }) => {
    const game = await startServer();
    const [honest] = await join(game, ["honest-2"], LONG_AGO, at(18));
    const others = await join(game, crowd(10), came, at(19), 170);
    await fightBoss(others, game.clock, at(19, 10, 1));
    // each of them has dealt what he sees
    expect(await others[0].get("boss_get_status")).toBe(0);
    // Ten fights with a damage of 1e300 have just been reported, yet for the honest player the
    // boss has hardly been hurt. The same boss is at 0 for the one who dealt the blows.
    expect(await honest.get("boss_get_status")).toBeGreaterThan(900_000);
    for (const [minute, left] of [
        [54, late],
        [55, later],
    ]) {
        game.clock.now = at(19, 10, minute);
        // A precision of -1 allows a difference below 5, here in thousands: for 509,000 a reading
        // between 504,000 and 514,000 passes.
        expect((await honest.get("boss_get_status")) / 1000).toBeCloseTo(left / 1000, -1);
    }
});

test.each([
    { age: "150 days", came: LONG_AGO },
    { age: "10 days", came: at(12, 0) },
])("the town does not overtake who has ended the boss together with others, after $age in the game", async ({ came }) => {
    const game = await startServer();
    const others = await join(game, crowd(5), LONG_AGO, at(18), 170);
    const [winner] = await join(game, ["winner-2"], came, at(19, 10, 1), 170);
    // Five players deal 79,000 each, 395,000 together. The winner then deals twice 86,000, which
    // is 172,000 and more than any one of them, so first place is his unless the town passes him.
    await fightBoss(others, game.clock, at(19, 10, 2), 79_000);
    for (const minute of [5, 8]) await fightBoss([winner], game.clock, at(19, 10, minute), 86_000);
    game.clock.now = at(20);
    expect(await winner.get("boss_get_status")).toBe(0);
    await pass(game, at(21, 10, 11));
    expect(await places(winner, "首领")).toEqual([1]);
});

test("the town hurts the boss by the minute, and does not overtake who has ended him", async () => {
    const game = await startServer();
    const [winner] = await join(game, ["winner-1"], LONG_AGO, at(19, 10, 1));
    const board = () => winner.get("ranksubmit", bossBoard(0));
    // The board is filled before anyone has fought, so a first place later on is won against the
    // town's entries.
    expect((await board()).arr.length).toBeGreaterThan(10);
    // Two fights of 160,000 make 320,000, which does not end the boss; the rest falls to the town
    // by 20:15, and at 20:14 he still lives.
    for (const minute of [2, 5]) await fightBoss([winner], game.clock, at(19, 10, minute), 160_000);
    game.clock.now = at(20, 10, 14);
    expect(await winner.get("boss_get_status")).toBeGreaterThan(0);
    game.clock.now = at(20, 10, 15);
    // Status and place are read at the same minute, so the winner must already be first at the
    // moment the boss falls.
    expect([await winner.get("boss_get_status"), (await board()).rankNum]).toEqual([0, 1]);
    await pass(game, at(21, 10, 11));
    expect(await places(winner, "首领")).toEqual([1]);
});

test("twenty new lords take no place from the first of the duel; each of them has his own", async () => {
    const game = await startServer();
    const [best] = await join(game, ["duellist"], LONG_AGO, at(20));
    await duelPlace(best, 100);
    // Two draws come before the rise from 100 to 450.
    for (let i = 0; i < 2; i++) await best.get("duel_get_rival");
    expect(await duelPlace(best, 450)).toBe(1);
    const others = await join(game, crowd(20), at(20, 10, 50), at(20, 10, 50), 170);
    for (const player of others) {
        await duelPlace(player, 100);
        await player.get("duel_get_rival");
        // Each newcomer sees himself first with 9000, although those before him in the loop have
        // reported the same score.
        expect(await duelPlace(player, 9000)).toBe(1);
    }
    // Sending 450 again changes nothing and returns the board as the best player sees it: he is
    // first, without the twenty scores of 9000 above him.
    const { rankNum, arr } = await best.get("duel_enter", best.duel(450));
    expect([rankNum, arr[0].value]).toEqual([1, best.uid]);
    await pass(game, at(21, 10, 11));
    // The newcomer gets exactly one letter as well. Its place is left open, because only the first
    // place of the other is at stake here.
    expect([await places(best, "对决"), await places(others[0], "对决")]).toEqual([[1], [expect.any(Number)]]);
});

test("new lords of level 1 take no place on the lasting boards", async () => {
    const game = await startServer();
    const [newcomer] = await join(game, ["newcomer"], at(12), at(13), 5);
    const others = await join(game, crowd(10), at(13), at(13), 1);
    // The values are far beyond what level 1 allows. Board 7 takes the same list as board 0 and is
    // added in the loop.
    const most = { 0: ["", 170, 9e5, 401, "", ""], 4: ["", 9e5, 401, 30], 5: ["", 9e5, 401, 30], 6: ["", 170, 9e5, 401, 120, "", ""] };
    for (const [index, list] of Object.entries({ ...most, 7: most[0] })) {
        const board = { index: Number(index), score: 1e300, isOver: 0, pageNum: 100, extra: JSON.stringify(list) };
        for (const player of others) expect((await player.get("ranksubmit", board)).rankNum).toBe(1);
        // With a score of 0 and an extra of "null" the newcomer adds no result of his own and only
        // asks what he is shown.
        const { arr } = await newcomer.get("ranksubmit", { ...board, score: 0, extra: "null" });
        expect(arr.filter(({ value }: Entry) => others.some(({ uid }) => uid === value))).toEqual([]);
    }
});

test.each([
    { after: 4, level: 34, power: 300_000, floor: 36 },
    { after: 24, level: 43, power: 380_000, floor: 41 },
    { after: 96, level: 58, power: 620_000, floor: 50 },
])("the fastest honest lords measured, $after hours old, see each other on all boards", async ({ after, level, power, floor }) => {
    const game = await startServer();
    const came = at(9);
    const [one, other] = await join(game, ["fastest1", "fastest2"], came, came + after * 3_600_000, level);
    const entries = {
        0: [power, ["", level, power / 8, 401, "", ""]],
        6: [floorScore(floor, power / 8), ["", level, power / 8, 401, floor, "", ""]],
    };
    for (const [index, [score, extra]] of Object.entries(entries)) {
        const board = { index: Number(index), score, isOver: 0, pageNum: 100, extra: JSON.stringify(extra) };
        await one.get("ranksubmit", board);
        const { arr } = await other.get("ranksubmit", board);
        expect(arr.some(({ value }: Entry) => value === one.uid)).toBe(true);
    }
    await duelPlace(one, 100);
    const { arr } = await other.get("duel_enter", { ...other.duel(100), pageNum: 100 });
    expect(arr.some(({ value }: Entry) => value === one.uid)).toBe(true);
});
