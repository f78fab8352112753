import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";
import { RealmMenuUI } from "./RealmMenuUI";
import type { RealmWorldPanel } from "./RealmWorldPanel";

/** Switches to another realm. */
export class RealmMenuPanel extends TweenPanel {
    private _ui!: RealmMenuUI;

    constructor(private readonly _parent: RealmWorldPanel) {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new RealmMenuUI();
        this.add(this._ui, Layers.popLayer);
    }

    override onPanel({ data: area }: PanelEvent<AreaRealmVO>): void {
        AreaRealmProxy.instance.curWorld = area;
        this._parent.showTown(area);
        this.close();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
