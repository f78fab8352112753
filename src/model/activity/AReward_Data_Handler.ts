/*
 * Builds a list of claimable rewards from config rows, finds them by row id and tells whether they
 * are all taken; subclasses name the reward class and bring their own save format.
 */
import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import type { ActivityInforVO } from "../../config/pay/ActivityInforVO";
import { type ClaimVO, readClaims } from "../ClaimVO";

/** An activity whose rewards are taken once each. */
export abstract class AReward_Data_Handler<Row extends { id: number }, Reward extends ClaimVO<Row>> extends ActiveTimeHandler {
    list: Reward[] = [];

    constructor(
        baseInfo: ActivityInforVO,
        private readonly type: new (row: Row) => Reward,
    ) {
        super(baseInfo);
    }

    set configs(rows: Row[]) {
        this.list = rows.map(row => new this.type(row));
    }

    startNew(): void {
        readClaims(this.list);
    }

    getVO(id: number): Reward | null {
        return this.list.find(reward => reward.baseInfo.id === id) ?? null;
    }

    /**
     * True for an empty list as well, so it also reads as all taken before configs is set.
     */
    get isAllGet(): boolean {
        return this.list.every(reward => reward.hasGet);
    }
}
