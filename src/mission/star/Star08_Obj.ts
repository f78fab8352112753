/*
 * Counts one for each training event, whatever soldier it carries, until param is reached.
 */
import { EventName } from "../../core/EventName";
import { Num_Star_Obj } from "./Num_Star_Obj";

/** Trains soldiers. */
export class Star08_Obj extends Num_Star_Obj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_TRAIN, () => {
            this.add(1);
        });
    }
}
