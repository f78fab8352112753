import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { RealmEntryUI } from "./RealmEntryUI";
import type { SceneRealmEntry } from "./SceneRealmEntry";

const LOCKED = { dialog: 5, text: 480 };

/** The locked gate of the realms. */
export class RealmEntryPanel extends BasePanel {
    override layout(): void {
        super.layout();
        const ui = new RealmEntryUI();
        ui.label = "RealmEntryUI";
        this.add(ui, Layers.frameLayer);
    }

    override show(): void {
        super.show();
        if (!this.isTowerFinish) DialogFrame.instance.create(LOCKED.dialog);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnLock") this.handleLock();
    }

    handleLock(): void {
        if (this.isTowerFinish) (SceneManager.instance.cur as SceneRealmEntry).playUnlock();
        else ConfirmFrame.instance.create(Lang.load(LOCKED.text, "ffff00", `${this.stoneNum}/${AreaProxy.instance.list.length}`));
    }

    get isTowerFinish(): boolean {
        return AreaProxy.instance.list.every(area => area.isTowerFinish);
    }

    /** How many towers have been won. */
    get stoneNum(): number {
        return AreaProxy.instance.list.filter(area => area.isTowerFinish).length;
    }
}
