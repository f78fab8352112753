/*
 * Keeps the party packs with their days bought and presents taken, and hands out the free daily
 * present. A purchase goes through setBuy, after which PartyVO lets one present be claimed for
 * each day up to curDay. The daily refresh clears only buyStatus, so presents already earned can
 * still be claimed later.
 */
import { Counter } from "../../config/ids/Counter";
import { Reward } from "../../config/ids/Reward";
import { ActiveTimeHandler } from "../../config/pay/ActiveTimeHandler";
import type { PartyInforVO } from "../../config/pay/PartyInforVO";
import { row } from "../../config/row";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { readRecords } from "../records";
import { takeOnce } from "../takeOnce";
import { PartyVO } from "./PartyVO";

/** The party packs. */
export class Party_Data_Handler extends ActiveTimeHandler {
    list: PartyVO[] = [];

    set configs(rows: PartyInforVO[]) {
        this.list = rows.map(row => new PartyVO(row));
    }

    startNew(): void {
        for (const { curDay, buyStatus, getStatus } of this.list) for (const cell of [curDay, buyStatus, getStatus]) cell.setv(0);
    }

    dailyRefresh(): void {
        for (const pack of this.list) pack.buyStatus.setv(0);
    }

    /** Marks a pack as paid. */
    setBuy(id: number): void {
        // Each call opens one more present, even on a day already bought, so it belongs to exactly
        // one payment. An unknown id changes nothing.
        const pack = this.getVO(id);
        pack?.curDay.add(1);
        pack?.buyStatus.setv(1);
    }

    getVO(id: number): PartyVO | null {
        return this.list.find(pack => pack.baseInfo.id === id) ?? null;
    }

    /** Today's present for everybody, once; false when it was taken before. */
    claimFree(): boolean {
        return takeOnce(MarkProxy.instance.row(Counter.PARTY_GIFT).cur, this.freeReward);
    }

    get freeReward(): RewardVO[] {
        return row("reward", Reward.PARTY_DAILY_GIFT).list;
    }

    /**
     * For example 2&3&1&5 is pack 2, bought on three days, bought today, with the presents of days
     * 1 and 3 taken (bits 1 and 4).
     */
    override get saveData(): string {
        return this.list
            .map(({ baseInfo, curDay, buyStatus, getStatus }) => `${baseInfo.id}&${curDay.v}&${buyStatus.v}&${getStatus.v}`)
            .join("|");
    }

    override set loadData(text: string) {
        for (const [id, curDay, buyStatus, getStatus] of readRecords(text)) {
            // Matched by id and not by position, so the rows may change their order; a record
            // without a pack is dropped.
            const pack = this.getVO(id);
            pack?.curDay.setv(curDay);
            pack?.buyStatus.setv(buyStatus);
            pack?.getStatus.setv(getStatus);
        }
    }
}
