/*
 * Unpacks one guild record of the server for display, where only `isApply` can change afterwards.
 */
import type { RankUnionRecord } from "../../net/api/union";
/** A guild that the lord could join. */
export class RankUnionData {
    readonly unionID: number;
    readonly score: number;
    /** The lord has asked to join. */
    isApply: boolean;
    private readonly extra: (string | number)[];

    constructor(
        readonly rankNum: number,
        { value, score, extra, apply = 0 }: RankUnionRecord,
    ) {
        this.unionID = value;
        this.score = score;
        // The text "null" gives an empty list, so `getExtra` and `strExtra` still work; text that
        // is not JSON throws.
        this.extra = JSON.parse(extra) ?? [];
        this.isApply = apply > 0;
    }

    getExtra(index: number): string | number {
        return this.extra[index];
    }

    get strExtra(): string {
        return this.extra.join("，");
    }
}
