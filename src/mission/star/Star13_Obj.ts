/*
 * Fails at the first BARRACK_HERO_DEAD event; without one, the victory meets it.
 */
import { EventName } from "../../core/EventName";
import { AStarObj } from "./AStarObj";

/** Loses no hero. */
export class Star13_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_HERO_DEAD, () => {
            this.fail();
        });
    }
}
