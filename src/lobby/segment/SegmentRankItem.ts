/*
 * Fills one row of a ladder's ranking from a rank entry and its extras. The entry carries only the
 * id of the segment, so the subclass looks it up in its own ladder through segmentOf().
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { BirdExtra, SoloExtra } from "../../net/api/arena";
import type { RankData } from "../../net/req/rank/RankData";
import { showPlace } from "../../social/rank/showPlace";
import { showSegment } from "./showSegment";

/** A lord on a ladder of segments. */
export abstract class SegmentRankItem extends AScrollItem<RankData> {
    declare readonly imgIndex: Image;
    declare readonly txtIndex: Label;
    declare readonly txtName: Label;
    declare readonly txtWin: Label;
    declare readonly txtSeg: Label;
    declare readonly txtScore: Label;

    protected override showData(entry: RankData): void {
        showPlace(entry.rankNum, this.imgIndex, this.txtIndex);
        // Taken by position: name, win rate and segment must keep this order in both kinds of
        // extras.
        const [nickname, winRate, segment] = entry.extras<BirdExtra | SoloExtra>();
        this.txtName.text = nickname;
        this.txtWin.text = `${winRate}%`;
        // The segment is turned into a whole number before the lookup, so "3" finds segment 3.
        showSegment(this.txtSeg, this.segmentOf(Math.trunc(Number(segment))));
        this.txtScore.text = String(entry.score);
    }

    /**
     * May return null for an unknown id; the row then shows a dash for the segment.
     */
    protected abstract segmentOf(id: number): SegmentInforVO | null;
}
