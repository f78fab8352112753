import { snum } from "../../core/snum";
import { TimeData } from "../../core/utils/TimeData";
import { Time } from "../../engine/Time";
import type { Grant, LoginRecord } from "../api/store";
import { TimeProxy } from "../clock/TimeProxy";

/** The session of the current player, and what he has paid for. */
export class StoreData {
    token = "";
    nickname = "";
    /** All that the player has paid. */
    readonly curPay = new snum();
    /** When the month card ends, in milliseconds. */
    subMonth = 0;
    readonly monthValue = new snum();
    readonly foreverValue = new snum();
    readonly growValue = new snum();
    readonly hellGrowValue = new snum();
    createTime = 0;
    /** The grants of this login whose goods are in the current state. */
    readonly held: Grant[] = [];
    /** How many saves this login has sent. */
    saves = 0;
    private _timestamp = Time.now();

    initilize({ token, store }: Pick<LoginRecord, "token" | "store">, stamp: number | null): void {
        this.token = token;
        this.held.length = this.saves = 0;
        this.subMonth = 0;
        for (const cell of [this.curPay, this.monthValue, this.foreverValue, this.growValue, this.hellGrowValue]) cell.setv(0);
        if (store) {
            this.nickname = store.nickname;
            this.curPay.setv(store.max_pay);
            this.subMonth = Number(store.sub_month);
            this.foreverValue.setv(store.sub_forever >= 1 ? 1 : 0);
            this.growValue.setv(store.sub_grow >= 1 ? 1 : 0);
            this.hellGrowValue.setv(store.sub_hell >= 1 ? 1 : 0);
            this.createTime = TimeData.parse(store.create_time);
        }
        if (stamp) this.timestamp = stamp;
    }

    /** Call before granting goods from the server, which repeats them until a save has confirmed them. False when already granted. */
    hold(kind: Grant[0], id: string): boolean {
        if (this.held.some(grant => grant[0] === kind && grant[1] === id)) return false;
        this.held.push([kind, id]);
        return true;
    }

    /** The last server time received, in milliseconds. */
    get timestamp(): number {
        return this._timestamp;
    }
    set timestamp(stamp: number) {
        this._timestamp = stamp;
        this.monthValue.setv(this.subMonth > stamp ? 1 : 0);
    }

    get isMonth(): boolean {
        return this.monthValue.v >= 1 && TimeProxy.instance.cur.stamp < this.subMonth;
    }
    get isForever(): boolean {
        return this.foreverValue.v >= 1;
    }
    get isGrow(): boolean {
        return this.growValue.v >= 1;
    }
    get isHellGrow(): boolean {
        return this.hellGrowValue.v >= 1;
    }
}
