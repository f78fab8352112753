import type { SecretInforVO } from "../../config/campaign/SecretInforVO";
import { snum } from "../../core/snum";
import { SecretProxy } from "./SecretProxy";

/** A star hidden on some screen. */
export class SecretVO {
    /** 1 once it was found. */
    readonly status = new snum();

    constructor(readonly baseInfo: SecretInforVO) {}

    get isComplete(): boolean {
        return this.status.v >= 1;
    }

    /** Some hide until another one is found. */
    get isOpen(): boolean {
        const { openID } = this.baseInfo;
        return openID <= 0 || !!SecretProxy.instance.getVO(openID)?.isComplete;
    }
}
