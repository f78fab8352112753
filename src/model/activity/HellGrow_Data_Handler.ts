import type { Hell_Grow_Infor_VO } from "../../config/campaign/Hell_Grow_Infor_VO";
import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { HellGrowVO } from "./HellGrowVO";

/** The growth pass of the hell ladder. */
export class HellGrow_Data_Handler extends ActiveTimeHandler {
    list: HellGrowVO[] = [];

    set configs(rows: Hell_Grow_Infor_VO[]) {
        this.list = rows.map(row => new HellGrowVO(row));
    }

    startNew(): void {
        for (const reward of this.list) reward.status.setv(0);
    }

    getVO(id: number): HellGrowVO | null {
        return this.list.find(reward => reward.baseInfo.id === id) ?? null;
    }

    get isAllGet(): boolean {
        return this.list.every(reward => reward.hasGet);
    }

    override get saveData(): string {
        return this.list
            .filter(reward => reward.hasGet)
            .map(reward => reward.baseInfo.id)
            .join("&");
    }

    override set loadData(text: string) {
        for (const id of ArrayUtils.stringToNumArr(text)) this.getVO(id)?.status.setv(1);
    }
}
