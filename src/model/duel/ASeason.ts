import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RankData } from "../../net/req/rank/RankData";
import type { Holder } from "../Holder";
import { submitRank } from "../submitRank";

/** The lord's season on a ladder of segments. */
export abstract class ASeason<Segment extends SegmentInforVO> implements Holder {
    /** Sorted by rising score. */
    configs: Segment[] = [];
    readonly searchNum = new snum();
    readonly battleNum = new snum();
    readonly winNum = new snum();
    /** 1 once today's reward for the segment was taken. */
    readonly getseg = new snum();
    readonly rankNum = new snum();
    rankList: RankData[] = [];

    /** What is saved, in this order. */
    protected abstract get progress(): snum[];
    /** Searches a day that cost nothing. */
    protected abstract get freeSearches(): number;
    /** The price of a search after the free ones. */
    abstract get searchPrice(): number;

    startNew(): void {
        for (const cell of [...this.progress, this.rankNum]) cell.setv(0);
    }

    /** Also clears the rank, so that the score is submitted again. */
    dailyRefresh(): void {
        for (const cell of [this.getseg, this.searchNum, this.rankNum]) cell.setv(0);
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        if (!section) return;
        const values = ArrayUtils.stringToNumArr(section);
        this.progress.forEach((cell, i) => {
            cell.setv(values[i]);
        });
    }

    get saveData(): string {
        return ArrayUtils.snumToNumArr(this.progress).join("&");
    }

    /** False without an accepted reply. */
    protected async submit(...entry: Parameters<typeof submitRank>): Promise<boolean> {
        const ranking = await submitRank(...entry);
        if (!ranking) return false;
        this.rankNum.setv(ranking.rankNum);
        this.rankList = ranking.rankList;
        return true;
    }

    get winRate(): number {
        return this.battleNum.v ? Math.floor((100 * this.winNum.v) / this.battleNum.v) : 0;
    }

    /** The free searches left, as "2/5"; nothing when they are used up. */
    get searchStatus(): string {
        const free = this.freeSearches;
        return this.searchNum.v >= free ? "" : `${free - this.searchNum.v}/${free}`;
    }

    getInfo(id: number): Segment | null {
        return this.configs.find(row => row.id === id) ?? null;
    }

    /** The segment that a score reaches. */
    protected reached(score: number): Segment | null {
        return this.configs.filter(row => row.needNum <= score).at(-1) ?? null;
    }
}
