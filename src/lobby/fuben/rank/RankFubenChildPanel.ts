/*
 * Submits the player's score when the tab is first opened, and shows and fills the view once the
 * answer with the ranking is there. Later openings only show the view again, until RankFubenPanel
 * resets inited on closing.
 */
import type { Board } from "../../../config/ids/Board";
import { BasePanel } from "../../../core/panel/BasePanel";
import { LordProxy } from "../../../model/lord/LordProxy";
import { submitRank } from "../../../model/submitRank";
import { stageScore } from "../../../net/api/scores";
import { StoreProxy } from "../../../net/store/StoreProxy";
import type { ARankBoardUI } from "./ARankBoardUI";
import type { RankFubenPanel } from "./RankFubenPanel";

const PAGE = 50;

/** One dungeon's board, a tab of the ranking; it enters the player's own score once while the ranking is open. */
export abstract class RankFubenChildPanel extends BasePanel<ARankBoardUI> {
    inited = false;

    constructor(
        protected readonly _parent: RankFubenPanel,
        private readonly board: Board,
    ) {
        super(false);
    }

    /** The levels that the player has cleared. */
    protected abstract get level(): number;

    protected override place(): void {
        this.add(this._ui, this._parent.group, 0, 0, false);
    }

    initilize(): void {
        if (this.inited) this.show();
        else void this.submit();
    }

    private async submit(): Promise<void> {
        const { level } = this;
        // Without heroes this is undefined, and strength and role id fall back to 0.
        const best = LordProxy.instance.vo.hero.sortList[0];
        const br = best?.br.v ?? 0;
        const score = level > 0 ? Math.floor(stageScore(level, br)) : 0;
        // ARankBoardItem unpacks these by position, so both orders must change together.
        const extra = [StoreProxy.instance.store.nickname, br, best?.roleInfo.id ?? 0, level];
        const answer = await submitRank(this.board, score, false, PAGE, extra);
        // The player may have left the tab during the wait. Then, or without an answer, inited
        // stays false and the next opening submits again.
        if (!answer || !this._parent.isShown(this)) return;
        this.inited = true;
        this.show();
        this._ui.initilize(answer.rankList, answer.rankNum, level);
    }
}
