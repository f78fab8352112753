/*
 * Shows one row of the ranking. The place goes to showPlace, which gets both the image and the
 * label to show it with; name and score are written directly. Null hides the row, and the row
 * takes no taps.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { RankData } from "../../net/req/rank/RankData";
import { showPlace } from "../../social/rank/showPlace";

/** One of the day's best. */
export class DuelRankItem extends LayoutEUI {
    declare readonly imgIndex: Image;
    declare readonly txtIndex: Label;
    declare readonly txtName: Label;
    declare readonly txtScore: Label;

    constructor() {
        super("DUEL_RANK_ITEM");
        this.eventMode = "none";
    }

    initData(entry: RankData | null): void {
        this.visible = !!entry;
        if (!entry) return;
        showPlace(entry.rankNum, this.imgIndex, this.txtIndex);
        this.txtName.text = entry.nickname;
        this.txtScore.text = String(entry.score);
    }
}
