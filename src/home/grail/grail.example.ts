/*
 * Opens the grail windows on a prepared game, one entry for each. The entries go through own,
 * which waits for the home assets, starts a new game, fills it and passes on the grail that the
 * hero wears. The order in own matters: the hero is employed before being looked up, and the
 * grails are made before one is put on.
 */
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { GrailUtils } from "../../model/grail/GrailUtils";
import type { GrailVO } from "../../model/grail/GrailVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { fillBag } from "../fillBag";
import { GrailChoosePanel } from "./GrailChoosePanel";
import { GrailDetailPanel } from "./GrailDetailPanel";
import { GrailPanel } from "./GrailPanel";
import { GrailWashPanel } from "./GrailWashPanel";
import { GrailWashResultPanel } from "./GrailWashResultPanel";

const HERO = 601;

/** A bag full of goods and grails, of which a hero wears one. */
function own(then: (worn: GrailVO) => void): void {
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        StoreProxy.instance.startNew();
        HellProxy.instance.cur.setv(90);
        fillBag();
        HeroProxy.instance.addEmploy(HERO);
        const hero = LordProxy.instance.vo.hero.list.find(({ roleInfo }) => roleInfo.id === HERO)!;
        hero.level.setv(60);
        GrailProxy.instance.list = [26, 14, 10, 30, 1, 7, 12, 13, 24, 2].map(id => GrailUtils.create(id, true)!);
        GrailProxy.instance.list.forEach((grail, i) => {
            // Levels run 0, 2, 4 up to 18, so the worn grail at index 3, made from id 30, has
            // level 6.
            grail.level.setv(2 * i);
        });
        const worn = GrailProxy.instance.list[3];
        // Draws again until there are at least six attributes. The loop ends only if this grail's
        // attList can yield that many.
        do worn.attArr = GrailUtils.newAttList(worn.baseInfo.attList);
        while (worn.attArr.length < 6);
        HeroProxy.instance.changeGrail(hero, worn, false);
        then(worn);
    });
}

const page = (tab: "btnTab0" | "btnTab1" | "btnTab2") => () =>
    own(grail => {
        const window = new GrailDetailPanel(false);
        window.initilize(grail);
        // Chooses the tab as a press would. The event argument is null, so listeners of the tab
        // must not read it.
        window.UI[tab].emit("pointerdown", null as never);
    });

export default {
    GRAIL_UI: () => own(() => new GrailPanel().show()),
    GRAIL_DETAIL_UI: page("btnTab0"),
    GRAIL_WASH_UI: page("btnTab1"),
    GRAIL_SKILL_UI: page("btnTab2"),
    // The owner is there because own has already put the grail on the hero.
    GRAIL_CHOOSE_UI: () => own(({ owner }) => new GrailChoosePanel(() => {}, null).initilize(owner!)),
    // The draw is made directly, without washGrail and its payment.
    GRAIL_WASH_RESULT_UI: () =>
        own(grail =>
            new GrailWashResultPanel(new GrailWashPanel(new GrailDetailPanel(true))).initilize(
                grail,
                GrailUtils.newAttList(grail.baseInfo.attList),
            ),
        ),
};
