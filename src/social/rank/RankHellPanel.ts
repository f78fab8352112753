/*
 * Submits the player's progress in the tower, ranked by a score that floorScore makes from the
 * floors and the best hero's rating.
 */
import { Board, RankReward } from "../../config/ids/Board";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { floorScore } from "../../net/api/scores";
import { RankChildPanel } from "./RankChildPanel";
import { RankHellUI } from "./RankHellUI";
import type { RankPanel } from "./RankPanel";

/** The lords by how far they climbed the tower. */
export class RankHellPanel extends RankChildPanel {
    protected override readonly view = RankHellUI;

    constructor(window: RankPanel) {
        super(window, RankReward.HELL);
    }

    /** Floors cleared. */
    override get myNum(): number {
        // A current floor of 31 gives 30.
        return HellProxy.instance.cur.v - 1;
    }

    protected override overSubmit(): void {
        const best = LordProxy.instance.vo.hero.sortList[0];
        // The plain floor count travels along as an extra, because the rows display that and not
        // the score.
        this.submit(Board.HELL, floorScore(this.myNum, best?.br.v ?? 0), best, this.myNum);
    }
}
