import { DefineData } from "../../config/DefineData";
import type { SoloInforVO } from "../../config/pet/SoloInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ActivityProxy } from "../activity/ActivityProxy";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { submitRank } from "../submitRank";

const SEASON = 200;
const BOARD = 8;
const SCORE = 53;
const TEAM = 5;

/** The lord's season on the solo ladder; the activities keep it in their section. */
export class SoloProxy implements Holder {
    static get instance(): SoloProxy {
        return single(SoloProxy);
    }

    /** Rising by score. */
    configs: SoloInforVO[] = [];
    /** The season's score, which decides the segment. */
    readonly segScore = new snum();
    readonly searchNum = new snum();
    readonly battleNum = new snum();
    readonly winNum = new snum();
    /** 1 once today's reward for the segment was taken. */
    readonly getseg = new snum();
    readonly rankNum = new snum();
    rankList: RankData[] = [];
    /** From this hour on the ladder rests for the day. */
    private readonly lockHour = new snum(20);

    constructor() {
        once(SoloProxy);
    }

    startNew(): void {
        for (const cell of [...this.progress, this.rankNum]) cell.setv(0);
    }

    set loadData(text: string | null | undefined) {
        this.startNew();
        if (!text) return;
        const values = ArrayUtils.stringToNumArr(text);
        this.progress.forEach((cell, i) => {
            cell.setv(values[i]);
        });
    }

    get saveData(): string {
        return ArrayUtils.snumToNumArr(this.progress).join("&");
    }

    dailyRefresh(): void {
        this.getseg.setv(0);
        this.searchNum.setv(0);
    }

    get storeLabel(): string {
        return ActivityProxy.instance.getInfo(SEASON)!.label;
    }

    /** Enters from home with a new entry on the board, or comes back from a battle. */
    async gotoScene(submit: boolean): Promise<void> {
        this.checkMyTeam();
        if (submit && !(await this.submitScore())) return;
        Notice.scene("solo", null, !submit);
    }

    /** False when the server did not take it. */
    async submitScore(): Promise<boolean> {
        const extra = [StoreProxy.instance.store.nickname, this.winRate, this.segID, LordProxy.instance.soloTeam];
        const ranking = await submitRank(BOARD, MarkProxy.instance.getValue(SCORE), true, 20, extra);
        if (!ranking) return false;
        this.rankNum.setv(ranking.rankNum);
        this.rankList = ranking.rankList;
        return true;
    }

    get segID(): number {
        return this.segInfo?.id ?? 0;
    }

    get segName(): string {
        return this.segInfo?.name ?? "---";
    }

    get winRate(): number {
        return this.battleNum.v ? Math.floor((100 * this.winNum.v) / this.battleNum.v) : 0;
    }

    /** The free searches left, as "2/5"; nothing when they are used up. */
    get searchStatus(): string {
        const free = DefineData.SOLO_SEARCH_NUM.v;
        return this.searchNum.v >= free ? "" : `${free - this.searchNum.v}/${free}`;
    }

    get isLockTime(): boolean {
        return TimeProxy.instance.cur.hour >= this.lockHour.v;
    }

    /** Fills a short team with the first heroes. */
    checkMyTeam(): void {
        const { vo, soloTeam } = LordProxy.instance;
        if (soloTeam.length >= Math.min(TEAM, vo.hero.list.length)) return;
        LordProxy.instance.soloTeam = vo.hero.sortList.slice(0, TEAM).map(hero => hero.roleInfo.id);
    }

    getInfo(id: number): SoloInforVO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }

    private get segInfo(): SoloInforVO | null {
        return this.configs.findLast(row => row.needNum <= this.segScore.v) ?? null;
    }

    private get progress(): snum[] {
        return [this.segScore, this.searchNum, this.battleNum, this.winNum, this.getseg];
    }
}
