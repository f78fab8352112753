/*
 * Keeps the rank given by the caller and turns the record's `value` into a numeric id.
 */
import type { RankRecord } from "../../api/arena";

/** A region in the sheep hunt. */
export class RankSheepData {
    readonly id: number;
    readonly score: number;

    constructor(
        readonly rankNum: number,
        { value, score }: Pick<RankRecord, "value" | "score">,
    ) {
        this.id = Number(value);
        this.score = score;
    }
}
