/*
 * Lets a seeded monkey wander from many places of the game, interrupts it by a misfortune or a
 * deed of other players, and checks that the way home is found and the save survives being loaded.
 * `interrupt` is the path of each case: it resets the lord and missions, enters a place, wanders,
 * triggers the event, wanders again and goes home. Errors on the way don't stop a case but gather
 * in `faults`, which has to be empty at the end. All cases share one game and one account.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Location } from "../../src/core/scene/Location";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { fillBag } from "../../src/home/fillBag";
import { openModule, type TownButton } from "../../src/home/modules";
import { WindowSet } from "../../src/home/WindowSet";
import boss from "../../src/lobby/boss/boss.example";
import arena from "../../src/lobby/duel/arena.example";
import { exampleLord } from "../../src/lobby/exampleLord";
import fuben from "../../src/lobby/fuben/fuben.example";
import games from "../../src/lobby/games.example";
import sheep from "../../src/lobby/sheep/sheep.example";
import farwar from "../../src/mode/farwar/farwar.example";
import modes from "../../src/mode/mode.example";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { FarwarProxy } from "../../src/model/union/FarwarProxy";
import { UnionProxy } from "../../src/model/union/UnionProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { ask } from "../../src/net/ask";
import { Union_Create_Req } from "../../src/net/req/union/Union_Create_Req";
import { Session } from "../../src/net/Session";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { BasePlatform } from "../../src/platform/BasePlatform";
import { read } from "../login/read";
import { type Game, play } from "../play";
import { staffedFile } from "../server/withStaff";
import { Company } from "./Company";
import { lacking, Misfortune } from "./Misfortune";
import { Monkey } from "./Monkey";
import { isFree, PASSWORD, register } from "./walk";

/** UNLUCKY=1-40 plays with many seeds, STEPS=200 for longer. */
const [FIRST, LAST = FIRST] = (process.env.UNLUCKY ?? "1").split("-").map(Number);
/**
 * Spent once before the event and once after it, so the default gives 80 steps in a case.
 */
const STEPS = Number(process.env.STEPS ?? 40);
/** Milliseconds within which the town has to be reached again. */
const PATIENCE = 20_000;

let game: Game;
let luck: Misfortune;
let company: Company;
let monkey: Monkey;
const faults = new Set<string>();
const note = (fault: unknown): void => {
    const text = fault instanceof Error ? fault.stack! : String(fault);
    // expected errors of the mocked connection
    if (/lost on the way/.test(text)) return;
    // Eight lines of the stack and the monkey's last eight moves show how a fault came about;
    // faults may also be noted in beforeAll, when there is no monkey yet.
    faults.add(`${text.split("\n").slice(0, 8).join("\n")}\nafter ${monkey?.trail.slice(-8).join(" > ")}`);
};

beforeAll(async () => {
    // An Error among the logged words is noted itself, to keep its stack; otherwise the words are
    // joined into one text.
    for (const kind of ["error", "warn"] as const)
        vi.spyOn(console, kind).mockImplementation((...words) => note(words.find(one => one instanceof Error) ?? words.join(" ")));
    process.on("unhandledRejection", note);
    // Calls of `navigate` do nothing here, so the run stays on its page.
    vi.spyOn(BasePlatform.prototype, "navigate").mockReturnValue(undefined as never);
    // would forget the account
    vi.spyOn(StoreProxy.prototype, "changeAccount").mockReturnValue();
    Misfortune.openPage();
    const { file, password } = await staffedFile();
    game = await play({}, file);
    await register(game, "unlucky01", "倒霉");
    company = await Company.gather(game, password);
    luck = new Misfortune(game, "unlucky01", PASSWORD);
});
afterAll(() => {
    process.off("unhandledRejection", note);
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    // There is no game to close if beforeAll failed before `play` was through.
    game?.close();
});

/**
 * Like the helpers below, this returns a function instead of acting at once, because PLACES is
 * built while the module loads, before beforeAll has started a game.
 */
const go = (scene: SceneID) => (): Promise<void> => SceneManager.instance.jump(scene);
const fight = (location: Location, data: () => unknown) => (): Promise<void> =>
    SceneManager.instance.createBattle(location, data(), false, false);

/** Opens a window of the town. */
const visit = (button: TownButton) => async (): Promise<void> => {
    // The window is opened from the town wherever the player was before, and after a second in
    // which the scene can run.
    await SceneManager.instance.jump(SceneID.HOME);
    game.run(1000);
    openModule(button, new WindowSet());
};

/** A scene of the player's guild, which is founded unless he has one. */
const visitGuild = (open: () => unknown) => async (): Promise<void> => {
    const union = UnionProxy.instance;
    await SceneManager.instance.jump(SceneID.HOME);
    // The guild is founded only for a player without one, so later cases reuse it. If `checkEnter`
    // refuses or there is no data, `open` isn't called and he stays in the town.
    if (!union.isJoin) await ask(new Union_Create_Req(), "倒霉");
    if ((await union.checkEnter()) && union.data) await open();
};

/** A battle as the gallery shows it, with its own lord. */
const example = (start: () => unknown) => async (): Promise<void> => {
    start();
    // The example brings its own lord, so his membership has to be set again to match UnionProxy.
    LordProxy.instance.setUnion(UnionProxy.instance.isJoin);
};

/**
 * Cases choose a place by its index, (seed * 5 + i) % PLACES.length: seed 2 with the fourth event
 * (i = 3) gives 13, the window of btnChat. Adding or moving an entry therefore changes what a
 * known seed plays.
 */
const PLACES: (() => Promise<void>)[] = [
    go(SceneID.HOME),
    go(SceneID.WORLD),
    go(SceneID.HELL),
    go(SceneID.FUBEN),
    go(SceneID.REALM),
    go(SceneID.DUEL),
    go(SceneID.SOLO),
    go(SceneID.BIRD_PK),
    go(SceneID.SER_BOSS),
    go(SceneID.SHEEP),
    fight(Location.MISSION, () => MissionProxy.instance.getVO(104)),
    fight(Location.HELL, () => {
        HellProxy.instance.teamList = [601, 607, 612];
        return HellProxy.instance.getInfo(20);
    }),
    ...(["btnUnion", "btnChat", "btnRank", "btnMall", "btnPhone", "btnMarket", "btnTavern", "btnMansion", "btnWanted"] as const).map(visit),
    ...(["btnPet", "btnBarrack", "btnDepot", "btnMake", "btnShop", "btnWork", "btnHonor", "btnConsult", "btnOption"] as const).map(visit),
    visitGuild(() => SceneManager.instance.jump(SceneID.UNION)),
    visitGuild(() => FarwarProxy.instance.enter()),
    visitGuild(example(farwar.FARWAR_BATTLE)),
    ...[arena.DUEL, arena.SOLO, boss.SERBOSS_FIGHT, sheep.SHEEP_HUNT].map(example),
    ...[fuben.BATTLE_JBC_UI, fuben.FUBEN_BLC, fuben.FUBEN_CLSL, fuben.FUBEN_DJT, fuben.FUBEN_JXT, fuben.FUBEN_SLD].map(example),
    ...[fuben.FUBEN_SLYJ, fuben.FUBEN_YHTX, fuben.TOWER_1, games.FJZ_BATTLE_UI, games.FUBEN_LFZD].map(example),
    ...[modes.CHEST_HUNT, modes.RAID, modes.REALM_102, modes.REALM_GATE_BATTLE, modes.SECRET_ROOM].map(example),
];

/**
 * A timeout instead of a resolved promise, so that waiting callbacks and timers get their turn
 * between two steps.
 */
const rest = (): Promise<void> => new Promise(done => setTimeout(done));

async function wander(steps: number): Promise<void> {
    for (let i = 0; i < steps; i++) {
        monkey.step();
        luck.answer();
        await rest();
    }
}

/** Returns to the town, if necessary by the title screen. */
async function goHome(): Promise<void> {
    // Seeing the town isn't enough: a window left open over btnHell means that he hasn't really
    // arrived.
    const free = (): boolean => game.shows("HomeUI") && isFree(game, "btnHell");
    // Measured by performance.now, as the misfortunes move the game's date.
    const end = performance.now() + PATIENCE;
    while (!free() && performance.now() < end) {
        luck.answer();
        // The title screen needs the consent first, so btnEnter is tapped only once `agree` is
        // set.
        const button = StoreProxy.instance.cache.agree ? "btnEnter" : "btnAgree";
        if (game.shows("TITLE_UI") && isFree(game, button)) game.tap(button);
        else monkey.leave();
        await rest();
    }
    // Notes the fault instead of throwing, so `interrupt` still reaches its own checks; the end of
    // the visible text tells where he is stuck.
    if (!free()) note(new Error(`caught in ${SceneManager.curID}:\n${read(game).replace(/\n/g, " ").slice(-300)}`));
}

/**
 * UNLUCKY=3-5 gives the seeds 3, 4 and 5; without a range LAST equals FIRST, which leaves one
 * seed.
 */
const seeds = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);
/**
 * These names are the keys of `luck.kinds` as well as the titles of the tests, so a change here
 * needs the same change there.
 */
const KINDS = [
    "replies are lost",
    "the line breaks",
    "nothing answers",
    "midnight passes",
    "the month ends",
    "the page sleeps",
    "the page is closed",
    "the account logs in elsewhere",
    "the phone is turned",
    "Back is pressed",
] as const;
const DEEDS = ["the staff write", "another guild takes him in", "his guild puts him out", "a friend comes and goes"] as const;

/** Each event with all seeds, and a place for it. */
const cases = <Event>(events: readonly Event[]) =>
    seeds.flatMap(seed => events.map((event, i) => [event, seed, (seed * 5 + i) % PLACES.length] as const));

/** Wanders about from a place, is interrupted, wanders on and goes home; nothing may break, and nothing be lost. */
async function interrupt(seed: number, place: number, event: () => unknown): Promise<void> {
    faults.clear();
    // Seed and place together give the monkey's own seed, 2013 for seed 2 at place 13; pairs stay
    // distinct as long as there are fewer than 1000 places.
    monkey = new Monkey(game, 1000 * seed + place);
    // Earlier cases may have left another lord, so he, his guild membership, his bag and the first
    // 60 missions are set up anew.
    exampleLord();
    LordProxy.instance.setUnion(UnionProxy.instance.isJoin);
    fillBag();
    for (const mission of MissionProxy.instance.list.slice(0, 60)) {
        mission.status.setv(1);
        mission.starNum.setv(3);
    }
    const before = SceneManager.instance.cur;
    // Not awaited: the case goes on as soon as the current scene has changed. If the promise is
    // rejected, the handler for unhandled rejections notes it as a fault.
    void PLACES[place]();
    await game.until(() => SceneManager.instance.cur !== before, "the place");
    await wander(STEPS);
    await event();
    await wander(STEPS);
    // Comes before `goHome`, whose 20 seconds start to run at its call.
    luck.mend();
    await goHome();
    // Up to 100 rounds of 500 ms give late parts 50 seconds to arrive before they count as
    // lacking.
    for (let i = 0; i < 100 && lacking(game.stage).length; i++) await game.settle(500);
    expect(lacking(game.stage)).toEqual([]);
    expect([...faults]).toEqual([]);
    const save = StoreProxy.instance.saveData;
    // Loads the game's own save and expects the same content back; both are parsed, so the order
    // of keys doesn't matter.
    StoreProxy.instance.loadData = save;
    expect(JSON.parse(StoreProxy.instance.saveData)).toEqual(JSON.parse(save));
}

// first, as misfortune moves the clock, and the others' logins end
test.each(cases(DEEDS))("%s (%i, %i): the player learns it wherever he is", async (deed, seed, place) => {
    // The deed is handed over without its object and called as plain `event()`, so it can't rely
    // on `this`.
    await interrupt(seed, place, company.deeds[deed]);
    await game.settle(61_000);
    await game.settle(0);
    // The guild has to match exactly, while the session's mail value may be ahead of the one in
    // `truth`, but not behind it.
    const { mail, union } = await company.truth();
    expect([Session.known().union, Session.known().mail >= mail]).toEqual([union, true]);
});

test.each(cases(KINDS))("%s (%i, %i): the player gets home, sees all and keeps what he has", (kind, seed, place) =>
    interrupt(seed, place, luck.kinds[kind]),
);
