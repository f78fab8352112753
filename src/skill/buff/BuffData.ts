import { ConfigGame } from "../../config/ConfigGame";
import type { BuffInforVO } from "../../config/hero/BuffInforVO";

/** A buff to give, to as many units as one likes. */
export class BuffData {
    readonly info: BuffInforVO | null;

    /** Its class knows what the parameters are. */
    constructor(
        id: number,
        readonly time: number,
        readonly param: readonly unknown[] = [],
    ) {
        this.info = ConfigGame.instance.getInfo(id, "buff");
    }
}
