/*
 * Opens the crafting and the forging page on a prepared game. Once the home assets are loaded it
 * starts a new store, fills the bag, adds three grails and opens the page of the given NPC.
 */
import { Npc } from "../../config/ids/Npc";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { fillBag } from "../../home/fillBag";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { GrailUtils } from "../../model/grail/GrailUtils";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { NpcFuncPanel } from "../street/NpcFuncPanel";

/** A rich lord with some grails, who looks at the first recipe of an NPC. */
const visit = (npc: Npc) => () =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        // Comes first, since everything below fills the state that it starts.
        StoreProxy.instance.startNew();
        HellProxy.instance.cur.setv(90);
        const lord = LordProxy.instance.vo;
        fillBag();
        // The `!` asserts that each of these ids yields a grail.
        GrailProxy.instance.list = [1, 3, 18].map(id => GrailUtils.create(id, true)!);
        new NpcFuncPanel(false).initilize(lord.npc.row(npc));
    });

export default { COMBINE_UI: visit(Npc.CRAFT), GRAIL_MAKE_UI: visit(Npc.FORGE) };
