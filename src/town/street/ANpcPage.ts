import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { NpcFuncPanel } from "./NpcFuncPanel";

/** What one of the town's people does for the lord, shown in the window in which he meets them. */
export abstract class ANpcPage<View extends LayoutEUI> extends BasePanel<View> {
    constructor() {
        super(false);
    }

    protected override place(view: View): void {
        this.add(view, NpcFuncPanel.UI.groupFunc);
    }
}
