import type { ViscusInforVO } from "../../config/hero/ViscusInforVO";
import { snum } from "../../core/snum";

/** One stage of a hero's inner training. */
export class ViscusData {
    /** The stage's number, from 1. */
    readonly level: snum;

    constructor(
        readonly baseInfo: ViscusInforVO,
        stage: number,
    ) {
        this.level = new snum(stage);
    }
}
