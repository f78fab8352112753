import type { SerbossInforVO } from "../../config/campaign/SerbossInforVO";
import { snum } from "../../core/snum";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { once, single } from "../../engine/single";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { submitRank } from "../submitRank";

const BOARD = 2;
const DAMAGE = 42;

/** The boss that all players of a server fight together in the evening. */
export class SerBossProxy {
    static get instance(): SerBossProxy {
        return single(SerBossProxy);
    }

    curInfo!: SerbossInforVO;
    /** Hit points left to all. */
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
        this.curInfo = rows.findLast(row => row.isOpen)!;
    }

    async gotoScene(): Promise<void> {
        await this.checkStatus();
        await this.submitScore();
        Notice.scene("ser_boss");
    }

    checkStatus(): Promise<void> {
        return new Promise(done => {
            const request = new Boss_Get_Status_Req();
            request.initCallback(() => done(), null);
            request.send();
        });
    }

    async submitScore(): Promise<void> {
        const { nickname, curPay } = StoreProxy.instance.store;
        const playTime = TxtUtils.convertTimeDHMS(TimeProxy.instance.playTime * 60);
        const extra = [nickname, LordProxy.instance.vo.hero.maxTenBr, playTime, curPay];
        ({ rankNum: this.rankNum, rankList: this.rankList } = await submitRank(
            BOARD,
            MarkProxy.instance.getValue(DAMAGE),
            false,
            10,
            extra,
        ));
    }

    get isLockTime(): boolean {
        const { hour } = TimeProxy.instance.cur;
        return hour < this.openHour.v || hour >= this.closeHour.v;
    }
}
