import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import type { BirdPkInforVO } from "../../config/pet/BirdPkInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Bird_Get_Ban_Req } from "../../net/req/rank/Bird_Get_Ban_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import type { Holder } from "../Holder";
import { Notice } from "../notify";
import { submitRank } from "../submitRank";
import { BirdProxy } from "./BirdProxy";
import type { BirdVO } from "./BirdVO";

const BOARD = 3;

/** The lord's season in the bird arena; a month is a season. */
export class BirdPkProxy implements Holder {
    static get instance(): BirdPkProxy {
        return single(BirdPkProxy);
    }

    /** Rising by score. */
    configs: BirdPkInforVO[] = [];
    readonly score = new snum();
    /** The highest segment reached, 0 for none. */
    readonly segment = new snum();
    readonly searchNum = new snum();
    readonly battleNum = new snum();
    readonly winNum = new snum();
    /** 1 once today's reward for the rank was taken. */
    readonly getrank = new snum();
    /** 1 once today's reward for the segment was taken. */
    readonly getseg = new snum();
    readonly rankNum = new snum();
    rankList: RankData[] = [];
    /** The kinds that may not fight today; null until the server was asked. */
    banList: snum[] | null = null;
    private chosen: BirdVO | null = null;

    constructor() {
        once(BirdPkProxy);
    }

    startNew(): void {
        for (const cell of [...this.progress, this.rankNum]) cell.setv(0);
        this.score.setv(DefineData.BIRD_PK_SCORE[1].v);
        this.banList = null;
        this.chosen = null;
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        if (!section) return;
        const values = ArrayUtils.stringToNumArr(section);
        this.progress.forEach((cell, i) => {
            cell.setv(values[i]);
        });
        if (this.score.v <= 0) this.score.setv(1);
    }

    get saveData(): string {
        return ArrayUtils.snumToNumArr(this.progress).join("&");
    }

    dailyRefresh(): void {
        this.banList = null;
        for (const cell of [this.getrank, this.getseg, this.searchNum]) cell.setv(0);
        if (!TimeProxy.instance.isNextMonth) return;
        this.score.setv(DefineData.BIRD_PK_SCORE[1].v);
        for (const cell of [this.segment, this.battleNum, this.winNum]) cell.setv(0);
    }

    /** The bird that fights; one that has left the house does no more. */
    get battleBird(): BirdVO | null {
        return this.chosen && BirdProxy.instance.list.includes(this.chosen) ? this.chosen : null;
    }

    set battleBird(bird: BirdVO | null) {
        this.chosen = bird;
    }

    async gotoScene(): Promise<void> {
        if (!BirdProxy.instance.list.length) {
            this.battleBird = null;
            Notice.popText(Lang.load(664));
            return;
        }
        if (!this.banList && !(await this.reqBanList())) return;
        if (await this.submitScore()) Notice.scene("bird_pk");
    }

    /** False when the server did not take it. */
    async submitScore(): Promise<boolean> {
        const bird = this.battleBird ?? BirdProxy.instance.sortList[0];
        const extra = bird ? [StoreProxy.instance.store.nickname, this.winRate, this.segment.v, bird.saveData] : null;
        const ranking = await submitRank(BOARD, bird ? this.score.v : 0, true, 50, extra);
        if (!ranking) return false;
        this.rankNum.setv(ranking.rankNum);
        this.rankList = ranking.rankList;
        return true;
    }

    /** False when the server did not answer. */
    async reqBanList(): Promise<boolean> {
        const answer = await ask(new Bird_Get_Ban_Req());
        if (answer) this.banList = answer[0] ? ArrayUtils.stringToSnumArr(answer[0]) : [];
        return answer !== null;
    }

    /** Chooses the strongest bird that may fight when none is chosen. */
    checkBattleBird(): void {
        this.battleBird ??= BirdProxy.instance.sortList.find(bird => !this.isBanBird(bird.baseInfo.id)) ?? null;
    }

    /** The segment that the score reaches. */
    countScoreSeg(): number {
        return this.configs.findLast(row => row.needNum <= this.score.v)?.id ?? 0;
    }

    get winRate(): number {
        return this.battleNum.v ? Math.floor((100 * this.winNum.v) / this.battleNum.v) : 0;
    }

    /** The free searches left, as "2/5"; nothing when they are used up. */
    get searchStatus(): string {
        const free = DefineData.BIRD_PK_SEARCH_NUM.v;
        return this.searchNum.v >= free ? "" : `${free - this.searchNum.v}/${free}`;
    }

    get isAllBan(): boolean {
        return BirdProxy.instance.list.every(bird => this.isBanBird(bird.baseInfo.id));
    }

    isBanBird(id: number): boolean {
        return this.banList?.some(banned => banned.v === id) ?? false;
    }

    getInfo(id: number): BirdPkInforVO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }

    private get progress(): snum[] {
        return [this.score, this.segment, this.searchNum, this.battleNum, this.winNum, this.getrank, this.getseg];
    }
}
