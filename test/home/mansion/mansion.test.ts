/*
 * Plays the mansion window through its talents, vassals, towns and troubles, in a town world that
 * the tests share. Each test first calls openMansion, which starts a new save and returns the won
 * towns, and then changes those towns directly, since the window and the proxies work on the same
 * objects. Taps and presses drive the window; the results are read both from its rows and from the
 * model. Time has to be run between steps, so that one window is gone before the next tap.
 */
import { expect, test } from "vitest";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { HomeText } from "../../../src/home/HomeText";
import { MansionResultItem } from "../../../src/home/mansion/MansionResultItem";
import { MansionTalentItem } from "../../../src/home/mansion/MansionTalentItem";
import { MansionText } from "../../../src/home/mansion/MansionText";
import { MansionTownItem } from "../../../src/home/mansion/MansionTownItem";
import { MansionTroubleItem } from "../../../src/home/mansion/MansionTroubleItem";
import { MansionVassalItem } from "../../../src/home/mansion/MansionVassalItem";
import { MayorChooseItem } from "../../../src/home/mansion/MayorChooseItem";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { ModelText } from "../../../src/model/ModelText";
import { PackProxy } from "../../../src/model/option/PackProxy";
import type { TownVO } from "../../../src/model/town/TownVO";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { tapMask, textOf } from "../../worlds/uiGame";
import { answer, items, passRewards, press, tapIn } from "../../worlds/window";
import { heroes, openMansion } from "./mansion";

const game = townForAll(100);

/**
 * The order is talent, town, trouble, so dots()[1] asks for the town dot. A dot that is not found
 * counts as dark.
 */
const dots = (): boolean[] => ["imgDotTalent", "imgDotTown", "imgDotTrouble"].map(name => game.find(name) !== null);

const settle = (): Promise<void> => game.settle(600);

test("a talent is learned and opens the next; the soup gives all points back", async () => {
    await openMansion(game, { level: 20, goods: { 1095: 1 } });
    const { talent, curDot } = LordProxy.instance.vo;
    // The rows are looked up anew on each call, so a row rebuilt after a change is never read from
    // an old reference.
    const node = (index: number): MansionTalentItem => items(game, MansionTalentItem)[index];
    expect([node(0).imgLock.visible, node(1).imgLock.visible, dots()[0]]).toEqual([false, true, true]);
    expect(answer(game, "btnReset")).toBe(Lang.load(HomeText.NOTHING_TO_RESET));
    tapIn(game, node(1));
    expect([game.find("btnUpgrade"), textOf(game, "txtNeed")]).toEqual([null, "---"]);
    tapMask(game);
    game.run(300);

    // A lord of level 20 begins with 20 points. Two upgrades at one point each leave 18, and the
    // third is refused although points remain.
    tapIn(game, node(0));
    press(game, "btnUpgrade");
    press(game, "btnUpgrade");
    const [learned] = talent.list;
    expect([learned.level.v, curDot.v]).toEqual([2, 18]);
    expect(answer(game, "btnUpgrade")).toBe(Lang.load(MansionText.TALENT_REFUSED));
    tapMask(game);
    game.run(300);
    expect([node(1).imgLock.visible, node(0).txtLevel.text]).toEqual([false, "2"]);

    // The reset has to empty the talent slot of the pack too, or the lord would carry a talent he
    // no longer knows. The two spent points return, 18 + 2 = 20, and the second talent is locked
    // again.
    PackProxy.instance.talent = [21];
    press(game, "btnReset");
    press(game, "btnOK");
    expect([learned.level.v, curDot.v, PackProxy.instance.talent, own(Good.FORGET_SOUP)]).toEqual([0, 20, [], 0]);
    expect(node(1).imgLock.visible).toBe(true);
});

test("a free vassal joins the fighting heroes with his stars and loyalty, a governor stays", async () => {
    const [free, governor] = heroes(0);
    const [town] = await openMansion(game, {
        vassals: [
            [free, 70],
            [governor, 50],
        ],
        towns: 1,
    });
    // The governor is set on the town before the tab is opened, so that the rows are built with
    // it.
    town.heroID.setv(governor);
    VassalProxy.instance.list[0].star.setv(3);
    game.tap("btnTab1");
    game.run(500);
    // The governor comes first here although he was handed over second, and his row offers no
    // button to release him.
    const [first, second] = items(game, MansionVassalItem);
    expect([first.txtStatus.text, first.btnRemove.visible]).toEqual([Lang.load(ModelText.VASSAL_GOVERNS, null, town.name), false]);
    tapIn(game, second.btnRemove, 700);
    press(game, "btnOK");
    const hero = LordProxy.instance.vo.hero.getVO(free)!;
    expect([hero.level.v, hero.star.v, hero.curLoyal.v]).toEqual([1, 3, 70]);
    // A fresh hero with the same stars gives the expected strength. The two agree only if the real
    // one was recalculated after he took over the vassal's stars.
    const same = new HeroGameVO(free, LordProxy.instance.vo);
    same.star.setv(3);
    same.updateAtt();
    expect(hero.br.v).toBe(same.br.v);
    expect(VassalProxy.instance.list.map(({ roleInfo }) => roleInfo.id)).toEqual([governor]);
    press(game, "btnOK");
});

test("a town gets its governor and loses him again", async () => {
    const [busy, fit] = heroes(0);
    const [town, other] = await openMansion(game, {
        goods: { 1029: 1 },
        vassals: [
            [busy, 50],
            [fit, 98],
            [heroes(1)[0], 50],
        ],
        towns: 2,
    });
    // Of the three vassals one may be offered: this one already governs the other town, and the
    // third comes from another rarity.
    other.heroID.setv(busy);
    game.tap("btnTab2");
    game.run(500);
    expect(dots()[1]).toBe(true);
    // The row is found by its town and not by its position, so the order of the list does not
    // matter.
    const row = (): MansionTownItem => items(game, MansionTownItem).find(({ data }) => data === town)!;
    expect([row().txtHero.text, row().txtNum.text]).toEqual([Lang.load(MansionText.NO_GOVERNOR), "---"]);
    tapIn(game, row());
    press(game, "btnHire");
    const choices = items(game, MayorChooseItem);
    expect(choices.map(({ data }) => data.roleInfo.id)).toEqual([fit]);
    tapIn(game, choices[0]);
    // Loyalty goes from 98 to 100 with the appointment; the dismissal below takes it down to 90.
    // Each of the two steps uses up its one item.
    expect([town.heroID.v, town.vassalVO!.loyal.v, own(Good.APPOINTMENT)]).toEqual([fit, 100, 0]);
    expect(game.shows("DIALOG_UI")).toBe(true);
    tapMask(game);
    game.run(300);

    // Without the item for a dismissal the button leads to the quick purchase. That is closed
    // unused, and one item is added by hand before the second try.
    press(game, "btnFire");
    expect(game.shows("QUICK_BUY_UI")).toBe(true);
    tapMask(game);
    game.run(500);
    GoodProxy.instance.addItem(Good.DISMISSAL, 1, false);
    press(game, "btnFire");
    press(game, "btnOK");
    expect([town.heroID.v, VassalProxy.instance.getVO(fit)!.loyal.v, own(Good.DISMISSAL)]).toEqual([0, 90, 0]);
    // Two layers are tapped away one after the other, each with time to close, before the detail
    // window counts as gone.
    tapMask(game);
    game.run(300);
    tapMask(game);
    game.run(300);
    expect([game.shows("MANSION_TOWN_DETAIL_UI"), row().txtNum.text]).toEqual([false, "---"]);
});

test("taxes and patrols pass over towns in trouble; a disloyal governor brings nothing", async () => {
    const [loyal, disloyal, troubled] = heroes(0);
    const towns = await openMansion(game, {
        goods: { 1015: 10 },
        vassals: [
            [loyal, 100],
            [disloyal, 0],
            [troubled, 100],
        ],
        towns: 4,
    });
    game.tap("btnTab2");
    game.run(500);
    // No town has a governor yet, so both buttons answer with a refusal.
    expect([answer(game, "btnTax"), answer(game, "btnProbe")]).toEqual([
        Lang.load(MansionText.NO_TOWN_TO_TAX),
        Lang.load(MansionText.NO_TOWN_TO_PROBE),
    ]);
    // The fourth town stays without a governor and the third gets a trouble, which leaves two
    // towns for the tax and the patrol.
    [loyal, disloyal, troubled].forEach((id, i) => void towns[i].heroID.setv(id));
    towns[2].trouble.setv(2);

    const { policy } = towns[0].vassalVO!;
    // Each point of policy adds half a percent, and the result is rounded up: a base of 101 with
    // policy 50 gives 101 * 1.25 = 126.25, so 127. The disloyal governor's town has a result row
    // but adds nothing, so the first town alone makes up the sum.
    const tax = Math.ceil(towns[0].baseInfo.taxNum * (1 + 0.005 * policy));
    press(game, "btnTax");
    expect([own(Good.TAX_SILVER), own(Good.TAX_ORDER), items(game, MansionResultItem)]).toMatchObject([tax, 9, { length: 2 }]);
    game.run(600);
    tapMask(game);
    game.run(300);

    // bought orders are shown at once
    GoodProxy.instance.addItem(Good.TAX_ORDER, 5, true);
    // One of the ten orders went into the tax, so five more make 9 + 5 = 14.
    expect(textOf(game, "txtTaxNeed")).toMatch(/\/14$/);

    // What the patrol finds is not fixed, so it is enough that one good from the drop of the first
    // town is now owned.
    const { idArr } = ConfigGame.instance.getDrop(towns[0].baseInfo.dropID)!;
    press(game, "btnProbe");
    await settle();
    const lines = items(game, MansionResultItem).map(({ txt }) => txt.text);
    const names = (town: TownVO): string[] => [town.name, town.vassalVO!.roleInfo.name];
    expect(lines).toContain(Lang.load(MansionText.PROBE_EMPTY, null, ...names(towns[1])));
    expect([lines.length, idArr.some(id => own(id) > 0)]).toEqual([2, true]);
    // The disloyal governor's town also counts as visited although it brought nothing; the
    // troubled and the ungoverned one keep status 0.
    expect(towns.map(({ status }) => status.v)).toEqual([1, 1, 0, 0]);
    game.run(600);
    tapMask(game);
    game.run(300);
    for (const { status } of towns) status.setv(1);
    expect(answer(game, "btnProbe")).toBe(Lang.load(MansionText.ALL_PROBED));
});

test("troubles end by a fee or a sweep, and the way to the raiders leads to their area", async () => {
    // Level 89 is one short of the 90 at which the sweep below is accepted.
    const [fee, raid, far] = await openMansion(game, { level: 89, goods: { 1001: 10 }, towns: 3 });
    // The fee for trouble 2 is read from its config row, good first and amount second. Exactly
    // that amount is handed out, so paying must leave 0.
    const [good, amount] = [0, 1].map(index => ConfigGame.instance.getInfo(2, "trouble")!.getArg(index));
    GoodProxy.instance.addItem(good, amount, false);
    for (const [town, trouble] of [
        [fee, 2],
        [raid, 1],
        [far, 1],
    ] as const)
        town.trouble.setv(trouble);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    game.tap("btnTab3");
    game.run(500);
    const card = (town: TownVO): MansionTroubleItem => items(game, MansionTroubleItem).find(({ data }) => data === town)!;
    tapIn(game, card(fee).btnUse, 800);
    // The paid town loses its card, but the dot stays lit because two other towns are still in
    // trouble.
    expect([fee.trouble.v, own(good), card(fee), dots()[2]]).toEqual([0, 0, undefined, true]);

    // The refusal must leave the trouble as it was; after the lord reaches level 90 the same
    // button ends it.
    tapIn(game, card(raid).btnRobSweep, 100);
    expect([textOf(game, "txt"), raid.trouble.v]).toEqual([Lang.load(MansionText.SWEEP_LEVEL), 1]);
    game.run(4000);
    LordProxy.instance.vo.level.setv(90);
    tapIn(game, card(raid).btnRobSweep);
    await settle();
    expect([raid.trouble.v, own(Good.INGOT)]).toEqual([0, 0]);
    passRewards(game);

    tapIn(game, card(far).btnRobGo);
    const area = MissionProxy.instance.getAreaID(far.baseInfo.openID);
    // The lord must not be in that area already, or the wait below would end at once and prove
    // nothing.
    expect(area).not.toBe(AreaProxy.instance.curWorld.baseInfo.id);
    await game.until(() => AreaProxy.instance.curWorld.baseInfo.id === area, "the map of the area");
});
