/*
 * Fails at the first RELEASE_PACK event, whatever the item; otherwise the victory meets it.
 */
import { EventName } from "../../core/EventName";
import { AStarObj } from "./AStarObj";

/** Uses no battle item. */
export class Star16_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.RELEASE_PACK, () => {
            this.fail();
        });
    }
}
