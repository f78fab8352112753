import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import type { PayRewardInforVO } from "../../config/pay/PayRewardInforVO";
import { snum } from "../../core/snum";
import { readRecords } from "../records";
import { PayRewardVO } from "./PayRewardVO";

/** The rewards for money paid while the activity lasts. */
export class PayReward_Data_Handler extends ActiveTimeHandler {
    list: PayRewardVO[] = [];
    /** What was paid, as the server last said. */
    readonly curNum = new snum();

    set configs(rows: PayRewardInforVO[]) {
        this.list = rows.map(row => new PayRewardVO(row));
    }

    startNew(): void {
        for (const reward of this.list) reward.status.setv(0);
    }

    getVO(id: number): PayRewardVO | null {
        return this.list.find(reward => reward.baseInfo.id === id) ?? null;
    }

    get isAllGet(): boolean {
        return this.list.every(reward => reward.hasGet);
    }

    override get saveData(): string {
        return this.list
            .filter(reward => reward.hasGet)
            .map(reward => `${reward.baseInfo.id}&${reward.status.v}`)
            .join("|");
    }

    override set loadData(text: string) {
        for (const [id, status] of readRecords(text)) this.getVO(id)?.status.setv(status);
    }
}
