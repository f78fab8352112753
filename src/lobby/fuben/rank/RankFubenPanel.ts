import { ABoardsPanel } from "../../../social/rank/ABoardsPanel";
import { RankDxcPanel } from "./RankDxcPanel";
import { RankFjzPanel } from "./RankFjzPanel";
import type { RankFubenChildPanel } from "./RankFubenChildPanel";
import { RankFubenUI } from "./RankFubenUI";

/** The leaderboards of the ambush and the maze. */
export class RankFubenPanel extends ABoardsPanel<RankFubenChildPanel> {
    protected readonly boards: readonly RankFubenChildPanel[] = [new RankFjzPanel(this), new RankDxcPanel(this)];

    constructor() {
        super(RankFubenUI, "IMG_FUBEN_BG_jpg");
    }

    /** Resets the boards, so that they are requested again next time. */
    override close(): void {
        super.close();
        for (const board of this.boards) {
            board.inited = false;
            board.close();
        }
    }
}
