/*
 * Puts the realm map and the energy display into one scene with its own music.
 */
import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import { AssetEnergyPanel } from "../../town/asset/AssetEnergyPanel";
import { RealmWorldPanel } from "./RealmWorldPanel";

/** The map of the realms. */
export class SceneRealm extends APanelScene {
    protected readonly panels = [new RealmWorldPanel(), new AssetEnergyPanel()];
    protected readonly music = "BGM_REALM";

    /** Loads the background before the transition ends. */
    static async load(): Promise<void> {
        // Covers the current realm alone; the name must match the one that RealmWorldUI.groundOf
        // builds.
        await Resources.loadFiles(`REALM_BG${AreaRealmProxy.instance.curWorld.baseInfo.id}_jpg`);
    }
}
