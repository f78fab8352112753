import type { FashionInforVO } from "../../config/hero/FashionInforVO";
import { snum } from "../../core/snum";

/** A costume of one hero: owned it strengthens him, worn it also shows. */
export class FashionVO {
    /** 0 not owned, 1 owned, 2 worn. */
    readonly status = new snum();

    constructor(readonly baseInfo: FashionInforVO) {}

    get isOpen(): boolean {
        return this.status.v !== 0;
    }

    get isFree(): boolean {
        return this.status.v === 1;
    }

    get isActive(): boolean {
        return this.status.v === 2;
    }
}
