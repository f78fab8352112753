import type { SerbossInforVO } from "../../config/campaign/SerbossInforVO";
import { Board } from "../../config/ids/Board";
import { Counter } from "../../config/ids/Counter";
import { SceneID } from "../../core/scene/SceneID";
import { snum } from "../../core/snum";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Boss_Get_Status_Req } from "../../net/req/rank/Boss_Get_Status_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { submitRank } from "../submitRank";
import { takeOnce } from "../takeOnce";

/** The boss that all players of a server fight together in the evening. */
export class SerBossProxy {
    static get instance(): SerBossProxy {
        return single(SerBossProxy);
    }

    curInfo!: SerbossInforVO;
    /** The boss's hit points, shared by all players. */
    readonly curHP = new snum();
    rankNum = 0;
    rankList: RankData[] = [];
    private readonly openHour = new snum(19);
    private readonly closeHour = new snum(21);

    constructor() {
        once(SerBossProxy);
    }

    /** The last open row is the boss. */
    set configs(rows: SerbossInforVO[]) {
        this.curInfo = rows.filter(row => row.isOpen).at(-1)!;
    }

    async gotoScene(): Promise<void> {
        if (await this.enter()) Notice.scene(SceneID.SER_BOSS);
    }

    /** False when the server did not answer. */
    async enter(): Promise<boolean> {
        return (await this.checkStatus()) && this.submitScore();
    }

    /** False when the server did not answer. */
    async checkStatus(): Promise<boolean> {
        return (await ask(new Boss_Get_Status_Req())) !== null;
    }

    /** False without an accepted reply. */
    async submitScore(): Promise<boolean> {
        const { nickname, curPay } = StoreProxy.instance.store;
        const playTime = TxtUtils.convertTimeDHMS(TimeProxy.instance.playTime * 60);
        const extra = [nickname, LordProxy.instance.vo.hero.maxTenBr, playTime, curPay.v];
        const ranking = await submitRank(Board.BOSS, MarkProxy.instance.getValue(Counter.BOSS_DAMAGE), false, 10, extra);
        if (!ranking) return false;
        ({ rankNum: this.rankNum, rankList: this.rankList } = ranking);
        return true;
    }

    /** The chest of today's boss, once he has fallen. */
    openChest(): boolean {
        return this.curHP.v <= 0 && takeOnce(MarkProxy.instance.row(Counter.BOSS_CHEST).cur, this.curInfo.rewardArr);
    }

    get isLockTime(): boolean {
        const { hour } = TimeProxy.instance.cur;
        return hour < this.openHour.v || hour >= this.closeHour.v;
    }
}
