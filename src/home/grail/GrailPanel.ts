/*
 * Opens the lord's grail bag and, for a selected item, the detail window. That window is created
 * once and reused, and changes made there come back as REFRESH_GRAIL, which redraws the list.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import type { GrailVO } from "../../model/grail/GrailVO";
import { GrailDetailPanel } from "./GrailDetailPanel";
import { GrailUI } from "./GrailUI";

/** All grails of the lord, in the bag or worn. */
export class GrailPanel extends WindowPanel<GrailUI> {
    protected override readonly view = GrailUI;
    private detail: GrailDetailPanel | null = null;

    constructor() {
        super();
        this.open_frame_hide = true;
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_GRAIL, this.refresh);
    }

    override onPanel({ nameType, data }: PanelEvent<GrailUI, GrailVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "selectItem") {
            // `true` marks the window as opened from the bag, which hides its buttons for changing
            // and taking off.
            this.detail ??= new GrailDetailPanel(true);
            this.detail.initilize(data);
        }
    }

    private refresh(): void {
        if (this.isOpen) this._ui.scroll.refresh();
    }

    override destroy(): void {
        super.destroy();
        // The detail window belongs to this panel and has to go with it; it is null if no item was
        // selected.
        this.detail?.destroy();
    }
}
