import type { FarwarInforVO } from "../../config/union/FarwarInforVO";
import { snum } from "../../core/snum";
import { StoreProxy } from "../../net/store/StoreProxy";

/** A stage of the guild's war. */
export class FarwarVO {
    /** 1 once the guild has won it. */
    readonly status = new snum();
    /** The member who fights there, 0 for nobody. */
    lockUid = 0;

    constructor(readonly baseInfo: FarwarInforVO) {}

    get isFinish(): boolean {
        return this.status.v >= 1;
    }

    get isLock(): boolean {
        return this.lockUid > 0 && this.lockUid !== StoreProxy.instance.cache.account?.uid;
    }
}
