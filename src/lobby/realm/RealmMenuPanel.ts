/*
 * Opens the realm list over the map and passes the chosen realm to the map panel, which does the
 * travelling.
 */
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";
import { RealmMenuUI } from "./RealmMenuUI";
import type { RealmWorldPanel } from "./RealmWorldPanel";

/** Switches to another realm. */
export class RealmMenuPanel extends WindowPanel<RealmMenuUI> {
    protected override readonly view = RealmMenuUI;

    constructor(private readonly _parent: RealmWorldPanel) {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    protected override place(): void {
        this.add(this._ui, Layers.popLayer);
    }

    override onPanel({ data: area }: PanelEvent<RealmMenuUI, AreaRealmVO>): void {
        // The current realm changes inside the callback, so travel decides when the switch happens
        // and the menu closes. Events are not told apart by name: each must carry a realm.
        this._parent.travel(area, () => {
            AreaRealmProxy.instance.curWorld = area;
            this.close();
        });
    }
}
