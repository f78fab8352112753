/*
 * Uses the count as a ceiling: with a param of 3, the third hero is fine and the fourth fails it.
 */
import { EventName } from "../../core/EventName";
import type { PlacedHero } from "../barrack/PlacedHero";
import { MET } from "./AStarObj";
import { Num_Star_Obj } from "./Num_Star_Obj";

/** Sends few heroes. */
export class Star11_Obj extends Num_Star_Obj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_HERO_ADD, (heroes: readonly PlacedHero[]) => {
            this._amount += heroes.length;
            if (this._amount > this.param) this.fail();
        });
    }

    /**
     * The counting parent would fail an open condition here.
     */
    override handleFinish(): void {
        this.setStatus(MET, false);
    }
}
