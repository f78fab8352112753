import { Layers } from "../../../core/Layers";
import type { PanelEvent } from "../../../core/PanelEvent";
import type { RankFubenChildPanel } from "../../../core/panel/RankFubenChildPanel";
import { TweenPanel } from "../../../core/panel/TweenPanel";
import type { Box } from "../../../engine/Box";
import { RankDxcPanel } from "./RankDxcPanel";
import { RankFjzPanel } from "./RankFjzPanel";
import { RankFubenUI } from "./RankFubenUI";

/** The leaderboards of the ambush and the maze. */
export class RankFubenPanel extends TweenPanel {
    private _ui!: RankFubenUI;
    private cur: RankFubenChildPanel | null = null;
    private readonly list: readonly RankFubenChildPanel[] = [new RankFjzPanel(this), new RankDxcPanel(this)];

    constructor() {
        super(true, 1, "IMG_FUBEN_BG_jpg");
        this.open_frame_hide = true;
    }

    override layout(): void {
        super.layout();
        this._ui = new RankFubenUI();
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
        this.cur = this.list[index];
        this.cur.initilize();
    }

    /** The boards are asked for anew each time. */
    override close(): void {
        super.close();
        this.cur = null;
        for (const board of this.list) {
            board.inited = false;
            board.close();
        }
    }

    /** Whether a board's answer still belongs on the screen. */
    isShown(board: RankFubenChildPanel): boolean {
        return this.cur === board;
    }

    get group(): Box {
        return this._ui.group;
    }

    override destroy(): void {
        super.destroy();
        for (const board of this.list) board.destroy();
        this.cur = null;
    }
}
