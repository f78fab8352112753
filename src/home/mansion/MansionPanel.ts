/*
 * Hosts four pages of which one is shown at a time, inside a frame that carries the tabs and the
 * close button. A tab tap comes back from the view as a changeTab panel event; the panel then
 * closes the current page and shows the one at the view's tab index. Closing or destroying the
 * panel takes the pages with it.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import type { MansionChildPanel } from "./MansionChildPanel";
import { MansionTalentPanel } from "./MansionTalentPanel";
import { MansionTownPanel } from "./MansionTownPanel";
import { MansionTroublePanel } from "./MansionTroublePanel";
import { MansionUI } from "./MansionUI";
import { MansionVassalPanel } from "./MansionVassalPanel";

/** The lord's residence: his talents, his vassals, his towns and their troubles. */
export class MansionPanel extends BasePanel<MansionUI> {
    protected override readonly view = MansionUI;
    /**
     * The order is that of the tab buttons: index 0 is the talents, 3 the troubles. A new page
     * needs its place in both.
     */
    private readonly pages: MansionChildPanel[] = [
        new MansionTalentPanel(this),
        new MansionVassalPanel(this),
        new MansionTownPanel(this),
        new MansionTroublePanel(this),
    ];
    /**
     * Null until the first tab change and again after destroy, hence the optional calls.
     */
    private page: BasePanel | null = null;

    constructor() {
        super();
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_MANSION";
    }

    /**
     * Made readable from outside so that the pages can reach groupMain for their views.
     */
    override get UI(): MansionUI {
        return this._ui;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.refreshDot();
        // Runs after initilize has put the tabs back to 0, so a reopened mansion starts on the
        // talents.
        this.changeTab();
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
    }

    override onPanel({ nameType }: PanelEvent<MansionUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "changeTab") this.changeTab();
    }

    override close(): void {
        super.close();
        this.page?.close();
    }

    changeTab(): void {
        this.page?.close();
        // The old page is closed before this is overwritten; afterwards nothing here would point
        // at it.
        this.page = this.pages[this._ui.tabIndex];
        this.page.show();
    }

    private refreshDot(): void {
        this._ui.refreshDot();
    }

    override destroy(): void {
        for (const page of this.pages) page.destroy();
        this.page = null;
        super.destroy();
    }
}
