/*
 * Fills a leaderboard row with place, name, level, strength and score. The player's details come
 * from the entry's extras, and his role is looked up in the game's configuration. Subclasses
 * supply the skin and may replace how the score is shown.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { LordExtra } from "../../net/api/arena";
import type { RankData } from "../../net/req/rank/RankData";
import { showPlace } from "./showPlace";

/** A row of a leaderboard. */
export abstract class ARankItem extends AScrollItem<RankData> {
    declare readonly imgIndex: Image;
    declare readonly txtIndex: Label;
    declare readonly txtName: Label;
    declare readonly txtLevel: Label;
    declare readonly txtBr: Label;
    declare readonly txtScore: Label;

    constructor(
        skin: string,
        private readonly nobody = "Loser",
    ) {
        super(skin);
    }

    protected override showData(entry: RankData): void {
        const { rankNum, score } = entry;
        // The defaults cover missing extras, so a bare entry still gives a complete row.
        const [name = "", level = 0, br = 0, role] = entry.extras<LordExtra>();
        // The role decides whether there is a player: if it is unknown, the substitute stands for
        // both name and role, as in 0(Loser) for a bare entry.
        const known = ConfigGame.instance.getRoleInfo(Number(role));
        showPlace(rankNum, this.imgIndex, this.txtIndex);
        this.txtName.text = known ? String(name) : this.nobody;
        this.txtLevel.text = `Lv${level}`;
        this.txtBr.text = `${br}(${known?.name ?? this.nobody})`;
        this.showScore(score, entry);
    }

    /**
     * Can be overridden for a score that is not a plain number; the whole entry is passed along
     * for that.
     */
    protected showScore(score: number, _entry: RankData): void {
        this.txtScore.text = String(score);
    }
}
