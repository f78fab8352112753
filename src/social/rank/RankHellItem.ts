/*
 * Shows a row of the tower board by floor instead of by score.
 */
import { Lang } from "../../config/Lang";
import type { LordExtra } from "../../net/api/arena";
import type { RankData } from "../../net/req/rank/RankData";
import { ARankItem } from "./ARankItem";
import { RankText } from "./RankText";

export class RankHellItem extends ARankItem {
    constructor() {
        super("RANK_HELL_ITEM", "？");
    }

    protected override showScore(_score: number, entry: RankData): void {
        // The fifth extra is the floor RankHellPanel adds when submitting; a missing one counts as
        // 0.
        const [, , , , floor = 0] = entry.extras<LordExtra>();
        this.txtScore.text = Lang.load(RankText.HELL_FLOOR, null, floor);
    }
}
