/*
 * Fills one entry of the region ranking with place, sheep count and name. The rank data holds only
 * the id of the region, so the name comes from the game's configuration.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Label } from "../../engine/Label";
import type { RankSheepData } from "../../net/req/rank/RankSheepData";
import { LobbyText } from "../LobbyText";

/** A region and all the sheep that were caught for it. */
export class SheepRankItem extends AScrollItem<RankSheepData> {
    declare readonly txtRank: Label;
    declare readonly txtScore: Label;
    declare readonly txtName: Label;

    constructor() {
        super("SHEEP_RANK_ITEM");
    }

    protected override showData({ rankNum, id, score }: RankSheepData): void {
        this.txtRank.textFlow = Lang.load(CommonText.PLACE, null, rankNum);
        this.txtScore.textFlow = Lang.load(LobbyText.SHEEP_COUNT, null, score);
        // An id without a configured region gives an empty name, so the text is still built.
        this.txtName.textFlow = Lang.load(LobbyText.SHEEP_REGION, null, ConfigGame.instance.getInfo(id, "region")?.name ?? "");
    }
}
