/*
 * Builds a table of example screens, keyed by UI name, whose entries each set up a game state and
 * then open an NPC's window. `visit` does the shared work in a fixed order: load the home assets,
 * start a new store, fill the lord's state, run `prepare`, load the NPC assets, show the window,
 * run `open`. The `prepare` functions change proxies that the pages read, so they run after
 * `startNew` and before the window exists. `open` puts a further panel on top where an entry needs
 * one.
 */
import { Counter } from "../config/ids/Counter";
import { Npc } from "../config/ids/Npc";
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { fillBag } from "../home/fillBag";
import { HeroGameVO } from "../model/hero/HeroGameVO";
import { VassalProxy } from "../model/hero/VassalProxy";
import { VassalVO } from "../model/hero/VassalVO";
import { LordProxy } from "../model/lord/LordProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { DigProxy } from "../model/town/DigProxy";
import { EscortProxy } from "../model/town/EscortProxy";
import { GenProxy } from "../model/town/GenProxy";
import { PracticeProxy } from "../model/town/PracticeProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { EscortMovePanel } from "./escort/EscortMovePanel";
import { EscortPanel } from "./escort/EscortPanel";
import { EscortReadyPanel } from "./escort/EscortReadyPanel";
import { GenItem } from "./gen/GenItem";
import { GenUnlockPanel } from "./gen/GenUnlockPanel";
import { HeroChoosePanel } from "./practice/HeroChoosePanel";
import { NpcFuncPanel } from "./street/NpcFuncPanel";

/** A lord with heroes, vassals and a full bag on a visit. */
const visit =
    (npc: Npc, prepare: () => void = () => {}, open: () => void = () => {}) =>
    () =>
        AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
            StoreProxy.instance.startNew();
            HellProxy.instance.cur.setv(90);
            fillBag();
            const { vo } = LordProxy.instance;
            vo.level.setv(90);
            // The first eight ids become heroes, with levels falling from 65 to 37 (65 - 4 * 7).
            // The last four become vassals built from the id alone, so the level set on their
            // `HeroGameVO` does not reach them.
            for (const [i, id] of [601, 602, 603, 604, 605, 606, 607, 608, 609, 610, 611, 612].entries()) {
                const hero = new HeroGameVO(id, vo);
                hero.level.setv(65 - 4 * i);
                if (i < 8) vo.hero.list.push(hero);
                else VassalProxy.instance.list.push(new VassalVO(id));
            }
            prepare();
            AssetDict.checkGroup(ConstData.GROUP_NPC, () => {
                // Ids below 200 get the tavern's ground, others the market's.
                new NpcFuncPanel(npc < 200).initilize(vo.npc.row(npc));
                // The service page loads asynchronously, so `open` can't count on it being there
                // yet.
                open();
            });
        });

function errands(): void {
    // Needs at least two entries in `curList`; with fewer, the calls below would throw.
    const [first, second] = GenProxy.instance.curList;
    first.curNum.setv(4);
    second.addProcess(99);
}

/**
 * Returns a function, so the time is fixed when the table is built but the digging starts only on
 * the visit.
 */
const dig = (time: number) => () => {
    DigProxy.instance.start();
    DigProxy.instance.time.setv(time);
};

/**
 * Puts three escorts into different states and leaves `list[3]` untouched for the ready panel. The
 * team comes from the vassals that `visit` added, so this can't run before them.
 */
function escorts(): void {
    const { list } = EscortProxy.instance;
    list[0].status.setv(1);
    list[0].teamArr = VassalProxy.instance.collectList(list[0].baseInfo.teamNum).map(({ roleInfo }) => roleInfo.id);
    list[0].time.setv(list[0].baseInfo.needTime / 2);
    list[1].status.setv(1);
    list[1].time.setv(list[1].baseInfo.needTime);
    list[2].status.setv(2);
    LordProxy.instance.vo.npc.row(Npc.ESCORT).value.setv(500);
    EscortProxy.instance.updateOpen();
}

function practice(): void {
    MarkProxy.instance.addValue(Counter.PRACTICE_LEVELS, 2);
    // Uses the first two heroes pushed by `visit`.
    for (const i of [0, 1]) PracticeProxy.instance.list[i].setHero(LordProxy.instance.vo.hero.list[i]);
}

export default {
    TAVERN_BUY_UI: visit(Npc.TAVERN),
    GEN_UI: visit(Npc.ERRANDS, errands),
    GEN_UNLOCK_UI: visit(Npc.ERRANDS, errands, () => {
        const item = new GenItem(0);
        // The same errand whose `curNum` was set to 4 in `errands`.
        item.initData(GenProxy.instance.curList[0]);
        new GenUnlockPanel().initilize(item);
    }),
    DIG_UI: visit(Npc.DIG, dig(9000)),
    ESCORT_UI: visit(Npc.ESCORT, escorts),
    ESCORT_READY_UI: visit(Npc.ESCORT, escorts, () => new EscortReadyPanel(new EscortPanel()).initilize(EscortProxy.instance.list[3])),
    ESCORT_MOVE_UI: visit(Npc.ESCORT, escorts, () => new EscortMovePanel().initilize(EscortProxy.instance.list[0])),
    PRACTICE_UI: visit(Npc.PRACTICE, practice),
    HERO_CHOOSE_UI: visit(Npc.PRACTICE, practice, () => new HeroChoosePanel().initilize(LordProxy.instance.vo.hero.list, () => {}, null)),
};
