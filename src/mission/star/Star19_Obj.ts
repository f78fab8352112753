/*
 * Counts one per RELEASE_LORD_SKILL event, so repeating the same talent counts again.
 */
import { EventName } from "../../core/EventName";
import { Num_Star_Obj } from "./Num_Star_Obj";

/** Uses the lord's talents. */
export class Star19_Obj extends Num_Star_Obj {
    protected override watch(): void {
        this.listen(EventName.RELEASE_LORD_SKILL, () => {
            this.add(1);
        });
    }
}
