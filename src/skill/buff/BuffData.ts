import { ConfigGame } from "../../config/ConfigGame";
import type { BuffInforVO } from "../../config/hero/BuffInforVO";
import type { Buff } from "../../config/ids/Buff";

/** A buff to give, to as many units as one likes. */
export class BuffData {
    readonly info: BuffInforVO | null;

    /** Its class knows what the parameters are. */
    constructor(
        id: Buff,
        readonly time: number,
        readonly param: readonly unknown[] = [],
    ) {
        this.info = ConfigGame.instance.getInfo(id, "buff");
    }
}
