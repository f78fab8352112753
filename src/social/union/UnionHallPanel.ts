/*
 * Runs the guild hall as one frame around three tabs, of which one at most is current. Selecting a
 * tab closes the previous one and starts the new one's request; the tab appears only once its
 * answer arrives and isShown confirms that it is still current. News about the guild passes
 * through refreshUnion to the frame and then to the open tab.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { UnionProxy } from "../../model/union/UnionProxy";
import { AUnionWindow } from "./AUnionWindow";
import { UnionApplyPanel } from "./UnionApplyPanel";
import type { UnionHallChildPanel } from "./UnionHallChildPanel";
import { UnionHallUI } from "./UnionHallUI";
import { UnionInforPanel } from "./UnionInforPanel";
import { UnionMemberPanel } from "./UnionMemberPanel";

const APPLICATIONS = 2;

/** The guild hall, with tabs for the guild's data, members and applications. */
export class UnionHallPanel extends AUnionWindow<UnionHallUI> {
    protected override readonly view = UnionHallUI;
    private readonly tabs: readonly UnionHallChildPanel[] = [
        new UnionInforPanel(this),
        new UnionMemberPanel(this),
        new UnionApplyPanel(this),
    ];
    /**
     * Null while the hall is closed, which also makes late replies fail the isShown test.
     */
    private cur: UnionHallChildPanel | null = null;

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_UNION, this.refreshUnion);
    }

    override show(): void {
        super.show();
        this._ui.initilize(UnionProxy.instance.own);
        this.changeTab(0);
    }

    /** Shows the guild as it is known now. */
    refreshUnion(): void {
        // The event can arrive while the hall is closed or when the player no longer has a guild,
        // and then there is nothing to draw.
        if (!this.isOpen || !UnionProxy.instance.data) return;
        this._ui.refreshRank(UnionProxy.instance.own);
        // A current tab may still be waiting for its reply and have nothing on screen to refresh.
        if (this.cur?.isOpen) this.cur.refreshUnion();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionHallUI, number>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "changeTab") this.changeTab(data);
    }

    private changeTab(index: number): void {
        this.cur?.close();
        // Set before initilize, because the tab compares itself with this field when its reply
        // comes.
        this.cur = this.tabs[index];
        if (index === APPLICATIONS) this._ui.imgDotApply.visible = false;
        this.cur.initilize();
    }

    /** Whether the tab is still selected when its reply arrives. */
    isShown(tab: UnionHallChildPanel): boolean {
        return this.cur === tab;
    }

    override close(): void {
        super.close();
        this.cur?.close();
        this.cur = null;
    }

    override destroy(): void {
        // Cleared before the tabs go, so a reply that comes later is not shown in a destroyed tab.
        this.cur = null;
        for (const tab of this.tabs) tab.destroy();
        super.destroy();
    }
}
