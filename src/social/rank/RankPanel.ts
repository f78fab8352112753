import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { Box } from "../../engine/Box";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { RankBrPanel } from "./RankBrPanel";
import type { RankChildPanel } from "./RankChildPanel";
import { RankHellPanel } from "./RankHellPanel";
import { RankPetPanel } from "./RankPetPanel";
import { RankUI } from "./RankUI";

/** Seconds until the boards may be asked again. */
const REST = 30;

/** The leaderboards of the server. */
export class RankPanel extends TweenPanel {
    private _ui!: RankUI;
    private cur: RankChildPanel | null = null;
    private readonly tabs: readonly RankChildPanel[] = [new RankBrPanel(this), new RankHellPanel(this), new RankPetPanel(this)];

    constructor() {
        super(true, 1, "UI_SCREEN_BG1_jpg");
        this.open_frame_hide = true;
    }

    override layout(): void {
        super.layout();
        this._ui = new RankUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.changeTab(0);
    }

    override onPanel({ nameType, data }: PanelEvent<number>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "changeTab") this.changeTab(data);
    }

    changeTab(index: number): void {
        this.cur?.close();
        this.cur = this.tabs[index];
        this.cur.initilize();
    }

    /** Whether a board's answer still belongs on the screen. */
    isShown(tab: RankChildPanel): boolean {
        return this.cur === tab;
    }

    get group(): Box {
        return this._ui.group;
    }

    /** The next opening asks the server again. */
    override close(): void {
        super.close();
        TimeProxy.instance.rank.start(REST);
        this.cur = null;
        for (const tab of this.tabs) tab.cleanData();
    }

    override destroy(): void {
        super.destroy();
        this.cur = null;
        for (const tab of this.tabs) tab.destroy();
    }
}
