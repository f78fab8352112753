/*
 * Counts one per RELEASE_HERO_SKILL event, so the same hero may add several times.
 */
import { EventName } from "../../core/EventName";
import { Num_Star_Obj } from "./Num_Star_Obj";

/** Uses heroes' skills. */
export class Star18_Obj extends Num_Star_Obj {
    protected override watch(): void {
        this.listen(EventName.RELEASE_HERO_SKILL, () => {
            this.add(1);
        });
    }
}
