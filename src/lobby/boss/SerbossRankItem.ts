/*
 * Draws one row of the boss ranking from the entry assigned to data.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { RankData } from "../../net/req/rank/RankData";
import { showPlace } from "../../social/rank/showPlace";

/** One of those who hurt the boss most. */
export class SerbossRankItem extends LayoutEUI {
    declare readonly imgIndex: Image;
    declare readonly txtIndex: Label;
    declare readonly txtName: Label;
    declare readonly txtScore: Label;

    constructor() {
        super("SERBOSS_RANK_ITEM");
        // Keeps the row out of pointer events, as there is nothing to tap on it.
        this.eventMode = "none";
    }

    /** Null leaves the row empty. */
    set data(entry: RankData | null) {
        // Written for both cases, so a row hidden by null reappears with the next entry. Its old
        // texts stay in place while it is hidden.
        this.visible = entry !== null;
        if (!entry) return;
        showPlace(entry.rankNum, this.imgIndex, this.txtIndex);
        this.txtName.text = entry.nickname;
        this.txtScore.text = String(entry.score);
    }
}
