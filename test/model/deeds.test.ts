/*
 * Plays deeds of a rich lord against the real content tables and checks their effects from
 * outside. The rewards a deed reports must match the growth of the bag and the equipment, its
 * goals must advance by exactly one, and repeated deeds must follow the price lists. The tables
 * are loaded once for the file, while a fresh player is made before each test. The deeds are
 * passed as functions, because the test tables are built before either of these has run.
 */
import { beforeAll, beforeEach, expect, test } from "vitest";
import { tables } from "../../content/gather";
import { ConfigGame } from "../../src/config/ConfigGame";
import { DefineData } from "../../src/config/DefineData";
import { Counter } from "../../src/config/ids/Counter";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { Good } from "../../src/config/ids/Good";
import { Pet } from "../../src/config/ids/Pet";
import { DailyGoal, HonorGoal, SevenGoal } from "../../src/config/ids/Progress";
import { Reward } from "../../src/config/ids/Reward";
import type { Tables } from "../../src/config/Tables";
import { forgetAll } from "../../src/engine/single";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { sweepStage } from "../../src/model/campaign/sweepStage";
import { winStage } from "../../src/model/campaign/winStage";
import { EquipProxy } from "../../src/model/equip/EquipProxy";
import { forgeSlot } from "../../src/model/equip/smith";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { beatChallengers } from "../../src/model/fuben/trial";
import { enterQuiz } from "../../src/model/fuben/useEntry";
import { endLayer, endWalk } from "../../src/model/fuben/walkMaze";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { RewardUtils } from "../../src/model/good/RewardUtils";
import type { RewardVO } from "../../src/model/good/RewardVO";
import { trainArmy } from "../../src/model/hero/growHero";
import { VassalProxy } from "../../src/model/hero/VassalProxy";
import { VassalVO } from "../../src/model/hero/VassalVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { award } from "../../src/model/mark/award";
import { openLatent } from "../../src/model/pet/growPet";
import { PetUtils } from "../../src/model/pet/PetUtils";
import { DailyProxy } from "../../src/model/task/DailyProxy";
import { HonorProxy } from "../../src/model/task/HonorProxy";
import { SevenProxy } from "../../src/model/task/SevenProxy";
import { DigProxy } from "../../src/model/town/DigProxy";
import { DivineChouHandler } from "../../src/model/town/DivineChouHandler";
import { DivineTokenProxy } from "../../src/model/town/DivineTokenProxy";
import { digPrice, hurryDig } from "../../src/model/town/digTreasure";
import { EscortProxy } from "../../src/model/town/EscortProxy";
import { endEscort, sendEscort } from "../../src/model/town/escort";
import { GenProxy } from "../../src/model/town/GenProxy";
import type { GenVO } from "../../src/model/town/GenVO";
import { buyOffRobbers, collectTaxes, probeTowns, taxPrice } from "../../src/model/town/govern";
import { buyPack } from "../../src/model/town/market";
import { helpFree } from "../../src/model/town/runErrand";
import { TownProxy } from "../../src/model/town/TownProxy";
import { give } from "../worlds/goods";
import { startPlayer } from "../worlds/player";

beforeAll(async () => {
    // Shared instances are dropped first, so that none made earlier lives on beside the tables
    // loaded next.
    forgetAll();
    await ConfigGame.instance.initilize((await tables()) as unknown as Tables);
});

/** A lord who has much of everything that deeds cost, and a loyal governor. */
beforeEach(() => {
    // The player has to exist before goods, vassal and town are touched, as they belong to it.
    startPlayer(90);
    // Ids without an entry in the tables are skipped, since they could not be given.
    for (const id of Object.values(Good)) if (GoodProxy.instance.getInfo(id)) give(id, 100_000);
    const governor = new VassalVO(413);
    governor.loyal.setv(100);
    VassalProxy.instance.list.push(governor);
    // Taxes, probes and robbers in the tests below concern this first town, so it gets the
    // governor here.
    town().heroID.setv(governor.roleInfo.id);
});

/**
 * These are functions and not constants because each test has a new player, whose town, maze and
 * hero must be looked up again.
 */
const town = () => TownProxy.instance.list[0];
const maze = () => FubenProxy.instance.getVO(Dungeon.DXC);
const hero = () => LordProxy.instance.vo.hero.list[0];

/**
 * Copies the amounts as plain numbers, so that a snapshot taken before a deed does not move along
 * with the goods it describes.
 */
const bag = (): Map<number, number> => new Map(GoodProxy.instance.list.map(({ baseInfo, amount }) => [baseInfo.id, amount.v]));

// Each act returns the rewards that the player would be shown. Some need a helper that first
// brings the escort, maze or errand to the point where it can end.
test.each<{ deed: string; act: () => RewardVO[] | null }>([
    { deed: "swept battles", act: () => sweepStage(MissionProxy.instance.list.find(one => one.isLarge)!, 3) },
    { deed: "a first victory", act: () => winStage(MissionProxy.instance.list[0], []).rewards },
    { deed: "a transport that arrives", act: arrive },
    { deed: "chests of the maze", act: () => endWalk(maze(), { index: 1, col: 1, row: 0 }, maze().list).rewards },
    { deed: "a layer of the maze", act: clearLayer },
    { deed: "beaten challengers", act: () => beatChallengers(FubenProxy.instance.getVO(Dungeon.DJT)) },
    { deed: "an errand", act: () => helpFree(almostDone()) },
    { deed: "an errand that became shorter", act: () => GenProxy.instance.settle([almostDone()]) },
    { deed: "a governor's round", act: () => probeTowns([town()]).flat() },
    { deed: "robbers whom others drive off", act: () => buyOffRobbers(town()) },
    { deed: "the chest of the secret room", act: () => award(Counter.SECRET_ROOM_CHEST, Reward.SECRET_ROOM_CHEST) },
])("$deed: the bag grows by what is shown", ({ act }) => {
    const before = bag();
    const gear = EquipProxy.instance.list.length;
    // The growth of a good is compared once per id, so several rewards of the same good have to be
    // merged before that.
    const shown = RewardUtils.concatList(act()!, []);
    expect(shown.length).toBeGreaterThan(0);
    // Equipment is not counted in the bag but in a list of its own, so the two kinds are checked
    // apart: goods by their amount, equipment by the number of new pieces.
    const goods = shown.filter(({ baseInfo }) => !baseInfo.isEquip);
    // A good that was not in the bag before counts from 0. With 100000 of a good before and 100005
    // after, for instance, the shown amount has to be 5.
    expect(goods.map(({ id }) => bag().get(id)! - (before.get(id) ?? 0))).toEqual(goods.map(({ amount }) => amount));
    expect(EquipProxy.instance.list.length - gear).toBe(shown.length - goods.length);
});

function arrive(): RewardVO[] | null {
    const [escort] = EscortProxy.instance.list;
    // The same vassal, the governor 413, fills every place of the team, which saves employing more
    // of them.
    sendEscort(escort, Array(escort.baseInfo.teamNum).fill(413));
    // Moves the journey to its full duration, so that endEscort pays at once without a wait.
    escort.time.setv(escort.baseInfo.needTime);
    return endEscort(escort);
}

function clearLayer(): RewardVO[] {
    // Marks all cells of the current layer as done, the state in which the layer is ended.
    for (const { status } of maze().list) status.setv(1);
    return endLayer(maze());
}

function almostDone(): GenVO {
    const [errand] = GenProxy.instance.curList;
    // Setting the count to the total makes the errand ready for its reward, both for helpFree and
    // for settle, which looks for such errands in the list it is given.
    errand.curNum.setv(errand.totalNum);
    return errand;
}

/** The highest progress of all goals of a kind. */
const most = (list: readonly { baseInfo: { funcType: number }; amount: { v: number } }[], type: number): number =>
    Math.max(...list.filter(({ baseInfo }) => baseInfo.funcType === type).map(({ amount }) => amount.v));

// The goals of a row are those the deed must advance; a goal left out is not checked. A daily goal
// is found by its id, the other two by their kind, where the highest progress counts because
// several goals can share one kind.
test.each<{ deed: string; act: () => unknown; daily?: DailyGoal; seven?: SevenGoal; honor?: HonorGoal }>([
    { deed: "taxes", act: () => collectTaxes([town()]), daily: DailyGoal.TAX, honor: HonorGoal.TAX },
    { deed: "a governor's round", act: () => probeTowns([town()]), daily: DailyGoal.PROBE },
    { deed: "a purchase", act: () => buyPack(ConfigGame.instance.dict.shop_pack[0], 1), daily: DailyGoal.SHOP },
    { deed: "training", act: train, daily: DailyGoal.TRAINING, honor: HonorGoal.TRAINING },
    { deed: "forging", act: () => forgeSlot(hero().body.list[0], [], 100), daily: DailyGoal.FORGE, honor: HonorGoal.FORGE },
    { deed: "the quiz", act: () => enterQuiz(FubenProxy.instance.getVO(Dungeon.SZQR)), daily: DailyGoal.QUIZ },
    { deed: "ten draws", act: () => new DivineChouHandler().drawTen(), honor: HonorGoal.TEN_DRAW },
    { deed: "a reading", act: read, daily: DailyGoal.DIVINE, seven: SevenGoal.DIVINE },
    { deed: "an escort", act: arrive, daily: DailyGoal.ESCORT, honor: HonorGoal.ESCORT },
])("$deed count once for their goals", ({ act, daily, seven, honor }) => {
    // A missing goal gives 0 here and in the expected row, which keeps the three places aligned.
    // The test relies on truthiness, so a goal with the value 0 would count as missing.
    const progress = () => [
        daily ? DailyProxy.instance.getVO(daily)!.status.v : 0,
        seven ? most(SevenProxy.instance.list, seven) : 0,
        honor ? most(HonorProxy.instance.list, honor) : 0,
    ];
    act();
    // The player is new and has no progress, so a 1 proves that the deed counted, and that it did
    // not count twice.
    expect(progress()).toEqual([daily, seven, honor].map(goal => (goal ? 1 : 0)));
});

function train(): boolean {
    const [line] = hero().armyVO.trainArr;
    // Back to level 0, so that there is a next level to train, and with points to pay for it.
    line.level.setv(0);
    hero().curDot.setv(100);
    return trainArmy(hero(), line);
}

function read(): number {
    return new DivineChouHandler().read(DivineTokenProxy.instance.curList[0], 1).length;
}

test("a latent of a pet strengthens it at once", () => {
    const pet = PetUtils.create(Pet.QILIN);
    // Keeps the number itself, because the pet changes in place when the latent opens.
    const before = pet.br.v;
    expect(openLatent(pet, pet.getLatent(0))).toBe(true);
    // No recalculation is called in between, so openLatent has to update the strength on its own.
    expect(pet.br.v).toBeGreaterThan(before);
});

function dig(): void {
    // A dig has to be under way before it can be hurried, so every round starts a new one.
    DigProxy.instance.start();
    hurryDig();
}

// The price lists are read through functions, as they are filled only when the content is loaded.
test.each([
    { deed: "taxes", act: () => collectTaxes([town()]), price: taxPrice, prices: () => DefineData.MANSION_TAX_NEED },
    { deed: "hurried digs", act: dig, price: digPrice, prices: () => DefineData.DIG_SPEED_NEED },
])("$deed grow dearer through the day", ({ act, price, prices }) => {
    const asked = [0, 1, 2].map(() => {
        // The price is asked before the deed that pays it. Three rounds thus give the prices after
        // 0, 1 and 2 deeds, which must be the first three entries of the list.
        const next = price();
        act();
        return next;
    });
    expect(asked).toEqual(
        prices()
            .slice(0, 3)
            .map(({ v }) => v),
    );
});
