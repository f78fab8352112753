/*
 * Adds up the value of each gathering event that brings wood, and passes over the others.
 */
import type { Gathered } from "../../battle/gather/Gathered";
import { EventName } from "../../core/EventName";
import { Num_Star_Obj } from "./Num_Star_Obj";

/** Gathers wood. */
export class Star02_Obj extends Num_Star_Obj {
    protected override watch(): void {
        this.listen(EventName.GATHERING, ({ isWood, value }: Gathered) => {
            if (isWood) this.add(value);
        });
    }
}
