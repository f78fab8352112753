import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { RankData } from "../../net/req/rank/RankData";
import { showSegment } from "./showSegment";

const MEDALS = 3;

/** A lord on the ladder. */
export class SoloRankItem extends AScrollItem<RankData> {
    declare readonly imgIndex: Image;
    declare readonly txtIndex: Label;
    declare readonly txtName: Label;
    declare readonly txtWin: Label;
    declare readonly txtSeg: Label;
    declare readonly txtScore: Label;

    constructor() {
        super("SOLO_RANK_ITEM");
        this.eventMode = "static";
    }

    protected override showData(entry: RankData): void {
        const { rankNum, score } = entry;
        this.imgIndex.visible = rankNum <= MEDALS;
        this.txtIndex.visible = !this.imgIndex.visible;
        if (this.imgIndex.visible) this.imgIndex.source = `LABEL_RANK${rankNum}_png`;
        this.txtIndex.text = String(rankNum);
        this.txtName.text = entry.getExtra<string>(0);
        this.txtWin.text = `${entry.getExtra(1)}%`;
        showSegment(this.txtSeg, Math.trunc(Number(entry.getExtra(2))));
        this.txtScore.text = String(score);
    }
}
