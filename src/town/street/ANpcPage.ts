import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { NpcFuncPanel } from "./NpcFuncPanel";

/** The service of an NPC, shown as a page of `NpcFuncPanel`. */
export abstract class ANpcPage<View extends LayoutEUI> extends BasePanel<View> {
    constructor() {
        super(false);
    }

    protected override place(view: View): void {
        this.add(view, NpcFuncPanel.UI.groupFunc);
    }
}
