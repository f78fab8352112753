/*
 * Prepares ready-made game states for the home screens, keyed by screen name in the default
 * export. Importing it runs nothing, since each entry is a function to be called later. Most
 * entries go through dress(), which starts a new store, equips one hero inside the callback of the
 * home asset group, and hands the opened page and the first body slot to its own callback. press()
 * uses that page to replay button names, while the gem and refine-result entries open a panel of
 * their own. EQUIP_MAKE_UI needs no hero and so does its own, smaller setup.
 */
import { EquipInforVO } from "../../config/goods/EquipInforVO";
import { GoodUse } from "../../config/ids/Good";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { Touched } from "../../core/PanelEvent";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { fillBag } from "../fillBag";
import { HeroPanel } from "../hero/HeroPanel";
import { EquipMakePanel } from "./EquipMakePanel";
import { EquipRefineResultPanel } from "./EquipRefineResultPanel";
import { GemChoosePanel } from "./GemChoosePanel";
import { HeroBodyPanel } from "./HeroBodyPanel";
import type { HeroBodyUI } from "./HeroBodyUI";

/** A well-dressed hero with a full bag, on his equipment page. */
function dress(then: (page: HeroBodyPanel, slot: HeroBodyVO) => void = () => {}): void {
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        StoreProxy.instance.startNew();
        const lord = LordProxy.instance.vo;
        lord.level.setv(80);
        HellProxy.instance.cur.setv(90);
        fillBag();
        HeroProxy.instance.addEmploy(601);
        // The lookup relies on the line above having put hero 601 into the lord's list; the `!`
        // hides a miss from the compiler.
        const hero = lord.hero.list.find(({ roleInfo }) => roleInfo.id === 601)!;
        // Narrowed to gear limited to this hero's main attribute, so that what is put on below
        // fits him.
        const gear = GoodProxy.instance.configs.filter(
            row => row instanceof EquipInforVO && row.limitAtt === hero.roleInfo.mainAtt,
        ) as EquipInforVO[];
        hero.level.setv(60);
        for (const slot of hero.body.list) {
            const own = gear.filter(row => row.body === slot.baseInfo.id);
            // Up to five spare pieces per slot go into the bag: rows 2 to 6 of the matching gear,
            // with 1 to 5 as second argument.
            EquipProxy.instance.list.push(...own.slice(2, 7).map((row, i) => GoodUtils.createEquip(row, 1 + i)));
            // Slot 6 stays bare, though its spare pieces are already in the bag.
            if (slot.baseInfo.id === 6) continue;
            // Needs at least five matching rows for the slot, because index 4 is read without a
            // check.
            slot.equip = GoodUtils.createEquip(own[4], 5);
            slot.equip.refineArr.push(...row("equip_refine", own[4].id).randomAtt(3));
            // Derived from the slot id so that the slots differ: slot 2 gets forge 7 and quality
            // 2, slot 5 gets forge 16 and quality 0.
            slot.forge.setv(3 * slot.baseInfo.id + 1);
            slot.quality.setv(slot.baseInfo.id % 5);
            slot.gemArr.slice(0, 4).forEach((socket, i) => {
                const gems = GoodProxy.instance.getType(GoodUse.GEM).filter(({ baseInfo }) => baseInfo.gemAtt === slot.baseInfo.gemAtt);
                socket.open.setv(1);
                // The first three sockets take gems 2, 3 and 4 of the matching ones, so five must
                // exist; a fourth socket is open but empty.
                if (i < 3) socket.gemID.setv(gems[i + 2].baseInfo.id);
            });
        }
        hero.updateAtt();
        new HeroPanel().show();
        const page = new HeroBodyPanel();
        page.initilize(hero.body.list[0]);
        then(page, hero.body.list[0]);
    });
}

/**
 * Returns a function, so dress() runs when the entry is called. The names reach onPanel in the
 * order given, with null data, as if pressed one after another.
 */
const press =
    (...buttons: Touched<HeroBodyUI>[]) =>
    () =>
        dress(page => {
            for (const nameType of buttons) page.onPanel({ nameType, data: null });
        });

export default {
    HERO_BODY_UI: press(),
    EQUIP_CHOOSE_UI: press("btnEquip"),
    BODY_FORGE_UI: press("btnForge"),
    BODY_QUALITY_UI: press("btnQuality"),
    BODY_GEM_UI: press("btnGem"),
    GEM_CHOOSE_UI: () =>
        dress((_, slot) =>
            new GemChoosePanel(() => {}, null).initilize(
                GoodProxy.instance.getType(GoodUse.GEM).filter(({ baseInfo }) => baseInfo.gemAtt === slot.baseInfo.gemAtt),
            ),
        ),
    EQUIP_REFINE_UI: press("btnRefine"),
    EQUIP_REFINE_RESULT_UI: () =>
        dress((_, { equip }) => {
            // Reads the gear of the first body slot, which therefore must not be slot 6, the one
            // dress() leaves without any.
            const refinement = row("equip_refine", equip!.equipInfo.id);
            new EquipRefineResultPanel(() => {}, null).initilize(equip!, refinement.randomAtt(3));
        }),
    EQUIP_MAKE_UI: () =>
        AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
            StoreProxy.instance.startNew();
            LordProxy.instance.vo.level.setv(25);
            fillBag();
            new EquipMakePanel().show();
        }),
};
