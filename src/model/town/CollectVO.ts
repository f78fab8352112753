import type { CollectInforVO } from "../../config/progress/CollectInforVO";
import { ClaimVO } from "../ClaimVO";
import { ConsultProxy } from "./ConsultProxy";

/** A reward for heroes consulted. */
export class CollectVO extends ClaimVO<CollectInforVO> {
    override get canGet(): boolean {
        return this.isComplete;
    }

    get isComplete(): boolean {
        return ConsultProxy.instance.numList[this.baseInfo.mainAtt] >= this.baseInfo.amount;
    }

    /** The highest comes first: to be claimed, to be reached, claimed. */
    get sortIndex(): number {
        if (!this.isComplete) return 1;
        return this.hasGet ? 0 : 2;
    }
}
