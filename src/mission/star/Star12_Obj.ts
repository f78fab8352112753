/*
 * Counts one per RELEASE_PACK event; falling short of param at the victory fails it.
 */
import { EventName } from "../../core/EventName";
import { Num_Star_Obj } from "./Num_Star_Obj";

/** Uses battle items. */
export class Star12_Obj extends Num_Star_Obj {
    protected override watch(): void {
        this.listen(EventName.RELEASE_PACK, () => {
            this.add(1);
        });
    }
}
