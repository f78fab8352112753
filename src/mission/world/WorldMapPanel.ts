/*
 * Opens the map of areas over the world panel and takes the lord to the one he taps. The tapped
 * area arrives as the event's data and goes to the world panel's travel, together with the step
 * that completes the change.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { WorldMapUI } from "./WorldMapUI";
import type { WorldPanel } from "./WorldPanel";

/** All areas that the lord has reached. */
export class WorldMapPanel extends TweenPanel<WorldMapUI> {
    protected override readonly view = WorldMapUI;

    constructor(private readonly _world: WorldPanel) {
        super(true, 1, "UI_MISSION_BG_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_PAPER";
        this.sound_close = null;
    }

    override layout(): void {
        super.layout();
        this._ui.label = "WorldMapUI";
        // Fills the map after the super call, as part of the layout.
        this._ui.initilize();
        // Darkens the background, which shows beside the map on wide screens with a compass of its own.
        this._mask!.tint = 0x120d09;
    }

    override onPanel({ nameType, data }: PanelEvent<WorldMapUI, AreaVO>): void {
        if (nameType === "selectItem") this.selectItem(data);
        else if (nameType === "btnClose") this.close();
    }

    selectItem(area: AreaVO): void {
        // The current area changes inside the callback, so it stays as it was until travel calls
        // back; only then does the map close.
        this._world.travel(area, () => {
            AreaProxy.instance.curWorld = area;
            this.close();
        });
    }
}
