import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import { AssetEnergyPanel } from "../../town/asset/AssetEnergyPanel";
import { RealmWorldPanel } from "./RealmWorldPanel";

/** The map of the realms. */
export class SceneRealm extends BaseScene {
    private readonly _panel = new RealmWorldPanel();
    private readonly _energy = new AssetEnergyPanel();

    /** The ground is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles(`REALM_BG${AreaRealmProxy.instance.curWorld.baseInfo.id}_jpg`);
    }

    protected override overShow(): void {
        this._panel.show();
        this._energy.show();
        SoundManager.music.play("BGM_REALM");
    }

    override destroy(): void {
        super.destroy();
        this._panel.destroy();
        this._energy.destroy();
    }
}
