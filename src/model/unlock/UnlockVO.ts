import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { ClaimVO } from "../ClaimVO";
import type { RewardVO } from "../good/RewardVO";
import { HellProxy } from "./HellProxy";

/** A feature that the tower of hell opens, with its one-time reward. */
export class UnlockVO extends ClaimVO<UnlockInforVO> {
    get isOpen(): boolean {
        return HellProxy.instance.isFinish(this.baseInfo.openID);
    }

    override get canGet(): boolean {
        return this.isOpen && !this.hasGet;
    }

    override get rewards(): RewardVO[] {
        return [this.baseInfo.rewardVO];
    }

    /** Rewards to take first, then what opens next, then what is done. */
    get sortIndex(): number {
        if (!this.isOpen) return this.baseInfo.openID + 1000;
        return this.baseInfo.openID + (this.hasGet ? 10_000 : 100);
    }
}
