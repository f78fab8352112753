import type { BuffInforVO } from "../../config/hero/BuffInforVO";
import { BuffObj } from "./BuffObj";

/** A buff that acts at one of its unit's moments. */
export class Buff_Execute_Obj extends BuffObj {
    constructor(
        readonly during: number,
        info: BuffInforVO,
    ) {
        super(info);
    }

    execute(_arg: unknown): void {}
}
