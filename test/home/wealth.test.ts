/*
 * Checks that a payment and what it brings are booked together, so that the wealth survives a page
 * that is closed at any moment. Each flow prepares a situation and then plays it, while watch
 * looks at wealth() on each frame and keeps the save that belongs to each new state. The test
 * compares the number of states with the flow's deeds and loads every save to see whether it gives
 * the same wealth again. A new flow has to state its exact number of deeds and do all its giving
 * in prepare.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { DefineData } from "../../src/config/DefineData";
import { Counter } from "../../src/config/ids/Counter";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { Good, GoodUse } from "../../src/config/ids/Good";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { MathUtils } from "../../src/core/utils/MathUtils";
import { Stage } from "../../src/engine/Stage";
import { GridBoxItem } from "../../src/home/activity/GridBoxItem";
import { PayFirstBtn } from "../../src/home/activity/PayFirstBtn";
import { DepotItem } from "../../src/home/depot/DepotItem";
import { ActivityProxy } from "../../src/model/activity/ActivityProxy";
import { BirdProxy } from "../../src/model/bird/BirdProxy";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { EquipProxy } from "../../src/model/equip/EquipProxy";
import type { DXC_FubenVO } from "../../src/model/fuben/DXC_FubenVO";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import type { YHTX_FubenVO } from "../../src/model/fuben/YHTX_FubenVO";
import { YhtxEventData } from "../../src/model/fuben/YhtxEventData";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { NeedVO } from "../../src/model/good/NeedVO";
import { GrailProxy } from "../../src/model/grail/GrailProxy";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { VassalProxy } from "../../src/model/hero/VassalProxy";
import { VassalVO } from "../../src/model/hero/VassalVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { PetAltarProxy } from "../../src/model/pet/PetAltarProxy";
import { PetUtils } from "../../src/model/pet/PetUtils";
import { PhoneProxy } from "../../src/model/phone/PhoneProxy";
import { DigProxy } from "../../src/model/town/DigProxy";
import { EscortProxy } from "../../src/model/town/EscortProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { EscortItem } from "../../src/town/escort/EscortItem";
import { GrailMakeItem } from "../../src/town/forge/GrailMakeItem";
import { PetAltarItem } from "../../src/town/pet/PetAltarItem";
import { openHub } from "../lobby/fuben/hub";
import { listen } from "../mission/guide/arrow";
import { tap } from "../touch";
import { settleIn, visit } from "../town/visits";
import { townForAll } from "../worlds/forAll";
import { give } from "../worlds/goods";
import { tapMask } from "../worlds/uiGame";
import { items, openWindow, press, tapIn } from "../worlds/window";
import { activity, openActivity } from "./activity/column";
import { openApp, openPhone } from "./phone/openPhone";

const game = townForAll(90);
beforeEach(() => settleIn(game, 90));
// A flow may fix the odds with a spy, which must not last into the next flow.
afterEach(() => vi.restoreAllMocks());

/**
 * Asked of the proxy on each call, so that wealth() reads the object that the proxy holds at that
 * moment, also after a save has been loaded.
 */
const sea = (): YHTX_FubenVO => FubenProxy.instance.getVO(Dungeon.YHTX);
const maze = (): DXC_FubenVO => FubenProxy.instance.getVO(Dungeon.DXC);

/** Everything that payments, rewards and claims change, without clocks and positions. */
const wealth = (): string =>
    JSON.stringify([
        [GoodProxy, EquipProxy, GrailProxy, LordProxy, VassalProxy, MarkProxy, ActivityProxy, PhoneProxy, BirdProxy].map(
            ({ instance }) => instance.saveData,
        ),
        [sea().curNum.v, maze().curNum.v, maze().curInfo.id, maze().percent],
        [DigProxy.instance.status.v, EscortProxy.instance.list.map(({ status }) => status.v)],
        PetAltarProxy.instance.list.map(({ petID }) => petID.v),
    ]).replace(new RegExp(`\\b${Counter.SEVEN_DAYS_SECONDS}&\\d+\\|?`), "");

/** Records every state that this brings about, with what would be saved if the player left the page then. */
async function watch(deeds: () => Promise<void>): Promise<Map<string, string>> {
    // The key is the wealth, the value the whole save made when that wealth was first seen. A Map
    // keeps the order of insertion, so the saves are later loaded in the order in which the states
    // came about.
    const states = new Map<string, string>();
    const note = (): void => {
        // wealth() cuts out the SEVEN_DAYS_SECONDS entry together with its number, since a running
        // clock would otherwise make new states without any deed.
        const now = wealth();
        // Frames that change nothing cost no save and add no state. A wealth that returns to an
        // earlier value is not counted again either.
        if (!states.has(now)) states.set(now, StoreProxy.instance.saveData);
    };
    // The state before the first deed, which is the 1 in 1 + deeds.
    note();
    // Changes made within one frame show up as one state. If a price were taken in one frame and
    // the goods given in the next, the half-finished state between them would be recorded too, and
    // one deed would count as two.
    Stage.on("frame", note);
    await deeds();
    Stage.off("frame", note);
    // Catches a change that was made after the last frame.
    note();
    return states;
}

/** Opens a window; if necessary, the town is scrolled to its button. */
async function openFar(button: string, skin: string): Promise<void> {
    // A button that cannot be hit is brought into reach by dragging the town 300 to the left. The
    // await lets pending promise callbacks run, and the second of frames gives the scrolling time
    // to finish before the tap.
    if (!game.hit(button)) {
        game.drag("scroller", -300, 0);
        await Promise.resolve();
        game.run(1000);
    }
    await openWindow(game, button, skin);
}

interface Flow {
    /**
     * Fills $what in the title of the test.
     */
    what: string;
    /** Number of changes of wealth. Each has to be complete within one frame. */
    deeds: number;
    /**
     * Runs before the watch, so nothing that it gives or sets counts as a deed.
     */
    prepare(): Promise<void> | void;
    /**
     * Runs under the watch. A change of wealth here that is not among the deeds makes the test
     * fail.
     */
    play(): Promise<void> | void;
}

const flows: Flow[] = [
    {
        what: "the gift for the first purchase",
        deeds: 1,
        prepare: async () => {
            // The sum is set directly, so no payment takes part in this flow.
            StoreProxy.instance.store.curPay.setv(6);
            await openActivity(game, button => button instanceof PayFirstBtn, "PAY_FIRST_UI");
        },
        play: () => {
            press(game, "btnGet");
            tapMask(game);
            // Two more seconds under the watch would show a gift that is booked in parts or a
            // second time.
            game.run(2000);
        },
    },
    {
        what: "the wheel",
        deeds: 1,
        prepare: () => {
            give(Good.INGOT, 1000);
            return openActivity(game, activity(1), "ROULETTE_UI");
        },
        play: async () => {
            game.tap("btnStart");
            await game.until(() => !game.find("btnStart"), "the turn");
            // What the turn costs and what it brings make one deed, so these ten seconds may not
            // spread them over two states.
            game.run(10_000);
        },
    },
    {
        what: "a grid of boxes, of which the last heart brings the prize",
        deeds: 1,
        prepare: async () => {
            const { list } = ActivityProxy.instance.grid;
            const hearts = list.filter(({ isHeart }) => isHeart);
            // All boxes without a heart and the first two hearts are marked as opened, so the
            // first inactive box that play finds is a heart.
            for (const box of [...list.filter(({ isHeart }) => !isHeart), ...hearts.slice(0, 2)]) box.status.setv(1);
            await openActivity(game, activity(3), "GRID_BOX_UI");
        },
        play: async () => {
            tapIn(game, items(game, GridBoxItem).find(({ box }) => !box.isActive)!, 1500);
            await game.until(() => game.shows("CONFIRM_UI"), "the prize");
        },
    },
    {
        what: "the day's signature",
        deeds: 1,
        prepare: async () => {
            await openPhone(game);
            openApp(game, 2);
        },
        play: () => press(game, "btnSign"),
    },
    {
        what: "a hero who comes for his tokens",
        deeds: 1,
        prepare: async () => {
            const { id, amount } = HeroProxy.instance.getInfo(601)!.token;
            // The goods start anew before the tokens are given, so that the first item on the
            // depot's tab is the hero's token. The amount is exactly what he asks for.
            GoodProxy.instance.startNew();
            give(id, amount);
            await openFar("btnDepot", "DEPOT_UI");
            press(game, "btnTab3");
            tapIn(game, items(game, DepotItem)[0]);
        },
        play: () => {
            press(game, "btnEmploy");
            listen(game);
            game.run(2000);
        },
    },
    {
        what: "a bribed general",
        deeds: 1,
        prepare: async () => {
            // Odds that are checked through checkOdds now succeed each time, so the outcome of the
            // bribe does not depend on chance.
            vi.spyOn(MathUtils, "checkOdds").mockReturnValue(true);
            give(Good.GOLD, 100_000);
            // The jump is not awaited; the next line runs the game until the prisoner's window is
            // there.
            void SceneManager.instance.jump(SceneID.CAPTURE, MissionProxy.instance.getVO(105)!.baseInfo);
            await game.until(() => game.shows("BATTLE_CAPTURE_UI"), "the prisoner");
            game.run(200);
        },
        play: async () => {
            press(game, "btnBribe");
            await game.until(() => game.shows("DIALOG_UI"), "his answer");
            listen(game);
            game.run(2000);
        },
    },
    {
        what: "a dig that is started, hurried and opened",
        deeds: 3,
        prepare: async () => {
            // One of each map piece, the goods for the start and currency for the hurry are all
            // given here, so that the watch sees only what the dig takes and brings.
            for (const { id } of GoodProxy.instance.getInfoByType(GoodUse.MAP_PIECE)) give(id, 1);
            for (const { id, amount } of DefineData.DIG_START_NEED) give(id, amount);
            give(Good.INGOT, 1000);
            await visit(game, 104);
        },
        play: async () => {
            press(game, "btnOK");
            // btnSpeed alone changes no wealth; the btnOK after it pays. The four taps therefore
            // make three states: started, hurried and opened.
            press(game, "btnSpeed");
            press(game, "btnOK");
            game.tap("btnOpen");
            await game.until(() => game.shows("REWARD_GET_UI"), "the treasure");
        },
    },
    {
        what: "a forged grail",
        deeds: 1,
        prepare: async () => {
            await visit(game, 203);
            const [recipe] = items(game, GrailMakeItem);
            // allList can hold entries other than NeedVO, and these are passed over. Of each
            // needed good the lord gets exactly the amount for one grail.
            for (const need of recipe.data.allList) if (need instanceof NeedVO) give(need.id, need.amount);
            tapIn(game, recipe);
        },
        play: async () => {
            press(game, "btnOK");
            press(game, "btnOK");
            await game.until(() => game.shows("CONFIRM_UI"), "the result");
        },
    },
    {
        what: "an escort that leaves, is hurried and brings its goods",
        deeds: 3,
        prepare: async () => {
            give(Good.INGOT, 1000);
            // Eight vassals from the end of the config give btnChoose a team to pick from.
            VassalProxy.instance.list = HeroProxy.instance.configs.slice(-8).map(({ id }) => new VassalVO(id));
            await visit(game, 202);
            tapIn(game, items(game, EscortItem)[0]);
            press(game, "btnChoose");
        },
        play: async () => {
            press(game, "btnStart");
            // Selecting the escort and asking for speed change no wealth, so the five taps of this
            // flow make three states.
            tapIn(game, items(game, EscortItem)[0]);
            press(game, "btnSpeed");
            press(game, "btnOK");
            game.tap("btnGet");
            await game.until(() => game.shows("REWARD_GET_UI"), "the goods");
        },
    },
    {
        what: "an altar that has called a pet",
        deeds: 1,
        prepare: async () => {
            const [altar] = PetAltarProxy.instance.list;
            altar.petID.setv(184);
            altar.rate.setv(100);
            // The altar's time is put at its end, so that the tap in play can fetch the pet
            // without waiting.
            altar.curTime.setv(altar.baseInfo.needTime);
            LordProxy.instance.vo.pet.addNew(PetUtils.create(180));
            await openFar("btnPet", "PetUI");
            press(game, "btnAltar");
        },
        play: async () => {
            tapIn(game, items(game, PetAltarItem)[0]);
            await game.until(() => game.shows("CONFIRM_UI"), "the pet");
        },
    },
    {
        what: "a move of the ship to a chest",
        deeds: 1,
        prepare: async () => {
            await openHub(game);
            // The sea gets a fixed list of events before it is entered, so what the ship meets
            // does not depend on the list that was there.
            sea().list = [47, 42, 41, 6].map(cell => new YhtxEventData(1, cell));
            game.tap("远航探险");
            await game.until(() => game.shows("YHTX_GAME_UI"), "the sea");
            game.run(1000);
        },
        play: async () => {
            game.tap("btnMove");
            game.run(3000);
            await game.until(() => game.shows("btnMove"), "the chest");
        },
    },
    {
        what: "a walk in the maze to the last treasure of its layer, and the next layer",
        deeds: 2,
        prepare: async () => {
            await openHub(game);
            const treasure = maze().list.find(({ isEnemy }) => !isEnemy)!;
            for (const { status } of maze().list) status.setv(1);
            // The loop above has marked the treasure as done along with the rest, so it is opened
            // again afterwards. It is then the last thing left on the layer.
            treasure.status.setv(0);
            maze().curNum.setv(100);
            game.tap("地下城");
            await game.until(() => game.shows("DXC_ENTER_UI"), "the maze");
            game.run(1000);
            const { index } = treasure.baseInfo;
            // The maze has 16 cells to a row. The cell to the left is taken, except in the first
            // column, where index - 1 would lie at the end of the row above. Index 35 gives 34 and
            // a tap at (150, 234); index 32 gives 33 and a tap at (90, 234).
            const beside = index % 16 ? index - 1 : index + 1;
            tap(game.stage, 30 + 60 * (beside % 16), 114 + 60 * Math.floor(beside / 16));
        },
        play: async () => {
            game.tap("btnMove");
            await game.until(() => game.shows("REWARD_GET_UI"), "the treasure");
            game.run(1500);
            // The rewards have to be closed before btnOK can be pressed. The treasure is the first
            // deed, the step to the next layer the second.
            tapMask(game);
            game.run(1500);
            press(game, "btnOK");
        },
    },
];

test.each(flows)("whoever leaves the page at any moment finds the same wealth again: $what", async ({ deeds, prepare, play }) => {
    await prepare();
    // play may return nothing; the async wrapper turns that into the promise that watch awaits.
    const states = await watch(async () => play());
    expect(states.size).toBe(1 + deeds);
    for (const [before, saved] of states) {
        // Loading replaces the state of the running game, so it has to wait until the watch has
        // ended. Otherwise the loaded states would be recorded as well.
        StoreProxy.instance.loadData = saved;
        expect(wealth()).toBe(before);
    }
});
