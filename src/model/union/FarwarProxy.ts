import type { FarwarInforVO } from "../../config/union/FarwarInforVO";
import type { FarwarRewardInforVO } from "../../config/union/FarwarRewardInforVO";
import { SceneID } from "../../core/scene/SceneID";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { HttpProxy } from "../../net/HttpProxy";
import { Farwar_Enter_Req } from "../../net/req/union/Farwar_Enter_Req";
import { readClaims, writeClaims } from "../ClaimVO";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { Notice } from "../notify";
import { FarwarRewardVO } from "./FarwarRewardVO";
import { FarwarVO } from "./FarwarVO";

/** The union's war: its stages as the server tells them, and the rewards that the lord has taken today. */
export class FarwarProxy implements Holder {
    static get instance(): FarwarProxy {
        return single(FarwarProxy);
    }

    list: FarwarVO[] = [];
    rewards: FarwarRewardVO[] = [];
    readonly finishNum = new snum();
    private enterReq: Farwar_Enter_Req | null = null;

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

    /** The war begins anew, so yesterday's stages earn nothing today. */
    dailyRefresh(): void {
        this.startNew();
        this.updateFinish([]);
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.rewards, section);
    }

    get saveData(): string | null {
        return (LordProxy.instance.vo.isUnion && writeClaims(this.rewards)) || null;
    }

    /** Opens the map of the war once its state is here. */
    enter(): void {
        if (!this.enterReq) {
            this.enterReq = new Farwar_Enter_Req();
            this.enterReq.initCallback(() => Notice.scene(SceneID.UNION_FARWAR, null, false), null);
        }
        HttpProxy.instance.send(this.enterReq, false);
    }

    /** Who fights where, by stage. */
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
