/*
 * Opens the mansion's screens on a made-up game, so that each can be looked at alone. open() waits
 * for the home assets, starts a new store, fills the models with varied values and then opens a
 * window. press() goes on from there by touching parts on the pop layer. The exported table ties
 * the name of each screen to the steps that lead to it.
 */
import type { Container } from "pixi.js";
import { ConfigGame } from "../../config/ConfigGame";
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { VassalProxy } from "../../model/hero/VassalProxy";
import { VassalVO } from "../../model/hero/VassalVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { TownProxy } from "../../model/town/TownProxy";
import { WantedProxy } from "../../model/town/WantedProxy";
import { WantedVO } from "../../model/town/WantedVO";
import { HellProxy } from "../../model/unlock/HellProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { WindowSet } from "../WindowSet";
import { MansionUI } from "./MansionUI";
import { MayorChoosePanel } from "./MayorChoosePanel";

/** A lord with towns, vassals and worries of every kind. */
const open = (name: string, tab = 0, then = (): void => {}): void =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, async () => {
        // Has to come first, as the values below are set on top of the new game.
        StoreProxy.instance.startNew();
        HellProxy.instance.cur.setv(38);
        const lord = LordProxy.instance.vo;
        lord.level.setv(48);
        lord.curDot.setv(12);
        // Each level goes to the talent at the same index, and the zeros leave some talents
        // unlearned.
        [6, 2, 0, 0, 10, 1, 0, 0, 3].forEach((level, i) => void lord.talent.list[i].level.setv(level));
        VassalProxy.instance.list = HeroProxy.instance.configs
            .filter(({ rare }) => rare < 2)
            .slice(0, 14)
            .map(({ id }, i) => {
                const vassal = new VassalVO(id);
                // Stars run 0, 1, 2, 3 and start over, so vassal 5 gets 1.
                vassal.star.setv(i % 4);
                return vassal;
            });
        for (const good of [1015, 1029, 1039, 1001]) GoodProxy.instance.addItem(good, 320, false);
        TownProxy.instance.list.slice(0, 9).forEach(({ baseInfo, heroID, trouble, status }, i) => {
            MissionProxy.instance.row(baseInfo.openID).addStar(3);
            // Towns 0, 3 and 6 stay without a governor. The others take the vassal at their own
            // index, so no two share one.
            if (i % 3) heroID.setv(VassalProxy.instance.list[i].roleInfo.id);
            // Towns 3 and 7 get their index as trouble, and the next line gives town 4 trouble 1.
            // So there is trouble both without a governor (3) and with one (4 and 7).
            if (i % 4 === 3) trouble.setv(i);
            if (i === 4) trouble.setv(1);
            status.setv(i % 2);
        });
        const { list } = WantedProxy.instance;
        ConfigGame.instance.dict.wanted
            .filter(({ id }) => [4, 41, 56, 30].includes(id))
            .forEach((row, i) => {
                list[i] = new WantedVO(row);
            });
        // Takes the last entry that needs time; the assertion expects at least one among the
        // chosen rows.
        const timed = list.filter(({ baseInfo }) => baseInfo.needTime).at(-1)!;
        timed.status.setv(1);
        timed.teamArr = VassalProxy.instance.collectList(4).map(({ roleInfo }) => roleInfo.id);
        timed.addProcess(70);
        const windows = new WindowSet();
        await windows.open(name);
        const ui = Layers.popLayer.children.at(-1);
        // Tab 0 presses nothing and leaves the window as it opened. The press goes straight to the
        // tab's button, without a real event.
        if (ui instanceof MansionUI && tab) ui[`btnTab${tab as 1 | 2 | 3}`].emit("pointerdown", null as never);
        // Leaves the window a second to build up before the next step.
        setTimeout(then, 1000);
    });

/** Touches a part by its name, or a view by its skin. */
function press(name: string): void {
    // Searches depth first, and once a match is found the remaining children are not searched.
    const find = (node: Container): Container | null =>
        node.label === name || (node instanceof LayoutEUI && node.skin === name)
            ? node
            : node.children.reduce<Container | null>((found, child) => found ?? find(child), null);
    const part = find(Layers.popLayer);
    // The part may not exist yet, so the search repeats every 200 ms until it does. A name that
    // never appears keeps it going.
    if (!part) return void setTimeout(() => press(name), 200);
    // The event carries nothing but currentTarget, so a listener must not need more from it.
    part.emit("pointertap", { currentTarget: part } as never);
}

export default {
    WANTED_UI: () => open("WantedPanel"),
    MANSION_UI: () => open("MansionPanel"),
    MANSION_TALENT_UI: () => open("MansionPanel"),
    MANSION_TALENT_DETAIL_UI: () => open("MansionPanel", 0, () => press("MANSION_TALENT_ITEM")),
    MANSION_VASSAL_UI: () => open("MansionPanel", 1),
    MANSION_TOWN_UI: () => open("MansionPanel", 2),
    MANSION_TOWN_DETAIL_UI: () => open("MansionPanel", 2, () => press("MANSION_TOWN_ITEM")),
    MANSION_TROUBLE_UI: () => open("MansionPanel", 3),
    // Opened without a town: it offers all free vassals, unfiltered by rarity, and a pick does
    // nothing.
    MAYOR_CHOOSE_UI: () => open("MansionPanel", 2, () => new MayorChoosePanel(() => {}, null).initilize(VassalProxy.instance.freeList)),
    MANSION_RESULT_UI: () => open("MansionPanel", 2, () => press("btnTax")),
};
