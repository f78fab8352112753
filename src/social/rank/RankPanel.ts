import { TimeProxy } from "../../net/clock/TimeProxy";
import { ABoardsPanel } from "./ABoardsPanel";
import { RankBrPanel } from "./RankBrPanel";
import type { RankChildPanel } from "./RankChildPanel";
import { RankHellPanel } from "./RankHellPanel";
import { RankPetPanel } from "./RankPetPanel";
import { RankUI } from "./RankUI";

/** Cooldown in seconds before the boards can be requested again. */
const REST = 30;

/** The leaderboards of the server. */
export class RankPanel extends ABoardsPanel<RankChildPanel> {
    protected readonly boards = [new RankBrPanel(this), new RankHellPanel(this), new RankPetPanel(this)];

    constructor() {
        super(RankUI, "UI_SCREEN_BG1_jpg");
    }

    /** Clears the cached replies. */
    override close(): void {
        super.close();
        TimeProxy.instance.rank.start(REST);
        for (const board of this.boards) board.cleanData();
    }
}
