/*
 * Offers one entry for each realm screen, which prepares a record with begin and then opens the
 * screen. Whole scenes go through the scene helper, while the menu, preview and sweep are opened
 * directly as panels.
 */
import { must } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import { RealmProxy } from "../../model/realm/RealmProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RealmEnterPanel } from "./RealmEnterPanel";
import { RealmMenuPanel } from "./RealmMenuPanel";
import { RealmSweepPanel } from "./RealmSweepPanel";
import { RealmWorldPanel } from "./RealmWorldPanel";

/** A lord before the realms, some of whose stages he has won. */
function begin(won = 5, towers = 13): void {
    // Comes first, so that the values below are set on a new record.
    StoreProxy.instance.startNew();
    for (const area of AreaProxy.instance.list.slice(0, towers)) area.statusTower.setv(1);
    const { list } = RealmProxy.instance;
    for (const [index, stage] of list.slice(0, won).entries()) {
        stage.status.setv(1);
        // Each fourth stage, from the third on, gets two stars: five won stages have 3, 3, 2, 3
        // and 3.
        stage.starNum.setv(index % 4 === 2 ? 2 : 3);
    }
    for (const id of [413, 601, 602, 603, 604, 605]) HeroProxy.instance.addEmploy(id);
    // The sweep team consists of heroes employed in the line above.
    LordProxy.instance.sweep = [413, 601, 602];
    // Comes last, so that it runs with the won stages already in place.
    AreaRealmProxy.instance.handleEnter();
}

/**
 * Jumps from the callback of the asset check, since the scene needs the group of the home screens.
 */
const scene = (id: SceneID) => AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(id));
const stage = (id: number) => must(RealmProxy.instance.getVO(id), "realm", id);

export default {
    REALM_ENTRY_UI: () => {
        begin(0);
        scene(SceneID.REALM_ENTRY);
    },
    REALM_ENTRY_LOCKED: () => {
        // Seven towers instead of thirteen, so that the gate stays locked.
        begin(0, 7);
        scene(SceneID.REALM_ENTRY);
    },
    REALM_WORLD_UI: () => {
        begin();
        scene(SceneID.REALM);
    },
    REALM_WORLD_2: () => {
        begin(12);
        scene(SceneID.REALM);
    },
    REALM_MENU_UI: () => {
        begin(18);
        // The menu needs a map panel as its parent, though just the menu is shown.
        new RealmMenuPanel(new RealmWorldPanel()).show();
    },
    REALM_ENTER_UI: () => {
        begin();
        new RealmEnterPanel().initilize(stage(104));
    },
    REALM_ENTER_SMALL: () => {
        begin();
        new RealmEnterPanel().initilize(stage(107));
    },
    REALM_SWEEP_UI: () => {
        begin();
        new RealmSweepPanel(new RealmEnterPanel()).initilize(stage(104));
    },
};
