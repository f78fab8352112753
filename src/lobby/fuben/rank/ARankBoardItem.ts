/*
 * Fills a row of a leaderboard from a rank entry: the place first, then the values packed in its
 * extras. A subclass supplies the skin and the text that the level is put into.
 */
import { ConfigGame } from "../../../config/ConfigGame";
import { Lang } from "../../../config/Lang";
import { AScrollItem } from "../../../core/panel/AScrollItem";
import type { TextID } from "../../../core/texts";
import type { Image } from "../../../engine/Image";
import type { Label } from "../../../engine/Label";
import type { DungeonExtra } from "../../../net/api/arena";
import type { RankData } from "../../../net/req/rank/RankData";
import { showPlace } from "../../../social/rank/showPlace";

/** A place on a board: who, how strong, how far. */
export abstract class ARankBoardItem extends AScrollItem<RankData> {
    declare readonly imgIndex: Image;
    declare readonly txtIndex: Label;
    declare readonly txtName: Label;
    declare readonly txtBr: Label;
    declare readonly txtScore: Label;

    constructor(
        skin: string,
        private readonly score: TextID,
    ) {
        super(skin);
    }

    protected override showData(entry: RankData): void {
        showPlace(entry.rankNum, this.imgIndex, this.txtIndex);
        // Unpacked by position, so the order must stay that of the extra array in
        // RankFubenChildPanel.
        const [name, br, role, level] = entry.extras<DungeonExtra>();
        this.txtName.text = String(name);
        // An id without a role in the config shows "Loser" in the brackets. A player without
        // heroes submits strength 0 and id 0.
        this.txtBr.text = `${br}(${ConfigGame.instance.getRoleInfo(Number(role))?.name ?? "Loser"})`;
        this.txtScore.text = Lang.load(this.score, null, level);
    }
}
