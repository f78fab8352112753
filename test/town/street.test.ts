/*
 * Walks the street and its people: who receives the lord, how presents raise favour, and how the
 * pages give way to one another. A new settlement precedes each test, since favour and goods would
 * otherwise carry over. The street stays underneath while a service is open, so closing the
 * service, or failing to load it, leads back there.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { CommonText } from "../../src/config/CommonText";
import { GoodUse } from "../../src/config/ids/Good";
import { Npc } from "../../src/config/ids/Npc";
import { Lang } from "../../src/config/Lang";
import { WindowSet } from "../../src/home/WindowSet";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { DivineTokenProxy } from "../../src/model/town/DivineTokenProxy";
import { UnlockProxy } from "../../src/model/unlock/UnlockProxy";
import type { TavernUI } from "../../src/town/street/TavernUI";
import { TownText } from "../../src/town/TownText";
import { tap } from "../touch";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, press } from "../worlds/window";
import { openStreet, settleIn, touchNpc, visit } from "./visits";

const game = townForAll(3);

beforeEach(() => settleIn(game, 3));

const favour = (): number => LordProxy.instance.vo.npc.getVO(Npc.DIVINER)!.value.v;

/**
 * The presents are tapped by position, measured from the page that holds btnOne. They stand 144
 * apart, so index 2 lies at x = 336 + 288 = 624.
 */
function chooseGift(index: number): void {
    const { x, y } = game.find("btnOne")!.parent!.toGlobal({ x: 336 + 144 * index, y: 290 });
    tap(game.stage, x, y);
}

test("only who was freed from the tower receives the lord", async () => {
    await openStreet(game, true);
    touchNpc(game, 101);
    // The text names the level or step at which this person is unlocked, taken from the same table
    // row.
    expect(textOf(game, "txt")).toContain(String(UnlockProxy.instance.list.find(({ baseInfo }) => baseInfo.id === 14)!.baseInfo.openID));
    expect(game.shows("NPC_FUNC_UI")).toBe(false);
    game.run(3000);
    touchNpc(game, 102);
    await game.until(() => game.shows("DIVINE_UI"), "the diviner");
    game.run(500);
    press(game, "btnClose");
    expect([game.shows("DIVINE_UI"), game.shows("TavernUI")]).toEqual([false, true]);
    // Pages close one at a time: the first tap returned to the street, this one goes home.
    press(game, "btnClose");
    expect([game.shows("TavernUI"), game.shows("HomeUI")]).toEqual([false, true]);
});

test("presents raise the favour, which brings its perks at once", async () => {
    const [small, , large] = GoodProxy.instance.getInfoByType(GoodUse.NPC_GIFT);
    GoodProxy.instance.addItem(small.id, 7, false);
    await visit(game, 102);
    const board = (): number => DivineTokenProxy.instance.curList.length;
    const before = board();
    press(game, "btnGift");
    expect(answer(game, "btnOne")).toBe(Lang.load(CommonText.CHOOSE_ITEM));
    // The lord owns none of this present, so tapping it selects nothing and the request to choose
    // an item remains.
    chooseGift(2);
    expect([own(large.id), answer(game, "btnFive")]).toEqual([0, Lang.load(CommonText.CHOOSE_ITEM)]);
    chooseGift(0);
    press(game, "btnFive", 2000);
    // Five of the seven went with the first tap. The second gives the two that are left instead of
    // refusing, and the favour counts seven presents in all.
    press(game, "btnFive", 2000);
    expect([own(small.id), favour(), board() - before]).toEqual([0, 7 * small.getArg(0), 1]);
    tapMask(game);
    game.run(500);
    expect(textOf(game, "txtFeel")).toBe(Lang.load(TownText.NPC_FAVOUR, null, "管半仙", favour()));
    press(game, "btnClose");
    // The street was there all along, so its label for this person must have followed the favour
    // without being opened anew.
    const street = game.find("TavernUI") as TavernUI;
    expect(street.npcGroup.getItem(102)!.txtFeel.text).toBe(`💗${favour()}`);
});

test("the list of favours takes the place of the service and gives it back", async () => {
    await visit(game, 102);
    press(game, "btnFeel");
    expect([game.shows("DIVINE_UI"), game.shows("NPC_FEEL_ITEM")]).toEqual([false, true]);
    press(game, "btnFunc");
    expect([game.shows("DIVINE_UI"), game.shows("NPC_FEEL_ITEM")]).toEqual([true, false]);
});

test("who turns back while a service is on its way stands in the street again", async () => {
    await openStreet(game, true);
    // Replaced after the street is open, because opening it earlier could have used up the single
    // empty answer. That answer stands for a window that does not arrive.
    const get = vi.spyOn(WindowSet.prototype, "get").mockResolvedValueOnce(null);
    touchNpc(game, 102);
    expect(game.shows("NPC_FUNC_UI")).toBe(true);
    await game.until(() => !game.shows("NPC_FUNC_UI"), "the street");
    get.mockRestore();
});
