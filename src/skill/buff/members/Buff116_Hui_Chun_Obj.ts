/*
 * Heals its bearer by parameter 0 at the front moment of an attack, whatever the attack's own
 * data, which execute ignores.
 */
import { ConstRole } from "../../../battle/ConstRole";
import { Buff_Execute_Obj } from "../Buff_Execute_Obj";

/** Each attack heals the attacker. */
export class Buff116_Hui_Chun_Obj extends Buff_Execute_Obj<typeof ConstRole.DURING_ATK_FRONT> {
    readonly during = ConstRole.DURING_ATK_FRONT;
    protected override readonly skin = "SKILL156";

    override execute(): void {
        this._target.setCure(this.getParam(0));
    }
}
