import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { GrailVO } from "../../model/grail/GrailVO";
import { GrailDetailPanel } from "./GrailDetailPanel";
import { GrailUI } from "./GrailUI";

/** All grails of the lord, in the bag or worn. */
export class GrailPanel extends TweenPanel {
    private _ui!: GrailUI;
    private detail: GrailDetailPanel | null = null;

    constructor() {
        super();
        this.open_frame_hide = true;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new GrailUI();
        this.add(this._ui, Layers.popLayer);
        this.listen(EventName.REFRESH_GRAIL, this.refresh);
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "selectItem") {
            this.detail ??= new GrailDetailPanel(true);
            this.detail.initilize(data as GrailVO);
        }
    }

    private refresh(): void {
        if (this.isOpen) this._ui.scroll.refresh();
    }

    override destroy(): void {
        super.destroy();
        this.detail?.destroy();
    }
}
