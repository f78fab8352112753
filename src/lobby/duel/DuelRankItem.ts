import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { RankData } from "../../net/req/rank/RankData";

const MEDALS = 3;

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
        const { rankNum, score } = entry;
        this.imgIndex.visible = rankNum <= MEDALS;
        this.txtIndex.visible = !this.imgIndex.visible;
        if (this.imgIndex.visible) this.imgIndex.source = `LABEL_RANK${rankNum}_png`;
        this.txtIndex.text = String(rankNum);
        this.txtName.text = entry.getExtra<string>(0);
        this.txtScore.text = String(score);
    }
}
