/*
 * Puts a page's view into groupMain of the window that owns it, so the UI of that window must
 * exist by the time a page is placed. Showing a page also fills it anew.
 */
import { BasePanel } from "../../core/panel/BasePanel";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { WorkPanel } from "./WorkPanel";

interface PageUI extends LayoutEUI {
    initilize(): void;
    refresh(): void;
}

/** A page of the window of daily tasks and VIP levels. */
export abstract class WorkPage<View extends PageUI = PageUI> extends BasePanel<View> {
    constructor(protected readonly work: WorkPanel) {
        super(false);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected override place(view: View): void {
        this.add(view, this.work.UI.groupMain);
    }

    refresh(): void {
        this._ui.refresh();
    }
}
