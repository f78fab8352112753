import { BaseRole } from "../../battle/role/BaseRole";
import { BossTower_Trigger } from "./BossTower_Trigger";

/** The boss of a signal tower, with the tricks that were drawn for this fight. */
export class BossTower extends BaseRole {
    private readonly tricks = new BossTower_Trigger(this);

    protected override updateAlive(): void {
        super.updateAlive();
        this.tricks.update();
    }

    override destroy(): void {
        super.destroy();
        this.tricks.destroy();
    }
}
