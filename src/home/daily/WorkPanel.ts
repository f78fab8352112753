/*
 * Keeps two pages for one window and shows one of them at a time. initilize opens the window and
 * picks the first tab; later the UI reports a tab change as a "changeTab" panel event, which
 * closes the old page and shows the one at the new index. Red dot events redraw the dots and
 * refresh the open page.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { DotChecker } from "../../model/dot/DotChecker";
import { VipPanel } from "../vip/VipPanel";
import { DailyPanel } from "./DailyPanel";
import type { WorkPage } from "./WorkPage";
import { WorkUI } from "./WorkUI";

/** The tasks of the day and the VIP levels: a window with two pages. */
export class WorkPanel extends TweenPanel<WorkUI> {
    protected override readonly view = WorkUI;
    /**
     * The order must match the tab buttons, as tabIndex picks from this array: 0 is the daily
     * page, 1 the VIP page.
     */
    private readonly pages: readonly WorkPage[] = [new DailyPanel(this), new VipPanel(this)];
    private page: WorkPage | null = null;

    constructor() {
        super();
        this.open_frame_hide = true;
    }

    override get UI(): WorkUI {
        return this._ui;
    }

    initilize(tab: number): void {
        this.show();
        this._ui.initilize(tab);
        // Comes after the tab is set, because it reads tabIndex to find the page.
        this.changeTab();
        this.refreshDot();
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
    }

    override onPanel({ nameType }: PanelEvent<WorkUI>): void {
        if (nameType === "changeTab") this.changeTab();
        else this.close();
    }

    changeTab(): void {
        this.page?.close();
        this.page = this.pages[this._ui.tabIndex];
        this.page.show();
    }

    /** The page follows too: a new day may begin while it is open. */
    refreshDot(): void {
        // Nothing is redrawn while the window is closed; initilize calls this again at the next
        // opening.
        if (!this.isOpen) return;
        this._ui.imgDot0.visible = DotChecker.hasDailyDot;
        this._ui.imgDot1.visible = DotChecker.hasVipDot;
        this.page?.refresh();
    }

    override destroy(): void {
        super.destroy();
        for (const page of this.pages) page.destroy();
        this.page = null;
    }
}
