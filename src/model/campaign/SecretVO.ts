import type { SecretInforVO } from "../../config/campaign/SecretInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import type { RewardVO } from "../good/RewardVO";
import { SecretProxy } from "./SecretProxy";

/** A star hidden on some screen. */
export class SecretVO {
    /** 1 once it was found. */
    readonly status = new snum();

    constructor(readonly baseInfo: SecretInforVO) {}

    get isComplete(): boolean {
        return this.status.v >= 1;
    }

    get rewards(): RewardVO[] {
        return row("reward", this.baseInfo.getArg(0)).list;
    }

    /** Some are unlocked by finding another one. */
    get isOpen(): boolean {
        const { openID } = this.baseInfo;
        return openID <= 0 || !!SecretProxy.instance.getVO(openID)?.isComplete;
    }
}
