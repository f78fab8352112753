/*
 * Records figures with one request and evaluates them with two others. An evaluation first fetches
 * the uids registered on a date, then asks for one mission or online reward after another how many
 * of those players reached it, and prints the shares to the console. Each count is awaited before
 * the next, as all of them go through the same request object.
 */
import { once, single } from "../../../engine/single";
import { MissionProxy } from "../../../model/campaign/MissionProxy";
import { OnlineProxy } from "../../../model/option/OnlineProxy";
import { ask } from "../../ask";
import { Zhibiao_Add_Req } from "./Zhibiao_Add_Req";
import { type Share, Zhibiao_Count_Req } from "./Zhibiao_Count_Req";
import { Zhibiao_Uid_Req } from "./Zhibiao_Uid_Req";

/**
 * The `type` of a count; its `value` is then the id of a mission, or for `ONLINE` the id of an
 * online reward.
 */
const MISSION = 1;
const ONLINE = 2;

/** Writes figures about new players to the log. */
export class ZhibiaoProxy {
    static get instance(): ZhibiaoProxy {
        return single(ZhibiaoProxy);
    }

    private readonly addReq = new Zhibiao_Add_Req();
    private readonly uidReq = new Zhibiao_Uid_Req();
    private readonly countReq = new Zhibiao_Count_Req();

    constructor() {
        once(ZhibiaoProxy, "instance!");
    }

    addRecord(type: number, value: number): void {
        this.addReq.send(type, value);
    }

    async sendUid(date: string): Promise<number[]> {
        return (await ask(this.uidReq, date))?.[0] ?? [];
    }

    /**
     * Falls back to [0, 0] when no answer comes, which `resultStr` prints as 0%.
     */
    async sendCount(list: number[], startTime: string, day: number, type: number, value: number): Promise<Share> {
        return (await ask(this.countReq, list, startTime, day, type, value))?.[0] ?? [0, 0];
    }

    async countMission(date: string): Promise<void> {
        console.log(`日期：${date}`);
        const uids = await this.listPlayers(date);
        if (!uids) return;
        // Covers only the first ten missions of the list, each with a span of 3 days.
        for (const { baseInfo } of MissionProxy.instance.list.slice(0, 10)) {
            const share = await this.sendCount(uids, date, 3, MISSION, baseInfo.id);
            console.log(`关卡通关情况（${baseInfo.id}）${this.resultStr(share)}`);
        }
    }

    async countOnline(date: string): Promise<void> {
        console.log(`开始日期：${date}`);
        const uids = await this.listPlayers(date);
        if (!uids) return;
        for (const { id, needTime } of OnlineProxy.instance.configs) {
            const share = await this.sendCount(uids, date, 1, ONLINE, id);
            // The seconds are rounded up to minutes: 90 is printed as 2.
            console.log(`在线领取情况（${Math.ceil(needTime / 60)}分钟）${this.resultStr(share)}`);
        }
    }

    /**
     * The percentage is rounded up, so [3, 1] gives 34%; the check on `counted` avoids a division
     * by zero.
     */
    resultStr([counted, matches]: Share): string {
        return `====>${matches}人（${counted > 0 ? Math.ceil((100 * matches) / counted) : 0}%）`;
    }

    /**
     * Gives null for an empty list, which tells both counts to stop. A request without an answer
     * looks the same, since `sendUid` turns it into an empty list.
     */
    private async listPlayers(date: string): Promise<number[] | null> {
        const uids = await this.sendUid(date);
        console.log(uids.length ? `注册人数：${uids.length}` : "=====未找到数据=====");
        return uids.length ? uids : null;
    }
}
