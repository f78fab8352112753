/*
 * Fails at the first BARRACK_TRAIN event, whatever the soldier; otherwise the victory meets it.
 */
import { EventName } from "../../core/EventName";
import { AStarObj } from "./AStarObj";

/** Trains nobody. */
export class Star15_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_TRAIN, () => {
            this.fail();
        });
    }
}
