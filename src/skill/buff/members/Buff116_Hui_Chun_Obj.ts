import { ConstRole } from "../../../battle/ConstRole";
import type { BuffInforVO } from "../../../config/hero/BuffInforVO";
import { Buff_Execute_Obj } from "../Buff_Execute_Obj";

/** Each blow heals who deals it. */
export class Buff116_Hui_Chun_Obj extends Buff_Execute_Obj {
    protected override readonly skin = "SKILL156";

    constructor(info: BuffInforVO) {
        super(ConstRole.DURING_ATK_FRONT, info);
    }

    override execute(): void {
        this._target.setCure(this.getParam(0));
    }
}
