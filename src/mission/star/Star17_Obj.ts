import { EventName } from "../../core/EventName";
import { AStarObj } from "./AStarObj";

/** Uses no talent of the lord. */
export class Star17_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.RELEASE_LORD_SKILL, () => {
            this.fail();
        });
    }
}
