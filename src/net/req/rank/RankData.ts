import type { RankRecord } from "../../api/arena";

/** An entry of a leaderboard. */
export class RankData {
    readonly uid: number | string;
    readonly score: number;
    private readonly extra: unknown[];

    constructor(
        /** From 1; 0 outside a list. */
        readonly rankNum: number,
        { value, score, extra }: RankRecord,
    ) {
        this.uid = value;
        this.score = score;
        this.extra = JSON.parse(extra) ?? [];
    }

    /** What the board keeps beside the score, as its type in `net/api/arena` tells. */
    extras<Extra extends unknown[]>(): Extra {
        return this.extra as Extra;
    }

    /** The first entry of `extra` on every board. */
    get nickname(): string {
        return this.getExtra(0);
    }

    getExtra<T = string | number>(index: number): T {
        return this.extra[index] as T;
    }

    get strExtra(): string {
        return this.extra.join("，");
    }
}

export const readRanks = (records: RankRecord[]): RankData[] => records.map((record, i) => new RankData(i + 1, record));
