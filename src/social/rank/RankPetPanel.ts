/*
 * Feeds the pet board with the total rating of the lord's pets, naming the first pet of brList as
 * the one who earned it.
 */
import { Board, RankReward } from "../../config/ids/Board";
import { LordProxy } from "../../model/lord/LordProxy";
import { RankChildPanel } from "./RankChildPanel";
import type { RankPanel } from "./RankPanel";
import { RankPetUI } from "./RankPetUI";

/** The lords by the best pet of each kind. */
export class RankPetPanel extends RankChildPanel {
    protected override readonly view = RankPetUI;

    constructor(window: RankPanel) {
        super(window, RankReward.PETS);
    }

    override get myNum(): number {
        return LordProxy.instance.vo.pet.totalBR;
    }

    protected override overSubmit(): void {
        const [best] = LordProxy.instance.vo.pet.brList;
        // A lord without pets has nothing to submit, but still gets the rows to look at.
        if (best) this.submit(Board.PETS, this.myNum, best);
        else this.submitNone(Board.PETS);
    }
}
