import type { FarwarInforVO } from "../../config/union/FarwarInforVO";
import type { FarwarRewardInforVO } from "../../config/union/FarwarRewardInforVO";
import { SceneID } from "../../core/scene/SceneID";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { Farwar_Enter_Req } from "../../net/req/union/Farwar_Enter_Req";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { Notice } from "../notify";
import { FarwarRewardVO } from "./FarwarRewardVO";
import { FarwarVO } from "./FarwarVO";

/** The guild's war: its stages as the server tells them, and the rewards that the lord has taken today. */
export class FarwarProxy implements Holder {
    static get instance(): FarwarProxy {
        return single(FarwarProxy);
    }

    list: FarwarVO[] = [];
    rewards: FarwarRewardVO[] = [];
    readonly finishNum = new snum();

    constructor() {
        once(FarwarProxy);
    }

    set config(rows: FarwarInforVO[]) {
        this.list = rows.map(row => new FarwarVO(row));
    }

    set rewardConfig(rows: FarwarRewardInforVO[]) {
        this.rewards = rows.map(row => new FarwarRewardVO(row));
    }

    startNew(): void {
        readClaims(this.rewards);
    }

    /** Clears the won stages, as the guild war is reset daily. */
    dailyRefresh(): void {
        this.startNew();
        this.updateFinish([]);
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.rewards, section);
    }

    /** Also outside a guild, or whoever leaves and joins again would take everything twice. */
    get saveData(): string | null {
        return writeClaims(this.rewards) || null;
    }

    /** Requests the state of the war and then opens its map. */
    async enter(): Promise<void> {
        if (await this.fetchState()) Notice.scene(SceneID.UNION_FARWAR, null, false);
    }

    /** False when the server did not answer. */
    async fetchState(): Promise<boolean> {
        return (await ask(new Farwar_Enter_Req())) !== null;
    }

    /** Sets the member who is fighting in each stage. */
    updateLock(uids: readonly (string | number | null)[] | null | undefined): void {
        if (!uids) return;
        for (const [i, stage] of this.list.entries()) stage.lockUid = Math.trunc(Number(uids[i] || 0));
    }

    updateFinish(ids: readonly number[]): void {
        for (const { baseInfo, status } of this.list) status.setv(ids.includes(baseInfo.id) ? 1 : 0);
        this.finishNum.setv(this.list.filter(stage => stage.isFinish).length);
    }

    get canGet(): boolean {
        return this.rewards.some(reward => reward.canGet);
    }

    getReward(id: number): FarwarRewardVO | null {
        return this.rewards.find(reward => reward.baseInfo.id === id) ?? null;
    }
}
