/*
 * Handles the gate scene, where the player either leaves for home or touches the lock. Touching it
 * plays the unlocking once the towers of all areas are finished, and otherwise shows how many are.
 * Both answers are computed from the area list at each call, so nothing here needs updating when a
 * tower is won.
 */
import { Dialog } from "../../config/ids/Dialog";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { LobbyText } from "../LobbyText";
import { RealmEntryUI } from "./RealmEntryUI";
import type { SceneRealmEntry } from "./SceneRealmEntry";

/** The locked gate of the realms. */
export class RealmEntryPanel extends ScenePanel<RealmEntryUI> {
    protected override readonly view = RealmEntryUI;

    override layout(): void {
        super.layout();
        // InterLude_Unlock_Stone looks the UI up by this label, so the two strings must stay
        // equal.
        this._ui.label = "RealmEntryUI";
    }

    override show(): void {
        super.show();
        if (!this.isTowerFinish) DialogFrame.instance.create(Dialog.REALM_LOCKED);
    }

    override onPanel({ nameType }: PanelEvent<RealmEntryUI>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnLock") this.handleLock();
    }

    handleLock(): void {
        // The cast relies on this panel being shown by SceneRealmEntry, which owns the animation.
        if (this.isTowerFinish) (SceneManager.instance.cur as SceneRealmEntry).playUnlock();
        else
            ConfirmFrame.instance.create(
                Lang.load(LobbyText.REALM_LOCKED, Ink.accent, `${this.stoneNum}/${AreaProxy.instance.list.length}`),
            );
    }

    get isTowerFinish(): boolean {
        return AreaProxy.instance.list.every(area => area.isTowerFinish);
    }

    /** How many towers have been won. */
    get stoneNum(): number {
        return AreaProxy.instance.list.filter(area => area.isTowerFinish).length;
    }
}
