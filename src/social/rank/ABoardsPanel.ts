/*
 * Switches between leaderboards in one window. The view reports a tab by its index, the old board
 * is closed and the one at that index is started. Boards that wait for the server can ask
 * isShown() before drawing, as the selection may have moved on.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";

interface Board {
    initilize(): void;
    close(): void;
    destroy(): void;
}

interface BoardsUI extends LayoutEUI {
    readonly btnClose: Image;
    readonly group: Box;
    initilize(): void;
}

/** A window with a tab for each leaderboard. */
export abstract class ABoardsPanel<T extends Board> extends TweenPanel<BoardsUI> {
    /**
     * Supplied by the subclass in the order of the view's tabs, since the tab index picks from it
     * directly.
     */
    protected abstract readonly boards: readonly T[];
    private cur: T | null = null;

    constructor(
        protected override readonly view: new () => BoardsUI,
        ground: string,
    ) {
        super(true, 1, ground);
        this.open_frame_hide = true;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        // Each opening starts at the first board, after the view has been set up.
        this.changeTab(0);
    }

    override onPanel({ nameType, data }: PanelEvent<BoardsUI, number>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "changeTab") this.changeTab(data);
    }

    changeTab(index: number): void {
        this.cur?.close();
        // Set before initilize(), so that a board asking isShown() from there is already the
        // current one.
        this.cur = this.boards[index];
        this.cur.initilize();
    }

    /** Whether the board's tab is still selected when its reply arrives. */
    isShown(board: T): boolean {
        return this.cur === board;
    }

    get group(): Box {
        return this._ui.group;
    }

    override close(): void {
        super.close();
        // With no current board, isShown() is false for replies that come after closing.
        this.cur = null;
    }

    override destroy(): void {
        super.destroy();
        this.cur = null;
        for (const board of this.boards) board.destroy();
    }
}
