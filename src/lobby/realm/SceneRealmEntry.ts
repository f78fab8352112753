import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { InterLude_Unlock_Stone } from "./InterLude_Unlock_Stone";
import { RealmEntryPanel } from "./RealmEntryPanel";

/** Before the gate of the realms, which all signal towers together unlock. */
export class SceneRealmEntry extends BaseScene {
    override readonly oneWay = true;
    private readonly _panel = new RealmEntryPanel();
    private _interlude: InterLude_Unlock_Stone | null = null;

    static async load(): Promise<void> {
        await Resources.loadFiles("REALM_ENTRY_BG_jpg");
    }

    protected override overShow(): void {
        this._panel.show();
        SoundManager.music.play("BGM_SECRET");
    }

    playUnlock(): void {
        this._interlude = new InterLude_Unlock_Stone();
        this._interlude.start();
    }

    override destroy(): void {
        super.destroy();
        this._panel.destroy();
        this._interlude?.destroy();
    }
}
