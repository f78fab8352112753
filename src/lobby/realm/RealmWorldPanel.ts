/*
 * Connects the realm map to its two windows, the menu of realms and the stage preview. Each window
 * is created on first use, kept for later calls and destroyed together with the map. The area
 * shown is read from AreaRealmProxy, which the menu changes during a journey.
 */
import { CommonText } from "../../config/CommonText";
import { AMapPanel } from "../../mission/world/AMapPanel";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";
import type { RealmVO } from "../../model/realm/RealmVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { RealmEnterPanel } from "./RealmEnterPanel";
import { RealmMenuPanel } from "./RealmMenuPanel";
import { RealmWorldUI } from "./RealmWorldUI";

/** The second campaign: the realms behind the gate. */
export class RealmWorldPanel extends AMapPanel<AreaRealmVO, RealmVO, RealmWorldUI> {
    private _menu: RealmMenuPanel | null = null;
    private _enter: RealmEnterPanel | null = null;

    protected get area(): AreaRealmVO {
        return AreaRealmProxy.instance.curWorld;
    }

    protected override newUI(): RealmWorldUI {
        const ui = new RealmWorldUI();
        ui.label = "RealmWorldUI";
        return ui;
    }

    protected showMap(): void {
        this._menu ??= new RealmMenuPanel(this);
        this._menu.show();
    }

    selectTown(stage: RealmVO): void {
        // A stage not yet reached is ignored silently, while one that is reached but closed in the
        // config gets a message.
        if (!stage.isOpen) return;
        if (!stage.baseInfo.isOpen) {
            EffectManager.addPopLang(CommonText.CLOSED);
            return;
        }
        this._enter ??= new RealmEnterPanel();
        this._enter.initilize(stage);
    }

    override destroy(): void {
        // Either window may never have been opened, hence the optional calls.
        this._menu?.destroy();
        this._enter?.destroy();
        super.destroy();
    }
}
