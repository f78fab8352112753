import type { RankRewardInforVO } from "../../config/union/RankRewardInforVO";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { RankRewardUI } from "./RankRewardUI";

/** What the ranks of a board receive; the boards, the arenas and the server's boss show it. */
export class RankRewardPanel extends TweenPanel<RankRewardUI> {
    protected override readonly view = RankRewardUI;

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(rows: RankRewardInforVO[]): void {
        this.show();
        this._ui.initilize(rows);
    }
}
