/*
 * Fails at the first trained soldier whose skin isn't marked isFar; training nobody leaves it to
 * be met.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { EventName } from "../../core/EventName";
import { AStarObj } from "./AStarObj";

/** Trains no melee soldiers. */
export class Star06_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_TRAIN, (soldier: BaseRole) => {
            if (!soldier.vo.skinInfo.isFar) this.fail();
        });
    }
}
