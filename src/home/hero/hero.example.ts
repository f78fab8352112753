/*
 * Builds a well-filled game state and opens the hero window on it, or one of its pages. `open`
 * waits for the home assets before `show` sets up the store, the goods, the heroes and one fully
 * equipped hero. The last two entries open their panels without the hero window.
 */
import { EquipInforVO } from "../../config/goods/EquipInforVO";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { Touched } from "../../core/PanelEvent";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { FashionUnlockPanel } from "./FashionUnlockPanel";
import { HeroAttPanel } from "./HeroAttPanel";
import { HeroFashionPanel } from "./HeroFashionPanel";
import { HeroPanel } from "./HeroPanel";
import type { HeroUI } from "./HeroUI";
import { KarmaUnlockPanel } from "./KarmaUnlockPanel";

/** The window as a lord sees it after a few weeks, with one of its pages. */
const open = (button: Touched<HeroUI> | null = null): void => AssetDict.checkGroup(ConstData.GROUP_HOME, () => show(button));

function show(button: Touched<HeroUI> | null): void {
    // Has to come before everything else here, since the lines below change the state it starts.
    StoreProxy.instance.startNew();
    const lord = LordProxy.instance.vo;
    lord.level.setv(80);
    HellProxy.instance.cur.setv(90);
    for (const { id } of GoodProxy.instance.configs.filter(good => !good.isEquip)) {
        const good = GoodUtils.newGood(id)!;
        good.amount.setv(12_345);
        GoodProxy.instance.list.push(good);
    }
    for (const id of [601, 603, 605, 607, 608, 610, 504, 510, 412, 413]) HeroProxy.instance.addEmploy(id);
    lord.hero.list.forEach((hero, i) => {
        // Gives a range of cases: the first hero gets level 60, the tenth 60 - 45 = 15, and the
        // stars run 0, 1, 2, 3 and begin again.
        hero.level.setv(60 - 5 * i);
        hero.star.setv(i % 4);
        hero.curExp.setv(100 * hero.level.v * hero.level.v * 0.6);
        hero.viscus.level.setv(4);
        hero.curDot.setv(30);
        hero.armyVO.trainArr[0].level.setv(2);
        // The attributes are worked out after the levels and stars are set, and before `sortList`
        // is read.
        hero.updateAtt();
        hero.armyVO.updateAtt();
    });
    const [first] = lord.hero.sortList;
    first.office.setv(3);
    first.body.list.forEach((slot, i) => {
        // Leaves one slot without equipment, so the window shows an empty one as well.
        if (i === 5) return;
        const piece = GoodProxy.instance.configs.find(row => row instanceof EquipInforVO && row.body === slot.baseInfo.id) as EquipInforVO;
        // The remainder keeps this argument between 1 and 5: slot 4 gets 5, slot 5 is skipped and
        // slot 6 gets 2.
        slot.equip = GoodUtils.createEquip(piece, 1 + (i % 5));
        slot.forge.setv(3 * i);
        slot.quality.setv(i % 6);
    });
    // Needed a second time, as the equipment was added after the first calculation.
    first.updateAtt();
    const panel = new HeroPanel();
    panel.show();
    // Takes the same way as a tap on the button, so the page opens on the hero the window has
    // selected.
    if (button) panel.onPanel({ nameType: button, data: null });
}

export default {
    HERO_UI: () => open(),
    HERO_ADD_UI: () => open("btnAdd"),
    HERO_ARMY_UI: () => open("btnArmy"),
    HERO_ATT_UI: () => open("btnInfo"),
    HERO_STAR_UI: () => open("btnStar"),
    HERO_SKILL_UI: () => open("btnSkill"),
    HERO_OFFICE_UI: () => open("btnOffice"),
    HERO_VISCUS_UI: () => open("btnViscus"),
    HERO_FASHION_UI: () => open("btnSkin"),
    FASHION_UNLOCK_UI: () => {
        const panel = new FashionUnlockPanel(new HeroFashionPanel());
        StoreProxy.instance.startNew();
        panel.initilize(LordProxy.instance.vo.fashion.list[0]);
    },
    KARMA_UNLOCK_UI: () => {
        const panel = new KarmaUnlockPanel(new HeroAttPanel());
        StoreProxy.instance.startNew();
        // Reads the bond only after `startNew`, so that it belongs to the new state.
        panel.initilize(LordProxy.instance.vo.karma.list[0]);
    },
};
