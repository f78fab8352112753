/*
 * Works on the first equipment slot of a hero: forging, quality, gems and refining, each from its
 * button on the slot page to the values in the model. The game is opened once, while the slot page
 * is opened again before each test through openSlots. Random draws are held at 0.999, so a chance
 * that is not certain fails unless a test sets another draw. Changes made directly to the model
 * need a refresh of the page before its buttons are pressed.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, type MockInstance, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { DefineData } from "../../../src/config/DefineData";
import { Good, GoodUse } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { BodyGemItem } from "../../../src/home/equip/BodyGemItem";
import { GemChooseItem } from "../../../src/home/equip/GemChooseItem";
import type { HeroBodyUI } from "../../../src/home/equip/HeroBodyUI";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import type { HeroBodyVO } from "../../../src/model/hero/HeroBodyVO";
import { NeedItem } from "../../../src/ui/items/NeedItem";
import { StoneItem } from "../../../src/ui/items/StoneItem";
import { UiText } from "../../../src/ui/UiText";
import type { Game } from "../../play";
import { tap } from "../../touch";
import { give, own } from "../../worlds/goods";
import { textOf } from "../../worlds/uiGame";
import { all, answer, openSlots, openSmith, piece, press, settle, touchOn } from "./smith";

let game: Game;
let page: HeroBodyUI;
let luck: MockInstance;
beforeAll(async () => {
    game = await openSmith();
});
beforeEach(async () => {
    page = await openSlots();
    luck = vi.spyOn(Random, "next").mockReturnValue(0.999);
});
afterEach(() => luck.mockRestore());
afterAll(() => {
    vi.restoreAllMocks();
    game.close();
});

/**
 * Read from the page at each call, because the page is replaced before every test.
 */
const slot = (): HeroBodyVO => page.vo.body.list[0];

/** The forge page for a slot of this level. */
function openForge(level: number): void {
    slot().forge.setv(level);
    page.refresh();
    press("btnForge");
}

test("a sure blow forges the slot and makes what is worn in it stronger", async () => {
    slot().equip = piece({ attack: 100 });
    // The piece was put into the slot directly, so the attributes are worked out again first. The
    // value compared later then includes the piece, and the rise can come from forging alone.
    page.vo.updateAtt();
    const attack = page.vo.attack.v;
    give(Good.GOLD, 100);
    openForge(0);
    press("btnOK");
    await settle();
    // The blow costs 60 of the 100 gold. The 40 left do not pay for the next, which is refused
    // without changing the level.
    expect([slot().forge.v, own(Good.GOLD)]).toEqual([1, 40]);
    expect(page.vo.attack.v).toBeGreaterThan(attack);
    expect(page.txtForge.text).toBe("1/20");
    expect(answer("btnOK")).toBe(Lang.load(UiText.LACK, null, GoodProxy.instance.getInfo(Good.GOLD)!.name));
    expect(slot().forge.v).toBe(1);
});

test("an unsure blow is asked about, costs even when it fails, and stones make it sure", async () => {
    give(Good.GOLD, 10_000);
    const { rate, needList } = ConfigGame.instance.bodyForge[6];
    const cost = needList[0].amount;
    openForge(6);
    press("btnOK");
    // The question must state the configured rate; cancelling it costs nothing.
    expect(textOf(game, "txtInfor")).toBe(`当前成功率为${rate}%，有几率失败，确定要继续强化吗？`);
    press("btnCancel");
    game.run(500);
    expect(own(Good.GOLD)).toBe(10_000);

    press("btnOK");
    game.run(500);
    press("btnOK");
    await settle();
    // The draw of 0.999 misses, so the level stays at 6, but the gold is spent.
    expect([slot().forge.v, own(Good.GOLD)]).toEqual([6, 10_000 - cost]);
    game.run(4000);

    give(Good.FORGE_STONE, 3);
    // Stones are added until the rate reads 100%, at which even a draw of 0.999 succeeds. One
    // press is then enough, as a sure blow asks no question, and fewer than three stones are used.
    while (game.find("txtRate") && textOf(game, "txtRate") !== Lang.load(CommonText.CHANCE, null, "100%")) press("btnAdd");
    press("btnOK");
    await settle();
    expect(slot().forge.v).toBe(7);
    expect(own(Good.FORGE_STONE)).toBeLessThan(3);
});

test("a hero below the level cannot forge on, and at the top there is nothing to do", () => {
    // With the hero at level 4, a slot at forge 1 already meets its limit, so neither button nor
    // costs are shown.
    page.vo.level.setv(4);
    openForge(1);
    expect(game.find("txtLimit")).not.toBeNull();
    expect([game.find("btnOK") === null, all(NeedItem).length, all(StoneItem).length]).toEqual([true, 0, 0]);
    tap(game.stage, 4, 536);
    game.run(300);
    // Entry 0 holds the costs of the step from quality 0 to 1, so a quality equal to the length
    // has no entry left and is the top.
    slot().quality.setv(ConfigGame.instance.bodyQuality.length);
    press("btnQuality");
    expect([game.find("btnOK") === null, game.find("groupMax") !== null]).toEqual([true, true]);
});

test("a slot rises in quality", async () => {
    for (const need of ConfigGame.instance.bodyQuality[0].needList) give(need.id, need.amount);
    press("btnQuality");
    press("btnOK");
    await settle();
    expect([slot().quality.v, page.txtQuality.text]).toEqual([1, Lang.EQUIP_QUALITY_NAME[1]]);
});

test("sockets open for jade and a level, and a gem goes in and out", () => {
    // A gem's first argument is the attribute it raises, and a slot takes the one in gemAtt. The
    // second gem differs on purpose, so that it can be left out of the choice.
    const gem = GoodProxy.instance.getInfoByType(GoodUse.GEM).find(row => row.getArg(0) === slot().baseInfo.gemAtt)!;
    const other = GoodProxy.instance.getInfoByType(GoodUse.GEM).find(row => row.getArg(0) !== slot().baseInfo.gemAtt)!;
    const socket = (index: number): void => touchOn(all(BodyGemItem)[index]);
    const attack = page.vo.attack.v;
    press("btnGem");
    socket(2);
    // The third socket still lacks the level: its button is there but cannot be hit.
    expect([game.find("txtLevel") !== null, game.hit("btnOpen") === game.find("btnOpen")]).toEqual([true, false]);
    press("btnCancel");
    socket(0);
    expect(game.find("txtLevel")).toBeNull();
    give(Good.SOCKET_JADE, 5);
    press("btnOpen");
    expect([own(Good.SOCKET_JADE), slot().gemArr.map(({ open }) => open.v)]).toEqual([4, [1, 0, 0, 0, 0]]);

    give(gem.id, 2);
    give(other.id, 1);
    socket(0);
    // Both kinds of gem are in the bag, yet just the fitting one is offered.
    expect(all(GemChooseItem)).toHaveLength(1);
    touchOn(all(GemChooseItem)[0]);
    press("btnOK");
    expect([slot().gemArr[0].gemID.v, own(gem.id)]).toEqual([gem.id, 1]);
    expect(page.vo.attack.v).toBeGreaterThan(attack);

    socket(0);
    game.run(4000);
    // Without gold the gem stays in the socket, so the bag still holds one of the two. With
    // exactly the fee it comes back, the gold is at 0 and the attack is what it was at the start.
    expect(own(gem.id)).toBe(1);
    give(Good.GOLD, DefineData.GEM_REMOVE_NEED.v);
    socket(0);
    expect([slot().gemArr[0].gemID.v, own(gem.id), own(Good.GOLD)]).toEqual([0, 2, 0]);
    expect(page.vo.attack.v).toBe(attack);
});

test("the first refining counts at once, later ones are offered beside the old", async () => {
    const equip = piece({});
    slot().equip = equip;
    page.refresh();
    game.drag("txtGemAtt", 0, -300);
    await settle();
    game.run(1000);
    press("btnRefine");
    const { stuff } = EquipProxy.instance.refineConfigs.find(row => row.id === equip.equipInfo.id)!.stuffList[0];
    press("btnOK");
    expect(equip.refineArr).toEqual([]);
    game.run(4000);
    // Three portions pay for three refinings: the first, the one that is turned down and the one
    // that is accepted. The count of 0 at the end shows that keeping the old values gives nothing
    // back.
    give(stuff.id, 3 * stuff.amount);
    press("btnOK");
    await settle();
    const first = equip.refineStr;
    // With nothing to compare against, the first result is taken over without a window for the
    // choice.
    expect([game.shows("EQUIP_REFINE_RESULT_UI"), textOf(game, "txtRefine")]).toEqual([false, first]);

    // The draw changes from 0.999 to 0, so the new values differ from the old and the two texts
    // can be told apart.
    luck.mockReturnValue(0);
    press("btnOK");
    await settle();
    const [old, fresh] = [textOf(game, "txtOld"), textOf(game, "txtNew")];
    expect([old, fresh === first]).toEqual([first, false]);
    tap(game.stage, 4, 536);
    press("btnKeep");
    expect(equip.refineStr).toBe(first);

    press("btnOK");
    await settle();
    press("btnChange");
    await settle();
    expect([equip.refineStr, own(stuff.id), game.shows("EQUIP_REFINE_RESULT_UI")]).toEqual([fresh, 0, false]);
});
