/*
 * Holds the frame of the mall and changes between its five tabs, with at most one of them current.
 * The view reports a chosen tab as a panel event; the old tab is closed and the new one shown
 * inside the view's group. Pending orders open in a panel of their own, which calls back to redraw
 * the current tab.
 */
import { ConstData } from "../../core/ConstData";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { IndentProcessPanel } from "./IndentProcessPanel";
import { MallCardPanel } from "./MallCardPanel";
import type { MallChildPanel } from "./MallChildPanel";
import { MallDaypayPanel } from "./MallDaypayPanel";
import { MallGrowPanel } from "./MallGrowPanel";
import { MallLimitPanel } from "./MallLimitPanel";
import { MallPayPanel } from "./MallPayPanel";
import { MallUI } from "./MallUI";

/** All that is sold for money, in five tabs. */
export class MallPanel extends TweenPanel<MallUI> {
    static readonly group = ConstData.MALL;
    protected override readonly view = MallUI;
    /**
     * The order must match btnTab0 to btnTab4 in MallUI, since the index of the touched tab picks
     * the panel.
     */
    private readonly tabs = [MallCardPanel, MallGrowPanel, MallLimitPanel, MallDaypayPanel, MallPayPanel].map(Tab => new Tab(this));
    private cur: MallChildPanel | null = null;
    private orders: IndentProcessPanel | null = null;

    constructor() {
        super(true, 1, "UI_SCREEN_BG3_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_MALL";
    }

    override show(): void {
        super.show();
        // This raises changeTab, and the event brings the first tab up through onPanel.
        this._ui.initilize();
        this.refreshDots();
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDots);
    }

    override close(): void {
        super.close();
        this.cur?.close();
        // With no current tab, a late refreshCur does nothing.
        this.cur = null;
    }

    private refreshDots(): void {
        if (this.isOpen) this._ui.refreshDots();
    }

    /** Something was bought elsewhere. */
    refreshCur(): void {
        this.cur?.show();
    }

    /**
     * Any name but the first two closes the mall, as btnClose does.
     */
    override onPanel({ nameType, data }: PanelEvent<MallUI>): void {
        if (nameType === "changeTab") this.changeTab(data as number);
        else if (nameType === "btnIndent") this.showOrders();
        else this.close();
    }

    private changeTab(index: number): void {
        this.cur?.close();
        this.cur = this.tabs[index];
        this.cur.show();
    }

    private showOrders(): void {
        // Built on first use and kept, but the orders are requested anew each time.
        this.orders ??= new IndentProcessPanel(this);
        this.orders.initilize();
    }

    override destroy(): void {
        // The tabs go before the mall, whose group holds their views.
        for (const tab of this.tabs) tab.destroy();
        this.cur = null;
        this.orders?.destroy();
        super.destroy();
    }
}
