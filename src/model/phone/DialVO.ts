import { Honor, HonorGoal } from "../../config/ids/Progress";
import { row } from "../../config/row";
import type { DialInforVO } from "../../config/town/DialInforVO";
import { Location } from "../../core/scene/Location";
import { snum } from "../../core/snum";
import { RewardUtils } from "../good/RewardUtils";
import { Notice } from "../notify";
import { HonorProxy } from "../task/HonorProxy";

/** A number that can be called. */
export class DialVO {
    /** How often the call was finished. */
    readonly status = new snum();

    constructor(readonly baseInfo: DialInforVO) {}

    get canCall(): boolean {
        if (this.baseInfo.funcType === 2) return !HonorProxy.instance.getVO(Honor.SECRET_ROOM_WINS)?.isComplete;
        return this.baseInfo.canRepeat || this.status.v <= 0;
    }

    /** Ends a call and runs its effect, which may work only once. */
    handleOff(): void {
        const { id, canRepeat, funcType } = this.baseInfo;
        HonorProxy.instance.addProcess(HonorGoal.PHONE_CALL, [id]);
        if (!canRepeat && this.status.v >= 1) return;
        this.status.add(1);
        if (funcType === 1) RewardUtils.addMulti(row("reward", this.baseInfo.rewardID).list, true);
        else if (funcType === 2) Notice.battle(Location.SECRET_ROOM, null, false);
    }
}
