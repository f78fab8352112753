/*
 * Maps the names of bird screens to functions that prepare a game state and open that screen.
 * `visit` fills the bird list, loads the home and NPC asset groups one after the other, opens the
 * NPC page and only then runs the given opener. The openers therefore rely on the birds and on
 * both asset groups being there.
 */
import { Npc } from "../../config/ids/Npc";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { later } from "../../engine/Tween";
import { fillBag } from "../../home/fillBag";
import { exampleLord } from "../../lobby/exampleLord";
import { BirdBattlePlayerVO } from "../../model/bird/BirdBattlePlayerVO";
import { BirdProxy } from "../../model/bird/BirdProxy";
import { BirdVO } from "../../model/bird/BirdVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import { Bird_Battle_Handler } from "./Bird_Battle_Handler";
import { BirdCatchPanel } from "./BirdCatchPanel";
import { BirdChoosePanel } from "./BirdChoosePanel";
import { BirdComparePanel } from "./BirdComparePanel";
import { BirdCookPanel } from "./BirdCookPanel";
import { BirdCookResultPanel } from "./BirdCookResultPanel";
import { BirdDetailPanel } from "./BirdDetailPanel";
import { BirdGetPanel } from "./BirdGetPanel";
import { BirdUI } from "./BirdUI";

const RIVAL = "白马银枪小将军";

/** A lord who has kept birds for long. */
export function keepBirds(count = 10): void {
    exampleLord();
    fillBag();
    StoreProxy.instance.store.nickname = "周扛刀";
    for (let i = 0; i < count; i++) {
        // The first eight configs are used in turn, so the ninth bird is of the same kind as the
        // first.
        const bird = new BirdVO(BirdProxy.instance.configs[i % 8]);
        // The values fall with the index to make the birds differ: bird 0 gets 5, 22 and 40, bird
        // 9 gets 2, 13 and 13. Beyond 14 birds the fourth value would become negative.
        bird.loadData = [0, 5 - (i % 6), 22 - i, 40 - 3 * i, 95.5, 13.2, 8.9, 12.4, 11.5, 1.85, 1.4, 0];
        // Health runs through full, two thirds, one third and zero, and starts again with every
        // fifth bird. It is set after `loadData`, as a share of the bird's maximum.
        bird.curHP.setv(Math.floor(bird.hp.v * (1 - (i % 4) / 3)));
        BirdProxy.instance.list.push(bird);
    }
}

/**
 * Returns a function, so that importing the examples changes nothing. Leaving out `count` gives
 * the default of ten birds, while 0 gives an empty list.
 */
const visit = (open: () => void, count?: number) => (): void => {
    keepBirds(count);
    AssetDict.checkGroup(ConstData.GROUP_HOME, () =>
        AssetDict.checkGroup(ConstData.GROUP_NPC, () => {
            new NpcFuncPanel(true).initilize(LordProxy.instance.vo.npc.row(Npc.BIRDS));
            open();
        }),
    );
};

/**
 * Needs at least one bird, so the screens that use it keep the default count.
 */
const best = (): BirdVO => BirdProxy.instance.sortList[0];

/** Two birds that have already hurt each other. */
function fight(): void {
    // Takes the first and the seventh of the sorted birds, so at least seven must have been made.
    const fighters = [0, 6].map(i => new BirdBattlePlayerVO(BirdProxy.instance.sortList[i], true));
    fighters[1].name = RIVAL;
    new Bird_Battle_Handler(() => () => {}).start(fighters[0], fighters[1]);
}

/** Waits until `NpcFuncPanel` has loaded the page. */
function turnPage(): void {
    // Searches by class and tries again every 200 milliseconds, without a limit, because the page
    // may be added only after the opener has run.
    const page = NpcFuncPanel.UI.groupFunc.children.find(child => child instanceof BirdUI);
    if (page) page.tab.changeTab(1);
    else later(200, turnPage);
}

export default {
    BIRD_UI: visit(() => {}),
    BIRD_BAG_UI: visit(() => {}, 0),
    BIRD_ENTER_UI: visit(turnPage),
    BIRD_CATCH_UI: visit(() => new BirdCatchPanel({ refresh: () => {} }).show()),
    BIRD_GET_UI: visit(() => new BirdGetPanel().initilize(best())),
    BIRD_DETAIL_UI: visit(() => new BirdDetailPanel().initilize(best())),
    BIRD_COOK_UI: visit(() => new BirdCookPanel().show()),
    BIRD_COOK_RESULT_UI: visit(() => new BirdCookResultPanel().initilize(best().countCook())),
    BIRD_CHOOSE_UI: visit(() => new BirdChoosePanel(() => {}).initilize(BirdProxy.instance.sortList)),
    BIRD_COMPARE_UI: visit(() => new BirdComparePanel().initilize(best().paperStr, BirdProxy.instance.enemyVO.paperStr)),
    BIRD_BATTLE_UI: visit(fight),
};
