/*
 * Shows the gate panel as a scene and owns the unlocking animation, which the panel starts through
 * playUnlock.
 */
import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { InterLude_Unlock_Stone } from "./InterLude_Unlock_Stone";
import { RealmEntryPanel } from "./RealmEntryPanel";

/** Before the gate of the realms, which all signal towers together unlock. */
export class SceneRealmEntry extends APanelScene {
    override readonly oneWay = true;
    protected readonly panels = [new RealmEntryPanel()];
    protected readonly music = "BGM_SECRET";
    private _interlude: InterLude_Unlock_Stone | null = null;

    static async load(): Promise<void> {
        await Resources.loadFiles("REALM_ENTRY_BG_jpg");
    }

    playUnlock(): void {
        // Kept in a field so that destroy can reach it.
        this._interlude = new InterLude_Unlock_Stone();
        this._interlude.start();
    }

    override destroy(): void {
        super.destroy();
        // Stops an animation still under way and releases its input lock; without one there is
        // nothing to do.
        this._interlude?.destroy();
    }
}
