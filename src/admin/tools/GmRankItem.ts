import { AScrollItem } from "../../core/panel/AScrollItem";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { escapeText } from "../../engine/markup";
import type { RankData } from "../../net/req/rank/RankData";

const TEXT = "###0 uid:###1 score:###2<br>Extra：###3";

export class GmRankItem extends AScrollItem<RankData> {
    declare readonly txtInfo: Label;
    declare readonly btnBlack: Button;

    constructor() {
        super("GM_RANK_ITEM");
        this.initBtnTouch([this.btnBlack]);
    }

    protected override showData({ rankNum, uid, score, strExtra }: RankData): void {
        this.txtInfo.textFlow = TxtUtils.replace(TEXT, Ink.accent, [rankNum, uid, score, escapeText(strExtra)]);
    }
}
