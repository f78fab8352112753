/*
 * Fails at the first RELEASE_HERO_SKILL event, whichever hero it was; otherwise the victory meets
 * it.
 */
import { EventName } from "../../core/EventName";
import { AStarObj } from "./AStarObj";

/** Uses no hero's skill. */
export class Star14_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.RELEASE_HERO_SKILL, () => {
            this.fail();
        });
    }
}
