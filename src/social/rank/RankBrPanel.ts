/*
 * Feeds the power board with the summed rating held by HeroProxy, which is both submitted as the
 * score and shown as the player's own value.
 */
import { Board, RankReward } from "../../config/ids/Board";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { RankBrUI } from "./RankBrUI";
import { RankChildPanel } from "./RankChildPanel";
import type { RankPanel } from "./RankPanel";

/** The lords by the rating of their ten best. */
export class RankBrPanel extends RankChildPanel {
    protected override readonly view = RankBrUI;

    constructor(window: RankPanel) {
        super(window, RankReward.POWER);
    }

    override get myNum(): number {
        return HeroProxy.instance.brTen.v;
    }

    protected override overSubmit(): void {
        // With no heroes this is undefined, and submit then sends 0 for both rating and id.
        this.submit(Board.POWER, this.myNum, LordProxy.instance.vo.hero.sortList[0]);
    }
}
