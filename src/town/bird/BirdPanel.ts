/*
 * Switches between two pages, the bird bag and the fight entrance, according to the selected tab.
 * Opening the house and changing a tab both lead to turnPage, which closes the old page and shows
 * the new one.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import type { BasePanel } from "../../core/panel/BasePanel";
import { ANpcPage } from "../street/ANpcPage";
import { BirdBagPanel } from "./BirdBagPanel";
import { BirdEnterPanel } from "./BirdEnterPanel";
import { BirdUI } from "./BirdUI";

/** The bird house: the lord's birds, and the wild one that waits for them. */
export class BirdPanel extends ANpcPage<BirdUI> {
    protected override readonly view = BirdUI;
    /**
     * The order must follow the tabs, as the tab index picks the page: 0 is the bag and 1 the
     * fight.
     */
    private readonly pages: readonly BasePanel[] = [new BirdBagPanel(this), new BirdEnterPanel(this)];
    private page: BasePanel | null = null;

    override show(): void {
        super.show();
        this._ui.tab.setFirstTab(0);
        this.turnPage();
    }

    override onPanel({ nameType }: PanelEvent<BirdUI>): void {
        if (nameType === "changeTab") this.turnPage();
    }

    private turnPage(): void {
        // There is no page to close the first time, when page is still null.
        this.page?.close();
        this.page = this.pages[this._ui.tab.selectIndex];
        this.page.show();
    }

    override destroy(): void {
        // Goes through the whole array and not just the open page, since both were created with
        // the house.
        for (const page of this.pages) page.destroy();
        super.destroy();
    }
}
