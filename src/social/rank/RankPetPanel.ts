import { LordProxy } from "../../model/lord/LordProxy";
import { RankChildPanel } from "./RankChildPanel";
import type { RankPanel } from "./RankPanel";
import { RankPetUI } from "./RankPetUI";

/** The lords by the best pet of each kind. */
export class RankPetPanel extends RankChildPanel {
    constructor(window: RankPanel) {
        super(window, 4);
    }

    protected newUI(): RankPetUI {
        return new RankPetUI();
    }

    override get myNum(): number {
        return LordProxy.instance.vo.pet.totalBR;
    }

    protected override overSubmit(): void {
        const [best] = LordProxy.instance.vo.pet.brList;
        if (best) this.submit(7, this.myNum, best);
        else this.submitNone(7);
    }
}
