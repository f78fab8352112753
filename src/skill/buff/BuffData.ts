import { ConfigGame } from "../../config/ConfigGame";
import type { BuffInforVO } from "../../config/hero/BuffInforVO";
import type { Buff } from "../../config/ids/Buff";

/** Describes a buff to add; can be used for several units. */
export class BuffData {
    readonly info: BuffInforVO | null;

    /** The parameters depend on the buff's class. */
    constructor(
        id: Buff,
        readonly time: number,
        readonly param: readonly unknown[] = [],
    ) {
        this.info = ConfigGame.instance.getInfo(id, "buff");
    }
}
